namespace Quarnvale;

/// <summary>The cross in the middle of the screen: the pointer of a player who looks around.</summary>
public sealed class AimCrossScript : Singleton<AimCrossScript>
{
    public const bool USE_AS_CURSOR = true;

    public GameObject? crossHolder;

    private List<Image> myImages = [];
    private bool shouldHideImagesOld;

    /// <summary>Also while its pictures are hidden for a photograph: it still points.</summary>
    public static bool IsEnabled() => instance.Exists() && instance.crossHolder.Exists() && instance.crossHolder.ActiveSelf;

    /// <summary>A part of the picture, from (0, 0) to (1, 1): its middle, but where a remote pointer taps the cross goes along.</summary>
    public static Vector2 Place =>
        GoesToTaps && Input.Devices.RemotePointerPosition is { } tap ? ScreenCoordinatesUtility.ScreenToPicture(tap) : new(0.5f);

    /// <summary>Until the player takes a gamepad, which aims with the middle.</summary>
    public static bool GoesToTaps => Input.Devices.RemotePointerTaps && !Controls.PlayerIsUsingJoystick(0);

    protected override void Awake()
    {
        base.Awake();
        myImages = GameObject.GetAllInChildren<Image>();
        crossHolder!.SetActive(false);
    }

    protected override void Update()
    {
        if (!Tick.IsGameRunning || !PlatformMaster.IsInitialized())
            return;
        crossHolder!.SetActive(PlayerLooksAround());
        crossHolder.Rect.AnchorMin = crossHolder.Rect.AnchorMax = Place;
        if (ConsolePrompt.captureMode == shouldHideImagesOld)
            return;
        shouldHideImagesOld = ConsolePrompt.captureMode;
        foreach (var image in myImages)
            image.Enabled = !shouldHideImagesOld;
    }

    private static bool PlayerLooksAround() =>
        CameraController.CanFreeLook() && !CameraController.HasDisabledReasons()
        && GameplayMaster.GetGamePhase() != GameplayMaster.GamePhase.intro
        && !ScreenMenuScript.IsEnabled() && !PowerupTriggerAnimController.HasAnimations();
}
