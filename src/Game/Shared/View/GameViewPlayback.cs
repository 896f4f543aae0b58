using System.Collections;

namespace Tolvane.Merrowdale.View;

/// <summary>Lets the rules show a change in the game, such as a new unit. This may take many frames.</summary>
internal static class GameViewPlayback
{
    /// <summary>Runs the routine that the rules return for an event. The payload stays valid until the routine ends.</summary>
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
