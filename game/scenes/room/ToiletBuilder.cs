/*
 * Builds three separate objects for the bathroom: the toilet, the trash bin and the magazine rack.
 * Build assembles the toilet and passes a WCScript the worn bowl's renderer, a golden material, a
 * clean second bowl and the animated stream; the sticker on the tank gets its own script. The bin
 * and the rack likewise end with a script on their root. Bowl draws the shape for both toilets,
 * and most other shapes are lambdas beside the part they belong to.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>The bathroom corner: a toilet with a high tank, a bin, and something to read.</summary>
public static class ToiletBuilder
{
    public static GameObject Build()
    {
        // The solid is only 2.4 high, whatever height the plan gives, while the block for
        // selecting below uses the plan's full size.
        var toilet = new GameObject("Toilet").Solid(RoomPlan.Toilet.Size with { Y = 2.4f });
        // The renderer is kept because WCScript is given it together with the golden material.
        var bowl = toilet.Part("Bowl", Surfaces.Worn, Bowl).Get<MeshRenderer>();
        // Centred on the bowl's own axis at z -0.35. The bowl's inner wall has radius 0.5 at this
        // height, so a disc of 0.46 fits inside.
        toilet.Part("Water", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Water[2]).Cylinder(new(0, 1.62f, -0.35f), 0.46f, 0.03f, 10));
        Sticker(toilet);
        toilet.Lamp(Palette.Water[3], 1.1f, 5.5f, new(0, 3.2f, -1.2f));
        toilet.Selectable(GuideType.wcInspect, GameplayMaster.FCall_WcMenuOpen, block: RoomPlan.Toilet.Size);
        // CleanBowl and Stream also add their objects to the toilet as children; the script gets
        // references to them.
        toilet.Add(new WCScript
        {
            wcRenderer = bowl,
            matGoldenWc = new("Golden toilet") { Texture = Textures.Worn, Color = new(1.25f, 0.85f, 0.3f), Emission = Palette.Brass[3] * 0.35f },
            cleanWc = CleanBowl(toilet),
            actualPiss = Stream(toilet),
        });
        return toilet;
    }

    /// <summary>For whoever finished everything twice: it has never looked like this.</summary>
    private static GameObject CleanBowl(GameObject toilet)
    {
        // Same shape and same place as the worn bowl, so the two coincide exactly whenever both
        // are active. Only the material and the halo set it apart.
        var clean = toilet.Part("Clean Bowl", new("Clean toilet") { Emission = Palette.Water[3] * 0.25f }, Bowl);
        clean.Halo(Palette.Iron[7] * 0.4f, new(0, 2.6f, -1.3f), 4.5f, 6);
        return clean;
    }

    private static GameObject Stream(GameObject toilet)
    {
        // The jet's last point, (0, -1.62, 2.2) from here, comes to height 1.68 and z -0.4: just
        // over the water, whose top is at 1.65, and close to the middle of the bowl.
        var stream = toilet.Anchor("Stream", new(0, 3.3f, -2.6f));
        stream.Part("Jet", Surfaces.Glowing, static mesh => mesh
            .Paint(Palette.Brass[5]).Tube([new(0, -0.3f, -0.9f), new(0, 0, 0), new(0, 0.1f, 0.8f), new(0, -0.4f, 1.5f), new(0, -1.62f, 2.2f)], 0.03f, 5, 0.05f));
        // Must stay the second part, because the animation below reaches it as Child(1).
        stream.Part("Splash", Surfaces.Glowing, static mesh => mesh
            .Paint(Palette.Brass[4]).Ring(Vector3.Zero, 0.13f, 0.02f, 8, 4), new(0, -1.64f, 2.2f));
        // A looping clip of length 1. The sway is one full sine of 3 degrees, and the splash grows
        // from 0.6 towards 1.6 six times per loop; at time 0.25 the angle is 3 and the scale 1.1.
        // Both are back at their start at time 1, so the loop has no seam of its own.
        stream.Add(new Animator()).Add(new("Flow", 1, static (stream, time) =>
        {
            stream.Transform.LocalEulerAngles = new(0, 3 * MathF.Sin(time * MathF.Tau), 0);
            stream.Transform.Child(1).LocalScale = new(0.6f + time * 6 % 1);
        }, Loop: true));
        return stream;
    }

    private static void Sticker(GameObject toilet)
    {
        // The tank's front face is at z 0.275, so the sticker floats 0.025 before it.
        var sticker = toilet.Anchor("Sticker", new(0, 4.1f, 0.25f));
        sticker.Add(new GoldenToiletStickerScript
        {
            sprRend = sticker.Anchor("Picture", new(-0.3f, 0, 0)).Add(new SpriteRenderer { Sprite = AssetMaster.GetSprite("ToiletSticker"), UnitsPer32Pixels = 1.2f }),
            percText = sticker.Anchor("Percentage", new(0.28f, 0, -0.01f)).Letters(0.34f, Color.White),
            cleanToiletSpr = AssetMaster.GetSprite("ToiletStickerClean"),
        });
    }

    public static GameObject BuildBin()
    {
        var bin = new GameObject("Trash Bin").Solid(RoomPlan.Bin.Size);
        // The drawn body hangs under this child and not under the root, so the bounce can move it
        // without moving the solid.
        var bounce = bin.Anchor("Bounce", Vector3.Zero);
        Bounces.OfBin(bounce);
        bounce.Part("Body", Surfaces.Worn, static mesh =>
        {
            // The outline climbs the outside, crosses the rim at 1.86 and comes down the inside to
            // 0.9, where the rubbish hides that it stops.
            mesh.Paint(Palette.Iron[4], Palette.Iron[6]).Lathe(Vector3.Zero, [new(0.42f, 0), new(0.46f, 0.1f), new(0.55f, 1.7f), new(0.62f, 1.72f), new(0.62f, 1.86f), new(0.5f, 1.86f), new(0.42f, 0.9f)], 9);
            // Nine ribs at steps of 40 degrees make a full turn, one for each of the nine sides of
            // the bin.
            mesh.Paint(Palette.Iron[2]);
            for (var i = 0; i < 9; i++)
                mesh.At(Vector3.Zero, new(0, i * 40, 0)).Box(new(0, 0.9f, -0.5f), new(0.06f, 1.4f, 0.05f));
            // Crumpled things, and one that looks back.
            mesh.At(Vector3.Zero).Paint(Palette.Bone[2]).Ball(new(0.12f, 1.5f, -0.1f), 0.24f, 6).Ball(new(-0.2f, 1.42f, 0.1f), 0.22f, 6)
                .Paint(Palette.Blood[3]).Ball(new(0.14f, 1.62f, -0.3f), 0.07f, 6);
            mesh.KeepFront().Hollow().Fade(0, 1.2f, 0.45f);
        });
        bin.Add<TrashBinScript>();
        return bin;
    }

    public static GameObject BuildMagazineRack()
    {
        var rack = new GameObject("Magazine Rack").Solid(RoomPlan.MagazineRack.Size);
        rack.Part("Rack", Surfaces.Worn, static mesh =>
        {
            mesh.Paint(Palette.Iron[4]);
            // The front rails lean back as they rise; the shelves and magazines follow by moving
            // 0.13 back per level.
            foreach (var x in (ReadOnlySpan<float>)[-0.56f, 0.56f])
                mesh.Tube([new(x, 0, -0.3f), new(x, 2, 0), new(x, 4.4f, 0.25f)], 0.06f, 5).Tube([new(x, 0, 0.35f), new(x, 2, 0)], 0.05f, 5);
            for (var shelf = 0; shelf < 3; shelf++)
                mesh.Paint(Palette.Iron[4]).Box(new(0, 1.1f + shelf * 1.15f, -0.22f + shelf * 0.13f), new(1.16f, 0.06f, 0.42f)).Box(new(0, 1.3f + shelf * 1.15f, -0.42f + shelf * 0.13f), new(1.16f, 0.06f, 0.04f));
            // Integer division gives the shelf and the remainder the column: magazine 3 is on the
            // second shelf at x 0.26. They lean by -7, -2, 3 and 8 degrees. The third shelf stays
            // free for the readable magazine.
            for (var i = 0; i < 4; i++)
                mesh.At(new(i % 2 * 0.52f - 0.26f, 1.62f + i / 2 * 1.15f, -0.2f + i / 2 * 0.13f), new(7, 0, i * 5 - 7))
                    .Paint((i % 4) switch { 0 => Palette.Holy[2], 1 => Palette.Enamel[3], 2 => Palette.Water[2], _ => Palette.Blood[2] }).Box(Vector3.Zero, new(0.5f, 0.9f, 0.05f))
                    .Paint(Palette.Bone[2]).Box(new(0, 0.28f, -0.03f), new(0.4f, 0.14f, 0.02f));
            mesh.At(Vector3.Zero).KeepFront().Hollow(0.4f).Fade(0, 2, 0.5f);
        });
        // The one that can be read shows its cover.
        var magazine = rack.Part("Readable Magazine", Surfaces.Worn, static mesh => mesh.At(Vector3.Zero, new(7, 0, 0))
            .Paint(Palette.Brass[4], Palette.Brass[5]).Box(Vector3.Zero, new(0.85f, 1.05f, 0.07f), 0.02f)
            .Paint(Palette.Blood[2]).Box(new(0, 0.36f, -0.04f), new(0.7f, 0.2f, 0.02f))
            .Paint(Palette.Iron[1]).Box(new(0, -0.12f, -0.04f), new(0.6f, 0.55f, 0.02f))
            .Paint(Palette.Bone[2]).Ball(new(0, -0.08f, -0.05f), new Vector3(0.18f, 0.2f, 0.03f), 8), new(0, 4, 0));
        magazine.Selectable(GuideType.magazineRead, GameplayMaster.FCall_MagazineRead);
        rack.Lamp(Palette.Brass[4], 0.6f, 3.5f, new(0, 4.9f, -1.2f));
        rack.Add(new MagazinesHolderScript { readableMagazine = magazine });
        return rack;
    }

    private static void Bowl(MeshBuilder mesh)
    {
        // The outline goes up the outside, over the rim at 1.76 and down the inside to 1.3, below
        // the water that covers its end.
        mesh.Paint(Palette.Iron[6], Palette.Iron[7])
            .Lathe(new(0, 0, -0.35f), [new(0.55f, 0), new(0.55f, 0.15f), new(0.36f, 0.45f), new(0.38f, 0.8f), new(0.72f, 1.45f), new(0.78f, 1.7f), new(0.62f, 1.76f), new(0.5f, 1.62f), new(0.4f, 1.3f)], 10)
            .Box(new(0, 0.9f, 0.45f), new(0.7f, 1.5f, 0.6f), 0.08f);
        mesh.Paint(Palette.Brass[1], Palette.Brass[3]).Ring(new(0, 1.8f, -0.35f), 0.64f, 0.11f, 12, 5);
        // The lid stands open. Its box is raised by half its height, so the tilt of 12 degrees
        // turns it about its lower edge.
        mesh.At(new(0, 1.9f, 0.42f), new(12, 0, 0)).Box(new(0, 0.7f, 0), new(1.25f, 1.4f, 0.1f), 0.06f).At(Vector3.Zero);
        // The tank hangs high, with a chain.
        mesh.Paint(Palette.Iron[5]).Tube([new(0, 1.5f, 0.75f), new(0, 3.5f, 0.75f)], 0.1f, 6);
        mesh.Paint(Palette.Iron[6], Palette.Iron[7]).Box(new(0, 4.1f, 0.65f), new(1.5f, 1.1f, 0.75f), 0.1f).Box(new(0, 4.7f, 0.65f), new(1.62f, 0.14f, 0.85f), 0.05f);
        mesh.Paint(Palette.Brass[4]).Tube([new(0.85f, 4.3f, 0.6f), new(1, 4.3f, 0.4f), new(1, 2.9f, 0.4f)], 0.03f, 4).Ball(new(1, 2.8f, 0.4f), 0.1f, 6);
        mesh.KeepFront().Hollow(0.5f).Fade(0, 1.5f, 0.5f);
    }
}
