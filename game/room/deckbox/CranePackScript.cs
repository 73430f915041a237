namespace Quarnvale;

/// <summary>A pack of memory cards on a little crane that turns like a music box, for whoever has never owned a card.</summary>
public sealed class CranePackScript : Singleton<CranePackScript>
{
    private const float DegreesPerSecond = 90;

    public GameObject? holder;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    protected override void Awake()
    {
        base.Awake();
        holder!.SetActive(false);
    }

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        holder!.Transform.AddLocalYAngle(DegreesPerSecond * Tick.Time);
        var isOffered = !GameplayMaster.IsCustomSeed() && DeckBoxScript.ItsMemoryCardTime() && Data.GameData.RunModifier_UnlockedTotalNumber() <= 0;
        if (holder.ActiveSelf != isOffered)
            holder.SetActive(isOffered);
    }
}
