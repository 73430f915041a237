/*
 * Builds the shop: a counter with four capsules for charms and a wheel that restocks them. Build
 * makes the furniture, then Capsule for each index and Restock for the wheel. Both follow one
 * pattern: an anchor with its meshes, a Selectable whose action calls GameplayMaster.FCall_BuyTry
 * with an id, and a StoreCapsuleScript that holds the same id and the label for its price. The
 * price tags hang on the store and not on the capsules, so their places are worked out in the
 * store's space.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>Four glass capsules in a row, a shop with nobody behind the counter.</summary>
public static class StoreBuilder
{
    /// <summary>
    /// Looked up by capsule index, so it needs an entry for each capsule that Build makes.
    /// </summary>
    private static readonly GuideType[] Prompts = [GuideType.store_box0, GuideType.store_box1, GuideType.store_box2, GuideType.store_speedyBox0];

    /// <summary>Of a charm's price, from where the charm stands.</summary>
    private static readonly Vector3 PricePlace = new(0, -0.2f, -0.58f);

    /// <summary>
    /// Shared by the frame, the glass, the letters and the box that catches the pointer, so they
    /// keep the same outline.
    /// </summary>
    private static readonly Vector2 PriceSize = new(0.88f, 0.32f);

    public static GameObject Build()
    {
        var store = new GameObject("Store").Solid(RoomPlan.Store.Size);
        store.Part("Body", Surfaces.Boards, Body);
        store.Part("Awning", Surfaces.Velvet, Awning);
        store.Part("Tubes", Surfaces.Glowing, static mesh => mesh
            .Paint(Palette.Water[3]).Box(new(-0.4f, 5.72f, -0.35f), new(4.2f, 0.08f, 0.1f)));
        store.Part("Sign", Surfaces.Sign(Textures.ThriskSign), static mesh => mesh.Panel(Vector3.Zero, 0.95f, 0.95f), new(2.15f, 5.9f, -0.72f));
        for (var i = 0; i < 4; i++)
            Capsule(store, i);
        Restock(store);
        store.Halo(Palette.Water[2] * 0.4f, new(-0.4f, 4.4f, -1.1f), 6.5f, 4.2f);
        store.Lamp(Palette.Water[3], 1.4f, 7, new(-0.4f, 4.9f, -2.3f));
        return store;
    }

    /// <summary>A place on the counter under its own hood; a charm lies on its cushion.</summary>
    private static void Capsule(GameObject store, int index)
    {
        // Not turned against the store. PriceTag relies on that when it simply adds PricePlace to
        // this place.
        var capsule = store.Anchor($"Capsule {index}", RoomPlan.InStore(index));
        capsule.Part("Stand", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Brass[2], Palette.Brass[4]).Cylinder(Vector3.Zero, 0.46f, 0.14f, 10, 0.04f)
            .Paint(Palette.Brass[3], Palette.Brass[5]).Cylinder(new(0, 1.36f, 0), 0.44f, 0.14f, 10, 0.05f, 0.2f)
            .Tube([new(-0.4f, 0.1f, 0.2f), new(-0.4f, 1.4f, 0.2f)], 0.035f, 4)
            .Tube([new(0.4f, 0.1f, 0.2f), new(0.4f, 1.4f, 0.2f)], 0.035f, 4));
        capsule.Part("Cushion", Surfaces.Velvet, static mesh => mesh
            .Paint(Palette.Holy[2]).Cylinder(new(0, 0.14f, 0), 0.36f, 0.12f, 10, 0.05f));
        capsule.Part("Bulb", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Water[3]).Cylinder(new(0, 1.31f, 0), 0.16f, 0.06f, 8));
        // An empty place just above the cushion, whose top is at 0.14 + 0.12 = 0.26.
        capsule.Anchor("Charm", new(0, 0.28f, 0));
        // As round as the hood: seen aslant, the corners of a larger block would stand before the next charm.
        var block = RoomPlan.StoreCapsule(index).Size * new Vector3(0.8f, 1, 0.8f);
        // The index is this call's own parameter, so each action keeps its own number.
        capsule.Selectable(Prompts[index], () => GameplayMaster.FCall_BuyTry(index), block: block);
        // Who points at the price means the charm.
        capsule.Add(new BoxCollider { Center = PricePlace, Size = new(PriceSize.X, PriceSize.Y, 0.1f) });
        Bounces.OfStore(capsule);
        // The id has to be the index passed to FCall_BuyTry above, or label and purchase would
        // belong to different capsules.
        capsule.Add(new StoreCapsuleScript
        {
            id = index,
            costText = PriceTag(store, capsule.Transform.LocalPosition + PricePlace),
            woodenPlanksHolder = capsule.Part("Planks", Surfaces.Worn, Planks),
        });
    }

    private static void Planks(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Bone[0], Palette.Bone[1]);
        // Three boards at heights 0.35, 0.77 and 1.19, tilted by 12, 1 and -10 degrees, before the
        // hood, whose radius is 0.44.
        for (var i = 0; i < 3; i++)
            mesh.At(new(0, 0.35f + i * 0.42f, -0.5f), new(0, 0, 12 - i * 11)).Box(Vector3.Zero, new(1.05f, 0.24f, 0.08f), 0.03f);
        mesh.At(Vector3.Zero);
    }

    /// <summary>
    /// Buys through the same call as a capsule, with REFRESH_STORE_ID in place of an index. It
    /// stands at x 2.15, under the sign.
    /// </summary>
    private static void Restock(GameObject store)
    {
        var restock = store.Anchor("Restock", new(2.15f, 3.2f, -0.5f));
        restock.Part("Wheel House", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Iron[4]).Box(new(0, 0.9f, 0.2f), new(0.8f, 1.7f, 0.5f), 0.08f)
            .Studs(new(-0.28f, 0.25f, -0.07f), new(-0.28f, 1.55f, -0.07f), 2).Studs(new(0.28f, 0.25f, -0.07f), new(0.28f, 1.55f, -0.07f), 2));
        // Modelled round its own origin and only then put in place, so the hub is the point about
        // which the part turns.
        restock.Part("Handle", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Brass[3], Palette.Brass[5]).At(Vector3.Zero, new(90, 0, 0)).Ring(Vector3.Zero, 0.3f, 0.07f, 10, 5)
            .Cylinder(new(0, -0.1f, 0), 0.1f, 0.22f, 6).Box(Vector3.Zero, new(0.56f, 0.07f, 0.07f)).Box(Vector3.Zero, new(0.07f, 0.07f, 0.56f))
            .Paint(Palette.Blood[3]).Cylinder(new(0.3f, -0.42f, 0), 0.08f, 0.36f, 6).At(Vector3.Zero), new(0, 0.95f, -0.2f));
        restock.Selectable(
            GuideType.store_refresh, static () => GameplayMaster.FCall_BuyTry(StoreCapsuleScript.REFRESH_STORE_ID),
            block: RoomPlan.StoreCapsule(StoreCapsuleScript.REFRESH_STORE_ID).Size);
        Bounces.OfStore(restock);
        // The tag ends up at 3.2 + 0.2 = 3.4, the height of the price rail, and at z -0.96, just
        // before the rail's front at -0.925.
        restock.Add(new StoreCapsuleScript
        {
            id = StoreCapsuleScript.REFRESH_STORE_ID,
            isRefreshButton = true,
            costText = PriceTag(store, restock.Transform.LocalPosition + new Vector3(0, 0.2f, -0.46f)),
        });
    }

    /// <summary>A small dark glass on which the price glows. It belongs to the counter: a bright edge round it would swallow the letters.</summary>
    private static Label PriceTag(GameObject store, Vector3 place)
    {
        // Frame, glass and letters all take the same place, in the store's space. The letters get
        // 0.08 less width and 0.02 less height than the glass, which leaves them 0.8 by 0.3.
        store.Part("Tag", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Brass[2], Palette.Brass[4]).Frame(Vector3.Zero, PriceSize.X, PriceSize.Y, 0.04f, 0.08f), place);
        store.Part("Tag Glass", Surfaces.Screen, static mesh => mesh.Paint(Palette.Brass[0]).Panel(Vector3.Zero, PriceSize.X, PriceSize.Y), place);
        return store.Glass(place, PriceSize).Print("Price", Vector2.Zero, PriceSize - new Vector2(0.08f, 0.02f), 0.3f);
    }

    private static void Body(MeshBuilder mesh)
    {
        // Block counts its height from the foot, Box from the middle: this plinth ends at 0.35,
        // where the next block begins.
        mesh.Paint(Palette.Iron[2]).Block(0, 0, 0, 5.1f, 0.35f, 1.6f, 0.06f);
        mesh.Paint(Palette.Water[1], Palette.Water[2]).Block(0, 0.35f, 0.05f, 4.9f, 2.85f, 1.4f, 0.08f);
        // The counter's boards, and the price rail.
        mesh.Paint(Palette.Brass[1], Palette.Brass[3]).Box(new(0, 3.4f, -0.05f), new(5.2f, 0.32f, 1.75f), 0.07f);
        // Boards 0.82 wide, one every 0.98, with gaps of 0.16 through which the body shows.
        for (var i = 0; i < 5; i++)
            mesh.Paint(Palette.Water[0], Palette.Water[2]).Box(new(i * 0.98f - 1.96f, 1.75f, -0.66f), new(0.82f, 2.2f, 0.1f), 0.05f);
        // Back wall, posts and roof.
        mesh.Paint(Palette.Water[0]).Box(new(0, 4.95f, 0.7f), new(5, 3.1f, 0.2f));
        mesh.Paint(Palette.Brass[1], Palette.Brass[3]);
        // The posts run from 3.5 to 6.5, so both ends are sunk, into the counter and into the
        // roof. The one at 1.62 parts off the bay with the sign and the restocking wheel.
        foreach (var x in (ReadOnlySpan<float>)[-2.48f, 1.62f, 2.48f])
            mesh.Block(x, 3.5f, 0.2f, 0.16f, 3, 0.9f, 0.04f);
        mesh.Paint(Palette.Brass[1], Palette.Brass[3]).Box(new(0, 6.55f, -0.05f), new(5.3f, 0.2f, 1.7f), 0.06f);
        // Same middle and size as the sign's panel in Build; move the two together.
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Frame(new(2.15f, 5.9f, -0.66f), 0.95f, 0.95f, 0.08f, 0.16f);
        // Jars that nobody ordered stand on the shelf behind.
        mesh.Paint(Palette.Brass[1]).Box(new(-0.4f, 5.15f, 0.45f), new(4, 0.08f, 0.4f));
        // The jars start at 5.19, the upper side of their shelf: 5.15 plus half of 0.08.
        for (var i = 0; i < 8; i++)
            mesh.Paint((i % 3) switch { 0 => Palette.Enamel[3], 1 => Palette.Bone[1], _ => Palette.Holy[2] })
                .Cylinder(new(i * 0.5f - 2.15f, 5.19f, 0.45f), 0.14f, 0.25f + Noise.White(i) * 0.18f, 6);
        mesh.KeepFront().Hollow().Fade(0, 2.5f, 0.45f);
    }

    private static void Awning(MeshBuilder mesh)
    {
        for (var i = 0; i < 10; i++)
        {
            // Ten stripes, each 0.53 wide, from -2.65 to 2.65: together 5.3, as wide as the roof.
            var x = i * 0.53f - 2.385f;
            var color = i % 2 == 0 ? Palette.Water[2] : Palette.Bone[2];
            // The slope falls from 7.2 at the back to 6.65 at the front.
            mesh.Face(new(x, 0, 0), color, new(x - 0.265f, 7.2f, 0.1f), new(x + 0.265f, 7.2f, 0.1f), new(x + 0.265f, 6.65f, -1.05f), new(x - 0.265f, 6.65f, -1.05f));
            // The flap hangs from the slope's front edge and repeats its two corners, so no slit
            // opens between them; it tapers to a point at 6.3.
            mesh.Face(new(x, 6.5f, 0), color, new(x - 0.265f, 6.65f, -1.05f), new(x + 0.265f, 6.65f, -1.05f), new(x + 0.2f, 6.36f, -1.07f), new(x, 6.3f, -1.07f), new(x - 0.2f, 6.36f, -1.07f));
        }
    }
}
