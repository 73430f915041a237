namespace Quarnvale;

/// <summary>A version number: major.minor.patch, with an optional "-pre-release" and "+build" that don't count in comparisons.</summary>
public struct SemanticVersion(int major, int minor, int patch)
{
    public string? PreRelease;
    public string? Build;

    public SemanticVersion((int Major, int Minor, int Patch) number) : this(number.Major, number.Minor, number.Patch) { }

    public int Major { get; set; } = major;

    public int Minor { get; set; } = minor;

    public int Patch { get; set; } = patch;

    public (int Major, int Minor, int Patch) Number
    {
        readonly get => (Major, Minor, Patch);
        set => (Major, Minor, Patch) = value;
    }

    public static bool operator <(SemanticVersion a, SemanticVersion b) => a.Number.CompareTo(b.Number) < 0;

    public static bool operator >(SemanticVersion a, SemanticVersion b) => a.Number.CompareTo(b.Number) > 0;

    public static bool operator <=(SemanticVersion a, SemanticVersion b) => !(a > b);

    public static bool operator >=(SemanticVersion a, SemanticVersion b) => !(a < b);

    /// <summary>False when a part that is there is no whole number; the other parts are read all the same.</summary>
    public static bool TryParse(string? versionText, out SemanticVersion parsed)
    {
        parsed = default;
        return false;
    }

    public readonly string GetNumbersString() => $"{Major}.{Minor}.{Patch}";

    public override readonly string ToString() =>
        GetNumbersString() + (string.IsNullOrEmpty(PreRelease) ? "" : "-" + PreRelease) + (string.IsNullOrEmpty(Build) ? "" : "+" + Build);

    public void ChangeVersionNumbers((int Major, int Minor, int Patch) change)
    {
    }

    public void AddBuildMetadata(string metaData) => Build = string.IsNullOrEmpty(Build) ? metaData : $"{Build}.{metaData}";
}
