/*
 * Builds the object tree that each memory card is made from. All pairs the prefab name of a card
 * with a function that calls Build, and CardScript.PoolSpawn asks for cards by that same name.
 * Build nests Bouncer, Body, Turner and Plate, so that the bounce, the foiling clip and the
 * turning over each move a level of their own and do not overwrite one another. Letters hang on
 * the Turner and turn over with the card; glow and sparks hang on the Body and keep their side.
 * The cards share one mesh, made on first use.
 */
namespace Quarnvale;

/// <summary>The object of each memory card: a stiff little plate with a lamp on its back and a picture on its face.</summary>
public static class CardTemplates
{
    private const float Width = 0.40f;
    private const float Height = 0.56f;
    private const float Thickness = 0.008f;
    /// <summary>
    /// Cut off each corner along both edges, which makes the rectangle an octagon.
    /// </summary>
    private const float KnockedCorner = 0.02f;

    /// <summary>Sharp on the card that is selected in the deck box.</summary>
    private const float Letters = 0.0533f;

    /// <summary>Letters lie on the face, sparks fly before it.</summary>
    private const float OnFace = -Thickness / 2 - 0.002f;
    /// <summary>
    /// The face looks to -z, so negative depths lie before the card and positive ones behind it.
    /// </summary>
    private const float BeforeFace = -0.06f;
    private const float BehindCard = 0.03f;

    /// <summary>Behind each corner of a card that sways, but before the neighbours of the one that is chosen in the deck box.</summary>
    private const float BehindSwayingCard = 0.08f;

    private static readonly Vector3 CopiesPlace = new(-0.165f, -0.222f, OnFace);
    private static readonly Vector3 VictoriesPlace = new(0.165f, -0.222f, OnFace);
    /// <summary>
    /// Above the upper edge, not on the plate: 0.28 + 0.035 = 0.315 from the middle.
    /// </summary>
    private static readonly Vector3 PickedPlace = new(0, Height / 2 + 0.035f, OnFace);

    public static IReadOnlyList<ObjectTemplate> All { get; } =
        [.. RunModifierScript.AllCards.Select(card => new ObjectTemplate(RunModifierScript.GetCardPrefabName(card)!, () => Build(card)))];

    /// <summary>
    /// The mesh can be shared because what differs between cards, picture and colour, sits in the
    /// material, which CardScript.Awake copies for itself.
    /// </summary>
    private static Mesh Shape => field ??= MakeShape();

    private static GameObject Build(RunModifierScript.Identifier card)
    {
        var thing = GameObject.NewRect("Card");
        thing.Rect.SizeDelta = new(Width, Height);
        var bouncer = thing.Anchor("Bouncer", Vector3.Zero);
        bouncer.Add(new BounceScript { additionalScale = 0, additionalScaleDecay = 0.15f });
        var body = bouncer.Anchor("Body", Vector3.Zero);
        var turner = body.Anchor("Turner", Vector3.Zero);
        var plate = turner.Anchor("Plate", Vector3.Zero).Add(new MeshRenderer { Mesh = Shape, Material = new("Card") });
        thing.Add(new Outline { Enabled = false });
        thing.Add(Clips(body.Transform));
        // CardScript.Awake looks up the outline, the animator and the bounce script, and copies
        // the material of the plate, so all of these have to be in place before it wakes.
        thing.Add(new CardScript
        {
            identifier = card,
            meshHolder = turner.Transform,
            cardMeshRenderer = plate,
            textCopies = Text(turner, "Copies", CopiesPlace, TextAlignment.Left),
            textVictories = Text(turner, "Victories", VictoriesPlace, TextAlignment.Right),
            textActive = Text(turner, "Picked", PickedPlace, TextAlignment.Center),
            canFlipGlow = body.Halo(Palette.Brass[4] * 0.8f, new(0, 0, BehindCard), 0.8f, 1.05f),
            particlesCommon = Effect(body, "Tin", Burst(Textures.Spark, 8, 0.5f, 0.03f, Palette.Iron[6], Palette.Iron[3])),
            particlesUncommon = Effect(body, "Copper", Burst(Textures.Spark, 22, 0.9f, 0.04f, Palette.Brass[4], Palette.Blood[2])),
            particlesRare = Effect(
                body, "Silver", Burst(Textures.Spark, 26, 0.8f, 0.05f, Palette.Iron[7], Palette.Water[3]), Spreading(CardPictures.Ring, 0.6f, 2.4f, Palette.Iron[7])),
            particlesEpic = Effect(
                body, "Gold", Burst(Textures.CoinBit, 40, 1.4f, 0.05f, Color.White, Palette.Brass[5]), Spreading(Textures.Halo, 1.6f, 1.6f, Palette.Brass[5])),
            foilingParticles0 = Effect(body, "Foil", Burst(Textures.Spark, 30, 0.6f, 0.04f, Palette.Iron[7], Palette.Iron[5])),
            foilingParticles1 = Effect(body, "Rainbow Foil", Burst(Textures.Spark, 50, 0.9f, 0.05f, Palette.Water[3], Palette.Holy[3])),
        });
        return thing;
    }

