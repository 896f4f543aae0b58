using System.Reflection;

namespace Lantern;

/// <summary>
/// Connects controls with what answers them, by name: the method <c>OnBuyButtonClick</c> of a component hears the signal
/// <c>onClick</c> of what its field <c>buyButton</c> holds, from the component's creation on; <c>OnSoundToggleValueChanged</c>
/// hears the <c>onValueChanged</c> of <c>soundToggle</c>, with its value. Where the names differ, <see cref="CallsAttribute"/> tells.
/// </summary>
public static class NamedListeners
{
    private static readonly Dictionary<Type, Link[]> links = [];
    private static Finder? elsewhere;

    /// <summary>Finds what answers in place of a missing method of that name; value is the type of what the signal hands on.</summary>
    public delegate Action<Component, object?>? Finder(Type component, string method, Type? value);

    public static void LookElsewhere(Finder finder)
    {
        elsewhere = finder;
        links.Clear();
    }

    /// <summary>The controls of a class of components that are heard, and the names of what hears them.</summary>
    public static IEnumerable<(FieldInfo Control, string Method)> Of(Type component) =>
        LinksOf(component).Select(link => (link.Field, link.Name));

    /// <summary>Puts another control into a field of a component: that one is heard from now on, and the one before no more.</summary>
    public static void Replace(Component component, string field, Component control)
    {
        foreach (Link link in Learn(component.GetType()))
            if (link.Field.Name == field)
                link.Disconnect(component);
        FieldMap.Of(component.GetType()).Fields.First(f => f.Name == field).SetValue(component, control);
        foreach (Link link in Learn(component.GetType()))
            if (link.Field.Name == field)
                link.Connect(component);
    }

    internal static void Connect(Component component)
    {
        foreach (Link link in Learn(component.GetType()))
            link.Connect(component);
    }

    /// <summary>What is heard in a class of components, found once.</summary>
    internal static Link[] Learn(Type type)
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
            // What is told to hear one signal of a control doesn't hear another, too, for its name.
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

    /// <summary>Somebody else answers for a component.</summary>
    private sealed record Answering(Component Component, Action<Component, object?> Answer)
    {
        internal void Call() => Answer(Component, null);

        public void Forward<T>(T value) => Answer(Component, value);
    }
}
