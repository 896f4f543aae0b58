using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tolvane;

/// <summary>The classes that type tags in a file may name: those of the game and of the logic module.</summary>
internal static class StoredTypes
{
    internal const string Tag = "$type", Value = "$value";

    /// <summary>
    /// JSON key that replaces "$type" in records of unknown classes, for example when the module that wrote them is gone. Such a record is
    /// read as the member's declared type, or kept as JSON in members declared as object.
    /// </summary>
    internal const string UnknownTypeTag = "strangeType";

    private sealed record Catalogue(ILookup<Type, Type> Subclasses, Dictionary<string, Type> Marked);

    /// <summary>
    /// Simple types that can't be told apart in JSON, such as int and long. In members declared as object, they are stored with a type tag.
    /// </summary>
    private static readonly Dictionary<string, Type> simple = new()
    {
        ["int"] = typeof(int),
        ["long"] = typeof(long),
        ["float"] = typeof(float),
        ["double"] = typeof(double),
        ["uint"] = typeof(uint),
        ["ulong"] = typeof(ulong),
        ["short"] = typeof(short),
        ["byte"] = typeof(byte),
        ["ushort"] = typeof(ushort),
        ["sbyte"] = typeof(sbyte),
        ["decimal"] = typeof(decimal),
        ["char"] = typeof(char),
        ["Guid"] = typeof(Guid),
        ["DateTime"] = typeof(DateTime),
        ["DateTimeOffset"] = typeof(DateTimeOffset),
        ["TimeSpan"] = typeof(TimeSpan),
    };

    private static readonly Dictionary<Type, string> simpleNames = simple.ToDictionary(n => n.Value, n => n.Key);

    /// <summary>The classes that type tags may name, cached by logic module. Without a module, the key is the game's assembly.</summary>
    private static readonly ConcurrentDictionary<Assembly, Catalogue> catalogues = new();

    internal static IReadOnlyCollection<Type> SubclassesOf(Type type, Assembly? module) => [.. Known(module).Subclasses[type]];

    /// <summary>Returns the type tag of a class for members declared as object; null if the class isn't allowed there.</summary>
    internal static string? NameOf(Type type, Assembly? module) =>
        simpleNames.GetValueOrDefault(type) ?? (Find(type.FullName!, module) == type ? type.FullName : null);

    internal static Type? Find(string name, Assembly? module) =>
        simple.GetValueOrDefault(name) ?? Known(module).Marked.GetValueOrDefault(name);

    /// <summary>
    /// Renames the type tags of unknown classes, so that the save can be read without the module that wrote it. Restores the tags once the
    /// classes are known again.
    /// </summary>
    internal static byte[] MakeReadable(ReadOnlySpan<byte> document, Assembly? module)
    {
        JsonNode root = SerializerUtil.ParseGarden(document)!;
        Visit(root);
        return Encoding.UTF8.GetBytes(root.ToJsonString());

        void Visit(JsonNode? node)
        {
            if (node is JsonObject record)
            {
                if ((record[UnknownTypeTag] ?? record[Tag]) is JsonValue tag && tag.TryGetValue(out string? name))
                {
                    bool isKnown = simple.ContainsKey(name)
                        || (typeof(StoredTypes).Assembly.GetType(name) ?? module?.GetType(name)) != null;
                    if (isKnown || record[UnknownTypeTag] == null)
                    {
                        record.Remove(UnknownTypeTag);
                        record.Remove(Tag);
                        record.Insert(0, isKnown ? Tag : UnknownTypeTag, name);
                    }
                }
                foreach ((_, JsonNode? member) in record)
                    Visit(member);
            }
            else if (node is JsonArray list)
            {
                foreach (JsonNode? item in list)
                    Visit(item);
            }
        }
    }

    /// <summary>Finds any class of the game or the current logic module.</summary>
    internal static Type? FindClass(string name) => typeof(StoredTypes).Assembly.GetType(name) ?? LogicModule.Current?.FindType(name);

    private static Catalogue Known(Assembly? module) => catalogues.GetOrAdd(module ?? typeof(StoredTypes).Assembly, static module =>
    {
        Type[] types = [.. typeof(StoredTypes).Assembly.GetTypes().Union(module.GetTypes())];
        var subclasses =
            from type in types
            where type is { IsAbstract: false, IsClass: true, ContainsGenericParameters: false }
                && !type.IsDefined(typeof(NotStoredAttribute), inherit: false)
            from parent in Parents(type)
            select (parent, type);
        return new Catalogue(subclasses.ToLookup(s => s.parent, s => s.type),
            types.Where(t => t.IsEnum || t.IsDefined(typeof(StoredTypeAttribute))).ToDictionary(t => t.FullName!));
    });

    private static IEnumerable<Type> Parents(Type type)
    {
        for (Type? parent = type.BaseType; parent != null && parent != typeof(object); parent = parent.BaseType)
            yield return parent;
        foreach (Type contract in type.GetInterfaces())
            yield return contract;
    }
}
