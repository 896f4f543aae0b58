using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>How a race ended, place by place.</summary>
public class UIRaceLeaderboardView : UIOverlay
{
    public UIRaceLeaderboardScroller? leaderboardScroller;

    public override void OnUnload()
    {
        leaderboardScroller?.Unload();
        base.OnUnload();
    }
}
