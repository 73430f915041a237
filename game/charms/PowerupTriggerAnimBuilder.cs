using Controller = Quarnvale.PowerupTriggerAnimController;

namespace Quarnvale;

/// <summary>
/// A small stage of its own, far from the room, whose camera draws over the room's: charms and cards fly in from below, turn
/// once before the player, and leave upwards.
/// </summary>
public static class PowerupTriggerAnimBuilder
{
    private const float Length = 1.2f;
    private const float MiddleSound = 0.35f;
    private const float ExitSound = 0.75f;

    /// <summary>Parts of the clip in which a charm arrives and leaves.</summary>
    private const float Arrival = 0.2f;
    private const float Departure = 0.8f;

    /// <summary>Before the camera. A charm fills half a unit; what is farther below or above than this isn't seen.</summary>
    private const float Distance = 1.7f;
    private const float OutOfSight = 1;

    /// <summary>No other camera sees so far.</summary>
    private static readonly Vector3 Place = new(0, 500, 0);

    public static GameObject Build()
    {
        var stage = new GameObject("Charm Stage");
        stage.Transform.Position = Place;
        var camera = stage.Add(new Camera { Enabled = false, Depth = 5, ClearsColor = false, CullingMask = 1, FieldOfView = 40, Far = 8 });
        var (ground, glow, label) = Canvas(stage, camera);

        var flight = stage.Anchor("Flight", new(0, 0, Distance));
        var badge = stage.Anchor("Badge", new(0.36f, 0.24f, Distance - 0.3f));
        var burst = badge.Anchor("Burst", new(0, 0, 0.02f)).Add(new SpriteRenderer { Sprite = new(Textures.Burst), UnitsPer32Pixels = 0.14f });
        var word = badge.Anchor("Word", Vector3.Zero).Letters(0.055f, Color.White);
        word.Font = Fonts.Heading;

        stage.Add(Clips(flight.Transform, badge.Transform, glow, label));
        // The camera is on a moment before the first one comes, or longer, when somebody speaks.
        Pose(flight.Transform, badge.Transform, glow, label, 0);
        stage.Add(new Controller
        {
            meshPoolHolder = stage.Anchor("Parked Models", Vector3.Zero).Transform,
            myPowerupMeshHolder = flight.Anchor("Charm", Vector3.Zero).Transform,
            cardHolder = flight.Anchor("Card", Vector3.Zero, new(0, 90, 0)).Transform,
            myBackImage = ground,
            triggerText = label,
            unlockRotator = badge.Transform,
            unlockText = word,
            unlockBackSprite = burst,
            tmpMat_Orange = new("Orange letters") { Color = Palette.Brass[4] },
            tmpMat_Yellow = new("Yellow letters") { Color = Palette.Brass[5] },
            materialDiscardDefault = new("Dissolving") { IsTwoSided = true },
            animationParticles_RechargeRedButton = Sparks(stage),
            animationParticles_DiscardBlood = Blood(stage),
        });
        return stage;
    }

    private static (RawImage Ground, RawImage Glow, Label Label) Canvas(GameObject stage, Camera camera)
    {
        var thing = GameObject.NewRect("Canvas");
        thing.Add(new Canvas { Where = Engine.Canvas.Standing.AtCamera, Camera = camera, PlaneDistance = 5 });
        stage.Transform.Hang(thing);
        var ground = thing.Filling("Darkness").Add(new RawImage { Color = Color.Clear, IgnoresPointer = true });
        var glow = thing.Hang("Glow", new(0.5f), Vector2.Zero, new(620, 520)).Add(new RawImage { Material = Surfaces.Halo(Palette.Brass[2]), IgnoresPointer = true });
        var label = thing.Hang("Label", new(0.5f), new(0, -168), new(600, 40)).Line(27);
        (label.Font, label.Color) = (Fonts.Heading, Palette.Brass[5]);
        return (ground, glow, label);
    }

    private static Animator Clips(Transform flight, Transform badge, RawImage glow, Label label) => new Animator()
        .Add(new(Controller.IdleClip, 0, (_, _) => { }))
        .Add(new("Show", Length, (_, time) => Pose(flight, badge, glow, label, time / Length))
        {
            Events =
            [
                (MiddleSound * Length, stage => stage.Get<Controller>()!._AnimationMidwaySound()),
                (ExitSound * Length,   stage => stage.Get<Controller>()!._AnimationExitSound()),
                (Length,               stage => stage.Get<Controller>()!._AnimationEnd()),
            ],
        })
        .OnTrigger(Controller.PlayTrigger, "Show");

    private static void Pose(Transform flight, Transform badge, RawImage glow, Label label, float time)
    {
        var away = 1 - Math.Clamp(time / Arrival, 0, 1);
        var gone = Math.Clamp((time - Departure) / (1 - Departure), 0, 1);
        // A little too far up at first, as if it had been thrown.
        var bounce = 0.12f * MathF.Sin(MathF.PI * Math.Clamp((time - Arrival * 0.6f) / Arrival, 0, 1));
        flight.LocalPosition = new(0, OutOfSight * (gone * gone - away * away) + bounce, Distance);
        flight.LocalEulerAngles = new(-12 + 8 * gone, 360 * (time - 0.5f) * (1 + away + gone) + 15, 0);
        // Nobody reads while something flies past.
        var presence = Math.Clamp((time - Arrival) * 12, 0, 1) * (1 - gone);
        badge.LocalScale = new(presence + bounce);
        glow.Color = glow.Color.WithAlpha(0.5f * presence);
        // What is new has a badge, and what is thrown away doesn't stir any more.
        var speaks = !Controller.IsShowingUnlockAnimation() && !Controller.IsShowingDiscardAnimation();
        label.Color = label.Color.WithAlpha(speaks ? presence : 0);
    }

    private static ParticleEffect Sparks(GameObject stage) => stage.Anchor("Sparks", new(0, -0.1f, Distance)).Add(new ParticleEffect
    {
        Sprite = new(Textures.Spark),
        Loop = true,
        PerSecond = 45,
        Lifetime = (0.3f, 0.7f),
        StartSpeed = (0.4f, 0.9f),
        Size = (0.02f, 0.045f),
        EndSize = 0.3f,
        Spread = new(0.3f, 0.2f, 0.2f),
        Stray = 0.5f,
        StartColor = Palette.Brass[5],
        EndColor = Palette.Brass[3].WithAlpha(0),
    });

    private static ParticleEffect Blood(GameObject stage) => stage.Anchor("Blood", new(0, 0, Distance)).Add(new ParticleEffect
    {
        Loop = true,
        PerSecond = 60,
        Lifetime = (0.4f, 0.8f),
        StartSpeed = (0.3f, 0.8f),
        Size = (0.01f, 0.03f),
        Spread = new(0.15f, 0.15f, 0.1f),
        Stray = 0.8f,
        Pull = new(0, -2.5f, 0),
        StartColor = Palette.Blood[3],
        EndColor = Palette.Blood[1],
    });
}
