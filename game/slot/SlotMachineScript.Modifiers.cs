/*
 * Applies the modifiers on the cells of a scored pattern and puts what they gave into text.
 * ModifiersApply clears the sums and the list of kinds to show, then goes cell by cell: the kind
 * is listed, its effect is applied at once, and the statistics are raised. GoldenHandsApply adds
 * to the same sums, so it has to run after ModifiersApply. ModifierText reads them, so it has to
 * run before ModifiersApply starts on the next pattern.
 */
using System.Globalization;

namespace Quarnvale;

/// <remarks>What the modifiers of a scored pattern's symbols do, and how they are told.</remarks>
public sealed partial class SlotMachineScript
{
    /// <summary>Kinds of modifiers that the pattern still has to show, in the order in which they were met.</summary>
    private readonly List<SymbolScript.Modifier> _modifiersToAnimate_Temp = new(4);

    /// <summary>
    /// Not cleared with the sums below, so charges from one pattern are still here when the next is
    /// applied, unless they were used in between.
    /// </summary>
    private int batteryChargesToApply;

    // Of the pattern that scores now.
    private int totalModifiers_PerType;
    private int modifier_Tickets;
    private int modifier_GoldenBonus;
    private int modifier_SMult;
    private int modifier_Interest;
    private double modifier_Repetition;
    private double modifier_Battery;
    private double modifier_ChainBonus;
    private BigInteger modifier_InstantReward;
    private BigInteger modifier_Revenge;

    /// <summary>True when at least one did something.</summary>
    private bool ModifiersApply(PatternInfos pattern, bool isRepeatingPattern)
    {
        // Cleared before the test for is666, so such a pattern shows nothing left over from the
        // one before.
        _modifiersToAnimate_Temp.Clear();
        (totalModifiers_PerType, modifier_Tickets, modifier_GoldenBonus, modifier_SMult, modifier_Interest) = (0, 0, 0, 0, 0);
        (modifier_Repetition, modifier_Battery, modifier_ChainBonus) = (0, 0, 0);
        (modifier_InstantReward, modifier_Revenge) = (0, 0);
        if (is666)
            return false;

        var hasApplied = false;
        foreach (var (x, y) in pattern.positions)
        {
            var modifier = ModifierAt(x, y);
            // Copy is passed over like none: no effect, no statistic and nothing to show.
            if (modifier is SymbolScript.Modifier.none or SymbolScript.Modifier.Copy)
                continue;
            // A repeat applies the other modifiers again, but not repetition, which counts only
            // when the pattern isn't itself a repeat.
            if (modifier == SymbolScript.Modifier.repetition && isRepeatingPattern)
                continue;
            ModifierToAnimate(modifier);
            ModifierApply(modifier, pattern);
            ModifierCount(pattern.symbolKind);
            hasApplied = true;
        }
        return hasApplied;
    }

    private void ModifierToAnimate(SymbolScript.Modifier modifier)
    {
        // A kind is listed once, though each cell has its effect: golden, battery, golden gives
        // two entries and a totalModifiers_PerType of 2, while the golden bonus is added twice.
        if (_modifiersToAnimate_Temp.Contains(modifier))
            return;
        _modifiersToAnimate_Temp.Add(modifier);
        totalModifiers_PerType++;
    }

    private void ModifierApply(SymbolScript.Modifier modifier, PatternInfos pattern)
    {
        switch (modifier)
        {
            case SymbolScript.Modifier.instantReward:
                // At least one coin, even if the amount comes out as zero or less. Revenge below
                // has no such floor.
                var reward = BigInteger.Max(SymbolScript.ModifierInstantReward_GetAmmount(), 1);
                SpinExtraCoinsAdd(reward);
                modifier_InstantReward += reward;
                break;
            case SymbolScript.Modifier.thriskTicket:
                GameplayData.ThriskTicketsAdd(1, true);
                modifier_Tickets++;
                break;
            case SymbolScript.Modifier.golden:
                GoldenBonusAdd(pattern.symbolKind, 1);
                break;
            case SymbolScript.Modifier.repetition:
                // The search has already added the pattern once more.
                modifier_Repetition++;
                break;
            case SymbolScript.Modifier.battery:
                batteryChargesToApply++;
                modifier_Battery++;
                break;
            case SymbolScript.Modifier.chain:
                // The basic value is taken for each cell, not the raised one: with a basic value
                // of 3, two chain cells add 3 + 3 = 6.
                var value = GameplayData.Pattern_Value_GetBasic(pattern.patternKind);
                GameplayData.Pattern_ValueExtra_Add(pattern.patternKind, value);
                modifier_ChainBonus += value;
                break;
            case SymbolScript.Modifier.Revenge:
                var revenge = GameplayData.SymbolModifier_Revenge_CoinsRewardGet();
                SpinExtraCoinsAdd(revenge);
                modifier_Revenge += revenge;
                break;
            case SymbolScript.Modifier.SMult:
                // This quantity isn't cleared by ModifiersApply; modifier_SMult counts the same
                // for the present pattern alone. Interest works alike.
                GameplayData.SymbolModifier_SMult_Quantity++;
                modifier_SMult++;
                break;
            case SymbolScript.Modifier.Interest:
                GameplayData.SymbolModifier_Interest_Quantity++;
                modifier_Interest++;
                break;
            default:
                // A new modifier needs a case here and in ModifierText. Without one it has no
                // effect, yet it is listed and counted all the same.
                Log.Error($"SlotMachineScript.SpinCoroutine() - Modifier not handled: {modifier}");
                break;
        }
    }

