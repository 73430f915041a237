/*
 * Numbers the languages without gaps from 0, since Translation indexes its name tables by these
 * values; -1 has no name.
 */
namespace Quarnvale;

public static partial class Translation
{
    public enum Language
    {
        Undefined = -1,
        English = 0,
        Italian = 1,
        French = 2,
        German = 3,
        Spanish = 4,
        SpanishAmerica = 5,
        Portuguese = 6,
        PortugueseBrazil = 7,
        ChineseSimplified = 8,
        Japanese = 9,
        Ukraine = 10,
        Russian = 11,
        Korean = 12,
    }
}
