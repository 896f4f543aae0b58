using System.Reflection;

namespace Tolvane;

/// <summary>Brings the logic module and hands calls to it. Code with types at hand uses <see cref="Hook"/> instead.</summary>
public class HotfixSubManager : MetaSubManager
{
    public const string DLL_PATH = "LogicProject.dll";

    public static HotfixSubManager? instance => MetaManager.instance?.GetSubManager<HotfixSubManager>();

    /// <summary>Calls a hook by its names alone; a missing type or method answers null.</summary>
    public object? Invoke(string type, string method, object? instance, params object?[]? param)
    {
        MethodInfo? target = LogicModule.Current?.FindMethod(type, method, param?.Length ?? 0);
        if (target == null)
            return null;
        try
        {
            return target.Invoke(instance, BindingFlags.DoNotWrapExceptions, null, param, null);
        }
        catch (Exception fault) when (HookFault.Log(new HookRef(type, method), fault))
        {
            throw;
        }
    }

    /// <summary>Makes an object of a module class that derives from one of the host's classes.</summary>
    public static T New<T>(string typeName) where T : class =>
        (T)Activator.CreateInstance(LogicModule.Current?.FindType(typeName) ?? throw new InvalidOperationException($"The logic module has no class {typeName}."))!;
}
