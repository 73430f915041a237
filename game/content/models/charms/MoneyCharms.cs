/*
 * Draws the charms of this group out of simple solids and lists them in one table, which ties an
 * identifier to a sound and to the method that fills a mesh. A drawing method is one chain of
 * calls in which Paint or Coat gives the colour for the solids after it, so moving a call can
 * recolour its neighbours. Put draws a part around its own zero, then turns and moves it, which is
 * how lids, doors and handles get their hinges. Height counts up from zero, the front looks
 * towards negative Z, and details are set just before the surface they lie on. Ticket and Hole are
 * shared by several rows.
 */
using static Quarnvale.CharmParts;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>What helps with money, the store, the room and the red button.</summary>
public static class MoneyCharms
{
    private static readonly Color Steel = Palette.Iron[5];

    /// <summary>
    /// The rows hold methods, not meshes, so filling the table draws nothing; a charm is drawn when
    /// its method is called with a mesh. Each identifier stands here once. Short drawings are
    /// written in the row itself, and the three holes differ only in the outlines they give to
    /// Hole, the rim first and then the smaller opening.
    /// </summary>
    public static readonly (Identifier, SoundClip, Action<MeshBuilder>)[] All =
    [
        (Identifier.MoneyBriefCase, CharmVoices.Cloth, Briefcase),
        (Identifier.ThriskVoucher, CharmVoices.Paper, FourTickets),
        (Identifier.Stonks, CharmVoices.Electric, TheLine),
        (Identifier.GrandmasPurse, CharmVoices.Cloth, Purse),
        (Identifier.ThriskPot, CharmVoices.Leaves, mesh => mesh
            .Coat(Palette.Brass[2]).Cylinder(Vector3.Zero, 0.12f, 0.23f, 10, 0.01f, 0.17f).Cylinder(new(0, 0.2f, 0), 0.2f, 0.08f, 10, 0.012f)
            .Paint(Palette.Brass[0]).Cylinder(new(0, 0.27f, 0), 0.165f, 0.02f, 8)
            .Put(SymbolShapes.Thrisk, new(0, 0.25f, 0), scale: 0.72f)),
        (Identifier.ThriskBell, CharmVoices.Bell, mesh => mesh
            .Bell(Palette.Brass[3], Shine).Paint(Palette.Blood[3]).Ball(new(0, 0.005f, 0), 0.045f, 7)
            .Put(SymbolShapes.Thrisk, new(0, 0.28f, 0), scale: 0.6f)),
        (Identifier.ThrisksLandPatch, CharmVoices.Leaves, LandPatch),
        (Identifier.Sardines, CharmVoices.Iron, Sardines),
        (Identifier.FideltyCard, CharmVoices.Paper, LoyalCustomer),
        (Identifier.CrowBar, CharmVoices.Iron, Crowbar),
        (Identifier.FortuneCookie, CharmVoices.Paper, FortuneCookie),
        (Identifier.PhotoBook, CharmVoices.Paper, PhotoAlbum),
        (Identifier.CardboardHouse, CharmVoices.Paper, SpareRoom),
        (Identifier.HouseContract, CharmVoices.Paper, Contract),
        (Identifier.MusicTape, CharmVoices.Paper, Cassette),
        (Identifier.WeirdClock, CharmVoices.Bell, BackwardsClock),
        (Identifier.ElectricityCounter, CharmVoices.Electric, Meter),
        (Identifier.PotatoPower, CharmVoices.Leaves, Potato),
        (Identifier.CarBattery, CharmVoices.Electric, CarBattery),
        (Identifier.CrankGenerator, CharmVoices.Engine, Crank),
        (Identifier.SuperCapacitor, CharmVoices.Electric, Capacitor),
        (Identifier.Megaphone, CharmVoices.Iron, Megaphone),
        (Identifier.DearDiary, CharmVoices.Paper, mesh => mesh
            .Book(Palette.Water[2], White).Paint(Palette.Blood[2], Palette.Blood[3]).Relief(Outlines.Heart(0.2f), BookCover + new Vector3(-0.02f, 0.02f, 0), 0.05f)
            .Paint(Gold, Shine).Box(new(0.175f, 0.22f, -0.02f), new(0.07f, 0.1f, 0.16f), 0.014f).Paint(Palette.Iron[0]).Box(new(0.18f, 0.21f, -0.1f), new(0.02f, 0.045f, 0.02f))),
        (Identifier.Button2X, CharmVoices.Iron, TwoForOne),
        (Identifier.Dice_4, CharmVoices.Stone, FourSides),
        (Identifier.Dice_6, CharmVoices.Stone, SixSides),
        (Identifier.Dice_20, CharmVoices.Stone, TwentySides),
        (Identifier.Hole_Circle, CharmVoices.Stone, mesh => mesh.Hole(Outlines.Round(0.42f), Outlines.Round(0.3f))),
        (Identifier.Hole_Romboid, CharmVoices.Stone, mesh => mesh.Hole([new(0, 0.23f), new(0.23f, 0), new(0, -0.23f), new(-0.23f, 0)], [new(0, 0.15f), new(0.15f, 0), new(0, -0.15f), new(-0.15f, 0)])),
        (Identifier.Hole_Cross, CharmVoices.Stone, mesh => mesh.Hole(Outlines.Plus(0.44f, 0.5f), Outlines.Plus(0.34f, 0.36f))),
        (Identifier.PlayingCard_HeartsAce, CharmVoices.Paper, mesh => mesh.Card(Palette.Bone[2]).Paint(Palette.Blood[2], Palette.Blood[3]).Relief(Outlines.Heart(0.24f), CardFace)),
        (Identifier.PlayingCard_ClubsAce, CharmVoices.Paper, mesh => mesh
            .Card(Palette.Bone[2]).Coat(Palette.Iron[1]).Relief(Outlines.Club(0.26f), CardFace)
            .Put(pinned => pinned.Ticket(0.26f), new(0.11f, 0.42f, -0.06f), new(0, 0, -24))),
        (Identifier.PlayingCard_DiamondsAce, CharmVoices.Paper, mesh => mesh.Card(Palette.Bone[2]).Paint(Palette.Blood[2], Palette.Blood[3]).Relief(Outlines.Diamond(0.3f), CardFace)),
        (Identifier.PlayingCard_SpadesAce, CharmVoices.Paper, mesh => mesh.Card(Palette.Iron[1]).Paint(Palette.Bone[2], White).Relief(Outlines.Spade(0.27f), CardFace)),
    ];

