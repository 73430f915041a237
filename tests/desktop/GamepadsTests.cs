/*
 * Drives the desktop gamepad code through virtual SDL joysticks and checks the states it reports.
 * The constructor attaches one pad and waits until it is listed. Tests then move its axes or
 * buttons, call Frame to copy the current input into the shared list of states, and read from
 * there. Input arrives with a delay, so most checks poll with WaitUntil. Rumble goes the other
 * way, from the gamepad code through SDL into a static callback.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Quarnvale.Desktop;
using SDL;
using static SDL.SDL3;

namespace Quarnvale.Tests;

/// <summary>A gamepad without hardware: SDL plays it, and tells how its motors are driven.</summary>
public sealed unsafe class GamepadsTests : IDisposable
{
    /// <summary>
    /// Static because the native callback has no instance to write to; the constructor clears it,
    /// so no test sees the motors of the one before.
    /// </summary>
    private static (int Slow, int Fast) motors;

    private readonly Gamepads gamepads = new();
    private readonly List<GamepadState> states = [];
    private readonly SDL_JoystickID id;
    private readonly SDL_Joystick* joystick;

    public GamepadsTests()
    {
        motors = default;
        // SDL is not initialised here but by the Gamepads object made in the field initialiser,
        // and no joystick can be attached before that is done.
        WaitUntil(() => SDL_WasInit(SDL_InitFlags.SDL_INIT_GAMEPAD) != 0);
        var description = new SDL_VirtualJoystickDesc
        {
            version = (uint)sizeof(SDL_VirtualJoystickDesc),
            type = (ushort)SDL_JoystickType.SDL_JOYSTICK_TYPE_GAMEPAD,
            naxes = (ushort)SDL_GamepadAxis.SDL_GAMEPAD_AXIS_COUNT,
            nbuttons = (ushort)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_RIGHT + 1,
            Rumble = &NoteRumble,
        };
        id = SDL_AttachVirtualJoystick(&description);
        joystick = SDL_OpenJoystick(id);
        // A trigger's axis rests at its lowest value, and the middle value 0 would read as half
        // pulled.
        Move(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER, short.MinValue);
        Move(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER, short.MinValue);
        WaitUntil(() => Frame() == 1);
    }

    /// <summary>
    /// Also runs after the test that has already detached the joystick, so the result of detaching
    /// is not checked.
    /// </summary>
    public void Dispose()
    {
        SDL_CloseJoystick(joystick);
        SDL_DetachVirtualJoystick(id);
        gamepads.Dispose();
    }

    [Fact]
    public void Sticks_and_triggers_rest_at_zero_and_point_up()
    {
        // 1500 of 32767 is under 5 percent, a drift that must read as zero.
        Move(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTX, 1500);
        WaitUntil(() => Frame() == 1 && Axis(GamepadAxis.LeftTrigger) == 0);
        foreach (var axis in Enum.GetValues<GamepadAxis>())
            Assert.Equal(0, Axis(axis));

        // SDL counts Y downwards, so its lowest value has to arrive as 1, fully up.
        Move(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY, short.MinValue);
        Move(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER, short.MaxValue);
        WaitUntil(() => Frame() == 1 && Axis(GamepadAxis.RightTrigger) == 1 && Axis(GamepadAxis.LeftY) == 1);
        Assert.Equal(0, Axis(GamepadAxis.LeftX));
    }

    /// <summary>The rules have their own dead zone: one on top of the other would swallow a fifth of the way.</summary>
    [Fact]
    public void A_small_push_arrives_as_it_is()
    {
        // 4915 of 32767 is 0.15. A further dead zone with rescaling would make it smaller and miss
        // the tolerance.
        Move(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX, (short)(0.15 * short.MaxValue));
        WaitUntil(() => Frame() == 1 && Axis(GamepadAxis.LeftX) > 0);
        Assert.Equal(0.15, Axis(GamepadAxis.LeftX), 0.001);
    }

    [Fact]
    public void Even_a_press_between_two_frames_arrives()
    {
        // The whole press is over before Frame is called. The first Frame still has to report it
        // and the second must not. WaitUntil would not do here, as its repeated calls of Frame
        // could use up the press.
        SDL_SetJoystickVirtualButton(joystick, (int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST, true);
        Thread.Sleep(50);
        SDL_SetJoystickVirtualButton(joystick, (int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST, false);
        Thread.Sleep(50);
        Frame();
        Assert.True(states[0].Buttons.IsDown((int)GamepadButton.East));
        Frame();
        Assert.False(states[0].Buttons.IsDown((int)GamepadButton.East));
    }

    [Theory]
    [InlineData(0x2009, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST)]
    // A right half alone, held sideways.
    [InlineData(0x2007, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH)]
    public void A_is_the_button_with_that_letter(ushort product, SDL_GamepadButton a)
    {
        var description = new SDL_VirtualJoystickDesc
        {
            version = (uint)sizeof(SDL_VirtualJoystickDesc),
            type = (ushort)SDL_JoystickType.SDL_JOYSTICK_TYPE_GAMEPAD,
            nbuttons = (ushort)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_NORTH + 1,
            vendor_id = 0x057e,
            product_id = product,
        };
        var otherId = SDL_AttachVirtualJoystick(&description);
        var other = SDL_OpenJoystick(otherId);
        // The new pad is expected behind the first, at index 1.
        WaitUntil(() => Frame() == 2);
        SDL_SetJoystickVirtualButton(other, (int)a, true);
        WaitUntil(() => Frame() == 2 && states[1].Buttons.IsDown((int)GamepadButton.South));
        Assert.False(states[1].Buttons.IsDown((int)GamepadButton.East));
        SDL_CloseJoystick(other);
        SDL_DetachVirtualJoystick(otherId);
    }

    [Fact]
    public void The_motors_turn_as_asked_and_stop()
    {
        Assert.True(states[0].Info.CanRumble);
        // Strengths from 0 to 1 become 16-bit numbers, cut and not rounded: 0.25 * 65535 =
        // 16383.75 gives 16383.
        gamepads.Rumble(states[0].Info.Id, 1, 0.25f);
        WaitUntil(() => motors == (65535, 16383));
        gamepads.Rumble(states[0].Info.Id, 0, 0);
        WaitUntil(() => motors == (0, 0));
    }

    [Fact]
    public void An_unplugged_gamepad_leaves_the_list()
    {
        SDL_DetachVirtualJoystick(id);
        WaitUntil(() => Frame() == 0);
    }

    /// <summary>
    /// Called by SDL through a function pointer, and C# code cannot call it directly. Returning
    /// true reports success to SDL.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool NoteRumble(nint userData, ushort slow, ushort fast)
    {
        motors = (slow, fast);
        return true;
    }

    /// <summary>
    /// Evaluates the condition repeatedly for up to five seconds, so a condition that calls Frame
    /// advances many frames.
    /// </summary>
    private static void WaitUntil(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(condition, TimeSpan.FromSeconds(5)));

    /// <summary>
    /// Each state begins its new frame before the copy, which also adds or removes states as pads
    /// come and go; the count therefore tells how many are connected.
    /// </summary>
    private int Frame()
    {
        foreach (var state in states)
            state.BeginFrame();
        gamepads.CopyTo(states);
        return states.Count;
    }

    private float Axis(GamepadAxis axis) => states[0].Axis(axis);

    private void Move(SDL_GamepadAxis axis, short value) => SDL_SetJoystickVirtualAxis(joystick, (int)axis, value);
}
