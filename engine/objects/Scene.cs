namespace Quarnvale.Engine;

/// <summary>A scene as its builder describes it: a fresh set of sleeping trees at each call.</summary>
/// <param name="Prepare">Makes content that takes long, piece by piece, while the loading screen shows.</param>
public sealed record Scene(int Index, string Name, Func<IEnumerable<GameObject>> Build, Func<Task>? Prepare = null);
