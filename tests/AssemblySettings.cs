using System.Globalization;
using System.Runtime.CompilerServices;
using Xunit.Sdk;
using Xunit.v3;

// The games of all tests share static state.
[assembly: Parallelization(Mode = ParallelMode.None)]

namespace Quarnvale.Tests;

internal static class AssemblySettings
{
    /// <summary>The game writes amounts as the system does. Tests expect the same ones everywhere.</summary>
    [ModuleInitializer]
    internal static void WriteNumbersAlike() =>
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
