using System.Reflection;

namespace Merrowdale.Checks;

/// <summary>
/// The types and members that other logic modules may use, although the game itself doesn't. Listed in src/Game/promised.txt, one per line.
/// </summary>
internal sealed class ModuleApiList
{
    private const string FileName = "src/Game/promised.txt";

    /// <summary>The listed lines, each with its line number.</summary>
    private readonly Dictionary<string, int> lines = [];

    internal ModuleApiList(string? root)
    {
        if (root != null)
            foreach ((int index, string line) in File.ReadLines(Path.Combine(root, FileName)).Index().Where(static line => line.Item != ""))
                lines[line] = index + 1;
    }

    internal bool Holds(MemberInfo member) => lines.ContainsKey(LineOf(member));

    /// <summary>Returns listed types and members that no longer exist or are no longer public.</summary>
    internal IEnumerable<(string Place, string What)> Broken(Type[] types)
    {
        HashSet<string> kept = [.. types.Where(static type => type.IsVisible)
            .SelectMany(static type => type.GetMembers(CodeReader.All).Where(IsPublic).Append(type)).Select(LineOf)];
        return lines.Where(line => !kept.Contains(line.Key))
            .Select(static line => ($"{FileName}:{line.Value}", $"modules may count on {line.Key}, and it is gone"));
    }

    /// <summary>The line that lists a member, such as "Tolvane.MathUtil.NearlyEquals(Single, Single, Single)".</summary>
    internal static string LineOf(MemberInfo member)
    {
        string name = member is Type type ? $"{type.Namespace}.{NameOf(type)}" : $"{LineOf(member.DeclaringType!)}.{member.Name}";
        return member is MethodBase method
            ? $"{name}({string.Join(", ", method.GetParameters().Select(static p => NameOf(p.ParameterType)))})"
            : name;
    }

    private static string NameOf(Type type)
    {
        string name = (type is { IsNested: true, IsGenericParameter: false } ? NameOf(type.DeclaringType!) + "." : "")
            + type.Name.Split('`')[0];
        return type.IsGenericType ? $"{name}<{string.Join(", ", type.GetGenericArguments().Select(NameOf))}>" : name;
    }

    private static bool IsPublic(MemberInfo member) => member switch
    {
        MethodBase method => method.IsPublic || method.IsFamily || method.IsFamilyOrAssembly,
        FieldInfo field => field.IsPublic || field.IsFamily || field.IsFamilyOrAssembly,
        PropertyInfo property => property.GetAccessors(nonPublic: true).Any(IsPublic),
        _ => false,
    };
}
