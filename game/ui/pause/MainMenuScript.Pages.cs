/*
 * Holds the table of pages and writes the current one onto the lines of the panel. The first call
 * of CountLines or OptionsUpdate builds the options and then the table, once. GoToMenu only notes
 * the page and the line wanted; OptionsUpdate does the writing: it settles the active options,
 * shows or hides lines, fills title and texts and fits the plate. menuIndex and
 * desiredNavigationIndex carry the wish from one to the other.
 */
namespace Quarnvale;

public sealed partial class MainMenuScript
{
    /// <summary>Between the columns and the ends of a line.</summary>
    public const float ColumnMargin = 9;

    /// <summary>
    /// Filled once by InitializeMenuConfigs. Page adds with Add, which throws if an index comes
    /// twice, and OptionsUpdate throws for an index that has no page.
    /// </summary>
    private readonly Dictionary<MenuIndex, MenuConfig> _menuConfigs = [];
    private MenuIndex menuIndex = MenuIndex.mainMenu;

    /// <summary>The line to highlight when the page is written next; -1: none.</summary>
    private int desiredNavigationIndex = -1;

    private bool _didInitializedMenuConfig;

    /// <summary>Only the first call does anything.</summary>
    public void InitializeMenuConfigs()
    {
        // CountLines and OptionsUpdate both come through here, so a second run would add the same
        // pages again and throw.
        if (_didInitializedMenuConfig)
            return;
        _didInitializedMenuConfig = true;
        InitializeOptions();

        // The only page with an undefined parent, as nothing lies above it. Resume stands first,
        // in keeping with INDEX_RESUME.
        Page(MenuIndex.mainMenu, "MENU_TITLE_MAIN", MenuIndex.undefined,
            Always(_resumeOption),
            Always(_restartOption),
            When(_achievementsOption, HasAchievementsLine),
            Always(_settingsOption),
            When(_resetTutorialOption, static () => !IsPhone()),
            Always(_quitGameOption));
        Page(MenuIndex.settings, "MENU_TITLE_SETTINGS", MenuIndex.mainMenu,
            Always(_accessibilityAndRegionSettingsOption),
            Always(_videoAndAudioSettingsOption),
            Always(_gameSettingsOption),
            Always(_inputSettingsOption),
            Always(_deleteDataOption),
            When(_twitchOption, static () => IsComputer() && TwitchMaster.IsTwitchSupported()),
            Always(_backOption));
        Page(MenuIndex.settingsAccessiblity, "MENU_TITLE_SETTINGS_ACCESSIBILITY", MenuIndex.settings,
            Always(_languageOption),
            Always(_textEffectsOption),
            Always(_screenShakeOption),
            Always(_polygonWobbleOption),
            Always(_reducedFlashingOption),
            Always(_backOption));
        Page(MenuIndex.settingsVideoAndAudio, "MENU_TITLE_SETTINGS_VIDEO_AND_AUDIO", MenuIndex.settings,
            When(_fullscreenOption, IsComputer),
            Always(_resolutionOption),
            When(_frameRateOption, IsPhone),
            When(_vSyncOption, IsComputer),
            Always(_sfxVolumeOption),
            Always(_fanVolumeOption),
            Always(_backOption));
        // The tutorial line stands here on phones and on the main page elsewhere. The two
        // conditions are opposites, so it is shown in one of the two places; change them together.
        Page(MenuIndex.settingsGame, "MENU_OPTION_SETTINGS_GAME", MenuIndex.settings,
            Always(_transitionSpeedOption),
            When(_vibrationOption, HasRumble),
            When(_slotMachineSpinZoomOption, IsPhone),
            When(_resetTutorialOption, IsPhone),
            When(_debugMenuOption, static () => Master.IsDebugBuild),
            Always(_backOption));
        Page(MenuIndex.settingsInput, "MENU_OPTION_SETTINGS_INPUT", MenuIndex.settings,
            Always(_cameraSensitivityOption),
            When(_cursorSensitivityOption, HasKeysAndCursor),
            Always(_invertCameraXOption),
            Always(_invertCameraYOption),
            When(_keyboardLayoutOption, HasKeysAndCursor),
            Always(_backOption));
        // No page leads here: its options stand on the two pages above.
        Page(MenuIndex.settingsOthers, "MENU_OPTION_SETTINGS_OTHERS", MenuIndex.settings,
            Always(_transitionSpeedOption),
            When(_vibrationOption, HasRumble),
            Always(_cameraSensitivityOption),
            When(_cursorSensitivityOption, HasKeysAndCursor),
            Always(_invertCameraXOption),
            Always(_invertCameraYOption),
            When(_keyboardLayoutOption, HasKeysAndCursor),
            When(_slotMachineSpinZoomOption, IsPhone),
            Always(_backOption));
    }

    /// <returns>So many as the longest page can have.</returns>
    public int CountLines()
    {
        // Max throws on an empty table, so the pages must exist first. Entries are counted whether
        // their condition holds or not: settingsOthers, with nine, gives the result.
        InitializeMenuConfigs();
        return _menuConfigs.Values.Max(static page => page.OptionEntries.Length);
    }

