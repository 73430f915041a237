/*
 * Builds a stretched root that carries the AimCrossScript, and under it a holder with the picture,
 * which the script shows, hides and moves.
 */
namespace Quarnvale;

/// <summary>What the player aims with while looking around.</summary>
public static class AimCrossBuilder
{
    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Aim Cross");
        thing.Rect.Stretch();
        var holder = thing.Hang("Holder", new(0.5f), Vector2.Zero, InterfaceParts.SizeOf(Textures.Cross));
        holder.Picture(Textures.Cross);
        thing.Add(new AimCrossScript { crossHolder = holder });
        return thing;
    }
}
