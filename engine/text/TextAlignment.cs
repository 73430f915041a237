/*
 * Names three horizontal places; Left is the zero, default value.
 */
namespace Quarnvale.Engine;

public enum TextAlignment
{
    Left,
    Center,
    Right,
}
