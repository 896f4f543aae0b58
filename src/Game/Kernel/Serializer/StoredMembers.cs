using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Tolvane;

/// <summary>
/// Decides which members of a class are stored: public fields, private fields marked <see cref="StoredAttribute"/>, and public properties,
/// except computed ones without a setter. Delegates and members marked <see cref="NotStoredAttribute"/> are never stored.
/// </summary>
internal sealed class StoredMembers(bool isTagged, Assembly? module) : DefaultJsonTypeInfoResolver
{
    /// <summary>Members in the file that the class doesn't have, by object. They are written back unchanged.</summary>
    private static readonly ConditionalWeakTable<object, Dictionary<string, JsonElement>> unknown = [];

    /// <summary>Number of invalid values that this thread has replaced by defaults. Reset before each save is read.</summary>
    [ThreadStatic] internal static int NumReplacedValues;

    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public override JsonTypeInfo GetTypeInfo(Type type, JsonSerializerOptions options)
    {
        if (type.IsDefined(typeof(JsonConverterAttribute), inherit: false) || Nullable.GetUnderlyingType(type) != null
            || JsonTypeInfo.CreateJsonTypeInfo(type, options) is not { Kind: JsonTypeInfoKind.Object } info)
            return base.GetTypeInfo(type, options);
        AddMembers(info);
        if (IsBuiltWithArguments(info))
        {
            // Only the framework's resolver can call constructors with arguments, so use its type info, but with our list of members.
            info = base.GetTypeInfo(type, options);
            info.Properties.Clear();
            AddMembers(info);
        }
        else if (!type.IsAbstract)
        {
            info.CreateObject = PlainConstructor(type);
        }
        if (typeof(IJsonOnSerializing).IsAssignableFrom(type))
            info.OnSerializing = static owner => ((IJsonOnSerializing)owner).OnSerializing();
        if (isTagged)
            AllowSubclasses(info, module);
        if (isTagged && !type.IsValueType && options.UnmappedMemberHandling != JsonUnmappedMemberHandling.Disallow)
            KeepUnknown(info);
        return info;
    }

    /// <summary>
    /// Lists the members by reflection. The framework's resolver would compile code for each of them, which takes longer than reading a
    /// save.
    /// </summary>
    private static void AddMembers(JsonTypeInfo info)
    {
        var names = new HashSet<string>();
        var hidden = new List<FieldInfo>();
        for (Type? type = info.Type; type != null && type != typeof(object); type = type.BaseType)
        {
            foreach (PropertyInfo property in type.GetProperties(Own))
                if (property.GetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0)
                    AddPublic(property, property.PropertyType, Getter(property), Setter(property));
            foreach (FieldInfo field in type.GetFields(Own))
                if (field.IsPublic)
                    AddPublic(field, field.FieldType, field.GetValue, field.SetValue);
                else if (field.IsDefined(typeof(StoredAttribute)))
                    hidden.Add(field);
        }
        foreach (FieldInfo field in hidden)
            Add(field, field.Name, field.FieldType, field.GetValue, field.SetValue);

        void AddPublic(MemberInfo source, Type type, Func<object, object?> get, Action<object, object?>? set)
        {
            string name = source.GetCustomAttribute<JsonPropertyNameAttribute>(inherit: false)?.Name ?? source.Name;
            // An inherited member that is hidden by another one is never stored, even if the hiding member isn't stored either.
            if (!names.Add(name) || set == null || !IsStored(source, type))
                return;
            JsonPropertyInfo member = Add(source, name, type, get, set);
            if (source.GetCustomAttribute<JsonConverterAttribute>(inherit: false) is { ConverterType: { } converter })
                member.CustomConverter = (JsonConverter)Activator.CreateInstance(converter)!;
        }

        JsonPropertyInfo Add(MemberInfo source, string name, Type type, Func<object, object?> get, Action<object, object?> set)
        {
            JsonPropertyInfo member = info.CreateJsonPropertyInfo(type, name);
            (member.Get, member.Set) = (get, set);
            info.Properties.Add(member);
            if (!type.IsValueType)
                KeepDefaultForNull(member, source);
            return member;
        }
    }

    private static void KeepUnknown(JsonTypeInfo info)
    {
        JsonPropertyInfo rest = info.CreateJsonPropertyInfo(typeof(Dictionary<string, JsonElement>), nameof(unknown));
        rest.IsExtensionData = true;
        rest.Get = static owner => unknown.TryGetValue(owner, out Dictionary<string, JsonElement>? members) ? members : null;
        rest.Set = static (owner, members) => unknown.AddOrUpdate(owner, (Dictionary<string, JsonElement>)members!);
        info.Properties.Add(rest);
    }

    /// <summary>Ignores null for a member that is declared as not null: it is neither written to a file nor taken from one.</summary>
    private static void KeepDefaultForNull(JsonPropertyInfo member, MemberInfo source)
    {
        bool? isNeverNull = null;
        Func<object, object?> get = member.Get!;
        Action<object, object?> set = member.Set!;
        member.ShouldSerialize = (_, value) => value != null || !IsNeverNull();
        member.Set = (owner, value) =>
        {
            if (value == null && get(owner) != null && IsNeverNull())
                NumReplacedValues++;
            else
                set(owner, value);
            if (value is ICollection entries and not Array && HasGaps(entries))
                RemoveNullEntries(entries, NullabilityOf(source));
        };

        bool IsNeverNull() => isNeverNull ??= NullabilityOf(source).ReadState == NullabilityState.NotNull;
    }

