/*
 * Turns a size into units: part 0.5 of 40 gives 20.
 */
namespace Quarnvale.Engine;

internal readonly record struct TextSize(float Value, bool IsPart)
{
    internal static readonly TextSize Own = new(1, IsPart: true);

    internal float In(float labelSize) => IsPart ? Value * labelSize : Value;
}
