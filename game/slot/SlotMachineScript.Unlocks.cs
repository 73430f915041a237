/*
 * Turns the result of a spin into lasting progress. Scored tallies the patterns one by one through
 * Count, and CharmsUnlock reads those tallies, so they have to be complete before it runs.
 * CharmsUnlock also goes through _patternInfos and the stored statistics, and passes the step
 * counters on to StepsCount and PiecesCount. AchievementsUnlock works from the last scored
 * pattern, the grid and the spin's counters. Thresholds go through UnlockIf, UnlockByModified and
 * AchieveIf, which do nothing while a condition is false.
 */
namespace Quarnvale;

/// <remarks>What a spin adds to the progress that outlives the run: counters, charms and achievements.</remarks>
public sealed partial class SlotMachineScript
{
    /// <summary>
    /// A struct, so it must be counted in this field itself: a copy in a local would take the
    /// counts and leave these unchanged.
    /// </summary>
    private Scored scored;

    private void ChargesRestore()
    {
        // With no charm registered the charges are not lost: batteryChargesToApply keeps its value
        // for a later call.
        if (!RedButtonScript.HasPowerupsRegistered())
            return;
        // Counts down the field itself, so it ends at 0 and a second call restores nothing more.
        // Each charge is handed the symbol stream, so their number matters to what a seed gives.
        for (; batteryChargesToApply > 0; batteryChargesToApply--)
            RedButtonScript.RestoreChargeOfAny(R.Rng_SymbolsMod);
    }

    private void CharmsUnlock()
    {
        var fruits = 0;
        var hasTreasure = false;
        foreach (var pattern in _patternInfos)
        {
            // Patterns that are switched off count neither as fruit nor as treasure.
            if (!pattern.enabled)
                continue;
            // Counts patterns, not symbols: a lemon pattern adds 1 however many cells it covers.
            fruits += pattern.symbolKind is SymbolScript.Kind.lemon or SymbolScript.Kind.cherry ? 1 : 0;
            // One matching pattern is enough, and later ones can't undo it. Sevens don't count
            // here, though Scored.IsTreasure includes them.
            hasTreasure |= pattern.symbolKind is SymbolScript.Kind.diamond or SymbolScript.Kind.coins
                && (pattern.patternKind == PatternScript.Kind.horizontal5 || PatternScript.IsPyramid(pattern.patternKind));
        }
        UnlockIf(fruits >= 7, PowerupScript.Identifier.FruitBasket);
        UnlockIf(hasTreasure, PowerupScript.Identifier.Necklace);
        UnlockIf(GameplayData.Stats_ModifiedSevenTriggeredTimesGet() >= 7, PowerupScript.Identifier.SevenSinsStone);

        StepsCount(Data.GameData.inst!);

        // The running spin is already taken off, so 0 left means that this was the last one. The
        // six may have turned into a nine since.
        UnlockIf(_hasShown666 && GameplayData.SpinsLeftGet() == 0, PowerupScript.Identifier.BookOfShadows);
        UnlockIf(scored.HasLostHundredMillions, PowerupScript.Identifier.Gabibbh);
        if (scored.HasLostMillions)
        {
            PowerupScript.Unlock(PowerupScript.Identifier.MysticalTomato);
            PowerupScript.Unlock(PowerupScript.Identifier.RitualBell);
            PowerupScript.Unlock(PowerupScript.Identifier.CrystalSkull);
            PlatformAPI.AchievementUnlock_FullGame(PlatformAPI.AchievementFullGame.AllMyHardEarnedMoney);
        }

        UnlockByModified(GameplayData.Stats_ModifiedLemonTriggeredTimesGet() + GameplayData.Stats_ModifiedCherryTriggeredTimesGet(),
            PowerupScript.Identifier.Boardgame_C_Dealer, PowerupScript.Identifier.PuppetPersonalTrainer);
        UnlockByModified(GameplayData.Stats_ModifiedThriskTriggeredTimesGet() + GameplayData.Stats_ModifiedBellTriggeredTimesGet(),
            PowerupScript.Identifier.Boardgame_M_Capitalist, PowerupScript.Identifier.PuppetElectrician);
        // The three kinds are added up before the comparison, so 5 of each make 15.
        UnlockByModified(
            GameplayData.Stats_ModifiedDiamondTriggeredTimesGet() + GameplayData.Stats_ModifiedCoinsTriggeredTimesGet()
                + GameplayData.Stats_ModifiedSevenTriggeredTimesGet(),
            PowerupScript.Identifier.GoldenKingMida, PowerupScript.Identifier.PuppetFortuneTeller);

        // Only kinds that are available now are brought up to date; the pieces of the others keep
        // their last number.
        foreach (var kind in GameplayData.SymbolsAvailable_GetAll(false))
            PiecesCount(Data.GameData.inst!, kind, Data.GameData.Tracker_ModSymbolsCounter_Get(kind).CastToInt());
        // Due from the third sighting on, and the next one from the fifth.
        UnlockIf(GameplayData.Stats_SixSixSix_SeenTimes > 2, PowerupScript.Identifier.HornDevil);
        UnlockIf(GameplayData.Stats_SixSixSix_SeenTimes > 4, PowerupScript.Identifier.Necronomicon);
    }

