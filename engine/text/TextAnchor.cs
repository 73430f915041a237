/*
 * Names three vertical places; Top is the zero, default value.
 */
namespace Quarnvale.Engine;

public enum TextAnchor
{
    Top,
    Middle,
    Bottom,
}
