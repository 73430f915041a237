/*
 * Builds the particle effects and lamps round the slot machine and hands them to the fields of
 * SlotMachineScript, which can then switch them on. AddTo is the way in: it hangs everything under
 * one anchor and calls a method for each sort of effect. Bursts go through Once, while most
 * looping effects go through Hidden. All are left switched off, so nothing plays until its object
 * is made active. Where an array is filled, its index carries meaning, such as the strength or the
 * place.
 */
namespace Quarnvale;

/// <summary>What flies, burns and shines round the slot machine. All of it plays when it is switched on.</summary>
public static class SlotEffectsBuilder
{
    /// <summary>
    /// Anchor of the jackpot glow; places in AddGlow and Motes are relative to it, so the motes at
    /// -2 start at height 4.
    /// </summary>
    private static readonly Vector3 Middle = new(0, 6, -1.4f);

    /// <summary>Where steam finds its way out, the hottest places last.</summary>
    private static readonly (Vector3 Place, Vector3 Way)[] Vents =
    [
        (new(-2.35f, 8.7f, -0.9f), new(-1, 0.7f, -0.3f)),
        (new(2.35f, 8.7f, -0.9f),  new(1, 0.7f, -0.3f)),
        (new(0, 9.8f, -0.6f),      new(0, 1, -0.3f)),
        (new(-2.4f, 4.3f, -1),     new(-1, 0.3f, -0.5f)),
        (new(2.4f, 4.3f, -1),      new(1, 0.3f, -0.5f)),
        (new(-1.2f, 9.4f, -0.7f),  new(-0.5f, 1, -0.3f)),
        (new(1.2f, 9.4f, -0.7f),   new(0.5f, 1, -0.3f)),
    ];

    /// <summary>
    /// One burst of sparks is made for each place, in left and right pairs.
    /// </summary>
    private static readonly Vector3[] SparkPlaces =
    [
        new(-2.3f, 4.6f, -1.2f), new(2.3f, 4.6f, -1.2f), new(-2.3f, 6.2f, -1.2f), new(2.3f, 6.2f, -1.2f),
        new(-2.2f, 7.6f, -1.4f), new(2.2f, 7.6f, -1.4f), new(-1.1f, 9.1f, -0.9f), new(1.1f, 9.1f, -0.9f),
    ];

    /// <summary>
    /// Its length sets the number of galaxy rings, now seven. Confetti takes the first five, so
    /// fewer than five would throw.
    /// </summary>
    private static readonly Color[] Festive =
        [Palette.Brass[5], Palette.Water[3], Palette.Holy[3], Palette.Blood[3], Palette.Enamel[4], Palette.Brass[4], Palette.Iron[7]];

    /// <summary>
    /// Needs to run before the machine uses any of these fields, as they are filled here.
    /// </summary>
    public static void AddTo(GameObject thing, SlotMachineScript machine)
    {
        // One material for all that glows. Being additive it brightens what lies behind it; steam,
        // coins and confetti do without, as they should cover it.
        var shine = new Material("Shine", Material.Unlit) { IsAdditive = true };
        var effects = thing.Anchor("Effects", Vector3.Zero);

        machine.effect_LeverSparks = Sparks(effects, "Lever Sparks", SlotMachineBody.Knob, shine, 34, Palette.Brass[5]);
        machine.allArroundSparks = Array.ConvertAll(SparkPlaces, place => Sparks(effects, "Sparks", place, shine, 22, Palette.Brass[4]));
        // Keeps the order of Vents, so the hottest places come last in this array too.
        machine.steamOffParticles = Array.ConvertAll(Vents, vent => SteamOff(effects, vent.Place, vent.Way));
        // The index is the strength, 0 to 3, and the flames of a higher one sit higher.
        machine.steamBurningParticles = [.. Enumerable.Range(0, 4).Select(strength => SteamBurning(effects, strength, shine))];
        machine.confettiHolder = Confetti(effects);
        machine.coinsBesideMachine = CoinShowers(effects, new(0, 8.4f, 0.2f), 4, 1);
        machine.jackpotGalaxyParticles = [.. Enumerable.Range(0, Festive.Length).Select(ring => Galaxy(effects, ring, shine))];
        AddGlow(effects, machine, shine);

        machine.jackpotLight = effects.Lamp(Palette.Brass[5] * 0.2f, 2, 16, new(0, 7, -4));
        machine.goldenKnobLight = effects.Lamp(Palette.Brass[3] * 0.3f, 2, 4, SlotMachineBody.Knob + new Vector3(0, 0.2f, -0.9f));
        // Lamps aren't made through Hidden, so they have to be switched off by themselves.
        machine.jackpotLight.Enabled = machine.goldenKnobLight.Enabled = false;
    }

