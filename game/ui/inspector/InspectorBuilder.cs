namespace Quarnvale;

/// <summary>The dark plate with brass corners that tells of a charm, at the upper edge of the picture.</summary>
public static class InspectorBuilder
{
    private static readonly Vector2 TopCenter = new(0.5f, 1);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Inspector");
        thing.Rect.Stretch();
        // Phones scale it, and it stays at the edge.
        thing.Rect.Pivot = TopCenter;
        var holder = thing.Hang("Holder", TopCenter, new(0, -10), Vector2.Zero);
        var plate = holder.Hang("Plate", TopCenter, Vector2.Zero, Vector2.Zero).Frame(Textures.DialoguePlate, Textures.DialogueBorder);
        plate.GameObject.Filling("Pane", 8 * InterfaceParts.PixelSize).Picture(Textures.DialoguePane);
        var title = holder.Hang("Title", TopCenter, new(0, -20), new(460, 24)).Heading();
        // Only the longest names, with a modifier, need smaller letters.
        (title.AutoSize, title.MaxFontSize, title.MinFontSize) = (true, title.FontSize, 9);
        var description = holder.Hang("Description", TopCenter, new(0, -46), new(460, 200)).Line();
        (description.Wraps, description.Anchor, description.Color) = (true, TextAnchor.Top, Palette.Iron[7]);
        thing.Add(new InspectorScript { holder = holder, textBackImage = plate, titleText = title, descriptionText = description });
        return thing;
    }
}
