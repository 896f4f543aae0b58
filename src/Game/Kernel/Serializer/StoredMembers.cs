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
        JsonTypeInfo info = base.GetTypeInfo(type, options);
        if (info.Kind == JsonTypeInfoKind.Object)
        {
            ChooseMembers(info);
            ChooseConstructor(info);
            if (isTagged)
                AllowSubclasses(info, module);
            if (isTagged && !type.IsValueType && options.UnmappedMemberHandling != JsonUnmappedMemberHandling.Disallow)
                KeepUnknown(info);
        }
        return info;
    }

    private static void ChooseMembers(JsonTypeInfo info)
    {
        for (int i = info.Properties.Count - 1; i >= 0; i--)
        {
            JsonPropertyInfo member = info.Properties[i];
            member.IsRequired = false;
            if (member.AttributeProvider is not MemberInfo source || !IsStored(source, member.PropertyType) || (member.Set ??= Setter(source)) == null || member.Get == null)
                info.Properties.RemoveAt(i);
            else if (!member.PropertyType.IsValueType)
                FillGaps(member, source);
        }
        for (Type? type = info.Type; type != null && type != typeof(object); type = type.BaseType)
            foreach (FieldInfo field in type.GetFields(Own))
                if (!field.IsPublic && field.IsDefined(typeof(StoredAttribute)))
                {
                    JsonPropertyInfo member = info.CreateJsonPropertyInfo(field.FieldType, field.Name);
                    (member.Get, member.Set) = (field.GetValue, field.SetValue);
                    info.Properties.Add(member);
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
        };

        // Asked for few members only, and it takes a while.
        bool IsNeverNull() => isNeverNull ??= (source is FieldInfo field ? new NullabilityInfoContext().Create(field) : new NullabilityInfoContext().Create((PropertyInfo)source)).ReadState == NullabilityState.NotNull;
    }

    private static bool IsStored(MemberInfo member, Type type) =>
        !member.IsDefined(typeof(NotStoredAttribute)) && !type.IsDefined(typeof(NotStoredAttribute)) && !typeof(Delegate).IsAssignableFrom(type);

    /// <summary>For members that the class alone may set; none for computed ones.</summary>
    private static Action<object, object?>? Setter(MemberInfo member)
    {
        if (member is FieldInfo field)
            return field.SetValue;
        var property = (PropertyInfo)member;
        property = property.DeclaringType!.GetProperty(property.Name, Own, null, property.PropertyType, [], null) ?? property;
        if (property.CanWrite)
            return property.SetValue;
        return property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", Own) is { } storage ? storage.SetValue : null;
    }

    /// <summary>
    /// A class without a plain constructor is built with the one whose arguments are all stored members. Where there is none,
    /// it is built without: what the file lacks is zero or null.
    /// </summary>
    private static void ChooseConstructor(JsonTypeInfo info)
    {
        Type type = info.Type;
        if (type.IsAbstract || type.IsValueType || type.GetConstructor(Type.EmptyTypes) != null)
            return;
        if (type.GetConstructor(Own, []) is { } hidden)
            info.CreateObject = () => hidden.Invoke(null);
        else if (type.GetConstructors() is not [var only] || !only.GetParameters().All(p => info.Properties.Any(m => m.PropertyType == p.ParameterType && m.Name.Equals(p.Name, StringComparison.OrdinalIgnoreCase))))
            info.CreateObject = () => RuntimeHelpers.GetUninitializedObject(type);
    }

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
