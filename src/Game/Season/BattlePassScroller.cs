namespace Tolvane.Merrowdale.View;

/// <summary>Lists the tiers of the season.</summary>
public class BattlePassScroller : RuledGridScroller
{
    public BattlePassItemCellView? cellViewPrefab;

    /// <summary>Called with a tier's index when the player asks to unlock the tier or to claim one of its rewards.</summary>
    public Action<int>? onUnlockTierRequested, onFreeRewardClaimRequested, onPremRewardClaimRequested;

    public string? BattlePassId { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string battlePassId, bool isDelayLoad, bool isKeepPosition)
    {
        BattlePassId = battlePassId;
        Fill(game, gameView, isDelayLoad, isKeepPosition);
    }

    public override void OnUnload()
    {
        base.OnUnload();
        (BattlePassId, onUnlockTierRequested, onFreeRewardClaimRequested, onPremRewardClaimRequested) = (null, null, null, null);
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
