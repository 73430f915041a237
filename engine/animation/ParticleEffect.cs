namespace Quarnvale.Engine;

/// <summary>A group of small flying pictures that face the camera. Plays when it is switched on.</summary>
public sealed class ParticleEffect : Component, IQuadSource
{
    private readonly QuadBatch quads = new();
    private Particle[] particles = [];
    private int alive;
    private float emitting;
    private float due;

    /// <summary>Emits for ever; else for <see cref="Duration"/>.</summary>
    public bool Loop { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>Nothing: plain squares.</summary>
    public Sprite? Sprite { get; set; }

    public Material? Material { get; set; }

    /// <summary>Particles at once when it begins to play.</summary>
    public int Burst { get; set; }

    public float PerSecond { get; set; } = 10;

    /// <summary>So many when it begins to play, and none after them.</summary>
    public int AllAtOnce
    {
        get => Burst;
        set => (Burst, PerSecond, Duration, Most) = (value, 0, 0, value);
    }

    /// <summary>Seconds of emission.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>More than so many are never in the air.</summary>
    public int Most { get; set; } = 64;

    public (float Least, float Most) Lifetime { get; set; } = (1, 1);

    public (float Least, float Most) StartSpeed { get; set; } = (1, 1);

    public (float Least, float Most) Size { get; set; } = (0.1f, 0.1f);

    /// <summary>Size at the end of a particle's life, as part of its first size.</summary>
    public float EndSize { get; set; } = 1;

    /// <summary>Half the size of the box in which particles begin.</summary>
    public Vector3 Spread { get; set; }

    public Vector3 Direction { get; set; } = Vector3.UnitY;

    /// <summary>How far particles stray from the direction: 0 not at all, 1 to all sides.</summary>
    public float Stray { get; set; } = 0.3f;

    /// <summary>Change of velocity a second, in the object's own space, as are all directions here.</summary>
    public Vector3 Pull { get; set; }

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.White.WithAlpha(0);

    /// <summary>From <see cref="Play"/> until the last particle is gone.</summary>
    public bool IsAlive { get; private set; }

    public bool IsPaused { get; private set; }

    int IQuadSource.Layer => GameObject.Layer;

    /// <summary>Begins anew, or goes on after <see cref="Pause"/>.</summary>
    public void Play()
    {
        if (IsPaused)
        {
            IsPaused = false;
            return;
        }
        if (particles.Length != Most)
            particles = new Particle[Most];
        (IsAlive, alive, emitting, due) = (true, 0, Duration, 0);
        Emit(Burst);
    }

    public void Pause() => IsPaused = IsAlive;

    /// <summary>Gone at once.</summary>
    public void Stop() => (IsAlive, IsPaused, alive) = (false, false, 0);

    void IQuadSource.AddQuads(QuadList list, Camera? camera)
    {
        if (alive == 0 || camera is null)
            return;
        var place = Transform.LocalToWorld;
        var back = Quaternion.Inverse(Transform.Rotation);
        var right = Vector3.Transform(camera.Transform.Right, back) / 2;
        var up = Vector3.Transform(camera.Transform.Up, back) / 2;
        var (uvMin, uvMax) = (Vector2.Zero, Vector2.One);
        if (Sprite is { } sprite)
        {
            var whole = new Vector2(sprite.Picture.Width, sprite.Picture.Height);
            (uvMin, uvMax) = (new Vector2(sprite.X, sprite.Y) / whole, new Vector2(sprite.X + sprite.Width, sprite.Y + sprite.Height) / whole);
        }

        quads.Clear();
        quads.Use(Sprite?.Picture, null, Material);
        for (var i = 0; i < alive; i++)
        {
            ref readonly var particle = ref particles[i];
            var part = particle.Age / particle.Lifetime;
            var size = particle.Size * (1 + (EndSize - 1) * part);
            var (x, y, at) = (right * size, up * size, particle.Position);
            quads.Add(at - x - y, at - x + y, at + x + y, at + x - y, uvMin, uvMax, Color.Lerp(StartColor, EndColor, part).Packed);
        }
        list.Add(quads, place);
    }

    internal void Step(float seconds)
    {
        if (!IsAlive || IsPaused)
            return;
        seconds *= Speed;
        for (var i = alive - 1; i >= 0; i--)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            particle.Velocity += Pull * seconds;
            particle.Position += particle.Velocity * seconds;
            if (particle.Age >= particle.Lifetime)
                particle = particles[--alive];
        }
        if (Loop || emitting > 0)
        {
            due += PerSecond * (Loop ? seconds : Math.Min(seconds, emitting));
            emitting -= seconds;
            Emit((int)due);
            due -= (int)due;
        }
        else if (alive == 0)
        {
            IsAlive = false;
        }
    }

    protected override void OnEnable()
    {
        Motion.Particles.Add(this);
        Drawing.Add(this);
        Play();
    }

    protected override void OnDisable()
    {
        Motion.Particles.Remove(this);
        Drawing.Remove(this);
        Stop();
    }

    private void Emit(int count)
    {
        for (; count > 0 && alive < particles.Length; count--)
        {
            var way = Vector3.Normalize(Direction) * (1 - Stray) + RandomWay() * Stray;
            particles[alive++] = new()
            {
                Position = new Vector3(Chance.Range(-1, 1f), Chance.Range(-1, 1f), Chance.Range(-1, 1f)) * Spread,
                Velocity = way * Chance.Range(StartSpeed.Least, StartSpeed.Most),
                Size = Chance.Range(Size.Least, Size.Most),
                Lifetime = Math.Max(0.01f, Chance.Range(Lifetime.Least, Lifetime.Most)),
            };
        }
    }

    private static Vector3 RandomWay()
    {
        var (height, angle) = (Chance.Range(-1, 1f), Chance.Range(0, MathF.Tau));
        var flat = MathF.Sqrt(1 - height * height);
        return new(flat * MathF.Cos(angle), height, flat * MathF.Sin(angle));
    }

    private struct Particle
    {
        internal Vector3 Position;
        internal Vector3 Velocity;
        internal float Age;
        internal float Lifetime;
        internal float Size;
    }
}