    /// <summary>
    /// Hangs the label on the turner, so it turns away with the face; CardScript.ColorTexts makes
    /// it transparent once the card is 90 degrees or more from facing forward.
    /// </summary>
    private static Label Text(GameObject turner, string name, Vector3 place, TextAlignment alignment)
    {
        var text = turner.Anchor(name, place);
        var label = text.Letters(Letters, Color.White);
        label.Alignment = alignment;
        text.Add(new GraphicOutline { Width = Letters / 12 });
        return label;
    }

    /// <summary>
    /// The idle clip has no length and only puts the body straight at full size, which clears
    /// whatever pose an interrupted foiling left behind. In the foiling clip the leap comes at 0.68
    /// * 1.1 = 0.748, just before the event at 0.75, so the finish changes as the turn begins.
    /// Changing the length or Leap means moving the event too.
    /// </summary>
    private static Animator Clips(Transform body) => new Animator()
        .Add(new(CardScript.ANIM_IDLE, 0, (_, _) => (body.LocalEulerAngles, body.LocalScale) = (Vector3.Zero, Vector3.One)))
        .Add(new(CardScript.ANIM_FOILING, 1.1f, (_, time) => Foil(body, time / 1.1f))
        {
            Events = [(0.75f, static card => card.Get<CardScript>()!.AnimatorApplyFoiling())],
        });

    /// <summary>It trembles more and more, leaps, and turns once with its new finish.</summary>
    private static void Foil(Transform body, float part)
    {
        const float Leap = 0.68f;
        // Two clocks made from one: before runs from 0 to 1 up to the leap, after from 0 to 1
        // behind it. At a part of 0.84 before stays at 1 and after is 0.5.
        var before = Math.Clamp(part / Leap, 0, 1);
        var after = Math.Clamp((part - Leap) / (1 - Leap), 0, 1);
        // The swing grows with the square of the time to nearly 5 degrees each way, and stops dead
        // at the leap so that the turn is clean.
        var tremble = after > 0 ? 0 : before * before * 5 * MathF.Sin(part * 160);
        // The turn starts and ends gently: an after of 0.5 gives 180 degrees, and 1 gives 360,
        // which looks the same as the 0 of the idle pose.
        body.LocalEulerAngles = new(0, 360 * after * after * (3 - 2 * after), tremble);
        // Shrinks to 0.92 at the leap, is at 1 - 0.04 + 0.05 = 1.01 halfway through the turn, and
        // ends at 1, so going back to idle shows no jump.
        body.LocalScale = new(1 - 0.08f * before * (1 - after) + 0.05f * MathF.Sin(after * MathF.PI));
    }

    private static GameObject Effect(GameObject body, string name, ParticleEffect particles, ParticleEffect? light = null)
    {
        var effect = body.Anchor(name, new(0, 0, BeforeFace));
        effect.Add(particles);
        // The light is a child of the sparks, so both are switched on and off together. Its place
        // counts from theirs: 0.08 + 0.06 = 0.14 further back puts it 0.08 behind the body.
        if (light is not null)
            effect.Anchor("Light", new(0, 0, BehindSwayingCard - BeforeFace)).Add(light);
        return effect;
    }

    /// <summary>One picture that grows from behind the card and fades.</summary>
    private static ParticleEffect Spreading(Picture picture, float size, float growth, Color color) => new()
    {
        Sprite = new(picture),
        AllAtOnce = 1,
        Lifetime = (0.8f, 0.8f),
        StartSpeed = (0, 0),
        Size = (size, size),
        EndSize = growth,
        StartColor = color,
        EndColor = color.WithAlpha(0),
    };

