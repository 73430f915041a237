/*
 * Writes the maps in use to JSON and reads them back, and copies default maps over them by device
 * kind. Everything public here first asks IsReady, since the maps exist only after
 * GameControlsInit. Loading swaps in the whole stored array and lets each collection repair
 * itself, while restoring keeps the map objects and overwrites their elements. Restoring ends with
 * onPromptsUpdateRequest, so that shown keys are built anew; loading leaves that to the caller.
 */
namespace Quarnvale;

/// <remarks>The maps as a text for the settings file, and the way back to the defaults.</remarks>
public sealed partial class Controls
{
    private static PlayerMapCollectionSerializer? mapsCollectionSerializer;

    /// <summary>For the settings file.</summary>
    public static string SaveMapsToJson()
    {
        if (!IsReady("Can't save game mappings to json"))
            return "";
        mapsCollectionSerializer ??= new();
        // The same array, not a copy, so the text shows the maps as they are at this moment.
        mapsCollectionSerializer.mapsToSerialize = mapsPerPlayerCollection_InUse!;
        return PlatformDataMaster.ToJson(mapsCollectionSerializer);
    }

    /// <returns>Whether the maps in use were replaced.</returns>
    public static bool LoadMapsFromJson(string? json)
    {
        if (!IsReady("Can't load game mappings from json") || string.IsNullOrEmpty(json))
            return false;
        mapsCollectionSerializer = PlatformDataMaster.FromJson<PlayerMapCollectionSerializer>(json, out _);
        // All or nothing: the count must match exactly and no collection may be null. With one
        // supported player, a text with two collections is refused, and the maps in use stay.
        if (mapsCollectionSerializer?.mapsToSerialize is not { Length: MAX_PLAYERS_SUPPORTED } stored || stored.Contains(null!))
        {
            Log.Warning("Failed to load game mappings from json");
            return false;
        }
        mapsPerPlayerCollection_InUse = stored;
        // Has to follow at once, because stored slots may be null or hold unknown actions; the
        // check puts the undefined map there and adds actions that the text lacks.
        foreach (var collection in stored)
            collection.DeserializationCheck();
        return true;
    }

    public static void MapsRestoreDefault_AllPlayers(bool affectKeyboard, bool affectMouse, bool affectJoystick)
    {
        if (!IsReady("Can't restore default mappings"))
            return;
        // The callback is held back per player, so that the prompts are rebuilt once at the end.
        for (var i = 0; i < MAX_PLAYERS_SUPPORTED; i++)
            MapRestoreDefault_AllActionsOfPlayer(i, affectKeyboard, affectMouse, affectJoystick, callback: false);
        onPromptsUpdateRequest?.Invoke(null);
    }

    public static void MapRestoreDefault_AllActionsOfPlayer(
        int playerIndex, bool affectKeyboard, bool affectMouse, bool affectJoystick, bool callback = true)
    {
        if (!IsReady("Can't restore default mappings"))
            return;
        // Free slots all share one undefined map, so writing to it would change every one of them.
        // A map whose action has no default stays as it is.
        foreach (var map in MapsOf(mapsPerPlayerCollection_InUse, playerIndex))
            if (map != undefinedGameActionMap)
                MapFind_Default(playerIndex, map.myGameAction)?.CopyTo(map, affectKeyboard, affectMouse, affectJoystick);
        if (callback)
            onPromptsUpdateRequest?.Invoke(null);
    }

    public static void MapRestoreDefault_AllActionsOfPlayer(
        PlayerExt? player, bool affectKeyboard, bool affectMouse, bool affectJoystick) =>
        MapRestoreDefault_AllActionsOfPlayer(GetPlayerIndex(player), affectKeyboard, affectMouse, affectJoystick);

    public static void MapRestoreDefault_Action(
        int playerIndex, InputAction action, bool affectKeyboard, bool affectMouse, bool affectJoystick)
    {
        if (!IsReady("Can't restore default mappings")
            || MapFind_InUse(playerIndex, action) is not { } map || MapFind_Default(playerIndex, action) is not { } standard)
            return;
        standard.CopyTo(map, affectKeyboard, affectMouse, affectJoystick);
        onPromptsUpdateRequest?.Invoke(null);
    }

    public static void MapRestoreDefault_Action(
        PlayerExt? player, InputAction action, bool affectKeyboard, bool affectMouse, bool affectJoystick) =>
        MapRestoreDefault_Action(GetPlayerIndex(player), action, affectKeyboard, affectMouse, affectJoystick);

    private static bool IsReady(string complaint)
    {
        if (!systemReady)
            Log.Warning(complaint + ". Controls system is not ready yet");
        return systemReady;
    }
}
