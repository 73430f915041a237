using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Quarnvale.Tests;

/// <summary>The texts of a language as they lie in game/content/texts, so that a translator needn't build to have them checked.</summary>
internal sealed class LanguageFolder
{
    private static readonly JsonDocumentOptions Reading = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    private LanguageFolder(string path)
    {
        Name = Path.GetFileName(path);
        foreach (var file in Directory.GetFiles(path, "*.json").Order(StringComparer.Ordinal))
            Read(file);
    }

    internal static LanguageFolder English { get; } = new(Path.Combine(Home(), "English"));

    internal string Name { get; }

    internal Dictionary<string, (string File, string Text)> Texts { get; } = [];

    /// <summary>Files that can't be read, keys that come twice.</summary>
    internal List<string> Faults { get; } = [];

    /// <summary>It names itself in languages.json. Before that, only its translator sees what is missing.</summary>
    internal bool IsFinished => Texts.ContainsKey("YOUR_LANGUAGE_TRANSLATED");

    /// <summary>The finished languages, or the one that the environment variable TRANSLATION names, finished or not.</summary>
    internal static IReadOnlyList<LanguageFolder> ToCheck()
    {
        var wanted = Environment.GetEnvironmentVariable("TRANSLATION");
        var others = Directory.GetDirectories(Home()).Order(StringComparer.Ordinal)
            .Select(path => new LanguageFolder(path)).Where(one => one.Name != English.Name);
        if (string.IsNullOrEmpty(wanted))
            return [.. others.Where(one => one.IsFinished)];
        var found = others.Where(one => one.Name.StartsWith(wanted, StringComparison.OrdinalIgnoreCase)).ToArray();
        Assert.True(found.Length > 0, $"No folder in {Home()} begins with \"{wanted}\".");
        return found;
    }

    private static string Home([CallerFilePath] string thisFile = "") =>
        Path.GetFullPath(Path.Combine(Path.GetDirectoryName(thisFile)!, "../../game/content/texts"));

    private void Read(string path)
    {
        var file = Path.GetFileName(path);
        try
        {
            using var document = JsonDocument.Parse(File.ReadAllText(path), Reading);
            foreach (var entry in document.RootElement.EnumerateObject())
                if (!Texts.TryAdd(entry.Name, (file, entry.Value.GetString() ?? "")))
                    Faults.Add($"{file}: {entry.Name}: comes twice, also in {Texts[entry.Name].File}");
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            Faults.Add($"{file}: can't be read: {exception.Message}");
        }
    }
}
