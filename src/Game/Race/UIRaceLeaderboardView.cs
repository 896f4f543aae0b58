using Lantern;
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

/// <summary>The prize for the player's place.</summary>
public class UIRaceRewardClaimDialog : UIOverlay
{
    public Label? rankText;
    public SpriteSelector? rankBg;
    public UIObjectPool? rewardsPool;
    public UIButton? claimButton;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public string? EventId { get; private set; }

    /// <summary>The first place is 0.</summary>
    public void Initialize(BaseGame game, BaseGameView? gameView, string eventId, int rankFromZero, IEnumerable<LootChest> rewards)
    {
        (Game, GameView, EventId) = (game, gameView, eventId);
        this.Hook().Call(game, gameView, this, eventId, rankFromZero, rewards);
    }

    public override void OnUnload()
    {
        rewardsPool?.ReleaseAll();
        (Game, GameView) = (null, null);
        base.OnUnload();
    }

    protected override void ListenToButtons(bool isListening) => claimButton?.onClick.Set(OnClaimButtonClick, isListening);

    private void OnClaimButtonClick() => this.Hook().Call(Game, GameView, this);
}