    /// <summary>
    /// Sparks start anywhere on the card's area, at 30 to 100 percent of the given speed and 60 to
    /// 100 percent of the size, then fall and fade. A speed of 0.5 gives 0.15 to 0.5.
    /// </summary>
    private static ParticleEffect Burst(Picture picture, int count, float speed, float size, Color from, Color to) => new()
    {
        Sprite = new(picture),
        AllAtOnce = count,
        Lifetime = (0.4f, 1),
        StartSpeed = (speed * 0.3f, speed),
        Size = (size * 0.6f, size),
        EndSize = 0.2f,
        Spread = new(Width / 2, Height / 2, 0),
        Stray = 0.8f,
        Pull = new(0, -1.2f, 0),
        StartColor = from,
        EndColor = to.WithAlpha(0),
    };

    /// <summary>Eight corners; the face looks to -z and shows the picture's left half, the back its right half.</summary>
    private static Mesh MakeShape()
    {
        const int Corners = 8;
        var (x, y, knock) = (Width / 2, Height / 2, KnockedCorner);
        // Starts at the lower left and runs clockwise as seen from the front. The triangles below
        // and the joining of neighbours along the rim depend on this order.
        Vector2[] outline =
        [
            new(-x + knock, -y), new(-x, -y + knock), new(-x, y - knock), new(-x + knock, y),
            new(x - knock, y), new(x, y - knock), new(x, -y + knock), new(x - knock, -y),
        ];
        var positions = new List<Vector3>();
        var normals = new List<Vector3>();
        var uvs = new List<Vector2>();
        var triangles = new List<int>();
        for (var side = -1; side <= 1; side += 2)
        {
            var first = positions.Count;
            foreach (var corner in outline)
                Add(new(corner, side * Thickness / 2), new(0, 0, side), side < 0 ? corner.X : -corner.X, corner.Y, side > 0);
            // A fan from the first corner, six triangles a side, which works because the outline
            // is convex. The back takes its corners the other way round so that it faces outwards
            // too.
            for (var i = 2; i < Corners; i++)
                triangles.AddRange(side < 0 ? [first, first + i - 1, first + i] : [first, first + i, first + i - 1]);
        }
        // The rim gets corners of its own, four for each edge, because a shared corner could hold
        // only one normal and the edges would be shaded as if round.
        for (var i = 0; i < Corners; i++)
        {
            // The remainder closes the ring: the last edge runs from corner 7 to corner 0.
            var (a, b) = (outline[i], outline[(i + 1) % Corners]);
            var (first, outwards) = (positions.Count, new Vector3(a.Y - b.Y, b.X - a.X, 0));
            // The outline lies around the origin, so a normal that points away from the card has a
            // positive product with its corner.
            if (Vector3.Dot(outwards, new(a, 0)) < 0)
                outwards = -outwards;
            // Picture coordinates are drawn in by two percent, so the rim takes its colour from
            // just inside the edge of the face and not from beyond it.
            foreach (var (corner, depth) in (ReadOnlySpan<(Vector2, float)>)[(a, -1), (a, 1), (b, 1), (b, -1)])
                Add(new(corner, depth * Thickness / 2), Vector3.Normalize(outwards), corner.X * 0.98f, corner.Y * 0.98f, false);
            triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        }
        return new Mesh("Card")
        {
            Positions = [.. positions],
            Normals = [.. normals],
            Uvs = [.. uvs],
            Colors = [.. positions.Select(static _ => Color.White)],
            Triangles = [.. triangles],
        }.Finish();

        void Add(Vector3 position, Vector3 normal, float right, float up, bool isBack)
        {
            positions.Add(position);
            normals.Add(normal);
            // Each side fills half the picture's width: on the face -0.2 to 0.2 becomes 0 to 0.5,
            // on the back 0.5 to 1. The caller mirrors x for the back, since left and right swap
            // when seen from behind. Height is turned over, so the upper edge gets 0.
            uvs.Add(new((right / Width + 0.5f + (isBack ? 1 : 0)) / 2, 0.5f - up / Height));
        }
    }
}
