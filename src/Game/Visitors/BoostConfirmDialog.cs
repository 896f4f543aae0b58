using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Offers a boost from one of two visitors, Wendel or Skipper: faster work for a while.</summary>
public class BoostConfirmDialog : GamePanel<GardenGame, GardenGameView>
{
    /// <summary>What the boost makes faster: harvesting or walking.</summary>
    public enum BoostType { HarvestSpd = 0, MvSpd = 1 }

    public enum BoostState { NoClaim = -1, Ads = 1, Cost = 2 }

    public Label? titleText, buffText, timeText;
    public UIUnitInfo? unitInfo;
    [Calls("OnClaimButtonClick")] public UICostButton? adClaimButton;
    [Calls("OnPremiumClaimButtonClick")] public UICostButton? gemClaimButton;

    public BoostType Type { get; set; }

    public BoostState BoostStatus { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, BoostType boostType, LootChest gemCost, string adButtonText,
        string gemButtonText)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, boostType, gemCost, adButtonText, gemButtonText);
    }

    public override void OnClose() => this.Hook().Call(Game, GameView, this);

    protected override void Unloading()
    {
        unitInfo?.Unload();
        adClaimButton?.Unload();
        gemClaimButton?.Unload();
    }
}
