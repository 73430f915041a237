namespace Quarnvale;

/// <summary>The turning pack of memory cards that hangs in the room.</summary>
public sealed class CranePackScript : Singleton<CranePackScript>
{
    public GameObject? holder;

    public static bool IsEnabled() => instance.Exists() && instance.holder.Exists() && instance.holder.ActiveSelf;
}
