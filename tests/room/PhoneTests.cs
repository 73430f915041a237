/*
 * Checks which counters an unanswered call adds to, when the bell and the memo sound are heard,
 * and how the phone looks meanwhile. Each test starts its own headless game and drives it by
 * static calls and simulated seconds, so PhoneScript.instance and GameplayData.Instance are read
 * after the start. A call comes about in two ways here: ResetForDeadline followed by PhoneRing, or
 * a debt paid in full, after which the game rings by itself.
 */
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class PhoneTests
{
    [Fact]
    public void Calls_that_came_to_nothing_are_counted_by_caller()
    {
        using var game = HeadlessGame.Start().InRoom();
        var run = GameplayData.Instance!;
        // The first reset finds no earlier call, so the total stays 0. The second finds the call
        // of the first still unanswered and counts it once in the total and once under its
        // category.
        PhoneScript.ResetForDeadline();
        Assert.Equal(0, run.phoneEasyCounter_SkippedCalls_Total);
        PhoneScript.ResetForDeadline();
        Assert.Equal((1, 1), (run.phoneEasyCounter_SkippedCalls_Total, run.phoneEasyCounter_SkippedCalls_Normal));
        Assert.False(PowerupScript.IsUnlocked(Charm.ChastityBelt));

        (run._phone_lastAbilityCategory, run._phone_pickedUpOnceLastDeadline) = (AbilityScript.Category.evil, true);
        // The category and the pick-up flag were set by hand just above, so this reset sees an
        // evil call: the total goes from 1 to 2, while the normal count is left out of it.
        GameplayData.DebtIndexSet(2);
        PhoneScript.ResetForDeadline();
        Assert.Equal((2, 1), (run.phoneEasyCounter_SkippedCalls_Total, run.phoneEasyCounter_SkippedCalls_Evil));
        Assert.True(PowerupScript.IsUnlocked(Charm.ChastityBelt));
        Assert.True(run._phone_bookSpecialCall);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void It_rings_when_nobody_speaks_and_shows_that_somebody_waits()
    {
        using var game = HeadlessGame.Start().InRoom();
        var phone = PhoneScript.instance!;
        Assert.Equal(("Nothing", false), (phone.animator!.CurrentClip, phone.lightSprite!.GameObject.ActiveSelf));
        PhoneScript.ResetForDeadline();
        // An open dialogue holds the bell back. The phone already counts as ringing after a
        // second, yet the sound starts once the dialogue is closed.
        DialogueScript.SetDialogue(false, "DIALOGUE_JUST_THREE_DOTS");
        PhoneScript.PhoneRing();
        game.Run(seconds: 1);
        Assert.Equal((true, false), (PhoneScript.IsPhoneRinging(), Sound.IsPlaying("SoundPhoneRing")));
        DialogueScript.Close();
        game.Run(seconds: 0.6);
        Assert.True(Sound.IsPlaying("SoundPhoneRing"));
        game.Run(seconds: 2);
        // The ringing state has ended here, but clip and light still announce the waiting call.
        // The two must not be tied together.
        Assert.False(PhoneScript.IsPhoneRinging());
        Assert.Equal(("Ringing", true), (phone.animator.CurrentClip, phone.lightSprite.GameObject.ActiveSelf));

        GameplayMaster.FCall_Phone_Pickup();
        game.Run(seconds: 0.1);
        Assert.Equal((false, true), (phone.holderWithCornetta!.ActiveSelf, phone.holderWithoutCornetta!.ActiveSelf));
        var start = Tick.PassedTime;
        // The condition doubles as a check, so silence is demanded all through the nine seconds
        // and not just at their end.
        game.RunUntil(() =>
        {
            Assert.False(Sound.IsPlaying("SoundPhoneMemo"));
            return Tick.PassedTime > start + 9;
        });
        game.Press(Controls.KeyboardElement.Esc);
        game.Run(seconds: 1);
        Assert.Equal(("Memo", true), (phone.animator.CurrentClip, phone.holderWithCornetta.ActiveSelf));
        game.RunUntil(static () => Sound.IsPlaying("SoundPhoneMemo"), atMostSeconds: 5);
        Assert.Empty(game.Errors);
    }

    /// <summary>Lifted while it rings, and just before the hammer would stir again.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4.5)]
    public void Whoever_answers_hears_neither_bell_nor_hammer(double secondsOfRinging)
    {
        using var game = HeadlessGame.Start().InRoom();
        PhoneScript.ResetForDeadline();
        PhoneScript.PhoneRing();
        game.Run(secondsOfRinging);
        GameplayMaster.FCall_Phone_Pickup();
        var start = Tick.PassedTime;
        game.RunUntil(() =>
        {
            Assert.Equal((false, false), (Sound.IsPlaying("SoundPhoneRing"), Sound.IsPlaying("SoundPhoneMemo")));
            return Tick.PassedTime > start + 1;
        });
    }

    [Fact]
    public void A_new_call_is_not_heard_before_it_rings()
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.DebtIndexSet(3);
        GameplayData.DepositSet(GameplayData.DebtGet());
        // Hearing the bell ends the wait, so the memo sound is forbidden up to that moment and
        // allowed afterwards.
        game.RunUntilRead(static () =>
        {
            Assert.False(Sound.IsPlaying("SoundPhoneMemo"));
            return Sound.IsPlaying("SoundPhoneRing");
        });
    }
}
