namespace Quarnvale;

/// <content>Free walking in the room, and the deal over memory cards that can be called off meanwhile.</content>
public sealed partial class GameplayMaster
{
    public static void MemoryPack_DealIsOff_EvaluateFlag(bool offByCoins) { }

    public static bool MemoryPack_TheDealIsOff_FlagGet() => instance.Exists() && instance._theDealIsOff_BookedDialogue;

    public static void MemoryPack_TheDealIsOff_FlagSet(bool setFlag, bool setOffByCoins)
    {
        if (!instance.Exists())
            return;
        instance._theDealIsOff_BookedDialogue = setFlag;
        instance._theDealIsOff_ByCoins = setOffByCoins;
    }

    public void PreparationPhaseBehaviour() { }

    public void _DealIsOff_CameraReset() { }
}
