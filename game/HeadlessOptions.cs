namespace Quarnvale;

/// <summary>How <see cref="HeadlessGame"/> starts.</summary>
public sealed record HeadlessOptions
{
    /// <summary>Replaces the fresh random seed and feeds the unseeded generator. The run stays an ordinary one.</summary>
    public int? Seed { get; init; }

    /// <summary>The scene that the start has reached when it returns. Start-up always begins in the loading scene.</summary>
    public Level.SceneIndex Scene { get; init; } = Level.SceneIndex.Game;

    /// <summary>Stops at the title, as for a player who just opened the game. Else the room's picture is there at once.</summary>
    public bool ShowsTitle { get; init; }

    /// <summary>Nothing: an empty folder of its own, deleted at the end.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Nothing: the running system. A phone brings its own rules and layouts.</summary>
    public PlatformMaster.PlatformKind? Platform { get; init; }

    /// <summary>
    /// In pixels; the window opens with two thirds of them. The usual one is higher than the game's picture, so that black bars
    /// show whoever takes a place in the window for the same place in the picture.
    /// </summary>
    public (int Width, int Height) Display { get; init; } = (1920, 1200);

    /// <summary>Of a phone's screen. With these its 1280 by 800 pixels measure 6.1 inches.</summary>
    public float PixelsPerInch { get; init; } = 247.5f;

    /// <inheritdoc cref="Game.IsForDevelopers"/>
    public bool IsForDevelopers { get; init; }

    /// <summary>Frames a second: sets the length of a step.</summary>
    public int FrameRate { get; init; } = 60;
}
