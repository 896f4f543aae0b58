using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.AI;

/// <summary>The bears stand and watch while a story is told, a garden is celebrated, or somebody is led through a first step.</summary>
internal static class StandStill
{
    private const string Lock = "Watching";

    /// <summary>The garden that is held.</summary>
    private static GardenGameAI? held;

    internal static void Follow(GardenLogicContext context)
    {
        if (context.View == null)
            return;
        bool isWanted = StorySubView.instance?.StoryView?.SpeechDialog is { IsDisplayed: true }
            || Core.GameModes.instance?.guideAI.IsHaveGuideLock == true
            || OverlaySubView.instance?.GetFrontOverlay() is GardenPrestigeCeremonyView;
        if (isWanted == (held == context.Ai))
            return;
        held?.DecPauseLock(Lock);
        held = isWanted ? context.Ai : null;
        held?.IncPauseLock(Lock);
    }
}
