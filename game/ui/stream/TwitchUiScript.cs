/*
 * Runs a vote on a text plate. A callback collects translation keys, Ask puts the title before
 * them and the choice of nothing after them, and Begin translates them and resets the clocks. From
 * then on Update counts down the vote, or the time of the result once ShowResult has been called.
 * It closes the plate with the abort sound as soon as TwitchMaster reports nobody logged in, which
 * comes before any counting.
 */
using System.Text;

namespace Quarnvale;

/// <summary>A vote of a stream's viewers. Streaming isn't supported, so it never opens.</summary>
public sealed class TwitchUiScript : Singleton<TwitchUiScript>
{
    public const int VOTE_TIME = 30;

    private const string DOTS = "..";
    private const int LongestTitle = 50;
    private const float ResultTime = 5;
    private const float RoomRoundText = 40;
    private const string TitleKey = "TWITCH_UI_VOTE";
    private const string NothingKey = "TWITCH_UI_NOTHING";

    // Set by the scene.
    public GameObject? holder;
    public Image? back;
    public Label? text;

    /// <summary>
    /// The title stands at 0 and the choices from 1, so choice i of the two arrays below is entry i
    /// + 1 here.
    /// </summary>
    private readonly List<string> optionsTranslated = new(8);
    /// <summary>
    /// Shared by both callbacks, which clear it first. Begin only reads it during the call, so it
    /// can be reused afterwards.
    /// </summary>
    private readonly List<string> keysTemp = new(8);
    private readonly StringBuilder sb = new();
    private string[] voteChoicesTranslated = [];
    private long[] choicesNumberOfVotes = [];
    private Vector2 backStartPos;
    private bool showingResults;
    private int votingSeconds;
    /// <summary>
    /// What is left of the current second; votingSeconds holds the whole ones.
    /// </summary>
    private float votingTimer = 1;
    private float showResultsTimer;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    /// <param name="optionsKeys">The title's, then one for each choice.</param>
    public static void Open(List<string> optionsKeys)
    {
        if (instance.Exists())
            instance.Begin(optionsKeys);
    }

    public static void Close(bool abortVote)
    {
        if (!instance.Exists())
            return;
        instance.holder!.SetActive(false);
        instance.showingResults = false;
        if (abortVote)
            Sound.Play("SoundTwitchVoteAbort");
    }

    public void PollStartTry()
    {
        if (!CanStartPool())
            Refusal.Show();
    }

    public bool CanStartPool() => false;

    public bool StartPoll(string pollTitle, string[] pollChoices) => false;

    public void CALLBACK_PoolPhone()
    {
        keysTemp.Clear();
        var offer = GameplayData.Instance!._phone_AbilitiesToPick;
        // The smaller of the two counts keeps the index inside the list: with 3 abilities allowed
        // and 2 on offer it runs 1, 0. The choices therefore stand in reverse order of the offer.
        for (var i = Math.Min(GameplayData.PhoneAbilitiesNumber_Get(), offer.Count) - 1; i >= 0; i--)
            if (AbilityScript.NameGetKey(offer[i]) is { } key)
                keysTemp.Add(key);
        Ask();
    }

    public void CALLBACK_PoolCharms()
    {
        keysTemp.Clear();
        // Empty places in the store and charms without a name key give no choice, so there may be
        // fewer choices than places.
        foreach (var charm in StoreCapsuleScript.storePowerups)
            if (charm.Exists() && charm.nameKey is { } key)
                keysTemp.Add(key);
        Ask();
    }

    /// <returns>0 to 100.</returns>
    public int ChoicePercentageGet(int index)
    {
        // Whole division rounds down: 2 of 3 votes give 66, and the shares needn't add up to 100.
        // With no votes the result is 0, which also avoids dividing by zero; the unsigned cast
        // turns a negative index into one that is too large.
        var all = choicesNumberOfVotes.Sum();
        return all > 0 && (uint)index < choicesNumberOfVotes.Length ? (int)Math.Clamp(choicesNumberOfVotes[index] * 100 / all, 0, 100) : 0;
    }

    /// <summary>The votes are in.</summary>
    public void ShowResult()
    {
        showingResults = true;
        var most = choicesNumberOfVotes.Length > 0 ? choicesNumberOfVotes.Max() : 0;
        // In a tie the earlier choice wins. Without choices this is -1, but then most is 0 and the
        // index isn't used.
        var winner = Array.IndexOf(choicesNumberOfVotes, most);
        Show(most > 0
            ? $"<color=orange>{Translation.Get("TWITCH_RESULT")}</color>\n{voteChoicesTranslated[winner]}  ({ChoicePercentageGet(winner)}%)"
            : Translation.Get(NothingKey));
    }

