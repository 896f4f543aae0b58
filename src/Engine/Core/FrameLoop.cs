namespace Lantern;

/// <summary>The phases of a frame, in order, in which the engine's systems do their work.</summary>
public enum FramePhase
{
    /// <summary>The input since the last frame becomes that of this one, and pointer events are raised.</summary>
    Input,
    /// <summary>Animators and tweens write their values, after updates and routines.</summary>
    Animation,
    /// <summary>Layouts that were marked as changed are rebuilt.</summary>
    Layout,
    /// <summary>Work that needs the positions that the layout has set.</summary>
    BeforeDraw,
    Draw,
}

/// <summary>
/// Runs the steps of a frame: input, first frames, updates, delayed calls, routines, animation, late updates, layout, drawing, end-of-frame
/// routines, destruction. An exception ends the callback that throws it, never the frame.
/// </summary>
public static class FrameLoop
{
    private static readonly List<Component> starting = [];
    private static readonly CallbackList updates = new(nameof(Component.EachFrame), static c => c.EachFrame());
    private static readonly CallbackList lateUpdates = new(nameof(Component.LateFrame), static c => c.LateFrame());
    private static readonly List<Action>[] systems = [.. Enum.GetValues<FramePhase>().Select(_ => new List<Action>())];

    public static void AddSystem(FramePhase phase, Action work) => systems[(int)phase].Add(work);

    /// <summary>Adds a system that runs before all others of its phase.</summary>
    public static void InsertSystem(FramePhase phase, Action work) => systems[(int)phase].Insert(0, work);

    public static void RemoveSystem(FramePhase phase, Action work) => systems[(int)phase].Remove(work);

    public static void Run(float seconds)
    {
        Clock.Advance(seconds);
        RunSystems(FramePhase.Input);
        RunFirstFrames();
        updates.Run();
        DelayedCalls.RunDue();
        Routines.StepAll(atEndOfFrame: false);
        RunSystems(FramePhase.Animation);
        lateUpdates.Run();
        RunSystems(FramePhase.Layout);
        RunSystems(FramePhase.BeforeDraw);
        RunSystems(FramePhase.Draw);
        Routines.StepAll(atEndOfFrame: true);
        DestroyQueue.Run();
        Scenes.FinishLoads();
    }

    internal static void Register(Component component)
    {
        ComponentCallbacks moments = ComponentCallbacks.Of(component.GetType());
        if (!component.HadFirstFrame && (moments.HasFirstFrame || moments.HasEachFrame || moments.HasLateFrame))
            starting.Add(component);
        if (moments.HasEachFrame)
            updates.Add(component);
        if (moments.HasLateFrame)
            lateUpdates.Add(component);
    }

    internal static void Unregister(Component component)
    {
        ComponentCallbacks moments = ComponentCallbacks.Of(component.GetType());
        if (moments.HasEachFrame)
            updates.Remove(component);
        if (moments.HasLateFrame)
            lateUpdates.Remove(component);
    }

    private static void RunFirstFrames()
    {
        // A FirstFrame callback may activate other components. They are appended to this list and get their own callback in the same frame.
        for (int i = 0; i < starting.Count; i++)
        {
            Component component = starting[i];
            if (component.HadFirstFrame || !component.IsActiveAndEnabled)
                continue;
            component.HadFirstFrame = true;
            GameObject.Call(component, static c => c.FirstFrame(), nameof(Component.FirstFrame));
        }
        starting.Clear();
    }

    private static void RunSystems(FramePhase phase)
    {
        List<Action> list = systems[(int)phase];
        for (int i = 0; i < list.Count; i++)
        {
            try { list[i](); }
            catch (Exception e) { Log.Fault(e, null, phase.ToString()); }
        }
    }

    /// <summary>A list of components to call. Components can be added and removed while the calls run.</summary>
    private sealed class CallbackList(string name, Action<Component> call)
    {
        private readonly List<Component?> items = [];
        private int holes;

        internal void Add(Component component) => items.Add(component);

        internal void Remove(Component component)
        {
            int at = items.IndexOf(component);
            if (at < 0)
                return;
            items[at] = null;
            holes++;
        }

        internal void Run()
        {
            int count = items.Count;
            for (int i = 0; i < count; i++)
                if (items[i] is { HadFirstFrame: true } component)
                    GameObject.Call(component, call, name);
            if (holes == 0)
                return;
            items.RemoveAll(static c => c == null);
            holes = 0;
        }
    }
}
