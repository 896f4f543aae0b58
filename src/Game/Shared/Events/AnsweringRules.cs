using System.Reflection;
using Lantern;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// Lets rules answer the controls of a view as its own methods would: the click on the field <c>buyButton</c> of a view without
/// the method <c>OnBuyButtonClick</c> reaches the rule of that name. A rule may take the view, its game, its game's view, the new
/// value of the control, and whatever else the view knows under the parameter's name.
/// </summary>
public static class AnsweringRules
{
    private delegate object? Source(Component view, object? value);

    /// <summary>What calls the first rule of that name that fits a view of this class; none when the module has none.</summary>
    public static Action<Component, object?>? Find(Type view, string name, Type? value)
    {
        for (Type? type = view; type != null && type != typeof(Component); type = type.BaseType)
            foreach (MethodInfo rule in LogicModule.Current?.FindType(Hook.TypeNameOf(type))?.GetMethods() ?? [])
                if (rule.IsStatic && rule.Name == name)
                {
                    if (SourcesOf(rule, view, value) is { } sources)
                        return (component, given) => Call(rule, sources, component, given);
                    Log.Warning($"[AnsweringRules] {type.Name} has nothing for all that its rule takes: {rule}");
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

    /// <summary>The view may know its game as what the rule wants, or more vaguely.</summary>
    private static PropertyInfo? Held<T>(Type view, Type wanted)
    {
        PropertyInfo[] held = [.. PropertiesOf<T>(view)];
        return held.FirstOrDefault(p => p.PropertyType.IsAssignableTo(wanted)) ?? held.FirstOrDefault();
    }

    private static IEnumerable<PropertyInfo> PropertiesOf<T>(Type view) =>
        view.GetProperties().Where(static p => p.PropertyType.IsAssignableTo(typeof(T)));

    /// <summary>
    /// A view that is not bound to a game yet, or no more, has nothing to ask for; a panel that somebody opened without one has. In
    /// another kind of game than the rule's, there is none for it.
    /// </summary>
    private static void Call(MethodInfo rule, Source[] sources, Component view, object? value)
    {
        object?[] arguments = Array.ConvertAll(sources, source => source(view, value));
        if (arguments is not [null, ..] || view is UIOverlay { IsOpen: true }
            || PropertiesOf<BaseGame>(view.GetType()).Any(p => p.GetValue(view) != null))
            rule.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }
}
