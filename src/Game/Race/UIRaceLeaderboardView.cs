using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel with the final leaderboard of a race.</summary>
public class UIRaceLeaderboardView : UIOverlay
{
    public UIRaceLeaderboardScroller? leaderboardScroller;

    public override void OnUnload()
    {
        leaderboardScroller?.Unload();
        base.OnUnload();
    }
}
