/*
 * Remembers which find lies in each drawer and shows the model for it. The record in easterEggs
 * and the visible models are separate: hiding the models leaves the record as it is. SetEasterEgg
 * writes both, and TryPuttingEasterEgg picks a drawer and a kind for it.
 */
namespace Quarnvale;

/// <remarks>Now and then something that is no charm lies in an empty drawer.</remarks>
public sealed partial class DrawersScript
{
    public enum EasterEgg
    {
        VynilPlayer = 0,
        AsylumTools = 1,
        AdmissionDeal = 2,
        FrankestainBook = 3,
        PsychiatryBook = 4,
        Count = 5,
        Undefined = 6,
    }

    /// <summary>
    /// The record is written first because HasEasterEgg reads it; Undefined and Count thus show
    /// nothing and are not used as an index.
    /// </summary>
    public static void SetEasterEgg(bool disableOthers, EasterEgg easterEgg, int drawerIndex)
    {
        if (!instance.Exists())
            return;
        instance.easterEggs[drawerIndex] = easterEgg;
        if (disableOthers)
            instance._EasterEgg_DisableAll();
        if (HasEasterEgg(drawerIndex))
            instance.EasterEggsOf(drawerIndex)[(int)easterEgg].SetActive(true);
    }

    /// <summary>
    /// Without an instance the answer is Undefined, so HasEasterEgg is false then.
    /// </summary>
    public static EasterEgg EasterEggGet(int drawerIndex) => instance.Exists() ? instance.easterEggs[drawerIndex] : EasterEgg.Undefined;

    public static bool HasEasterEgg(int drawerIndex) => EasterEggGet(drawerIndex) is not (EasterEgg.Undefined or EasterEgg.Count);

    /// <summary>Puts something into an empty drawer and takes away what lay in another. That one keeps its record of it.</summary>
    public static void TryPuttingEasterEgg()
    {
        if (!instance.Exists())
            return;
        instance._EasterEgg_DisableAll();
        var start = Chance.Range(0, MAX_DRAWERS);
        // Tries each drawer once from a random start: with four drawers and a start of 2, the
        // order is 2, 3, 0, 1.
        for (var i = 0; i < MAX_DRAWERS; i++)
        {
            var drawer = (start + i) % MAX_DRAWERS;
            if (!instance.drawerIsUnlocked[drawer] || IsFull(drawer))
                continue;
            SetEasterEgg(disableOthers: false, (EasterEgg)Chance.Range(0, (int)EasterEgg.Count), drawer);
            hasSeenEasterEgg = false;
            return;
        }
    }

    private GameObject[] EasterEggsOf(int drawer) => drawer switch
    {
        0 => easterEggs_Drawer0,
        1 => easterEggs_Drawer1,
        2 => easterEggs_Drawer2,
        _ => easterEggs_Drawer3,
    };

    private void _EasterEgg_DisableAll()
    {
        for (var drawer = 0; drawer < MAX_DRAWERS; drawer++)
            foreach (var thing in EasterEggsOf(drawer))
                thing.SetActive(false);
    }
}
