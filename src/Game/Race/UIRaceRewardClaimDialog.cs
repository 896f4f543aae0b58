using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Gives the reward for the player's rank in a race.</summary>
public class UIRaceRewardClaimDialog : GamePanel<BaseGame, BaseGameView>
{
    public Label? rankText;
    public SpriteSelector? rankBg;
    public UIObjectPool? rewardsPool;
    public UIButton? claimButton;

    public string? EventId { get; private set; }

    /// <summary>Ranks are counted from 0 here.</summary>
    public void Initialize(BaseGame game, BaseGameView? gameView, string eventId, int rankFromZero, IEnumerable<LootChest> rewards)
    {
        EventId = eventId;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, eventId, rankFromZero, rewards);
    }

    public override void OnUnload()
    {
        rewardsPool?.ReleaseAll();
        base.OnUnload();
    }
}
