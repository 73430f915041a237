/*
 * Builds two spark effects under one object, one near floor level and one far down in the pit,
 * both from Sparks and with one shared additive material.
 */
namespace Quarnvale;

/// <summary>Sparks that rise out of the pit when somebody is expected there.</summary>
public static class DeathEmbersBuilder
{
    public static GameObject Build()
    {
        var embers = new GameObject("Death Embers");
        var glow = new Material("Embers", Material.Unlit) { IsAdditive = true };
        embers.Anchor("Room", new(0, 0.2f, 0)).Add(Sparks(glow, 50, (1.8f, 4.2f), new(1.8f, 0.1f, 1.8f), (1.2f, 3)));
        // Down here they rush past the falling.
        embers.Anchor("Pit", new(0, -13, 0)).Add(Sparks(glow, 90, (0.6f, 1.4f), new(1.8f, 13, 1.8f), (2, 5)));
        // Handed over switched off; the caller has to activate it for the sparks to show.
        embers.SetActive(false);
        return embers;
    }

    /// <summary>
    /// The pit has at most about 90 * 1.4 = 126 sparks at once, under the limit of 160; the room,
    /// with up to 50 * 4.2 = 210, could reach it.
    /// </summary>
    private static ParticleEffect Sparks(Material glow, float perSecond, (float, float) lifetime, Vector3 spread, (float, float) speed) => new()
    {
        Sprite = new(Textures.Puff),
        Material = glow,
        Loop = true,
        PerSecond = perSecond,
        Most = 160,
        Lifetime = lifetime,
        StartSpeed = speed,
        Size = (0.08f, 0.2f),
        EndSize = 0.3f,
        Spread = spread,
        Stray = 0.25f,
        StartColor = Palette.Brass[4],
        EndColor = Palette.Blood[3].WithAlpha(0),
    };
}
