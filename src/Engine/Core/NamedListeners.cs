using System.Reflection;

namespace Lantern;

/// <summary>
/// Connects the signals of controls to methods by name when a component is created. The method <c>OnBuyButtonClick</c> listens to
/// <c>onClick</c> of the control in the field <c>buyButton</c>, <c>OnSoundToggleValueChanged</c> to <c>onValueChanged</c> of
/// <c>soundToggle</c>. If the signal has a value, the method gets it as its parameter. <see cref="CallsAttribute"/> connects methods that
/// don't follow this pattern.
/// </summary>
public static class NamedListeners
{
    private static readonly Dictionary<Type, Link[]> links = [];
    private static Finder? elsewhere;

    /// <summary>
    /// Finds a listener outside the component's class, for example in a module that is loaded at run time. Called only if the class itself
    /// has no matching method. Returns null if it finds no listener. <paramref name="value"/> is the type of the value that the signal
    /// passes, or null if it passes nothing.
    /// </summary>
    public delegate Action<Component, object?>? Finder(Type component, string method, Type? value);

    public static void SetFallback(Finder finder)
    {
        elsewhere = finder;
        links.Clear();
    }

    /// <summary>Returns the fields of a component class that contain controls with a listener, and the listeners' names.</summary>
    public static IEnumerable<(FieldInfo Control, string Method)> Of(Type component) =>
        LinksOf(component).Select(link => (link.Field, link.Name));

    /// <summary>Puts another control into a component's field and connects the listeners to it instead of the old one.</summary>
    public static void Replace(Component component, string field, Component control)
    {
        foreach (Link link in LinksFor(component.GetType()))
            if (link.Field.Name == field)
                link.Disconnect(component);
        FieldMap.Of(component.GetType()).Fields.First(f => f.Name == field).SetValue(component, control);
        foreach (Link link in LinksFor(component.GetType()))
            if (link.Field.Name == field)
                link.Connect(component);
    }

    internal static void Connect(Component component)
    {
        foreach (Link link in LinksFor(component.GetType()))
            link.Connect(component);
    }

    /// <summary>Returns the connections of a component class. They are determined by reflection once and cached.</summary>
    internal static Link[] LinksFor(Type type)
    {
        if (!links.TryGetValue(type, out Link[]? found))
            links[type] = found = [.. LinksOf(type)];
        return found;
    }

    private static IEnumerable<Link> LinksOf(Type type)
    {
        foreach (FieldInfo field in FieldMap.Of(type).Fields)
            foreach ((FieldInfo signal, string name) in SignalsOf(field))
            {
                Type? value = signal.FieldType.IsGenericType ? signal.FieldType.GetGenericArguments()[0] : null;
                if (MethodOf(type, name, value == null ? [] : [value]) is { } method)
                    yield return new Link(field, signal, value, name, method, null);
                else if (elsewhere?.Invoke(type, name, value) is { } answer)
                    yield return new Link(field, signal, value, name, null, answer);
            }
    }

    private static IEnumerable<(FieldInfo Signal, string Method)> SignalsOf(FieldInfo control)
    {
        if (!control.FieldType.IsAssignableTo(typeof(Component)))
            yield break;
        CallsAttribute[] told = [.. control.GetCustomAttributes<CallsAttribute>()];
        foreach (FieldInfo signal in control.FieldType.GetFields()
            .Where(f => f.FieldType.IsAssignableTo(typeof(SignalBase)) || f.FieldType == typeof(Action)))
        {
            string plain = $"On{char.ToUpperInvariant(control.Name[0])}{control.Name[1..]}{signal.Name[2..]}";
            if (Array.Find(told, c => c.Signal == signal.Name) is { } other)
                yield return (signal, other.Method);
            // Skip a method that an attribute already connects to another signal of the control.
            else if (!Array.Exists(told, c => c.Method == plain))
                yield return (signal, plain);
        }
    }

    private static MethodInfo? MethodOf(Type? type, string name, Type[] values)
    {
        for (; type != null && type != typeof(Component); type = type.BaseType)
            if (type.GetMethod(name,
                BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly,
                values) is { } method)
                return method;
        return null;
    }

    internal sealed record Link(FieldInfo Field, FieldInfo Signal, Type? Value, string Name, MethodInfo? Method,
        Action<Component, object?>? Answer)
    {
        private static readonly MethodInfo forward = typeof(Answering).GetMethod(nameof(Answering.Forward))!;

        internal void Connect(Component component)
        {
            if (Field.GetValue(component) is not Component control)
                return;
            if (Signal.GetValue(control) is SignalBase signal)
                signal.Add(ListenerFor(component));
            else
                Signal.SetValue(control, ListenerFor(component));
        }

        internal void Disconnect(Component component)
        {
            if (Field.GetValue(component) is not Component control)
                return;
            if (Signal.GetValue(control) is SignalBase signal)
                signal.RemoveAll(heard => Method != null
                    ? heard == ListenerFor(component)
                    : heard.Target is Answering known && known.Component == component && known.Answer == Answer);
            else
                Signal.SetValue(control, null);
        }

        private Delegate ListenerFor(Component component)
        {
            Type shape = Value == null ? typeof(Action) : typeof(Action<>).MakeGenericType(Value);
            if (Method != null)
                return Method.CreateDelegate(shape, Method.IsStatic ? null : component);
            var answering = new Answering(component, Answer!);
            return Value == null ? answering.Call : forward.MakeGenericMethod(Value).CreateDelegate(shape, answering);
        }
    }

    /// <summary>A listener that the <see cref="Finder"/> returned, with the component it is called for.</summary>
    private sealed record Answering(Component Component, Action<Component, object?> Answer)
    {
        internal void Call() => Answer(Component, null);

        public void Forward<T>(T value) => Answer(Component, value);
    }
}