    /// <summary>
    /// Writes nothing itself: the new page appears with the next OptionsUpdate. The line index
    /// counts active options from 0, not the entries listed for the page.
    /// </summary>
    public void GoToMenu(MenuIndex menu, int desiredNavigationIndexInMenu)
    {
        Sound.Play("SoundMenuSelect");
        menuIndex = menu;
        desiredNavigationIndex = desiredNavigationIndexInMenu;
        lastStep = default;
    }

    /// <summary>Writes the shown page anew.</summary>
    public void OptionsUpdate()
    {
        InitializeMenuConfigs();
        var page = _menuConfigs[menuIndex];
        // Must come before the loops below, which count and read Options: which entries are active
        // depends on platform, build and devices.
        page.UpdateActiveOptions();
        // Goes over all lines and not just the page's options, so that lines left from a longer
        // page are hidden.
        for (var i = 0; i < menuElements.Length; i++)
            ShowLine(i, i < page.Options.Count);
        titleText!.Text = Translation.Get(page.TitleLocaKey);
        for (var i = 0; i < page.Options.Count; i++)
            Write(i, page.Options[i]);
        FitPlate(page.Options.Count);
    }

    /// <summary>Settings stand in two columns, their values between arrows; all other lines in the middle.</summary>
    private void Write(int line, IMenuOption option)
    {
        var text = option.GetText();
        // Only settings are split, at the first colon, plain or full-width. "Volume: 70%" gives
        // "Volume" at the left and "< 70% >" as the value. Without a colon the whole text stays in
        // the middle and the value is empty, so a translation that loses its colon also loses its
        // arrows.
        var end = option.AcceptsDirectionalInput ? text.AsSpan().IndexOfAny(':', '：') : -1;
        optionTexts[line].Alignment = end < 0 ? TextAlignment.Center : TextAlignment.Left;
        optionTexts[line].Margin = new(end < 0 ? 0 : ColumnMargin, 0, 0, 0);
        optionTexts[line].Text = end < 0 ? text : text[..end].TrimEnd();
        valueTexts[line].Text = end < 0 ? "" : $"< {text[(end + 1)..].Trim()} >";
    }

    private void ShowLine(int index, bool isShown)
    {
        var line = menuElements[index];
        if (!isShown)
        {
            // A hidden line also leaves the controller's list, so that it can't be reached there.
            menuController!.elements.Remove(line);
            line.GameObject.SetActive(false);
            return;
        }
        // Keeps a line from being listed twice. Shown lines are the first ones of the panel and
        // come here in rising order, so lines added at the end keep the list in the order of the
        // screen.
        if (!menuController!.elements.Contains(line))
        {
            line.GameObject.SetActive(true);
            menuController.elements.Add(line);
            line.SetMyController(menuController);
        }
        // A visible cursor does its own pointing, so no line is highlighted for it. The wish is
        // then kept, not cleared, and can still be met by a later writing.
        if (index != desiredNavigationIndex || VirtualCursors.IsCursorVisible(PLAYER_INDEX))
            return;
        menuController.HoveredElement = line;
        desiredNavigationIndex = -1;
    }

    /// <summary>As much room below the last line as above the title.</summary>
    private void FitPlate(int lines)
    {
        // Places count downwards as negative numbers. With the title at -20, the last line at -200
        // and 30 high, the room is 20 and the plate becomes 30 + 200 + 20 = 250 high. It needs at
        // least one line; every page has one that is always shown.
        var title = titleText!.GameObject.Rect;
        var last = menuElements[lines - 1].GameObject.Rect;
        var room = -title.AnchoredPosition.Y;
        plate!.SizeDelta = plate.SizeDelta with { Y = last.SizeDelta.Y - last.AnchoredPosition.Y + room };
    }

    private void Page(MenuIndex index, string title, MenuIndex parent, params IMenuConfigOptionEntry[] entries) =>
        _menuConfigs.Add(index, new(title, parent, entries));

    private static MenuConfigOptionEntry Always(IMenuOption? option) => new(option!);

    private static MenuConfigOptionEntryDynamic When(IMenuOption? option, MenuConfigOptionEntryDynamic.ActiveConditionDelegate condition) =>
        new(option!, condition);

    private static bool IsPhone() => PlatformMaster.PlatformIsMobile();

    private static bool IsComputer() => PlatformMaster.PlatformIsComputer();

    /// <summary>
    /// Leaves out iOS alone, so this isn't the opposite of IsPhone: other mobile platforms keep
    /// these lines.
    /// </summary>
    private static bool HasKeysAndCursor() => PlatformMaster.PlatformKindGet() != PlatformMaster.PlatformKind.iOS;

    /// <summary>
    /// The order matters: the button flag is read only once the instance is known to exist.
    /// </summary>
    private static bool HasAchievementsLine() => IsPhone() && MobileMaster.instance.Exists() && MobileMaster.instance.addAchievementsButton;

    /// <summary>
    /// Only phones are asked for a vibrator; elsewhere the line is there without a test.
    /// </summary>
    private static bool HasRumble() => !IsPhone() || Application.Host.HasVibrator;
}
