namespace Quarnvale.Engine;

/// <summary>A finger on the window; position in pixels from the lower left corner.</summary>
public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Movement);
