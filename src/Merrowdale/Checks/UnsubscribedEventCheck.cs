/*
 * Compares two sets of event types read from compiled method bodies. Run first goes through all
 * methods of the event and rules assemblies and notes which methods are subscribed to which
 * events. It then finds the handler class that such a method names, and AnsweredBy collects the
 * event types this class tests for. Those that no subscription covers are reported. Run is an
 * iterator, so the work starts only when its result is enumerated.
 */
using System.Reflection;
using System.Reflection.Emit;
using Tolvane;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Checks;

/// <summary>
/// Finds event types that a handler class in the rules can process but never receives, because the method that calls the handler isn't
/// subscribed to them. That method names the class in a string literal, as HouseGameAI.OnModelEventAIHandler does.
/// </summary>
internal static class UnsubscribedEventCheck
{
    internal static IEnumerable<(string Place, string What)> Run(Assembly rules, SourcePlaces places)
    {
        var heard = new Dictionary<MethodBase, HashSet<Type>>();
        foreach (MethodBase method in new[] { typeof(EventData).Assembly, rules }.SelectMany(static a => a.GetTypes())
            .SelectMany(CodeReader.MethodsOf))
        {
            CodeStep[] steps = [.. CodeReader.StepsOf(method)];
            Type[] payloads = [.. steps.Select(static s => s.Named).OfType<MethodInfo>().Where(IsSubscription)
                .Select(static m => m.DeclaringType!.GetGenericArguments()[0])];
            // A delegate's target appears as a loaded method pointer. Pointers aren't paired with
            // calls: if a method subscribes A to one event and B to another, both count as hearing
            // both.
            if (payloads.Length > 0)
                foreach (MethodBase hearer in steps.Where(static s => s.Code == OpCodes.Ldftn || s.Code == OpCodes.Ldvirtftn)
                    .Select(static s => s.Named).OfType<MethodBase>())
                    (heard.TryGetValue(hearer, out HashSet<Type>? all) ? all : heard[hearer] = []).UnionWith(payloads);
        }
        // The first string that resolves to a type in the rules is the handler; other strings give
        // null. A subscription to a base type also covers the types derived from it.
        foreach ((MethodBase hearer, HashSet<Type> payloads) in heard)
            if (CodeReader.StepsOf(hearer).Select(static s => s.Named).OfType<string>().Select(rules.GetType)
                .FirstOrDefault(static t => t != null) is { } handler)
                foreach (Type answered in AnsweredBy(handler).Where(type => !payloads.Any(payload => payload.IsAssignableFrom(type))))
                    yield return (places.OfMember(handler.Name, ""),
                        $"it answers {answered.Name}, and nobody subscribes {hearer.DeclaringType!.Name}.{hearer.Name} to that");
    }

    private static bool IsSubscription(MethodInfo method) =>
        method.Name == nameof(GameEvent<EventData>.Subscribe) && method.DeclaringType is { IsGenericType: true } list
            && list.GetGenericTypeDefinition() == typeof(GameEvent<>);

    /// <summary>Returns the event types that a handler processes, including in methods to which it passes each event.</summary>
    private static IEnumerable<Type> AnsweredBy(Type handler)
    {
        MethodInfo[] entries = [.. handler.GetMethods(CodeReader.All).Where(TakesAnyEvent)];
        // Follows calls one level deep and only within the handler's module. Type tests with "is"
        // or "as" compile to Isinst, which reveals the events.
        return entries.Concat(entries.SelectMany(CodeReader.StepsOf).Select(static s => s.Named).OfType<MethodInfo>()
            .Where(m => m.Module == handler.Module && TakesAnyEvent(m)))
            .SelectMany(CodeReader.StepsOf).Where(static s => s.Code == OpCodes.Isinst).Select(static s => s.Named).OfType<Type>()
            .Where(static t => t.IsAssignableTo(typeof(EventData))).Distinct();
    }

    /// <summary>
    /// The parameter must be EventData itself; a method that takes a derived event doesn't count.
    /// </summary>
    private static bool TakesAnyEvent(MethodInfo method) =>
        Array.Exists(method.GetParameters(), static p => p.ParameterType == typeof(EventData));
}
