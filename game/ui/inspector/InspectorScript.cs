namespace Quarnvale;

/// <summary>
/// The panel that tells what a charm is. Whoever looks at a charm opens it; before the store it opens by itself.
/// </summary>
public sealed partial class InspectorScript : Singleton<InspectorScript>
{
    /// <summary>Free room round the texts, in both directions together; above the description that includes the title.</summary>
    private static readonly Vector2 Padding = new(40, 60);

    private const float MaxTextWidth = 460;
    private const float GapsBetweenParagraphs = 5;

    /// <summary>Of the picture's 540. Below it the player sees the charm, and the menu with what can be done, which is higher on phones.</summary>
    private const float MaxHeight = 250, MaxHeightOnPhone = 200;

    // Set by the scene.
    public GameObject? holder;
    public Image? textBackImage;
    public Label? titleText;
    public Label? descriptionText;

    private PowerupScript? powerupInspected;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    /// <summary>Charm texts show the values of this one.</summary>
    public static PowerupScript? CurrentlyInspectedPowerupGet() => instance.Exists() ? instance.powerupInspected : null;

    /// <summary>Changes nothing while the panel is shown.</summary>
    public static void Open(string title, string description)
    {
        if (!instance.Exists() || IsEnabled())
            return;
        instance.holder!.SetActive(true);
        MemoScript.Close(false);
        instance.Write(title, description);
    }

    public static void Open_AsPowerup(PowerupScript powerup)
    {
        // First, because the texts are written for the inspected charm.
        instance!.powerupInspected = powerup;
        if (!IsEnabled())
            Open(TitleOf(powerup), DescriptionOf(powerup));
    }

    public static void Close()
    {
        if (!IsEnabled())
            return;
        instance!.powerupInspected = null;
        instance.holder!.SetActive(false);
    }

    /// <summary>On phones: at full strength at once.</summary>
    public static void SkipInspectionTime()
    {
        if (instance.Exists())
            (instance.enableTime, instance._skipRequestedTime) = (double.NegativeInfinity, Clock.Time);
    }

    protected override void Awake()
    {
        base.Awake();
        Translation.OnLanguageChanged += Translate;
    }

    protected override void Start() => Close();

    protected override void Update()
    {
        StoreAutoEnableCheck();
        MobileVisibilityUpdate(IsEnabled());
        if (IsEnabled())
            textBackImage!.GameObject.Rect.AnchoredPosition = Jitter.Next();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Translation.OnLanguageChanged -= Translate;
    }

    private static string TitleOf(PowerupScript powerup) => powerup.NameGet(includeModTag: true, includeGraftIcon: true, sanitize: true) ?? "";

    private static string DescriptionOf(PowerupScript powerup) =>
        powerup.DescriptionGet(includeRarity: true, includeBaseCost: false, includeModifier: true, GapsBetweenParagraphs) ?? "";

    private void Translate()
    {
        if (IsEnabled() && powerupInspected.Exists())
            Write(TitleOf(powerupInspected), DescriptionOf(powerupInspected));
    }

    private void Write(string title, string description)
    {
        // Phones draw all of it larger, which the longest texts don't bear.
        var maxHeight = (PlatformMaster.PlatformIsMobile() ? MaxHeightOnPhone : MaxHeight) / Transform.LocalScale.Y;
        (titleText!.Text, descriptionText!.Text) = (title, description);
        descriptionText.GameObject.Rect.SizeDelta = new(MaxTextWidth, maxHeight - Padding.Y);
        var text = descriptionText.RenderedSize;
        var width = Math.Min(Math.Max(titleText.RenderedSize.X, text.X), MaxTextWidth);
        var size = textBackImage!.GameObject.Rect.SizeDelta = new Vector2(width, text.Y) + Padding;
        var scale = Math.Min(1, maxHeight / size.Y);
        holder!.Transform.LocalScale = new(scale, scale, 1);
    }
}
