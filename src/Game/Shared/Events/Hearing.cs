using System.Reflection;
using System.Runtime.CompilerServices;
using Lantern;

namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// Lets the rules of a view hear what they name. A rule "OnModelEventFloorLvlUp" of the view's class in the module is called when
/// the game raises <c>ModelEventFloorLvlUp</c>, from the view's binding to its unload. A member of the view with that name comes
/// before the rule, and calls it if it likes.
/// </summary>
public static class Hearing
{
    private static readonly Dictionary<(Type View, Type Game), Link[]> links = [];
    private static readonly ConditionalWeakTable<Component, Ear[]> ears = [];
    private static int version = -1;

    public static void Stop(Component view)
    {
        if (!ears.TryGetValue(view, out Ear[]? old))
            return;
        ears.Remove(view);
        foreach (Ear ear in old)
            ear.Set(isListening: false);
    }

    /// <summary>Views with a common base are bound and let go of there; the others call this themselves.</summary>
    public static void Start(Component view, BaseGame game, Component? gameView)
    {
        Stop(view);
        if (LogicModule.Current is not { } module)
            return;
        if (version != LogicModule.Version)
        {
            links.Clear();
            version = LogicModule.Version;
        }
        (Type, Type) key = (view.GetType(), game.GetType());
        if (!links.TryGetValue(key, out Link[]? found))
            links[key] = found = [.. LinksOf(module, view.GetType(), game.GetType())];
        if (found.Length == 0)
            return;
        Ear[] current = Array.ConvertAll(found, link => link.Open(game, gameView, view));
        ears.Add(view, current);
        foreach (Ear ear in current)
            ear.Set(isListening: true);
    }

    private static IEnumerable<Link> LinksOf(LogicModule module, Type view, Type game)
    {
        for (Type? type = view; type != null && type != typeof(Component); type = type.BaseType)
            foreach (MethodInfo rule in module.FindType(Hook.TypeNameOf(type))?.GetMethods(BindingFlags.Public | BindingFlags.Static) ?? [])
                if (SourceOf(rule, view, game) is { } source)
                    yield return new Link(rule, source);
    }

    /// <summary>
    /// The event that a rule of this view hears; none when it is called in another way, or is made for another kind of game.
    /// </summary>
    public static FieldInfo? SourceOf(MethodInfo rule, Type view, Type game) =>
        rule.Name.StartsWith("On", StringComparison.Ordinal) && rule.GetParameters().Length == 4
            && rule.GetParameters()[0].ParameterType.IsAssignableFrom(game) && !IsMemberOf(view, rule.Name)
            && game.GetField(rule.Name[2..]) is { FieldType.IsGenericType: true } heard
            && heard.FieldType.GetGenericTypeDefinition() == typeof(GameEvent<>) ? heard : null;

    private static bool IsMemberOf(Type? view, string name)
    {
        for (; view != null && view != typeof(Component); view = view.BaseType)
            if (view.GetMember(name,
                BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly).Length > 0)
                return true;
        return false;
    }

    /// <summary>What a rule hears, found once for all views of a class.</summary>
    private sealed class Link(MethodInfo rule, FieldInfo source)
    {
        private readonly Ear model = EarFor(rule, Array.ConvertAll(rule.GetParameters(), static p => p.ParameterType), source);

        internal Ear Open(BaseGame game, Component? gameView, Component view) => model.Copy(game, gameView, view);

        private static Ear EarFor(MethodInfo rule, Type[] parameters, FieldInfo source) => (Ear)Activator.CreateInstance(
            typeof(EventEar<,,,>).MakeGenericType(parameters),
            Delegate.CreateDelegate(typeof(Action<,,,>).MakeGenericType(parameters), rule), source)!;
    }

    private abstract class Ear
    {
        protected BaseGame? Game { get; private set; }

        protected Component? GameView { get; private set; }

        protected Component? View { get; private set; }

        internal abstract void Set(bool isListening);

        internal Ear Copy(BaseGame game, Component? gameView, Component view)
        {
            var copy = (Ear)MemberwiseClone();
            (copy.Game, copy.GameView, copy.View) = (game, gameView, view);
            return copy;
        }
    }

    private sealed class EventEar<TGame, TGameView, TView, TData>(Action<TGame, TGameView, TView, TData> rule, FieldInfo source) : Ear
        where TGame : class where TGameView : class where TView : class where TData : EventData
    {
        /// <summary>Game events are values in fields: what is changed is a copy, and has to go back.</summary>
        internal override void Set(bool isListening)
        {
            var heard = (GameEvent<TData>)source.GetValue(Game)!;
            heard.Set(Hear, isListening);
            source.SetValue(Game, heard);
        }

        private void Hear(TData data) => rule((Game as TGame)!, (GameView as TGameView)!, (View as TView)!, data);
    }
}
