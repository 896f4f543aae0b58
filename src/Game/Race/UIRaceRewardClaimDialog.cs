using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Dialog in which the player gets the reward for their rank in a race.</summary>
public class UIRaceRewardClaimDialog : GamePanel<BaseGame, BaseGameView>
{
    public Label? rankText;
    public SpriteSelector? rankBg;
    public UIObjectPool? rewardsPool;
    public UIButton? claimButton;

    public string? EventId { get; private set; }

    /// <summary>Fills the dialog. <paramref name="rankFromZero"/> is the player's rank, with 0 for the winner.</summary>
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
