using System.Collections.Frozen;
using System.Reflection;
using System.Text.Json;

namespace Quarnvale;

/// <summary>
/// Every text by its key, in every language. Add an English text as a line in the file of its area in
/// game/content/texts/English/, or as a new file there: each is a plain list of keys and texts. Other languages lie beside
/// it, in folders with the names that <see cref="Translation.LanguagePackageNameGet"/> gives; what one lacks shows in English.
/// </summary>
/// <remarks>
/// A language is read whole when its first text is asked for. Keys are upper case: "MENU_OPTION_CONTINUE". A key followed by "_PS",
/// "_XBOX" or "_NINTENDO" holds the text for that console.
/// </remarks>
public static class TextCatalogue
{
    private const string Folder = "texts/";

    private static readonly JsonDocumentOptions Reading = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
    private static readonly Dictionary<string, FrozenDictionary<string, string>> Languages = [];

    /// <summary>The texts of a language by their keys; none at all for one that isn't translated yet.</summary>
    public static FrozenDictionary<string, string> Texts(string languagePackageName)
    {
        if (!Languages.TryGetValue(languagePackageName, out var texts))
            Languages[languagePackageName] = texts = Read($"{Folder}{languagePackageName}/");
        return texts;
    }

    /// <summary>Takes the place of the language's texts until the process ends, so that changed ones can be tried without a build.</summary>
    public static void Replace(string languagePackageName, IEnumerable<KeyValuePair<string, string>> texts) =>
        Languages[languagePackageName] = texts.ToFrozenDictionary(StringComparer.Ordinal);

    private static FrozenDictionary<string, string> Read(string folder)
    {
        var texts = new Dictionary<string, string>();
        var assembly = typeof(TextCatalogue).Assembly;
        foreach (var file in assembly.GetManifestResourceNames())
            if (file.StartsWith(folder, StringComparison.Ordinal))
                Read(assembly, file, texts);
        return texts.ToFrozenDictionary(StringComparer.Ordinal);
    }

    private static void Read(Assembly assembly, string file, Dictionary<string, string> texts)
    {
        try
        {
            using var stream = assembly.GetManifestResourceStream(file)!;
            using var document = JsonDocument.Parse(stream, Reading);
            foreach (var entry in document.RootElement.EnumerateObject())
                if (!texts.TryAdd(entry.Name, entry.Value.GetString() ?? ""))
                    Log.Error($"TextCatalogue: {entry.Name} in {file} exists already.");
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            Log.Exception($"TextCatalogue: {file} can't be read", exception);
        }
    }
}
