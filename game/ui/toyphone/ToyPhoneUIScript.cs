namespace Quarnvale;

/// <summary>The pages of abilities that were taken in this run.</summary>
public sealed class ToyPhoneUIScript : Singleton<ToyPhoneUIScript>
{
    public void PickUp() { }
    public void HangUp() { }
    public static bool IsEnabled() => false;
    public static void ForceClose_Death() { }
    public static bool IsForceClosing() => false;
    public static int Pages_GetIndex() => 0;
    public static int Pages_GetMax() => 0;
    public void PageApply() { }

    /// <summary>The buttons' actions.</summary>
    public void ButtonRequest_Exit() { }
    public void ButtonRequest_PageNext() { }
    public void ButtonRequest_PagePrevious() { }
}
