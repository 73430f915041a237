namespace Quarnvale;

/// <summary>How <see cref="HeadlessGame"/> starts.</summary>
public sealed record HeadlessOptions
{
    /// <summary>Replaces the fresh random seed and feeds the unseeded generator. The run stays an ordinary one.</summary>
    public int? Seed { get; init; }

    /// <summary>Frames a second: sets the length of a step.</summary>
    public int FrameRate { get; init; } = 60;

    /// <summary>Nothing: an empty folder of its own, deleted at the end.</summary>
    public string? DataFolder { get; init; }
}
