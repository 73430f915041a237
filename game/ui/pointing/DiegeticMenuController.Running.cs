using static Quarnvale.Controls;

namespace Quarnvale;

/// <remarks>What the menu on top does with the player's pointer, keys and buttons.</remarks>
public sealed partial class DiegeticMenuController
{
    private const float DelayAfterBlock = 0.5f;
    private const float StepThreshold = 0.35f;

    /// <summary>Seconds. Who taps on and on at one place is faster than the second.</summary>
    private const double TimeToSee = 0.3, TimeToThink = 2.5;

    /// <summary>Of the picture. Taps that mean the same lie closer together.</summary>
    private const float WayToOtherTap = 0.05f;

    private bool _isRunning;
    private double runsSince, pointsSince, clickedAt;
    private Vector2 tapsAt;
    private Vector2 axisRawPrevious;

    protected override int UpdateOrder => FrameOrder.Menus;

    /// <summary>Who taps in the room has pointed at nothing before. Where a click pays, the first tap only shows for what.</summary>
    private bool OnlyShows => AimCrossScript.GoesToTaps && AimCrossScript.IsEnabled() && _hoveredElement is { TakesMoney: true }
        && (Tick.PassedTime - pointsSince < TimeToSee
            || (!VirtualCursors.CursorIsAimed(PLAYER_INDEX) && Tick.PassedTime - clickedAt < TimeToThink));

    private bool IsBlocked => OnCanRun is not null && !OnCanRun() || !IsCurrentMenu() || _navigationDisabledReasons.Count > 0;

    /// <summary>The menu reacts in this frame.</summary>
    public bool IsRunning() => _isRunning;

    /// <summary>Seconds since it last began to react.</summary>
    public double RunsFor() => Tick.PassedTime - runsSince;

    protected override void Update()
    {
        var ranBefore = _isRunning;
        runningDelay -= Tick.Time;
        if (IsBlocked)
        {
            runningDelay = DelayAfterBlock;
            // Whoever opens the menu while walking still pushes the stick. What is pushed from then on is meant for the menu.
            ReadStep();
        }
        _isRunning = runningDelay <= 0;
        if (!_isRunning)
            return;
        // The elements have dropped the pointer while the menu rested, and a frame without a hovered one ends what depends on it.
        if (!ranBefore)
        {
            runsSince = clickedAt = Tick.PassedTime;
            foreach (var element in elements)
                if (element.Exists())
                    element.RefreshPointer();
            // In the room nothing is chosen but by pointing; in what opens there, whoever doesn't point sees at once where they are.
            if (!isMainMenu && !_hoveredElement.Exists())
                _hoveredElement = PickAStartingElement();
        }

        var step = ReadStep();
        var buttons = ReadButtons();
        if (elements.Count > 0)
            Choose(step, buttons);
        UpdateCursor();
        if (buttons.Back && goBackWithButton)
            Back();
        OnRunning?.Invoke();
    }

    /// <summary>A held direction counts once, when it is pushed far enough.</summary>
    private (int X, int Y) ReadStep()
    {
        var axis = new Vector2(
            ActionAxisPair_GetValue(PLAYER_INDEX, InputAction.menuMoveRight, InputAction.menuMoveLeft),
            ActionAxisPair_GetValue(PLAYER_INDEX, InputAction.menuMoveUp, InputAction.menuMoveDown));
        var step = (Crossed(axis.X, axisRawPrevious.X), Crossed(axis.Y, axisRawPrevious.Y));
        axisRawPrevious = axis;
        return step;

        static int Crossed(float now, float before) =>
            now > StepThreshold && before <= StepThreshold ? 1 : now < -StepThreshold && before >= -StepThreshold ? -1 : 0;
    }

    private Buttons ReadButtons()
    {
        var interact = allowInteractAction
            && (MobileMaster.IsFingerUsed ? ActionButton_ReleasedGet(PLAYER_INDEX, InputAction.interact) : IsPressed(InputAction.interact));
        var left = MobileMaster.IsFingerUsed ? MouseButton_ReleasedGet(PLAYER_INDEX, MouseElement.LeftButton) : MouseButton_PressedGet(PLAYER_INDEX, MouseElement.LeftButton);
        var right = rightMouseCanSelect && MouseButton_PressedGet(PLAYER_INDEX, MouseElement.RightButton);
        var select = IsPressed(InputAction.menuSelect) || interact || right;
        return new(
            Select: select,
            SelectWithoutMouse: select && !left && !right,
            Click: interact || right || (left && select),
            Back: IsPressed(InputAction.menuBack));
    }

