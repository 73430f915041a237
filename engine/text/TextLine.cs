namespace Quarnvale.Engine;

/// <summary>A line of a text: its letters, and its place from the top of the text.</summary>
internal readonly record struct TextLine(int First, int End, float Width, float Top, float Height);
