/*
 * Binds new input to an action in three stages. RemapStart copies the map in use to a working map
 * and empties the chosen device kind there. _RemapContextUpdate, the last step of each frame's
 * Update, then adds every allowed element that the player newly presses, pulls or pushes. RemapEnd
 * copies the working map back or drops it, so the map in use stays untouched until then. All of it
 * shares the one remappingContext, hence only one remapping can run at a time.
 */
namespace Quarnvale;

/// <remarks>While a remapping runs, everything that the player presses on one kind of device is bound to one action.</remarks>
public sealed partial class Controls
{
    /// <summary>A trigger counts as pulled from there on.</summary>
    private const float TriggerPulled = 0.5f;

    /// <summary>
    /// The start and end events carry the map in use, while onRemap_InputAdded carries the working
    /// map, since the new elements are only there so far.
    /// </summary>
    public static MapCallback? onRemap_Start;
    public static MapCallback? onRemap_InputAdded;
    public static MapCallback? onRemap_End_Success;
    public static MapCallback? onRemap_End_Abort;
    public static MapCallback? onRemap_End_Generic;

    public static RemappingContext remappingContext { get; private set; } = new();

    /// <summary>Goes on until <see cref="RemapEnd"/>.</summary>
    public static void RemapStart(int playerIndex, InputKind remapInputKind, InputAction action, bool allowButtons, bool allowAxes)
    {
        if (WhyNotRemappable(playerIndex, remapInputKind, action) is { } reason)
        {
            Log.Error("Can't start remapping. " + reason);
            return;
        }

        var context = remappingContext;
        // Cannot be null here: WhyNotRemappable has just found the same map.
        var map = context.mapToRemap = MapFind_InUse(playerIndex, action)!;
        // Built for the first remapping only; later ones fill the same object again, so nobody
        // should hold on to it after the end.
        var collected = context.tempMap ??= new(playerIndex, action, map.myGameActionRange, null, map.updateIfNotPlaying);
        // All three kinds are taken over, because RemapEnd writes all three back. When the
        // keyboard is remapped, the mouse and joystick elements travel out and back unchanged.
        map.CopyTo(collected, affectKeyboard: true, affectMouse: true, affectJoystick: true);
        collected.myPlayerIndex = playerIndex;
        // Emptying the chosen kind makes the new input replace the old one instead of being added
        // to it.
        switch (remapInputKind)
        {
            case InputKind.Keyboard: collected.ElementKeyboard_Clear(); break;
            case InputKind.Mouse: collected.ElementMouse_Clear(); break;
            case InputKind.Joystick: collected.ElementJoystick_Clear(); break;
        }
        (context.remappingIputKind, context.allowButtons, context.allowAxes) = (remapInputKind, allowButtons, allowAxes);
        // Set once the context is complete and before the event, so a handler that asks
        // RemapIsRunning gets a yes and finds valid maps.
        context.isRunnning = true;
        onRemap_Start?.Invoke(map);
    }

    public static void RemapEnd(bool abortRemapping)
    {
        var context = remappingContext;
        if (!context.isRunnning)
        {
            Log.Error("Can't end remapping. Remapping is not running");
            return;
        }
        // A working map without any element is not copied back, so the action keeps its former
        // input; the success event still follows.
        if (!abortRemapping && !context.tempMap!.HasNoElements())
            context.tempMap.CopyTo(context.mapToRemap!, affectKeyboard: true, affectMouse: true, affectJoystick: true);
        // Cleared before the events, so handlers already see the remapping as over. The generic
        // event comes first, then the one for success or abort.
        context.isRunnning = false;
        onRemap_End_Generic?.Invoke(context.mapToRemap);
        (abortRemapping ? onRemap_End_Abort : onRemap_End_Success)?.Invoke(context.mapToRemap);
    }

    public static bool RemapIsRunning() => remappingContext.isRunnning;

    /// <summary>
    /// Gives the first obstacle as a text for the log, or null when the remapping may start. The
    /// index is checked before the map is looked up; with MAX_PLAYERS_SUPPORTED at 1, only index 0
    /// passes.
    /// </summary>
    private static string? WhyNotRemappable(int playerIndex, InputKind remapInputKind, InputAction action)
    {
        if (remappingContext.isRunnning)
            return "Remapping is already running";
        if (playerIndex is < 0 or >= MAX_PLAYERS_SUPPORTED)
            return $"Player index out of bounds: {playerIndex}";
        if (remapInputKind == InputKind.Noone)
            return "No input kind defined";
        if (action == InputAction._UNDEFINED)
            return "You are trying to remap an action of kind 'undefined'";
        var map = MapFind_InUse(playerIndex, action);
        return map is null ? $"Action not found: {action}"
            : !map.MapChangeableGet() ? $"Action is not changeable: {action}"
            : null;
    }

