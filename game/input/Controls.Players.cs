/*
 * Keeps track of the known players in playersExtList and of those taking part in playersPlaying,
 * which the isPlaying flag of each player mirrors. PlayersInit, called from Awake, puts p1 into
 * both. Joining and leaving change flag and list together, and joining works only between
 * PlayersJoinSession_Start and PlayersJoinSession_End. SplitScreenUpdate runs each frame after
 * PlayersUpdate and brings the list back in line with the flags. The overloads with an index look
 * the player up first and hand over to those with a player.
 */
namespace Quarnvale;

/// <remarks>Who plays, and with which kind of device.</remarks>
public sealed partial class Controls
{
    private const int maxPlayingPlayers = 4;

    /// <summary>
    /// The position in this list is the player index that the lookups and the vibration settings go
    /// by, so taking out or moving an entry would give the later players other indexes.
    /// </summary>
    private static readonly List<PlayerExt> playersExtList = [];
    private static readonly List<PlayerExt> playersPlaying = [];
    private static bool playersCanJoin;

    /// <summary>Both events run without a map.</summary>
    public static MapCallback? onLastInputKindChangedAny;

    /// <summary>Texts that show keys or buttons must be built anew.</summary>
    public static MapCallback? onPromptsUpdateRequest;

    public static PlayerExt? p1 { get; private set; }

    public static int GetPlayerIndex(PlayerExt? player)
    {
        if (player is null)
        {
            Log.Error("Controls: Player is null!");
            return -1;
        }
        // IndexOf gives -1 for a stranger, the same answer as for null, so callers need to check
        // for one value only.
        var index = playersExtList.IndexOf(player);
        if (index < 0)
            Log.Error("Controls: Player is not in the list!");
        return index;
    }

    public static int GetPlayersCount() => playersExtList.Count;

    public static PlayerExt? GetPlayerByIndex(int index)
    {
        if (index >= 0 && index < playersExtList.Count)
            return playersExtList[index];
        Log.Error(index < 0 ? "Controls: Player index is < 0!" : "Controls: Player index is >= players count!");
        return null;
    }

    public static bool PlayerIsUsingKeyboard(PlayerExt? player) => player is { lastInputKindUsed: InputKind.Keyboard };

    public static bool PlayerIsUsingMouse(PlayerExt? player) => player is { lastInputKindUsed: InputKind.Mouse };

    /// <summary>
    /// The kind alone is not enough: when the last gamepad is unplugged, lastInputKindUsed can
    /// still say Joystick, but GamepadCount is 0 and the answer is no.
    /// </summary>
    public static bool PlayerIsUsingJoystick(PlayerExt? player) =>
        player is { lastInputKindUsed: InputKind.Joystick, lastUsedJoystickTemplate: not null, devicePlayer.GamepadCount: > 0 };

    public static bool PlayerIsUsingKeyboard(int playerIndex) => PlayerIsUsingKeyboard(GetPlayerByIndex(playerIndex));
    public static bool PlayerIsUsingMouse(int playerIndex) => PlayerIsUsingMouse(GetPlayerByIndex(playerIndex));
    public static bool PlayerIsUsingJoystick(int playerIndex) => PlayerIsUsingJoystick(GetPlayerByIndex(playerIndex));

    public static bool MouseMovementSwitchesLastInputGet(int playerIndex) => true;

    public static void PlayersJoinSession_Start() => playersCanJoin = true;

    /// <summary>
    /// Only closes the door: whoever has joined stays in playersPlaying.
    /// </summary>
    public static void PlayersJoinSession_End() => playersCanJoin = false;

    public static bool PlayersJoinSession_IsRunning() => playersCanJoin;

    public static bool PlayerJoinTry(PlayerExt? player)
    {
        if (!playersCanJoin)
        {
            Log.Error("Controls: Players can't join session!");
            return false;
        }
        // No log here, as GetPlayerByIndex has already reported a bad index by the time its null
        // arrives.
        if (player is null)
            return false;
        if (player.isPlaying)
        {
            Log.Error("Controls: Player is already playing!");
            return false;
        }
        // The list is asked besides the flag, because a player whose flag was cleared elsewhere
        // stays listed until the next SplitScreenUpdate; adding him now would list him twice.
        if (playersPlaying.Count >= maxPlayingPlayers || playersPlaying.Contains(player))
            return false;
        player.isPlaying = true;
        playersPlaying.Add(player);
        return true;
    }

    public static bool PlayerJoinTry(int playerIndex) => PlayerJoinTry(GetPlayerByIndex(playerIndex));

    /// <summary>The first player never leaves.</summary>
    public static bool PlayerLeaveTry(PlayerExt? player)
    {
        if (!PlayerIsPlaying(player) || player == p1)
            return false;
        player!.isPlaying = false;
        return playersPlaying.Remove(player);
    }

    public static bool PlayerLeaveTry(int playerIndex) => PlayerLeaveTry(GetPlayerByIndex(playerIndex));

    public static bool PlayerIsPlaying(PlayerExt? player) => player is { isPlaying: true } && playersPlaying.Contains(player);

    public static bool PlayerIsPlaying(int playerIndex) => PlayerIsPlaying(GetPlayerByIndex(playerIndex));

    public static int PlayingPlayersCount() => playersPlaying.Count;

    /// <summary>
    /// Hands out the list itself, not a copy: a join or leave while a caller runs through it with
    /// foreach breaks that loop.
    /// </summary>
    public static List<PlayerExt> PlayingPlayersGetList() => playersPlaying;

    /// <summary>The devices belong to one player, who is there from the start and for good.</summary>
    private static void PlayersInit()
    {
        p1 = new PlayerExt { isPlaying = true };
        playersExtList.Add(p1);
        playersPlaying.Add(p1);

        var hasJoystick = p1.devicePlayer.GamepadCount > 0;
        var isConsole = !PlatformMaster.PlatformIsComputer() && !PlatformMaster.PlatformIsMobile();
        // A console starts with the joystick even when no gamepad is connected yet. A computer or
        // phone without one starts with the mouse, and the phone is marked as touch besides.
        p1.lastInputKindUsed = hasJoystick || isConsole ? InputKind.Joystick : InputKind.Mouse;
        p1.lastUsedTouch = PlatformMaster.PlatformIsMobile() && !hasJoystick;
    }

    private static void SplitScreenUpdate()
    {
        // Must come before the clean-up below, which would otherwise drop the first player if his
        // flag had been cleared.
        if (p1 is { isPlaying: false })
            p1.isPlaying = true;
        // Runs backwards, so that RemoveAt shifts only entries already looked at. Where flag and
        // list disagree, the flag wins, here and in the loop that adds.
        for (var i = playersPlaying.Count - 1; i >= 0; i--)
            if (!playersPlaying[i].isPlaying || !playersExtList.Contains(playersPlaying[i]))
                playersPlaying.RemoveAt(i);
        foreach (var player in playersExtList)
            if (player.isPlaying && !playersPlaying.Contains(player))
                playersPlaying.Add(player);
    }

    private static void ResetPlayers()
    {
        playersExtList.Clear();
        playersPlaying.Clear();
        playersCanJoin = false;
        p1 = null;
        onLastInputKindChangedAny = null;
        onPromptsUpdateRequest = null;
    }
}
