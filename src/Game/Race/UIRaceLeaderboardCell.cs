/*
 * Stores a leaderboard entry and lets a hook show it, until OnUnload releases the views and
 * forgets the entry.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One racer's rank, points and reward.</summary>
public class UIRaceLeaderboardCell : EnhancedGridCell
{
    public Label? nameText, rankText, scoreText;
    public SpriteSelector? rankSpriteSelector;
    public UIUnitInfo? unitInfo;
    public UIObjectPool? rewardPool;

    public dbLeaderboardEntry<Avatar>? Entry { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, string eventId, dbLeaderboardEntry<Avatar> entry)
    {
        // Set before the hook runs, so the rule finds the entry on the cell as well.
        Entry = entry;
        this.Hook().Call(game, gameView, this, eventId, entry);
    }

    public override void OnUnload()
    {
        unitInfo?.Unload();
        // Gives the reward views back, so that they don't stay on a cell that is used again.
        rewardPool?.ReleaseAll();
        Entry = null;
        base.OnUnload();
    }
}
