namespace Quarnvale;

/// <summary>All that lies over the room's picture. A new screen is a line here.</summary>
public static class GameInterface
{
    /// <summary>Later ones cover earlier ones.</summary>
    private static readonly Func<GameObject>[] Screens =
    [
        AimCrossBuilder.Build,
        SlotSideUIBuilder.Build,
        RewardUIBuilder.Build,
        MemoBuilder.Build,
        PromptGuideBuilder.Build,
        QuickRestartUiBuilder.Build,
        PlaytestSurveyBuilder.Build,
        LoadingScreenNotificationsBuilder.Build,
        PhoneUiBuilder.Build,
        ToyPhoneUIBuilder.Build,
        MagazineBuilder.Build,
        TwitchUiBuilder.Build,
        GeneralUiBuilder.Build,
        SeedMenuBuilder.Build,
        DeckBoxUIBuilder.Build,
        MemoryPackDealBuilder.Build,
        LeaderboardsBuilder.Build,
        CardsInspectorBuilder.Build,
        ScreenMenuBuilder.Build,
        InspectorBuilder.Build,
        DialogueBuilder.Build,
        TutorialBuilder.Build,
        StatsBuilder.Build,
        EndingCreditsBuilder.Build,
        GraftEndingBuilder.Build,
    ];

    /// <summary>Over all others, for developers.</summary>
    private static readonly Func<GameObject>[] Panels = [DeveloperPanelBuilder.Shortcuts, DeveloperPanelBuilder.TouchPanel];

    /// <summary>Each screen alone, for whoever makes them ahead of time.</summary>
    public static IReadOnlyList<Func<GameObject>> Pieces => Screens;

    public static GameObject Build() => InterfaceCamera.Build(
        Game.IsForDevelopers ? [.. Screens, .. Panels.AsSpan(0, Game.IsPhone ? 2 : 1)] : Screens);
}