    private void Choose((int X, int Y) step, Buttons buttons)
    {
        var direct = FindDirect();
        if (direct is not null)
            _hoveredElement = direct;
        // Who comes back in the middle of a round sees no cursor, but a lever that asks for a click. A tap knows its place without one.
        // Where nothing is highlighted, only the view that turns after a fast mouse has hidden the cursor, and the click is for what lies there.
        // The key that stays highlighted while the lever pulls itself asks for nothing.
        var isForHighlighted = isSlotMenu && buttons.Click && VirtualCursors.CursorHasAppeared(PLAYER_INDEX) && !Input.Devices.RemotePointerTaps
            && _hoveredElement.Exists()
            && !(SlotMachineScript.instance is { autoSpin: true } machine && _hoveredElement == machine.autoSpinElement);
        if (PointerIsUsed && !isForHighlighted)
            ChooseByPointer(direct, buttons);
        else if (allowButtonsNavigation)
            ChooseByButtons(direct, step, buttons);
    }

    /// <summary>The element whose own action was pressed.</summary>
    private DiegeticMenuElement? FindDirect()
    {
        if (ConsolePrompt.ConsoleIsEnabled())
            return null;
        foreach (var element in elements)
            if (element.Exists() && element.directAction != InputAction._UNDEFINED && IsPressed(element.directAction))
                return element;
        return null;
    }

    private void ChooseByPointer(DiegeticMenuElement? direct, Buttons buttons)
    {
        var isOtherTap = IsOtherTap();
        if (direct is null && FindPointedAt() is var found && (found != _hoveredElement || (isOtherTap && found is { SellsCharm: true })))
            (_hoveredElement, pointsSince) = (found, Tick.PassedTime);
        var isForSomething = buttons.Click && !OnlyShows;
        if (buttons.Click)
            clickedAt = Tick.PassedTime;
        if (direct is null && !isForSomething || !CanSelectNow())
            return;
        if (_hoveredElement.Exists())
            SelectHovered();
        else if (goBackIfClickNothing)
            Back();
    }

    private bool IsOtherTap()
    {
        if (!AimCrossScript.GoesToTaps)
            return false;
        var before = tapsAt;
        tapsAt = AimCrossScript.Place;
        return Vector2.Distance(before, tapsAt) > WayToOtherTap;
    }

    private DiegeticMenuElement? FindPointedAt()
    {
        foreach (var element in elements)
            if (element.Exists() && element.IsMouseOnMe())
                return element;
        return null;
    }

    /// <summary>On phones a finger that dragged or rested selects nothing, except in the pause menu.</summary>
    private bool CanSelectNow() =>
        !PlatformMaster.PlatformIsMobile() || isMainMenuMenu
        || (MobileMaster.instance.Exists() && MobileMaster.instance.CanSelectElementOnRelease());

    private void ChooseByButtons(DiegeticMenuElement? direct, (int X, int Y) step, Buttons buttons)
    {
        // The first step or press only shows where the player is.
        if (!_hoveredElement.Exists())
        {
            if (step != (0, 0) || buttons.SelectWithoutMouse)
                _hoveredElement = PickAStartingElement();
            return;
        }
        if (direct is null)
        {
            if (step.Y != 0)
                Follow(step.Y > 0 ? _hoveredElement.up : _hoveredElement.down);
            if (step.X != 0)
                Follow(step.X > 0 ? _hoveredElement.right : _hoveredElement.left);
        }
        if (buttons.Select || direct is not null)
            SelectHovered();
    }

    private void Follow(DiegeticMenuElement? link)
    {
        if (link.Exists() && link.GameObject.ActiveInHierarchy)
            _hoveredElement = link;
    }

    private void SelectHovered()
    {
        _hoveredElement!.Select(this);
        onSelect?.Invoke();
    }

    private void UpdateCursor()
    {
        var current = VirtualCursors.CursorGet(PLAYER_INDEX)?.Name;
        if (_hoveredElement.Exists() && _hoveredElement.cursorAnim is { } wanted)
        {
            if (current != wanted.Name)
                VirtualCursors.CursorSet(PLAYER_INDEX, wanted.Name);
        }
        else if (current != VirtualCursors.CursorGetDeafault(PLAYER_INDEX)?.Name)
        {
            VirtualCursors.CursorSetDefault(PLAYER_INDEX);
        }
    }

    /// <summary>What was pressed in this frame; with a finger, what was released.</summary>
    private readonly record struct Buttons(bool Select, bool SelectWithoutMouse, bool Click, bool Back);
}
