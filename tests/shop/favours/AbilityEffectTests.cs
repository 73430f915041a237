using Ability = Quarnvale.AbilityScript.Identifier;
using Charm = Quarnvale.PowerupScript.Identifier;
using Modifier = Quarnvale.PowerupScript.Modifier;
using Pattern = Quarnvale.PatternScript.Kind;
using Symbol = Quarnvale.SymbolScript.Kind;

namespace Quarnvale.Tests;

/// <summary>What the favours of the telephone do to the run.</summary>
public sealed class AbilityEffectTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345, Scene = Level.SceneIndex.Game });

    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    [Theory]
    [InlineData(Ability.ticketsPlus5, 7, 3, 7, 8)]
    [InlineData(Ability.evilGeneric_DoubleThrisksButMoney0, 7, 3, 0, 6)]
    [InlineData(Ability.evilGeneric_DoubleThrisksButMoney0, 7, 0, 0, 0)]
    [InlineData(Ability.evilGeneric_DoubleCoinsTicketsZero, 7, 3, 14, 0)]
    [InlineData(Ability.evilGeneric_2FreeItemsTicketsZero, 7, 3, 7, 0)]
    public void Coins_and_tickets_come_and_go(Ability ability, int coins, int tickets, int coinsLeft, int ticketsLeft)
    {
        GameplayData.CoinsSet(coins);
        GameplayData.ThriskTicketsSet(tickets);
        AbilityScript.Pick(ability);
        Assert.Equal((coinsLeft, ticketsLeft), (GameplayData.CoinsGet(), GameplayData.ThriskTicketsGet()));
    }

    [Fact]
    public void Patterns_and_symbols_grow_by_what_they_are_worth()
    {
        Assert.Equal(10, GameplayData.Pattern_ValueOverall_Get(Pattern.jackpot, false));
        AbilityScript.Pick(Ability.jackpotIncreaseBase);
        AbilityScript.Pick(Ability.patternsValue_4MoreElements);
        AbilityScript.Pick(Ability.holyPatternsValue_4MoreElements);
        Assert.Equal(60, GameplayData.Pattern_ValueOverall_Get(Pattern.jackpot, false));

        var (small, large) = (Value(Pattern.diagonal3), Value(Pattern.horizontal4));
        AbilityScript.Pick(Ability.holyPatternsValue_3LessElements);
        AbilityScript.Pick(Ability.patternsValue_3LessElements);
        Assert.Equal((3 * small, large), (Value(Pattern.diagonal3), Value(Pattern.horizontal4)));

        Assert.Equal(7, GameplayData.Symbol_CoinsOverallValue_Get(Symbol.seven));
        AbilityScript.Pick(Ability.symbolsValue_Seven);
        AbilityScript.Pick(Ability.symbolsValue_Seven);
        Assert.Equal(63, GameplayData.Symbol_CoinsOverallValue_Get(Symbol.seven));

        static double Value(Pattern pattern) => GameplayData.Pattern_ValueOverall_Get(pattern, false);
    }

    [Theory]
    [InlineData(Ability.symbolChances_Lemon, Symbol.lemon)]
    [InlineData(Ability.symbolChances_Cherry, Symbol.cherry)]
    [InlineData(Ability.symbolChances_Thrisk, Symbol.thrisk)]
    [InlineData(Ability.symbolChances_Bell, Symbol.bell)]
    [InlineData(Ability.symbolChances_Diamond, Symbol.diamond)]
    [InlineData(Ability.symbolChances_Coins, Symbol.coins)]
    [InlineData(Ability.symbolChances_Seven, Symbol.seven)]
    [InlineData(Ability.evilHalvenChances_LemonAndCherry, Symbol.lemon, Symbol.cherry)]
    [InlineData(Ability.evilHalvenChances_ThriskAndBell, Symbol.thrisk, Symbol.bell)]
    [InlineData(Ability.evilHalvenChances_DiamondCoinsAndSeven, Symbol.diamond, Symbol.coins, Symbol.seven)]
    [InlineData(Ability.symbolsValue_LemonAndCherry)]
    public void Chances_change_for_the_named_symbols_alone(Ability ability, params Symbol[] changed)
    {
        var symbols = GameplayData.SymbolsAvailable_GetAll(false);
        var isEvil = AbilityScript.AbilityGet(ability)!.category == AbilityScript.Category.evil;
        var expected = symbols.ConvertAll(symbol => !changed.Contains(symbol) ? Chance(symbol) : isEvil ? Chance(symbol) / 2 : Chance(symbol) + 0.8f);
        AbilityScript.Pick(ability);
        Assert.Equal(expected, symbols.ConvertAll(Chance));

        static float Chance(Symbol symbol) => GameplayData.Symbol_Chance_Get(symbol, false, false);
    }

    [Theory]
    [InlineData(Ability.rndCharmMod_Thrisk, Modifier.thriskTicket)]
    [InlineData(Ability.rndCharmMod_SymbMult, Modifier.symbolMultiplier)]
    [InlineData(Ability.rndCharmMod_PatMult, Modifier.patternMultiplier)]
    [InlineData(Ability.rndCharmMod_Obsessive, Modifier.obsessive)]
    [InlineData(Ability.rndCharmMod_Gambler, Modifier.gambler)]
    [InlineData(Ability.rndCharmMod_Speculative, Modifier.speculative)]
    [InlineData(Ability.evilHalvenChances_LemonAndCherry, Modifier.devious)]
    [InlineData(Ability.evilGeneric_ShinyObjects, Modifier.devious)]
    public void A_modifier_goes_to_plain_charms_first(Ability ability, Modifier modifier)
    {
        AbilityScript.Pick(ability);
        Charm[] charms = [Charm.LuckyCat, Charm.FakeCoin, Charm.HorseShoe];
        foreach (var charm in charms)
        {
            Assert.True(PowerupScript.Equip(charm, false, false));
            GameplayData.Powerup_Modifier_Set(charm, Modifier.none, true);
        }
        for (var picked = 1; picked <= charms.Length; picked++)
        {
            AbilityScript.Pick(ability);
            Assert.Equal(picked, charms.Count(charm => GameplayData.Powerup_Modifier_Get(charm) == modifier));
        }
        GameplayData.Powerup_Modifier_Set(charms[0], Modifier.none, true);
        Assert.Equal(charms[0], AbilityScript.GetRandomCharmToModify_OnTableOrSlot()!.identifier);
    }

    [Fact]
    public void Empty_drawers_take_one_draw_and_modified_ones_two()
    {
        Assert.Null(AbilityScript.GetRandomCharmToModify_InDrawers());
        Assert.Equal(1u, R.Rng_Abilities.stateIndex);
        var charm = PowerupScript.array_InDrawer[2] = PowerupScript.GetPowerup_Quick(Charm.LuckyCat);
        Assert.Same(charm, AbilityScript.GetRandomCharmToModify_InDrawers());
        Assert.Equal(2u, R.Rng_Abilities.stateIndex);
        GameplayData.Powerup_Modifier_Set(Charm.LuckyCat, Modifier.gambler, false);
        Assert.Same(charm, AbilityScript.GetRandomCharmToModify_InDrawers());
        Assert.Equal(4u, R.Rng_Abilities.stateIndex);
    }

    [Theory]
    [InlineData(Ability.evilGeneric_ShinyObjects, 2, 0)]
    [InlineData(Ability.holyGeneric_ModifyStoreCharms_Make1Free, 3, 1)]
    [InlineData(Ability.evilGeneric_2FreeItemsTicketsZero, 0, 2)]
    public void The_store_gets_modifiers_and_free_charms(Ability ability, int modified, int free)
    {
        Charm[] onSale = [Charm.LuckyCat, Charm.CardboardHouse, Charm.HorseShoe];
        Array.Clear(StoreCapsuleScript.storePowerups);
        for (var i = 0; i < onSale.Length; i++)
        {
            StoreCapsuleScript.storePowerups[i + 1] = PowerupScript.GetPowerup_Quick(onSale[i]);
            GameplayData.Powerup_Modifier_Set(onSale[i], Modifier.none, true);
        }
        AbilityScript.Pick(ability);
        Assert.Equal(modified, onSale.Count(charm => GameplayData.Powerup_Modifier_Get(charm) != Modifier.none));
        Assert.Equal(free, Enumerable.Range(0, 4).Count(slot => GameplayData.StoreTemporaryDiscountPerSlotGet(slot) == 9999));

        Array.Clear(StoreCapsuleScript.storePowerups);
        AbilityScript.Pick(ability);
    }

    [Fact]
    public void The_greedy_one_takes_what_lies_beside_it_on_the_screen()
    {
        foreach (var card in PhoneAbilityUiScript.allAbilities.ToArray())
            card.GameObject.Destroy();
        for (var i = 0; i < 4; i++)
        {
            var card = new GameObject("Card");
            card.Add(new PhoneAbilityUiScript { abilityIndex = i });
            World.Add(card);
            card.SetActive(i < 3);
        }
        const Ability greedy = Ability.evilGeneric_TakeOtherAbilitiesButDeviousMod;
        GameplayData.Instance!._phone_AbilitiesToPick.AddRange([Ability.ticketsPlus5, greedy, Ability.extraSpace, Ability.discount1]);
        AbilityScript.Pick(greedy);
        Assert.Equal([Ability.ticketsPlus5, Ability.extraSpace, greedy], GameplayData.Instance.phoneAbilitiesPickHistory);
    }

    [Fact]
    public void Charms_of_the_red_button_need_a_charge_less_but_never_none()
    {
        foreach (var charm in new[] { Charm.RingBell, Charm.RedCrystal })
            RedButtonScript.PowerupRegistration_Add(
                PowerupScript.GetPowerup_Quick(charm)!, static _ => { }, RedButtonScript.RegistrationCapsule.Timing.noTiming, null);
        AbilityScript.Pick(Ability.holyGeneric_ReduceChargesNeeded_ForRedButtonCharms);
        Assert.Equal((2, 1), (GameplayData.Powerup_ButtonChargesMax_Get(Charm.RingBell), GameplayData.Powerup_ButtonChargesMax_Get(Charm.RedCrystal)));
    }

    [Theory]
    [InlineData(Ability.holyGeneric_SpawnSacredCharm, 7, 3)]
    [InlineData(Ability.graftDlc_evilSpawnEvilCharm, 7, 0)]
    public void A_charm_comes_to_a_full_table_and_takes_its_coins_until_none_is_left(Ability ability, int coins, int left)
    {
        var charms = ability == Ability.holyGeneric_SpawnSacredCharm ? PowerupScript.sacredCharms : PowerupScript.evilCharms;
        GameplayData.MaxEquippablePowerupsSet(0);
        for (var came = 1; came <= charms.Count; came++)
        {
            Assert.True(AbilityScript.CanBePicked(ability));
            GameplayData.CoinsSet(coins);
            AbilityScript.Pick(ability);
            Assert.Equal(left, GameplayData.CoinsGet());
            Assert.Equal(came, charms.Count(charm => PowerupScript.IsEquipped(charm.identifier) && PowerupScript.IsUnlocked(charm.identifier)));
        }
        Assert.False(AbilityScript.CanBePicked(ability));
    }

    [Fact]
    public void Bones_fill_the_drawers_and_push_out_what_is_no_bone()
    {
        for (var drawer = 0; drawer < 4; drawer++)
            DrawersScript.Unlock(drawer);
        Assert.True(PowerupScript.PutInDrawer(Charm.LuckyCat, false, 0));
        Assert.True(PowerupScript.PutInDrawer(Charm.FakeCoin, false, 2));
        int[] bones = [1, 2, 3, 4, 4];
        foreach (var expected in bones)
        {
            AbilityScript.AFunc_OnPick_EvilGeneric_SpawnSkeletonPiece(null);
            Assert.Equal(expected, PowerupScript.array_InDrawer.Count(static charm => charm?.identifier <= Charm.Skeleton_Leg2));
        }
    }

    /// <summary>It gives back what the last graft was made of, into the drawer that it left.</summary>
    [Fact]
    public void A_black_hole_keeps_no_bone_out()
    {
        GameplayData.GraftLastCharm = Charm._Graft_CatToy;
        GameplayData.LastSurgeryCharmsMaterials_Set([Charm.LuckyCat, Charm.FakeCoin]);
        DrawersScript.Unlock(0);
        PowerupScript.PutInDrawer_Quick(Charm._Graft_BlackHole);
        for (var drawer = 1; drawer < 4; drawer++)
        {
            DrawersScript.Unlock(drawer);
            AbilityScript.AFunc_OnPick_EvilGeneric_SpawnSkeletonPiece(null);
        }
        AbilityScript.AFunc_OnPick_EvilGeneric_SpawnSkeletonPiece(null);
        Assert.All(PowerupScript.array_InDrawer, static charm => Assert.Equal(PowerupScript.Archetype.skeleton, charm!.archetype));
    }

    [Fact]
    public void Texts_are_complete_and_only_descriptions_hold_tags()
    {
        foreach (var ability in AbilityScript.list_All)
        {
            Assert.All([ability.NameGetTranslated()!, ability.ReplyGetRandom()!], static text =>
            {
                Assert.DoesNotContain("No string found", text);
                Assert.Equal(-1, text.IndexOfAny(['[', '<', '$', '€', '\n']));
            });
            var description = ability.DescriptionGetTranslated()!;
            Assert.DoesNotContain("No string found", description);
            Assert.DoesNotContain("[", description);
        }
        Assert.Contains("<color=red>666</color>", AbilityScript.DescriptionGetTranslated(Ability.evilGeneric_ShinyObjects));
    }
}
