namespace Quarnvale;

/// <summary>A builder with a name: each call gives a fresh, sleeping tree.</summary>
public sealed record ObjectTemplate(string Name, Func<GameObject> Build);
