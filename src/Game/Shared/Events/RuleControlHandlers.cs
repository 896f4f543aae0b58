using System.Reflection;
using Lantern;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// Lets rules handle the controls of a view, just as the view's own methods can: if a view has the field <c>buyButton</c> but no method
/// <c>OnBuyButtonClick</c>, a click on this button calls the rule <c>OnBuyButtonClick</c>. A rule's parameters may be the view, its game,
/// its game's view, the new value of the control, and any property of the view that has the parameter's name.
/// </summary>
public static class RuleControlHandlers
{
    private delegate object? Source(Component view, object? value);

    /// <summary>Returns a delegate that calls the first matching rule of that name; null if the module has none.</summary>
    public static Action<Component, object?>? Find(Type view, string name, Type? value)
    {
        for (Type? type = view; type != null && type != typeof(Component); type = type.BaseType)
            foreach (MethodInfo rule in LogicModule.Current?.FindType(Hook.TypeNameOf(type))?.GetMethods() ?? [])
                if (rule.IsStatic && rule.Name == name)
                {
                    if (SourcesOf(rule, view, value) is { } sources)
                        return (component, given) => Call(rule, sources, component, given);
                    Log.Warning($"[RuleControlHandlers] {type.Name} has nothing for all that its rule takes: {rule}");
                }
        return null;
    }

    private static Source[]? SourcesOf(MethodInfo rule, Type view, Type? value)
    {
        Source?[] sources = Array.ConvertAll(rule.GetParameters(), p => SourceOf(p, view, value));
        if (sources.Contains(null))
            return null;
        return sources!;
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
            : view.GetProperties().FirstOrDefault(p => p.Name.Equals(parameter.Name, StringComparison.OrdinalIgnoreCase)
                && p.PropertyType.IsAssignableTo(wanted));
        return source == null ? null
            : (component, _) => source.GetValue(component) is { } held && wanted.IsInstanceOfType(held) ? held : null;
    }

    /// <summary>
    /// Finds the property in which the view holds its game or game view. A property of the wanted type is preferred to one of a base type.
    /// </summary>
    private static PropertyInfo? Held<T>(Type view, Type wanted)
    {
        PropertyInfo[] held = [.. PropertiesOf<T>(view)];
        return held.FirstOrDefault(p => p.PropertyType.IsAssignableTo(wanted)) ?? held.FirstOrDefault();
    }

    private static IEnumerable<PropertyInfo> PropertiesOf<T>(Type view) =>
        view.GetProperties().Where(static p => p.PropertyType.IsAssignableTo(typeof(T)));

    /// <summary>
    /// Calls the rule, with null for missing arguments. While the view has no game, a rule whose first argument is missing (usually the
    /// game) isn't called. Open panels always call their rules, since they can be opened without a game.
    /// </summary>
    private static void Call(MethodInfo rule, Source[] sources, Component view, object? value)
    {
        object?[] arguments = Array.ConvertAll(sources, source => source(view, value));
        if (arguments is not [null, ..] || view is UIOverlay { IsOpen: true }
            || PropertiesOf<BaseGame>(view.GetType()).Any(p => p.GetValue(view) != null))
            rule.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }
}
