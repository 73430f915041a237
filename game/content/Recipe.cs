namespace Quarnvale;

/// <summary>One line of a catalogue: a name and how the thing is made. The result is the same every time.</summary>
public sealed record Recipe<T>(string Name, Func<T> Build);