    private static void Briefcase(MeshBuilder mesh)
    {
        // The lid is drawn with its middle at Z -0.14, half its depth, so its back edge lies on
        // its own zero. Turning by 26 degrees then swings it about that edge, which Put sets at
        // the top of the case's back.
        mesh.Coat(Palette.Iron[2]).Block(0, 0, 0, 0.42f, 0.13f, 0.28f, 0.016f)
            .Put(lid => lid.Block(0, 0, -0.14f, 0.42f, 0.11f, 0.28f, 0.016f), new(0, 0.135f, 0.14f), new(26, 0, 0))
            .Paint(Gold, Shine).Box(new(-0.13f, 0.1f, -0.145f), new(0.05f, 0.05f, 0.03f)).Box(new(0.13f, 0.1f, -0.145f), new(0.05f, 0.05f, 0.03f))
            .Coat(Palette.Iron[3]).Box(new(0, 0.05f, -0.16f), new(0.14f, 0.035f, 0.04f));
        // Coins run from X -0.15 to 0.15. Odd ones lie 0.03 further back and roll by 8 degrees,
        // even ones by -8, so that neighbours overlap without lining up.
        for (var i = 0; i < 5; i++)
            mesh.Paint(i % 2 == 0 ? Gold : Shine, Shine).Put(coin => coin.Cylinder(Vector3.Zero, 0.06f, 0.035f, 8), new(i * 0.075f - 0.15f, 0.13f, -0.07f + i % 2 * 0.03f), new(-14, 0, i % 2 * 16 - 8));
    }

    private static void FourTickets(MeshBuilder mesh)
    {
        // A ticket 0.38 wide is about 0.14 high, so steps of 0.138 let the edges just meet. The
        // shift of 0.028 in X follows the common lean of 11 degrees, and the tilt changing between
        // -6 and 6 folds the strip in zigzag.
        for (var i = 0; i < 4; i++)
            mesh.Put(ticket => ticket.Ticket(0.38f), new(i * 0.028f, 0.07f + i * 0.138f, i % 2 * 0.012f), new(i % 2 * 12 - 6, 0, -11));
    }

    /// <summary>Lies across; blue-green with a pale bud and a strip to tear off. Its middle is its own zero.</summary>
    private static MeshBuilder Ticket(this MeshBuilder mesh, float width)
    {
        // Half the width, half the height and the size of the bitten corners, all taken from the
        // width so that the ticket keeps its form at any size: 0.38 gives 0.19, about 0.07 and
        // about 0.03. At each corner the middle point lies three quarters of a bite inwards on
        // both axes, past the straight cut at one half, and that makes the corner hollow.
        var (far, high, bite) = (width / 2, width * 0.185f, width * 0.08f);
        mesh.Paint(Palette.Water[2], Palette.Water[3]).Extrude(
            [
                new(bite - far, -high), new(far - bite, -high), new(far - bite * 0.75f, bite * 0.75f - high), new(far, bite - high), new(far, high - bite), new(far - bite * 0.75f, high - bite * 0.75f),
                new(far - bite, high), new(bite - far, high), new(bite * 0.75f - far, high - bite * 0.75f), new(-far, high - bite), new(-far, bite - high), new(bite * 0.75f - far, bite * 0.75f - high),
            ],
            0.04f, 0.006f).Paint(Palette.Bone[2]).Ball(new(width * -0.1f, 0, -0.02f), new Vector3(width * 0.08f, width * 0.11f, 0.024f), 5);
        // Three marks at -1, 0 and 1 times 0.115 of the width form the strip, centred on the
        // ticket's height.
        for (var i = -1; i <= 1; i++)
            mesh.Box(new(width * 0.24f, i * width * 0.115f, -0.015f), new(width * 0.045f, width * 0.065f, Thin));
        return mesh;
    }

    private static void TheLine(MeshBuilder mesh)
    {
        mesh.Coat(Palette.Iron[2]).Block(0, 0, 0, 0.42f, 0.4f, 0.07f, 0.016f)
            .Paint(Palette.Iron[4]).Box(new(-0.15f, 0.2f, -0.035f), new(0.02f, 0.3f, 0.02f)).Box(new(0, 0.06f, -0.035f), new(0.32f, 0.02f, 0.02f))
            .Paint(Palette.Enamel[4]);
        // The line dips once, from 0.17 to 0.15, before it climbs to its end. It takes the last
        // colour set above, and so does the arrowhead, which is placed by hand at (0.135, 0.33):
        // move it along when the last point moves.
        ReadOnlySpan<Vector3> line = [new(-0.13f, 0.09f, -0.05f), new(-0.05f, 0.17f, -0.05f), new(0.01f, 0.15f, -0.05f), new(0.13f, 0.33f, -0.05f)];
        mesh.Tube(line, 0.024f, 5).Relief([new(-0.06f, -0.02f), new(0.05f, 0.07f), new(0.06f, -0.06f)], new(0.135f, 0.33f, -0.05f), 0.05f, 0);
    }

