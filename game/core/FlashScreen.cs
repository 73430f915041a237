namespace Quarnvale;

/// <summary>A colour over the whole picture that fades by itself and goes back to its pool.</summary>
public sealed class FlashScreen : Component
{
    private const string WorldTemplate = "FlashScreenWorld";
    private const string CameraTemplate = "FlashScreenCamera";

    /// <summary>The flash that was switched on last; nothing when it has ended.</summary>
    public static FlashScreen? instanceLast;

    private static Vector3 spawnPositionDefault = new(0, 0, -150);
    private static Vector3 spawnPosition = new(0, 0, -150);

    /// <summary>The fade stands still while the game does. Each flash begins with what its template says.</summary>
    public bool pausable = true;

    // Set by the template. At full strength, and where a flash only darkens, all of the picture is covered.

    /// <summary>How light spreads from the middle of the picture.</summary>
    public Sprite? burst;

    /// <summary>How red closes in from the edges.</summary>
    public Sprite? alarm;

    private bool pausableBackup;
    private Canvas? myCanvas;
    private Image? myImage;
    private float alpha = 1;
    private float alphaDecaySpeed = 1;
    private Color color;

    static FlashScreen() => StaticState.OnReset(() =>
    {
        instanceLast = null;
        spawnPositionDefault = spawnPosition = new(0, 0, -150);
    });

    /// <param name="alpha">Above 1 it stays opaque for a while before it fades.</param>
    public static FlashScreen? SpawnCamera(Color color, float alpha, float alphaDecaySpeed, Camera targetCamera, float cameraDistance = 0.5f) =>
        SpawnEx(color, alpha, alphaDecaySpeed, targetCamera, cameraDistance);

    /// <summary>Later flashes stand at that position too.</summary>
    public static FlashScreen? SpawnWorld(Color color, float alpha, float alphaDecaySpeed, Vector3 position)
    {
        spawnPosition = position;
        return SpawnEx(color, alpha, alphaDecaySpeed, null, 0);
    }

    /// <param name="targetCamera">Nothing: the flash stands in the room.</param>
    /// <param name="forceSpawn">Makes no difference.</param>
    public static FlashScreen? SpawnEx(
        Color color, float alpha, float alphaDecaySpeed, Camera? targetCamera, float cameraDistance, bool forceSpawn = false)
    {
        var thing = Spawn.FromPool(targetCamera.Exists() ? CameraTemplate : WorldTemplate, spawnPosition);
        if (!thing.Exists() || thing.Get<FlashScreen>() is not { } flash)
            return null;
        (flash.alpha, flash.alphaDecaySpeed) = (alpha, alphaDecaySpeed);
        flash.color = Data.SettingsData.inst.flashingLightsReducedEnabled ? Color.Black : color;
        flash.Show();
        flash.pausable = flash.pausableBackup;
        if (!targetCamera.Exists())
            return flash;
        (flash.myCanvas!.Camera, flash.myCanvas.PlaneDistance) = (targetCamera, cameraDistance);
        thing.Layer = targetCamera.GameObject.Layer;
        return flash;
    }

    public static void PositionSet(Vector3 position) => spawnPosition = position;

    public static Vector3 PositionGet() => spawnPosition;

    public static void PositionDefaultSet(Vector3 position) => spawnPositionDefault = position;

    public static Vector3 PositionDefaultGet() => spawnPositionDefault;

    public static void PositionResetToDefault() => spawnPosition = spawnPositionDefault;

    protected override void Awake()
    {
        pausableBackup = pausable;
        myCanvas = GameObject.Get<Canvas>();
        myImage = GameObject.GetInChildren<Image>();
    }

    protected override void OnEnable()
    {
        pausable = pausableBackup;
        instanceLast = this;
    }

    protected override void Update()
    {
        if (pausable && !Tick.IsGameRunning)
            return;
        alpha -= alphaDecaySpeed * Tick.Time;
        Show();
        if (alpha <= 0)
            Pool.Destroy(GameObject);
    }

    protected override void OnDisable()
    {
        if (instanceLast == this)
            instanceLast = null;
    }

    private void Show()
    {
        myImage!.Color = color.WithAlpha(Math.Max(0, alpha));
        myImage.Sprite = alpha >= 1 || color == Color.Black ? null : color.G > 0 ? burst : alarm;
    }
}
