namespace Quarnvale;

public sealed partial class Controls
{
    public static MapCallback? onRemap_Start;
    public static MapCallback? onRemap_InputAdded;
    public static MapCallback? onRemap_End_Success;
    public static MapCallback? onRemap_End_Abort;
    public static MapCallback? onRemap_End_Generic;

    public static RemappingContext remappingContext { get; private set; } = new();

    /// <summary>For the settings file.</summary>
    public static string SaveMapsToJson() => "";

    /// <returns>Whether the maps in use were replaced.</returns>
    public static bool LoadMapsFromJson(string? json) => false;

    public static void MapsRestoreDefault_AllPlayers(bool affectKeyboard, bool affectMouse, bool affectJoystick) { }

    public static void MapRestoreDefault_AllActionsOfPlayer(
        int playerIndex, bool affectKeyboard, bool affectMouse, bool affectJoystick, bool callback = true) { }

    public static void MapRestoreDefault_AllActionsOfPlayer(
        PlayerExt? player, bool affectKeyboard, bool affectMouse, bool affectJoystick) =>
        MapRestoreDefault_AllActionsOfPlayer(GetPlayerIndex(player), affectKeyboard, affectMouse, affectJoystick);

    public static void MapRestoreDefault_Action(
        int playerIndex, InputAction action, bool affectKeyboard, bool affectMouse, bool affectJoystick) { }

    public static void MapRestoreDefault_Action(
        PlayerExt? player, InputAction action, bool affectKeyboard, bool affectMouse, bool affectJoystick) =>
        MapRestoreDefault_Action(GetPlayerIndex(player), action, affectKeyboard, affectMouse, affectJoystick);

    public static void RemapStart(int playerIndex, InputKind remapInputKind, InputAction action, bool allowButtons, bool allowAxes) { }
    public static void RemapEnd(bool abortRemapping) { }
    public static bool RemapIsRunning() => remappingContext.isRunnning;

    private static void ResetRemapping()
    {
        remappingContext = new();
        onRemap_Start = null;
        onRemap_InputAdded = null;
        onRemap_End_Success = null;
        onRemap_End_Abort = null;
        onRemap_End_Generic = null;
    }
}
