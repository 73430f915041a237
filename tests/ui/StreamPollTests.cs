/*
 * Checks the stream poll without a stream: starting one is refused with an error sound, and one
 * opened through the phone callback names its choices, reports nothing as the result and closes
 * within a frame.
 */
namespace Quarnvale.Tests;

public sealed class StreamPollTests
{
    [Fact]
    public void Nobody_can_start_a_poll_and_one_that_is_open_without_a_stream_closes()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        var poll = TwitchUiScript.instance!;
        poll.PollStartTry();
        Assert.True(Sound.IsPlaying("SoundMenuError"));
        Assert.False(TwitchUiScript.IsEnabled());
        Assert.False(TwitchPollObject.IsEnabled());

        PhoneScript.ResetForDeadline();
        var offer = GameplayData.Instance!._phone_AbilitiesToPick;
        poll.CALLBACK_PoolPhone();
        // The poll lists the favours in reverse: offers A, B, C give C, B, A and then nothing. The
        // heading and three leading characters per line are cut off before comparing.
        var names = offer.Take(GameplayData.PhoneAbilitiesNumber_Get()).Reverse().Select(static favour => Translation.Get(AbilityScript.NameGetKey(favour)!));
        Assert.Equal([.. names, Translation.Get("TWITCH_UI_NOTHING")], poll.text!.Text.Trim().Split('\n').Skip(1).Select(static line => line[3..]));
        poll.ShowResult();
        Assert.Equal(Translation.Get("TWITCH_UI_NOTHING"), poll.text.Text);
        game.Step();
        Assert.False(TwitchUiScript.IsEnabled());
        Assert.Empty(game.Errors);
    }
}
