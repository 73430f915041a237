/*
 * Builds the cross as an image on a centred holder, sized by the texture's pixels times PixelSize,
 * and hands that holder to AimCrossScript.
 */
namespace Quarnvale;

/// <summary>What the player aims with while looking around.</summary>
public static class AimCross
{
    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Aim Cross");
        var holder = thing.Hang("Holder", new(0.5f), Vector2.Zero, new Vector2(Textures.Cross.Width, Textures.Cross.Height) * InterfaceParts.PixelSize);
        holder.Add(new Image { Sprite = new("Cross", Textures.Cross), IgnoresPointer = true });
        thing.Add(new AimCrossScript { crossHolder = holder });
        return thing;
    }
}
