using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>Thrown if data doesn't match the type that it is read as, or can't be written.</summary>
public sealed class SerializerException(string message, Exception? inner = null) : Exception(message, inner);

/// <summary>
/// Serializes saves, records and static data as JSON, with a type tag for subclasses of the declared type. Members missing from the JSON
/// keep the value from the constructor. Members that the class doesn't have are kept, and written back unchanged.
/// <see cref="StoredMembers"/> decides which members are stored.
/// </summary>
public static class SerializerUtil
{
    /// <summary>
    /// The deepest nesting that is read. Saves are no longer written this deep, but older versions of the game had no limit.
    /// </summary>
    internal const int MaxDepth = 256;

    private sealed record OptionsPair(JsonSerializerOptions Compact, JsonSerializerOptions Pretty);

    /// <summary>
    /// Serializer options per logic module, since each module brings its own types. Before one is loaded, the game's own options apply.
    /// </summary>
    private static readonly ConcurrentDictionary<Assembly, OptionsPair> forms = new();
    private static readonly byte[] strangeTag = Encoding.UTF8.GetBytes(StoredTypes.UnknownTypeTag);
    private static JsonSerializerOptions? strict;

    /// <summary>The options that apply if the caller gives none.</summary>
    public static JsonSerializerOptions SerializerSimple => Options();

    public static string Serialize<T>(T value, JsonSerializerOptions? serializer = null, bool isPretty = false) =>
        Serialize(typeof(T), value, serializer, isPretty);

    public static string Serialize(Type type, object? value, JsonSerializerOptions? serializer = null, bool isPretty = false) =>
        Guard(type, () => JsonSerializer.Serialize(value, type, serializer == null ? Options(isPretty) : Own(serializer, isPretty)));

    public static void SerializeStream<T>(T value, StreamWriter stream, JsonSerializerOptions? serializer = null, bool isPretty = false) =>
        stream.Write(Serialize(value, serializer, isPretty));

    /// <summary>Serializes to UTF-8, ready for a file.</summary>
    public static byte[] SerializeToBytes<T>(T value) => Guard(typeof(T), () => JsonSerializer.SerializeToUtf8Bytes(value, Options()));

    public static T? Deserialize<T>(string serializedState, JsonSerializerOptions? serializer = null) =>
        Guard(typeof(T), () => JsonSerializer.Deserialize<T>(serializedState, serializer == null ? Options() : Own(serializer)));

    public static object? Deserialize(Type type, string serializedState, JsonSerializerOptions? serializer = null) =>
        Guard(type, () => JsonSerializer.Deserialize(serializedState, type, serializer == null ? Options() : Own(serializer)));

    public static object? Deserialize(Type type, ReadOnlyMemory<byte> utf8) =>
        Guard(type, () => JsonSerializer.Deserialize(utf8.Span, type, Options()));

    /// <summary>
    /// Reads a save, even if the logic module that wrote parts of it is gone: records of unknown classes are kept and written back
    /// unchanged. hasGaps tells whether the file had null where a value is required; such members keep the value from the constructor. Of a
    /// newer version's save, only the account and the format are read.
    /// </summary>
    internal static dbPlayer? DeserializeGarden(byte[] utf8, out bool hasGaps)
    {
        hasGaps = false;
        if (ReadIfTooNew(utf8) is { } newer)
            return newer;
        // Records of unknown classes can only be read if their type tag is renamed. First try the save as it is, unless it has renamed
        // tags. Next, rename the tags of exactly those classes that are unknown now. Last, rename the tags of all module classes, because a
        // module may fail to read its own data.
        if (!(utf8.AsSpan().IndexOf(strangeTag) < 0 && TryRead(utf8, out dbPlayer? garden))
            && !TryRead(Readable(LogicModule.Current?.Assembly), out garden))
            garden = Read(Readable(module: null));
        hasGaps = StoredMembers.NumReplacedValues > 0;
        return garden;

        byte[] Readable(Assembly? module) => Guard(typeof(dbPlayer), () => StoredTypes.MakeReadable(utf8, module));

        static bool TryRead(byte[] utf8, out dbPlayer? garden)
        {
            try
            {
                garden = Read(utf8);
                return true;
            }
            catch (SerializerException e)
            {
                TolDebug.Log("[SerializerUtil].DeserializeGarden " + e.Message);
                garden = null;
                return false;
            }
        }

        static dbPlayer? Read(byte[] utf8)
        {
            StoredMembers.NumReplacedValues = 0;
            return (dbPlayer?)Deserialize(typeof(dbPlayer), utf8);
        }
    }

    internal static dbPlayer? DeserializeGarden(string serializedState) =>
        DeserializeGarden(Encoding.UTF8.GetBytes(serializedState), out _);

