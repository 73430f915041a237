namespace Quarnvale;

/// <summary>Small helpers on types of the engine and the language: how numbers are shown and narrowed.</summary>
public static partial class ClassExtensions
{
    public const long E_NOTATION_THRESHOLD = 999_999_999_999;
    public const double E_NOTATION_THRESHOLD_AS_DOUBLE = E_NOTATION_THRESHOLD;

    /// <summary>In full with separators, or from a million millions on as a power of ten.</summary>
    public static string ToStringSmart(this BigInteger number) =>
        number.ToString(number > E_NOTATION_THRESHOLD || number < -E_NOTATION_THRESHOLD ? "E4" : "n0");

    public static string ToStringSmart(this double number, string defaultFormat, IFormatProvider formatProvider) =>
        number.ToString(Math.Abs(number) > E_NOTATION_THRESHOLD_AS_DOUBLE ? "E4" : defaultFormat, formatProvider);

    public static int CastToInt(this BigInteger number) => (int)BigInteger.Clamp(number, int.MinValue, int.MaxValue);

    public static long CastToLong(this BigInteger number) => (long)BigInteger.Clamp(number, long.MinValue, long.MaxValue);

    public static int CastToInt(this long number) => (int)Math.Clamp(number, int.MinValue, int.MaxValue);
}
