using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Tolvane;

/// <summary>
/// What is stored of a class: every public field and property that holds a value of its own, whoever may set it, and private
/// ones marked <see cref="StoredAttribute"/>. Computed properties, delegates and what is marked <see cref="NotStoredAttribute"/> stay out.
/// </summary>
internal sealed class StoredMembers(bool isTagged, Assembly? module) : DefaultJsonTypeInfoResolver
{
    /// <summary>What a file says of objects beyond what their classes know, by object. It goes back into the next file as it was.</summary>
    private static readonly ConditionalWeakTable<object, Dictionary<string, JsonElement>> unknown = [];

    /// <summary>What could not be taken as it was written, in all that this thread has read.</summary>
    [ThreadStatic] internal static int NumGaps;

    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public override JsonTypeInfo GetTypeInfo(Type type, JsonSerializerOptions options)
    {
        if (type.IsDefined(typeof(JsonConverterAttribute), inherit: false) || Nullable.GetUnderlyingType(type) != null
            || JsonTypeInfo.CreateJsonTypeInfo(type, options) is not { Kind: JsonTypeInfoKind.Object } info)
            return base.GetTypeInfo(type, options);
        AddMembers(info);
        if (IsBuiltWithArguments(info))
        {
            // Only the library can do that.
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

    /// <summary>The library would find them, too, but makes code for each of them, which takes longer than reading a whole save.</summary>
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
            // What a class hides of its parents stays hidden, whether it is stored or not.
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
                FillGaps(member, source);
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

    /// <summary>A member that is never null is not written as null, and doesn't become null by a file that says so.</summary>
    private static void FillGaps(JsonPropertyInfo member, MemberInfo source)
    {
        bool? isNeverNull = null;
        Func<object, object?> get = member.Get!;
        Action<object, object?> set = member.Set!;
        member.ShouldSerialize = (_, value) => value != null || !IsNeverNull();
        member.Set = (owner, value) =>
        {
            if (value == null && get(owner) != null && IsNeverNull())
                NumGaps++;
            else
                set(owner, value);
            if (value is ICollection entries and not Array && HasGaps(entries))
                DropGaps(entries, NullabilityOf(source));
        };

        bool IsNeverNull() => isNeverNull ??= NullabilityOf(source).ReadState == NullabilityState.NotNull;
    }

    private static bool HasGaps(ICollection entries) =>
        ValuesOf(entries).Any(static entry => entry == null || entry is ICollection inner and not Array && HasGaps(inner));

    /// <summary>
    /// Rules empty a place by null where it should go, and nobody looks for that in lists and maps whose entries are never null. In arrays
    /// all keep their places.
    /// </summary>
    private static void DropGaps(ICollection entries, NullabilityInfo kind)
    {
        if (kind.GenericTypeArguments is not [.., var entryKind])
            return;
        foreach (ICollection inner in ValuesOf(entries).OfType<ICollection>())
            DropGaps(inner, entryKind);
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

    /// <summary>Asked for few members only: it takes a while.</summary>
    private static NullabilityInfo NullabilityOf(MemberInfo source) => source is FieldInfo field
        ? new NullabilityInfoContext().Create(field)
        : new NullabilityInfoContext().Create((PropertyInfo)source);

    private static bool IsStored(MemberInfo member, Type type) =>
        !member.IsDefined(typeof(NotStoredAttribute)) && !type.IsDefined(typeof(NotStoredAttribute))
            && !typeof(Delegate).IsAssignableFrom(type)
        && member.GetCustomAttribute<JsonIgnoreAttribute>(inherit: false) is not { Condition: JsonIgnoreCondition.Always };

    /// <summary>Properties that do nothing but keep a value are read and set where they keep it.</summary>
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

    /// <summary>Also for those that the class alone may set; none for computed ones.</summary>
    private static Action<object, object?>? Setter(PropertyInfo property)
    {
        if (property.SetMethod is { } setter && !IsPlain(setter))
            return property.SetValue;
        return Storage(property) is { } storage ? storage.SetValue : null;
    }

    private static bool IsPlain(MethodInfo accessor) => accessor.IsDefined(typeof(CompilerGeneratedAttribute), inherit: false);

    private static FieldInfo? Storage(PropertyInfo property) => property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", Own);

    /// <summary>A class without a plain constructor is built with the one whose arguments are all stored members.</summary>
    private static bool IsBuiltWithArguments(JsonTypeInfo info) =>
        info.Type is { IsAbstract: false, IsValueType: false } type && type.GetConstructor(Own, []) == null
            && type.GetConstructors() is [var only]
        && only.GetParameters().All(p =>
            info.Properties.Any(m => m.PropertyType == p.ParameterType && m.Name.Equals(p.Name, StringComparison.OrdinalIgnoreCase)));

    /// <summary>Where there is none, the object is made without: what the file lacks is zero or null.</summary>
    private static Func<object> PlainConstructor(Type type) => type.IsValueType || type.GetConstructor(Own, []) != null
        ? () => Activator.CreateInstance(type, nonPublic: true)!
        : () => RuntimeHelpers.GetUninitializedObject(type);

    /// <summary>A file can bring no other class to life than a subclass of the declared one.</summary>
    private static void AllowSubclasses(JsonTypeInfo info, Assembly? module)
    {
        if (info.Type.IsValueType || info.Type.IsSealed || StoredTypes.SubclassesOf(info.Type, module) is not { Count: > 0 } subclasses)
            return;
        info.PolymorphismOptions = new JsonPolymorphismOptions { TypeDiscriminatorPropertyName = StoredTypes.Tag };
        // A tag that only repeats the declared class is allowed too.
        if (!info.Type.IsAbstract)
            info.PolymorphismOptions.DerivedTypes.Add(new JsonDerivedType(info.Type, info.Type.FullName!));
        foreach (Type subclass in subclasses)
            info.PolymorphismOptions.DerivedTypes.Add(new JsonDerivedType(subclass, subclass.FullName!));
    }
}
