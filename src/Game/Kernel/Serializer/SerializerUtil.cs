using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>The data does not fit the type that it is read as, or can't be written.</summary>
public sealed class SerializerException(string message, Exception? inner = null) : Exception(message, inner);

/// <summary>
/// The one way to write and read saves, records and static data: members under their own names, enumerations by name, and a
/// type tag where the class is not the declared one. Members missing from the text keep what the constructor gave them,
/// unknown ones are passed over. What is stored of a class, <see cref="StoredMembers"/> decides.
/// </summary>
public static class SerializerUtil
{
    private sealed record Forms(int ModuleVersion, JsonSerializerOptions Compact, JsonSerializerOptions Pretty);

    private static Forms? forms;
    private static JsonSerializerOptions? strict;

    public static string Serialize<T>(T value, bool isPretty = false) => Serialize(typeof(T), value, isPretty);

    public static string Serialize(Type type, object? value, bool isPretty = false) =>
        Guard(type, () => JsonSerializer.Serialize(value, type, Options(isPretty)));

    /// <summary>The same as UTF-8, ready for a file.</summary>
    public static byte[] SerializeToBytes<T>(T value) => Guard(typeof(T), () => JsonSerializer.SerializeToUtf8Bytes(value, Options()));

    public static T? Deserialize<T>(string serializedState) => Guard(typeof(T), () => JsonSerializer.Deserialize<T>(serializedState, Options()));

    public static object? Deserialize(Type type, string serializedState) => Guard(type, () => JsonSerializer.Deserialize(serializedState, type, Options()));

    public static object? Deserialize(Type type, ReadOnlyMemory<byte> utf8) => Guard(type, () => JsonSerializer.Deserialize(utf8.Span, type, Options()));

    /// <summary>Has gaps what says null where something has to be: there the object keeps what its constructor gave it.</summary>
    public static object? Deserialize(Type type, ReadOnlyMemory<byte> utf8, out bool hasGaps)
    {
        StoredMembers.NumGaps = 0;
        object? value = Deserialize(type, utf8);
        hasGaps = StoredMembers.NumGaps > 0;
        return value;
    }

    /// <summary>For data that people write: a member that the class doesn't have is an error too, and the cause names the line.</summary>
    public static object? DeserializeStrictly(Type type, ReadOnlyMemory<byte> utf8) =>
        Guard(type, () => JsonSerializer.Deserialize(utf8.Span, type, strict ??= new JsonSerializerOptions(Create()) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow }));

    /// <summary>Reads an element that is part of a larger reply.</summary>
    public static T? Deserialize<T>(JsonElement element) => Guard(typeof(T), () => element.Deserialize<T>(Options()));

    /// <summary>A loaded logic module brings classes of its own, so the forms are made anew with it.</summary>
    private static JsonSerializerOptions Options(bool isPretty = false)
    {
        Forms? current = forms;
        if (current?.ModuleVersion != LogicModule.Version)
            forms = current = new Forms(LogicModule.Version, Create(), Create(isPretty: true));
        return isPretty ? current.Pretty : current.Compact;
    }

    /// <summary>Without tags the text says nothing of classes: for others than this game to read.</summary>
    internal static JsonSerializerOptions Create(bool isPretty = false, bool isTagged = true) => new()
    {
        WriteIndented = isPretty,
        IncludeFields = true,
        MaxDepth = 256,
        AllowTrailingCommas = true,
        AllowOutOfOrderMetadataProperties = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        // One number that went wrong must not keep the whole garden from being saved.
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals | JsonNumberHandling.AllowReadingFromString,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new StoredMembers(isTagged),
        Converters =
        {
            new JsonStringEnumConverter(),
            new IdleNumConverter(),
            new TolNumConverter(),
            new DateTimeOffsetConverter(),
            new StringParamLocConverter(),
            new SimpleTypeNameConverter(),
            new TextRecordConverterFactory(),
            new AnyValueConverter(isTagged),
        },
    };

    internal static R Guard<R>(Type type, Func<R> work)
    {
        try { return work(); }
        catch (Exception e) when (e is JsonException or NotSupportedException or InvalidOperationException or ArgumentException or FormatException)
        {
            throw new SerializerException($"{type.Name}: {e.Message}", e);
        }
    }
}
