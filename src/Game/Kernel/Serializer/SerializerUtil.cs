using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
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
    /// <summary>More than is written: older games kept whatever rules gave them.</summary>
    internal const int MaxDepth = 256;

    private sealed record Forms(JsonSerializerOptions Compact, JsonSerializerOptions Pretty);

    /// <summary>A logic module brings classes of its own, so each has its forms; what is read before any, has the game's.</summary>
    private static readonly ConcurrentDictionary<Assembly, Forms> forms = new();
    private static readonly byte[] strangeTag = Encoding.UTF8.GetBytes(StoredTypes.StrangeTag);
    private static JsonSerializerOptions? strict;

    /// <summary>What writes and reads where nobody brings options of their own.</summary>
    public static JsonSerializerOptions SerializerSimple => Options();

    public static string Serialize<T>(T value, JsonSerializerOptions? serializer = null, bool isPretty = false) =>
        Serialize(typeof(T), value, serializer, isPretty);

    public static string Serialize(Type type, object? value, JsonSerializerOptions? serializer = null, bool isPretty = false) =>
        Guard(type, () => JsonSerializer.Serialize(value, type, serializer == null ? Options(isPretty) : Own(serializer, isPretty)));

    public static void SerializeStream<T>(T value, StreamWriter stream, JsonSerializerOptions? serializer = null, bool isPretty = false) =>
        stream.Write(Serialize(value, serializer, isPretty));

    /// <summary>The same as UTF-8, ready for a file.</summary>
    public static byte[] SerializeToBytes<T>(T value) => Guard(typeof(T), () => JsonSerializer.SerializeToUtf8Bytes(value, Options()));

    public static T? Deserialize<T>(string serializedState, JsonSerializerOptions? serializer = null) =>
        Guard(typeof(T), () => JsonSerializer.Deserialize<T>(serializedState, serializer == null ? Options() : Own(serializer)));

    public static object? Deserialize(Type type, string serializedState, JsonSerializerOptions? serializer = null) =>
        Guard(type, () => JsonSerializer.Deserialize(serializedState, type, serializer == null ? Options() : Own(serializer)));

    public static object? Deserialize(Type type, ReadOnlyMemory<byte> utf8) =>
        Guard(type, () => JsonSerializer.Deserialize(utf8.Span, type, Options()));

    /// <summary>
    /// Gardens outlive the rules that they were played with: a record of a class that nobody knows spoils nothing, and is written back as
    /// it was stored. Has gaps what says null where something has to be: there the object keeps what its constructor gave it.
    /// </summary>
    internal static dbPlayer? DeserializeGarden(byte[] utf8, out bool hasGaps)
    {
        // Rules may have written what they can't read, or have written it in another way before: then it waits like that of rules gone.
        if (!(utf8.AsSpan().IndexOf(strangeTag) < 0 && TryRead(utf8, out dbPlayer? garden))
            && !TryRead(Readable(LogicModule.Current?.Assembly), out garden))
            garden = Read(Readable(module: null));
        hasGaps = StoredMembers.NumGaps > 0;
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
            StoredMembers.NumGaps = 0;
            return (dbPlayer?)Deserialize(typeof(dbPlayer), utf8);
        }
    }

    internal static dbPlayer? DeserializeGarden(string serializedState) =>
        DeserializeGarden(Encoding.UTF8.GetBytes(serializedState), out _);

    /// <summary>A stored garden as it is, with all that only other games know of it.</summary>
    internal static JsonNode? ParseGarden(ReadOnlySpan<byte> utf8) =>
        JsonNode.Parse(utf8, documentOptions: new JsonDocumentOptions { MaxDepth = MaxDepth });

    /// <summary>For data that people write: a member that the class doesn't have is an error too, and the cause names the line.</summary>
    public static object? DeserializeStrictly(Type type, ReadOnlyMemory<byte> utf8) =>
        Guard(type, () => JsonSerializer.Deserialize(utf8.Span, type,
            strict ??= new JsonSerializerOptions(
                Create(module: LogicModule.Current?.Assembly))
            { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow }));

    /// <summary>Reads an element that is part of a larger reply.</summary>
    public static T? Deserialize<T>(JsonElement element) => Guard(typeof(T), () => element.Deserialize<T>(Options()));

    /// <summary>
    /// Reads and writes something once as it will be with this module in its place. The code for each class is only made when it is
    /// first used, which for a save takes longer than reading it.
    /// </summary>
    internal static void Practise(Type type, byte[] utf8, Assembly module) => Guard(type, () =>
    {
        JsonSerializerOptions options = FormsWith(module).Compact;
        return JsonSerializer.SerializeToUtf8Bytes(JsonSerializer.Deserialize(utf8, type, options), type, options);
    });

    /// <summary>Somebody's options, on a copy of which our own kinds of values are known.</summary>
    private static JsonSerializerOptions Own(JsonSerializerOptions given, bool isPretty = false) => new(given)
    {
        WriteIndented = isPretty,
        IncludeFields = true,
        Converters = { new DateTimeOffsetConverter(), new TolNumConverter(), new StringParamLocConverter() },
    };

    private static JsonSerializerOptions Options(bool isPretty = false)
    {
        Forms current = FormsWith(LogicModule.Current?.Assembly);
        return isPretty ? current.Pretty : current.Compact;
    }

    private static Forms FormsWith(Assembly? module) =>
        forms.GetOrAdd(module ?? typeof(SerializerUtil).Assembly,
            static module => new Forms(Create(module: module), Create(isPretty: true, module: module)));

    /// <summary>Without tags the text says nothing of classes: for others than this game to read.</summary>
    internal static JsonSerializerOptions Create(bool isPretty = false, bool isTagged = true, Assembly? module = null) => new()
    {
        WriteIndented = isPretty,
        IncludeFields = true,
        MaxDepth = MaxDepth,
        AllowTrailingCommas = true,
        AllowOutOfOrderMetadataProperties = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        // One number that went wrong must not keep the whole garden from being saved.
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

    /// <summary>Whatever the properties of somebody's class throw, it is this one error.</summary>
    internal static R Guard<R>(Type type, Func<R> work)
    {
        try { return work(); }
        catch (Exception e) when (e is not OutOfMemoryException)
        {
            throw new SerializerException($"{type.Name}: {e.Message}", e);
        }
    }
}
