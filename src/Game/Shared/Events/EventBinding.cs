using System.Reflection;
using System.Runtime.CompilerServices;
using Lantern;

namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// Subscribes the rules of a view to game events by name: while the view is bound to a game, the rule <c>OnModelEventFloorLvlUp</c> is
/// called when the game raises <c>ModelEventFloorLvlUp</c>. If the view itself has a method of this name, the rule isn't subscribed: the
/// method replaces it, and may call it.
/// </summary>
public static class EventBinding
{
    /// <summary>
    /// The subscriptions for each pair of view class and game class, determined once. They are copied for each view that is bound.
    /// </summary>
    private static readonly Dictionary<(Type View, Type Game), Subscription[]> models = [];

    private static readonly ConditionalWeakTable<Component, Subscription[]> subscriptions = [];
    private static int version = -1;

    public static void Stop(Component view)
    {
        if (!subscriptions.TryGetValue(view, out Subscription[]? old))
            return;
        subscriptions.Remove(view);
        foreach (Subscription subscription in old)
            subscription.Set(isListening: false);
    }

    /// <summary>
    /// Subscribes the view's rules. Panels, lists, rooms and the buttons of the heads-up display call this in their base class; other views
    /// call it themselves.
    /// </summary>
    public static void Start(Component view, BaseGame? game, Component? gameView)
    {
        Stop(view);
        if (game == null || LogicModule.Current is not { } module)
            return;
        if (version != LogicModule.Version)
        {
            models.Clear();
            version = LogicModule.Version;
        }
        (Type, Type) key = (view.GetType(), game.GetType());
        if (!models.TryGetValue(key, out Subscription[]? found))
            models[key] = found = [.. SubscriptionsOf(module, view.GetType(), game.GetType()).OfType<Subscription>()];
        if (found.Length == 0)
            return;
        Subscription[] current = Array.ConvertAll(found, subscription => subscription.Copy(game, gameView, view));
        subscriptions.Add(view, current);
        foreach (Subscription subscription in current)
            subscription.Set(isListening: true);
    }

    private static IEnumerable<Subscription?> SubscriptionsOf(LogicModule module, Type view, Type game)
    {
        for (Type? type = view; type != null && type != typeof(Component); type = type.BaseType)
            foreach (MethodInfo rule in module.FindType(Hook.TypeNameOf(type))?.GetMethods(BindingFlags.Public | BindingFlags.Static) ?? [])
                if (SourceOf(rule, view, game) is { } source)
                    yield return SubscriptionFor(rule, source);
    }

    /// <summary>
    /// Returns the game event that a rule of this view subscribes to; null if the rule isn't an event handler, is replaced by a member of
    /// the view, or is for another kind of game.
    /// </summary>
    public static FieldInfo? SourceOf(MethodInfo rule, Type view, Type game) =>
        rule.Name.StartsWith("On", StringComparison.Ordinal) && rule.GetParameters().Length == 4
            && rule.GetParameters()[0].ParameterType.IsAssignableFrom(game) && !IsHidden(rule, view)
            && game.GetField(rule.Name[2..]) is { FieldType.IsGenericType: true } heard
            && heard.FieldType.GetGenericTypeDefinition() == typeof(GameEvent<>) ? heard : null;

    /// <summary>
    /// Whether the view has a member that replaces the rule of the same name. A rule in FloorViewExt is replaced by a member of FloorView
    /// or of a class derived from it, but not by a member that FloorView inherits from another client class.
    /// </summary>
    private static bool IsHidden(MethodInfo rule, Type? view)
    {
        bool isAbove = false;
        for (; view != null && view != typeof(Component); view = view.BaseType)
        {
            if (!(isAbove && view.Assembly == typeof(EventBinding).Assembly) && view.GetMember(rule.Name,
                BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly).Length > 0)
                return true;
            isAbove |= Hook.TypeNameOf(view) == rule.DeclaringType!.FullName;
        }
        return false;
    }

    /// <summary>
    /// Creates the subscription of a rule; null if the rule's parameters don't fit the event. This is logged, and the view works without
    /// the rule.
    /// </summary>
    private static Subscription? SubscriptionFor(MethodInfo rule, FieldInfo source)
    {
        Type shape = typeof(EventSubscription<,,,>).MakeGenericType(
            [.. rule.GetParameters()[..3].Select(static p => p.ParameterType), source.FieldType.GetGenericArguments()[0]]);
        try { return (Subscription)Activator.CreateInstance(shape, BindingFlags.DoNotWrapExceptions, null, [rule, source], null)!; }
        catch (ArgumentException) { return null; }
    }

    private abstract class Subscription
    {
        protected BaseGame? Game { get; private set; }

        protected Component? GameView { get; private set; }

        /// <summary>
        /// The view. The reference is weak, so that the subscription doesn't keep a view in memory that is destroyed without being
        /// unloaded.
        /// </summary>
        protected WeakReference<Component>? View { get; private set; }

        internal abstract void Set(bool isListening);

        internal Subscription Copy(BaseGame game, Component? gameView, Component view)
        {
            var copy = (Subscription)MemberwiseClone();
            (copy.Game, copy.GameView, copy.View) = (game, gameView, new WeakReference<Component>(view));
            return copy;
        }
    }

    private sealed class EventSubscription<TGame, TGameView, TView, TData>(MethodInfo rule, FieldInfo source) : Subscription
        where TGame : class where TGameView : class where TView : class where TData : EventData
    {
        private readonly Action<TGame, TGameView, TView, TData> call = HookCache<Action<TGame, TGameView, TView, TData>>.Bind(rule);

        /// <summary>Subscribes or unsubscribes. GameEvent is a struct, so the changed copy is written back to its field.</summary>
        internal override void Set(bool isListening)
        {
            var heard = (GameEvent<TData>)source.GetValue(Game)!;
            heard.Set(Hear, isListening);
            source.SetValue(Game, heard);
        }

        private void Hear(TData data)
        {
            if (View!.TryGetTarget(out Component? view) && view.IsAlive())
                call((Game as TGame)!, (GameView as TGameView)!, (view as TView)!, data);
            else
                Set(isListening: false);
        }
    }
}
