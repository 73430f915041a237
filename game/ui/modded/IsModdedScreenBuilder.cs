namespace Quarnvale;

/// <summary>A turning gear in the corner of a modified game.</summary>
public static class IsModdedScreenBuilder
{
    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Modded Notice");
        thing.Rect.Stretch();
        var holder = thing.Hang("Holder", new(1, 0), new(-14, 14), new(48));
        var gear = holder.Filling("Gear").Picture(Textures.ValveWheel);
        thing.Add(new IsModdedScreenScript { holder = holder, gearImage = gear });
        return thing;
    }
}
