/*
 * Lets gamepads rumble by keeping a VibrationData for each player, with a level for the left and
 * the right motor. The static setters and getters reach it through VibrationOf and do no more than
 * change or read numbers. VibrationUpdate, run once a frame, fades the levels and sends them to
 * the one gamepad in use, and zero to the others. A level therefore has to be set only once for
 * each shake.
 */
namespace Quarnvale;

/// <remarks>Gamepads shake with a strength that fades by itself.</remarks>
public sealed partial class Controls
{
    /// <summary>
    /// Strength lost per second, before the multiplier: a full 1 is gone after 0.25 seconds, a
    /// hover of 0.1 after 0.025.
    /// </summary>
    public const float VIBRATION_DECAY_SPEED_DEFAULT = 4;

    public const float VIBRATION_MENU_HOVER = 0.1f;
    public const float VIBRATION_MENU_SELECT = 0.25f;
    public const float VIBRATION_MENU_SELECT_STRONG = 0.5f;
    public const float VIBRATION_SLOT_KATLAK = 0.25f;
    public const float VIBRATION_SLOT_SCORE = 0.25f;
    public const float VIBRATION_SLOT_SCORE_666 = 0.5f;
    public const float VIBRATION_SLOT_SCORE_999 = 0.5f;
    public const float VIBRATION_SLOT_FINALIZE = 0.25f;
    public const float VIBRATION_MOMENT_IMPACT = 0.75f;
    public const float VIBRATION_MOMENT_IMPACT_STRONG = 1;

    private readonly Dictionary<PlayerExt, VibrationData> vibrations = [];

    /// <summary>
    /// Replaces what is running, even if that is stronger: 0.1 set during a 0.75 leaves 0.1.
    /// VibrationSet_PreferMax avoids that.
    /// </summary>
    public static void VibrationSet(PlayerExt? player, float force)
    {
        VibrationSetLeft(player, force);
        VibrationSetRight(player, force);
    }

    /// <summary>
    /// Without a component or a player, VibrationOf gives null and the assignment is simply
    /// skipped.
    /// </summary>
    public static void VibrationSetLeft(PlayerExt? player, float force) => VibrationOf(player)?.motorLevelLeft = force;

    public static void VibrationSetRight(PlayerExt? player, float force) => VibrationOf(player)?.motorLevelRight = force;

    /// <summary>Never weakens a stronger rumble that still fades; on phones the phone itself shakes too.</summary>
    public static void VibrationSet_PreferMax(PlayerExt? player, float vibration)
    {
        if (PlatformMaster.PlatformIsMobile())
            VibrationUtility.Vibrate(vibration);
        // Compares with the stronger motor and writes the result to both: with 0.2 left and 0.6
        // right, a wish for 0.5 makes both 0.6.
        VibrationSet(player, Math.Max(VibrationGet(player), vibration));
    }

    public static float VibrationGet(PlayerExt? player) => Math.Max(VibrationGetLeft(player), VibrationGetRight(player));

    public static float VibrationGetLeft(PlayerExt? player) => VibrationOf(player)?.motorLevelLeft ?? 0;

    public static float VibrationGetRight(PlayerExt? player) => VibrationOf(player)?.motorLevelRight ?? 0;

    public static void VibrationSetDecaySpeed(PlayerExt? player, float speed)
    {
        VibrationSetDecaySpeedLeft(player, speed);
        VibrationSetDecaySpeedRight(player, speed);
    }

    public static void VibrationSetDecaySpeedLeft(PlayerExt? player, float speed) => VibrationOf(player)?.decaySpeedLeft = speed;

    public static void VibrationSetDecaySpeedRight(PlayerExt? player, float speed) => VibrationOf(player)?.decaySpeedRight = speed;

    public static float VibrationGetDecaySpeed(PlayerExt? player) =>
        Math.Max(VibrationGetDecaySpeedLeft(player), VibrationGetDecaySpeedRight(player));

    public static float VibrationGetDecaySpeedLeft(PlayerExt? player) => VibrationOf(player)?.decaySpeedLeft ?? 0;

    public static float VibrationGetDecaySpeedRight(PlayerExt? player) => VibrationOf(player)?.decaySpeedRight ?? 0;

    public static void VibrationSetDecaySpeedMult(PlayerExt? player, float mult) => VibrationOf(player)?.decaySpeedMult = mult;

    /// <summary>
    /// The 0 means that there is no data; a player's fresh data starts with 1.
    /// </summary>
    public static float VibrationGetDecaySpeedMult(PlayerExt? player) => VibrationOf(player)?.decaySpeedMult ?? 0;

    public static void VibrationSetPausable(PlayerExt? player, bool pausable) => VibrationOf(player)?.pausable = pausable;

    public static bool VibrationGetPausable(PlayerExt? player) => VibrationOf(player)?.pausable ?? false;

    public static void VibrationSet(int playerIndex, float force) => VibrationSet(GetPlayerByIndex(playerIndex), force);

    public static void VibrationSet_PreferMax(int playerIndex, float vibration) =>
        VibrationSet_PreferMax(GetPlayerByIndex(playerIndex), vibration);

    /// <summary>
    /// Creates the data at the first request, so a level can be set before the first
    /// VibrationUpdate has seen the player.
    /// </summary>
    public VibrationData VibrationDataGet(PlayerExt player)
    {
        if (!vibrations.TryGetValue(player, out var data))
            vibrations[player] = data = new(player);
        return data;
    }

    /// <summary>Nothing without the component or without a player.</summary>
    private static VibrationData? VibrationOf(PlayerExt? player) =>
        instance.Exists() && player is not null ? instance.VibrationDataGet(player) : null;

    private void VibrationUpdate()
    {
        // The position doubles as the player index for the vibration setting below.
        for (var i = 0; i < playersExtList.Count; i++)
        {
            var player = playersExtList[i];
            var data = VibrationDataGet(player);
            // Stays at -1 when the player last used another device or a pausable shake meets a
            // pause. The levels then do not fade either, so the rest of the shake goes on
            // afterwards.
            var used = player.lastInputKindUsed == InputKind.Joystick && !(data.pausable && Tick.Paused) ? player.JoystickIndexNow() : -1;
            if (used >= 0)
                data.Fade(Tick.Time);
            // A motor runs on until it is told to stop, also in a pause or when the player has turned to another device.
            var shaken = Data.settings.JoystickVibrationEnabledGet(i) ? used : -1;
            // Every gamepad gets an order each frame: with three connected and number 1 in use, 0
            // and 2 are told to stop. With vibration switched off, shaken is -1 and all get zero,
            // though the levels go on fading.
            for (var gamepad = 0; gamepad < player.devicePlayer.GamepadCount; gamepad++)
                if (gamepad == shaken)
                    player.devicePlayer.Rumble(gamepad, data.motorLevelLeft, data.motorLevelRight);
                else
                    player.devicePlayer.Rumble(gamepad, 0, 0);
        }
    }
}