    private static void Purse(MeshBuilder mesh)
    {
        // The body is 0.2 deep, so the ornaments at Z -0.1 lie on its front. The two arms of the
        // clasp cross, and their ends keep 0.01 to either side in Z so that they pass each other
        // instead of running into one another; each ball sits near the end of its own arm.
        mesh.Paint(Palette.Bone[2]).Relief(
                [new(-0.12f, 0), new(0.12f, 0), new(0.21f, 0.06f), new(0.225f, 0.14f), new(0.17f, 0.25f), new(-0.17f, 0.25f), new(-0.225f, 0.14f), new(-0.21f, 0.06f)], Vector3.Zero, 0.2f, 0.05f)
            .Paint(Gold, Shine).Tube([new(-0.19f, 0.225f, 0), new(-0.13f, 0.31f, 0), new(0, 0.335f, 0), new(0.13f, 0.31f, 0), new(0.19f, 0.225f, 0)], 0.032f, 6)
            .Tube([new(-0.05f, 0.33f, 0), new(0.03f, 0.41f, -0.01f)], 0.018f, 5).Tube([new(0.05f, 0.33f, 0), new(-0.03f, 0.41f, 0.01f)], 0.018f, 5)
            .Paint(Shine).Ball(new(0.045f, 0.42f, -0.01f), 0.042f, 7).Ball(new(-0.045f, 0.42f, 0.01f), 0.042f, 7)
            .Paint(Palette.Enamel[3]).Relief(Outlines.Diamond(0.13f), new(0.09f, 0.07f, -0.1f), 0.03f, 0, 60).Relief(Outlines.Diamond(0.13f), new(-0.09f, 0.07f, -0.1f), 0.03f, 0, -60);
        // The knob in each star is 0.17 of the star's size, about 0.032 for the large one and
        // 0.014 for the small ones, and stands 0.02 further to the front so the star does not
        // cover it.
        foreach (var (x, y, size, color) in (ReadOnlySpan<(float, float, float, Color)>)
            [(0, 0.13f, 0.19f, Palette.Blood[2]), (-0.15f, 0.18f, 0.08f, Palette.Water[2]), (0.15f, 0.18f, 0.08f, Palette.Water[2])])
            mesh.Paint(color).Relief(Outlines.Star(size, 6, 0.66f), new(x, y, -0.1f), 0.045f, 0).Paint(Palette.Sweets[1]).Ball(new(x, y, -0.12f), size * 0.17f, 6);
    }

