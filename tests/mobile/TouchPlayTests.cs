/*
 * Plays on a phone held sideways and checks what taps, drags, long touches and pinches do to the
 * menus, the lever, the charms and the camera. xUnit makes a new instance for each test case, so
 * every case has its own game, which Dispose ends. Touches sent through game.Input are in window
 * pixels, while Sight and game.Tap use parts of the picture, so the helpers at the end convert
 * between the two. After such a touch the tests step or run the game before they read its effect.
 */
using static Quarnvale.GameplayMaster;

namespace Quarnvale.Tests;

/// <summary>A phone in the hand: nothing but fingers on the screen. It is wider than the game's picture, as most are.</summary>
public sealed class TouchPlayTests : IDisposable
{
    /// <summary>
    /// The picture is 16 to 9, so on this display it is 1920 by 1080 with a black bar of (2400 -
    /// 1920) / 2 = 240 pixels at either side. Distances in the tests are in pixels of this display.
    /// </summary>
    private static readonly HeadlessOptions Phone =
        new() { Seed = 12345, Platform = PlatformMaster.PlatformKind.Android, Display = (2400, 1080), PixelsPerInch = 400 };

    private readonly HeadlessGame game = HeadlessGame.Start(Phone).InRoom();

    /// <summary>There stands the machine, as one wakes up.</summary>
    private static Vector2 Middle => Application.WindowSize / 2;

    private static MobileMaster Layer => MobileMaster.instance!;

