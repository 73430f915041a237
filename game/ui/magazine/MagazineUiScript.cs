namespace Quarnvale;

/// <summary>The magazine from the rack by the toilet: an advert on its left page, and on its right one the credits drift past.</summary>
public sealed partial class MagazineUiScript : Singleton<MagazineUiScript>
{
    public const string CAMERA_DISABLE_REASON = "mgzn";
    public const int PLAYER_INDEX = 0;

    /// <summary>Height of the page when it is put away below the screen.</summary>
    public const float MAGAZINE_Y_OUT = -540;

    private const float HearingDistance = 20;

    // Set by the scene.
    public GameObject? holder;

    /// <summary>Slides in and out; <see cref="magazineWaverRecTr"/> in it sways.</summary>
    public RectTransform? magazineHolderRecTr;

    public RectTransform? magazineWaverRecTr;
    public Label? creditsTitleText;
    public Label? creditsBodyText;

    private Canvas? canvasScaler;
    private Routine? pageRoutine;
    private bool forceClose_Death;

    static MagazineUiScript() => StaticState.OnReset(() => OnMobileRateUsRequest = null);

    public static void Open()
    {
        if (!instance.Exists())
            return;
        instance.holder!.SetActive(true);
        PlayAtRack("SoundMagazineOpen");
        CameraController.DisableReason_Add(CAMERA_DISABLE_REASON);
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, true);
        VirtualCursors.CursorPositionNormalizedSet(PLAYER_INDEX, Vector2.Zero, scaleZero: true);
        MemoScript.Close(forceClose: false);
        instance.pageRoutine?.Stop();
        instance.pageRoutine = instance.StartRoutine(instance.Read());
    }

    /// <param name="initialSetup">Nobody has read it yet, so there is no camera or cursor to give back.</param>
    public static void Close(bool initialSetup)
    {
        if (!instance.Exists())
            return;
        instance.holder!.SetActive(false);
        instance.magazineHolderRecTr!.AnchoredPosition = new(0, MAGAZINE_Y_OUT);
        if (initialSetup)
            return;
        CameraController.DisableReason_Remove(CAMERA_DISABLE_REASON);
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
    }

    /// <summary>The open page is gone in the next frame.</summary>
    public static void ForceClose_Death()
    {
        if (instance.Exists())
            instance.forceClose_Death = true;
    }

    public static bool IsForceClosing() => instance.Exists() && instance.forceClose_Death;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    public void TranslationUpdate()
    {
        creditsTitleText!.Text = Translation.Get("VARIOUS_MAGAZINE_CREDITS_TITLE");
        creditsBodyText!.Text = GetCreditsString();
        ShowAdvert();
    }

    protected override void Start()
    {
        canvasScaler = GameObject.GetInParents<Canvas>();
        Close(initialSetup: true);
        TranslationUpdate();
        Translation.OnLanguageChanged += TranslationUpdate;
    }

    protected override void Update()
    {
        if (PlatformMaster.IsInitialized() && IsEnabled())
            magazineWaverRecTr!.AnchoredPosition = new(2 * Util.AngleSin(20 * Tick.PassedTime), 8 * Util.AngleCos(45 * Tick.PassedTime));
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Translation.OnLanguageChanged -= TranslationUpdate;
    }

    private static void PlayAtRack(string sound) =>
        Sound.Play3D(sound, MagazinesHolderScript.instance.Exists() ? MagazinesHolderScript.instance.Transform.Position : default, HearingDistance);
}
