namespace Quarnvale;

/// <summary>The key in the player's pocket, turning in the lower right corner. The save icon makes way for it.</summary>
public static class RewardUIBuilder
{
    private const float UnitsPerModelUnit = 62;

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Carried Key");
        thing.Rect.Stretch();
        var holder = thing.Hang("Holder", new(1, 0), new(-14, 14), new(64, 92));
        var drawerKey = Key(holder, "Drawer Key", KeyModels.DrawerKey);
        var doorKey = Key(holder, "Door Key", KeyModels.DoorKey);
        thing.Add(new RewardUIScript
        {
            holder = holder,
            drawerKeyHolder = drawerKey,
            doorKeyHolder = doorKey,
            skeletonKeyRenderer = doorKey.GetInChildren<MeshRenderer>(),
        });
        return thing;
    }

    private static GameObject Key(GameObject holder, string name, Action<MeshBuilder> shape)
    {
        var key = holder.Hang(name, new(0.5f), Vector2.Zero, Vector2.Zero);
        key.Transform.LocalScale = new(UnitsPerModelUnit);
        key.Part("Model", Surfaces.Worn, shape);
        // Lifts it off whatever part of the room lies behind.
        key.Add(new Outline { Color = Palette.Iron[0], Width = 2.5f * Outline.WidthsInUnit });
        return key;
    }
}
