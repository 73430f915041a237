namespace Quarnvale;

/// <remarks>Small screens get larger texts and other places for some things.</remarks>
public sealed partial class MobileMaster
{
    private const float SmallScreens = 7.5f;
    private const float MainMenuScale = 1.4f;

    public SurgeryMachine.MobileConfig? MobileSurgeryMachineConfig;

    /// <summary>Diagonals: at the small one and below texts are scaled most, from the large one on not at all.</summary>
    public float smallScreenDiameterInches = 6.1f, largeScreenDiameterInches = 12.9f;

    public float maxScreenMenuScale = 1.5f, maxScreenMenuScaleController = 1.2f;
    public bool scaleInspector = true;
    public float maxInspectorScale = 1.5f, maxInspectorScaleController = 1.2f;

    /// <summary>The terminal is laid out for a small screen. Switched off on larger ones.</summary>
    public bool optimizeTerminalUI = true;

    public bool optimizePhoneUI = true, optimizeMainMenuUI = true, optimizeDeckUI = true;

    /// <summary>Each screen keeps its usual layout from that diagonal on.</summary>
    public float optimizeTerminalUIIfBelowInches = SmallScreens, optimizePhoneUIIfBelowInches = SmallScreens,
        optimizeMainMenuUIIfBelowInches = SmallScreens, optimizeDeckUIIfBelowInches = SmallScreens;

    /// <summary>Where one looks into each drawer when it holds a charm.</summary>
    public Transform[] fullDrawersCamTransforms = [];

    /// <summary>Things of the room that stand elsewhere on small screens.</summary>
    public bool overrideTransforms;

    public TransformOverride[] transformOverrides = [];

    private Transform[] camTransformReferences = [];
    private (Vector3 Position, Quaternion Rotation)[] originalDrawerPoses = [];
    private Vector3 _originalInspectorUIScale;

    /// <returns>Between the given scale on small screens and 1 on large ones.</returns>
    public float GetDynamicScaleFactor(float smallScreenScaleMax)
    {
        if (!PlatformMaster.PlatformIsMobile())
            return 1;
        var part = (GetScreenDiagonalInches() - smallScreenDiameterInches) / (largeScreenDiameterInches - smallScreenDiameterInches);
        return smallScreenScaleMax + (1 - smallScreenScaleMax) * Math.Clamp(part, 0, 1);
    }

    public void UpdateInspectorUIScaling()
    {
        if (scaleInspector)
            InspectorScript.instance!.Transform.LocalScale =
                _originalInspectorUIScale * GetDynamicScaleFactor(DidLastUseTouchInput ? maxInspectorScale : maxInspectorScaleController);
    }

    public void UpdateTerminalCloseAndUnlockText()
    {
        if (TerminalScript.instance.Exists())
            TerminalScript.instance.RefreshButtons();
    }

    /// <summary>Where one looks into a drawer may depend on whether it holds a charm. At present it does not.</summary>
    public void SetDrawerPosition(int drawerIndex, bool drawerIsFull)
    {
        var pose = camTransformReferences[drawerIndex];
        var full = fullDrawersCamTransforms[drawerIndex];
        (pose.Position, pose.Rotation) = drawerIsFull ? (full.Position, full.Rotation) : originalDrawerPoses[drawerIndex];
    }

    /// <summary>Scales what a rectangle holds and keeps its own size on the screen.</summary>
    public static void SetSmartScale(float scale, RectTransform rectangle)
    {
        rectangle.SizeDelta *= new Vector2(rectangle.LocalScale.X, rectangle.LocalScale.Y) / scale;
        rectangle.LocalScale = new(scale, scale, 1);
    }

    /// <summary>Once, when the room stands.</summary>
    private void LayOut()
    {
        _originalInspectorUIScale = InspectorScript.instance!.Transform.LocalScale;
        optimizeTerminalUI &= IsSmallerThan(optimizeTerminalUIIfBelowInches);
        if (optimizeTerminalUI)
            LayOutTerminal();
        if (optimizePhoneUI && IsSmallerThan(optimizePhoneUIIfBelowInches))
            LayOutCalls();
        if (optimizeMainMenuUI && IsSmallerThan(optimizeMainMenuUIIfBelowInches))
        {
            LayOutMainMenu();
            LayOutSeed();
        }
        if (optimizeDeckUI && IsSmallerThan(optimizeDeckUIIfBelowInches))
        {
            LayOutCards();
            LayOutBoards();
        }
        LayOutAnswers();
        if (overrideTransforms)
            OverrideTransforms();
        var rig = CameraController.instance!;
        camTransformReferences = [rig.drawer0!, rig.drawer1!, rig.drawer2!, rig.drawer3!];
        originalDrawerPoses = [.. camTransformReferences.Select(static pose => (pose.Position, pose.Rotation))];
    }

    /// <summary>Half as large again as the room's own is just right for fingers.</summary>
    private void LayOutMainMenu()
    {
        var menu = MainMenuScript.instance!;
        menu.shifterTransform!.LocalScale = new(MainMenuScale, MainMenuScale, 1);
        menu.shifterVisiblePos *= MainMenuScale;
    }

    private void OverrideTransforms()
    {
        foreach (var change in transformOverrides)
            if (change.active && GetScreenDiagonalInches() <= change.applyBelowInches && GameObject.Find(change.targetName) is { } thing)
                (thing.Transform.LocalPosition, thing.Transform.LocalEulerAngles) = (change.newLocalPosition, change.newLocalEulerAngles);
    }

    private bool IsSmallerThan(float inches) => GetScreenDiagonalInches() < inches;
}
