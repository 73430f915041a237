/*
 * Composes the words on the bill. UpdateTextString is the way in: it has WriteStatistics fill the
 * shared builder, copies the result into the label, and sets the prompt and the column titles. The
 * Show routine calls it at its stages and RefreshText calls it when the input kind changes, so it
 * must bear being run again while the bill is open. promptTime, set late in Show, switches to the
 * layout with prompt and hint.
 */
using System.Globalization;
using System.Text;
using RewardKind = Quarnvale.RewardBoxScript.RewardKind;

namespace Quarnvale;

/// <remarks>What is written on the bill.</remarks>
public sealed partial class StatsScript
{
    /// <summary>
    /// The ordinary hints have the keys TOOLTIP_0 to TOOLTIP_7; a higher number needs a translation
    /// for each new key.
    /// </summary>
    private const int Hints = 8;

    /// <summary>
    /// Emptied and refilled by WriteStatistics, so its text has to be read before the next call.
    /// </summary>
    private readonly StringBuilder sb = new(256);

    /// <summary>The hint is chosen once in the life of a scene.</summary>
    private bool tooltipsTextUpdated;

    public void UpdateTextString()
    {
        if (!statsText.Exists())
            return;
        WriteStatistics();
        statsText.Anchor = promptTime ? TextAnchor.Top : TextAnchor.Middle;
        statsText.Text = sb.ToString();
        // The prompt's alpha has already risen together with the figures, so being active is what
        // makes it appear.
        promptText!.GameObject.SetActive(promptTime);
        promptText.Text = MobileMaster.DidLastUseTouchInput
            ? Translation.Get("END_GAME_STATS_PROMPT")
            : $"{Controls.MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PLAYER_INDEX, Controls.InputAction.menuSelect)} {Translation.Get("END_GAME_STATS_PROMPT")}";
        if (promptTime)
            ShowHint();
        // SetUp makes these four transparent, so writing them early shows nothing until their
        // alpha is raised.
        charmsTitleText!.Text = Translation.Get("END_GAME_STATS_TITLE_CHARMS");
        phoneTitleText!.Text = Translation.Get("END_GAME_STATS_TITLE_PHONE");
        noCharmsText!.Text = Translation.Get("END_GAME_STATS_NO_CHARMS");
        noPhoneText!.Text = Translation.Get("END_GAME_STATS_NO_PHONE_ABILITIES");
    }

    private void WriteStatistics()
    {
        var card = GameplayData.RunModifier_GetCurrent();
        sb.Clear();
        sb.Append("<color=").Append(myShowKind == ShowKind.endAlive && GameplayData.NineNineNine_IsTime() ? "yellow" : "orange").Append("><size=200%>");
        sb.Append(Title()).Append("</size></color>\n\n");
        if (GameplayMaster.IsCustomSeed())
            sb.Append("( <color=red>").Append(Translation.Get("END_GAME_STATS_SEEDED_RUN")).Append("</color> )\n");
        sb.Append(GeneralUiScript.GameVersionString_Get()).Append('\n');

        sb.Append(Translation.Get("MENU_LABEL_SEED_DOUBLE_DOT").TrimEnd()).Append(' ');
        var seed = GameplayData.SeedGetAsString();
        sb.Append(GameplayData.SeedIsVerifiable() ? $"<color=yellow>{seed}</color>" : seed);
        if (GameplayData.Instance is not null && Data.GameData.RunModifier_HardcoreMode_Get(card))
            sb.Append(' ').Append(Strings.TEXT_SPRITE_SKULL_ORANGE_64);
        sb.Append('\n');

        var seconds = GameplayData.Stats_PlayTime_GetSeconds();
        // Minutes don't roll over into hours: 125 seconds read 02' 05", and 3725 read 62' 05".
        Line("END_GAME_STATS_TIME_PLAYED", string.Create(CultureInfo.InvariantCulture, $"{seconds / 60:00}' {seconds % 60:00}\""));
        Line("END_GAME_STATS_DEADLINES_COMPLETED", $"{GameplayData.Stats_DeadlinesCompleted_Get()}");
        Line("END_GAME_STATS_SPINS_DONE", $"{GameplayData.SpinsDoneInARun_Get()}");
        Line("END_GAME_STATS_COINS_EARNED", $"{GameplayData.Stats_CoinsEarned_Get().ToStringSmart()} <sprite name=\"CoinSymbolOrange64\">");
        Line("END_GAME_STATS_TICKETS_EARNED", $"{((BigInteger)GameplayData.Stats_TicketsEarned_Get()).ToStringSmart()} <sprite name=\"ThriskTicket\">");
        // The last figure doesn't go through Line, which would end it with a break; the deck's
        // line brings its own break in front.
        sb.Append(Translation.Get("END_GAME_STATS_CHARMS_BOUGHT")).Append(' ').Append(GameplayData.Stats_CharmsBought_Get());
        if (DeckBoxScript.IsEnabled())
            sb.Append("\n<sprite name=\"MemoryCard\"><color=orange>:</color> ").Append(RunModifierScript.TitleGet(card));
        if (promptTime)
            sb.Append("\n\n");

        void Line(string key, string value) => sb.Append(Translation.Get(key)).Append(' ').Append(value).Append('\n');
    }

    /// <summary>Who dies with the key to the door in his hand gets none.</summary>
    private static string Title()
    {
        if (myShowKind == ShowKind.endAlive)
            return Translation.Get("END_GAME_STATS_TITLE_ALIVE");
        if (!GameplayData.IsInVictoryCondition())
            return Translation.Get("END_GAME_STATS_TITLE_DEATH");
        // The suffix counts from 1, so DrawerKey0 gives 1. A victory with any other reward leaves
        // the title empty, but its large line stays.
        return RewardBoxScript.GetRewardKind() is var kind and >= RewardKind.DrawerKey0 and <= RewardKind.DrawerKey3
            ? $"{Translation.Get("END_GAME_STATS_TITLE_DEATH_WIN_DRAWER")}{kind - RewardKind.DrawerKey0 + 1}"
            : "";
    }

    private void ShowHint()
    {
        tooltipText!.GameObject.SetActive(true);
        // A change of input kind runs this again while the hint is up; without the flag the text
        // would be shown anew and might be a different one.
        if (tooltipsTextUpdated)
            return;
        tooltipsTextUpdated = true;
        var isEnding = Data.GameData.GraftApocalypseHasStuff()
            || GameplayData.IsInVictoryCondition() && RewardBoxScript.GetRewardKind() == RewardKind.DoorKey;
        // The first death gives hint 0, the eighth hint 7, and the ninth starts again at 0. Max
        // keeps a count of zero deaths from giving -1.
        tooltipText.ShowText(Translation.Get(isEnding ? "TOOLTIP_ENDING" : $"TOOLTIP_{Math.Max(GameplayMaster.deathsNumSinceStartup - 1, 0) % Hints}"));
    }
}
