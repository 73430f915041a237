namespace Quarnvale;

/// <summary>
/// The root of the game: one lives from the first loading scene to the end, moves clock, sound and music, and holds the
/// settings of the whole project. Later copies remove themselves.
/// </summary>
public sealed partial class Master : Survivor<Master>
{
    public bool _isDebugBuild;
    public bool SPLIT_SCREEN_ALLOW = true;
    public bool RENDER_TO_TEXTURE = true;
    public bool REND_AUTO_UPDATE_CAMERAS = true;
    public int HIGHEST_FRAME_RATE = 360;
    public bool VSYNC_DEFAULT = true;
    public bool EDITOR_QUICK_START = true;
    public bool ESCAPE_CAN_CLOSE_GAME = true;
    public bool SHOW_CURSOR_ON_START = true;
    public bool SHOW_AUTOSAVE_WARNING_STARTUP = true;
    public bool SHOW_SAVE_MEMO_WARNING;
    public bool POSTER_TEXT_SCALES_WITH_VALUES = true;

    /// <summary>A jackpot leaves the spin's other patterns on, and is worth 10 instead of 20.</summary>
    public bool SCORE_PATTERNS_INSIDE_JACKPOT = true;

    public bool ENGLISH_ONLY_BUILD;
    public GamePublicState GAME_PUBLIC_STATE = GamePublicState.wishlistOrPrerelease;
    public bool AD_OVERRIDE_MOBILE = true;

    /// <summary>Every sound and every music track in play hangs under it.</summary>
    public Transform? audioHolderTr;

    public static bool IsDebugBuild => instance!._isDebugBuild;

    public static bool IsDemo => false;

    public static bool IsPlaytestBuild => false;

    public static PlatformMaster.PlatformKind _PlatformKind
    {
        get
        {
            if (instance.Exists())
                return Game.Platform;
            Log.Error("Master: instance is null! Cannot get the platform kind!");
            return PlatformMaster.PlatformKind.Undefined;
        }
    }

    public static PlatformAPI.ApiKind _ApiKind => PlatformAPI.ApiKindGet();

    protected override int UpdateOrder => FrameOrder.Master;

    public static bool IsModded() => false;

    public bool MobileAdEnabled() => AD_OVERRIDE_MOBILE && PlatformMaster.PlatformIsComputer();

    protected override void Awake()
    {
        base.Awake();
        if (IsDestroyed)
            return;
        Application.HoldCloseWhile(Data.AreSavesHeld);
        // Its offer counts as taken up until the question is settled, however early the window closes.
        Application.HoldCloseWhile(MemoryPackDealUI.IsDealRunnning);
        Application.Quitting += () =>
        {
            Data.SaveBeforeTheEnd();
            PlatformDataMaster.EndGameDataIsDoneCheck();
        };
        if (RENDER_TO_TEXTURE && SPLIT_SCREEN_ALLOW)
            Log.Error("Master: You cannot have both RENDER_TO_TEXTURE and SPLIT_SCREEN_ALLOW enabled at the same time. Please disable one of them.");
        EDITOR_QUICK_START = false;
        Data.SettingsData.inst.language = Game.StoredLanguage();
        Application.Host.TargetFrameRate = HIGHEST_FRAME_RATE;
        Application.Host.VSync = VSYNC_DEFAULT;

        var audioHolder = new GameObject("audio holder");
        audioHolderTr = audioHolder.Transform;
        Transform.Hang(audioHolder);
    }

    protected override void Start() => PlatformMaster.Initialize();

    protected override void Update()
    {
        Tick.Routine();
        Sound.Routine();
        Music.Routine();
    }
}
