namespace Quarnvale;

public sealed partial class Controls
{
    private static readonly List<PlayerExt> playersExtList = [];
    private static readonly List<PlayerExt> playersPlaying = [];

    /// <summary>Both events run without a map.</summary>
    public static MapCallback? onLastInputKindChangedAny;

    /// <summary>Texts that show keys or buttons must be built anew.</summary>
    public static MapCallback? onPromptsUpdateRequest;

    public static PlayerExt? p1 { get; private set; }

    public static int GetPlayerIndex(PlayerExt? player) => player is null ? -1 : playersExtList.IndexOf(player);

    public static int GetPlayersCount() => playersExtList.Count;

    public static PlayerExt? GetPlayerByIndex(int index) => index >= 0 && index < playersExtList.Count ? playersExtList[index] : null;

    public static bool PlayerIsUsingKeyboard(PlayerExt? player) => false;
    public static bool PlayerIsUsingMouse(PlayerExt? player) => false;
    public static bool PlayerIsUsingJoystick(PlayerExt? player) => false;
    public static bool PlayerIsUsingKeyboard(int playerIndex) => PlayerIsUsingKeyboard(GetPlayerByIndex(playerIndex));
    public static bool PlayerIsUsingMouse(int playerIndex) => PlayerIsUsingMouse(GetPlayerByIndex(playerIndex));
    public static bool PlayerIsUsingJoystick(int playerIndex) => PlayerIsUsingJoystick(GetPlayerByIndex(playerIndex));

    public static bool MouseMovementSwitchesLastInputGet(int playerIndex) => true;

    public static void PlayersJoinSession_Start() { }
    public static void PlayersJoinSession_End() { }
    public static bool PlayersJoinSession_IsRunning() => false;
    public static bool PlayerJoinTry(PlayerExt? player) => false;
    public static bool PlayerJoinTry(int playerIndex) => PlayerJoinTry(GetPlayerByIndex(playerIndex));
    public static bool PlayerLeaveTry(PlayerExt? player) => false;
    public static bool PlayerLeaveTry(int playerIndex) => PlayerLeaveTry(GetPlayerByIndex(playerIndex));

    public static bool PlayerIsPlaying(PlayerExt? player) => player is { isPlaying: true } && playersPlaying.Contains(player);

    public static bool PlayerIsPlaying(int playerIndex) => PlayerIsPlaying(GetPlayerByIndex(playerIndex));

    public static int PlayingPlayersCount() => playersPlaying.Count;

    public static List<PlayerExt> PlayingPlayersGetList() => playersPlaying;

    private static void AddPlayer()
    {
        p1 = new PlayerExt { isPlaying = true, lastInputKindUsed = InputKind.Mouse };
        playersExtList.Add(p1);
        playersPlaying.Add(p1);
    }

    private static void ResetPlayers()
    {
        playersExtList.Clear();
        playersPlaying.Clear();
        p1 = null;
        onLastInputKindChangedAny = null;
        onPromptsUpdateRequest = null;
    }
}