    private static ButtonVisualizerScript Lever => Round.Machine.leverButtonVisualizer;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Fingers_bet_pull_the_lever_and_end_the_round()
    {
        game.Run(seconds: 1);
        Tap(Middle);
        game.RunUntil(ScreenMenuScript.IsEnabled);
        game.Run(seconds: 3);
        var options = ScreenMenuScript.instance!.optionsTextArray;
        // The finger lands on one option and lifts from another. That must choose neither, so the
        // menu is still open afterwards, and a separate tap on the second option then starts the
        // round with its 3 spins.
        var slidingFinger = game.Input.TouchDown(PlaceOf(options[0]));
        game.Run(seconds: 0.1);
        game.Input.TouchMove(slidingFinger, PlaceOf(options[1]));
        game.Run(seconds: 0.1);
        game.Input.TouchUp(slidingFinger);
        game.Run(seconds: 0.5);
        Assert.True(ScreenMenuScript.IsEnabled());
        Tap(PlaceOf(options[1]));
        game.RunUntil(IsReadyToSpin);
        Assert.Equal(3, GameplayData.SpinsLeftGet());

        Tap(PlaceOfLever());
        Assert.Equal(2, GameplayData.SpinsLeftGet());
        game.RunUntil(IsReadyToSpin, atMostSeconds: 60);
        // The count is read while the finger is still down: a pull of 300 pixels spends the spin
        // by itself, without waiting for the finger to lift.
        var finger = Pull(pixels: 300);
        Assert.Equal(1, GameplayData.SpinsLeftGet());
        game.Input.TouchUp(finger);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_lever_that_no_finger_holds_goes_back_up_and_spends_no_spin()
    {
        game.Run(seconds: 1);
        SimplePlayer.Controller._GotoGambling_Max();
        game.RunUntil(IsReadyToSpin);
        game.Tap(ScreenCoordinatesUtility.ScreenToPicture(PlaceOfLever()));
        Assert.True(SlotMachineScript.IsSpinning());
        game.Run(seconds: 0.5);
        // This pull begins while the machine still spins from the tap before. The finger stays
        // down until the next spin is possible, and by then the lever must be up again.
        var finger = Pull(pixels: 400);
        game.RunUntil(IsReadyToSpin, atMostSeconds: 60);
        // Taken after the first spin is over, as the number that the resting finger and the
        // interrupted pull below must leave unchanged.
        var left = GameplayData.SpinsLeftGet();
        Assert.Equal(0, Lever.GetCurrentProgress());
        game.Input.TouchUp(finger);
        game.Run(seconds: 0.2);

        // A finger that rests there, and one that is joined by another.
        finger = game.Input.TouchDown(PlaceOfLever());
        // 0.6 seconds is too long for a tap, as even 0.4 is, so lifting the finger must not pull
        // the lever.
        game.Run(seconds: 0.6);
        game.Input.TouchUp(finger);
        game.Run(seconds: 0.2);
        // 100 pixels bring the lever part of the way, far enough to see it move but too little to
        // spend a spin. The second finger then lands elsewhere while the first still holds, and
        // the lever must return to 0.
        finger = Pull(pixels: 100);
        Assert.InRange(Lever.GetCurrentProgress(), 0.2f, 0.8f);
        game.Input.TouchDown(Middle);
        game.Run(seconds: 0.6);
        Assert.Equal((0, left), (Lever.GetCurrentProgress(), GameplayData.SpinsLeftGet()));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_pull_that_is_given_up_turns_no_view()
    {
        game.Run(seconds: 1);
        SimplePlayer.Controller._GotoGambling_Max();
        game.RunUntil(IsReadyToSpin);
        var view = CameraGame.firstInstance!.myCamera!.Transform;
        var before = view.EulerAngles;
        // Pull runs first and hands back the finger that is still down, which is lifted at once.
        // The second that follows gives any leftover swing of the view time to show.
        game.Input.TouchUp(Pull(pixels: 100));
        game.Run(seconds: 1);
        Assert.Equal(0, Vector3.Distance(before, view.EulerAngles), 0.1);
    }

    /// <summary>Without a step, for nobody walks with a finger.</summary>
    [Fact]
    public void Everything_in_the_room_is_in_reach()
    {
        game.Run(seconds: 1);
        foreach (var thing in DiegeticMenuController.MainMenu!.elements.Where(
            static thing => thing.GameObject.ActiveInHierarchy && thing.GameObject.GetInParents<EndingAreaScript>() is null))
        {
            // Aims at the centre of the box that can be hit, or at the origin of the thing if it
            // has no BoxCollider.
            var middle = thing.Transform.Point(thing.GameObject.Get<BoxCollider>()?.Center ?? Vector3.Zero);
            SimplePlayer.LookAt(middle);
            game.Run(seconds: 1);
            // The finger stays down for 0.6 seconds in all. The hover is checked early, and the
            // long hold keeps the lift from counting as a tap, which could open something and get
            // in the way of the next element.
            var finger = game.Input.TouchDown(PlaceOf(middle));
            game.Run(seconds: 0.1);
            Assert.True(DiegeticMenuController.ActiveMenu!.HoveredElement == thing, thing.GameObject.Path);
            game.Run(seconds: 0.5);
            game.Input.TouchUp(finger);
            game.Run(seconds: 0.5);
        }
    }

    [Fact]
    public void A_thumb_on_the_black_beside_the_picture_only_holds_the_phone()
    {
        game.Run(seconds: 1);
        game.Tap(new(0.99f));
        // The machine stands at the left edge.
        CameraController.SetFreeCameraRotation(new(0, 45, 0));
        game.Run(seconds: 1);
        // 20 pixels from the left lies within the 240 pixels of black, so the tap falls outside
        // the picture, although the machine is at that edge of it.
        Tap(new(20, Middle.Y));
        game.Run(seconds: 1);
        Assert.False(ScreenMenuScript.IsEnabled());
    }

    [Fact]
    public void An_answer_counts_when_the_finger_lifts_from_it()
    {
        var answers = 0;
        DialogueScript.SetQuestionDialogue(false, () => answers++, null, "DIALOGUE_INTRO_0", "DIALOGUE_INTRO_1");
        game.Run(seconds: 3);
        var yes = ScreenCoordinatesUtility.PictureToScreen(Sight.Of(DialogueScript.instance!.answerPromptsPlayer_Yes!));
        var finger = game.Input.TouchDown(yes);
        game.Run(seconds: 3);
        game.Input.TouchUp(finger);
        game.Step();
        Assert.Equal((1, 0), (DialogueScript.GetDialogueIndex(), answers));

        finger = game.Input.TouchDown(yes);
        game.Run(seconds: 0.2);
        // Lifting 300 pixels away from Yes takes the answer back: the question stays open, and the
        // tap after it still counts as the first answer.
        game.Input.TouchMove(finger, yes + new Vector2(0, 300));
        game.Run(seconds: 0.2);
        game.Input.TouchUp(finger);
        game.Step();
        Assert.Equal(0, answers);
        Tap(yes);
        Assert.Equal((1, false), (answers, DialogueScript.IsEnabled()));
    }

    [Fact]
    public void A_finger_that_rests_on_a_charm_reads_what_it_is()
    {
        game.Run(seconds: 1);
        game.Tap(new(0.99f));
        PowerupScript.Equip(PowerupScript.Identifier.LuckyCat, false, false);
        var cat = PowerupScript.GetPowerup_Quick(PowerupScript.Identifier.LuckyCat)!;
        SimplePlayer.LookAt(cat.GetBoundingBoxCenter());
        game.Run(seconds: 1);
        game.RunUntil(static () => DiegeticMenuController.MainMenu!.IsRunning());
        var finger = game.Input.TouchDown(Middle);
        game.Run(seconds: 1);
        // Read while the finger is still down, as the charm is shown for as long as it rests. The
        // opacity of 1 below means that the panel has faded in completely.
        Assert.Equal((true, cat), (InspectorScript.IsEnabled(), InspectorScript.CurrentlyInspectedPowerupGet()));
        Assert.Equal(1, InspectorScript.instance!.holder!.Get<OpacityGroup>()!.Opacity);
        game.Input.TouchUp(finger);
        game.Run(seconds: 1);
        // Lifting closes the panel and must not count as a tap as well, or the menu of the charm
        // would open.
        Assert.Equal((false, false), (InspectorScript.IsEnabled(), ScreenMenuScript.IsEnabled()));

        // A second finger ends it, too.
        game.Input.TouchDown(Middle);
        game.Run(seconds: 1);
        Assert.True(InspectorScript.IsEnabled());
        game.Input.TouchDown(Middle + 100 * Vector2.UnitX);
        game.Run(seconds: 0.1);
        Assert.False(InspectorScript.IsEnabled());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_charm_doesnt_slip_away_from_under_a_finger_that_rolls()
    {
        game.Run(seconds: 1);
        game.Tap(new(0.99f));
        CharmTable.Take(PowerupScript.Identifier.LuckyCat, PowerupScript.Identifier.RingBell);
        var (cat, bell) = (PowerupScript.list_EquippedNormal[0], PowerupScript.list_EquippedNormal[1]);
        SimplePlayer.LookAt(cat.GetBoundingBoxCenter());
        game.Run(seconds: 1);
        game.RunUntil(static () => DiegeticMenuController.MainMenu!.IsRunning());
        var finger = game.Input.TouchDown(Middle);
        game.Run(seconds: 0.05);
        // The direction has length 1, so the finger rolls exactly 70 pixels towards the bell. That
        // is within the 78 that still make a tap, and the charm under the finger when it landed
        // must be the one that is chosen.
        game.Input.TouchMove(finger, Middle + 70 * Vector2.Normalize(PlaceOf(bell.GetBoundingBoxCenter()) - Middle));
        game.Run(seconds: 0.05);
        game.Input.TouchUp(finger);
        game.Step();
        Assert.Equal(cat, PowerupScript.inspectedPowerup);
    }

    /// <summary>Everything is larger on a phone, but the picture isn't.</summary>
    [Fact]
    public void The_longest_text_of_a_charm_leaves_its_menu_free()
    {
        game.Run(seconds: 1);
        game.Tap(new(0.99f));
        PowerupScript.Equip(PowerupScript.Identifier.AncientCoin, false, false);
        // The modifier makes the text longer, since it has to be described too.
        GameplayData.Powerup_Modifier_Set(PowerupScript.Identifier.AncientCoin, PowerupScript.Modifier.symbolMultiplier, true);
        PowerupScript.GetPowerup_Quick(PowerupScript.Identifier.AncientCoin)!.Inspect();
        game.Step();
        var (text, menu) = (InspectorScript.instance!.textBackImage!.GameObject.Rect, ScreenMenuScript.instance!.backImage!.GameObject.Rect);
        // Both edges are brought into the same space before they are compared: the lower corner of
        // the text and, with its size added, the upper corner of the menu. Y grows upwards, so the
        // text is clear of the menu if its edge has the larger value.
        var (lowerEdge, upperEdge) = (text.Point(new(text.Corner, 0)).Y, menu.Point(new(menu.Corner + menu.Size, 0)).Y);
        Assert.True(lowerEdge > upperEdge, $"{lowerEdge} > {upperEdge}");
    }

    /// <summary>The first touch shows a charm, the second buys it.</summary>
    [Fact]
    public void Fingers_buy_what_they_have_seen()
    {
        game.Run(seconds: 1);
        game.Tap(new(0.99f));
        SimplePlayer.LookAt(RoomPlan.StoreCapsule(0).FocusPoint);
        game.Run(seconds: 1);
        var charm = StoreCapsuleScript.storePowerups[0]!;
        Tap(Middle);
        game.Run(seconds: 1);
        // After the first tap the charm is shown and both tickets are still there. The option
        // tapped next takes them, equips the charm and closes the panel and the menu.
        Assert.Equal((charm, 2), (InspectorScript.CurrentlyInspectedPowerupGet(), GameplayData.ThriskTicketsGet()));
        Tap(PlaceOf(ScreenMenuScript.instance!.optionsTextArray[0]));
        game.Run(seconds: 1);
        Assert.Equal((0, true), (GameplayData.ThriskTicketsGet(), charm.equippedChached));
        Assert.Equal((false, false), (InspectorScript.IsEnabled(), ScreenMenuScript.IsEnabled()));
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// At 400 pixels per inch the limit lies between 78 and 79 pixels, a little under a fifth of an
    /// inch. The middle row stays within it but lasts too long.
    /// </summary>
    [Theory]
    [InlineData(78, 0.1, true)]
    [InlineData(78, 0.4, false)]
    [InlineData(79, 0.1, false)]
    public void Only_a_short_touch_that_stays_is_a_tap(float pixels, double seconds, bool isTap)
    {
        game.Run(seconds: 1);
        var finger = game.Input.TouchDown(Middle);
        // The game sees the finger at its first place before it moves. Otherwise the distance
        // might be measured from where it ends.
        game.Step();
        game.Input.TouchMove(finger, Middle + pixels * Vector2.UnitX);
        game.Run(seconds);
        game.Input.TouchUp(finger);
        game.Step();
        // Read one step after the lift. The machine is in the middle of the view, so a real tap
        // must also have opened its menu half a second later.
        Assert.Equal(isTap, Layer.TapEnded());
        game.Run(seconds: 0.5);
        Assert.Equal(isTap, ScreenMenuScript.IsEnabled());
    }

    /// <summary>The room follows the finger, swings on for half a second when it lifts, and doesn't jump when another one comes.</summary>
    [Fact]
    public void Dragging_turns_the_view()
    {
        game.Run(seconds: 1);
        var finger = game.Input.TouchDown(Middle);
        game.Run(seconds: 0.1);
        for (var pixels = 0; pixels <= 200; pixels += 10)
        {
            game.Input.TouchMove(finger, Middle + pixels * Vector2.UnitX);
            game.Step();
        }
        var turned = CameraController.GetFreeCameraRotation().Y;
        // Dragging to the right turns the view to the left, so the angle falls below 0. After the
        // lift it must fall by more than 1 degree further and then come to rest.
        Assert.InRange(turned, -40, -5);
        game.Input.TouchUp(finger);
        game.Run(seconds: 0.5);
        var rest = CameraController.GetFreeCameraRotation().Y;
        Assert.True(rest < turned - 1);
        game.Run(seconds: 1);
        Assert.Equal(rest, CameraController.GetFreeCameraRotation().Y, 0.5);

        // The fingers are 100 pixels apart on both axes. If the view followed the wrong one after
        // the second is lifted, that gap would count as a drag, and the view would still swing
        // after the first lifts.
        var (first, second) = (game.Input.TouchDown(Middle), game.Input.TouchDown(Middle + 100 * Vector2.One));
        game.Step();
        game.Input.TouchUp(second);
        game.Run(seconds: 0.05);
        turned = CameraController.GetFreeCameraRotation().Y;
        game.Input.TouchUp(first);
        game.Run(seconds: 1);
        Assert.Equal(turned, CameraController.GetFreeCameraRotation().Y, 0.01);
        Assert.Empty(game.Errors);
    }

    /// <summary>Also after a charm was looked at. The camera itself stays where it is, or it would undo half of it.</summary>
    [Fact]
    public void Two_fingers_bring_the_room_nearer()
    {
        game.Run(seconds: 1);
        PowerupScript.Equip(PowerupScript.Identifier.LuckyCat, false, false);
        PowerupScript.GetPowerup_Quick(PowerupScript.Identifier.LuckyCat)!.Inspect();
        game.Run(seconds: 1);
        ScreenMenuScript.ForceClose_Death();
        game.Run(seconds: 2);
        var camera = CameraGame.firstInstance!.myCamera!;
        // Taken two seconds after the menu was closed, so that the way back from the charm is not
        // mistaken for an effect of the fingers.
        var (before, place) = (camera.FieldOfView, camera.Transform.Position);
        var (left, right) = (game.Input.TouchDown(Middle - 50 * Vector2.UnitX), game.Input.TouchDown(Middle + 50 * Vector2.UnitX));
        // The gap between the fingers grows from 100 to 600 pixels, enough to reach the limit of
        // the zoom. The field of view must then differ by minCameraFovOffset, while the position
        // of the camera stays the same.
        for (var pixels = 50; pixels <= 300; pixels += 10)
        {
            game.Input.TouchMove(left, Middle - pixels * Vector2.UnitX);
            game.Input.TouchMove(right, Middle + pixels * Vector2.UnitX);
            game.Step();
        }
        game.Step();
        Assert.Equal(before + Layer.minCameraFovOffset, camera.FieldOfView, 1f);
        game.Run(seconds: 0.5);
        Assert.Equal(0, Vector3.Distance(place, camera.Transform.Position), 0.05);
    }

    /// <summary>
    /// All three must hold: the machine can be idle while its menu does not run yet, and a touch on
    /// the lever would then come too early.
    /// </summary>
    private static bool IsReadyToSpin() =>
        GetGamePhase() == GamePhase.gambling && SlotMachineScript.StateGet() == SlotMachineScript.State.idle && DiegeticMenuController.SlotMenu!.IsRunning();

    /// <returns>The finger, which still rests.</returns>
    private int Pull(int pixels)
    {
        var place = PlaceOfLever();
        var finger = game.Input.TouchDown(place);
        game.Run(seconds: 0.1);
        // Moves down 20 pixels per step, as a hand would, and includes both ends: 100 pixels take
        // six steps, from 0 to 100. The caller has to lift the finger.
        for (var way = 0; way <= pixels; way += 20)
        {
            game.Input.TouchMove(finger, place - way * Vector2.UnitY);
            game.Step();
        }
        return finger;
    }

    /// <summary>
    /// One unit above the origin of the lever's menu element, from where there is room to pull
    /// down.
    /// </summary>
    private static Vector2 PlaceOfLever() => PlaceOf(Round.Machine.leverMenuElement!.Transform.Position + Vector3.UnitY);

    private static Vector2 PlaceOf(Vector3 point) => ScreenCoordinatesUtility.PictureToScreen(Sight.Of(point));

    /// <summary>On the line of letters, a little under its upper edge.</summary>
    private static Vector2 PlaceOf(Label option)
    {
        var menu = ScreenMenuScript.instance!;
        // The label's place is relative to a menu that is itself shifted, so both are added up.
        // The sum is then scaled like the menu holder to give a place on the canvas.
        var place = option.GameObject.Rect.AnchoredPosition + menu.positionShifter!.AnchoredPosition - 10 * Vector2.UnitY;
        return ScreenCoordinatesUtility.PictureToScreen(Sight.OnCanvas(place * menu.menuHolder!.Transform.LocalScale.X));
    }

    /// <summary>
    /// Takes window pixels, unlike game.Tap, which expects a place in the picture.
    /// </summary>
    private void Tap(Vector2 place) => game.Tap(ScreenCoordinatesUtility.ScreenToPicture(place));
}
