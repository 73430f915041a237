/*
 * Makes a large label and hands it to GiantNumberOnTheWall, whose Start writes the count of good
 * endings into it.
 */
namespace Quarnvale;

/// <summary>A large number over the exit.</summary>
public static class WallNumberBuilder
{
    public static GameObject Build()
    {
        var wall = new GameObject("Giant Number");
        var text = wall.Letters(3.6f, Palette.Bone[1] * 0.55f);
        text.Font = Fonts.Heading;
        wall.Add(new GiantNumberOnTheWall { text = text });
        return wall;
    }
}
