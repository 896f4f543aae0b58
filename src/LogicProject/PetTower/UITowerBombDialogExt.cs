namespace Tolvane.Merrowdale.View;

public static class UITowerBombDialogExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog, EventMediator mediator,
        PetTowerData data, bool hasTea, int gems)
    {
        dialog.AnchorResourceList!.AddOrGetChild<ResourceView>()?.Initialize(game, gameView);
        TowerLoot.Show(dialog.DiscoveredRewardsPool!, game, gameView, data.Loot);
        dialog.AdsButton!.Initialize(game, gameView, TeaBreak.Price("TowerBees"));
        dialog.GemsButton!.Initialize(game, gameView, LootChest.ChestGems(gems));
        dialog.AdsButton.GetButtonText()!.Text = dialog.GemsButton.GetButtonText()!.Text = ScriptLocalization.Tower.Smoke;
    }

    /// <summary>
    /// Ends the climb. If the player closes the dialog with Escape instead, the climb goes on, and a tap on a box of the current line opens
    /// the dialog again.
    /// </summary>
    public static void OnGiveUpButtonClick(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog)
    {
        Func<bool>? run = dialog.CloseBtnCallback;
        dialog.RequestClose();
        run?.Invoke();
    }

    public static void OnDefuseAdsButtonClick(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog) =>
        dialog.AdsBtnCallback?.Invoke();

    public static void OnDefuseGemsButtonClick(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog) =>
        dialog.GemsDefuseBtnCallback?.Invoke();
}
