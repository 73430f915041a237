namespace Quarnvale;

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

    public static void SetEasterEgg(bool disableOthers, EasterEgg easterEgg, int drawerIndex) { }

    public static EasterEgg EasterEggGet(int drawerIndex) => instance.Exists() ? instance.easterEggs[drawerIndex] : EasterEgg.Undefined;

    public static bool HasEasterEgg(int drawerIndex) => EasterEggGet(drawerIndex) is not (EasterEgg.Undefined or EasterEgg.Count);

    public static void TryPuttingEasterEgg() { }
}
