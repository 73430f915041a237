/*
 * Pairs the catalogue entry of a charm with the static handlers that give it its effect. Some
 * charms act when a hook calls them: they hand out luck or spins, replace symbols, or put off
 * death. Others leave a number in a getter for other code to ask for, and at most play an
 * animation themselves. What a use or a draw leaves for later spins is kept in GameplayData, while
 * the uses or triggers of the running round are counted in static fields that the end of the round
 * clears. A handler that may discard its own charm does so after it has applied the effect.
 */
using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Charms of luck, of single spins, and of last rescue.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Every charm that works now and then is twice as likely to.</summary>
    private static CatalogueEntry HorseShoe => new(
        Identifier.HorseShoe, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL, "POWERUP_NAME_HORSESHOE")
    {
        Template = "Powerup HorseShoe",
        OnEquip = PFunc_OnEquip_HorseShoe,
        OnUnequip = PFunc_OnUnequip_HorseShoe,
    };

    /// <summary>
    /// The sum over the horseshoes equipped now, kept up to date by the two handlers below instead
    /// of being worked out on demand.
    /// </summary>
    public static float HorseShoesLuckGet() => horseShoesLuck;

    /// <summary>
    /// Adds its share to a static total, so it must be matched by exactly one call of the unequip
    /// handler. An unmatched call would shift the total for good.
    /// </summary>
    private static void PFunc_OnEquip_HorseShoe(PowerupScript powerup)
    {
        horseShoesLuck += HORSESHOE_LUCK_SMALL;
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>
    /// Takes off the same constant that equipping added; change both together, or a rest stays
    /// behind after the charm has gone.
    /// </summary>
    private static void PFunc_OnUnequip_HorseShoe(PowerupScript powerup) => horseShoesLuck -= HORSESHOE_LUCK_SMALL;

    /// <summary>Each use makes charms that work now and then work for sure in one more spin. Many uses in a round may break it.</summary>
    private static CatalogueEntry HorseShoeGold => new(
        Identifier.HorseShoeGold, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL_HIGH, "POWERUP_NAME_GOLDEN_HORSESHOE")
    {
        Template = "Powerup HorseShoe Gold",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GOLDEN_HORSESHOE",
        Goal = ("[UNLCK_N_GOLD_HORSESH]", static () => Data.GameData.UnlockStepsMissing_HorseShoeGold),
        Hears =
        [
            Hook.RedButton(GoldenHorseShoe_RedButtonCallback_OnPress, charges: 2, Timing.noTiming),
            Hook.SpinEnds(GoldenHorseShoe_DecreaseSpinsForBonus),
            Hook.RoundEnds(GoldenHorseShoe_OnRoundEndReset),
        ],
        OnUnequip = static _ => GameplayData.Powerup_GoldenHorseShoe_SpinsLeftSet(0),
    };

    /// <summary>
    /// The bonus is all or nothing: one spin left gives the same 1000 as five do, so further uses
    /// lengthen the effect and don't strengthen it.
    /// </summary>
    public static float GoldenHorseShoe_RandomActivationChanceBonusGet(bool considerEquippedState) =>
        Counts(Identifier.HorseShoeGold, considerEquippedState) && GameplayData.Powerup_GoldenHorseShoe_SpinsLeftGet() > 0 ? 1000 : 0;

    /// <summary>
    /// Counts a use twice, for two purposes: the stored number says how many spins are still
    /// covered, the static one how hard the charm was worked in this round. Two presses before a
    /// spin cover that spin and the one after it.
    /// </summary>
    private static void GoldenHorseShoe_RedButtonCallback_OnPress(PowerupScript powerup)
    {
        PlayTriggeredAnimation(powerup);
        GameplayData.Powerup_GoldenHorseShoe_SpinsLeftSet(GameplayData.Powerup_GoldenHorseShoe_SpinsLeftGet() + 1);
        _goldenHorseShoeRoundUsesCounter++;
    }

    private static void GoldenHorseShoe_DecreaseSpinsForBonus()
    {
        // Runs at the end of a spin whether or not the charm was used, so the stored number alone
        // doesn't tell of a use; the getter above therefore tests for more than zero.
        GameplayData.Powerup_GoldenHorseShoe_SpinsLeftSet(GameplayData.Powerup_GoldenHorseShoe_SpinsLeftGet() - 1);
        // Five uses in a round are free of risk. From the sixth on, each spin that ends has about
        // one chance in ten to break the charm. The number is drawn only once the count is past
        // five.
        if (_goldenHorseShoeRoundUsesCounter > 5 && R.Rng_Powerup(Identifier.HorseShoeGold)!.Value > 0.9f)
            ThrowAway(Identifier.HorseShoeGold, isInitializationCall: false);
    }

    /// <summary>
    /// Forgets the uses, not the covered spins: those that are left over stay for the next round,
    /// until the charm is unequipped.
    /// </summary>
    private static void GoldenHorseShoe_OnRoundEndReset() => _goldenHorseShoeRoundUsesCounter = 0;

    /// <summary>Luck after two spins that paid nothing, and more of it the longer that lasts.</summary>
    private static CatalogueEntry ToyTrain => new(
        Identifier.ToyTrain, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_TOY_TRAIN")
    {
        Template = "Powerup Toy Train",
        BringsLuck = true,
        Hears = [Hook.SpinBegins(Trigger_ToyTrain)],
    };

    /// <summary>
    /// Must run before luck is worked out, or the spin that begins would not profit from it.
    /// </summary>
    private static void Trigger_ToyTrain()
    {
        // Zero when the threshold is just reached, which gives the plain unit. Each further dry
        // spin adds 2, up to 10: three beyond the threshold add 6, five or more add 10.
        var further = GameplayData.SpinsWithoutReward_Get() - TOY_TRAIN_SPINS_THRESHOLD;
        if (further >= 0)
            GiveLuck(Identifier.ToyTrain, TEMP_LUCK_TAG_TOY_TRAIN, LUCK_UNIT_ONE + Math.Min(2 * further, 10));
    }

    /// <summary>The last spin of a round begins with luck.</summary>
    private static CatalogueEntry HamsaInverted => new(
        Identifier.HamsaInverted, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL, "POWERUP_NAME_INVERTED_HAMSA")
    {
        Template = "Powerup Inverted Hamsa",
        BringsLuck = true,
        Hears = [Hook.SpinBegins(Trigger_InvertedHamsa)],
    };

    private static void Trigger_InvertedHamsa()
    {
        // The spin that begins is already taken off the count, so zero left means that this is the
        // last one.
        if (GameplayData.SpinsLeftGet() > 0)
            return;
        GiveLuck(Identifier.HamsaInverted, TEMP_LUCK_TAG_HAMSA, LUCK_UNIT_ONE_AND_HALF);
        // Progress towards the other hamsa, made once for each last spin that this charm blesses.
        Data.GameData.inst!.UnlockSteps_HamsaUpside++;
    }

    /// <summary>In the first spin of a round every pattern scores once more.</summary>
    private static CatalogueEntry HamsaUpside => new(
        Identifier.HamsaUpside, Archetype.generic, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_HAMSA_UPSIDE")
    {
        Template = "Powerup Hamsa Upside",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_HAMSA_UPSIDE",
        Goal = ("[UNLCK_N_HAMSA_UPSIDE]", static () => Data.GameData.UnlockStepsMissing_HamsaUpside),
        Hears = [Hook.SpinBegins(Trigger_UpsideHamsa)],
    };

    /// <summary>
    /// The one condition behind both the bonus and the animation, so that the charm can't show a
    /// trigger that doesn't score, or score without showing it.
    /// </summary>
    public static bool _HamsaUpside_CanTrigger() => IsEquipped_Quick(Identifier.HamsaUpside) && SlotMachineScript.IsFirstSpinOfRound();

    public static int UpsideHamsa_BonusTriggersGet() => _HamsaUpside_CanTrigger() ? 1 : 0;

    /// <summary>
    /// Only the show. The additional scoring comes from whoever asks for the bonus triggers above.
    /// </summary>
    private static void Trigger_UpsideHamsa()
    {
        if (_HamsaUpside_CanTrigger())
            PlayTriggeredAnimation(Identifier.HamsaUpside);
    }

    /// <summary>Luck for the next spin, as often as it is fired before.</summary>
    private static CatalogueEntry RedCrystal => new(
        Identifier.RedCrystal, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_RED_CRYSTAL")
    {
        Template = "Powerup Red Crystal",
        BringsLuck = true,
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_RED_CRYSTAL",
        Hears = [Hook.RedButton(PlayTriggeredAnimation, charges: 1, Timing.perSpin)],
    };

    /// <summary>
    /// Nothing is stored when the button is pressed: the luck follows from the number of presses,
    /// and is gone when the registration forgets them after the spin. Two presses give two small
    /// units, times the general luck of charms.
    /// </summary>
    public static float CrystalLuckIncreaseGet(bool considerEquippedState) =>
        TimesPressed(Identifier.RedCrystal, considerEquippedState) * LUCK_UNIT_SMALL * GameplayData.PowerupLuckGet();

    /// <summary>Now and then one more spin, and luck for the next.</summary>
    private static CatalogueEntry FakeCoin => new(
        Identifier.FakeCoin, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_FAKE_COIN")
    {
        Template = "Powerup Fake Coin",
        BringsLuck = true,
        Hears = [Hook.PatternsScored(Trigger_FakeCoin)],
    };

    private static void Trigger_FakeCoin()
    {
        // Counted before the draw, so the current try is included: after nine failures in a row
        // the tenth try succeeds whatever is drawn.
        GameplayData.RndActivationFailsafe_FakeCoin++;
        // Unlike others it also fails at the very edge of its chance.
        if (R.Rng_Powerup(Identifier.FakeCoin)!.Value >= GameplayData.ActivationLuckGet() * 0.1f
            && GameplayData.RndActivationFailsafe_FakeCoin < 10)
            return;
        // Reached by a lucky draw as well as by the failsafe; either way the count of failures
        // starts anew. With an activation luck of 1 the draw succeeds one time in ten.
        GameplayData.RndActivationFailsafe_FakeCoin = 0;
        GiveSpins(1);
        GiveLuck(Identifier.FakeCoin, TEMP_LUCK_TAG_LUCKY_COIN, LUCK_UNIT_SMALL);
        Data.GameData.inst!.UnlockSteps_AncientCoin++;
    }

    /// <summary>Each use makes a spin bring one more, and luck. From the fourth in a round on the coin may not come back.</summary>
    private static CatalogueEntry AncientCoin => new(
        Identifier.AncientCoin, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_ANCIENT_COIN")
    {
        Template = "Powerup Ancient Coin",
        BringsLuck = true,
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ANCIENT_COIN",
        Goal = ("[UNLCK_N_ANCIENT_COIN]", static () => Data.GameData.UnlockStepsMissing_AncientCoin),
        Hears =
        [
            Hook.RedButton(AncientCoin_RedButtonCallback_OnPress, charges: 1, Timing.noTiming),
            Hook.PatternsScored(AncientCoinTrigger),
            Hook.RoundEnds(AncientCoinOnRoundEnd),
        ],
        OnUnequip = static _ => AncientCoinOnRoundEnd(),
    };

    /// <summary>
    /// Banks a spin and grants nothing yet; the reward comes when the patterns of a spin are
    /// scored.
    /// </summary>
    private static void AncientCoin_RedButtonCallback_OnPress(PowerupScript powerup)
    {
        GameplayData.Powerup_AncientCoin_SpinsLeftSet(GameplayData.Powerup_AncientCoin_SpinsLeftGet() + 1);
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>
    /// Pays out one banked use per spin, so three presses before a spin reward that spin and the
    /// two after it.
    /// </summary>
    private static void AncientCoinTrigger()
    {
        var banked = GameplayData.Powerup_AncientCoin_SpinsLeftGet();
        if (banked <= 0)
            return;
        // Taken from the bank before anything is granted, so that one use can't pay twice.
        GameplayData.Powerup_AncientCoin_SpinsLeftSet(banked - 1);
        GiveSpins(1);
        GiveLuck(Identifier.AncientCoin, TEMP_LUCK_TAG_ANCIENT_COIN, LUCK_UNIT_ONE_AND_HALF);
        _ancientCoinRoundTriggersCounter++;
        // The counter already includes this trigger: the first three in a round are free of risk,
        // and from the fourth on the coin is lost with a chance of about 15 in 100. The spin and
        // the luck are granted by then.
        if (_ancientCoinRoundTriggersCounter >= 4 && R.Rng_Powerup(Identifier.AncientCoin)!.Value > 0.85f)
            ThrowAway(Identifier.AncientCoin, isInitializationCall: false);
    }

    /// <summary>
    /// Serves unequipping too, so a coin that comes back in the same round starts with a fresh
    /// count. The banked uses are left alone.
    /// </summary>
    private static void AncientCoinOnRoundEnd() => _ancientCoinRoundTriggersCounter = 0;

    /// <summary>Two more spins in every round.</summary>
    private static CatalogueEntry CatTreats => new(
        Identifier.CatTreats, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL_HIGH, "POWERUP_NAME_CAT_FOOD")
    {
        Template = "Powerup Cat Treats",
    };

    /// <summary>
    /// The charm listens to nothing; its whole effect is this number, which the caller has to add
    /// to the spins of a round.
    /// </summary>
    public static int CatTreatsBonusGet(bool considerEquippedState) => Counts(Identifier.CatTreats, considerEquippedState) ? 2 : 0;

    /// <summary>In one spin of the round all symbols become one. Then it leaves.</summary>
    private static CatalogueEntry OneTrickPony => new(
        Identifier.OneTrickPony, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_ONE_TRICK_PONY")
    {
        Template = "Powerup 1 Trick Pony",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ONE_TRICK_PONY",
        Hears = [Hook.RoundBegins(OneTrickPony_EvaluateTargetSpin_AtRoundBegin), Hook.ReelsStopped(Trigger_OneTrickPony)],
    };

    /// <summary>
    /// Draws a number of spins left, not a position counted from the start of the round: a target
    /// of 2 means the spin after which two more remain.
    /// </summary>
    private static void OneTrickPony_EvaluateTargetSpin_AtRoundBegin() => GameplayData.Powerup_OneTrickPony_TargetSpinIndexSet(
        R.Rng_Powerup(Identifier.OneTrickPony)!.Range(0, GameplayData.SpinsLeftGet()));

    private static void Trigger_OneTrickPony()
    {
        // Compared once the reels have stopped, while symbols can still be replaced. By then the
        // count no longer includes the running spin.
        if (GameplayData.Powerup_OneTrickPony_TargetSpinIndexGet() != GameplayData.SpinsLeftGet())
            return;
        ShowOneSymbolOnly(Identifier.OneTrickPony);
        ThrowAway(Identifier.OneTrickPony, isInitializationCall: false);
    }

    /// <summary>After a spin that paid nothing, one symbol fills the middle line.</summary>
    private static CatalogueEntry YellowStar => new(
        Identifier.YellowStar, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL, "POWERUP_NAME_YELLOW_STAR")
    {
        Template = "Powerup Yellow Star",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_YELLOW_STAR",
        Goal = ("[UNLCK_N_Y_STAR]", static () => Data.GameData.UnlockStepsMissing_YellowStar),
        Tags = [JackpotTag],
        Hears = [Hook.ReelsStopped(Trigger_YellowStar)],
    };

    private static void Trigger_YellowStar()
    {
        if (GameplayData.SpinsWithoutReward_Get() < YELLOW_STAR_SPINS_THRESHOLD)
            return;
        // Played before the check below, so the star also reacts when a full middle line keeps it
        // from replacing anything.
        PlayTriggeredAnimation(Identifier.YellowStar);
        // Still those of the spin before.
        foreach (var line in SlotMachineScript.instance!.GetPatternsOfKind(PatternScript.Kind.horizontal5))
            if (line.positions[0] == (0, 1))
                return;
        // Drawn once, outside the loop, so that all columns get the same symbol. The modifier, in
        // contrast, is left to the call for each column.
        var kind = GameplayData.Symbol_GetRandom_BasedOnSymbolChance();
        GameplayData.SymbolModifiersChancesRecomputeAll();
        for (var x = 0; x < SlotMachineScript.MAX_COLUMNS; x++)
            SlotMachineScript.Symbol_ReplaceVisible(kind, SymbolScript.Modifier.none, x, 1, pickRandomModifier: true);
    }

    /// <summary>Dies in the player's place and moves the deadline two rounds away.</summary>
    private static CatalogueEntry Ankh => new(
        Identifier.Ankh, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_ANKH")
    {
        Template = "Powerup Ankh",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ANKH",
        Hears = [Hook.DeathComes(Trigger_Ankh)],
    };

    private static void Trigger_Ankh()
    {
        // Another charm may have been quicker.
        if (!GameplayMaster.IsDeathCondition(considerCoins: true, considerRounds: true))
            return;
        // Comes first, since the added rounds are what saves the player; the animation and the
        // discarding only follow from it.
        GameplayData.DeadlineRoundsIncrement_Manual(2);
        PlayTriggeredAnimation(Identifier.Ankh, AnkhOnTriggerAnimStart, AnkhOnTriggerAnimEnd);
        ThrowAway(Identifier.Ankh, isInitializationCall: false);
        // A menu left open would stay in the way of the rescue scene.
        if (ScreenMenuScript.IsEnabled())
            ScreenMenuScript.ForceClose_Death();
    }

    private static void AnkhOnTriggerAnimStart(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (!IsTriggerOf(Identifier.Ankh, capsule))
            return;
        // Remembers where the camera was, for the end handler to turn it back. The two share this
        // field, so the start has to run before the end.
        _ankhCameraPositionRestore = TurnCamera(CameraController.PositionKind.TrapDoor);
        TrapdoorScript.SetAnimation(TrapdoorScript.AnimationKind.Shake);
    }

    private static void AnkhOnTriggerAnimEnd(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (!IsTriggerOf(Identifier.Ankh, capsule))
            return;
        DialogueScript.SetDialogue(false, "DIALOGUE_POWERUP_ANKH_SAVE");
        // Both excluded values are no real position, so the camera then stays where it is.
        if (_ankhCameraPositionRestore is not (CameraController.PositionKind.Undefined or CameraController.PositionKind.Count))
            TurnCamera(_ankhCameraPositionRestore);
    }
}
