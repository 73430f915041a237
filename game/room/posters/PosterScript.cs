namespace Quarnvale;

/// <summary>A poster that lists what symbols or patterns are worth now.</summary>
public sealed partial class PosterScript : Singleton<PosterScript>
{
    public PosterKind posterKind;

    /// <summary>Rewrites the poster that was made last.</summary>
    public static void Initialize() { }
    public void RefreshText() { }
}
