/*
 * Runs the credits from Open until they close themselves. Open shows the holder, fills in the
 * texts and, for the good ending, paints the sea; Update then scrolls, darkens and at last calls
 * Close. The opacity of the black image is the only record of the fade, and IsEnabled tells others
 * whether the show still goes on. Open has to come after Start, which hides everything.
 */
namespace Quarnvale;

/// <summary>The credits at the end of a walk.</summary>
public sealed class EndingCreditsScript : Singleton<EndingCreditsScript>
{
    /// <summary>Seconds that the whole text takes.</summary>
    public const float CREDITS_TIME = 92;

    private const float Margin = 10;
    private const float RestingDarkness = 0.5f;

    public GameObject? holder;
    public RectTransform? scroller;
    public Label? titleText;
    public Label? creditsBodyText;
    public Image? backBlackImage;

    /// <summary>From the farthest, which stands still, to the nearest.</summary>
    public RawImage[] goodEndingBackgrounds = [];

    public Func<Picture>[] paintGoodEndingBackgrounds = [];

    public float scrollDelayTimer = 2;
    public bool skippable;
    public bool skip;

    public static void Open(bool goodEnding, bool skippable)
    {
        if (!instance.Exists())
            return;
        instance.holder!.SetActive(true);
        instance.UpdateText();
        instance.skippable = skippable;
        if (!goodEnding)
            return;
        // Begins fully black, and Update then lets the view emerge; otherwise the black starts out
        // clear.
        instance.backBlackImage!.Color = Color.Black;
        for (var i = 0; i < instance.goodEndingBackgrounds.Length; i++)
            (instance.goodEndingBackgrounds[i].Picture, instance.goodEndingBackgrounds[i].Enabled) = (instance.paintGoodEndingBackgrounds[i](), true);
    }

    public static void Close()
    {
        if (instance.Exists())
            instance.holder!.SetActive(false);
    }

    public static bool IsEnabled() => instance.Exists() && instance.holder.Exists() && instance.holder.ActiveSelf;

    public void UpdateText()
    {
        titleText!.Text = Translation.Get("VARIOUS_MAGAZINE_CREDITS_TITLE");
        creditsBodyText!.Text = MagazineUiScript.GetCreditsString();
    }

    protected override void Start()
    {
        holder!.SetActive(false);
        foreach (var layer in goodEndingBackgrounds)
            layer.Enabled = false;
    }

    protected override void Update()
    {
        if (!IsEnabled())
            return;
        // Offset, height of the text and a margin: how far the scroller moves until the last name
        // is out at the top.
        var way = Math.Abs(creditsBodyText!.GameObject.Rect.AnchoredPosition.Y) + creditsBodyText.RenderedSize.Y + Margin;
        scrollDelayTimer -= Tick.Time;
        // Speed follows from the length, so any text takes 92 seconds after the delay of two.
        if (scrollDelayTimer <= 0)
            scroller!.AnchoredPosition += new Vector2(0, way * Tick.Time / CREDITS_TIME);
        if (skippable && (Controls.IsPressed(Controls.InputAction.menuSelect) || Controls.IsPressed(Controls.InputAction.menuBack)))
            skip = true;

        var darkness = backBlackImage!.Color.A;
        var isOver = skip || scroller!.AnchoredPosition.Y > way;
        // It settles at 0.5 within five seconds, from clear or from black. Once over, it gains 0.5
        // a second, so the end usually takes one second more.
        darkness = isOver ? darkness + Tick.Time * 0.5f : Util.MoveTowards(darkness, RestingDarkness, Tick.Time * 0.1f);
        backBlackImage.Color = Color.Black.WithAlpha(Math.Min(darkness, 1));
        // Skips the farthest layer. The others drift by 0.01, 0.02 and 0.03 of their picture a
        // second, which gives depth.
        for (var i = 1; i < goodEndingBackgrounds.Length; i++)
        {
            var part = goodEndingBackgrounds[i].UvRect;
            goodEndingBackgrounds[i].UvRect = part with { X = part.X - 0.01f * i * Tick.Time };
        }
        if (isOver && darkness >= 1)
            Close();
    }
}
