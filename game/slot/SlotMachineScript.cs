namespace Quarnvale;

/// <summary>The one slot machine of the room. This file holds what all its topics share; each topic has a file of its own.</summary>
public sealed partial class SlotMachineScript : Singleton<SlotMachineScript>
{
    public const int PLAYER_INDEX = 0;
    public const float INSET_COIN_LERP_SPEED = 20;
    public const float TOP_SCREEN_UPDATE_INTERVAL = 0.25f;
    public const float AUTO_SPIN_DELAY = 0.5f;

    public const int ANIMATION_REPEAT_TIMES_MODIFIER = 2;
    public const int ANIMATION_REPEAT_TIMES_JACKPOT = 3;
    public const int ANIMATION_REPEAT_TIMES_666 = 3;
    public const int ANIMATION_REPEAT_TIMES_999 = 3;
    public const float SLOT_MACHINE_ANIM_SPEED_INCREMENT = 0.125f;
    public const float MAX_ANIM_SPEED = 1.75f;

    public const int MAX_LINES = 3;
    public const int MAX_COLUMNS = 5;

    /// <summary>Height of one symbol on a reel.</summary>
    public const float COLUMN_VERTICAL_UNIT = 0.5f;

    public const int GARBAGE_SYMBOLS_PER_COLUMN = 24;
    public const int GARBAGE_SYMBOLS_PER_COLUMN_EXTRA = 12;
    public const int SCORE_SQUARES_WIDTH = 5;

    public const float BOUNCE_MINIMUM = 0.00175f;
    public const float BOUNCE_REALLY_SMALL = 0.0035f;
    public const float BOUNCE_SMALL = 0.0075f;
    public const float BOUNCE_MEDIUM = 0.015f;
    public const float BOUNCE_HIGH = 0.025f;

    public const string MENU_DISABLED_REASON = "smd";
    public const float FAILSAFE_RESET_TIMER_VALUE = 40;
    public const float MAIN_MENU_INPUT_DELAY = 0.5f;
    public const string separator = " ~ ";

    public Controls.PlayerExt? player;

    /// <summary>The machine's own menu: lever, red button and what else stands on it.</summary>
    public DiegeticMenuController? myMenuController;
    public DiegeticMenuElement? leverMenuElement;
    public DiegeticMenuElement? redButtonElement;
    public DiegeticMenuElement? autoSpinElement;

    // Set by the scene.
    public Transform insertCoinHolder = null!;
    public BounceScript bounceScript = null!;
    public RawImage mainScreenRendererImage = null!;

    /// <summary>From the machine's foot to where its sounds come from.</summary>
    public Vector3 audio3dOffset = new(0, 1, 0);

    public State _state = State.off;

    /// <summary>Where the machine's sounds come from.</summary>
    public Vector3 Audio3dPosition => Transform.Position + audio3dOffset;

    public Vector3 Audio3dPositionLow => Transform.Position;
}
