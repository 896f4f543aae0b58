using System.Reflection;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// Lets rules answer the controls of a view as its own methods would: the click on the field <c>buyButton</c> of a view without
/// the method <c>OnBuyButtonClick</c> reaches the rule of that name. A rule may take the view, its game, its game's view, the new
/// value of the control, and whatever else the view knows under the parameter's name.
/// </summary>
public static class AnsweringRules
{
    private delegate object? Source(Component view, object? value);

    /// <summary>What calls the rule of that name for a view of this class; none when the module has none.</summary>
    public static Action<Component, object?>? Find(Type view, string name, Type? value)
    {
        for (Type? type = view; type != null && type != typeof(Component); type = type.BaseType)
            if (LogicModule.Current?.FindType(Hook.TypeNameOf(type))?.GetMethods(BindingFlags.Public | BindingFlags.Static)
                .FirstOrDefault(m => m.Name == name) is { } rule)
            {
                Source?[] sources = Array.ConvertAll(rule.GetParameters(), p => SourceOf(p, view, value));
                return sources.Contains(null) ? null : (component, given) => Call(rule, sources!, component, given);
            }
        return null;
    }

    private static Source? SourceOf(ParameterInfo parameter, Type view, Type? value)
    {
        Type wanted = parameter.ParameterType;
        if (value != null && (wanted == value || wanted == typeof(object)))
            return static (_, given) => given;
        if (wanted.IsAssignableFrom(view))
            return static (component, _) => component;
        PropertyInfo? source = wanted.IsAssignableTo(typeof(BaseGame)) ? Held<BaseGame>(view, wanted)
            : wanted.IsAssignableTo(typeof(BaseGameView)) ? Held<BaseGameView>(view, wanted)
            : view.GetProperties().FirstOrDefault(p => p.Name.Equals(parameter.Name, StringComparison.OrdinalIgnoreCase));
        return source == null ? null : (component, _) => source.GetValue(component);
    }

    /// <summary>The view may know its game as what the rule wants, or more vaguely.</summary>
    private static PropertyInfo? Held<T>(Type view, Type wanted)
    {
        PropertyInfo[] held = [.. view.GetProperties().Where(p => p.PropertyType.IsAssignableTo(typeof(T)))];
        return held.FirstOrDefault(p => p.PropertyType.IsAssignableTo(wanted)) ?? held.FirstOrDefault();
    }

    /// <summary>A view that is not bound to a game yet, or no more, has nothing to ask for. Not all have a game's view.</summary>
    private static void Call(MethodInfo rule, Source[] sources, Component view, object? value)
    {
        object?[] arguments = Array.ConvertAll(sources, source => source(view, value));
        if (arguments is not [null, ..])
            rule.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }
}
