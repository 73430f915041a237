namespace Quarnvale;

/// <summary>The icon that shows while something is saved, loaded or deleted.</summary>
public sealed class UIGlobalScript : Component
{
    public static UIGlobalScript? instance;

    public Canvas? myCanvas;
    public RectTransform? saveIconShifter;
    public GameObject? saveIconHolder;
    public Label? saveText;

    static UIGlobalScript() => StaticState.OnReset(() => instance = null);

    public void SaveIconAndTextUpdate()
    {
    }
}