    /// <summary>
    /// Returns the account and the format of a save that a newer version of the game has written; null for any other save. The rest isn't
    /// read, since this version may not understand it, and would take the save for a damaged one.
    /// </summary>
    internal static dbPlayer? ReadIfTooNew(ReadOnlySpan<byte> utf8)
    {
        var head = new dbPlayer { version = 0 };
        var reader = new Utf8JsonReader(utf8, new JsonReaderOptions { MaxDepth = int.MaxValue });
        try
        {
            reader.Read();
            while ((head.pid == null || head.version == 0) && reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
            {
                string name = reader.GetString()!;
                reader.Read();
                if (name == nameof(dbPlayer.pid))
                    head.pid = reader.GetString();
                else if (name == nameof(dbPlayer.version))
                    head.version = reader.GetUInt32();
                else
                    reader.Skip();
            }
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException)
        {
            // The save is damaged.
        }
        return head.IsTooNew ? head : null;
    }

    /// <summary>Parses a save as plain JSON, which also contains the members and classes that this version doesn't know.</summary>
    internal static JsonNode? ParseGarden(ReadOnlySpan<byte> utf8) =>
        JsonNode.Parse(utf8, documentOptions: new JsonDocumentOptions { MaxDepth = MaxDepth });

    /// <summary>
    /// Deserializes data written by hand. Throws if it has a member that the class lacks, such as a misspelt one; the inner exception names
    /// the line.
    /// </summary>
    public static object? DeserializeStrictly(Type type, ReadOnlyMemory<byte> utf8) =>
        Guard(type, () => JsonSerializer.Deserialize(utf8.Span, type,
            strict ??= new JsonSerializerOptions(
                Create(module: LogicModule.Current?.Assembly))
            { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow }));

    /// <summary>Deserializes a single element of a larger JSON document, such as a response.</summary>
    public static T? Deserialize<T>(JsonElement element) => Guard(typeof(T), () => element.Deserialize<T>(Options()));

    /// <summary>
    /// Reads and writes a value once with the types of a module that is about to be loaded, so that the code for its classes is compiled in
    /// advance. For a save, compiling takes longer than reading.
    /// </summary>
    internal static void WarmUp(Type type, byte[] utf8, Assembly module) => Guard(type, () =>
    {
        JsonSerializerOptions options = FormsWith(module).Compact;
        return JsonSerializer.SerializeToUtf8Bytes(JsonSerializer.Deserialize(utf8, type, options), type, options);
    });

    /// <summary>Returns a copy of the caller's options with the converters for the game's own value types.</summary>
    private static JsonSerializerOptions Own(JsonSerializerOptions given, bool isPretty = false) => new(given)
    {
        WriteIndented = isPretty,
        IncludeFields = true,
        Converters = { new DateTimeOffsetConverter(), new TolNumConverter(), new StringParamLocConverter() },
    };

    private static JsonSerializerOptions Options(bool isPretty = false)
    {
        OptionsPair current = FormsWith(LogicModule.Current?.Assembly);
        return isPretty ? current.Pretty : current.Compact;
    }

    private static OptionsPair FormsWith(Assembly? module) =>
        forms.GetOrAdd(module ?? typeof(SerializerUtil).Assembly,
            static module => new OptionsPair(Create(module: module), Create(isPretty: true, module: module)));

    /// <summary>Creates serializer options. JSON without type tags is for readers other than this game, such as the backend.</summary>
    internal static JsonSerializerOptions Create(bool isPretty = false, bool isTagged = true, Assembly? module = null) => new()
    {
        WriteIndented = isPretty,
        IncludeFields = true,
        MaxDepth = MaxDepth,
        AllowTrailingCommas = true,
        AllowOutOfOrderMetadataProperties = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        // Stores NaN and infinity: one wrong number must not prevent saving.
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals | JsonNumberHandling.AllowReadingFromString,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new StoredMembers(isTagged, module),
        Converters =
        {
            new EnumConverter(),
            new IdleNumConverter(),
            new TolNumConverter(),
            new DateTimeOffsetConverter(),
            new StringParamLocConverter(),
            new SimpleTypeNameConverter(),
            new TextRecordConverterFactory(),
            new AnyValueConverter(isTagged, module),
        },
    };

    /// <summary>
    /// Wraps every exception in a <see cref="SerializerException"/>, including those thrown by properties of the serialized class.
    /// </summary>
    internal static R Guard<R>(Type type, Func<R> work)
    {
        try { return work(); }
        catch (Exception e) when (e is not OutOfMemoryException)
        {
            throw new SerializerException($"{type.Name}: {e.Message}", e);
        }
    }
}
