using System.Globalization;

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
        if (string.IsNullOrEmpty(versionText))
            return false;
        var parts = versionText.Split('.', 3);
        (parts[^1], parsed.PreRelease, parsed.Build) = Cut(parts[^1]);

        var isValid = true;
        Span<int> numbers = [0, 0, 0];
        for (var i = 0; i < parts.Length; i++)
            isValid &= int.TryParse(parts[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out numbers[i]);
        parsed.Number = (numbers[0], numbers[1], numbers[2]);
        return isValid;
    }

    public readonly string GetNumbersString() => $"{Major}.{Minor}.{Patch}";

    public override readonly string ToString() =>
        GetNumbersString() + (string.IsNullOrEmpty(PreRelease) ? "" : "-" + PreRelease) + (string.IsNullOrEmpty(Build) ? "" : "+" + Build);

    /// <summary>Never below 0. A higher major starts minor and patch anew, a higher minor the patch, before they change themselves.</summary>
    public void ChangeVersionNumbers((int Major, int Minor, int Patch) change)
    {
        Major = Math.Max(0, Major + change.Major);
        if (change.Major > 0)
            (Minor, Patch) = (0, 0);
        Minor = Math.Max(0, Minor + change.Minor);
        if (change.Minor > 0)
            Patch = 0;
        Patch = Math.Max(0, Patch + change.Patch);
    }

    public void AddBuildMetadata(string metaData) => Build = string.IsNullOrEmpty(Build) ? metaData : $"{Build}.{metaData}";

    /// <summary>The build text begins at the first "+" and may hold "-"; a "-" before it begins the pre-release text.</summary>
    private static (string Number, string? PreRelease, string? Build) Cut(string last)
    {
        var plus = last.IndexOf('+');
        var build = plus < 0 ? null : last[(plus + 1)..];
        var rest = plus < 0 ? last : last[..plus];
        var minus = rest.IndexOf('-');
        return minus < 0 ? (rest, null, build) : (rest[..minus], rest[(minus + 1)..], build);
    }
}
