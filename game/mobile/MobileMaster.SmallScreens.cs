namespace Quarnvale;

/// <remarks>
/// Screens on a phone of 6.1 inches, where a unit of the canvas is 0.14 mm: what a finger must hit is 50 units high at least,
/// letters 15. Parts are found by their names.
/// </remarks>
public sealed partial class MobileMaster
{
    private const float ButtonHeight = 54;

    /// <summary>Both telephones: higher buttons below, and everything else makes room.</summary>
    private static void LayOutCalls()
    {
        const float rise = ButtonHeight - 39;
        var call = PhoneUiScript.instance!;
        foreach (var name in (ReadOnlySpan<string>)["Reroll Capsule", "Back Capsule"])
            Heighten(Part(call, name));
        for (var i = 0; i < GameplayData.PHONE_ABILITIES_NUM_MAX; i++)
            Part(call, $"Choice Capsule ({i})").AnchoredPosition += new Vector2(0, rise);
        foreach (var name in (ReadOnlySpan<string>)["Image", "Phone Dialogue Text"])
            Part(call, name).AnchoredPosition += new Vector2(0, rise);
        call.dialogueImageStartPos = Part(call, "Image").AnchoredPosition;

        var toy = ToyPhoneUIScript.instance!;
        foreach (var name in (ReadOnlySpan<string>)["Previous", "Back", "Next"])
            Heighten(Part(toy, name));
        for (var i = 0; i < toy.abilityDisplays.Length; i++)
            // The toy's name plate stays readable above them.
            Part(toy, $"Favour {i}").AnchoredPosition += new Vector2(0, 5);
    }

    /// <summary>A finger pushes the cards, so the arrows make room for a larger button between them.</summary>
    private static void LayOutCards()
    {
        var box = DeckBoxUI.instance!;
        Part(box, "<").GameObject.SetActive(false);
        Part(box, ">").GameObject.SetActive(false);
        var action = Part(box, "Action Button");
        (action.SizeDelta, action.AnchoredPosition) = (new(300, 52), action.AnchoredPosition + new Vector2(0, 2));
        Part(box, "Image Leaderboards").SizeDelta = new(190, ButtonHeight);
        Part(box, "Text Leaderboards").SizeDelta = new(174, ButtonHeight);

        var inspector = CardsInspectorScript.instance!;
        Part(inspector, "Panel").AnchoredPosition = new(0, -4);
        inspector.titleText!.GameObject.Get<Label>()!.FontSize = 27;
        Part(inspector, "Title").SizeDelta = new(660, 28);
        var description = Part(inspector, "Description");
        (description.AnchoredPosition, description.SizeDelta) = (new(0, -44), new(656, 68));
    }

    /// <summary>The glass fills the picture already: on it a unit is 105 mm.</summary>
    private static void LayOutTerminal()
    {
        const float letters = 0.034f, button = 0.068f;
        var terminal = TerminalScript.instance!;
        foreach (var name in (ReadOnlySpan<string>)["Page Down", "Page Up", "Buy Button", "Log Out Button"])
            Part(terminal, name).SizeDelta = Part(terminal, name).SizeDelta with { Y = button };
        var description = Part(terminal, "Description Text");
        (description.AnchoredPosition, description.SizeDelta) = (description.AnchoredPosition with { Y = -0.005f }, new(0.42f, 0.255f));
        var mission = Part(terminal, "Unlock Infos Text");
        (mission.AnchoredPosition, mission.SizeDelta) = (mission.AnchoredPosition with { Y = -0.19f }, new(0.42f, 0.1f));
        foreach (var text in (ReadOnlySpan<Label>)[terminal.inspector_DescriptionText!, terminal.inspector_UnlockInfosText!, terminal.collectionTitleText!, terminal.buyText!])
            text.MaxFontSize = letters;
    }

    private static void LayOutSeed()
    {
        foreach (var button in (ReadOnlySpan<Component>)[SeedMenuScript.instance!.okButton!, SeedMenuScript.instance.backButton!])
            Heighten(button.GameObject.Rect);
    }

    /// <summary>No higher than a finger needs: the cup stands right above the tabs, the first run right below.</summary>
    private static void LayOutBoards()
    {
        var boards = LeaderboardsUIScript.instance!;
        foreach (var tab in (ReadOnlySpan<RectTransform>)
            [.. boards.tabsRct, .. boards.tabsCursRct, .. boards.tabLabels.Select(static label => label.GameObject.Rect),
            boards._backButtonRectTransform!, boards._backButtonHoverBackgroundRectTransform!,
            boards._nativeLeaderboardsButtonRectTransform!, boards._nativeLeaderboardsButtonHoverBackgroundRectTransform!])
            tab.SizeDelta += new Vector2(0, 50 - 36);
    }

    private static void LayOutAnswers()
    {
        foreach (var (name, side) in (ReadOnlySpan<(string, int)>)[("Yes", -1), ("No", 1)])
        {
            var answer = Part(DialogueScript.instance!, name);
            for (var i = 0; i < answer.ChildCount; i++)
            {
                var part = (RectTransform)answer.Child(i);
                part.SizeDelta += new Vector2(48, ButtonHeight - 39);
                part.AnchoredPosition = new(side * 110, -241);
            }
        }
    }

    private static void Heighten(RectTransform button) => button.SizeDelta = button.SizeDelta with { Y = ButtonHeight };

    private static RectTransform Part(Component screen, string name) => (RectTransform)screen.Transform.FindDeepChild(name)!;
}
