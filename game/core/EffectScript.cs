namespace Quarnvale;

/// <summary>Particles from a pool that go back when all have ended.</summary>
public sealed class EffectScript : Component
{
    public bool pausable = true;

    public void KillMe()
    {
    }
}
