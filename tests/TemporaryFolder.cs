namespace Quarnvale.Tests;

/// <summary>A folder of the test's own, gone after it.</summary>
internal sealed class TemporaryFolder : IDisposable
{
    private readonly string path = Directory.CreateTempSubdirectory("quarnvale-test-").FullName;

    public static implicit operator string(TemporaryFolder folder) => folder.path;

    public void Dispose() => Directory.Delete(path, recursive: true);
}
