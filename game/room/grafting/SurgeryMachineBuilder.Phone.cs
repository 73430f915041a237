/*
 * Supplies the phone layout of the grafting machine: two buttons, a help page and a nearer camera.
 * ForPhones hands the objects over as functions, so nothing is built until one is called, and each
 * call builds a new object. HelpScreen joins a hidden page to the SurgeryMachineTutorialScreen
 * that shows and hides it.
 */
namespace Quarnvale;

/// <remarks>What phones add to the screen. Everything on it moves up afterwards, so these begin below it.</remarks>
public static partial class SurgeryMachineBuilder
{
    /// <summary>As near as coins and tickets in the upper corners allow.</summary>
    private const float DistanceOnPhones = 1.3f, EyeOverMiddle = 0.085f;

    /// <summary>
    /// The screen is 0.7 high in these units, so its lower edge is at -0.35 and the buttons' middle
    /// lies 0.012 below that.
    /// </summary>
    private const float ButtonsHeight = -0.362f;

    /// <summary>
    /// The buttons reach from 0.09 to 0.47 on either side, which leaves 0.18 free between them. The
    /// camera takes the machine's yaw, and so faces the screen squarely however the machine is
    /// turned in the room.
    /// </summary>
    public static SurgeryMachine.MobileConfig ForPhones() => new()
    {
        TutorialScreenTemplate = HelpScreen,
        TutorialButtonTemplate = static () => PhoneButton("Help Button", new(0.28f, ButtonsHeight), new(0.38f, 0.08f)),
        BackButtonTemplate = static () => PhoneButton("Back Button", new(-0.28f, ButtonsHeight), new(0.38f, 0.08f)),
        CameraPosition = RoomPlan.SurgeryMachine.Point(0, Screen.Y + EyeOverMiddle, Screen.Z - DistanceOnPhones),
        CameraRotation = new(0, RoomPlan.SurgeryMachine.Yaw, 0),
    };

    private static GameObject HelpScreen()
    {
        var help = Rect("Help", Whole);
        var page = help.Layer("Page");
        // Before the buttons of the screen, which all move up.
        page.Transform.LocalPosition = new(0, 0.06f, -0.06f);
        page.Hang("Plate", new(0.5f), new(0, -0.094f), new(0.91f, 0.712f)).Add(new Image { Color = Palette.Iron[0] });
        var title = page.Print("Title", new(0, 0.215f), new(0.92f, 0.07f), 0.06f);
        // The picture with index 1 stands in the middle, so the row is centred for three: at
        // -0.29, 0 and 0.29, with gaps of 0.03 between pictures 0.26 wide.
        for (var i = 0; i < Textures.GraftHelp.Length; i++)
            page.Hang($"Picture ({i})", new(0.5f), new(0.29f * (i - 1), 0.1f), new(0.26f, 0.13f)).Add(
                new Image { Sprite = new(Textures.GraftHelp[i]), Color = SurgeryMachine.ORANGE, IgnoresPointer = true });
        var text = page.PrintLines("Explanation", new(0, -0.085f), new(0.9f, 0.2f), 0.05f);
        var button = page.Hang("OK Button", new(0.5f), new(0, -0.27f), new(0.5f, 0.1f));
        Plate(button).Color = SurgeryMachine.ORANGE;
        var back = button.Add<PushButton>();
        button.Add(new ButtonClickSound { SoundConfig = new(AssetMaster.GetSound("SoundMenuSelect"), 1) });
        // The script reads its first state from the page, so it starts closed. It sits on the
        // parent, which stays active while the page is hidden.
        page.SetActive(false);
        help.Add(new SurgeryMachineTutorialScreen
        {
            _rootContainer = page,
            _titleText = title,
            _mainText = text,
            _backButton = back,
            _backButtonText = button.Print("Text", Vector2.Zero, new(0.46f, 0.07f), 0.055f),
        });
        return help;
    }

    private static GameObject PhoneButton(string name, Vector2 middle, Vector2 size)
    {
        var button = Rect(name, size);
        button.Rect.AnchoredPosition = middle;
        button.Add(new Canvas { Where = Canvas.Standing.InRoom });
        Plate(button).Color = SurgeryMachine.ORANGE;
        button.Print("Text", Vector2.Zero, size - new Vector2(0.04f, 0.02f), 0.05f);
        return button;
    }
}
