using System.Reflection;
using System.Text.Json.Nodes;

namespace Tolvane;

/// <summary>
/// For data that others read: the type tag of a subclass becomes that of its base class, where the base is registered here and
/// marked <see cref="TolExportBaseClassAttribute"/>.
/// </summary>
public sealed class SerializerSimplifyType(params Type[] types)
{
    private readonly Dictionary<Type, HashSet<string>> typesToCheck = types.ToDictionary(t => t, t => ClassEnumerator.GetClassesOfType(t).Select(c => c.FullName!).ToHashSet());

    public bool CanProcess(Type type) => typesToCheck.Keys.Any(type.IsSubclassOf);

    public void OnAfterSerialize(JsonObject data)
    {
        if (data[StoredTypes.Tag]?.GetValue<string>() is not { } tag)
            return;
        Type? simple = typesToCheck
            .Where(t => (t.Key.FullName == tag || t.Value.Contains(tag)) && Priority(t.Key) >= 0)
            .Select(t => t.Key).MaxBy(Priority);
        if (simple != null)
            data[StoredTypes.Tag] = simple.FullName;
    }

    private static int Priority(Type type) => type.GetCustomAttribute<TolExportBaseClassAttribute>()?.priority ?? -1;
}