    private static void LandPatch(MeshBuilder mesh)
    {
        // The upper layer starts at 0.07, below the earth's top at 0.08, so no gap can show
        // between them. It ends at 0.095, and the plants begin at 0.09 to hide their roots in it.
        mesh.Coat(Palette.Brass[1]).Block(0, 0, 0, 0.42f, 0.08f, 0.36f, 0.016f).Paint(Palette.Enamel[2]).Block(0, 0.07f, 0, 0.38f, 0.025f, 0.32f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.1f, -0.06f), (0.09f, -0.06f), (-0.08f, 0.08f), (0.1f, 0.08f)])
            mesh.Paint(Palette.Bone[2]).Ball(new(x, 0.175f, z), new Vector3(0.03f, 0.035f, 0.03f), 5)
                .Paint(Palette.Water[3]).Tube([new(x, 0.09f, z), new(x - 0.055f, 0.15f, z), new(x - 0.035f, 0.24f, z)], 0.022f, 4, 0.006f)
                .Paint(Palette.Water[2]).Tube([new(x, 0.09f, z), new(x + 0.055f, 0.15f, z), new(x + 0.03f, 0.26f, z)], 0.022f, 4, 0.006f);
        // The plants leave their leaf colour behind, so the fence needs its own before the first
        // post. The posts stand at Z -0.165, before the upper layer's edge at -0.16 and still on
        // the earth, which reaches -0.18.
        mesh.Paint(Palette.Bone[2]);
        for (var i = 0; i < 5; i++)
            mesh.Block(i * 0.09f - 0.18f, 0.08f, -0.165f, 0.03f, 0.11f, 0.03f);
        mesh.Box(new(0, 0.145f, -0.165f), new(0.4f, Thin, 0.02f));
    }

    private static void Sardines(MeshBuilder mesh)
    {
        // A cylinder grows upwards from its given point. Starting the rolled lid at -0.17, half
        // its length of 0.34, keeps it centred when it is turned by 90 degrees to lie across the
        // tin.
        mesh.Paint(Palette.Water[1], Palette.Water[3]).Block(0, 0, 0, 0.32f, 0.36f, 0.14f, 0.03f)
            .Paint(Palette.Iron[6]).Put(roll => roll.Cylinder(new(0, -0.17f, 0), 0.045f, 0.34f, 8), new(0, 0.19f, -0.1f), new(0, 0, 90))
            .Paint(Palette.Iron[1]).Box(new(0, 0.285f, -0.065f), new(0.25f, 0.12f, 0.03f))
            .Paint(Palette.Sweets[1]).Relief(Outlines.Fish(0.22f), new(0, 0.085f, -0.07f), 0.03f, 0);
        // Shoulders, tip and eye are measured from top, while the foot stays at 0.2, hidden in the
        // tin. For 0.44 the profile rises 0.11, 0.21 and 0.25 above the foot. A top of 0.33 or
        // less would fold the profile back on itself.
        foreach (var (x, top) in (ReadOnlySpan<(float, float)>)[(-0.07f, 0.44f), (0.075f, 0.47f)])
            mesh.Paint(Steel).Lathe(new(x, 0.2f, -0.055f), [new(0.05f, 0), new(0.056f, top - 0.33f), new(0.035f, top - 0.23f), new(0.012f, top - 0.19f)], 7)
                .Eye(new(x, top - 0.12f, -0.1f), 0.026f, Palette.Iron[1]);
    }

    private static void LoyalCustomer(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Bone[2], Palette.Iron[5]).Block(0, 0, 0, 0.42f, 0.3f, 0.07f, 0.016f)
            .Paint(Palette.Water[2]).Box(new(0, 0.245f, -0.03f), new(0.37f, 0.06f, 0.035f)).Paint(Palette.Iron[1]);
        // Two rows of two: i / 2 is a whole-number division done before the product, so 0 and 1
        // share the upper row and 2 and 3 the lower. For i = 3 the place is X -0.04, Y 0.065. The
        // right side stays free for the star.
        for (var i = 0; i < 4; i++)
            mesh.Disc(new(i % 2 * 0.1f - 0.14f, 0.16f - i / 2 * 0.095f, -0.03f), 0.034f, 0.03f, 8, 0);
        mesh.Paint(Gold, Shine).Relief(Outlines.Star(0.18f), new(0.115f, 0.11f, -0.04f), 0.05f);
    }

    private static void Crowbar(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Blood[3]).Tube([new(-0.15f, 0.07f, 0), new(0.06f, 0.43f, 0), new(0.11f, 0.49f, 0), new(0.18f, 0.5f, 0), new(0.23f, 0.45f, 0)], 0.04f, 6)
            .Paint(Palette.Iron[6]).Tube([new(-0.14f, 0.085f, 0), new(-0.18f, 0.02f, 0), new(-0.24f, -0.02f, 0)], 0.043f, 4, 0.02f);
        // The two claws start almost together inside the bent end and spread to 0.055 on either
        // side, leaving the notch between them. They keep the metal colour of the foot drawn just
        // before.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Tube([new(0.215f, 0.47f, side * 0.01f), new(0.25f, 0.41f, side * 0.045f), new(0.25f, 0.32f, side * 0.055f)], 0.036f, 4, 0.012f);
    }

    private static void FortuneCookie(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[4]);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Tube([new(side * 0.005f, 0.24f, 0), new(side * 0.08f, 0.23f, 0), new(side * 0.15f, 0.16f, -0.01f), new(side * 0.155f, 0.08f, -0.015f), new(side * 0.11f, 0.02f, -0.02f)], 0.115f, 9, 0.06f);
        // The disc is turned by 90 degrees about Y to stand edge-on between the two halves and
        // cover their seam. The lines of writing are drawn inside the strip's own Put, so they
        // lean by 14 degrees with it.
        mesh.Paint(Palette.Brass[3]).Put(fold => fold.Disc(Vector3.Zero, 0.12f, 0.035f, 9, 0), new(0, 0.235f, 0), new(0, 90, 0))
            .Paint(White, Palette.Iron[5]).Put(
                strip => strip.Box(Vector3.Zero, new(0.36f, 0.1f, 0.03f), 0.005f).Paint(Palette.Blood[2]).Box(new(0, 0.018f, -0.01f), new(0.27f, 0.018f, 0.03f)).Box(new(-0.03f, -0.018f, -0.01f), new(0.2f, 0.018f, 0.03f)),
                new(0.1f, 0.07f, -0.105f), new(0, 0, -14));
    }

    private static void PhotoAlbum(MeshBuilder mesh)
    {
        // Each half is drawn flat beside X zero, which is the spine, and then turned about it by
        // 20 degrees one way or the other, so the halves stay joined while the album stands open.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Put(
                page =>
                {
                    page.Coat(Palette.Blood[1]).Box(new(side * 0.12f, 0.18f, 0.03f), new(0.25f, 0.36f, Thin), 0.008f)
                        .Paint(Palette.Bone[2]).Box(new(side * 0.115f, 0.18f, 0), new(0.22f, 0.32f, 0.04f))
                        .Paint(White).Box(new(side * 0.115f, 0.18f, -0.015f), new(0.17f, 0.19f, Thin));
                    // The pictures belong to one page each, cherries at negative X and a lemon at
                    // positive X, so their places have the sign written in instead of multiplying
                    // by side.
                    if (side < 0)
                        page.Paint(Palette.Blood[3]).Ball(new(-0.145f, 0.15f, -0.035f), 0.035f, 7).Ball(new(-0.08f, 0.145f, -0.035f), 0.035f, 7)
                            .Paint(Palette.Enamel[3]).Tube([new(-0.145f, 0.17f, -0.035f), new(-0.1f, 0.24f, -0.035f), new(-0.08f, 0.17f, -0.035f)], 0.011f, 4);
                    else
                        page.Paint(Palette.Sweets[1]).Put(lemon => lemon.Ball(Vector3.Zero, new Vector3(0.065f, 0.045f, 0.035f), 8), new(0.115f, 0.18f, -0.035f), new(0, 0, 25));
                },
                Vector3.Zero, new(0, side * 20, 0));
    }

    /// <summary>
    /// The roof slabs lean by 43 degrees because the gable climbs 0.16 over 0.17, and at 0.27 they
    /// are longer than that slope of about 0.23, which leaves eaves. If the outline changes, the
    /// angle has to follow. The door is drawn to the left of its own zero, so that its edge is the
    /// hinge; Put sets that edge at X -0.1, the left side of the dark doorway.
    /// </summary>
    private static void SpareRoom(MeshBuilder mesh) => mesh
        .Paint(Palette.Bone[1], Palette.Bone[2]).Put(house => house.Extrude([new(-0.17f, 0), new(0.17f, 0), new(0.17f, 0.24f), new(0, 0.4f), new(-0.17f, 0.24f)], 0.28f, 0.01f), Vector3.Zero)
        .Put(roof => roof.Box(new(0, 0.015f, 0), new(0.27f, Thin, 0.34f)), new(-0.1f, 0.325f, 0), new(0, 0, 43))
        .Put(roof => roof.Box(new(0, 0.015f, 0), new(0.27f, Thin, 0.34f)), new(0.1f, 0.325f, 0), new(0, 0, -43))
        .Paint(Palette.Brass[0]).Box(new(-0.05f, 0.085f, -0.14f), new(0.1f, 0.17f, 0.02f)).Box(new(0.08f, 0.15f, -0.14f), new(0.07f, 0.07f, 0.02f))
        .Paint(Palette.Bone[2]).Put(door => door.Box(new(-0.05f, 0, 0), new(0.1f, 0.17f, 0.02f)), new(-0.1f, 0.085f, -0.15f), new(0, 50, 0))
        .Paint(Gold).Box(new(0, 0.255f, -0.14f), new(0.3f, 0.035f, 0.02f)).Box(new(0, 0.415f, 0), new(0.07f, 0.03f, 0.345f));

    private static void Contract(MeshBuilder mesh)
    {
        // The chimney's colour also serves the roof after it. The three lines of writing begin at
        // the same X, -0.145, though the last is shorter: its middle is moved from -0.045 to
        // -0.075 to make up for the lost width. The ribbon comes at Z -0.03, with the seal a
        // little before it.
        mesh.Paint(Palette.Bone[2], White).Box(new(0, 0.25f, 0), new(0.36f, 0.44f, 0.04f))
            .Paint(Palette.Bone[1]).Put(roll => roll.Cylinder(new(0, -0.21f, 0), 0.036f, 0.42f, 7), new(0, 0.48f, 0), new(0, 0, 90))
            .Paint(Palette.Water[1]).Box(new(0, 0.265f, -0.035f), new(0.19f, 0.13f, 0.05f)).Paint(Palette.Blood[2], Palette.Blood[3]).Box(new(0.065f, 0.4f, -0.035f), new(0.036f, 0.08f, 0.05f))
            .Relief([new(-0.14f, 0), new(0, 0.11f), new(0.14f, 0)], new(0, 0.325f, -0.04f), 0.07f, 0.01f)
            .Paint(Shine).Box(new(-0.035f, 0.24f, -0.055f), new(0.045f, 0.08f, 0.03f)).Box(new(0.045f, 0.27f, -0.055f), new(0.045f, 0.045f, 0.03f))
            .Paint(Palette.Iron[4]).Box(new(-0.045f, 0.15f, -0.02f), new(0.2f, 0.02f, 0.02f)).Box(new(-0.045f, 0.105f, -0.02f), new(0.2f, 0.02f, 0.02f)).Box(new(-0.075f, 0.06f, -0.02f), new(0.14f, 0.02f, 0.02f))
            .Paint(Palette.Blood[2], Palette.Blood[3]).Relief([new(-0.035f, 0), new(0.035f, 0), new(0.045f, -0.1f), new(0, -0.07f), new(-0.045f, -0.1f)], new(0.12f, 0.08f, -0.03f), 0.03f, 0).Disc(new(0.12f, 0.1f, -0.035f), 0.05f, 0.05f, 9, 0.01f);
    }

    private static void Cassette(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Sweets[1], Shine).Block(0, 0, 0, 0.44f, 0.3f, 0.09f, 0.016f)
            .Paint(White).Box(new(0, 0.18f, -0.04f), new(0.36f, 0.17f, 0.03f))
            .Paint(Palette.Iron[2]).Box(new(0, 0.16f, -0.05f), new(0.27f, 0.09f, 0.03f)).Paint(Palette.Blood[3]).Box(new(0, 0.237f, -0.045f), new(0.3f, 0.024f, 0.03f))
            .Paint(Palette.Iron[3]).Relief([new(-0.13f, -0.03f), new(0.13f, -0.03f), new(0.1f, 0.03f), new(-0.1f, 0.03f)], new(0, 0.035f, -0.045f), 0.04f, 0);
        // The hub has the same depth as the white reel, so only its place 0.007 further to the
        // front keeps it in sight.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Paint(White).Disc(new(side * 0.08f, 0.16f, -0.06f), 0.037f, 0.03f, 8, 0).Paint(Palette.Iron[1]).Disc(new(side * 0.08f, 0.16f, -0.067f), 0.017f, 0.03f, 6, 0);
    }

    private static void BackwardsClock(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Water[2], Palette.Water[3]).Disc(new(0, 0.2f, 0), 0.175f, 0.13f, 14, 0.018f)
            .Paint(White).Disc(new(0, 0.2f, -0.06f), 0.14f, 0.03f, 12, 0).Paint(Palette.Iron[1]);
        // Sine goes to X and cosine to Y, so mark 0 is at the top and mark 1 at positive X. Even
        // marks are tall and odd ones wide, so each points to the middle.
        for (var hour = 0; hour < 4; hour++)
        {
            // The product comes first and is a float, so the division by 4 keeps its fraction;
            // hour / 4 alone would be 0 for all four marks.
            var (sin, cos) = MathF.SinCos(MathF.Tau * hour / 4);
            mesh.Box(new(sin * 0.112f, 0.2f + cos * 0.112f, -0.075f), new(hour % 2 == 0 ? 0.02f : 0.04f, hour % 2 == 0 ? 0.04f : 0.02f, 0.02f));
        }
        // Both hands start at the dial's middle, (0, 0.2), and lie at Z -0.085, before the marks
        // at -0.075.
        mesh.Paint(Palette.Blood[3]).Tube([new(0, 0.2f, -0.085f), new(-0.075f, 0.255f, -0.085f)], 0.014f, 4).Tube([new(0, 0.2f, -0.085f), new(0.01f, 0.3f, -0.085f)], 0.014f, 4)
            // Its numbers run the wrong way round, and an arrow says so.
            .Relief([new(0.02f, 0.03f), new(-0.045f, 0), new(0.02f, -0.03f)], new(-0.045f, 0.115f, -0.08f), 0.02f, 0).Box(new(0.01f, 0.115f, -0.08f), new(0.07f, 0.022f, 0.02f));
        // The bells are drawn upright about their own axis and then tipped outwards, which is why
        // the angle takes the opposite sign of the side.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Paint(Gold).Put(bell => bell.Lathe(Vector3.Zero, [new(0.08f, 0), new(0.065f, 0.045f), new(0.02f, 0.07f)], 8), new(side * 0.11f, 0.36f, 0), new(0, 0, side * -28))
                .Paint(Steel).Tube([new(side * 0.09f, 0.06f, 0), new(side * 0.14f, 0, 0)], 0.022f, 5);
        mesh.Paint(Steel).Box(new(0, 0.42f, 0), new(0.035f, 0.08f, 0.035f));
    }

    /// <summary>
    /// The wheel at the bottom is a whole cylinder sunk in the case: its middle is at Z -0.06 and
    /// the case's front at -0.07, so a little less than half shows, reaching -0.15. The red mark
    /// sits on that foremost point.
    /// </summary>
    private static void Meter(MeshBuilder mesh) => mesh
        .Coat(Palette.Iron[4]).Block(0, 0, 0, 0.32f, 0.46f, 0.14f, 0.02f)
        .Paint(Palette.Iron[2], White).Disc(new(0, 0.31f, -0.07f), 0.125f, 0.05f, 12, 0.016f)
        .Paint(White).Disc(new(0, 0.31f, -0.09f), 0.1f, 0.03f, 12, 0)
        .Paint(Palette.Blood[3]).Tube([new(-0.02f, 0.28f, -0.11f), new(0.055f, 0.37f, -0.11f)], 0.016f, 4)
        .Paint(Palette.Iron[1]).Box(new(0, 0.255f, -0.11f), new(0.08f, 0.025f, 0.02f))
        .Box(new(0, 0.1f, -0.065f), new(0.24f, 0.085f, 0.03f))
        .Paint(Palette.Iron[7]).Cylinder(new(0, 0.09f, -0.06f), 0.09f, 0.03f, 10).Paint(Palette.Blood[3]).Box(new(0.02f, 0.105f, -0.148f), new(0.03f, 0.032f, 0.015f));

    /// <summary>
    /// Each wire starts 0.01 below the top of its rod, 0.28 against 0.29 and 0.29 against 0.3, and
    /// ends inside the lamp's socket, so no loose ends show. Moving a rod means moving the first
    /// point of its wire.
    /// </summary>
    private static void Potato(MeshBuilder mesh) => mesh
        .Paint(Palette.Bone[1]).Put(potato => potato.Ball(Vector3.Zero, new Vector3(0.2f, 0.12f, 0.125f), 9), new(0, 0.12f, 0), new(0, 0, 8))
        .Paint(Palette.Bone[0]).Ball(new(-0.08f, 0.14f, -0.11f), 0.018f, 5).Ball(new(0.02f, 0.08f, -0.12f), 0.018f, 5).Ball(new(0.1f, 0.15f, -0.1f), 0.018f, 5)
        .Paint(Steel).Cylinder(new(-0.13f, 0.17f, 0), 0.017f, 0.12f, 5).Cylinder(new(0.13f, 0.19f, 0), 0.017f, 0.11f, 5)
        .Paint(Palette.Blood[3]).Tube([new(-0.13f, 0.28f, 0), new(-0.1f, 0.34f, 0), new(-0.02f, 0.31f, 0)], 0.016f, 4)
        .Paint(Palette.Water[2]).Tube([new(0.13f, 0.29f, 0), new(0.1f, 0.34f, 0), new(0.02f, 0.31f, 0)], 0.016f, 4)
        .Paint(Steel).Cylinder(new(0, 0.27f, 0), 0.035f, 0.06f, 7)
        .Paint(Shine).Ball(new(0, 0.4f, 0), new Vector3(0.075f, 0.085f, 0.075f), 8);

    /// <summary>
    /// Poles and signs are paired by X alone: plus belongs to the pole at -0.13 and minus to the
    /// one at 0.13, so they have to change sides together. The handle's ends begin at 0.22, inside
    /// the body.
    /// </summary>
    private static void CarBattery(MeshBuilder mesh) => mesh
        .Coat(Palette.Iron[2]).Block(0, 0, 0, 0.42f, 0.24f, 0.22f, 0.018f).Paint(Palette.Iron[4]).Block(0, 0.23f, 0, 0.4f, 0.035f, 0.2f)
        .Paint(Palette.Blood[3]).Cylinder(new(-0.13f, 0.26f, -0.02f), 0.04f, 0.075f, 8).Paint(Palette.Water[2]).Cylinder(new(0.13f, 0.26f, -0.02f), 0.04f, 0.075f, 8)
        .Paint(Palette.Blood[3]).Letters("+", new(-0.13f, 0.16f, -0.11f), 0.13f, 0.03f).Paint(Palette.Water[3]).Letters("-", new(0.13f, 0.16f, -0.11f), 0.13f, 0.03f)
        .Paint(Gold).Relief(Outlines.Bolt(0.17f), new(0, 0.12f, -0.115f), 0.04f, 0)
        .Paint(Steel).Tube([new(-0.19f, 0.22f, 0.05f), new(-0.15f, 0.4f, 0.05f), new(0.15f, 0.4f, 0.05f), new(0.19f, 0.22f, 0.05f)], 0.02f, 5);

    /// <summary>
    /// The arm turns about the axle at (0.03, 0.14), and its box reaches 0.02 past it. The grip is
    /// not part of the arm's Put: its place is worked out for a turn of 50 degrees, about 0.22
    /// along the arm, giving (0.2, 0.283). Another angle needs another place.
    /// </summary>
    private static void Crank(MeshBuilder mesh) => mesh
        .Coat(Palette.Enamel[2]).Block(-0.03f, 0, 0, 0.3f, 0.28f, 0.2f, 0.018f)
        .Paint(Steel).Cylinder(new(-0.08f, 0.27f, 0), 0.04f, 0.05f, 7).Paint(Shine).Ball(new(-0.08f, 0.38f, 0), new Vector3(0.07f, 0.08f, 0.07f), 8)
        .Paint(Steel, Palette.Iron[6]).Disc(new(0.03f, 0.14f, -0.12f), 0.055f, 0.06f, 8)
        .Put(arm => arm.Box(new(0, 0.11f, 0), new(0.045f, 0.26f, 0.035f), 0.008f), new(0.03f, 0.14f, -0.155f), new(0, 0, -50))
        .Paint(Palette.Blood[2], Palette.Blood[3]).Disc(new(0.2f, 0.283f, -0.2f), 0.04f, 0.11f, 8);

    /// <summary>
    /// The stripe is flat on a round can of radius 0.15. Its front at Z -0.155 stands only 0.005
    /// out of the can, enough to show because the stripe is narrow; the signs lie on it.
    /// </summary>
    private static void Capacitor(MeshBuilder mesh) => mesh
        .Paint(Steel).Cylinder(new(-0.06f, 0, 0), 0.02f, 0.12f, 5).Cylinder(new(0.06f, 0, 0), 0.02f, 0.1f, 5)
        .Paint(Palette.Water[1], Palette.Water[3]).Cylinder(new(0, 0.1f, 0), 0.15f, 0.36f, 12, 0.02f)
        .Paint(White).Box(new(0, 0.28f, -0.14f), new(0.085f, 0.32f, 0.03f)).Paint(Palette.Water[1]).Letters("-", new(0, 0.34f, -0.152f), 0.1f, 0.02f).Letters("-", new(0, 0.22f, -0.152f), 0.1f, 0.02f)
        .Paint(Palette.Iron[6]).Cylinder(new(0, 0.45f, 0), 0.11f, 0.02f, 10);

    /// <summary>
    /// The horn is drawn upright, its mouth upwards, and laid over as a whole by 72 degrees. The
    /// dark disc at 0.335 closes the mouth a little below the rim's edge, so it looks hollow. The
    /// grip stays outside that Put and keeps its own lean.
    /// </summary>
    private static void Megaphone(MeshBuilder mesh) => mesh
        .Put(
            horn => horn.Paint(Palette.Blood[2]).Lathe(Vector3.Zero, [new(0.05f, 0), new(0.065f, 0.08f), new(0.16f, 0.33f)], 10)
                .Paint(White).Lathe(Vector3.Zero, [new(0.15f, 0.31f), new(0.165f, 0.31f), new(0.185f, 0.36f), new(0.165f, 0.345f)], 10)
                .Paint(Palette.Iron[1]).Cylinder(new(0, 0.335f, 0), 0.12f, 0.015f, 10)
                .Paint(Palette.Iron[4]).Cylinder(new(0, -0.05f, 0), 0.06f, 0.06f, 8),
            new(0.17f, 0.22f, 0.05f), new(-25, 0, 72))
        .Coat(Palette.Iron[3]).Put(grip => grip.Block(0, 0, 0, 0.06f, 0.19f, 0.06f, 0.012f), new(0.08f, 0.03f, 0.02f), new(0, 0, 12));

    private static void TwoForOne(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Sweets[1], Shine).Block(0, 0, 0, 0.42f, 0.17f, 0.27f, 0.018f)
            .Paint(Palette.Iron[1]).Letters("2", new(0, 0.085f, -0.135f), 0.12f, 0.03f);
        // A ring reaches from 0.01 to 0.2 on its side, so two of them leave a gap of 0.02 and stay
        // within the block's half width of 0.21. Each button starts inside its ring, at 0.18 below
        // the ring's top of 0.19.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Paint(Steel).Cylinder(new(side * 0.105f, 0.165f, 0), 0.095f, 0.025f, 10)
                .Paint(Palette.Blood[2], Palette.Blood[3]).Cylinder(new(side * 0.105f, 0.18f, 0), 0.078f, 0.08f, 10, 0.018f);
    }

    private static void FourSides(MeshBuilder mesh)
    {
        // The foot's corners lie on a circle of 0.25 round the middle. Corner 0 points to the
        // back, and corners 1 and 2 have Z -0.125, so the edge between them faces the front.
        var corners = new Vector3[3];
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 3);
            corners[i] = new Vector3(sin, 0, cos) * 0.25f;
        }
        // The second is a point inside the solid, given to Face with each side. TwentySides passes
        // its corners without regard to winding, so it is this point that tells the outer side;
        // keep it within the body.
        var (top, middle) = (new Vector3(0, 0.37f, 0), new Vector3(0, 0.1f, 0));
        mesh.Face(middle, White, corners);
        // The remainder closes the ring, joining corner 2 to corner 0. Side 1 is the front one and
        // gets the brighter colour.
        for (var i = 0; i < 3; i++)
            mesh.Face(middle, i == 1 ? White : Palette.Iron[6], corners[i], corners[(i + 1) % 3], top);
        // The inner Put lays the number on the front side, which leans back by nearly 18 degrees
        // and is at Z -0.085 at height 0.12. The outer one carries it round the upright axis to
        // the other sides in steps of 120 degrees.
        foreach (var (turn, number) in (ReadOnlySpan<(float, string)>)[(0, "4"), (120, "2"), (240, "3")])
            mesh.Paint(Palette.Blood[2]).Put(side => side.Put(sign => sign.Letters(number, Vector3.Zero, 0.13f, 0.035f), new(0, 0.12f, -0.085f), new(18, 0, 0)), Vector3.Zero, new(0, turn, 0));
    }

    /// <summary>It stands on its four.</summary>
    private static void SixSides(MeshBuilder mesh)
    {
        mesh.Paint(White, Palette.Iron[6]).Block(0, 0, 0, 0.34f, 0.34f, 0.34f, 0.035f).Paint(Palette.Blood[2]);
        // Five calls are enough, as the side with four is underneath. Opposite sides add up to
        // seven: five in front and two behind, three on top over the four, six against one.
        Side(default, (-1, -1), (-1, 1), (0, 0), (1, -1), (1, 1));
        Side(new(0, 180, 0), (-1, -1), (1, 1));
        Side(new(90, 0, 0), (-1, -1), (0, 0), (1, 1));
        Side(new(0, 90, 0), (-1, -1), (-1, 0), (-1, 1), (1, -1), (1, 0), (1, 1));
        Side(new(0, -90, 0), (0, 0));

        // Pips are given on a grid from -1 to 1 and drawn on the front side at Z -0.17, half the
        // edge. Put then turns them about the die's middle, at height 0.17, onto the side that is
        // wanted.
        void Side(Vector3 turned, params (int X, int Y)[] pips) => mesh.Put(
            side =>
            {
                foreach (var (x, y) in pips)
                    side.Disc(new(x * 0.085f, y * 0.085f, -0.17f), 0.036f, 0.02f, 8, 0);
            },
            new(0, 0.17f, 0), turned);
    }

    /// <summary>One face looks to the front, for its number.</summary>
    private static void TwentySides(MeshBuilder mesh)
    {
        const float Golden = 1.618034f;
        // Twelve corners: four pairs of signs, each in three turns of the same coordinates.
        // Neighbours are 2 apart.
        var corners = new List<Vector3>();
        foreach (var a in (ReadOnlySpan<float>)[-1, 1])
            foreach (var b in (ReadOnlySpan<float>)[-Golden, Golden])
                corners.AddRange([new(0, a, b), new(a, b, 0), new(b, 0, a)]);
        var front = Vector3.Normalize(new(1, 1, -1));
        // The direction (1, 1, -1) goes through the middle of one face, and this turn brings it to
        // the front, by about 54.7 degrees. A front already along the Z axis would make the cross
        // product zero and leave no axis to normalise.
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(Vector3.Cross(front, -Vector3.UnitZ)), MathF.Acos(-front.Z));
        // Keeps the order of the corners, so one index fits both lists. The factor brings the
        // faces to about 0.166 from the middle, and the number at -0.17 lies just before the front
        // one.
        var places = corners.ConvertAll(corner => Vector3.Transform(corner, turn) * 0.11f);
        var shade = 0;
        // With a < b < c each set of three is tried once. Only sets whose corners are all
        // neighbours are drawn, which are the 20 faces, and shade counts just those, so every
        // third drawn face gets the other colour.
        for (var a = 0; a < 12; a++)
            for (var b = a + 1; b < 12; b++)
                for (var c = b + 1; c < 12; c++)
                    if (Near(a, b) && Near(b, c) && Near(a, c))
                        mesh.Face(Vector3.Zero, shade++ % 3 == 0 ? Palette.Water[3] : Palette.Water[2], places[a], places[b], places[c]);
        mesh.Paint(Gold, Shine).Letters("20", new(0, 0, -0.17f), 0.11f, 0.04f);

        // Measures the corners before scaling, where an edge is 2 and the next distance about
        // 3.24; 2.1 leaves room for rounding.
        bool Near(int a, int b) => Vector3.Distance(corners[a], corners[b]) < 2.1f;
    }

    /// <summary>Black in a thick pale rim, with stars far down.</summary>
    private static MeshBuilder Hole(this MeshBuilder mesh, Vector2[] rim, Vector2[] hole)
    {
        // Nothing is cut out: the dark shape is 0.15 deep against the rim's 0.12, so it comes
        // through by 0.015 on both sides. Its outline has to be smaller than the rim's, or it
        // would hide it.
        mesh.Paint(Palette.Bone[2], White).Relief(rim, new(0, 0.23f, 0), 0.12f, 0.02f)
            .Paint(Palette.Iron[0]).Relief(hole, new(0, 0.23f, 0), 0.15f, 0);
        // Each star is drawn at Z -0.08 and again at 0.08, just outside the dark shape, so it can
        // be seen from both sides. Only the one of size 0.055 passes the test for the brighter
        // colour.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-0.05f, 0.04f, 0.04f), (0.055f, -0.025f, 0.055f), (-0.02f, -0.07f, 0.035f), (0.03f, 0.075f, 0.035f)])
            mesh.Paint(size > 0.05f ? Shine : Palette.Water[3]).Relief(Outlines.Star(size, 4, 0.5f), new(x, 0.23f + y, -0.08f), Thin, 0).Relief(Outlines.Star(size, 4, 0.5f), new(x, 0.23f + y, 0.08f), Thin, 0);
        return mesh;
    }
}
