namespace Tolvane.Merrowdale.View;

public static class UITowerBombDialogExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog, EventMediator mediator, PetTowerData data, bool hasTea, int gems)
    {
        dialog.AnchorResourceList!.AddOrGetChild<ResourceView>()?.Initialize(game, gameView);
        TowerLoot.Show(dialog.DiscoveredRewardsPool!, game, gameView, data.Loot);
        dialog.AdsButton!.Initialize(game, gameView, TeaBreak.Price("TowerBees"));
        dialog.GemsButton!.Initialize(game, gameView, LootChest.ChestGems(gems));
        dialog.AdsButton.buttonText!.Text = dialog.GemsButton.buttonText!.Text = CommonUtil.LString("Tower/Smoke");
    }

    public static void OnGiveUpButtonClick(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog) => dialog.RequestClose();

    public static void OnDefuseAdsButtonClick(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog) => dialog.AdsBtnCallback?.Invoke();

    public static void OnDefuseGemsButtonClick(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog) => dialog.GemsDefuseBtnCallback?.Invoke();

    /// <summary>However it goes away, unless the bees are gone it means running from them.</summary>
    public static void OnUnload(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog)
    {
        if (dialog.id != Settled && !MetaManager.isAppQuitting)
            dialog.CloseBtnCallback?.Invoke();
    }

    private const string Settled = "settled";

    internal static void Leave(UITowerBombDialog dialog)
    {
        dialog.id = Settled;
        dialog.RequestClose();
    }
}
