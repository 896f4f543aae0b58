using System.Collections;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows what a model tells, over as many frames as it takes.</summary>
internal static class GameViewPlayback
{
    /// <summary>Runs what the rules answer to an event. The payload is theirs until the end of it.</summary>
    internal static void Play<TGame, TView>(string rules, TGame? game, TView view, EventData eventData) where TGame : BaseGame
        where TView : BaseGameView
    {
        if (game != null && Hook.Named(rules, "GetAndPlay").Ask((IEnumerator?)null, game, view, eventData) is { } steps)
            view.StartRoutine(Pin(steps, eventData));
    }

    private static IEnumerator Pin(IEnumerator steps, EventData eventData)
    {
        eventData.IncUseCount();
        yield return steps;
        eventData.DecUseCount();
    }
}
