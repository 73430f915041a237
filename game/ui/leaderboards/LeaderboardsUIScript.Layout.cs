/*
 * Places the tabs, the cup and the service button. MeasureTabs has to run from Awake, before
 * LayOutTabs changes anything, because it stores the widths and distances that later layouts are
 * computed from. Update calls LayOutTabs each frame, but tabs move only on the first call and when
 * the player changes between pointing and a joystick. UpdateText calls PlaceCup, which sets fixed
 * places and can therefore be repeated.
 */
namespace Quarnvale;

/// <remarks>The tabs, and the buttons beside them: one for whoever points, one for the service of a phone.</remarks>
public sealed partial class LeaderboardsUIScript
{
    /// <summary>
    /// Pictures this wide or wider show the board at full size; at 783 the scale is 0.9.
    /// </summary>
    private const float FullWidth = 870;

    /// <summary>How phones spread the tabs, without and with the button for whoever points.</summary>
    public LeaderboardTabsLayoutConfig? LeaderboardTabsNoPointerLayoutConfig, LeaderboardTabsPointerLayoutConfig;

    // Set by the scene.
    public Image? _backButtonImage, _nativeLeaderboardButtonImage;
    public RectTransform? _backButtonRectTransform, _backButtonHoverBackgroundRectTransform;
    public RectTransform? _nativeLeaderboardsButtonRectTransform, _nativeLeaderboardsButtonHoverBackgroundRectTransform;
    public Label? _notSignedInText;

    private LeaderboardTabUI[] _leaderboardTabs = [];
    private float nativeButtonOffset;
    private bool _updatedInitialLayout, _backButtonActive;

    public void SetBackButtonSprite(Sprite? sprite) => _backButtonImage!.Sprite = sprite;

    public void SetNativeLeaderboardsButtonSprite(Sprite? sprite) => _nativeLeaderboardButtonImage!.Sprite = sprite;

    /// <summary>In narrower pictures the board is smaller.</summary>
    private void FitWidth() =>
        holder!.Transform.LocalScale = cupPanel!.LocalScale = new(Math.Min(1, GameObject.Rect.Size.X / FullWidth));

    /// <summary>In its corner, or over the one run of a board without others.</summary>
    private void PlaceCup(bool isLarge)
    {
        var cup = (RectTransform)cupRotatorTr!;
        cup.AnchoredPosition = isLarge ? new(0, 14) : new(364, 206);
        cup.LocalScale = new(isLarge ? 150 : 62);
        // Moves the top of the columns from 120 to -84, below the large cup. A board without
        // others has just a heading and one row to show there.
        rows!.AnchoredPosition = isLarge ? new(0, -204) : Vector2.Zero;
        textScores_Syncing!.GameObject.Rect.AnchoredPosition = new(0, isLarge ? -110 : -30);
    }

    private void MeasureTabs()
    {
        _leaderboardTabs = new LeaderboardTabUI[tabsRct.Length];
        for (var i = 0; i < tabsRct.Length; i++)
        {
            var (text, background, lamp) = (tabLabels[i].GameObject.Rect, tabsRct[i], tabsCursRct[i]);
            // The offset is the step from the neighbour on the right, -95 - 51 = -146 for the
            // first tab. The last tab has no such neighbour and gets 0.
            _leaderboardTabs[i] = new()
            {
                TextTransform = text,
                BackgroundTransform = background,
                BackgroundHoveredTransform = lamp,
                OriginalOffset = i + 1 < tabsRct.Length ? text.AnchoredPosition.X - tabLabels[i + 1].GameObject.Rect.AnchoredPosition.X : 0,
                OriginalTextWidth = text.SizeDelta.X,
                OriginalBackgroundWidth = background.SizeDelta.X,
                BackgroundToHoverWidthDelta = lamp.SizeDelta.X - background.SizeDelta.X,
            };
        }
        // From the builder's places this is -250.5 + 95 = -155.5, kept so that the button can
        // follow the first tab.
        nativeButtonOffset = _nativeLeaderboardsButtonRectTransform!.AnchoredPosition.X - tabsRct[0].AnchoredPosition.X;
        _nativeLeaderboardsButtonRectTransform.GameObject.SetActive(PlatformMaster.PlatformIsMobile());
    }

    private void LayOutTabs()
    {
        textPrompts!.GameObject.SetActive(!MobileMaster.DidLastUseTouchInput);
        var isPointing = Controls.GetPlayerByIndex(PLAYER_INDEX)!.lastInputKindUsed != Controls.InputKind.Joystick;
        // _backButtonActive holds the last answer, so an equal one means that nothing has changed.
        // The first call has to go through regardless.
        if (_updatedInitialLayout && isPointing == _backButtonActive)
            return;
        (_updatedInitialLayout, _backButtonActive) = (true, isPointing);
        _backButtonRectTransform!.GameObject.SetActive(isPointing);

        // Null, whether off phones or for want of a config, falls back to Default, which leaves
        // the measured places and widths as they are.
        var layout = !PlatformMaster.PlatformIsMobile() ? null : isPointing ? LeaderboardTabsPointerLayoutConfig : LeaderboardTabsNoPointerLayoutConfig;
        var (spacing, width, offset) = layout ?? LeaderboardTabsLayoutConfig.Default;
        var next = _leaderboardTabs[^1].TextTransform!.AnchoredPosition.X;
        // Walks from right to left, each place counted from the one before: with Default 343, 197,
        // 51 and -95.
        for (var i = _leaderboardTabs.Length - 1; i >= 0; i--)
        {
            var tab = _leaderboardTabs[i];
            next += offset + spacing * tab.OriginalOffset;
            var place = tab.TextTransform!.AnchoredPosition with { X = next };
            Place(tab.TextTransform, place, width * tab.OriginalTextWidth);
            Place(tab.BackgroundTransform!, place, width * tab.OriginalBackgroundWidth);
            // The difference is added unscaled, so the rim around a lamp keeps its width when the
            // tabs get narrower.
            Place(tab.BackgroundHoveredTransform!, place, width * tab.OriginalBackgroundWidth + tab.BackgroundToHoverWidthDelta);
        }
        _nativeLeaderboardsButtonRectTransform!.AnchoredPosition = tabsRct[0].AnchoredPosition + new Vector2(nativeButtonOffset, 0);

        static void Place(RectTransform thing, Vector2 place, float width) =>
            (thing.AnchoredPosition, thing.SizeDelta) = (place, thing.SizeDelta with { X = width });
    }
}
