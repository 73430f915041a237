/*
 * Builds the memory card altar as one object tree and fills the fields of the two scripts that run
 * it. Build hangs everything that belongs to the box under one deck anchor, which DeckBoxScript
 * hides and shows as its holder. The floating card and the crane hang beside that anchor, so they
 * don't depend on whether it is active. The private methods only draw into the MeshBuilder they
 * are given. Paint and placement last until they are set again, so a method that moves the
 * placement puts it back to zero at its end.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>The altar of the memory cards: empty at first, then a crane with a pack turns on it, and at last their box stands there.</summary>
public static class DeckBoxBuilder
{
    /// <summary>
    /// The height at which the altar's topmost block ends: 2.72 + 0.3 = 3.02. Box, candles and
    /// crane are all placed from it, so it must follow when the blocks in Altar change.
    /// </summary>
    private const float Top = 3.02f;

    /// <summary>Of the card above the box: cards are made for the hand.</summary>
    private const float CardScale = 1.7f;

    /// <summary>
    /// 1.7 above the altar's top, and a little to the front, which is negative Z throughout.
    /// </summary>
    private static readonly Vector3 CardPlace = new(0, 4.72f, -0.25f);
    /// <summary>
    /// Wax, Skulls and Flames all read these pairs, so a flame stays over its candle when one is
    /// moved or resized.
    /// </summary>
    private static readonly (float X, float Height)[] Candles = [(-0.54f, 0.38f), (0.54f, 0.3f)];

    public static GameObject Build()
    {
        // The plan gives width and depth; the height of 3 ends just under the altar's top at 3.02.
        var altar = new GameObject("Deck Box").Solid(RoomPlan.DeckBox.Size with { Y = 3 });
        altar.Part("Altar", Surfaces.Worn, Altar);
        altar.Halo(Palette.Holy[2] * 0.5f, new(0, 3.5f, -0.7f), 2.8f, 2.6f);
        altar.Lamp(Palette.Holy[3], 1f, 5, new(0, 4.2f, -1.1f));

        // DeckBoxScript switches this anchor off in Start and on with the first unlocked card.
        // Both boxes stand on the same spot below it, because the script shows one and hides the
        // other.
        var deck = altar.Anchor("Deck", Vector3.Zero);
        var closed = deck.Part("Closed Box", Surfaces.Worn, ClosedBox, new(0, Top, 0));
        var opened = deck.Part("Open Box", Surfaces.Worn, OpenBox, new(0, Top, 0));
        var headset = deck.Part("Headset", Surfaces.Worn, Headset, new(0, Top, 0));
        var candles = deck.Anchor("Candles", new(0, Top, 0));
        candles.Part("Wax", Surfaces.Worn, Wax);
        candles.Part("Flames", Surfaces.Glowing, static mesh => Flames(mesh.Paint(Palette.Holy[3]), 0.02f));
        // Takes the place of the plain candles: CandlesStateUpdate turns one of the two groups on
        // and the other off.
        var skulls = deck.Anchor("Skull Candles", new(0, Top, 0));
        skulls.Part("Skulls", Surfaces.Worn, Skulls);
        skulls.Part("Flames", Surfaces.Glowing, static mesh => Flames(mesh.Paint(Palette.Blood[3]), 0.14f));
        skulls.Halo(Palette.Blood[3] * 0.6f, new(0, 0.5f, -0.6f), 2.4f, 1.8f);

        // The scale sits on this outer anchor because DeckBoxScript drives the scale of the inner
        // Card Holder from 0 towards 1. A fully grown card thus ends at 1.7 times its size, and
        // the bobbing starts from the inner zero position.
        var card = altar.Anchor("Card", CardPlace);
        card.Transform.LocalScale = new(CardScale);
        var element = deck.Selectable(GuideType.deckBoxAltar, GameplayMaster.FCall_DeckBoxOpen, block: RoomPlan.DeckBox.Size);
        // The menu depends on the game phase: DeckBoxScript.MenuConnectionUpdate moves the element
        // into the slot menu or the main menu when the box appears.
        element.IllGiveYouAMenuLater = true;
        // The script goes on the altar and not on the deck, for its Update has to run while the
        // deck is hidden in order to show it. The fields are filled before Add receives the
        // script, so its Awake can read summonedCardHolder.
        altar.Add(new DeckBoxScript
        {
            holder = deck,
            myDiegeticMenuElement = element,
            meshClosed = closed.Get<MeshRenderer>(),
            meshOpened = opened.Get<MeshRenderer>(),
            headset = headset,
            candlesHolder_Normal = candles,
            candlesHolder_Skull = skulls,
            summonedCardHolder = card.Anchor("Card Holder", Vector3.Zero).Transform,
        });
        // The crane stands where the box will stand. CranePackScript shows it while no card is
        // unlocked, and DeckBoxScript brings the deck when the count is above 0.
        altar.Add(new CranePackScript { holder = Crane(altar) });
        return altar;
    }

    /// <summary>A little harbour crane that turns like a music box, with a pack on its hook.</summary>
    private static GameObject Crane(GameObject altar)
    {
        // The anchor lies on the altar's middle axis, as CranePackScript turns it round its own Y.
        // The pack hangs 0.42 off that axis and so travels in a circle.
        var crane = altar.Anchor("Crane", new(0, Top, 0));
        crane.Part("Brass", Surfaces.Worn, CraneBody);
        var pack = crane.Part("Wrapper", PackModel.Foil, PackModel.Wrapper, new(0.42f, 0.66f, 0));
        pack.Part("Strip", PackModel.Foil, PackModel.Strip, PackModel.StripPlace);
        crane.Part("Bulb", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Brass[5]).Ball(new(-0.02f, 1.46f, 0), 0.07f, 6));
        crane.Lamp(Palette.Brass[4], 1.3f, 3.2f, new(0, 1.5f, 0));
        return crane;
    }

    private static void Altar(MeshBuilder mesh)
    {
        // Each block starts at the Y it is given and grows upward by its height. The shaft ends at
        // 0.55 + 2 = 2.55, slightly inside the block that begins at 2.5, which leaves no gap.
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).Block(0, 0, 0, 1.4f, 0.3f, 1.4f, 0.06f).Block(0, 0.3f, 0, 1.15f, 0.25f, 1.15f, 0.06f)
            .Block(0, 0.55f, 0, 0.8f, 2, 0.8f, 0.1f).Block(0, 2.5f, 0, 1.1f, 0.22f, 1.1f, 0.06f).Block(0, 2.72f, 0, 1.4f, 0.3f, 1.4f, 0.07f);
        // A cloth lies across it and hangs down in front.
        mesh.Paint(Palette.Holy[2]).Box(new(0, 3.02f, -0.27f), new(0.5f, 0.03f, 0.94f)).Box(new(0, 2.555f, -0.715f), new(0.5f, 0.96f, 0.05f))
            .Paint(Palette.Brass[4]).Box(new(0, 2.12f, -0.73f), new(0.52f, 0.08f, 0.05f));
        mesh.KeepFront().Hollow().Fade(0, 2, 0.45f);
    }

    private static void ClosedBox(MeshBuilder mesh)
    {
        Chest(mesh);
        // The chest is 0.62 high, so the lid begins there and ends at 0.9. The card on top lies at
        // 0.905, turned by 90 degrees to be flat.
        Lid(mesh.At(new(0, 0.62f, 0)));
        // A card before it and one carved into the lid: what lies in it is no treasure.
        mesh.At(new(0, 0.31f, -0.27f)).Put(CarvedCard, Vector3.Zero).At(new(0, 0.905f, 0), new(90, 0, 0)).Put(CarvedCard, Vector3.Zero).At(Vector3.Zero);
    }

    /// <summary>The lid leans back, and some of the cards look out.</summary>
    private static void OpenBox(MeshBuilder mesh)
    {
        Chest(mesh);
        mesh.Put(Lid, new(0, 0.7f, 0.3f), new(-75, 0, 0));
        // The chest is a solid block. This dark slab reaches from 0.615 to 0.635, just over the
        // chest's top, and passes for the inside.
        mesh.Paint(Palette.Iron[0]).Box(new(0, 0.625f, 0), new(0.62f, 0.02f, 0.4f));
        for (var i = 0; i < 7; i++)
        {
            // Seven cards from back to front, varied by remainders instead of chance, so the box
            // looks the same each time. For i = 3 the card is shifted by -0.02, stands at 0.58 +
            // 0.05 * 3 = 0.73, sits in the middle at depth 0 and leans by 0 degrees.
            mesh.Paint(i % 3 == 1 ? Palette.Brass[4] : Palette.Holy[1], i % 3 == 1 ? Palette.Brass[5] : Palette.Brass[3])
                .At(new(0.02f * (i % 3 - 1), 0.58f + 0.05f * (i * 5 % 4), 0.15f - 0.05f * i), new(-6 + 2 * i, 0, 2 * (i % 3 - 1))).Box(Vector3.Zero, new(0.5f, 0.3f, 0.018f));
        }
        mesh.At(Vector3.Zero);
    }

    /// <summary>Upright, with its face to the front.</summary>
    private static void CarvedCard(MeshBuilder mesh) => mesh
        .Paint(Palette.Bone[2], Palette.Iron[7]).Box(Vector3.Zero, new(0.34f, 0.48f, 0.03f), 0.02f)
        .Paint(Palette.Holy[1]).Box(new(0, 0, -0.012f), new(0.27f, 0.41f, 0.02f))
        .Paint(Palette.Brass[5]).Ball(new(0, 0, -0.02f), new Vector3(0.1f, 0.06f, 0.02f), 8)
        .Paint(Palette.Iron[0]).Ball(new(0, 0, -0.035f), new Vector3(0.025f, 0.05f, 0.02f), 6);

    /// <summary>
    /// The straps sit at X -0.3 and 0.3 like those of Lid, so they run on across the closed box.
    /// They are deeper than the chest and stick out 0.03 in front.
    /// </summary>
    private static void Chest(MeshBuilder mesh) => mesh
        .Paint(Palette.Holy[1], Palette.Holy[3]).Block(0, 0, 0, 0.72f, 0.62f, 0.5f, 0.05f)
        .Paint(Palette.Brass[4], Palette.Brass[5]).Box(new(-0.3f, 0.3f, -0.01f), new(0.07f, 0.6f, 0.54f)).Box(new(0.3f, 0.3f, -0.01f), new(0.07f, 0.6f, 0.54f));

    /// <summary>
    /// Its origin is the middle of its underside, so ClosedBox can set it on the chest and OpenBox
    /// can tilt it from there.
    /// </summary>
    private static void Lid(MeshBuilder mesh) => mesh
        .Paint(Palette.Holy[2], Palette.Holy[3]).Block(0, 0, 0, 0.78f, 0.28f, 0.56f, 0.06f)
        .Paint(Palette.Brass[4], Palette.Brass[5]).Box(new(-0.3f, 0.14f, -0.01f), new(0.07f, 0.3f, 0.59f)).Box(new(0.3f, 0.14f, -0.01f), new(0.07f, 0.3f, 0.59f));

    /// <summary>Put over the box, as if it listened to something.</summary>
    private static void Headset(MeshBuilder mesh)
    {
        const int Points = 9;
        var band = new Vector3[Points];
        for (var i = 0; i < Points; i++)
        {
            // Nine points make eight steps of 22.5 degrees over a half circle. The band begins at
            // (0.47, 0.55), peaks at (0, 1), above the closed lid's 0.9, and ends at (-0.47,
            // 0.55), where the pads are.
            var angle = MathF.PI * i / (Points - 1);
            band[i] = new(0.47f * MathF.Cos(angle), 0.55f + 0.45f * MathF.Sin(angle), 0);
        }
        mesh.Paint(Palette.Iron[5], Palette.Iron[6]).Tube(band, 0.035f, 5);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            mesh.Paint(Palette.Blood[2], Palette.Blood[3]).At(new(side * 0.47f, 0.5f, 0), new(0, 0, 90)).Cylinder(new(0, -0.06f, 0), 0.17f, 0.12f, 8, 0.03f).At(Vector3.Zero);
    }

    private static void Wax(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Bone[2]);
        foreach (var (x, height) in Candles)
            mesh.Cylinder(new(x, 0, -0.4f), 0.09f, height, 6);
    }

    /// <summary>Two skulls as candlesticks.</summary>
    private static void Skulls(MeshBuilder mesh)
    {
        foreach (var (x, height) in Candles)
        {
            mesh.Paint(Palette.Bone[2]).Ball(new(x, 0.2f, -0.4f), new Vector3(0.14f, 0.14f, 0.15f), 8).Box(new(x, 0.06f, -0.46f), new(0.15f, 0.12f, 0.12f), 0.02f);
            mesh.Paint(Palette.Iron[0]).Box(new(x - 0.055f, 0.2f, -0.54f), new(0.06f, 0.07f, 0.04f)).Box(new(x + 0.055f, 0.2f, -0.54f), new(0.06f, 0.07f, 0.04f))
                .Box(new(x, 0.12f, -0.55f), new(0.025f, 0.04f, 0.03f)).Box(new(x, 0.045f, -0.525f), new(0.11f, 0.012f, 0.01f));
            // The candle starts at 0.3, inside the skull, and ends at 0.3 + height - 0.16, which
            // is height + 0.14. That is why Build passes 0.14 to Flames for the skulls.
            mesh.Paint(Palette.Blood[1], Palette.Blood[2]).Cylinder(new(x, 0.3f, -0.4f), 0.06f, height - 0.16f, 6);
        }
    }

    /// <summary>
    /// The value of up lifts the flame above the listed candle height: 0.02 leaves a small gap over
    /// plain wax, which ends exactly at that height.
    /// </summary>
    private static void Flames(MeshBuilder mesh, float up)
    {
        foreach (var (x, height) in Candles)
            mesh.Lathe(new(x, height + up, -0.4f), [new(0.02f, 0), new(0.06f, 0.06f), new(0, 0.22f)], 5);
    }

    private static void CraneBody(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Cylinder(Vector3.Zero, 0.36f, 0.16f, 12, 0.03f).Cylinder(new(0, 0.16f, 0), 0.2f, 0.1f, 10, 0.02f);
        mesh.Paint(Palette.Brass[3], Palette.Brass[5]);
        // Six studs, 60 degrees apart, round the foot. The placement is reset in each turn, so the
        // mast that follows is drawn straight.
        for (var i = 0; i < 6; i++)
            mesh.At(Vector3.Zero, new(0, i * 60, 0)).Box(new(0, 0.08f, -0.35f), new(0.06f, 0.08f, 0.03f)).At(Vector3.Zero);
        mesh.Box(new(-0.05f, 0.78f, 0), new(0.07f, 1.1f, 0.07f), 0.01f).Box(new(0.05f, 0.78f, 0), new(0.03f, 1.1f, 0.05f));
        mesh.Tube([new(-0.34f, 1.22f, 0), new(0.46f, 1.32f, 0)], 0.035f, 5).Tube([new(-0.02f, 0.95f, 0), new(0.3f, 1.28f, 0)], 0.02f, 4)
            .Tube([new(-0.02f, 1.42f, 0), new(0.44f, 1.32f, 0)], 0.012f, 4).Tube([new(-0.02f, 1.42f, 0), new(-0.32f, 1.22f, 0)], 0.012f, 4);
        mesh.Paint(Palette.Iron[4]).Box(new(-0.32f, 1.12f, 0), new(0.16f, 0.18f, 0.16f), 0.03f);
        // Rope and hook hang at X 0.42, the same X at which Crane places the wrapper; move them
        // together.
        mesh.Paint(Palette.Iron[6]).Tube([new(0.42f, 1.32f, 0), new(0.42f, 1.02f, 0)], 0.012f, 4).Ring(new(0.42f, 1, 0), 0.035f, 0.014f, 8, 4);
    }
}
