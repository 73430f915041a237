/*
 * Checks the player's lasting progress: unlocked charms, step counters, memory cards, mails and
 * what an ending leaves behind. Run sets up the game's state for a test and takes it down again.
 * Most tests change the progress through GameData or its owners and then call Reload, which sends
 * it through JSON and back as a restart would. Charms exist only as far as Make has created them.
 */
using static Quarnvale.Data;
using Card = Quarnvale.RunModifierScript.Identifier;
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class ProgressTests : IDisposable
{
    private readonly Run run = new();

    /// <summary>
    /// Looked up at each use, because Reload puts a new object in its place and a kept reference
    /// would show the old one.
    /// </summary>
    private static GameData Progress => GameData.inst!;

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_charm_is_unlocked_for_good()
    {
        var locked = Progress.LockedPowerups_GetList().Count;
        Assert.DoesNotContain(Charm.HorseShoe, Progress.LockedPowerups_GetList());

        Progress.LockedPowerups_Unlock(Charm.Ankh);
        // Unlocking twice leaves two entries in the list of unlocked charms, but the count of
        // locked ones falls by one only.
        Progress.LockedPowerups_Unlock(Charm.Ankh);
        Reload();
        Assert.Equal([Charm.undefined, Charm.Ankh, Charm.Ankh], Progress._UnlockedPowerups_GetList());
        Assert.Equal(locked - 1, Progress.LockedPowerups_GetList().Count);
        Assert.DoesNotContain(Charm.Ankh, Progress.LockedPowerups_GetList());
        // Nobody was there to show it on a terminal.
        Assert.True(Progress.hasEverUnlockedAPowerup);
        Assert.False(GameplayMaster.unlockPowerupFirstTimeDialogueBooked);
    }

    [Fact]
    public void Unlock_steps_are_read_back_without_unlocking_anything()
    {
        Progress.UnlockSteps_HorseShoeGold = 7;
        // 700 is more than is needed; what is missing stops at 0 and doesn't go negative.
        Progress.UnlockSteps_Baphomet = 700;
        Reload();
        Assert.Equal((7, 0, 0), (Progress.UnlockSteps_HorseShoeGold, GameData.UnlockStepsMissing_HorseShoeGold, GameData.UnlockStepsMissing_Baphomet));
        // Both counters are full, and yet neither setting them nor reading them back has unlocked
        // a charm. Only the undefined entry stands in the list.
        Assert.Equal([Charm.undefined], Progress._UnlockedPowerups_GetList());

        GameplayMaster.instance = new GameplayMaster { _isCustomSeedRun = true };
        // With a typed seed the unlock steps stay at 7, while the symbol counter below still takes
        // its 60.
        Progress.UnlockSteps_HorseShoeGold = 9;
        GameData.Tracker_ModSymbolsCounter_Set(SymbolScript.Kind.lemon, 60);
        Assert.Equal((7, 60), (Progress.UnlockSteps_HorseShoeGold, GameData.Tracker_ModSymbolsCounter_Get(SymbolScript.Kind.lemon)));
    }

    [Fact]
    public void Only_charms_that_exist_have_to_be_unlocked()
    {
        // With no charm made the answer is false, not true as for an empty set.
        Assert.False(Progress.PowerupRealInstances_AreAllUnlocked());
        // The horseshoe isn't among the locked charms, so only the second one stands in the way.
        Make(Charm.HorseShoe);
        Make(Charm.Ankh);
        Assert.False(Progress.PowerupRealInstances_AreAllUnlocked());
        Progress.LockedPowerups_Unlock(Charm.Ankh);
        Assert.True(Progress.PowerupRealInstances_AreAllUnlocked());
    }

    [Fact]
    public void Two_hundred_points_are_all_there_is()
    {
        for (var i = 0; i < 201; i++)
        {
            var isGraft = i < 30;
            // Of the 201 charms the first 30 are grafts, the next 11 evil, then come 35 horseshoes
            // and 125 of the locked Ankh.
            var charm = Make(isGraft ? Charm._Graft_GarbageS + i : i < 41 ? Charm._666_Avarice : i < 76 ? Charm.HorseShoe : Charm.Ankh);
            charm.isGraftCharm = isGraft;
            charm.archetype = i is >= 30 and < 41 ? PowerupScript.Archetype.evil666 : PowerupScript.Archetype.generic;
            if (isGraft)
                PowerupScript.list_GraftCharms_All.Add(charm);
        }
        Assert.Equal(11, GameData.GameCompletitionPercentage_Get());

        Progress._LockedPowerups_UnlockAll();
        // The charms give at most 140 points, whatever their number.
        Assert.Equal(140, GameData.GameCompletitionPercentage_Get());
        (Progress.goodEndingCounter, Progress.badEndingCounter) = (3, 1);
        for (Card card = 0; card < Card.count; card++)
        {
            GameData.RunModifier_WonTimes_Set(card, 1);
            GameData.RunModifier_WonTimesHARDCORE_Set(card, 1);
        }
        // The endings and a plain and a hardcore win with each card bring 56 points more, 140 + 56
        // = 196. The drawers are added on top.
        Assert.Equal(196 + DrawersScript.GetDrawersUnlockedNum(), GameData.GameCompletitionPercentage_Get());
    }

    [Fact]
    public void Each_memory_card_has_a_history()
    {
        // Card 0 is there from the start: it counts as unlocked once, though its unlock total is 0
        // and its owned count is -1.
        Assert.Equal((-1, 0, 1), (GameData.RunModifier_OwnedCount_Get(0), GameData.RunModifier_UnlockedTotalNumber(), GameData.RunModifier_UnlockedOnce_TotalNumber()));
        GameData.RunModifier_OwnedCount_Set(0, 5);
        for (Card card = Card.phoneEnhancer; card < Card.count; card++)
        {
            // Asked before each card gets its unlocks, so a single missing card must be enough for
            // false.
            Assert.False(Progress.AllCardsUnlocked);
            GameData.RunModifier_UnlockedTimes_Set(card, 2);
            GameData.RunModifier_FoilLevel_Set(card, 2);
        }
        // The loop began after card 0, whose foil level is still missing for the second answer.
        Assert.Equal((true, false), (Progress.AllCardsUnlocked, Progress.AllCardsHolographic));
        GameData.RunModifier_FoilLevel_Set(0, 2);
        Assert.True(Progress.AllCardsHolographic);

        GameData.RunModifier_WonTimes_Set(Card.headStart, 1);
        // A plain win asks for foil level 1 and a hardcore win for 2. Only the hardcore win brings
        // the achievement.
        Assert.Equal(1, GameData.DesiredFoilLevelGet(Card.headStart));
        Assert.False(PlatformAPI.AchievementIsUnlocked_FullGame(PlatformAPI.AchievementFullGame.Omnipotent));
        GameData.RunModifier_WonTimesHARDCORE_Set(Card.bigDebt, 1);
        Assert.Equal(2, GameData.DesiredFoilLevelGet(Card.bigDebt));
        Assert.True(PlatformAPI.AchievementIsUnlocked_FullGame(PlatformAPI.AchievementFullGame.Omnipotent));

        // Nobody can write two histories of one card, but a file may hold them: the first counts.
        Reload(text => text.Replace("\"phoneEnhancer\"", "\"headStart\"").Replace("\"smallerStore\"", "\"soldOut\""));
        // phoneEnhancer and smallerStore have lost their names in the text and come back without
        // their two unlocks each, so 52 becomes 48. headStart shows no win, because the renamed
        // record stands before its own and never had one.
        Assert.Equal((52 - 3 * 2 + 2, 0, 0), (
            GameData.RunModifier_UnlockedTotalNumber(), GameData.RunModifier_WonTimes_Get(Card.headStart), GameData.RunModifier_UnlockedTimes_Get(Card.smallerStore)));
    }

    [Fact]
    public void Mails_wait_for_the_terminal_in_their_order()
    {
        TerminalScript.NotificationSet(Charm.Ankh);
        TerminalScript.NotificationSet(Charm.Wallet);
        Reload();
        // Without remove the mail stays first, so the next line gets the same one again.
        Assert.Equal(Charm.Ankh, Progress.TerminaNotification_GetFirst(remove: false)!.GetPowerupIdentifier());
        Assert.Equal(Charm.Ankh, Progress.TerminaNotification_GetFirst(remove: true)!.GetPowerupIdentifier());
        var last = Progress.TerminaNotification_GetFirst(remove: true)!;
        // Made only now, after the mail was saved and read back; the message is put together from
        // the charm when it is asked for.
        Make(Charm.Wallet);
        Assert.DoesNotContain("[", last.GetMessage());
        Assert.Equal(Charm.Wallet, GameData._terminalNotificationStringPowerup);
        Assert.False(Progress.TerminalNotification_HasAny());
    }

    // Version in the file, whether the grafting machine was used, whether what the last ending left is kept.
    [Theory]
    [InlineData("1.4.0-beta", true, true)]
    [InlineData("1.4.0", false, false)]
    [InlineData("1.3.9", true, false)]
    [InlineData("soon", true, false)]
    public void What_an_ending_left_stays_unless_an_older_version_wrote_it(string version, bool isMachineUsed, bool isKept)
    {
        // Leaves a charm and card 0 behind. They are kept only if the file's version is new enough
        // and the machine was used. A beta of 1.4.0 counts as new enough, and a version that can't
        // be read counts as old.
        Progress.graftApoc_Charms.Add(Charm.Ankh);
        Progress.graftApoc_MemCard = 0;
        Progress.graftMachineUsedEver = isMachineUsed;
        // The second time there is nothing left to tell of.
        for (var start = 0; start < 2; start++)
            Reload(text => text.Replace($"\"{Application.Version}\"", $"\"{version}\""));
        // The loss is logged at the first reload only. At the second the file again names the old
        // version, but there is nothing left to drop.
        Assert.Equal(isKept ? 0 : 1, run.Logged.Count);
        Assert.Equal(isKept, GameData.GraftApocalypseHasStuff());
        Assert.Equal(isKept ? [Charm.Ankh] : [], Progress.graftApoc_Charms);
    }

    /// <summary>
    /// Enters the charm where the game looks for charms. The list keeps all of them, while the
    /// dictionary holds only the latest one of an identifier.
    /// </summary>
    private static PowerupScript Make(Charm identifier)
    {
        var charm = new PowerupScript { identifier = identifier, nameKey = "POWERUP_KEYWORD_LUCK" };
        PowerupScript.all.Add(charm);
        PowerupScript.dict_IdentifierToInstance[identifier] = charm;
        return charm;
    }

    /// <summary>As if the program had been closed and started again.</summary>
    private static void Reload(Func<string, string>? change = null)
    {
        // Live values go into the record before it is written and come out of it after it is read,
        // so the two Prepare calls must enclose the JSON. The change is applied to the text in
        // between, like an edited file.
        Progress.Saving_Prepare(saveGameplayData: true, GameSavingReason.debug);
        var text = PlatformDataMaster.ToJson(Progress);
        GameData.inst = PlatformDataMaster.FromJson<GameData>(change?.Invoke(text) ?? text, out _)!;
        Progress.Loading_Prepare();
    }
}
