using System.Reflection;

namespace Lantern;

/// <summary>A listener written in a template: which method of which component to call, and with what.</summary>
internal sealed class TemplateListener
{
    internal required Component Target { get; init; }
    internal required MethodInfo Method { get; init; }

    /// <summary>The argument in the template. Without one, the method gets the signal's own value if it takes any.</summary>
    internal object? Argument { get; init; }

    internal bool HasArgument { get; init; }

    private Action? plain;

    internal void Call(object? value)
    {
        if (Target.IsDestroyed)
            return;
        if (Method.GetParameters().Length == 0)
        {
            plain ??= Method.ReturnType == typeof(void) ? Method.CreateDelegate<Action>(Target) : () => Method.Invoke(Target, null);
            plain();
            return;
        }
        Method.Invoke(Target, [HasArgument ? Argument : value]);
    }
}
