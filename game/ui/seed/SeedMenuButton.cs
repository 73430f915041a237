/*
 * Rolls one digit into place when its number changes, and lights, lifts or reddens itself as the
 * seed menu asks. SeedMenuScript calls SetNumber, HoveredSet and FlashRed; the last two only store
 * state, and Update turns it into a cursor, a place and a colour frame by frame. Awake has to run
 * before a visible wheel gets a new number, because it records the text's rect and the resting
 * place that the roll starts from.
 */
namespace Quarnvale;

/// <summary>A wheel with one digit, or one of the two buttons beside them.</summary>
public sealed class SeedMenuButton : Component
{
    /// <summary>From one digit on the wheel to the next.</summary>
    public const float DigitHeight = 24;

    /// <summary>Every wheel that lives.</summary>
    public static readonly List<SeedMenuButton> cyphersList = [];

    private const float RedTime = 0.5f;
    private const float RaisedBy = 5;

    private static readonly Color redColor = new(1, 0, 0);

    // Set by the scene.
    public Label? text;

    /// <summary>The digits above and below the one that counts.</summary>
    public Label? nextText, previousText;

    /// <summary>Shown while the button is chosen.</summary>
    public Image? cursorImage;

    public SeedMenuButton? leftButton, rightButton;
    public bool isOkButton, isBackButton;
    public bool acceptNumbers = true;

    /// <summary>1, 10, 100 ...</summary>
    public uint decimalPlaceN;

    private RectTransform? textRect;
    private Vector2 textStartingPos;
    private Color originalColor;
    private float redTextTimer;
    private uint myNumber;
    private bool hovered;

    static SeedMenuButton() => StaticState.OnReset(cyphersList.Clear);

    /// <summary>The wheel rolls from its last digit to this one.</summary>
    public void SetNumber(uint n)
    {
        if (!acceptNumbers)
            Log.Error($"Wheel doesn't accept numbers. Wheel gObj: {GameObject.Name}");
        // A hidden wheel takes its number without a roll or a sound, so the menu can reset its
        // wheels once it is closed.
        if (n != myNumber && GameObject.ActiveInHierarchy)
        {
            // The text jumps by one digit at most and Update eases it back: from 3 to 4 it starts
            // 24 off its rest, from 9 to 0 the -216 is cut to -24. The casts come first because
            // the difference of two uints can't go below zero.
            var way = Math.Clamp(((int)n - (int)myNumber) * DigitHeight, -DigitHeight, DigitHeight);
            textRect!.AnchoredPosition = textStartingPos + new Vector2(0, way);
            Sound.Play_Unpausable("SoundSeedNumberChange", 1, 1 + 0.025f * n);
        }
        myNumber = n;
        WriteNumber();
    }

    public uint GetNumber() => myNumber;

    public bool IsHovered() => hovered;

    public void HoveredSet(bool state) => hovered = state;

    public void FlashRed() => redTextTimer = RedTime;

    protected override void Awake()
    {
        textRect = text!.GameObject.Rect;
        textStartingPos = textRect.AnchoredPosition;
        if (!acceptNumbers)
            return;
        cyphersList.Add(this);
        WriteNumber();
    }

    protected override void Start()
    {
        originalColor = text!.Color;
        cursorImage!.Enabled = false;
        if (!acceptNumbers)
            text.Text = Translation.Get(isOkButton ? "MENU_SEED_INPUT_OK_BUTTON" : "MENU_OPTION_BACK");
    }

    protected override void Update()
    {
        cursorImage!.Enabled = hovered;
        var rest = textStartingPos + new Vector2(0, hovered ? RaisedBy : 0);
        textRect!.AnchoredPosition += (rest - textRect.AnchoredPosition) * Util.PartThisFrame(10);
        redTextTimer -= Tick.Time;
        // The sign of the sine switches between the colours, so the digit blinks for as long as
        // the timer is above zero.
        text!.Color = redTextTimer > 0 && Util.AngleSin(Tick.PassedTime * 1440) > 0 ? redColor : originalColor;
    }

    protected override void OnDestroy() => cyphersList.Remove(this);

    private void WriteNumber()
    {
        text!.Text = Digit(myNumber);
        nextText!.Text = Digit(myNumber + 1);
        // Adding 9 is one less modulo 10, without a uint passing below zero: 0 shows 9 above or
        // below it, and 7 shows 6.
        previousText!.Text = Digit(myNumber + 9);

        static string Digit(uint number) => ((char)('0' + number % 10)).ToString();
    }
}
