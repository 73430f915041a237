using System.Text;
using Raylib_cs;
using MouseButton = Quarnvale.Engine.MouseButton;

namespace Quarnvale.Desktop;

/// <summary>Keyboard and mouse of the window, and the gamepads.</summary>
public sealed class DesktopDevices : BufferedDevices, IDisposable
{
    /// <summary>The mouse's leap is told a little after what caused it.</summary>
    private const int FramesToLeap = 4;

    /// <summary>Keys that type no letter, but that a typed text needs.</summary>
    private static readonly (KeyboardKey Key, char Character)[] TypingKeys =
    [
        (KeyboardKey.Backspace, '\b'),
        (KeyboardKey.Enter,     '\r'),
        (KeyboardKey.KpEnter,   '\r'),
        (KeyboardKey.Delete,    '\x7F'),
    ];

    private static readonly (Raylib_cs.MouseButton Theirs, MouseButton Ours)[] MouseMap =
    [
        (Raylib_cs.MouseButton.Left,    MouseButton.Left),
        (Raylib_cs.MouseButton.Right,   MouseButton.Right),
        (Raylib_cs.MouseButton.Middle,  MouseButton.Middle),
        (Raylib_cs.MouseButton.Back,    MouseButton.Back),
        (Raylib_cs.MouseButton.Forward, MouseButton.Forward),
    ];

    private readonly QuickClicks quickClicks = new();
    private readonly ReturningClick returningClick = new();
    private readonly RemotePointer remotePointer = new();
    private readonly RemoteTaps remoteTaps = new();
    private readonly LateClicks lateClicks = new();
    private readonly StringBuilder typed = new();

    /// <summary>Signs of keys that went down in this frame, for the end of what was typed in it.</summary>
    private readonly StringBuilder struck = new();

    /// <summary>Looked for from the second frame on: their start would hold up the first picture.</summary>
    private Gamepads? gamepads;
    private LateClicks.Buttons buttons;
    private bool hasRead;
    private bool knowsPointer;
    private bool wasPointerOver;
    private int framesSinceLeap;

    /// <summary>A remote pointer leads. Not where the mouse stands in for a finger: there it isn't locked, and may leave the window.</summary>
    private bool IsRemote => remotePointer.MayBeAtWork && Raylib.IsWindowFocused() && Raylib.IsCursorHidden();

    public override void Rumble(int gamepad, float slow, float fast)
    {
        if (Has(gamepad))
            gamepads?.Rumble(Gamepads[gamepad].Info.Id, slow, fast);
    }

    public void Dispose()
    {
        gamepads?.Dispose();
        quickClicks.Dispose();
        remotePointer.Dispose();
    }

    protected override void Read(List<Touch> touches)
    {
        ReadKeys();
        ReadMouse();
        ReadTypedText();
        if (hasRead)
            ReadGamepads();
        hasRead = true;
    }

    /// <summary>Every program hears a gamepad, but the player means the one in front.</summary>
    private void ReadGamepads()
    {
        (gamepads ??= new()).CopyTo(Gamepads);
        if (Raylib.IsWindowFocused())
            return;
        foreach (var gamepad in Gamepads)
            gamepad.Rest();
    }

    private void ReadKeys()
    {
        foreach (var (theirs, ours) in KeyMap.Rows)
            Keys.Set((int)ours, Raylib.IsKeyDown(theirs));
        // Also what was let go again before this frame.
        for (var pressed = Raylib.GetKeyPressed(); pressed != 0; pressed = Raylib.GetKeyPressed())
        {
            foreach (var (theirs, ours) in KeyMap.Rows)
                if ((int)theirs == pressed)
                    Keys.Strike((int)ours);
            foreach (var (key, character) in TypingKeys)
                if ((int)key == pressed)
                    struck.Append(character);
        }
    }

