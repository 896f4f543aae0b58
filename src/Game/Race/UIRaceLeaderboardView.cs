using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>How a race ended, place by place.</summary>
public class UIRaceLeaderboardView : UIOverlay
{
    public UIRaceLeaderboardScroller? leaderboardScroller;

    public void Initialize(BaseGame game, BaseGameView? gameView, string eventId, dbLeaderboardEntry<Avatar>[] leaderboardEntries) =>
        this.Hook().Call(game, gameView, this, eventId, leaderboardEntries);

    public override void OnUnload()
    {
        leaderboardScroller?.Unload();
        base.OnUnload();
    }
}
