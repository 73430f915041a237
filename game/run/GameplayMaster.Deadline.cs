using Card = Quarnvale.RunModifierScript.Identifier;
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <remarks>Everything that changes between two deadlines. All draws are the run modifiers', so a seeded run repeats them.</remarks>
public sealed partial class GameplayMaster
{
    private const int FreeRestocksOfCharms = 2;
    private const int CharmsBeforeRecycling = 5;
    private const int MostRecyclingDraws = 100;

    // The growth of the debt behind the table.
    private const int DebtGrowthBase = 6;
    private const int DebtGrowthSteepFrom = 3;
    private const int DebtGrowthSteeperFromIndex = 15;

    /// <summary>The debt is paid: on to the next one.</summary>
    public static void FCall_DebtNext(bool increaseRoundsAsWell, bool lastDemoDeadline)
    {
        var roundsLeft = GameplayData.RoundsLeftToDeadline();
        var card = GameplayData.RunModifier_GetCurrent();
        GameplayData.DebtIndexAdd(1);
        if (increaseRoundsAsWell)
        {
            // Rounds that weren't played are skipped.
            GameplayData.RoundDeadlineTrail_Set(GameplayData.RoundOfDeadlineGet());
            GameplayData.DeadlineRoundsIncrement();
        }
        GameplayData.RoundDeadlineTrail_AtDeadlineBegin_CheckpointSet();
        if (GameplayData.AreWeOverTheDebtRange(GameplayData.DebtIndexGet()))
            GameplayData.DebtOutOfRangeMultiplier_Set(DebtMultiplier(GameplayData.DebtIndexGet()));

        PowerupScript.SkeletonEreasePiecesLeftIntoDrawers();
        ChangeDrawers(card);
        TryAfterDebtIncrease("restocking the store", () => RestockStore(card));
        AddFreeRestocks();
        PowerupScript.Limbo_ResetOnDeadlineEnd();
        GameplayData.Powerup_Rage_666Counter = 0;
        PowerupScript.SinReset_OnDeadlineEnd();
        GameplayData.SymbolModifier_SMult_Quantity = 0;
        if (card == Card.charmsRecycling)
            RecycleCharm();
        if (card == Card.smallerStore)
        {
            RunModifierScript.MFunc_SmallerStoreRestocksBonus();
            RunModifierScript.TriggerAnimation(card);
        }

        if (!lastDemoDeadline)
            PhoneScript.ResetForDeadline();
        RedButtonScript.ResetTiming(RedButtonScript.RegistrationCapsule.Timing.perDeadline);
        if (card != Card.redButtonOverload && roundsLeft > 0)
            RedButtonScript.RestoreCharges(roundsLeft);
        GameplayData.Stats_DeadlinesCompleted_Add();
        PowerupScript.RefreshPlacementAll();
    }

    /// <summary>How many times the table's last debt is owed.</summary>
    private static BigInteger DebtMultiplier(BigInteger debtIndex)
    {
        var stepsOver = GameplayData.DebtOutOfRangeIndexAmmount(debtIndex).CastToInt();
        var power = stepsOver + BigInteger.Max(0, debtIndex - DebtGrowthSteeperFromIndex).CastToInt();
        var growth = DebtGrowthBase * BigInteger.Pow(2, power - 1);
        return BigInteger.Pow(growth, power) * BigInteger.Pow(stepsOver, Math.Max(0, stepsOver - DebtGrowthSteepFrom));
    }

    private static void ChangeDrawers(Card card)
    {
        if (card == Card.drawerModGamble)
        {
            var areThrownAway = R.Rng_RunMod.FlipCoin;
            RunModifierScript.TriggerAnimation(card);
            foreach (var charm in PowerupScript.array_InDrawer)
            {
                if (!charm.Exists())
                    continue;
                if (areThrownAway)
                    PowerupScript.ThrowAway(charm.identifier, isInitializationCall: false);
                else
                    charm.ModifierReEvaluate(canForceNone: false, forceSomeModifier: true);
            }
        }
        else if (card == Card.drawerTableModifications)
        {
            var onTable = AbilityScript.GetRandomCharmToModify_OnTableOrSlot();
            if (onTable.Exists())
                GameplayData.Powerup_Modifier_Set(onTable.identifier, PowerupScript.Modifier.devious, updatePowerup: true);
            var inDrawer = AbilityScript.GetRandomCharmToModify_InDrawers();
            if (inDrawer.Exists())
                inDrawer.ModifierReEvaluate(canForceNone: false, forceSomeModifier: true);
            if (onTable.Exists() || inDrawer.Exists())
                RunModifierScript.TriggerAnimation(card);
        }
    }

    private static void RestockStore(Card card)
    {
        var run = GameplayData.Instance!;
        List<Charm> resurrected = [.. run._powerupResurrection_PowerupsToRestock];
        GameplayData.StoreRestockExtraCostSet(0);
        StoreCapsuleScript.Restock(isFirstRestockOfDeadline: true, refreshPlacement: false, null, isLoadingFromFile: false, saveAfterRestock: false);
        if (card != Card.phoneEnhancer)
            return;
        Array.Clear(StoreCapsuleScript.storePowerups);
        // Nobody could buy what came back from the dead, so it comes again with the next restock.
        run._powerupResurrection_PowerupsToRestock = resurrected;
        StoreCapsuleScript.RefreshCostTextAll();
        RunModifierScript.TriggerAnimation(card);
    }

    private static void AddFreeRestocks()
    {
        GameplayData.StoreFreeRestocksAdd(PowerupScript.ModifiedPowerups_GetCount(PowerupScript.Modifier.gambler));
        if (GameplayData.Powerup_Jimbo_IsAbilityAvailable(GameplayData.JimboAbility.Good_FreeRestocks, considerEquippedState: true))
        {
            GameplayData.StoreFreeRestocksAdd(FreeRestocksOfCharms);
            PowerupScript.PlayTriggeredAnimation(Charm.Jimbo);
        }
        if (PowerupScript.EvilDealBonusMultiplier() >= 2)
        {
            GameplayData.StoreFreeRestocksAdd(FreeRestocksOfCharms);
            PowerupScript.PlayTriggeredAnimation(Charm.EvilDeal);
        }
    }

    /// <summary>A full table gives one charm back for two restocks.</summary>
    private static void RecycleCharm()
    {
        var charms = PowerupScript.list_EquippedNormal;
        if (charms.Count <= CharmsBeforeRecycling)
            return;
        PowerupScript? charm = null;
        for (var draws = 0; draws < MostRecyclingDraws && !charm.Exists(); draws++)
            charm = charms[R.Rng_RunMod.Range(0, charms.Count)];
        if (!charm.Exists())
            return;
        RunModifierScript.TriggerAnimation(Card.charmsRecycling);
        PowerupScript.ThrowAway(charm.identifier, isInitializationCall: false);
        GameplayData.StoreFreeRestocksAdd(FreeRestocksOfCharms);
    }
}
