using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Dialog in which a visitor, Wendel or Skipper, offers a boost: faster work for a limited time.</summary>
public class BoostConfirmDialog : GamePanel<GardenGame, GardenGameView>
{
    /// <summary>The kinds of boosts: faster harvesting and faster walking.</summary>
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