    private static void ModifierCount(SymbolScript.Kind symbol)
    {
        // The total and the tracker rise for six and nine too; the switch only picks the symbol's
        // own statistic, and those two have none here.
        GameplayData.Stats_ModifiedSymbol_TriggeredTimesAdd();
        Data.GameData.Tracker_ModSymbolsCounter_Set(symbol, Data.GameData.Tracker_ModSymbolsCounter_Get(symbol) + 1);
        switch (symbol)
        {
            case SymbolScript.Kind.lemon: GameplayData.Stats_ModifiedLemonTriggeredTimesAdd(); break;
            case SymbolScript.Kind.cherry: GameplayData.Stats_ModifiedCherryTriggeredTimesAdd(); break;
            case SymbolScript.Kind.thrisk: GameplayData.Stats_ModifiedThriskTriggeredTimesAdd(); break;
            case SymbolScript.Kind.bell: GameplayData.Stats_ModifiedBellTriggeredTimesAdd(); break;
            case SymbolScript.Kind.diamond: GameplayData.Stats_ModifiedDiamondTriggeredTimesAdd(); break;
            case SymbolScript.Kind.coins: GameplayData.Stats_ModifiedCoinsTriggeredTimesAdd(); break;
            case SymbolScript.Kind.seven: GameplayData.Stats_ModifiedSevenTriggeredTimesAdd(); break;
            case SymbolScript.Kind.six or SymbolScript.Kind.nine: break;
            default:
                Log.Error($"SlotMachineScript.SpinCoroutine() - Some symbol is not handled, and the modifier is not applied! Symbol: {symbol}");
                break;
        }
    }

    /// <summary>Charms with golden hands gild every pattern.</summary>
    private void GoldenHandsApply(SymbolScript.Kind symbol)
    {
        // The trophy counts as one more hand: two from the charms and the trophy make 3, which
        // with a basic value of 5 adds 15.
        var hands = PowerupScript.GoldenHandMidaTouch_CurrentlyActiveN(true) + (PowerupScript.firstPlaceTrophyEnabled ? 1 : 0);
        if (hands < 1 || symbol is SymbolScript.Kind.six or SymbolScript.Kind.nine)
            return;
        GoldenBonusAdd(symbol, hands);
        // Joins the golden cells of the pattern, if there are any: one picture with the sum of
        // both.
        ModifierToAnimate(SymbolScript.Modifier.golden);
    }

    /// <summary>The symbol is worth its basic value more, for the rest of the run.</summary>
    private void GoldenBonusAdd(SymbolScript.Kind symbol, int times)
    {
        var bonus = GameplayData.Symbol_CoinsValue_GetBasic(symbol) * times;
        GameplayData.Symbol_CoinsValueExtra_Add(symbol, bonus);
        modifier_GoldenBonus += bonus;
    }

    /// <summary>A picture and a number.</summary>
    private string ModifierText(SymbolScript.Modifier modifier, PatternInfos pattern)
    {
        // Each case reads the sum over the whole pattern, so one text stands for all cells with
        // that modifier. Golden shows the symbol's own picture and chain the pattern's, as those
        // are what gained value.
        switch (modifier)
        {
            case SymbolScript.Modifier.instantReward:
                return $"<sprite name=\"ModInstantReward\">{Number(modifier_InstantReward)}";
            case SymbolScript.Modifier.thriskTicket:
                return $"<sprite name=\"ThriskTicketSaturated\">{Number(modifier_Tickets)}";
            case SymbolScript.Modifier.golden:
                return $"{Strings.GetSpriteString_SlotMachineSymbol(pattern.symbolKind)}{Number(modifier_GoldenBonus)}";
            case SymbolScript.Modifier.repetition:
                return $"<sprite name=\"ModRepetition\">{Plain(modifier_Repetition)}";
            case SymbolScript.Modifier.battery:
                return $"<sprite name=\"ModBattery\">{Plain(modifier_Battery)}";
            case SymbolScript.Modifier.chain:
                return $"{Strings.GetSpriteString_SlotMachinePattern(pattern.patternKind)}{Plain(modifier_ChainBonus)}";
            case SymbolScript.Modifier.Revenge:
                return $"<sprite name=\"ModRevenge\">{Number(modifier_Revenge)}";
            case SymbolScript.Modifier.SMult:
                return $"<sprite name=\"ModMult\">{Number(modifier_SMult)}";
            case SymbolScript.Modifier.Interest:
                return $"<sprite name=\"ModInt\">{Number(modifier_Interest)}";
            default:
                Log.Error("SlotMachineScript.SpinCoroutine() - Some modifier is not handled, and the score string is resulting empty! "
                    + $"Modifier: {modifier}");
                return "";
        }
    }

    private static string Number(BigInteger number) => number.ToStringSmart();

    /// <summary>
    /// For the sums kept as double, which don't convert to BigInteger implicitly as the int ones do
    /// for Number. The current culture decides the decimal sign.
    /// </summary>
    private static string Plain(double number) => number.ToString(CultureInfo.CurrentCulture);
}
