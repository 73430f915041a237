/*
 * Builds the disk slot with one material for each mood and wires them into FloppySlotScript, which
 * picks the face and switches the two light effects. The face hangs under a holder that the script
 * shakes, while the effects hang on the slot itself and keep still.
 */
namespace Quarnvale;

/// <summary>A slot by the exit, for a disk. It has moods.</summary>
public static class FloppySlotBuilder
{
    public static GameObject Build()
    {
        var slot = new GameObject("Floppy Slot");
        var holder = slot.Anchor("Holder", Vector3.Zero);
        // Serves both as the first face and as the script's material for level 0.
        var asleep = Mood(Textures.DiskSlotAsleep);
        var face = holder.Part("Face", asleep, static mesh => mesh.Panel(Vector3.Zero, 0.8f, 1), new(0, 0.45f, -0.13f));
        // Hollow: something right behind the face would make it flicker.
        face.Part("Case", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Iron[3], Palette.Iron[5]).Frame(new(0, 0, 0.12f), 0.78f, 0.98f, 0.05f, 0.22f, 0.02f));
        slot.Add(new FloppySlotScript
        {
            holder = holder,
            meshRenderer = face.Get<MeshRenderer>(),
            material_666 = asleep,
            material_666_Ignored1 = Mood(Textures.DiskSlotAwake),
            material_666_Ignored2 = Mood(Textures.DiskSlotHungry),
            material_666_Ignored3 = Mood(Textures.DiskSlotFurious),
            material_999 = Mood(Textures.DiskSlotBlessed),
            effectsHolder999 = Shine(slot, "Blessing", Palette.Brass[5]),
            effectsHolderSuper666 = Shine(slot, "Fury", Palette.Blood[3]),
        });
        return slot;
    }

    /// <summary>
    /// Makes a new material on each call, because the script changes the emission of single moods.
    /// </summary>
    private static Material Mood(Picture picture) => new(picture.Name) { Texture = picture, Emission = Color.White * 0.12f };

    /// <summary>
    /// Returned switched on; FloppySlotScript hides both effects in Start.
    /// </summary>
    private static GameObject Shine(GameObject slot, string name, Color color)
    {
        var shine = slot.Anchor(name, new(0, 0.45f, 0));
        shine.Halo(color * 0.25f, new(0, 0, -0.2f), 2.4f, 2.6f);
        shine.Lamp(color, 0.5f, 4, new(0, 0, -1.4f));
        return shine;
    }
}
