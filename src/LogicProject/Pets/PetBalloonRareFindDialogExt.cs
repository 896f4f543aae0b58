/*
 * Fills the dialog and routes its buttons to callbacks from the caller, so that paying and
 * granting happen outside. Initialize stores the callbacks in the dialog, where the click handlers
 * look them up later; a handler whose callback is null does nothing.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Dialog that offers to multiply the biscuits just found in a crate, for gems or a tea break.</summary>
public static class PetBalloonRareFindDialogExt
{
    public static void Initialize(
        GardenGame game, GardenGameView gameView, PetBalloonRareFindDialog dialog, IdleNum lootAmount, Action? skipped,
        int gemsPrice, int gemsMultiplier, Action? paidWithGems,
        bool isTeaOffered, int teaMultiplier, Action? paidWithTea)
    {
        (dialog.GemsBtnCallback, dialog.AdsBtnCallback, dialog.CloseBtnCallback) = (paidWithGems, paidWithTea, skipped);
        dialog.CurrentAmountLabel!.Text = new StringParamLoc("PetEvent/Found", lootAmount);
        dialog.AnchorResourceList!.AddOrGetChild<ResourceView>()?.Initialize(game, gameView);
        CostButtons.Offer(game, gameView, dialog.TakeButton!, null, "Quest/Plain", 1);
        CostButtons.Offer(game, gameView, dialog.AdsButton!, TeaBreak.Price(Pets.PetCrates.Offer), "PetEvent/WithTea", teaMultiplier);
        // Sets the flag both ways, so that a tea break that isn't offered leaves no button to
        // press.
        dialog.AdsButton!.GameObject.SetActive(isTeaOffered);
        CostButtons.Offer(game, gameView, dialog.GemsButton!, LootChest.ChestGems(gemsPrice), "PetEvent/WithGems", gemsMultiplier);
    }

    /// <summary>
    /// Closes without a callback, because the biscuits found are already the player's.
    /// </summary>
    public static void OnTakeButtonClick(GardenGame game, GardenGameView gameView, PetBalloonRareFindDialog dialog) =>
        dialog.RequestClose();

    /// <summary>
    /// Leaves the closing to the callback, which can keep the dialog open when a payment fails.
    /// </summary>
    public static void OnGemsBtnClick(GardenGame game, GardenGameView gameView, PetBalloonRareFindDialog dialog) =>
        dialog.GemsBtnCallback?.Invoke();

    public static void OnAdsBtnClick(GardenGame game, GardenGameView gameView, PetBalloonRareFindDialog dialog) =>
        dialog.AdsBtnCallback?.Invoke();

    public static void OnCloseBtnClick(GardenGame game, GardenGameView gameView, PetBalloonRareFindDialog dialog) =>
        dialog.CloseBtnCallback?.Invoke();
}
