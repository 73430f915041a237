using static Quarnvale.Controls;

namespace Quarnvale;

/// <remarks>What the player's pointer, keys and buttons do while the menu is open.</remarks>
public sealed partial class MainMenuScript
{
    private const float StepThreshold = 0.75f;

    /// <summary>At least so far from the panel's middle, as a part of the picture's width, a finger means what lies beside it.</summary>
    private const float PanelHalfWidthForFingers = 0.3f;

    private const float BesideArrow = 18;

    /// <summary>Of the picture's width: hands tremble, and fingers are wide.</summary>
    private const float SamePlace = 0.02f;

    private float leftRightAxisPrevious;
    private bool rightNavigationPress, leftNavigationPress;

    /// <summary>Of a setting by pointer: which line, where, and which way.</summary>
    private (int Line, float Pointer, bool IsBack) lastStep;

    /// <summary>Nothing lies over the menu, and it isn't busy itself.</summary>
    /// <param name="includeDelay">Nor has it opened just now.</param>
    public bool CanMenuPerform(bool includeDelay) =>
        _isEnabled
        && !(includeDelay && inputDelay > 0)
        && eraseRoutine is not { IsRunning: true }
        && !ScreenMenuScript.IsEnabled()
        && !DialogueScript.IsEnabled()
        && !MobileDebugMenu.IsOpenInstance;

    /// <summary>A step to the side counts once, until the stick or key has been at rest again.</summary>
    public void LeftRightNavigationUpdate()
    {
        var axis = ActionAxisPair_GetValue(player, InputAction.menuMoveRight, InputAction.menuMoveLeft);
        if (Math.Abs(axis) < StepThreshold)
            axis = 0;
        var wasAtRest = leftRightAxisPrevious == 0;
        leftRightAxisPrevious = axis;
        rightNavigationPress = wasAtRest && axis > StepThreshold;
        leftNavigationPress = wasAtRest && axis < -StepThreshold;
    }

    public bool LeftRightNavigationHasBeenPressed() => leftNavigationPress || rightNavigationPress;

    /// <summary>Called by the lines.</summary>
    public void Select(int selectionIndex) => Select(menuIndex, selectionIndex);

    public void Select(MenuIndex menu, int selectionIndex)
    {
        InitializeMenuConfigs();
        if (!CanMenuPerform(includeDelay: true))
            return;
        var page = _menuConfigs[menu];
        if (selectionIndex >= page.Options.Count)
            return;
        desiredNavigationIndex = -1;
        page.LastActiveIndex = selectionIndex;
        var isRightClick = MouseButton_PressedGet(player, MouseElement.RightButton);
        var isStep = LeftRightNavigationHasBeenPressed() || isRightClick;
        var isBack = leftNavigationPress || isRightClick || IsArrowBackPointedAt(selectionIndex);
        var option = page.Options[selectionIndex];
        if (!isStep || option.AcceptsDirectionalInput)
            option.Activate(isBack ? -1 : 1, saveSettingsWhenClosing: true);
        OptionsUpdate();
    }

    public void GoBack()
    {
        if (menuIndex == MenuIndex.mainMenu)
        {
            _resumeOption!.Activate(1, saveSettingsWhenClosing: true);
            return;
        }
        Sound.Play("SoundMenuBack");
        menuIndex = _menuConfigs[menuIndex].ParentMenu;
        desiredNavigationIndex = _menuConfigs[menuIndex].LastActiveIndex;
    }

    /// <summary>A step belongs to its frame: a line that is selected in the next one isn't stepped.</summary>
    protected override void LateUpdate() => leftNavigationPress = rightNavigationPress = false;

    private void ReadInput()
    {
        Highlight();
        LeftRightNavigationUpdate();
        if (LeftRightNavigationHasBeenPressed() && menuController!.HoveredElement.Exists())
            menuController.HoveredElement.onSelectCallback?.Invoke();

        // A phone's back key arrives as Escape. On a computer Escape just goes back.
        if (menuIndex == MenuIndex.mainMenu && PlatformMaster.PlatformIsMobile() && KeyboardButton_PressedGet(player, KeyboardElement.Esc))
        {
            Log.Message("Android: back button pressed -> Quit application");
            _quitGameOption!.Activate(1, saveSettingsWhenClosing: true);
        }
        else if (IsClickBesidePanel())
        {
            _resumeOption!.Activate(1, saveSettingsWhenClosing: true);
        }
        else if (ActionButton_PressedGet(player, InputAction.menuBack))
        {
            GoBack();
            OptionsUpdate();
        }
        else if (ActionButton_PressedGet(player, InputAction.menuPause))
        {
            // The button of a gamepad that opened the menu. Escape, which did too, has gone back one page above.
            _resumeOption!.Activate(1, saveSettingsWhenClosing: true);
        }
    }

    private void Highlight()
    {
        var line = HighlightedLine();
        for (var i = 0; i < optionTexts.Length; i++)
            optionTexts[i].Color = valueTexts[i].Color = i == line ? Highlighted : Color.White;
        if (line >= 0)
            lineLight!.GameObject.Rect.AnchoredPosition = menuElements[line].GameObject.Rect.AnchoredPosition;
    }

    /// <returns>-1 when there is none.</returns>
    private int HighlightedLine() => DiegeticMenuController.ActiveMenu.Exists() && DiegeticMenuController.ActiveMenu.HoveredElement is { } hovered
        ? Array.IndexOf(menuElements, hovered)
        : -1;

    /// <summary>
    /// The left half of what a setting is set to, and a little beside it. Its arrows move with every new value, so whoever clicks
    /// on where he did before goes on the same way.
    /// </summary>
    private bool IsArrowBackPointedAt(int line)
    {
        var value = valueTexts[line];
        if (value.Text.Length == 0 || player!.lastInputKindUsed != InputKind.Mouse)
            return false;
        var pointer = VirtualCursors.CursorPositionPictureGet(PLAYER_INDEX).X;
        if (lastStep.Line != line || Math.Abs(lastStep.Pointer - pointer) > SamePlace)
        {
            var rect = menuElements[line].GameObject.Rect;
            var right = rect.Size.X / 2 - ColumnMargin;
            var width = value.PreferredWidth - ColumnMargin;
            lastStep = (line, pointer, pointer > PictureX(rect, right - width - BesideArrow) && pointer < PictureX(rect, right - width / 2));
        }
        return lastStep.IsBack;
    }

    private bool IsClickBesidePanel()
    {
        if (player!.lastInputKindUsed != InputKind.Mouse || menuController!.HoveredElement.Exists() || !IsChoosing(PLAYER_INDEX))
            return false;
        var (left, right) = (PictureX(plate!, -plate!.Size.X / 2), PictureX(plate, plate.Size.X / 2));
        var halfWidth = Math.Max((right - left) / 2, MobileMaster.IsFingerUsed ? PanelHalfWidthForFingers : 0);
        return Math.Abs(VirtualCursors.CursorPositionPictureGet(PLAYER_INDEX).X - (left + right) / 2) > halfWidth;
    }

    /// <summary>From 0 at the picture's left edge to 1.</summary>
    private float PictureX(RectTransform thing, float x) => myCamera!.WorldToViewport(thing.Point(new(x, 0, 0))).X;
}
