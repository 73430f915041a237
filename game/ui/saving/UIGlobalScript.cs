namespace Quarnvale;

/// <summary>The icon that shows while something is saved, loaded or deleted. It makes way for dialogues and the reward.</summary>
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

    public void SaveIconAndTextUpdate()
    {
        var busy = PlatformDataMaster.IsSavingOrLoadingOrDeleting();
        var isRewardShown = RewardUIScript.IsEnabled();
        if (busy != saveIconHolder!.ActiveSelf)
        {
            saveIconHolder.SetActive(busy);
            saveText!.Text = "";
            saveText.Enabled = Master.instance!.SHOW_SAVE_MEMO_WARNING;
        }
        saveIconImage!.Color = DialogueScript.IsEnabled() || isRewardShown ? savIcColor_Transp : savIcColor_Full;

        var target = new Vector2(isRewardShown ? -80 : 0, DialogueScript.IsAskingQuestion() ? 32 : 0);
        var part = Util.PartThisFrame(SAV_ICO_LERP_SPEED);
        saveIconShifter!.AnchoredPosition = Vector2.Lerp(saveIconShifter.AnchoredPosition, target, part);
        if (busy && saveText!.Text.Length == 0)
            saveText.Text = Translation.Get("UI_SAVE_DO_NOT_CLOSE_THE_GAME");
    }

    protected override void Start()
    {
        saveIconImage = saveIconHolder!.GetInChildren<Image>();
        saveIconHolder.SetActive(false);
        SaveIconAndTextUpdate();
    }

    protected override void Update() => SaveIconAndTextUpdate();
}
