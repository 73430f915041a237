namespace Quarnvale;

/// <summary>Particles from a pool that go back when all have ended. One that loops stays until <see cref="KillMe"/>.</summary>
public sealed class EffectScript : Component
{
    public bool pausable = true;

    private List<ParticleEffect> myParticleSystems = [];
    private bool paused;
    private bool dead;

    /// <summary>Ends it at once.</summary>
    public void KillMe()
    {
        if (dead)
            return;
        dead = true;
        foreach (var system in myParticleSystems)
            system.Stop();
        Pool.Destroy(GameObject);
    }

    protected override void Awake() => myParticleSystems = GameObject.GetAllInChildren<ParticleEffect>();

    protected override void OnEnable()
    {
        (paused, dead) = (false, false);
        foreach (var system in myParticleSystems)
            system.Play();
    }

    protected override void Update()
    {
        var shouldPause = pausable && !Tick.IsGameRunning;
        if (paused != shouldPause)
            SetPaused(shouldPause);
        if (!paused && !myParticleSystems.Exists(IsBusy))
            KillMe();
    }

    private void SetPaused(bool value)
    {
        paused = value;
        foreach (var system in myParticleSystems)
            if (paused)
                system.Pause();
            else if (system.IsPaused)
                system.Play();
    }

    /// <summary>One that is switched off never ends by itself.</summary>
    private static bool IsBusy(ParticleEffect system) => system.Loop || (system.IsAlive && system.IsActiveAndEnabled);
}