    private void AchievementsUnlock()
    {
        // Looks at the last pattern only, so a jackpot followed by another pattern doesn't count.
        // If there was no pattern, the match is simply false.
        AchieveIf(lastPatternScored is { patternKind: PatternScript.Kind.jackpot }, PlatformAPI.AchievementFullGame.LuckyDay);
        AchieveIf(Has666(), PlatformAPI.AchievementFullGame.TheNumberOfTheBeast);
        // Due from the fifth jackpot on.
        AchieveIf(jackpotsPerformed > 4, PlatformAPI.AchievementFullGame.SuperMegaUltraUltimateWin);
        AchieveIf(Has999(), PlatformAPI.AchievementFullGame.DivineIntervention);
        // Due from the fifteenth trigger on.
        AchieveIf(patternsTriggerCounter > 14, PlatformAPI.AchievementFullGame.PatternRecognition);
    }

    /// <summary>
    /// Adds to the stored steps, so it may run only once a spin; a second call would count the same
    /// patterns again. Two jackpots add 2 to both of the first counters.
    /// </summary>
    private void StepsCount(Data.GameData progress)
    {
        progress.UnlockSteps_AllIn += jackpotsPerformed;
        progress.UnlockSteps_YellowStar += jackpotsPerformed;
        progress.UnlockSteps_PainKillers += IsAllSamePattern() ? 1 : 0;
        progress.UnlockSteps_Baphomet += scored.Triangles;
        progress.UnlockSteps_RottenPepper += scored.FruitJackpots;
        progress.UnlockSteps_BellPepper += scored.ThriskOrBellJackpots;
        progress.UnlockSteps_GoldenPepper += scored.TreasureJackpots;
    }

    /// <summary>The pieces of two board games show how many symbols of their kind ever scored with a modifier.</summary>
    private static void PiecesCount(Data.GameData progress, SymbolScript.Kind kind, int count)
    {
        // Sets the pieces to the total instead of adding to them, so calling it again with the
        // same count changes nothing.
        switch (kind)
        {
            case SymbolScript.Kind.lemon:
                (progress.UnlockSteps_BoardgameC_Bricks, progress.UnlockSteps_BoardgameM_Carriola) = (count, count);
                break;
            case SymbolScript.Kind.cherry:
                (progress.UnlockSteps_BoardgameC_Wood, progress.UnlockSteps_BoardgameM_Shoe) = (count, count);
                break;
            case SymbolScript.Kind.thrisk:
                (progress.UnlockSteps_BoardgameC_Sheep, progress.UnlockSteps_BoardgameM_Ditale) = (count, count);
                break;
            case SymbolScript.Kind.bell:
                (progress.UnlockSteps_BoardgameC_Wheat, progress.UnlockSteps_BoardgameM_Iron) = (count, count);
                break;
            case SymbolScript.Kind.diamond:
                (progress.UnlockSteps_BoardgameC_Stone, progress.UnlockSteps_BoardgameM_Car) = (count, count);
                break;
            case SymbolScript.Kind.coins:
                (progress.UnlockSteps_BoardgameC_Harbor, progress.UnlockSteps_BoardgameM_Ship) = (count, count);
                break;
            case SymbolScript.Kind.seven:
                (progress.UnlockSteps_BoardgameC_Thief, progress.UnlockSteps_BoardgameM_TubaHat) = (count, count);
                break;
            // These two have no piece. They are named so that the default complains only about a
            // kind that nobody has handled.
            case SymbolScript.Kind.six or SymbolScript.Kind.nine:
                break;
            default:
                Log.Error($"Slot spin code, board game stats tracking, Symbol not handled: {kind}");
                break;
        }
    }

