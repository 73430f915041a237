using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Quarnvale;

/// <remarks>
/// Records as JSON text: fields by name, in declaration order. Properties are left out: some setters unlock charms. Runs and
/// settings are constructed before they are filled, so that what a file lacks keeps its default; other records aren't, and what a
/// file lacks is zero or nothing.
/// </remarks>
public sealed partial class PlatformDataMaster
{
    private static readonly JsonSerializerOptions RecordForm = new()
    {
        IncludeFields = true,
        WriteIndented = true,
        // Late in a run a pattern's value can outgrow its type; that must not cost the save.
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new ByteArrayAsNumbers(), new VectorAsCoordinates() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { LeaveOutProperties, KeepDefaults } },
    };

    public static string ToJson<T>(T obj) where T : class => JsonSerializer.Serialize(obj, RecordForm);

    /// <summary>Nothing for an empty text or a broken one; only the latter is an error, and only told.</summary>
    public static T? FromJsonExt<T>(string? json, out bool error, out string? errorMessage) where T : class
    {
        error = false;
        errorMessage = null;
        if (string.IsNullOrEmpty(json))
            return null;
        try
        {
            return JsonSerializer.Deserialize<T>(json, RecordForm);
        }
        catch (Exception failure)
        {
            error = true;
            errorMessage =
                "PlatformDataMaster.FromJson(): error while parsing from json. Probably corrupted input? Error:\n" + failure.Message;
            return null;
        }
    }

    /// <summary>As <see cref="FromJsonExt"/>, and logs the error.</summary>
    public static T? FromJson<T>(string? json, out bool error) where T : class
    {
        var record = FromJsonExt<T>(json, out error, out var errorMessage);
        if (errorMessage is not null)
        {
            if (PlatformMaster.PlatformIsComputer())
                ConsolePrompt.LogError(errorMessage, "", 0);
            Log.Error(errorMessage);
        }
        return record;
    }

    private static void LeaveOutProperties(JsonTypeInfo type)
    {
        for (var i = type.Properties.Count - 1; i >= 0; i--)
        {
            if (type.Properties[i].AttributeProvider is PropertyInfo)
                type.Properties.RemoveAt(i);
        }
    }

    private static void KeepDefaults(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object)
            return;
        if (type.Type != typeof(Data.SettingsData) && type.Type != typeof(GameplayData) && type.Type.DeclaringType != typeof(GameplayData))
        {
            type.CreateObject = () => RuntimeHelpers.GetUninitializedObject(type.Type);
            return;
        }
        // A file that names a field and holds nothing for it lacks it, too.
        foreach (var field in type.Properties)
        {
            if (field.Set is { } set && !field.PropertyType.IsValueType)
                field.Set = (record, value) =>
                {
                    if (value is not null)
                        set(record, value);
                };
        }
    }

    /// <summary>The library's own form is a Base64 text.</summary>
    private sealed class ByteArrayAsNumbers : JsonConverter<byte[]>
    {
        public override byte[] Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
        {
            if (reader.TokenType != JsonTokenType.StartArray)
                throw new JsonException("An array of bytes was expected.");
            var bytes = new List<byte>();
            while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
                bytes.Add(reader.GetByte());
            return [.. bytes];
        }

        public override void Write(Utf8JsonWriter writer, byte[] value, JsonSerializerOptions options)
        {
            writer.WriteStartArray();
            foreach (var one in value)
                writer.WriteNumberValue(one);
            writer.WriteEndArray();
        }
    }

    /// <summary>The library's own form has large letters; files that hold those are read as well. What lacks is no number.</summary>
    private sealed class VectorAsCoordinates : JsonConverter<Vector2>
    {
        public override Vector2 Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
        {
            var vector = new Vector2(float.NaN);
            if (reader.TokenType != JsonTokenType.StartObject)
                throw new JsonException("Two coordinates were expected.");
            while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
            {
                var name = reader.GetString();
                reader.Read();
                if (name is "x" or "X")
                    vector.X = reader.GetSingle();
                else if (name is "y" or "Y")
                    vector.Y = reader.GetSingle();
                else
                    reader.Skip();
            }
            return vector;
        }

        public override void Write(Utf8JsonWriter writer, Vector2 value, JsonSerializerOptions options)
        {
            writer.WriteStartObject();
            writer.WriteNumber("x", value.X);
            writer.WriteNumber("y", value.Y);
            writer.WriteEndObject();
        }
    }
}
