namespace Quarnvale;

public sealed partial class Controls
{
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

    public static void VibrationSet(PlayerExt? player, float force) { }
    public static void VibrationSetLeft(PlayerExt? player, float force) { }
    public static void VibrationSetRight(PlayerExt? player, float force) { }

    /// <summary>Never weakens a stronger rumble that still fades; on phones the phone itself shakes too.</summary>
    public static void VibrationSet_PreferMax(PlayerExt? player, float vibration) { }
    public static float VibrationGet(PlayerExt? player) => 0;
    public static float VibrationGetLeft(PlayerExt? player) => 0;
    public static float VibrationGetRight(PlayerExt? player) => 0;
    public static void VibrationSetDecaySpeed(PlayerExt? player, float speed) { }
    public static void VibrationSetDecaySpeedLeft(PlayerExt? player, float speed) { }
    public static void VibrationSetDecaySpeedRight(PlayerExt? player, float speed) { }
    public static float VibrationGetDecaySpeed(PlayerExt? player) => 0;
    public static float VibrationGetDecaySpeedLeft(PlayerExt? player) => 0;
    public static float VibrationGetDecaySpeedRight(PlayerExt? player) => 0;
    public static void VibrationSetDecaySpeedMult(PlayerExt? player, float mult) { }
    public static float VibrationGetDecaySpeedMult(PlayerExt? player) => 0;
    public static void VibrationSetPausable(PlayerExt? player, bool pausable) { }
    public static bool VibrationGetPausable(PlayerExt? player) => false;

    public static void VibrationSet(int playerIndex, float force) => VibrationSet(GetPlayerByIndex(playerIndex), force);

    public static void VibrationSet_PreferMax(int playerIndex, float vibration) =>
        VibrationSet_PreferMax(GetPlayerByIndex(playerIndex), vibration);
}
