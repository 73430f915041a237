using System.Runtime.InteropServices;

namespace Quarnvale.Desktop;

/// <summary>How numbers and dates are written where the player lives. .NET asks the library ICU on Linux, and ends without it.</summary>
internal static class SystemFormats
{
    /// <summary>Versions of it that .NET takes.</summary>
    private const int Oldest = 50, Newest = 100;

    /// <summary>To be called before anything else: the first number that is written settles it.</summary>
    public static void DoWithoutIfMissing()
    {
        if (OperatingSystem.IsLinux() && !HasLibrary())
            AppContext.SetSwitch("System.Globalization.Invariant", true);
    }

    private static bool HasLibrary()
    {
        for (var version = Oldest; version <= Newest; version++)
            if (NativeLibrary.TryLoad($"libicuuc.so.{version}", out _))
                return true;
        return false;
    }
}