    private static bool HasGaps(ICollection entries) =>
        ValuesOf(entries).Any(static entry => entry == null || entry is ICollection inner and not Array && HasGaps(inner));

    /// <summary>
    /// Removes null entries from lists and maps whose entries are declared as not null: logic modules may store them, and the game's code
    /// doesn't check. Arrays keep theirs, so that the indexes stay the same.
    /// </summary>
    private static void RemoveNullEntries(ICollection entries, NullabilityInfo kind)
    {
        if (kind.GenericTypeArguments is not [.., var entryKind])
            return;
        foreach (ICollection inner in ValuesOf(entries).OfType<ICollection>())
            RemoveNullEntries(inner, entryKind);
        if (entryKind.ReadState != NullabilityState.NotNull)
            return;
        if (entries is IDictionary map)
            foreach (object key in map.Keys.Cast<object>().Where(key => map[key] == null).ToArray())
                map.Remove(key);
        else if (entries is IList list)
            while (list.Contains(null))
                list.Remove(null);
    }

    private static IEnumerable<object?> ValuesOf(ICollection entries) => ((entries as IDictionary)?.Values ?? entries).Cast<object?>();

    /// <summary>
    /// Returns whether a member and its type arguments may be null. This is slow, so it is only called when a null was found.
    /// </summary>
    private static NullabilityInfo NullabilityOf(MemberInfo source) => source is FieldInfo field
        ? new NullabilityInfoContext().Create(field)
        : new NullabilityInfoContext().Create((PropertyInfo)source);

    private static bool IsStored(MemberInfo member, Type type) =>
        !member.IsDefined(typeof(NotStoredAttribute)) && !type.IsDefined(typeof(NotStoredAttribute))
            && !typeof(Delegate).IsAssignableFrom(type)
        && member.GetCustomAttribute<JsonIgnoreAttribute>(inherit: false) is not { Condition: JsonIgnoreCondition.Always };

    /// <summary>Returns a function that reads a property. Auto-properties are read through their backing fields, which is faster.</summary>
    private static Func<object, object?> Getter(PropertyInfo property) =>
        Storage(property) is { } storage && IsPlain(property.GetMethod!) ? storage.GetValue : owner => Ask(property, owner);

    private static object? Ask(PropertyInfo property, object owner)
    {
        try
        {
            return property.GetValue(owner);
        }
        catch (TargetInvocationException e)
        {
            throw new SerializerException($"{property.DeclaringType!.Name}.{property.Name}: {e.InnerException!.Message}", e.InnerException);
        }
    }

    /// <summary>Returns a function that sets a property, even if its setter is private or missing; null for a computed property.</summary>
    private static Action<object, object?>? Setter(PropertyInfo property)
    {
        if (property.SetMethod is { } setter && !IsPlain(setter))
            return property.SetValue;
        return Storage(property) is { } storage ? storage.SetValue : null;
    }

    private static bool IsPlain(MethodInfo accessor) => accessor.IsDefined(typeof(CompilerGeneratedAttribute), inherit: false);

    private static FieldInfo? Storage(PropertyInfo property) => property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", Own);

    /// <summary>Whether a class has no parameterless constructor, and its only constructor takes stored members as arguments.</summary>
    private static bool IsBuiltWithArguments(JsonTypeInfo info) =>
        info.Type is { IsAbstract: false, IsValueType: false } type && type.GetConstructor(Own, []) == null
            && type.GetConstructors() is [var only]
        && only.GetParameters().All(p =>
            info.Properties.Any(m => m.PropertyType == p.ParameterType && m.Name.Equals(p.Name, StringComparison.OrdinalIgnoreCase)));

    /// <summary>
    /// Returns a function that creates the object. If the class has no parameterless constructor, no constructor runs, and members that the
    /// file lacks are zero or null.
    /// </summary>
    private static Func<object> PlainConstructor(Type type) => type.IsValueType || type.GetConstructor(Own, []) != null
        ? () => Activator.CreateInstance(type, nonPublic: true)!
        : () => RuntimeHelpers.GetUninitializedObject(type);

    /// <summary>Allows type tags for subclasses of the declared type only, so that a file can't create objects of other classes.</summary>
    private static void AllowSubclasses(JsonTypeInfo info, Assembly? module)
    {
        if (info.Type.IsValueType || info.Type.IsSealed || StoredTypes.SubclassesOf(info.Type, module) is not { Count: > 0 } subclasses)
            return;
        info.PolymorphismOptions = new JsonPolymorphismOptions { TypeDiscriminatorPropertyName = StoredTypes.Tag };
        // The type discriminator may also name the declared class itself, not only a subclass.
        if (!info.Type.IsAbstract)
            info.PolymorphismOptions.DerivedTypes.Add(new JsonDerivedType(info.Type, info.Type.FullName!));
        foreach (Type subclass in subclasses)
            info.PolymorphismOptions.DerivedTypes.Add(new JsonDerivedType(subclass, subclass.FullName!));
    }
}
