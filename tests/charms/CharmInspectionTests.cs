/*
 * Plays through the inspection of a charm, from looking at it to choosing from the menu, and
 * checks the camera, the panel and the options together. Most of it starts with OnTheTable, which
 * equips a charm, and then either presses real inputs or calls Inspect directly. OptionsOf opens
 * the menu, reads it and closes it again, so it can be called several times in one test. The game
 * is in the preparation phase unless a test changes it, and that phase decides which options
 * appear.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using GamePhase = Quarnvale.GameplayMaster.GamePhase;

namespace Quarnvale.Tests;

public sealed class CharmInspectionTests : IDisposable
{
    /// <summary>More than menus need to react after they were blocked.</summary>
    private const double Rest = 0.6;

    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    /// <summary>
    /// The phase is set before any test body runs, because the gambling phase leaves only "Leave it
    /// be" in the menu.
    /// </summary>
    public CharmInspectionTests() => GameplayMaster.instance!.gamePhase = GamePhase.preparation;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_charm_is_found_looked_at_and_thrown_away_with_either_device(bool byGamepad)
    {
        var horseShoe = OnTheTable(HorseShoe);
        OnTheTable(LuckyCat);
        SimplePlayer.LookAt(horseShoe.GetBoundingBoxCenter());
        if (byGamepad)
            game.Input.Press(Controls.JoystickElement.DPadUp);
        game.Run(Rest);
        game.RunUntil(() => horseShoe.myOutline!.Enabled, atMostSeconds: 3);
        Assert.StartsWith("Look closer", PromptGuideScript.instance!.text!.Text);

        // Position, angles and field of view are noted before the selection, since inspecting
        // moves the camera and narrows its view. The end of the test compares against them.
        var (stand, angles, view) = (Eyes.Position, Eyes.EulerAngles, CameraGame.firstInstance!.myCamera!.FieldOfView);
        Select();
        game.Run(Rest);
        Assert.Equal((horseShoe, true, true), (inspectedPowerup, InspectorScript.IsEnabled(), CameraIsInspecting()));
        Assert.StartsWith(horseShoe.NameGet(true, true, true)!, InspectorScript.instance!.titleText!.Text);
        Assert.Equal(-20, CameraGame.firstInstance.myCamera.FieldOfView - view, 1.5);
        var (bottom, top) = horseShoe.GetBoundingBox()!.Value;
        // Taking the top corner with the X and Z of the bottom one gives a point straight above
        // it. The difference in Y is then the height of the charm in the picture, not a slant
        // across its box.
        Assert.InRange(Sight.Of(top with { X = bottom.X, Z = bottom.Z }).Y - Sight.Of(bottom).Y, 0.18f, 0.3f);
        var menu = ScreenMenuScript.instance!;
        // The empty fourth text shows that the menu ends after three options. The +1 promised here
        // is the ticket counted after the throw.
        Assert.Equal(["Leave it be", "Into a drawer", "Throw it away +1<sprite name=\"ThriskTicket\">", ""], menu.optionsTextArray[..4].Select(option => option.Text));

        var tickets = GameplayData.ThriskTicketsGet();
        if (byGamepad)
        {
            // Two steps down lead from the first option, index 0, to "Throw it away" at index 2.
            for (var i = 0; i < 2; i++)
                game.Press(Controls.JoystickElement.DPadDown);
        }
        else
        {
            // The option's position is relative to the shifted menu, so the two are added, and the
            // pointer goes 12 units lower, before the canvas point is turned into one to point at.
            var place = menu.positionShifter!.AnchoredPosition + menu.optionsTextArray[2].GameObject.Rect.AnchoredPosition - new Vector2(0, 12);
            game.PointAt(Sight.OnCanvas(place));
        }
        Select();
        Assert.Equal((tickets + 1, false, false), (GameplayData.ThriskTicketsGet(), IsEquipped(HorseShoe), InspectorScript.IsEnabled()));
        // The panel closes at once, but the camera needs time to travel back, so its pose is
        // compared only after the inspection has ended.
        game.RunUntil(() => !CameraIsInspecting(), 2);
        // Both lengths are zero or more, so a sum near zero means that neither the angles nor the
        // position differ.
        Assert.Equal(0, (Eyes.EulerAngles - angles).Length() + (Eyes.Position - stand).Length(), 0.01);
        Assert.Empty(game.Errors);

        void Select()
        {
            if (byGamepad)
                game.Press(Controls.JoystickSelectionButton_GetByPlatform());
            else
                game.Press(Controls.MouseElement.LeftButton);
        }
    }

    [Fact]
    public void What_can_be_done_depends_on_the_charm_and_the_moment()
    {
        Assert.Equal(["Leave it be", "Into a drawer", "Throw it away"], OptionsOf(OnTheTable(LuckyCat)));
        Assert.Equal(["Look elsewhere", "Look elsewhere", "Look elsewhere"], OptionsOf(OnTheTable(Skeleton_Arm1)));
        // PutInDrawer_Quick needs an unlocked drawer, so this comes before the Ankh is stored.
        DrawersScript.instance!.drawerIsUnlocked[0] = true;
        var kept = GetPowerup_Quick(Ankh)!;
        Assert.True(PutInDrawer_Quick(Ankh));
        Assert.Equal("Put it to use", OptionsOf(kept)[1]);
        // A charm in a drawer opens the menu without taking the camera. The menu must be closed
        // again before OptionsOf opens the next one.
        kept.Inspect();
        Assert.False(CameraIsInspecting());
        ScreenMenuScript.ForceClose_Death();
        GameplayMaster.instance!.gamePhase = GamePhase.gambling;
        Assert.Equal(["Leave it be"], OptionsOf(GetPowerup_Quick(LuckyCat)!));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Death_and_a_closed_drawer_give_the_camera_back()
    {
        var charm = OnTheTable(LuckyCat);
        var before = (Eyes.Position, Eyes.EulerAngles);
        charm.Inspect();
        // A tenth of a second is enough for the camera to leave its place, so the later return to
        // the same pose proves something.
        game.Run(0.1);
        Assert.NotEqual(before, (Eyes.Position, Eyes.EulerAngles));
        ForceCloseInspection_Death();
        game.Step();
        Assert.Equal((false, false, before), (CameraIsInspecting(), CameraController.HasDisabledReasons(), (Eyes.Position, Eyes.EulerAngles)));

        // The forced end of the inspection is followed by closing the menu, so the second
        // inspection starts afresh.
        ScreenMenuScript.ForceClose_Death();
        charm.Inspect();
        game.Run(0.1);
        // Switching the object off must free the camera within the call itself: no step runs
        // before the pose is compared.
        charm.GameObject.SetActive(false);
        Assert.Equal((false, false, before), (CameraIsInspecting(), CameraController.HasDisabledReasons(), (Eyes.Position, Eyes.EulerAngles)));
    }

    [Fact]
    public void The_panel_follows_the_store_and_the_language()
    {
        var (cat, shoe) = (GetPowerup_Quick(LuckyCat)!, GetPowerup_Quick(HorseShoe)!);
        StoreCapsuleScript.storePowerups[1] = cat;
        PlacementRefresh_Store();
        Assert.Equal(ItemOrganizerScript.GetStoreTransform(1), cat.Transform.Parent);
        // The guide type store_box1 belongs to index 1 of storePowerups. Hovering over such an
        // element is what makes the panel show the charm placed there.
        var door = new DiegeticMenuElement { promptGuideType = PromptGuideScript.GuideType.store_box1 };
        DiegeticMenuController.MainMenu!.HoveredElement = new GameObject("Door").Add(door);
        PromptGuideScript.SetGuideType(PromptGuideScript.GuideType.store_box1);
        DiegeticMenuController.MainMenu.NavigationDisable_SetReason("test");
        game.Step();
        game.Step();
        Assert.Equal(cat, InspectorScript.CurrentlyInspectedPowerupGet());

        // The title is emptied by hand, so only the change of language can have filled it again.
        InspectorScript.instance!.titleText!.Text = "";
        Translation.LanguageSet(Translation.Language.Italian);
        Assert.NotEmpty(InspectorScript.instance.titleText.Text);

        StoreCapsuleScript.storePowerups[1] = shoe;
        // A swap takes two steps: the first closes the panel of the old charm, the second opens it
        // for the new one. An emptied place needs just the closing step.
        game.Step();
        Assert.False(InspectorScript.IsEnabled());
        game.Step();
        Assert.Equal(shoe, InspectorScript.CurrentlyInspectedPowerupGet());
        StoreCapsuleScript.storePowerups[1] = null;
        game.Step();
        Assert.False(InspectorScript.IsEnabled());
    }

    private static Transform Eyes => CameraGame.firstInstance!.Transform;

    /// <summary>
    /// Fails the test at once if the table refuses the charm, so callers can rely on it being
    /// equipped.
    /// </summary>
    private static PowerupScript OnTheTable(Identifier identifier)
    {
        Assert.True(Equip(identifier, false, false));
        return GetPowerup_Quick(identifier)!;
    }

    /// <summary>
    /// Reads the options up to the first empty text, so the length of the result is the number
    /// offered. The menu is closed and given its rest before returning, so the next call finds it
    /// ready.
    /// </summary>
    private string[] OptionsOf(PowerupScript charm)
    {
        charm.Inspect();
        Assert.Equal(charm, inspectedPowerup);
        string[] options = [.. ScreenMenuScript.instance!.optionsTextArray.Select(option => option.Text).TakeWhile(text => text != "")];
        ScreenMenuScript.ForceClose_Death();
        game.Run(Rest);
        return options;
    }
}