    /// <summary>
    /// With a count of 34 there are 34 sparks at once and about 8 more in the quarter of a second;
    /// the limit of 68 leaves room for both.
    /// </summary>
    private static GameObject Sparks(GameObject effects, string name, Vector3 place, Material shine, int count, Color color) =>
        Once(effects, name, place, new()
        {
            Sprite = new(Textures.Spark),
            Material = shine,
            Burst = count,
            PerSecond = count,
            Duration = 0.25f,
            Most = count * 2,
            Lifetime = (0.3f, 0.9f),
            StartSpeed = (2, 6),
            Size = (0.1f, 0.26f),
            EndSize = 0.2f,
            Direction = new(0, 0.6f, -0.5f),
            Stray = 0.85f,
            Pull = new(0, -9, 0),
            StartColor = color,
            EndColor = Palette.Blood[2].WithAlpha(0.4f),
        });

    /// <summary>Coins that come down from there, in four strengths.</summary>
    /// <param name="reach">How far to both sides.</param>
    public static GameObject[] CoinShowers(GameObject parent, Vector3 place, float reach, float scale) =>
        [.. Enumerable.Range(0, 4).Select(strength => Once(parent, "Coins", place, new()
        {
            Sprite = new(Textures.CoinBit),
            Burst = 3 + 4 * strength,
            PerSecond = 8 + 16 * strength,
            Duration = 0.4f + 0.4f * strength,
            Most = 70,
            Lifetime = (0.8f, 1.3f),
            StartSpeed = (1 * scale, 4 * scale),
            Size = (0.16f * scale, (0.24f + 0.05f * strength) * scale),
            Spread = new(reach, 0.2f, 0.1f),
            Direction = -Vector3.UnitY,
            Stray = 0.1f,
            Pull = new(0, -9 * scale, 0),
            StartColor = Color.White,
            EndColor = Color.White,
        }))];

    /// <summary>
    /// Sends out 4 puffs and then 26 a second for 0.9 seconds, about 27 in all, which stays under
    /// the limit of 30. They fade to nothing because the end colour has an alpha of 0.
    /// </summary>
    private static GameObject SteamOff(GameObject effects, Vector3 place, Vector3 way) => Once(effects, "Steam", place, new()
    {
        Sprite = new(Textures.Puff),
        Burst = 4,
        PerSecond = 26,
        Duration = 0.9f,
        Most = 30,
        Lifetime = (0.6f, 1.1f),
        StartSpeed = (2.5f, 4),
        Size = (0.35f, 0.6f),
        EndSize = 2.4f,
        Direction = way,
        Stray = 0.14f,
        Pull = new(0, 1.5f, 0),
        StartColor = Palette.Iron[7].WithAlpha(0.7f),
        EndColor = Palette.Iron[5].WithAlpha(0),
    });

