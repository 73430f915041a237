namespace Quarnvale;

/// <summary>A short film that is painted while it plays.</summary>
public abstract class Film
{
    public FilmScreen Screen { get; } = new();

    public abstract double Length { get; }

    /// <summary>One sound, as long as the film.</summary>
    public abstract string SoundName { get; }

    /// <summary>The whole picture anew.</summary>
    public abstract void Paint(float time);

    /// <summary>How far a time lies between two others: 0 to 1.</summary>
    protected static float Part(float time, float from, float to) => Math.Clamp((time - from) / (to - from), 0, 1);

    /// <summary>A heading, painted once, with room for the high letters of every language.</summary>
    protected static Picture Heading(string text, Color color)
    {
        var width = PictureBuilder.WidthOf(Fonts.Heading, text);
        return new PictureBuilder(width, 24).Fill(Color.Clear).Letters(Fonts.Heading, text, 0, 14, color).Build(text, repeats: false);
    }
}