    private void ReadMouse()
    {
        var before = buttons;
        buttons = AskForButtons(before.Down | before.Struck);
        ReadPointer(clicks: buttons.Struck != 0 || (buttons.Down & ~before.Down) != 0);
        var told = lateClicks.Pass(buttons, IsRemote && remoteTaps.IsTapping);
        foreach (var (_, button) in MouseMap)
        {
            MouseButtons.Set((int)button, (told.Down & Bit(button)) != 0);
            if ((told.Struck & Bit(button)) != 0)
                MouseButtons.Strike((int)button);
        }
    }

    private LateClicks.Buttons AskForButtons(int before)
    {
        quickClicks.Refresh();
        var isOurs = returningClick.IsOver(Raylib.IsWindowFocused(), Array.Exists(MouseMap, static button => Raylib.IsMouseButtonDown(button.Theirs)));
        var (down, struck) = (0, 0);
        foreach (var (theirs, ours) in MouseMap)
        {
            var isDown = isOurs && Raylib.IsMouseButtonDown(theirs);
            if (isDown)
                down |= Bit(ours);
            if (quickClicks.WasMissed(ours, isDown, (before & Bit(ours)) != 0, isOurs && Raylib.IsCursorOnScreen()))
                struck |= Bit(ours);
        }
        return new(down, struck);
    }

    private static int Bit(MouseButton button) => 1 << (int)button;

    private void ReadPointer(bool clicks)
    {
        PointerPosition = FromBelow(Raylib.GetMousePosition());
        // The first movement that is told leads from the window's corner to wherever the mouse is. A window that changes its size
        // takes the mouse along. And coming back from another window, even from a notice that lay over the hidden pointer, it is told
        // where the system has it, however far it has turned the view since.
        var isPointerOver = Raylib.IsCursorOnScreen();
        var leaps = Raylib.IsWindowResized() || !Raylib.IsWindowFocused() || (isPointerOver && !wasPointerOver);
        framesSinceLeap = leaps ? 0 : framesSinceLeap + 1;
        wasPointerOver = isPointerOver;
        var movement = Raylib.GetMouseDelta();
        remotePointer.Refresh(movement, framesSinceLeap <= FramesToLeap);
        if (IsRemote)
            movement = FollowRemotePointer(clicks);
        if (knowsPointer && framesSinceLeap > FramesToLeap)
            PointerMovement = new Vector2(movement.X, -movement.Y) * PointerUnitsPerPixel;
        knowsPointer |= movement != default;
        var wheel = Raylib.GetMouseWheelMoveV();
        Scroll = new(-wheel.X, wheel.Y);
    }

    /// <returns>How far it turns the view, in pixels.</returns>
    private Vector2 FollowRemotePointer(bool clicks)
    {
        var place = remotePointer.PlaceOnScreen - Raylib.GetWindowPosition();
        var turn = remoteTaps.Follow(place, remotePointer.Way, remotePointer.Turn, clicks, Tick.TimeUnscaled);
        if (!remotePointer.IsAtWork)
            return default;
        if (remotePointer.IsAimed)
            (RemotePointerPosition, RemotePointerTaps) = (FromBelow(remoteTaps.Place), remoteTaps.IsTapping);
        knowsPointer = true;
        // The window adds up what it is told. Places make a sum in which movements would soon be lost.
        Raylib.SetMousePosition(0, 0);
        turn += remotePointer.GoOn(place, new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()), Tick.TimeUnscaled);
        return remoteTaps.IsTapping ? default : turn;
    }

    private static Vector2 FromBelow(Vector2 place) => new(place.X, Raylib.GetScreenHeight() - place.Y);

    private void ReadTypedText()
    {
        for (var letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            if (Rune.IsValid(letter))
                typed.Append(new Rune(letter).ToString());
        foreach (var (key, character) in TypingKeys)
            if (Raylib.IsKeyPressedRepeat(key))
                typed.Append(character);
        typed.Append(struck);
        struck.Clear();
        if (typed.Length == 0)
            return;
        TypedText = typed.ToString();
        typed.Clear();
    }
}
