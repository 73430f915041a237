/*
 * Builds the screen on which a pack is opened, together with the animation of that pack. Build
 * nests the pack in several anchors, adds the shreds and gives it all to a MemoryPackDealUI. Clips
 * makes two clips, a still one and the opening, which share Pose: it works out each part's place
 * from the time alone. Events on the opening clip call CardsPackScript at the punches, at the
 * burst and near the end.
 */
namespace Quarnvale;

/// <summary>A darkened room, a foil pack that something punches open from within, and places for three cards.</summary>
public static class MemoryPackDealBuilder
{
    public const string Closed = "Closed";
    public const string Opened = "Opened";

    private const float Length = 2.6f;
    private const float BurstTime = 1.7f;
    /// <summary>
    /// Must stay below Length, or the clip would end before its last event.
    /// </summary>
    private const float HideTime = 2.5f;

    /// <summary>Each harder than the one before.</summary>
    private static readonly float[] Punches = [0.3f, 0.8f, 1.25f];

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Pack Deal");
        thing.Rect.Stretch();
        var holder = thing.Filling("Holder");
        var darkness = holder.Layer("Backdrop", DeckBoxUIBuilder.BackdropDistance).Filling("Darkness", -20).Add(new Image { IgnoresPointer = true });
        var layer = holder.Layer("Cards", DeckBoxUIBuilder.CardsDistance);
        var packHolder = layer.Anchor("Pack", Vector3.Zero);
        var centerer = packHolder.Anchor("Centerer", Vector3.Zero);
        // Centring, bounce and clip each have an object of their own, so none overwrites the
        // position or scale another has set.
        var bouncer = centerer.Anchor("Bouncer", Vector3.Zero);
        var bounce = bouncer.Add(new BounceScript { additionalScale = 0, additionalScaleDecay = 0.15f });
        var pack = bouncer.Anchor("Foil Pack", Vector3.Zero);
        var animator = pack.Add(Clips(pack));
        // Sits on the same object as the animator, since the events look for it on the pack they
        // are given.
        pack.Add<CardsPackScript>();

        var shreds = layer.Anchor("Shreds", Vector3.Zero);
        // The shreds hang beside the pack and not inside it, so they need its scale set separately
        // and don't shake with it.
        shreds.Transform.LocalScale = new(MemoryPackDealUI.PACK_SCALE_MULT);
        shreds.Add(Shreds(Palette.Holy[3], Palette.Holy[1]));
        shreds.Anchor("Sparks", Vector3.Zero).Add(Shreds(Palette.Brass[5], Palette.Brass[2]));
        thing.Add(new MemoryPackDealUI
        {
            holder = holder,
            backImage = darkness,
            packHolder = packHolder,
            packCenterer = centerer.Transform,
            packBounceScr = bounce,
            packAnimator = animator,
            packParticles = shreds,
            cardsHolder = layer.Transform,
        });
        return thing;
    }

    private static Animator Clips(GameObject pack)
    {
        var wrapper = pack.Part("Wrapper", PackModel.Foil, PackModel.Wrapper);
        var strip = pack.Part("Strip", PackModel.Foil, PackModel.Strip, PackModel.StripPlace).Transform;
        var fist = pack.Part("Fist", PackModel.Foil, PackModel.Fist, PackModel.FistPlace).Transform;
        var hole = pack.Part("Hole", PackModel.Foil, PackModel.Hole, PackModel.FistPlace).Transform;
        // The closed clip is the opening one held at time 0, which also puts fist, hole and strip
        // back after an earlier opening.
        return new Animator()
            .Add(new(Closed, 0, (_, _) => Pose(0)))
            .Add(new(Opened, Length, (_, time) => Pose(time))
            {
                Events =
                [
                    .. Punches.Select(static time => (time, (Action<GameObject>)(static pack => pack.Get<CardsPackScript>()!.Animator_PackPunch()))),
                    (BurstTime, static pack => pack.Get<CardsPackScript>()!.Animator_ShowCards()),
                    (HideTime,  static pack => pack.Get<CardsPackScript>()!.Animator_HidePack()),
                ],
            });

        void Pose(float time)
        {
            var force = 0f;
            for (var i = 0; i < Punches.Length; i++)
                if (time >= Punches[i])
                    force = Math.Max(force * 0.4f, (i + 1) * 0.4f * MathF.Exp(-7 * (time - Punches[i])) + 0.12f * (i + 1));
            var sinceBurst = time - BurstTime;
            var isOpen = sinceBurst >= 0;
            fist.LocalScale = isOpen || force <= 0 ? Vector3.Zero : new(0.7f + 0.3f * force, 0.7f + 0.3f * force, force);
            // Bursts open at half size and is full after about 0.08 s.
            hole.LocalScale = isOpen ? new(Math.Min(1, 0.5f + 6 * sinceBurst)) : Vector3.Zero;
            // The strip flies in an arc: it is highest about 0.42 s after the burst, at 0.34 above
            // its place, and falls back to that height after about 0.84 s.
            strip.LocalPosition = PackModel.StripPlace + (isOpen ? new Vector3(0.5f * sinceBurst, 1.6f * sinceBurst - 1.9f * sinceBurst * sinceBurst, -0.3f * sinceBurst) : default);
            strip.LocalEulerAngles = isOpen ? new(300 * sinceBurst, 0, -220 * sinceBurst) : default;
            // It jumps back from each punch, and trembles before the last one.
            var tremble = isOpen ? 0 : force * 4 * MathF.Sin(time * 70);
            pack.Transform.LocalPosition = new(0, 0, isOpen ? 0 : 0.05f * force);
            pack.Transform.LocalEulerAngles = new(-8 * force * (isOpen ? 0 : 1), 0, tremble);
            // Force isn't cleared by the burst, so the wrapper stays bulged while the rest of the
            // pack comes to rest.
            wrapper.Transform.LocalScale = new(1 + 0.03f * force, 1 - 0.03f * force, 1 + 0.5f * force);
        }
    }

    /// <summary>
    /// Both bursts share this shape and differ in colour. The end colour has no alpha, so the
    /// pieces fade out instead of vanishing.
    /// </summary>
    private static ParticleEffect Shreds(Color from, Color to) => new()
    {
        Sprite = new(Textures.Spark),
        AllAtOnce = 40,
        Lifetime = (0.4f, 1.1f),
        StartSpeed = (0.4f, 1.6f),
        Size = (0.02f, 0.05f),
        EndSize = 0.3f,
        Spread = new(0.15f, 0.2f, 0),
        Stray = 1,
        Pull = new(0, -1.6f, 0),
        StartColor = from,
        EndColor = to.WithAlpha(0),
    };
}
