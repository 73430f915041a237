namespace Quarnvale;

/// <summary>All that lies over the room's picture. A new screen is a line here.</summary>
public static class GameInterface
{
    /// <summary>Later ones cover earlier ones.</summary>
    private static readonly Func<GameObject>[] Screens =
    [
        AimCross.Build,
        SlotSidePrompts.Build,
        CarriedKey.Build,
        MemoNote.Build,
        PromptLine.Build,
        QuickRestartBar.Build,
        PlaytestSurvey.Build,
        LoadingNotice.Build,
        Hud.Build,
        PopUpMenu.Build,
        DialogueBox.Build,
        TourGuide.Build,
    ];

    public static GameObject Build() => InterfaceCamera.Build(Screens);
}
