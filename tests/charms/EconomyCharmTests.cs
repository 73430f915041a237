/*
 * Tries charms that deal with coins, interest, table room and button charges inside a headless
 * game. Take from CharmTable equips them, then the tests call the machine's events directly or
 * spin rigged reels, and read the outcome mostly from GameplayData. Each test has a game of its
 * own, and Dispose fails the test if that game collected errors.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using static Quarnvale.Tests.CharmTable;

namespace Quarnvale.Tests;

public sealed class EconomyCharmTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    [Fact]
    public void The_purse_pays_less_each_time_and_leaves_after_the_fifth()
    {
        GameplayData.DepositSet(1000);
        Take(GrandmasPurse, Stonks);
        var paid = new List<BigInteger>();
        for (var round = 1; round <= 6; round++)
        {
            Assert.Equal(round <= 5, IsEquipped_Quick(GrandmasPurse));
            // The interest is read before the event, since the event wears the purse down. On a
            // deposit of 1000, 270 against the 120 without the purse makes its first share 15
            // percent, and each round takes off 3.
            paid.Add(GameplayData.InterestEarnedHypotetically());
            Round.Machine.OnInterestEarnPost?.Invoke();
        }
        Assert.Equal([270, 240, 210, 180, 150, 120], paid);
        Assert.Equal(15, GrandmasPurse_ExtraInterestGet(considerEquippedState: false));
    }

    [Fact]
    public void Some_charms_work_when_they_are_bought()
    {
        var (coins, tickets) = (GameplayData.CoinsGet(), GameplayData.ThriskTicketsGet());
        Assert.Equal(75, GameplayData.DebtGet());
        Take(MoneyBriefCase, ThriskVoucher);
        Assert.Equal((22, 4), (GameplayData.CoinsGet() - coins, GameplayData.ThriskTicketsGet() - tickets));

        // The order counts: the red chili is already on the table when the cookie fills its list,
        // so it must be missing there. Places in that list can be null.
        Take(HornChilyRed, FortuneCookie);
        Assert.Contains(_fortuneCookiePowerups, static charm => charm?.identifier == HornChilyGreen);
        Assert.DoesNotContain(_fortuneCookiePowerups, static charm => charm?.identifier == HornChilyRed);
        Assert.DoesNotContain(_fortuneCookiePowerups, static charm => charm is not null && !IsUnlocked(charm.identifier));
    }

    [Fact]
    public void Room_on_the_table_and_favours_come_and_go_with_their_charms()
    {
        Take(HouseContract, Megaphone, Button2X, Hourglass, DearDiary);
        Assert.Equal((6, 2, 4), Room());
        foreach (var charm in new[] { HouseContract, Megaphone, Button2X, Hourglass, DearDiary })
            ThrowAway(charm, isInitializationCall: false);
        Assert.Equal((7, 1, 3), Room());

        static (int, int, int) Room() => (GameplayData.MaxEquippablePowerupsGet(considerPowerups: true),
            GameplayData.PhonePickMultiplierGet(considerPowerups: true), GameplayData.PhoneAbilitiesNumber_Get());
    }

    [Fact]
    public void Charges_pass_from_charms_that_have_them_to_one_that_waits()
    {
        Take(PissJar, PoopJar, GoldenHand_MidasTouch, SuperCapacitor);
        game.BeginRound();
        Rig(() => Nothing);
        GameplayData.Powerup_ButtonChargesUsed_ConsumeAllCharges(PissJar, affectAbsoluteCounter: true);
        game.Spin();
        // These are used charges, so a smaller number means more left to press with: 3 after the
        // spin, 2 after the round's end, 0 with the battery.
        Assert.Equal((3, 0), (GameplayData.Powerup_ButtonChargesUsed_Get(PissJar), GameplayData.Powerup_ButtonChargesUsed_Get(PoopJar)));

        Take(CrankGenerator);
        GameplayData.RndActivationFailsafe_CrankGenerator = 2;
        Round.Machine.OnRoundEnd!();
        Assert.Equal(2, GameplayData.Powerup_ButtonChargesUsed_Get(PissJar));
        Take(CarBattery);
        Assert.Equal(0, GameplayData.Powerup_ButtonChargesUsed_Get(PissJar));
    }
}
