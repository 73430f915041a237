/*
 * Shows the save icon and its words by asking the state of saving every frame.
 * SaveIconAndTextUpdate switches the icon, fades it and slides it out of the way of the reward and
 * of questions. An empty text serves as the sign that words are needed: a change of state or of
 * language empties it, and the next busy update fills it.
 */
namespace Quarnvale;

/// <summary>
/// The icon that shows while something is saved, loaded or deleted, and stays, with words, when nothing can be saved. It makes
/// way for dialogues and the reward.
/// </summary>
public sealed class UIGlobalScript : Singleton<UIGlobalScript>
{
    public const float SAV_ICO_LERP_SPEED = 20;

    public Canvas? myCanvas;
    public RectTransform? saveIconShifter;
    public GameObject? saveIconHolder;
    public Label? saveText;

    private readonly Color savIcColor_Full = Color.White;
    private readonly Color savIcColor_Transp = Color.White.WithAlpha(0.25f);
    private Image? saveIconImage;
    private bool wasFailing;

    public void SaveIconAndTextUpdate()
    {
        var isFailing = Data.IsSavingFailing();
        // A failure counts as busy, so the icon stays after the attempt to save has ended.
        var busy = isFailing || PlatformDataMaster.IsSavingOrLoadingOrDeleting();
        var isRewardShown = RewardUIScript.IsEnabled();
        // The second test catches a failure that begins or ends while the icon is already visible,
        // when colour and words must change as well.
        if (busy != saveIconHolder!.ActiveSelf || isFailing != wasFailing)
        {
            wasFailing = isFailing;
            saveIconHolder.SetActive(busy);
            saveText!.Text = "";
            saveText.Color = isFailing ? Palette.Brass[4] : Color.White;
            // Failures are always put into words; the ordinary warning appears only if the setting
            // asks for it.
            saveText.Enabled = isFailing || Master.instance!.SHOW_SAVE_MEMO_WARNING;
        }
        saveIconImage!.Color = DialogueScript.IsEnabled() || isRewardShown ? savIcColor_Transp : savIcColor_Full;

        // A reward pushes the icon 80 to the left and a question 32 up; both can apply together.
        var target = new Vector2(isRewardShown ? -80 : 0, DialogueScript.IsAskingQuestion() ? 32 : 0);
        var part = Util.PartThisFrame(SAV_ICO_LERP_SPEED);
        // Covers a part of the remaining way each frame, so it glides and slows down near the
        // target.
        saveIconShifter!.AnchoredPosition = Vector2.Lerp(saveIconShifter.AnchoredPosition, target, part);
        if (busy && saveText!.Text.Length == 0)
            saveText.Text = isFailing ? WhatToDo() : Translation.Get("UI_SAVE_DO_NOT_CLOSE_THE_GAME");
    }

    /// <summary>
    /// After a JSON error while loading, the words say that saving is off. Any other failure also
    /// names the mount on a second line.
    /// </summary>
    private static string WhatToDo() => Data.JsonErrorWhileLoadingGame_Get()
        ? Translation.Get("UI_SAVE_OFF")
        : $"{Translation.Get("UI_SAVE_FAILS")}\n{PlatformDataMaster.Mount}";

    protected override void Start()
    {
        // Fetched before the first update below, which already sets its colour.
        saveIconImage = saveIconHolder!.GetInChildren<Image>();
        saveIconHolder.SetActive(false);
        SaveIconAndTextUpdate();
        Translation.OnLanguageChanged += Forget;
    }

    protected override void Update() => SaveIconAndTextUpdate();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Translation.OnLanguageChanged -= Forget;
    }

    /// <summary>An empty text is written anew, in the language of the moment.</summary>
    private void Forget() => saveText!.Text = "";
}
