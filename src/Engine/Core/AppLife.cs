namespace Lantern;

/// <summary>Tells every active component that the program is being paused, resumed or ended.</summary>
public static class AppLife
{
    /// <summary>The time at which the last pause began, in UTC.</summary>
    public static DateTime PausedAt { get; private set; }

    /// <param name="since">When the pause began, in UTC, if it is noticed only later, for example after the computer has slept.</param>
    public static void Pause(DateTime? since = null)
    {
        PausedAt = since ?? DateTime.UtcNow;
        Tell(static c => c.AppPaused(), nameof(Component.AppPaused));
    }

    public static void Resume() => Tell(static c => c.AppResumed(), nameof(Component.AppResumed));

    public static void Quit() => Tell(static c => c.AppQuitting(), nameof(Component.AppQuitting));

    private static void Tell(Action<Component> call, string name)
    {
        var all = new List<Component>();
        foreach (Scene scene in Scenes.All.Append(Scenes.Kept))
            foreach (GameObject root in scene.Roots)
                root.GetComponentsInChildren(all);
        foreach (Component component in all)
        {
            if (!component.IsActiveAndEnabled)
                continue;
            try { call(component); }
            catch (Exception e) { Log.Fault(e, component, name); }
        }
    }
}
