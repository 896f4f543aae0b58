using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.AI;

/// <summary>Pauses the bears while a story, the guide or the ceremony for a finished garden is on the screen.</summary>
internal static class BearPause
{
    private const string Lock = "Watching";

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
