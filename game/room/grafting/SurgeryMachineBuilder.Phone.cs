namespace Quarnvale;

/// <remarks>What phones add to the screen. Everything on it moves up afterwards, so these begin below it.</remarks>
public static partial class SurgeryMachineBuilder
{
    /// <summary>As near as coins and tickets in the upper corners allow.</summary>
    private const float DistanceOnPhones = 1.3f, EyeOverMiddle = 0.085f;

    private const float ButtonsHeight = -0.362f;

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
        help.Add<SurgeryMachineTutorialScreen>();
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
