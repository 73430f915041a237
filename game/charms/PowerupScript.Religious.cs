/*
 * Ties charms of the religious archetype to the 666 through catalogue rows whose hooks call static
 * triggers. Holy Bible and Rosary act when the reels stop and take the 666 away before it scores;
 * the triggers on scored patterns look for a 666 that was shown and then pay out. Bonuses that
 * last a round sit in static fields, which the round end and unequipping both reset, while what
 * must outlast a round goes into GameplayData. Other code reads the results through the public
 * getters, which give a neutral 0 or 1 when a charm doesn't count. Necronomicon, Evil Deal and
 * Chastity Belt hear no hook and work through their getters alone.
 */
using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Charms that deal with 666, for it or against it.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>After a 666 the next spin begins with luck.</summary>
    private static CatalogueEntry HornDevil => new(
        Identifier.HornDevil, Archetype.religious, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_DEVIL_HORN")
    {
        Template = "Powerup Devil Horn",
        BringsLuck = true,
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DEVIL_HORN",
        Goal = ("[UNLCK_N_DEVIL_HORN]", static () => Data.GameData.UnlockStepsMissing_DevilsHorn),
        Hears = [Hook.PatternsScored(Trigger_DevilHorn)],
    };

    /// <summary>
    /// Called once the patterns of a spin have been scored, so the luck it gives comes too late for
    /// the spin that showed the 666 and helps the one after.
    /// </summary>
    private static void Trigger_DevilHorn()
    {
        if (SlotMachineScript.HasShown666())
            GiveLuck(Identifier.HornDevil, TEMP_LUCK_DEVIL_HORN, LUCK_UNIT_TWO_TRUE);
    }

    /// <summary>Two more on the patterns multiplier, and a greater chance of 666.</summary>
    private static CatalogueEntry Necronomicon => new(
        Identifier.Necronomicon, Archetype.religious, STORE_REROLL_CHANCE_UNCOMMON, PRICE_NORMAL, "POWERUP_NAME_NECRONOMICON")
    {
        Template = "Powerup Necronomicon",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_NECRONOMICON",
        Goal = ("[UNLCK_N_NECRONOMICON]", static () => Data.GameData.UnlockStepsMissing_Necronomicon),
        OnEquip = PlayTriggeredAnimation,
    };

    /// <summary>
    /// This is a term to add, so 0 means no effect. It is worked out from the equipped state at
    /// each call, and nothing has to be undone when the charm leaves the table.
    /// </summary>
    public static int Necronomicon_AdditionalPatternsMultiplierGet() => IsEquipped_Quick(Identifier.Necronomicon) ? 2 : 0;

    /// <summary>
    /// Also a term to add. 0.03 is as much as an upside-down Cross brings and twice what Book of
    /// Shadows brings.
    /// </summary>
    public static float Necronomicon_666AdditionalChanceGet() => IsEquipped_Quick(Identifier.Necronomicon) ? 0.03f : 0;

    /// <summary>Wipes a 666 off the reels before it counts. Every other time it doesn't survive that.</summary>
    private static CatalogueEntry HolyBible => new(
        Identifier.HolyBible, Archetype.religious, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_HOLY_BIBLE")
    {
        Template = "Powerup Holy Bible",
        Hears = [Hook.ReelsStopped(Trigger_HolyBible)],
    };

    /// <summary>
    /// Runs between the stop of the reels and the scoring, which is the only time when removing the
    /// 666 still keeps it from counting.
    /// </summary>
    private static void Trigger_HolyBible()
    {
        if (!SlotMachineScript.Has666())
            return;
        // Subscribed before the animation starts, so that its end can't be missed. The 666 stays
        // visible until then: the handler removes it, not this method.
        PowerupTriggerAnimController.instance!.OnAnimationEnd += _OnHolyBibleAnimationEnd;
        PlayTriggeredAnimation(Identifier.HolyBible);
        // Each 666 that the Bible wipes is a step towards unlocking the Rosary, whether or not the
        // Bible survives.
        Data.GameData.inst!.UnlockSteps_Rosary++;
        // A plain draw with no memory of earlier ones: the Bible may go at its first use or last
        // through several. Rosary, in contrast, hands a stored counter to its draw.
        if (R.Rng_Powerup(Identifier.HolyBible)!.Value > 0.5f)
            ThrowAway(Identifier.HolyBible, isInitializationCall: false);
    }

    /// <summary>
    /// The event reports the end of other charms' animations too. Without the identity test, one of
    /// those would wipe the 666 while the Bible's own animation is still to come.
    /// </summary>
    private static void _OnHolyBibleAnimationEnd(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (IsTriggerOf(Identifier.HolyBible, capsule))
            SlotMachineScript.RemoveVisible666();
    }

    /// <summary>Every 666 doubles the worth of both triangles for the rest of the run.</summary>
    private static CatalogueEntry Baphomet => new(
        Identifier.Baphomet, Archetype.religious, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL, "POWERUP_NAME_BAPHOMET")
    {
        Template = "Powerup Baphomet",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BAPHOMET",
        Goal = ("[UNLCK_N_BAPHO]", static () => Data.GameData.UnlockStepsMissing_Baphomet),
        Hears = [Hook.PatternsScored(Trigger_Baphomet)],
    };

    /// <summary>
    /// The gain is written into the run's data and the row hears no round end, so it stays when the
    /// round is over and when the charm is taken off.
    /// </summary>
    private static void Trigger_Baphomet()
    {
        if (!SlotMachineScript.HasShown666())
            return;
        PlayTriggeredAnimation(Identifier.Baphomet);
        // Adding a pattern's present worth to its extra value doubles it: 3 gets 3 more and is 6,
        // and the next 666 makes it 12. Powerups are left out of the sum, since otherwise a bonus
        // that depends on the charms now on the table would become a lasting part of the extra
        // value.
        foreach (var triangle in (ReadOnlySpan<PatternScript.Kind>)[PatternScript.Kind.triangle, PatternScript.Kind.triangleInverted])
            GameplayData.Pattern_ValueExtra_Add(triangle, GameplayData.Pattern_ValueOverall_Get(triangle, includePowerups: false));
    }

    /// <summary>Turns over with each use. Head down it calls for 666; each time it stands up again the patterns multiplier has grown.</summary>
    private static CatalogueEntry Cross => new(
        Identifier.Cross, Archetype.religious, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL_HIGH, "POWERUP_NAME_CROSS")
    {
        Template = "Powerup Cross",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CROSS",
        Goal = ("[UNLCK_N_CROSS]", static () => Data.GameData.UnlockStepsMissing_Cross),
        Tags = [("[CROSS_MULT]", static () => Cross_PatternsMultiplierBonus_Get(false).ToString())],
        Hears = [Hook.RedButton(Cross_RedButtonCallback_OnPress, charges: 2, Timing.noTiming)],
        OnEquip = CrossTurn,
    };

    /// <summary>
    /// The side isn't stored but follows from the number of uses: 0 is up, 1 down, 2 up again.
    /// Whatever changes the count therefore turns the cross as well.
    /// </summary>
    public static bool CrossIsUp() => GameplayData.Powerup_Cross_TriggersCount_Get() % 2 == 0;

    /// <summary>
    /// Whole division pays only for full turns: 0 or 1 uses give 0, 2 or 3 give 1, 4 give 2. So the
    /// bonus grows on the press that sets the cross upright, not on the one that turns it down.
    /// </summary>
    public static long Cross_PatternsMultiplierBonus_Get(bool considerEquippedState) =>
        Counts(Identifier.Cross, considerEquippedState) ? GameplayData.Powerup_Cross_TriggersCount_Get() / 2 : 0;

    /// <summary>
    /// Applies only while the count is odd. After one use it is 0.03 with no multiplier yet; after
    /// the second it is back to 0 and the multiplier has gained 1.
    /// </summary>
    public static float Cross_666Malus_Get(bool considerEquippedState) =>
        Counts(Identifier.Cross, considerEquippedState) && !CrossIsUp() ? 0.03f : 0;

    private static void Cross_RedButtonCallback_OnPress(PowerupScript powerup)
    {
        // The count must change first, because CrossTurn reads the side from it. Turning before
        // counting would show the side the cross is leaving.
        GameplayData.Powerup_Cross_TriggersCount_Set(GameplayData.Powerup_Cross_TriggersCount_Get() + 1);
        // Comes before the triggered animation, so that the sound for the new side is already set
        // when that plays.
        CrossTurn(powerup);
        PlayTriggeredAnimation(powerup);
        // Comes after the count has changed, because a cross that turns also changes the chance of
        // 666.
        SlotMachineScript.instance!.TopTextSet_666Or999_ChancesShow();
    }

    /// <summary>It looks and sounds as it was left, also in the next run of the program.</summary>
    private static void CrossTurn(PowerupScript powerup)
    {
        // Read once, so that sound and pose can't disagree. As this also runs on equipping, a
        // saved count of 3 brings the cross back head down without a press. The charm's object
        // must have an animator, as a missing one isn't handled here.
        var isUp = CrossIsUp();
        powerup.triggerSpecificSound = AssetMaster.GetSound(isUp ? "SoundPowerup_Holy_Trigger" : "SoundPowerup_DevilHorn_Trigger");
        powerup.animator_IfAny!.SetTrigger(isUp ? _CROSS_ANIM_TURN_UP : _CROSS_ANIM_TURN_DOWN);
        // Advancing by no time makes the animator take up the trigger at once instead of at its
        // next regular update.
        powerup.animator_IfAny.Advance(0);
    }

    /// <summary>Now and then wipes a 666 off the reels before it counts.</summary>
    private static CatalogueEntry Rosary => new(
        Identifier.Rosary, Archetype.religious, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_ROSARY")
    {
        Template = "Powerup Rosary",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ROSARY",
        Goal = ("[UNLCK_N_ROSARY]", static () => Data.GameData.UnlockStepsMissing_Rosary),
        Hears = [Hook.ReelsStopped(Trigger_Rosary)],
    };

    /// <summary>
    /// The draw is made only when there is a 666, so other spins leave the stored counter alone.
    /// That counter goes in by reference and lives in the run's data, which lets it carry over from
    /// one 666 to the next.
    /// </summary>
    private static void Trigger_Rosary()
    {
        if (!SlotMachineScript.Has666()
            || !Fires(Identifier.Rosary, ref GameplayData.Instance!._rndActivationFailsafe_Rosary, 0.35f, mostFailures: 2))
            return;
        PowerupTriggerAnimController.instance!.OnAnimationEnd += _OnRosaryAnimationEnd;
        PlayTriggeredAnimation(Identifier.Rosary);
    }

    /// <summary>
    /// Same arrangement as for the Holy Bible: the event is shared, so the capsule has to be
    /// checked against this charm before the 666 is removed.
    /// </summary>
    private static void _OnRosaryAnimationEnd(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (IsTriggerOf(Identifier.Rosary, capsule))
            SlotMachineScript.RemoveVisible666();
    }

    /// <summary>The first three 666 of a round bring more spins, each one less than the last, and 666 comes more often.</summary>
    private static CatalogueEntry BookOfShadows => new(
        Identifier.BookOfShadows, Archetype.religious, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_BOOK_OF_SHADOWS")
    {
        Template = "Powerup Book Of Shadows",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOOK_OF_SHADOWS",
        Hears = [Hook.PatternsScored(Trigger_BookOfShadows), Hook.RoundEnds(BookOfShadowsReset)],
        OnUnequip = static _ => BookOfShadowsReset(),
    };

    /// <summary>
    /// Stays the same however many of the round's three payments have been made: when the spins are
    /// used up, the greater chance of 666 remains.
    /// </summary>
    public static float BookOfShadows_SixSixSixChanceGet(bool considerEquippedState) =>
        Counts(Identifier.BookOfShadows, considerEquippedState) ? 0.015f : 0;

    private static void Trigger_BookOfShadows()
    {
        // The counter holds the payments already made this round, so 0, 1 and 2 may pass and the
        // fourth 666 gets neither spins nor an animation.
        if (!SlotMachineScript.HasShown666() || _bookOfShadowsRoundActivationsCounter > 2)
            return;
        PlayTriggeredAnimation(Identifier.BookOfShadows);
        // Gives 3, 2 and then 1 spins, 6 in a whole round. The counter goes up only afterwards;
        // raising it first would give 2, 1 and 0.
        GiveSpins(3 - _bookOfShadowsRoundActivationsCounter);
        _bookOfShadowsRoundActivationsCounter++;
    }

    /// <summary>
    /// Needed at the round end and on unequipping, as the static field would otherwise carry its
    /// count into the next round or the next time the charm is equipped.
    /// </summary>
    private static void BookOfShadowsReset() => _bookOfShadowsRoundActivationsCounter = 0;

    /// <summary>Every 666 doubles the symbols multiplier for this round.</summary>
    private static CatalogueEntry Gabibbh => new(
        Identifier.Gabibbh, Archetype.religious, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_GABIBBH")
    {
        Template = "Powerup Gabibbh",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GABIBBH",
        Hears = [Hook.PatternsScored(Trigger_Gabibbh), Hook.RoundEnds(GabibbhReset)],
        OnUnequip = static _ => GabibbhReset(),
    };

    /// <summary>
    /// This is a factor, so the neutral value is 1. A 0 here would wipe out whatever it is
    /// multiplied with.
    /// </summary>
    public static BigInteger GabibbhMultiplierGet(bool considerEquippedState) =>
        Counts(Identifier.Gabibbh, considerEquippedState) ? _gabibbhMultiplier : 1;

    private static void Trigger_Gabibbh()
    {
        if (!SlotMachineScript.HasShown666())
            return;
        // Grows 2, 4, 8 with each 666 of the round. BigInteger has no upper limit that the
        // doubling could overflow.
        _gabibbhMultiplier *= 2;
        PlayTriggeredAnimation(Identifier.Gabibbh);
    }

    /// <summary>
    /// Must go back to 1 and not to 0, because doubling 0 would stay 0 for good.
    /// </summary>
    private static void GabibbhReset() => _gabibbhMultiplier = 1;

    /// <summary>Each use orders a 666. Before there are any, the order waits.</summary>
    private static CatalogueEntry PossessedPhone => new(
        Identifier.PossessedPhone, Archetype.religious, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_POSSESSED_PHONE")
    {
        Template = "Powerup Possessed Phone",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_POSSESSED_PHONE",
        Hears = [Hook.RedButton(PossessedPhone_RedButtonCallback_OnPress, charges: 3, Timing.perSpin)],
        OnUnequip = static _ => GameplayData.Powerup_PossessedPhone_TriggersCount_Set(0),
    };

    /// <summary>
    /// The press only books: the reels aren't touched here. Three presses in a spin make the count
    /// 3, and taking the phone off sets it to 0, which drops orders still waiting.
    /// </summary>
    private static void PossessedPhone_RedButtonCallback_OnPress(PowerupScript powerup)
    {
        PlayTriggeredAnimation(powerup);
        GameplayData.Powerup_PossessedPhone_TriggersCount_Set(GameplayData.Powerup_PossessedPhone_TriggersCount_Get() + 1);
    }

    /// <summary>After every 666, patterns of lemons and cherries score once more for the rest of the round.</summary>
    private static CatalogueEntry MysticalTomato => new(
        Identifier.MysticalTomato, Archetype.religious, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_MAGIC_TOMATO")
    {
        Template = "Powerup Mystical Tomato",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_MAGIC_TOMATO",
        Hears = [Hook.PatternsScored(Trigger_MysticalTomato), Hook.RoundEnds(MysticalTomatoReset)],
        OnUnequip = static _ => MysticalTomatoReset(),
    };

    /// <summary>
    /// Doesn't ask whether the charm is equipped. It relies on the reset in OnUnequip to be 0
    /// without it, so that reset must stay.
    /// </summary>
    public static int MysticalTomatoGetRepetitions() => _mysticalTomatoRepetitions;

    private static void Trigger_MysticalTomato()
    {
        if (!SlotMachineScript.HasShown666())
            return;
        // Adds one instead of doubling: three 666 in a round mean three more repetitions.
        _mysticalTomatoRepetitions++;
        PlayTriggeredAnimation(Identifier.MysticalTomato);
    }

    /// <summary>
    /// Zero is neutral here, since the number counts extra repetitions and not all of them.
    /// </summary>
    private static void MysticalTomatoReset() => _mysticalTomatoRepetitions = 0;

    /// <summary>Every 666 brings three free restocks.</summary>
    private static CatalogueEntry RitualBell => new(
        Identifier.RitualBell, Archetype.religious, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_RITUAL_BELL")
    {
        Template = "Powerup Ritual Bell",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_RITUAL_BELL",
        Hears = [Hook.PatternsScored(Trigger_RitualBell)],
    };

    private static void Trigger_RitualBell()
    {
        if (!SlotMachineScript.HasShown666())
            return;
        // Restocks are given for good: the row has no reset, so they outlast the round and the
        // bell itself.
        GameplayData.StoreFreeRestocksAdd(3);
        PlayTriggeredAnimation(Identifier.RitualBell);
    }

    /// <summary>Every 666 triples the worth of diamonds, coins and sevens for this round.</summary>
    private static CatalogueEntry CrystalSkull => new(
        Identifier.CrystalSkull, Archetype.religious, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP, "POWERUP_NAME_DEMON_CRYSTAL_SKULL")
    {
        Template = "Powerup Crystal Skull",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CRYSTAL_SKULL",
        Hears = [Hook.PatternsScored(Trigger_CrystalSkull), Hook.RoundEnds(CrystalSkullReset)],
        OnUnequip = static _ => CrystalSkullReset(),
    };

    /// <summary>
    /// Despite the name this is an amount to add, so 0 is neutral. The arm for an unequipped charm
    /// stands first because arms are tried in order; further down, the three symbols would match
    /// before it.
    /// </summary>
    public static BigInteger CrystalSkullMultiplierGet(SymbolScript.Kind symbolKind) => symbolKind switch
    {
        _ when !IsEquipped_Quick(Identifier.CrystalSkull) => 0,
        SymbolScript.Kind.diamond => _crystalSkullBonus_Diamonds,
        SymbolScript.Kind.coins => _crystalSkullBonus_Coins,
        SymbolScript.Kind.seven => _crystalSkullBonus_Sevens,
        _ => 0,
    };

    private static void Trigger_CrystalSkull()
    {
        if (!SlotMachineScript.HasShown666())
            return;
        // Adding twice the present worth triples it: a symbol worth 5 gets a bonus of 10 and makes
        // 15. Each symbol keeps its own sum, as their worths can differ.
        _crystalSkullBonus_Diamonds += 2 * GameplayData.Symbol_CoinsOverallValue_Get(SymbolScript.Kind.diamond);
        _crystalSkullBonus_Coins += 2 * GameplayData.Symbol_CoinsOverallValue_Get(SymbolScript.Kind.coins);
        _crystalSkullBonus_Sevens += 2 * GameplayData.Symbol_CoinsOverallValue_Get(SymbolScript.Kind.seven);
        PlayTriggeredAnimation(Identifier.CrystalSkull);
    }

    /// <summary>
    /// The sums are bonuses to add, so they go back to 0, unlike the factor of Gabibbh, which goes
    /// back to 1.
    /// </summary>
    private static void CrystalSkullReset() => _crystalSkullBonus_Diamonds = _crystalSkullBonus_Coins = _crystalSkullBonus_Sevens = 0;

    /// <summary>Doubles interest, tickets, both multipliers and the chance of 666, and brings free restocks with each deadline.</summary>
    private static CatalogueEntry EvilDeal => new(
        Identifier.EvilDeal, Archetype.religious, STORE_REROLL_CHANCE_RARE, PRICE_UNREACHABLE, "POWERUP_NAME_PACT_WITH_THE_DEVIL")
    {
        Template = "Powerup Evil Deal",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_PACT_WITH_THE_DEVIL",
    };

    /// <summary>
    /// One factor serves everything the deal doubles, with 1 as neutral. The row has no hooks: the
    /// effect begins and ends with the equipped state.
    /// </summary>
    public static int EvilDealBonusMultiplier() => IsEquipped_Quick(Identifier.EvilDeal) ? 2 : 1;

    /// <summary>
    /// The same factor for sums in float, such as chances. It calls the whole number version, so
    /// the two can't drift apart.
    /// </summary>
    public static float EvilDealBonusMultiplier_Float() => EvilDealBonusMultiplier();

    /// <summary>Raises the patterns multiplier by one for each evil call of this run that brought the player nothing.</summary>
    private static CatalogueEntry ChastityBelt => new(
        Identifier.ChastityBelt, Archetype.religious, STORE_REROLL_CHANCE_VERY_RARE, PRICE_NORMAL, "POWERUP_NAME_CASTITY_BELT")
    {
        Template = "Powerup Castity Belt",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_CASTITY_BELT",
        Tags = [("[CAST_B_N]", static () => ChastityBelt_MultiplierBonusGet(false).ToString())],
    };

    /// <summary>
    /// The charm keeps no count of its own but reads the run's, so calls skipped before it was
    /// equipped pay as well.
    /// </summary>
    public static int ChastityBelt_MultiplierBonusGet(bool considerEquippedState) =>
        Counts(Identifier.ChastityBelt, considerEquippedState) ? GameplayData.PhoneAbilities_GetSkippedCount_Evil() : 0;
}
