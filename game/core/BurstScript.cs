namespace Quarnvale;

/// <summary>Switches its object off when the last particle is gone, so that it plays anew whenever it is switched on.</summary>
public sealed class BurstScript : Component
{
    private List<ParticleEffect> particles = [];

    protected override void Awake() => particles = GameObject.GetAllInChildren<ParticleEffect>();

    protected override void Update()
    {
        for (var i = 0; i < particles.Count; i++)
            if (particles[i].IsAlive)
                return;
        GameObject.SetActive(false);
    }
}