    private static void CallbacksInit()
    {
        // The lambda reads onPromptsUpdateRequest when it runs, not now, so those who subscribe
        // later are reached as well. ResetRemapping drops these links, and the next Awake makes
        // them again.
        onRemap_End_Success += map => onPromptsUpdateRequest?.Invoke(map);
        onRemap_InputAdded += map => onPromptsUpdateRequest?.Invoke(map);
    }

    private static void _RemapContextUpdate()
    {
        if (!remappingContext.isRunnning)
            return;
        // While isRunnning is set, mapToRemap is there, as RemapStart fills it first.
        var player = remappingContext.mapToRemap!.myPlayer!;
        switch (remappingContext.remappingIputKind)
        {
            case InputKind.Keyboard: CaptureKeys(player); break;
            case InputKind.Mouse: CaptureMouse(player); break;
            case InputKind.Joystick: CaptureJoystick(player); break;
        }
    }

    private static void CaptureKeys(PlayerExt player)
    {
        // Does not stop at the first hit: two keys pressed in the same frame are both bound, in
        // the order of the enum, as long as there are places.
        for (var key = KeyboardElement.None; remappingContext.allowButtons && key < KeyboardElement.Count; key++)
            if (!_IsElementBanned_Keyboard(key) && KeyboardButton_PressedGet(player, key))
                NoteCapture(remappingContext.tempMap!.ElementKeyboard_Add(key));
    }

    private static void CaptureMouse(PlayerExt player)
    {
        for (var element = MouseElement.LeftButton; element < MouseElement.Count; element++)
        {
            if (_IsElementBanned_Mouse(element))
                continue;
            if (MouseElement_IsButton(element))
            {
                if (remappingContext.allowButtons && MouseButton_PressedGet(player, element))
                    NoteCapture(remappingContext.tempMap!.ElementMouse_Add(element));
                continue;
            }
            // An axis stands for its whole pair here: both are compared, and the picked one is
            // bound, not the element of the loop. The second axis of the pair may pick the same
            // one again in the same frame, but adding it then reports false and raises no event.
            var (x, y) = element is MouseElement.axisX or MouseElement.axisY
                ? (MouseElement.axisX, MouseElement.axisY)
                : (MouseElement.axisScrollWheelHorizontal, MouseElement.axisScrollWheelVertical);
            if (remappingContext.allowAxes && PickStickAxis_Mouse(GetPlayerIndex(player), x, y, out var picked))
                NoteCapture(remappingContext.tempMap!.ElementMouse_Add(picked));
        }
    }

    private static void CaptureJoystick(PlayerExt player)
    {
        for (var element = JoystickElement.ButtonDown; element < JoystickElement.Count; element++)
        {
            if (_IsElementBanned_Joystick(element))
                continue;
            switch (element)
            {
                case JoystickElement.LeftTrigger or JoystickElement.RightTrigger:
                    // The press is worked out from two frames: going from 0.3 to 0.6 counts, while
                    // 0.6 to 0.7 does not, so a held trigger is noted once. It passes as a button
                    // or as an axis, so either permission is enough.
                    var wasPulled = JoystickAxis_ValuePreviousGet(player, element) >= TriggerPulled;
                    if (!wasPulled && JoystickAxis_ValueGet(player, element) >= TriggerPulled
                        && (remappingContext.allowButtons || remappingContext.allowAxes))
                        NoteCapture(remappingContext.tempMap!.ElementJoystick_Add(element));
                    break;
                // Relies on the order of the enum: whatever lies from LeftStickX on, and is not a
                // trigger, is taken for a stick, and if it is not the left one, for the right. A
                // button placed there would never reach the default case.
                case >= JoystickElement.LeftStickX:
                    var (x, y) = element is JoystickElement.LeftStickX or JoystickElement.LeftStickY
                        ? (JoystickElement.LeftStickX, JoystickElement.LeftStickY)
                        : (JoystickElement.RightStickX, JoystickElement.RightStickY);
                    if (remappingContext.allowAxes && PickStickAxis_Joystick(GetPlayerIndex(player), x, y, out var picked))
                        NoteCapture(remappingContext.tempMap!.ElementJoystick_Add(picked));
                    break;
                default:
                    if (remappingContext.allowButtons && JoystickButton_PressedGet(player, element))
                        NoteCapture(remappingContext.tempMap!.ElementJoystick_Add(element));
                    break;
            }
        }
    }

    /// <param name="isNew">False when it was bound already or all places are taken.</param>
    private static void NoteCapture(bool isNew)
    {
        if (isNew)
            onRemap_InputAdded?.Invoke(remappingContext.tempMap);
    }

    /// <summary>
    /// A fresh context also forgets a remapping that was still running, without any end event.
    /// </summary>
    private static void ResetRemapping()
    {
        remappingContext = new();
        mapsCollectionSerializer = null;
        onRemap_Start = null;
        onRemap_InputAdded = null;
        onRemap_End_Success = null;
        onRemap_End_Abort = null;
        onRemap_End_Generic = null;
    }
}
