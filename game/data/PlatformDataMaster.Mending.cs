using System.Text.Json;
using System.Text.Json.Nodes;

namespace Quarnvale;

/// <remarks>One value that can't be read must not cost the whole record.</remarks>
public sealed partial class PlatformDataMaster
{
    /// <summary>
    /// As <see cref="FromJson"/>, but every value that can't be read becomes what a fresh record has in its place. Only a text that
    /// is no JSON at all still gives nothing.
    /// </summary>
    public static T? FromJsonMended<T>(string json, Func<T> fresh, out bool isMended) where T : class
    {
        isMended = false;
        var record = FromJsonExt<T>(json, out var isSpoilt, out _);
        if (!isSpoilt)
            return record;
        try
        {
            record = Mend<T>(JsonNode.Parse(json)!, JsonNode.Parse(ToJson(fresh())));
            isMended = record is not null;
        }
        catch (Exception)
        {
            // It is told below.
        }
        return record ?? FromJson<T>(json, out _);
    }

    private static T? Mend<T>(JsonNode text, JsonNode? fresh) where T : class
    {
        var mended = new HashSet<string>();
        while (true)
        {
            try
            {
                return JsonSerializer.Deserialize<T>(text.ToJsonString(), RecordForm);
            }
            catch (JsonException failure) when (failure.Path is { } path)
            {
                // Where a fresh value doesn't help either, what it belongs to is lost.
                while (!mended.Add(path))
                    path = path[..Math.Max(path.LastIndexOfAny(['.', '[']), 0)];
                if (path.Length < 2)
                    return null;
                Log.Warning($"PlatformDataMaster.FromJsonMended(): {path} can't be read and is as new.");
                Renew(text, fresh, path);
            }
        }
    }

    /// <param name="path">As in <c>$.gameplayData.powerupsData[3].boughtTimes</c>.</param>
    private static void Renew(JsonNode text, JsonNode? fresh, string path)
    {
        var steps = path[1..].Split(['.', '[', ']'], StringSplitOptions.RemoveEmptyEntries);
        foreach (var step in steps[..^1])
            (text, fresh) = (Inside(text, step)!, Inside(fresh, step));
        var value = Inside(fresh, steps[^1])?.DeepClone();
        if (text is JsonArray array)
            array[int.Parse(steps[^1])] = value;
        else if (value is null or JsonObject)
            text.AsObject().Remove(steps[^1]);
        else
            text[steps[^1]] = value;
    }

    private static JsonNode? Inside(JsonNode? node, string step) => node switch
    {
        JsonObject record => record[step],
        JsonArray array when int.Parse(step) is var place && place < array.Count => array[place],
        _ => null,
    };
}
