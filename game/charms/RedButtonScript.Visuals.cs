namespace Quarnvale;

public sealed partial class RedButtonScript
{
    public static void ButtonVisualsRefresh() { }

    public static bool ButtonIsFlashing() => instance.Exists() && instance.flashing;

    public static bool UiIsShowing() => instance.Exists() && instance._uiIsShowing;
}
