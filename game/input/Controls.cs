namespace Quarnvale;

/// <summary>
/// The one place that reads the input devices: turns them into named actions for each player, once a frame, before
/// anything that asks.
/// </summary>
public sealed partial class Controls : Singleton<Controls>
{
    public const int MAX_PLAYERS_SUPPORTED = 1;
    public const int MAX_MAPS_PER_PLAYER = 40;
    public const int MAX_INPUTS_PER_MAP_INPUT_KIND = 4;

    public const float JOYSTICK_GAME_DEADZONE = 0.1f;
    public const float JOYSTICK_MENU_DEADZONE = 0.35f;
    public const float MOUSE_GAME_DEADZONE = 0;
    public const float MOUSE_INPUT_CHANGE_DEADZONE = 0.1f;
    public const float AXIS_REMAP_DEADZONE = 0.8f;

    static Controls() => StaticState.OnReset(() =>
    {
        systemReady = false;
        ResetPlayers();
        ResetMaps();
        ResetActions();
        ResetRemapping();
    });

    /// <summary>The maps are built and may be asked, saved and restored.</summary>
    public static bool systemReady { get; private set; }

    protected override int UpdateOrder => FrameOrder.Controls;

    /// <summary>A second copy removes only itself: the object may carry others.</summary>
    protected override void Awake()
    {
        if (instance.Exists())
        {
            Destroy();
            return;
        }
        base.Awake();
        PlayersInit();
        GameControlsInit();
        CallbacksInit();
    }

    protected override void Update()
    {
        PlayersUpdate();
        SplitScreenUpdate();
        VibrationUpdate();
        InputActionsUpdate();
        _RemapContextUpdate();
    }

    private static void GameControlsInit()
    {
        for (var i = 0; i < MAX_PLAYERS_SUPPORTED; i++)
        {
            var collection = new PlayerMapCollection();
            collection.Init();
            mapsPerPlayerCollection_InUse[i] = collection;
            playerChachedActionStates[i] = new();
        }
        GameMapsInit();
        _MappingDefaultGenerate();
        systemReady = true;
    }
}
