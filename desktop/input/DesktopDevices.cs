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
    private readonly StringBuilder typed = new();

    /// <summary>Signs of keys that went down in this frame, for the end of what was typed in it.</summary>
    private readonly StringBuilder struck = new();

    /// <summary>Looked for from the second frame on: their start would hold up the first picture.</summary>
    private Gamepads? gamepads;
    private bool hasRead;
    private bool knowsPointer;
    private bool wasPointerOver;
    private int framesSinceLeap;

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
        ReadMouseButtons();
        ReadPointer();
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

    private void ReadMouseButtons()
    {
        quickClicks.Refresh();
        var isOurs = returningClick.IsOver(Raylib.IsWindowFocused(), Array.Exists(MouseMap, static button => Raylib.IsMouseButtonDown(button.Theirs)));
        foreach (var (theirs, ours) in MouseMap)
        {
            MouseButtons.Set((int)ours, isOurs && Raylib.IsMouseButtonDown(theirs));
            if (quickClicks.WasMissed(ours, IsDown(ours), WasDown(ours), isOurs && Raylib.IsCursorOnScreen()))
                MouseButtons.Strike((int)ours);
        }
    }

    private void ReadPointer()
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
        // Where the mouse stands in for a finger, it isn't locked and may leave the window.
        if (remotePointer.IsAtWork && Raylib.IsWindowFocused() && Raylib.IsCursorHidden())
        {
            var place = remotePointer.Place - Raylib.GetWindowPosition();
            movement = remotePointer.Movement
                + remotePointer.GoOn(place, new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()), Tick.TimeUnscaled);
            if (remotePointer.IsAimed)
                PointerHeld = FromBelow(place);
            // The window adds up what it is told. Places make a sum in which movements would soon be lost.
            Raylib.SetMousePosition(0, 0);
        }
        if (knowsPointer && framesSinceLeap > FramesToLeap)
            PointerMovement = new Vector2(movement.X, -movement.Y) * PointerUnitsPerPixel;
        knowsPointer |= movement != default;
        var wheel = Raylib.GetMouseWheelMoveV();
        Scroll = new(-wheel.X, wheel.Y);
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
