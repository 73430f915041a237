namespace Quarnvale;

/// <remarks>The machine on phones: nearer, and with buttons for fingers.</remarks>
public sealed partial class SurgeryMachine
{
    public bool _isMobileLayout;
    public MobileConfig? _mobileConfig;
    public Vector3 _cameraPositionOriginal;
    public Quaternion _cameraRotationOriginal = Quaternion.Identity;
    public SurgeryMachineTutorialScreen? _tutorialScreen;
    public GameObject? _tutorialButton;
    public Label? _tutorialButtonText;
    public GameObject? _backButton;
    public Label? _backButtonText;
    public bool _backButtonClicked;
    public Controls.InputKind _lastInputKind;

    public void MobileLayoutInit() { }

    public void SetScreenCameraMobilePosition() { }

    public void SetScreenCameraOriginalPosition() { }

    public void HandleTutorialButtonClicked() { }

    public void HandleBackButtonClicked() { }

    public void UpdateBackButtonText() { }
}
