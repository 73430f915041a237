/*
 * Builds the toilet: the bowl with its high tank, the water, the sticker, and two extras that
 * WCScript hides at first, the clean bowl and the stream. Bowl shapes the mesh for both the
 * ordinary and the clean part. WCScript receives the renderer, the golden material and the extras
 * and decides when they show; the sticker gets a script of its own, with picture, letters and
 * outline already wired.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>A toilet with a high tank, for those who have the time.</summary>
public static class WCBuilder
{
    public static GameObject Build()
    {
        // Only the solid body has its height set to 2.4; the block for selecting keeps the full
        // size from RoomPlan.
        var toilet = new GameObject("Toilet").Solid(RoomPlan.Toilet.Size with { Y = 2.4f });
        var bowl = toilet.Part("Bowl", Surfaces.Worn, Bowl).Get<MeshRenderer>();
        toilet.Part("Water", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Water[2]).Cylinder(new(0, 1.62f, -0.35f), 0.46f, 0.03f, 10));
        Sticker(toilet);
        toilet.Lamp(Palette.Water[3], 1.1f, 5.5f, new(0, 3.2f, -1.2f));
        toilet.Selectable(GuideType.wcInspect, GameplayMaster.FCall_WcMenuOpen, block: RoomPlan.Toilet.Size);
        // The initialiser builds the clean bowl and the stream before Add gets the script, so its
        // Awake and Start find both.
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
        // Same mesh in the same place as the ordinary bowl, so the two must not be drawn together;
        // WCScript.Start turns the other renderer off.
        var clean = toilet.Part("Clean Bowl", new("Clean toilet") { Emission = Palette.Water[3] * 0.25f }, Bowl);
        clean.Halo(Palette.Iron[7] * 0.4f, new(0, 2.6f, -1.3f), 4.5f, 6);
        return clean;
    }

    private static GameObject Stream(GameObject toilet)
    {
        // The jet's last point, 3.3 - 1.62 = 1.68 high and -2.6 + 2.2 = -0.4 deep, meets the water
        // in the bowl at about 1.65. Whoever moves one has to move the other.
        var stream = toilet.Anchor("Stream", new(0, 3.3f, -2.6f));
        stream.Part("Jet", Surfaces.Glowing, static mesh => mesh
            .Paint(Palette.Brass[5]).Tube([new(0, -0.3f, -0.9f), new(0, 0, 0), new(0, 0.1f, 0.8f), new(0, -0.4f, 1.5f), new(0, -1.62f, 2.2f)], 0.03f, 5, 0.05f));
        stream.Part("Splash", Surfaces.Glowing, static mesh => mesh
            .Paint(Palette.Brass[4]).Ring(Vector3.Zero, 0.13f, 0.02f, 8, 4), new(0, -1.64f, 2.2f));
        stream.Add(new Animator()).Add(new("Flow", 1, static (stream, time) =>
        {
            stream.Transform.LocalEulerAngles = new(0, 3 * MathF.Sin(time * MathF.Tau), 0);
            // Child 1 is the splash, as the jet is added first. The remainder applies to time * 6
            // alone, so the size runs from 0.6 to just under 1.6, six times a second: at 0.25 it
            // is 0.6 + 0.5 = 1.1.
            stream.Transform.Child(1).LocalScale = new(0.6f + time * 6 % 1);
        }, Loop: true));
        return stream;
    }

    private static void Sticker(GameObject toilet)
    {
        // The tank's front is at 0.65 - 0.375 = 0.275, so the sticker lies just before it.
        var sticker = toilet.Anchor("Sticker", new(0, 4.1f, 0.25f));
        var percentage = sticker.Anchor("Percentage", new(0.32f, 0, -0.01f));
        sticker.Add(new GoldenToiletStickerScript
        {
            cleanToiletEdge = percentage.Add(new GraphicOutline { Enabled = false, Color = Palette.Iron[2], Width = 0.01f }),
            sprRend = sticker.Anchor("Picture", new(-0.3f, 0, 0)).Add(new SpriteRenderer { Sprite = AssetMaster.GetSprite("ToiletSticker"), UnitsPer32Pixels = 1.2f }),
            percText = percentage.Letters(0.26f, Color.White),
            cleanToiletSpr = AssetMaster.GetSprite("ToiletStickerClean"),
        });
    }

    private static void Bowl(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[6], Palette.Iron[7])
            .Lathe(new(0, 0, -0.35f), [new(0.55f, 0), new(0.55f, 0.15f), new(0.36f, 0.45f), new(0.38f, 0.8f), new(0.72f, 1.45f), new(0.78f, 1.7f), new(0.62f, 1.76f), new(0.5f, 1.62f), new(0.4f, 1.3f)], 10)
            .Box(new(0, 0.9f, 0.45f), new(0.7f, 1.5f, 0.6f), 0.08f);
        mesh.Paint(Palette.Brass[1], Palette.Brass[3]).Ring(new(0, 1.8f, -0.35f), 0.64f, 0.11f, 12, 5);
        // The tilt holds for what is added after it, so the closing At(Vector3.Zero) keeps the
        // pipe and the tank upright.
        mesh.At(new(0, 1.9f, 0.42f), new(12, 0, 0)).Box(new(0, 0.7f, 0), new(1.25f, 1.4f, 0.1f), 0.06f).At(Vector3.Zero);
        // The tank hangs high, with a chain.
        mesh.Paint(Palette.Iron[5]).Tube([new(0, 1.5f, 0.75f), new(0, 3.5f, 0.75f)], 0.1f, 6);
        mesh.Paint(Palette.Iron[6], Palette.Iron[7]).Box(new(0, 4.1f, 0.65f), new(1.5f, 1.1f, 0.75f), 0.1f).Box(new(0, 4.7f, 0.65f), new(1.62f, 0.14f, 0.85f), 0.05f);
        mesh.Paint(Palette.Brass[4]).Tube([new(0.7f, 4.3f, 0.6f), new(1, 4.3f, 0.4f), new(1, 2.9f, 0.4f)], 0.03f, 4).Ball(new(1, 2.8f, 0.4f), 0.1f, 6);
        mesh.KeepFront().Hollow(0.5f).Fade(0, 1.5f, 0.5f);
    }
}
