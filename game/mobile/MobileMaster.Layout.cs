namespace Quarnvale;

/// <remarks>Small screens get larger texts and other places for some things.</remarks>
public sealed partial class MobileMaster
{
    /// <summary>The terminal is laid out for a small screen.</summary>
    public bool optimizeTerminalUI = true;

    public SurgeryMachine.MobileConfig? MobileSurgeryMachineConfig;

    public float maxScreenMenuScale = 1.5f, maxScreenMenuScaleController = 1.2f;

    public float GetScreenDiagonalInches() => 0;

    /// <returns>Between the given scale on small screens and 1 on large ones.</returns>
    public float GetDynamicScaleFactor(float smallScreenScaleMax) => 1;
    public void UpdateInspectorUIScaling() { }
    public void UpdateTerminalCloseAndUnlockText() { }
    public void UpdateGameToScreenScale() { }

    /// <summary>The camera stands elsewhere before a drawer that holds a charm.</summary>
    public void SetDrawerPosition(int drawerIndex, bool drawerIsFull) { }

    /// <summary>Scales what a rectangle holds and keeps its own size on the screen.</summary>
    public void SetSmartScale(float scale, RectTransform rectangle) { }

    /// <summary>Chooses the language of the phone, once.</summary>
    public void SetAutoDetectedLanguage() { }
}