    /// <summary>
    /// Mind the order of the arguments: the charm for 30 comes before the one for 15. At 30 both
    /// are unlocked. Because totals are compared with "at least", a jump from 14 to 17 doesn't miss
    /// the threshold.
    /// </summary>
    private static void UnlockByModified(long times, PowerupScript.Identifier at30, PowerupScript.Identifier at15)
    {
        UnlockIf(times >= 30, at30);
        UnlockIf(times >= 15, at15);
    }

    private static void UnlockIf(bool isDue, PowerupScript.Identifier charm)
    {
        if (isDue)
            PowerupScript.Unlock(charm);
    }

    private static void AchieveIf(bool isDue, PlatformAPI.AchievementFullGame achievement)
    {
        if (isDue)
            PlatformAPI.AchievementUnlock_FullGame(achievement);
    }

    /// <summary>What the patterns of one spin add up to.</summary>
    private struct Scored
    {
        internal int PatternsWith5PlusSymbols;
        internal int PatternsWithTreasures;
        internal int Triangles;
        internal int FruitJackpots;
        internal int ThriskOrBellJackpots;
        internal int TreasureJackpots;
        /// <summary>
        /// Count doesn't touch this flag or the next; CharmsUnlock reads both.
        /// </summary>
        internal bool HasLostMillions;
        internal bool HasLostHundredMillions;

        /// <summary>
        /// To be called once for each pattern. One pattern may raise several tallies: a jackpot of
        /// diamonds counts as a treasure and as a treasure jackpot, and with 5 or more positions
        /// among the large ones too.
        /// </summary>
        internal void Count(PatternInfos pattern)
        {
            PatternsWith5PlusSymbols += pattern.positions.Count >= 5 ? 1 : 0;
            PatternsWithTreasures += IsTreasure(pattern.symbolKind) ? 1 : 0;
            Triangles += PatternScript.IsTriangle(pattern.patternKind) ? 1 : 0;
            if (pattern.patternKind == PatternScript.Kind.jackpot)
                CountJackpot(pattern.symbolKind);
        }

        /// <summary>
        /// Each jackpot raises one tally at most. Sixes and nines raise none and are passed over
        /// silently, while an unknown symbol is logged and not counted.
        /// </summary>
        private void CountJackpot(SymbolScript.Kind symbol)
        {
            if (IsTreasure(symbol))
                TreasureJackpots++;
            else if (symbol is SymbolScript.Kind.thrisk or SymbolScript.Kind.bell)
                ThriskOrBellJackpots++;
            else if (symbol is SymbolScript.Kind.lemon or SymbolScript.Kind.cherry)
                FruitJackpots++;
            else if (symbol is not (SymbolScript.Kind.six or SymbolScript.Kind.nine))
                Log.Error($"SlotMachineScript._SpinCoroutine(): jackpots unlock counters: unhandled symbol: {symbol}");
        }

        private static bool IsTreasure(SymbolScript.Kind symbol) =>
            symbol is SymbolScript.Kind.diamond or SymbolScript.Kind.coins or SymbolScript.Kind.seven;
    }
}
