using GuideType = Quarnvale.PromptGuideScript.GuideType;

namespace Quarnvale.Tests;

/// <summary>A menu of boxes in front of the game's camera. It opens over the room's own.</summary>
internal sealed class TestMenu
{
    /// <param name="places">In units to the right, up and away, as the camera sees them.</param>
    internal TestMenu(params Vector3[] places)
    {
        var root = new GameObject("Test Menu");
        foreach (var place in places)
        {
            var box = new GameObject($"Box {Boxes.Count}");
            root.Transform.Hang(box);
            box.Transform.Position = Camera.Transform.Position + Camera.Transform.Direction(place);
            box.Transform.Rotation = Camera.Transform.Rotation;
            var number = Boxes.Count;
            Boxes.Add(box.Selectable(GuideType.terminal, () => Selected.Add(number), block: new(0.4f)));
            box.Get<BoxCollider>()!.Center = Vector3.Zero;
        }
        Menu = root.Menu(new(), [.. Boxes]);
        World.Add(root);
        Menu.OpenMe();
    }

    internal List<DiegeticMenuElement> Boxes { get; } = [];

    internal DiegeticMenuController Menu { get; }

    /// <summary>Numbers of the boxes, in the order in which they were selected.</summary>
    internal List<int> Selected { get; } = [];

    internal int Hovered => Boxes.FindIndex(box => box == Menu.HoveredElement);

    private static Camera Camera => CameraGame.firstInstance!.myCamera!;
}
