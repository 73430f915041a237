namespace Quarnvale;

/// <content>The countdown of a missed deadline, and the fall.</content>
public sealed partial class GameplayMaster
{
    public static int DeathCountdownGet() => instance.Exists() ? instance.deathCountDown : DEATH_COUNTDOWN_RESET;

    public static bool DeathCountdownHasStarted() => instance.Exists() && instance.deathCountDownStarted;

    /// <summary>Stops a running countdown at the next chance: the debt can be met again.</summary>
    public static void DeathCountdownResetRequest(bool byRoundsIncrease) { }

    /// <summary>The debt can't be met any more, by what is considered.</summary>
    public static bool IsDeathCondition(bool considerCoins, bool considerRounds) => false;

    /// <summary>Closes whatever is open and starts dying. True when the player is dying, now or already.</summary>
    public static bool DieTry(DeathStep initialDeathStep, bool callLastChanceCallback) => false;

    public void DeathPhaseBehaviour() { }

    public void _DeathCountdownReset(bool stopAmbience) { }

    public void OnDeathCountdown_During() { }

    public void OnDeathCountdown_Tick(bool finalTick) { }
}