    /// <summary>Flames on both sides of the machine, higher up the hotter it is: where somebody who plays sees them.</summary>
    private static GameObject SteamBurning(GameObject effects, int strength, Material shine)
    {
        // Both flames hang under one parent, so a single SetActive lights or puts out the pair.
        // Strength 0 burns at height 4.1, strength 3 at 4.1 + 3.6 = 7.7.
        var fire = effects.Anchor("Burning Steam", Vector3.Zero);
        // The sign mirrors both the place and the outward lean.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            fire.Anchor("Flames", new(2.45f * side, 4.1f + 1.2f * strength, -1)).Add(new ParticleEffect
            {
                Sprite = new(Textures.Puff),
                Material = shine,
                Loop = true,
                PerSecond = 18 + 5 * strength,
                Most = 30,
                Lifetime = (0.4f, 0.9f),
                StartSpeed = (0.5f, 1.4f),
                Size = (0.4f, 0.75f),
                EndSize = 0.15f,
                Spread = new(0.2f, 0.5f, 0.2f),
                Direction = new(0.5f * side, 1, -0.2f),
                Stray = 0.25f,
                Pull = new(0, 4, 0),
                StartColor = Palette.Brass[3],
                EndColor = Palette.Blood[2].WithAlpha(0),
            });
        // The flames loop, so they burn until this object is switched off again.
        fire.SetActive(false);
        return fire;
    }

    /// <summary>
    /// Ten emitters under one holder: five colours on two sides, as each emitter has a single
    /// colour. Each gives 14 papers at once and 20 over its one second, just the limit of 34. The
    /// minus sign in the direction makes them fly inwards from both sides, over the machine.
    /// </summary>
    private static GameObject Confetti(GameObject effects)
    {
        var holder = effects.Anchor("Confetti", Vector3.Zero);
        foreach (var color in Festive[..5])
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                holder.Anchor("Paper", new(2.2f * side, 8.8f, -1.2f)).Add(new ParticleEffect
                {
                    Burst = 14,
                    PerSecond = 20,
                    Duration = 1,
                    Most = 34,
                    Lifetime = (1.6f, 2.8f),
                    StartSpeed = (2, 6),
                    Size = (0.07f, 0.15f),
                    Direction = new(-0.5f * side, 1, -0.35f),
                    Stray = 0.4f,
                    Pull = new(0, -4.5f, 0),
                    StartColor = color,
                    EndColor = color,
                });
        holder.SetActive(false);
        return holder;
    }

    /// <summary>Stars that spiral out from behind the machine; each ring turns another way and in another colour.</summary>
    private static GameObject Galaxy(GameObject effects, int ring, Material shine)
    {
        // Ring 0 takes 5 seconds for a turn and ring 6 takes 11, so the rings keep drifting
        // against each other.
        var seconds = 5 + ring;
        // Even rings turn one way, odd ones the other.
        var way = ring % 2 == 0 ? 360 : -360;
        // At 22 a second and at most 2.6 seconds of life, some 57 stars are alive at once, under
        // the limit of 64.
        var galaxy = Hidden(effects, "Galaxy", new(0, 6.2f, 0.6f), new()
        {
            Sprite = new(Textures.Spark),
            Material = shine,
            Loop = true,
            PerSecond = 22,
            Most = 64,
            Lifetime = (1.6f, 2.6f),
            StartSpeed = (1.4f + 0.2f * ring, 3 + 0.3f * ring),
            Size = (0.14f, 0.34f),
            EndSize = 1.5f,
            Spread = new(0.6f, 0.6f, 0.1f),
            Stray = 1,
            StartColor = Festive[ring],
            EndColor = Festive[ring].WithAlpha(0),
        });
        // Squeezes the cloud to a fifth of its depth, which makes a flat disc of it; the turn
        // about the z axis keeps it flat.
        galaxy.Transform.LocalScale = new(1, 1, 0.2f);
        // The angle grows evenly with time: ring 1 is at -180 after 3 of its 6 seconds. A full
        // turn ends where it began, so the loop shows no jump.
        galaxy.Add(new Animator())
            .Add(new("turn", seconds, (thing, time) => thing.Transform.LocalEulerAngles = new(0, 0, way * time / seconds), Loop: true));
        return galaxy;
    }

    /// <summary>
    /// Holder, scaler and motes are nested, so the holder switches the whole glow and the scaler
    /// resizes halo and motes together without moving the holder.
    /// </summary>
    private static void AddGlow(GameObject effects, SlotMachineScript machine, Material shine)
    {
        machine.jackpotGlowHolder = effects.Anchor("Jackpot Glow", Middle);
        var scaler = machine.jackpotGlowHolder.Anchor("Scaler", Vector3.Zero);
        machine.jackpotGlowScaler = scaler.Transform;
        scaler.Halo(Palette.Brass[4] * 0.8f, new(0, 0, 2.4f), 15, 13);
        // The index is the intensity, 0 to 2. These are hidden one by one besides the holder, so
        // motes show only when both they and the holder are active.
        machine.jackpotGlowParticleHolders = [.. Enumerable.Range(0, 3).Select(intensity => Motes(scaler, intensity, shine))];
        machine.jackpotGlowHolder.SetActive(false);
    }

    /// <summary>
    /// More intensity means more, faster and larger motes. At 2 there are 52 a second that live up
    /// to 1.5 seconds, which could make 78, so the limit of 70 can hold them back.
    /// </summary>
    private static GameObject Motes(GameObject scaler, int intensity, Material shine) =>
        Hidden(scaler, "Glow Motes", new(0, -2, 0), new()
        {
            Sprite = new(Textures.Spark),
            Material = shine,
            Loop = true,
            Burst = 10 + 8 * intensity,
            PerSecond = 24 + 14 * intensity,
            Most = 70,
            Lifetime = (0.7f, 1.5f),
            StartSpeed = (1.5f, 3.5f + intensity),
            Size = (0.12f, 0.3f + 0.08f * intensity),
            EndSize = 0.3f,
            Spread = new(2.4f, 2, 0.3f),
            Stray = 0.3f,
            StartColor = intensity == 1 ? Palette.Brass[5] : Palette.Brass[4],
            EndColor = Palette.Blood[2].WithAlpha(0),
        });

    /// <summary>
    /// For effects that play for a set time: Hidden builds them, then BurstScript is added, which
    /// the looping ones don't get.
    /// </summary>
    private static GameObject Once(GameObject effects, string name, Vector3 place, ParticleEffect particles)
    {
        var effect = Hidden(effects, name, place, particles);
        effect.Add(new BurstScript());
        return effect;
    }

    private static GameObject Hidden(GameObject effects, string name, Vector3 place, ParticleEffect particles)
    {
        var effect = effects.Anchor(name, place);
        effect.Add(particles);
        // Switched off only after the particles are added, so the caller gets a complete effect
        // that waits to be made active.
        effect.SetActive(false);
        return effect;
    }
}
