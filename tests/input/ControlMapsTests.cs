/*
 * Checks how the player's own bindings are recorded, saved, loaded and put back to their defaults.
 * xUnit builds a new test object for each test, so each one gets a freshly started game and
 * disposes it, while the maps are static state in Controls. A remapping runs from RemapStart over
 * stepped frames, in which input gathers in remappingContext.tempMap, to RemapEnd, which takes it
 * over or drops it. The storage tests go through SaveMapsToJson and LoadMapsFromJson, one of them
 * damaging the JSON in between.
 */
using System.Text.Json.Nodes;
using static Quarnvale.Controls;

namespace Quarnvale.Tests;

/// <summary>What the player binds himself, kept from start to start.</summary>
public sealed class ControlMapsTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Intro });

    public void Dispose() => game.Dispose();

    [Fact]
    public void Keys_are_bound_anew_while_the_other_devices_keep_theirs()
    {
        var askedForPrompts = 0;
        onPromptsUpdateRequest += _ => askedForPrompts++;
        RemapStart(0, InputKind.Keyboard, InputAction.moveUp, allowButtons: true, allowAxes: true);
        game.Input.Press(KeyboardElement.I);
        game.Input.Press(KeyboardElement.Esc);
        game.Step();
        Assert.Equal([KeyboardElement.I], remappingContext.tempMap!.ElementKeyboard_Get());
        RemapEnd(abortRemapping: false);

        Assert.Equal([KeyboardElement.I], MapGetKeyboardInputs(0, InputAction.moveUp));
        Assert.Equal([JoystickElement.LeftStickY, JoystickElement.DPadUp], MapGetJoystickInputs(0, InputAction.moveUp));
        // The device changed, a key was added, and the remapping ended.
        Assert.Equal(3, askedForPrompts);
        game.Input.Press(KeyboardElement.I);
        game.Step();
        Assert.True(ActionButton_PressedGet(0, InputAction.moveUp));

        MapRestoreDefault_Action(0, InputAction.moveUp, affectKeyboard: true, affectMouse: false, affectJoystick: false);
        Assert.Equal([KeyboardElement.W, KeyboardElement.UpArrow], MapGetKeyboardInputs(0, InputAction.moveUp));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_mouse_button_and_a_movement_can_be_bound()
    {
        RemapStart(0, InputKind.Mouse, InputAction.interact, allowButtons: true, allowAxes: true);
        game.Input.Press(MouseElement.MiddleButton);
        game.Step();
        // 30 sideways against 2 the other way: the larger share decides, so axisX is bound and
        // axisY is not. The button came a frame earlier and stands first in the list.
        game.Input.MoveBy(new(30, 2));
        game.Step();
        RemapEnd(abortRemapping: false);
        Assert.Equal([MouseElement.MiddleButton, MouseElement.axisX], MapGetMouseInputs(0, InputAction.interact));
    }

    [Fact]
    public void A_trigger_is_bound_when_it_is_pulled_half_way_and_a_stick_only_when_axes_are_allowed()
    {
        // The trigger already rests at 0.4 when the remapping starts, which is too little to be
        // bound.
        game.Input.Move(JoystickElement.LeftTrigger, 0.4f);
        game.Step();
        RemapStart(0, InputKind.Joystick, InputAction.interact, allowButtons: true, allowAxes: false);
        game.Input.Move(JoystickElement.LeftStickX, 1);
        game.Input.Press(JoystickElement.Start);
        game.Step();
        // Three inputs are active here and none counts: the trigger is below half, the stick is an
        // axis while allowAxes is false, and Start is not accepted.
        Assert.Empty(remappingContext.tempMap!.ElementJoystick_Get());
        game.Input.Move(JoystickElement.LeftTrigger, 0.6f);
        game.Input.Press(JoystickElement.ButtonUp);
        game.Step();
        RemapEnd(abortRemapping: false);
        // At 0.6 the trigger is bound although axes are not allowed, so it passes as a button. The
        // list does not follow the order of the calls above: ButtonUp comes first.
        Assert.Equal([JoystickElement.ButtonUp, JoystickElement.LeftTrigger], MapGetJoystickInputs(0, InputAction.interact));
    }

    [Fact]
    public void Menus_stay_as_they_are_and_a_broken_off_remapping_changes_nothing()
    {
        RemapStart(0, InputKind.Keyboard, InputAction.menuBack, allowButtons: true, allowAxes: true);
        Assert.False(RemapIsRunning());
        RemapStart(0, InputKind.Keyboard, InputAction.moveUp, allowButtons: true, allowAxes: true);
        // A second start is refused with an error and leaves the running one, for moveUp, in
        // place.
        RemapStart(0, InputKind.Keyboard, InputAction.moveDown, allowButtons: true, allowAxes: true);
        game.Input.Press(KeyboardElement.I);
        game.Step();
        RemapEnd(abortRemapping: true);
        // The first end drops the recorded I; the second finds nothing running and adds the third
        // error.
        RemapEnd(abortRemapping: true);
        Assert.Equal([KeyboardElement.W, KeyboardElement.UpArrow], MapGetKeyboardInputs(0, InputAction.moveUp));
        Assert.Equal(
            [
                "Can't start remapping. Action is not changeable: menuBack",
                "Can't start remapping. Remapping is already running",
                "Can't end remapping. Remapping is not running",
            ],
            game.Errors);
    }

    [Fact]
    public void Saved_maps_come_back_as_they_were()
    {
        MapFind_InUse(0, InputAction.moveUp)!.ElementKeyboard_Add(KeyboardElement.I);
        var saved = SaveMapsToJson();
        // Entry 20 is the map of moveUp. Its field names are compared with their order, so
        // renaming or moving a saved field fails here.
        var map = JsonNode.Parse(saved)!["mapsToSerialize"]![0]!["maps"]![20]!.AsObject();
        Assert.Equal(
            [
                "myPlayerIndex", "updateIfNotPlaying", "_mapCanBeRemapped", "myGameAction", "myGameActionRange", "inputValue",
                "inputValuePrevious", "keyboardElements", "keyboardElementsCount", "mouseElements", "mouseElementsCount",
                "joystickElements", "joystickElementsCount",
            ],
            map.Select(field => field.Key));
        // W is 23, the up arrow 89 and the added I 9; -1 marks the free place behind them.
        Assert.Equal("[23,89,9,-1]", map["keyboardElements"]!.ToJsonString());

        MapsRestoreDefault_AllPlayers(affectKeyboard: true, affectMouse: true, affectJoystick: true);
        Assert.True(LoadMapsFromJson(saved));
        Assert.Equal([KeyboardElement.W, KeyboardElement.UpArrow, KeyboardElement.I], MapGetKeyboardInputs(0, InputAction.moveUp));
        // Entry 24 must be the shared undefined map itself, not a copy with equal contents.
        Assert.Same(undefinedGameActionMap, mapsPerPlayerCollection_InUse[0]!.maps[24]);
        Assert.Equal(saved, SaveMapsToJson());
        game.Input.Press(KeyboardElement.I);
        game.Step();
        Assert.True(ActionButton_PressedGet(0, InputAction.moveUp));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"mapsToSerialize\": [")]
    [InlineData("{}")]
    [InlineData("{\"mapsToSerialize\": []}")]
    [InlineData("{\"mapsToSerialize\": [null]}")]
    public void What_is_no_set_of_maps_is_refused(string stored)
    {
        // Keeping the reference shows that a refused text leaves the very same collection in use,
        // not one rebuilt from defaults.
        var inUse = mapsPerPlayerCollection_InUse[0];
        Assert.False(LoadMapsFromJson(stored));
        Assert.Same(inUse, mapsPerPlayerCollection_InUse[0]);
    }

    /// <summary>Files are written by other versions and by other hands; the player must always be able to walk and to choose.</summary>
    [Fact]
    public void Damaged_maps_are_mended()
    {
        var saved = JsonNode.Parse(SaveMapsToJson())!;
        var collection = saved["mapsToSerialize"]![0]!;
        var maps = collection["maps"]!.AsArray();
        collection["mapsCount"] = 900;
        maps[(int)InputAction.menuSelect]!["myGameAction"] = 77;
        maps[(int)InputAction.moveDown] = null;
        // The key list gets a number too high, a 9 given twice and a negative one, and the map
        // claims to belong to player 3.
        var moveUp = maps[(int)InputAction.moveUp]!;
        (moveUp["keyboardElements"], moveUp["keyboardElementsCount"], moveUp["myPlayerIndex"]) = (new JsonArray(5000, 9, 9, -4, 10, 11), 6, 3);
        moveUp["mouseElements"] = null;
        maps[(int)InputAction.moveLeft]!["keyboardElements"] = null;
        // Removed last, because every entry behind it moves down by one and the indexes used above
        // would no longer fit.
        maps.RemoveAt(39);

        Assert.True(LoadMapsFromJson(saved.ToJsonString()));
        // From 5000, 9, 9, -4, 10, 11 the two impossible numbers and the repeated 9 drop out; 9,
        // 10 and 11 are I, J and K.
        Assert.Equal([KeyboardElement.I, KeyboardElement.J, KeyboardElement.K], MapGetKeyboardInputs(0, InputAction.moveUp));
        // One key for each damaged map: Return, S and A must work again although their maps were
        // mislabelled, null or without a key list, and K is the last key rescued for moveUp.
        game.Input.Press(KeyboardElement.Return);
        game.Input.Press(KeyboardElement.S);
        game.Input.Press(KeyboardElement.K);
        game.Input.Press(KeyboardElement.A);
        game.Step();
        Assert.All(
            [InputAction.menuSelect, InputAction.moveDown, InputAction.moveUp, InputAction.moveLeft], action => Assert.True(ActionButton_PressedGet(0, action)));
        Assert.False(MapFind_InUse(0, InputAction.menuSelect)!.MapChangeableGet());
        // Changing the layout goes on from the mended maps and must not log an error either.
        KeyboardLayoutNext();
        Assert.Empty(game.Errors);
    }
}
