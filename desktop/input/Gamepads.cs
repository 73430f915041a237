/*
 * Polls the gamepads on a background thread and hands their state to the game when it asks. Run
 * starts SDL and then repeats a short round: update, take in what was plugged in or out, read the
 * buttons of each Pad, and pass on rumble. CopyTo and Rumble come from the game's side and meet
 * that thread only under gate, which guards the list of pads and what changes inside them. Presses
 * are gathered between two copies, while sticks and triggers are asked for during the copy itself.
 * Dispose ends the loop and waits until the handles are closed; CopyTo must not be called after
 * it.
 */
using SDL;
using static SDL.SDL3;

namespace Quarnvale.Desktop;

/// <summary>
/// The plugged-in gamepads. All of SDL lives on one thread of its own, so neither its start nor a new gamepad holds up a
/// frame; the game takes a copy once a frame.
/// </summary>
public sealed unsafe class Gamepads : IDisposable
{
    private const uint MillisecondsBetweenReadings = 4;

    /// <summary>
    /// The index of a row is also the index into each Pad's buttons, isDown and wasStruck, so a new
    /// row needs no change elsewhere.
    /// </summary>
    private static readonly (SDL_GamepadButton Theirs, GamepadButton Ours)[] ButtonMap =
    [
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH,          GamepadButton.South),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST,           GamepadButton.East),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_WEST,           GamepadButton.West),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_NORTH,          GamepadButton.North),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_SHOULDER,  GamepadButton.LeftShoulder),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER, GamepadButton.RightShoulder),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_STICK,     GamepadButton.LeftStick),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_STICK,    GamepadButton.RightStick),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_BACK,           GamepadButton.Back),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_START,          GamepadButton.Start),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_GUIDE,          GamepadButton.Guide),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_UP,        GamepadButton.Up),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_DOWN,      GamepadButton.Down),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_LEFT,      GamepadButton.Left),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_RIGHT,     GamepadButton.Right),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_TOUCHPAD,       GamepadButton.Touchpad),
        (SDL_GamepadButton.SDL_GAMEPAD_BUTTON_MISC1,          GamepadButton.Misc),
    ];

    /// <summary>
    /// Held for whole passes over pads, so no handle is closed while CopyTo still asks it for its
    /// sticks.
    /// </summary>
    private readonly Lock gate = new();
    private readonly List<Pad> pads = [];
    private readonly Thread thread;
    /// <summary>
    /// Written by the thread that disposes and read by Run without the lock, hence volatile.
    /// </summary>
    private volatile bool isClosing;

    public Gamepads()
    {
        // As a background thread it doesn't keep the process alive if nobody calls Dispose.
        thread = new(Run) { Name = "Gamepads", IsBackground = true };
        thread.Start();
    }

    /// <summary>Brings the game's list up to date: states, and what was plugged in or out.</summary>
    public void CopyTo(List<GamepadState> states)
    {
        lock (gate)
        {
            // Backwards, so that a removal doesn't shift entries that are still to be checked.
            for (var i = states.Count - 1; i >= 0; i--)
                if (IndexOf(states[i].Info.Id) < 0)
                    states.RemoveAt(i);
            // Both lists are in the order of plugging in, so after the removals they match from the start.
            for (var i = 0; i < pads.Count; i++)
            {
                // New pads are added at the end of pads, so one the game doesn't know yet comes up
                // just when its states are used up.
                if (i == states.Count)
                    states.Add(new(pads[i].Info));
                pads[i].CopyTo(states[i]);
            }
        }
    }

    /// <summary>
    /// Only notes the wish; the pad's next reading sends it to the motors. An id that is no longer
    /// plugged in is ignored.
    /// </summary>
    public void Rumble(int id, float slow, float fast)
    {
        lock (gate)
            if (IndexOf(id) is >= 0 and var i)
                pads[i].WantedRumble = (slow, fast);
    }

    public void Dispose()
    {
        isClosing = true;
        thread.Join();
    }

    private void Run()
    {
        // The window isn't SDL's: without this it would wait for a focus that never comes.
        SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "1"u8);
        // SDL would otherwise catch interrupt and terminate signals itself and turn them into quit
        // events, which NotePlugs would swallow.
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_GAMEPAD))
        {
            // The thread ends here and pads stays empty: CopyTo then leaves the game an empty
            // list, and Dispose returns without a wait.
            Console.Error.WriteLine($"No gamepads: {SDL_GetError()}");
            return;
        }
        while (!isClosing)
        {
            // Fills SDL's event queue for NotePlugs and refreshes the button states for Read, so
            // it has to come before both.
            SDL_UpdateGamepads();
            lock (gate)
            {
                NotePlugs();
                foreach (var pad in pads)
                    pad.Read();
            }
            // Slept outside the lock, so the game never waits for the pause. A frame of 16 ms sees
            // about four readings at most.
            SDL_Delay(MillisecondsBetweenReadings);
        }
        foreach (var pad in pads)
            SDL_CloseGamepad(pad.Handle);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD);
    }

    /// <summary>
    /// Runs under gate. It empties the queue of events of all kinds, since nothing else here takes
    /// them out. Pads that were plugged in before the start are told as added too.
    /// </summary>
    private void NotePlugs()
    {
        SDL_Event happened;
        while (SDL_PeepEvents(&happened, 1, SDL_EventAction.SDL_GETEVENT, (uint)SDL_EventType.SDL_EVENT_FIRST, (uint)SDL_EventType.SDL_EVENT_LAST) > 0)
        {
            // Means a gamepad only in gamepad events; both branches check the type before they use
            // it.
            var id = happened.gdevice.which;
            if (happened.Type == SDL_EventType.SDL_EVENT_GAMEPAD_ADDED && IndexOf((int)id) < 0 && SDL_OpenGamepad(id) is var opened && opened != null)
                pads.Add(new(opened, (int)id));
            else if (happened.Type == SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED && IndexOf((int)id) is >= 0 and var i)
            {
                // The entry holds the only handle kept here, so it is closed before the entry
                // goes. The game's state follows at the next CopyTo, which no longer finds the id.
                SDL_CloseGamepad(pads[i].Handle);
                pads.RemoveAt(i);
            }
        }
    }

    /// <summary>
    /// Callers hold gate. Answers -1 for an id that isn't plugged in.
    /// </summary>
    private int IndexOf(int id)
    {
        for (var i = 0; i < pads.Count; i++)
            if (pads[i].Info.Id == id)
                return i;
        return -1;
    }

    private sealed class Pad(SDL_Gamepad* handle, int id)
    {
        private const float StickDeadZone = 0.1f;
        private const float TriggerDeadZone = 0.03f;

        /// <summary>A motor runs so long by itself; it is told again in time, and stops if the game hangs.</summary>
        private const uint RumbleMilliseconds = 1000;

        /// <summary>
        /// Settled once, when the pad is opened: a printed letter wins over the place. Where the
        /// right-hand button bears an A, row 1 gives South instead of East. Labels other than these
        /// four letters leave the place to decide.
        /// </summary>
        private readonly GamepadButton[] buttons = Array.ConvertAll(ButtonMap, button => AsPrinted(handle, button.Theirs) ?? button.Ours);
        private readonly bool[] isDown = new bool[ButtonMap.Length];
        private readonly bool[] wasStruck = new bool[ButtonMap.Length];
        /// <summary>
        /// What the motors were last told, and below it when, in SDL's milliseconds.
        /// </summary>
        private (float Slow, float Fast) rumble;
        private ulong rumbleTold;

        internal SDL_Gamepad* Handle { get; } = handle;

        internal GamepadInfo Info { get; } = new(id, SDL_GetGamepadName(handle) ?? "Gamepad", FamilyOf(SDL_GetGamepadType(handle)), CanRumble(handle));

        internal (float Slow, float Fast) WantedRumble { get; set; }

        /// <summary>Also keeps a press that is over before the game looks.</summary>
        internal void Read()
        {
            for (var i = 0; i < ButtonMap.Length; i++)
            {
                var now = SDL_GetGamepadButton(Handle, ButtonMap[i].Theirs);
                // Stays set until CopyTo clears it. Readings of up, down, up between two copies
                // leave isDown false but wasStruck true.
                wasStruck[i] |= now && !isDown[i];
                isDown[i] = now;
            }
            TellRumble();
        }

        internal void CopyTo(GamepadState state)
        {
            for (var i = 0; i < ButtonMap.Length; i++)
            {
                state.Buttons.Set((int)buttons[i], isDown[i]);
                if (wasStruck[i])
                    state.Buttons.Strike((int)buttons[i]);
                // Told once: a button that stays down is struck again only after a reading that
                // found it up.
                wasStruck[i] = false;
            }
            var left = Stick(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX, SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY);
            var right = Stick(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTX, SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTY);
            state.Set(GamepadAxis.LeftX, left.X);
            state.Set(GamepadAxis.LeftY, left.Y);
            state.Set(GamepadAxis.RightX, right.X);
            state.Set(GamepadAxis.RightY, right.Y);
            state.Set(GamepadAxis.LeftTrigger, Trigger(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER));
            state.Set(GamepadAxis.RightTrigger, Trigger(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER));
        }

        private void TellRumble()
        {
            var now = SDL_GetTicks();
            // Renewed after half the running time: told at 0 ms, a lasting rumble is told again
            // just past 500, well before it ends at 1000. Stillness needs no renewal.
            var isRunningOut = rumble != default && now - rumbleTold > RumbleMilliseconds / 2;
            if (rumble == WantedRumble && !isRunningOut)
                return;
            (rumble, rumbleTold) = (WantedRumble, now);
            SDL_RumbleGamepad(Handle, Strength(rumble.Slow), Strength(rumble.Fast), RumbleMilliseconds);
        }

        /// <summary>Y up; exactly 0 near the middle. From there on as it is: the game's rules have a dead zone of their own.</summary>
        private Vector2 Stick(SDL_GamepadAxis x, SDL_GamepadAxis y)
        {
            var tilt = new Vector2(Value(x), -Value(y));
            // Measured over both axes together: (0.05, 0.05) becomes zero, but (0.2, 0.05) keeps
            // its small Y as well.
            return tilt.Length() <= StickDeadZone ? default : tilt;
        }

        /// <summary>
        /// Stretched so that it rises from 0 without a jump: 0.03 gives 0, 0.515 gives 0.5 and 1
        /// gives 1.
        /// </summary>
        private float Trigger(SDL_GamepadAxis axis) => Math.Clamp((Value(axis) - TriggerDeadZone) / (1 - TriggerDeadZone), 0, 1);

        /// <summary>
        /// SDL's range is -32768 to 32767, so the lowest value would come out just below -1.
        /// </summary>
        private float Value(SDL_GamepadAxis axis) => Math.Max(-1, SDL_GetGamepadAxis(Handle, axis) / 32767f);

        /// <summary>
        /// Clamped first, as a value outside 0 to 1 wouldn't fit the 16 bits.
        /// </summary>
        private static ushort Strength(float motor) => (ushort)(Math.Clamp(motor, 0, 1) * ushort.MaxValue);

        /// <summary>The game asks for A by its letter, and not every maker prints it on the lowest button.</summary>
        private static GamepadButton? AsPrinted(SDL_Gamepad* handle, SDL_GamepadButton button) => SDL_GetGamepadButtonLabel(handle, button) switch
        {
            // Of a single half, which is held sideways, SDL tells the letters as they are when it stands upright.
            _ when SDL_GetGamepadType(handle) is SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_LEFT
                or SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_RIGHT => null,
            SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_A => GamepadButton.South,
            SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_B => GamepadButton.East,
            SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_X => GamepadButton.West,
            SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_Y => GamepadButton.North,
            _ => null,
        };

        private static bool CanRumble(SDL_Gamepad* handle) =>
            SDL_GetBooleanProperty(SDL_GetGamepadProperties(handle), SDL_PROP_GAMEPAD_CAP_RUMBLE_BOOLEAN, false);

        private static GamepadFamily FamilyOf(SDL_GamepadType type) => type switch
        {
            SDL_GamepadType.SDL_GAMEPAD_TYPE_XBOX360 or SDL_GamepadType.SDL_GAMEPAD_TYPE_XBOXONE => GamepadFamily.Xbox,
            SDL_GamepadType.SDL_GAMEPAD_TYPE_PS3 or SDL_GamepadType.SDL_GAMEPAD_TYPE_PS4 or SDL_GamepadType.SDL_GAMEPAD_TYPE_PS5 => GamepadFamily.PlayStation,
            SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_PRO
                or SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_LEFT
                or SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_RIGHT
                or SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_PAIR => GamepadFamily.Switch,
            _ => GamepadFamily.Other,
        };
    }
}