    protected override void Awake()
    {
        base.Awake();
        // The jitter is added to this resting place in each frame; added to the current position
        // it would let the plate wander off.
        backStartPos = back!.GameObject.Rect.AnchoredPosition;
    }

    protected override void Start() => holder!.SetActive(false);

    protected override void Update()
    {
        if (!IsEnabled())
            return;
        back!.GameObject.Rect.AnchoredPosition = backStartPos + Jitter.Next();
        // An interruption ends a running vote but not a result, which stays for its own time.
        if (!TwitchMaster.IsLoggedInAndEnabled() || (!showingResults && IsInterrupted()))
            Close(abortVote: true);
        else if (showingResults)
            CountResult();
        else if (votingSeconds > 0)
            CountVote();
    }

    private void Ask()
    {
        Sound.Play("SoundTwitchVoteBegin");
        // The title has to be first, because Begin and WriteVote treat entry 0 as no choice.
        keysTemp.Insert(0, TitleKey);
        keysTemp.Add(NothingKey);
        Open(keysTemp);
    }

    private void Begin(List<string> keys)
    {
        showingResults = false;
        holder!.SetActive(true);
        optionsTranslated.Clear();
        foreach (var key in keys)
            optionsTranslated.Add(Translation.Get(key));
        (votingSeconds, votingTimer, showResultsTimer) = (VOTE_TIME, 1, ResultTime);
        voteChoicesTranslated = [.. optionsTranslated.Skip(1)];
        // A new array sets the votes back to zero and keeps one count per choice.
        choicesNumberOfVotes = new long[voteChoicesTranslated.Length];
        WriteVote();

        var title = Translation.Get(TitleKey);
        // A title of 60 characters keeps its first 48 and gets two dots, which makes exactly 50.
        StartPoll(title.Length > LongestTitle ? title[..(LongestTitle - DOTS.Length)] + DOTS : title, voteChoicesTranslated);
    }

    private void CountVote()
    {
        votingTimer -= Tick.Time;
        if (votingTimer > 0)
            return;
        votingSeconds--;
        // Adding 1 instead of setting 1 keeps the overrun: a timer at -0.1 goes on from 0.9, so
        // slow frames don't stretch the vote.
        votingTimer++;
        // The last argument climbs from 0.91 with 29 seconds left, through 1 at 20, to 1.2 at 0.
        Sound.Play("SoundTwitchTimerTick", 1, 1 + (20 - votingSeconds) * 0.01f);
        WriteVote();
    }

    private void CountResult()
    {
        showResultsTimer -= Tick.Time;
        if (showResultsTimer <= 0)
            Close(abortVote: false);
    }

    private void WriteVote()
    {
        sb.Clear();
        for (var i = 0; i < optionsTranslated.Count; i++)
        {
            if (i == 0)
                sb.Append($"<size=150%><color=orange><size=100%>{optionsTranslated[i]}</color>  (<color=yellow>{votingSeconds}\"</color>)\n");
            else
                sb.Append(" - ").Append(optionsTranslated[i]).Append('\n');
        }
        Show(sb.ToString());
    }

    private void Show(string words)
    {
        text!.Text = words;
        // The plate follows the size of the words, so this must come after the text is set: words
        // of 200 by 100 get a plate of 240 by 140.
        back!.GameObject.Rect.SizeDelta = text.RenderedSize + new Vector2(RoomRoundText);
    }

    /// <summary>The player does something else, or can't do anything any more.</summary>
    private static bool IsInterrupted() =>
        DialogueScript.IsEnabled() || WCScript.IsPerformingAction()
        || (GameplayMaster.GetGamePhase() != GameplayMaster.GamePhase.preparation && !PhoneUiScript.IsEnabled())
        || GameplayMaster.DeathCountdownHasStarted() || TerminalScript.IsLoggedIn() || ToyPhoneUIScript.IsEnabled() || DeckBoxUI.IsEnabled()
        || MainMenuScript.IsEnabled() || DrawersScript.IsAnyDrawerOpened() || ScreenMenuScript.IsEnabled() || MagazineUiScript.IsEnabled();
}
