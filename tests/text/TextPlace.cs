/*
 * Lists which texts the screens write into which labels, so that TextFitTests can try them without
 * playing to each screen. The test looks up a label by the end of its path, sets its size to Room
 * if there is one, and puts each text that Holds accepts into Around. Around therefore carries a
 * long value beside the text, as in "{0}100% >.". One label may have several entries with
 * different surroundings, and each is measured by itself. A text that matches no entry is measured
 * only if a label already shows it when the scene has started.
 */
using System.IO.Enumeration;

namespace Quarnvale.Tests;

/// <summary>A label, and which texts it can hold.</summary>
/// <param name="Label">The end of its path.</param>
/// <param name="Keys">Keys of texts, or their beginnings with a star.</param>
internal sealed record TextPlace(string Label, params string[] Keys)
{
    /// <summary>What the screen writes round the text, which stands here as "{0}".</summary>
    internal string Around { get; init; } = "{0}";

    /// <summary>In the label's own units, where it has no rectangle or one that grows with the text.</summary>
    internal Vector2? Room { get; init; }

    /// <summary>What each screen writes into its labels. Texts that the room shows from the start needn't stand here.</summary>
    internal static readonly TextPlace[] All =
    [
        new("Intro/Languages/Title", "SCREEN_MENU_TITLE_PICK_A_LANGUAGE"),
        new("Intro/Pop-up/Title", "INTRO_TEXT_SEIZURE_WARNING_TITLE", "POP_UP_TITLE_WARNING", "INTRO_POPUP_*_TITLE"),
        new("Intro/Pop-up/Text", "INTRO_TEXT_SEIZURE_WARNING", "INTRO_POPUP_*_DESCR*"),
        new("Intro/Pop-up/Prompt", "UI_PROMPT_CONTINUE"),
        new("Intro/Pop-up/Yes", "MENU_OPTION_YES", "MENU_OPTION_NO"),
        new("Intro/Autosave Warning/Text", "INTRO_TEXT_SAVE_ICON_WARNING_EXPLANATION"),

        new("Pause Menu/Panel/Title", "MENU_TITLE_*", "MENU_OPTION_SETTINGS_GAME", "MENU_OPTION_SETTINGS_INPUT"),
        new("Pause Menu/Panel/Line 0", "MENU_OPTION_RESUME", "MENU_OPTION_RESTART", "MENU_OPTION_RESET_TUTORIAL", "MENU_OPTION_QUIT",
            "MENU_OPTION_BACK", "MENU_OPTION_SETTINGS_VIDEO_AND_AUDIO", "MENU_OPTION_SETTINGS_GAME", "MENU_OPTION_SETTINGS_INPUT",
            "MENU_OPTION_SETTINGS_OTHERS_DELETE_DATA", "MENU_OPTION_SETTINGS_TWITCH_MODE_*"),
        new("Pause Menu/Panel/Line 0", "MENU_OPTION_ACHIEVEMENTS", "MENU_OPTION_SIGNIN", "MENU_OPTION_SETTINGS",
            "MENU_OPTION_SETTINGS_ACCESSIBILITY_AND_REGION") { Around = "{0}@" },
        // Name and value stand at the two ends of a line.
        new("Pause Menu/Panel/Line 0", "MENU_OPTION_SETTINGS_*_ON", "MENU_OPTION_SETTINGS_*_OFF", "MENU_OPTION_SETTINGS_VIDEO_RESOLUTION_*",
            "MENU_OPTION_KEYBOARD_*") { Around = "{0} >." },
        new("Pause Menu/Panel/Line 0", "MENU_OPTION_SETTINGS_VIDEO_FPS_OPTION", "MENU_OPTION_SETTINGS_*VOLUME",
            "MENU_OPTION_SETTINGS_*_SPEED", "MENU_OPTION_SETTINGS_*SENSITIVITY_ANY") { Around = "{0}100% >." },

        new("Dialogue/Dialogue Holder/Line", "DIALOGUE_*", "DIALUGUE_*", "CARD_ALT_INTRO_DIALOGUE_*"),
        new("Dialogue Holder/Yes/Word", "MENU_OPTION_YES", "MENU_OPTION_NO"),
        new("Loading Notifications/Holder/Text", "LOADING_NOTIFICATION_*") { Room = new(500, 96) },
        new("Memo/Holder/Plate/Text", "MEMO_TEXT_*") { Room = new(900, 72) },
        new("Playtest Survey/Holder/Text", "SURVEY_MEMO"),
        new("Quick Restart/Holder/Text", "MENU_OPTION_RESTART"),
        new("Prompt Line/Holder/Text", "SCREEN_PROMPT_*") { Room = new(800, 48) },
        new("Pop-up Menu/Holder/Hider/Shifter/Title", "SCREEN_MENU_TITLE_*", "SCREEN_MENU_WC_TITLE",
            "SCREEN_MENU_CARD_DIFFICULTY_TITLE") { Room = new(800, 24) },
        new("Pop-up Menu/Holder/Hider/Shifter/Option 0", "SCREEN_MENU_OPTION_*", "SCREEN_MENU_WC_*",
            "SCREEN_MENU_CARD_OPTION_*") { Room = new(800, 24) },
        new("HUD/Holder/Title/Prompt", "MENU_OPTION_START_PROMPT"),
        new("Save Icon/Shifter/Holder/Warning", "UI_SAVE_*"),

        new("Phone Call/Holder/Talk/Phone Dialogue Text", "PHONE_QUESTION_*", "PHONE_PICKING_*", "ABILITY_REPLY_*"),
        new("Cards/Choice Capsule (0)/Title Text", "ABILITY_NAME_*"),
        new("Cards/Choice Capsule (0)/Descr Text", "ABILITY_DESCR_*"),
        new("Talk/Back Capsule/Title Text", "PHONE_BACK_PROMPT"),
        new("Talk/Reroll Capsule/Title Text", "PHONE_REROLL_PROMPT"),
        new("Toy Phone Pages/Holder/Pages/Explanation", "TOY_PHONE_EXPLANATION_1"),
        new("Toy Phone Pages/Holder/Pages/Back/Title Text", "TOY_PHONE_BUTTON_*"),
        new("Toy Phone/Toy/Glass/Label", "TOY_PHONE_LABEL"),

        new("Bill/Holder/Texts/Panel/Statistics", "END_GAME_STATS_TITLE_ALIVE", "END_GAME_STATS_TITLE_DEATH")
            { Around = "<size=200%>{0}</size>" },
        new("Bill/Holder/Texts/Panel/Statistics", "END_GAME_STATS_TITLE_DEATH_WIN_DRAWER") { Around = "<size=200%>{0}4</size>" },
        new("Bill/Holder/Texts/Panel/Statistics", "END_GAME_STATS_SEEDED_RUN") { Around = "( {0} )" },
        new("Bill/Holder/Texts/Panel/Statistics", "END_GAME_STATS_TIME_PLAYED", "END_GAME_STATS_DEADLINES_COMPLETED",
            "END_GAME_STATS_SPINS_DONE", "END_GAME_STATS_CHARMS_BOUGHT") { Around = "{0} 1234" },
        new("Bill/Holder/Texts/Panel/Statistics", "END_GAME_STATS_COINS_EARNED", "END_GAME_STATS_TICKETS_EARNED")
            { Around = "{0} 1,234,567 $" },
        new("Bill/Holder/Texts/Panel/Statistics", "CARD_TITLE_*") { Around = "<sprite name=\"MemoryCard\">: {0}" },
        new("Bill/Holder/Texts/Panel/Hint", "TOOLTIP_*"),
        new("Bill/Holder/Texts/Panel/Prompt", "END_GAME_STATS_PROMPT") { Around = "@ {0}" },
        new("Bill/Holder/Texts/Panel/Charms Title", "END_GAME_STATS_TITLE_CHARMS", "END_GAME_STATS_TITLE_PHONE"),
        new("Bill/Holder/Texts/Panel/No Charms", "END_GAME_STATS_NO_CHARMS", "END_GAME_STATS_NO_PHONE_ABILITIES"),

        new("Cards Inspector/Holder/Panel/Texts/Title", "CARD_TITLE_*", "CARDS_INSPECTOR_TITLE_*"),
        new("Cards Inspector/Holder/Panel/Texts/Description", "CARD_DESCRIPTION_*", "CARDS_INSPECTOR_DESCRIPTION_*"),
        new("Behind Leaderboards/Txt Instruction", "DECKBOX_INSTRUCTIONS_*"),
        new("Behind Leaderboards/Text Completed Cards", "CARDS_CLEARED", "CARDS_HOLO_OBTAINED") { Around = "{0} 27/27" },
        new("Behind Leaderboards/Text Leaderboards", "VARIOUS_LEADERBOARD_PROMPT") { Around = "{0} <size=150%>@</size>" },
        new("Behind Leaderboards/Action Button/Title Text", "DECKBOX_BUTTON_*"),

        new("Leaderboards/Holder/Title", "VARIOUS_LEADERBOARD_TITLE_*"),
        new("Leaderboards/Holder/Description", "VARIOUS_LEADERBOARD_DESCR_*"),
        new("Leaderboards/Holder/Tab 0 Text", "VARIOUS_LEADERBOARD_LABEL_*") { Around = "@ {0}" },
        new("Leaderboards/Holder/Syncing", "VARIOUS_LEADERBOARDS_SYNCING"),
        new("Leaderboards/Holder/Prompts", "VARIOUS_LEADERBOARD_PROMPT_SEE_OTHERS") { Around = "{0}@ @   @" },

        new("Magazine/Holder/Page/Waver/Advert/Shifter/Picture/Caption", "VARIOUS_MAGAZINE_MOSS_LANTERN_PROMPT_DESKTOP",
            "VARIOUS_MAGAZINE_PLAY_MOBILE_VERSION", "VARIOUS_MAGAZINE_RATE_US"),
        new("Magazine/Holder/Page/Waver/Title", "VARIOUS_MAGAZINE_CREDITS_TITLE"),
        new("Report/Holder/Picture/Heading", "VARIOUS_GRAFT_ENDING_PC_TEXT_TOP"),
        new("Report/Holder/Picture/Text", "VARIOUS_GRAFT_ENDING_PC_TEXT"),
        new("Seed Menu/Holder/Title", "MENU_SEED_INPUT_TITLE"),
        new("Seed Menu/Holder/Description", "MENU_SEED_INPUT_DESCRIPTION"),
        new("Seed Menu/Holder/OK/Title Text", "MENU_SEED_INPUT_OK_BUTTON", "MENU_OPTION_BACK"),
        new("Stream Poll/Holder/Plate/Text", "TWITCH_UI_*", "TWITCH_RESULT"),

        new("Charm Stage/Canvas/Label", "POWERUP_KEYWORD_TRIGGER") { Around = "{0} X13" },
        // It has two sizes of letters for two lengths, and shrinks only what is longer still.
        new("Front/Score Text", "SLOT_COMBO_TEXT_AGAIN", "SLOT_COMBO_TEXT_JACKPOT*")
            { Around = "<size=0.267>{0}</size>", Room = new(2.9f, 0.27f) },
        new("No More Spins/Text", "SLOT_MAIN_NO_MORE_SPINS"),
        new("Spin Win/Text", "SLOT_MAIN_TOTAL_SPIN_WIN"),

        new("ATM/Glass/Rounds Left", "ATM_ROUND_LEFT", "ATM_ROUNDS_LEFT") { Around = "@ {0} @" },
        new("ATM/Glass/Labels", "ATM_DEBT", "ATM_DEPOSIT_LABEL", "ATM_INTEREST_LABEL"),
        new("Deadline Monitor/Glass/Deadline", "DEADLINE_MONITOR_TEXT") { Around = "{0}12 @ +25%" },
        new("Bonus Monitor/Glass/Title", "DEADLINE_REWARD_SCREEN_TITLE"),
        new("Store/Glass/Price", "STORE_TEXT_EMPTY", "STORE_TEXT_FREE"),

        new("Surgery Machine/Glass/Idle/Title", "SURGERY_MACHINE_IDLE_TEXT", "SURGERY_MACHINE_SURGERY_IN_PROGRESS"),
        new("Surgery Machine/Glass/Screen/Texts/Explanation", "SURGERY_MACHINE_GRAFT_DESCR"),
        new("Surgery Machine/Glass/Screen/Texts/Label (0)", "SURGERY_MACHINE_LABEL_MATERIALS"),
        new("Surgery Machine/Glass/Screen/Texts/Ingredient (0)", "SURGERY_MACHINE_ANY_MATERIAL", "POWERUP_NAME_*"),
        new("Surgery Machine/Glass/Screen/Texts/Name", "POWERUP_GRAFT_NAME_*"),
        new("Surgery Machine/Glass/Screen/Texts/Description", "SURGERY_MACHINE_NAME_LOCKED"),
        new("Surgery Machine/Glass/Screen/Texts/Graft Button Text", "SURGERY_MACHINE_PROMPT_*") { Around = "{0} +200€" },

        new("Terminal/Glass/Advert/Text", "TERMINAL_OFFER_NOTIFICATION_TEXT"),
        new("Terminal/Glass/Prize/Title", "TERMINAL_NOTIFICATION_TITLE_CONGRATULATIONS"),
        new("Terminal/Glass/Offer/Title", "TERMINAL_OFFER_TEXT"),
        new("Terminal/Glass/Collection/Pages/Collection Title Text", "TERMINAL_COLLECTION_TITLE") { Around = "{0} (201/201)" },
        new("Terminal/Glass/Collection/Chosen Charm/Title Text", "POWERUP_NAME_*", "POWERUP_GRAFT_NAME_*"),
        new("Terminal/Glass/Collection/Chosen Charm/State Text", "TERMINAL_POWERUP_STATE_*"),
        new("Terminal/Glass/Collection/Chosen Charm/Unlock Infos Text", "POWERUP_UNLOCK_*"),
        new("Terminal/Glass/Collection/Chosen Charm/Foot/Buy Text", "TEXT_PROMPT_*"),
        new("Terminal/Glass/Collection/Notes/Offer Text", "TEXT_BUY_ANNOYING_PROMPT", "TEXT_BANNED_PROMPT"),
    ];

    /// <summary>
    /// The pattern has to cover the whole key, and capitals count. A star stands for any run of
    /// characters, even none: "INTRO_POPUP_*_TITLE" takes INTRO_POPUP_A_TITLE but not
    /// INTRO_POPUP_A_TITLE_B, and "INTRO_POPUP_*_DESCR*" also takes keys that go on after DESCR.
    /// Without a star only the very same key fits, so "TWITCH_RESULT" takes nothing longer. A key
    /// may fit several places and is then tried in each of them, as MENU_OPTION_BACK is in the
    /// pause menu and on the OK button of the seed menu.
    /// </summary>
    internal bool Holds(string key) => Keys.Any(pattern => FileSystemName.MatchesSimpleExpression(pattern, key, ignoreCase: false));
}
