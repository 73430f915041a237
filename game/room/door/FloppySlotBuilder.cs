namespace Quarnvale;

/// <summary>A slot by the exit, for a disk.</summary>
public static class FloppySlotBuilder
{
    public static GameObject Build()
    {
        var slot = new GameObject("Floppy Slot");
        var holder = slot.Anchor("Holder", Vector3.Zero);
        holder.Part("Slot", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Iron[3], Palette.Iron[5]).Box(new(0, 0.45f, 0), new(0.7f, 0.9f, 0.22f), 0.05f)
            .Paint(Palette.Iron[0]).Box(new(0, 0.58f, -0.11f), new(0.52f, 0.07f, 0.03f))
            .Paint(Palette.Blood[3]).Box(new(0.2f, 0.25f, -0.11f), new(0.08f, 0.08f, 0.04f)));
        return slot;
    }
}
