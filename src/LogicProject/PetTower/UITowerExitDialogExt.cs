/*
 * Fills the dialog that asks whether to leave the tower, with the loot found so far and the loot
 * still ahead. The buttons answer through OnClaimConfirmationResult, with true for leaving and
 * false for climbing on.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UITowerExitDialogExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UITowerExitDialog dialog, PetTowerData data,
        List<LootChest> ahead)
    {
        dialog.DiscoveredRewardsGroup!.SetActive(data.Loot.Count > 0);
        dialog.ZeroRewardsGroup!.SetActive(data.Loot.Count == 0);
        dialog.PotentialRewardsGroup!.SetActive(ahead.Count > 0);
        TowerLoot.Show(dialog.DiscoveredRewardsPool!, game, gameView, data.Loot);
        TowerLoot.Show(dialog.PossibleRewardsPool!, game, gameView, ahead);
    }

    public static void OnExitButtonClick(GardenGame game, GardenGameView gameView, UITowerExitDialog dialog)
    {
        // Read before the close request, so the answer still arrives if closing clears the field.
        Action<bool>? answer = dialog.OnClaimConfirmationResult;
        dialog.RequestClose();
        answer?.Invoke(true);
    }

    public static void OnContinueButtonClick(GardenGame game, GardenGameView gameView, UITowerExitDialog dialog)
    {
        Action<bool>? answer = dialog.OnClaimConfirmationResult;
        dialog.RequestClose();
        answer?.Invoke(false);
    }
}

internal static class TowerLoot
{
    private const float Cell = 124, Gap = 14, Margin = 24;

    internal static void Show(UIObjectPool pool, BaseGame game, BaseGameView gameView, List<LootChest> loot)
    {
        // If there is too much loot for the row, make the gaps smaller, or let the cells overlap.
        float room = ((RectTransform)pool.Transform).Size.X - Margin - loot.Count * Cell;
        // In a row 600 wide, 3 cells leave 204 for 2 gaps, so the usual 14 applies; 5 cells leave
        // -44 for 4 gaps, so they overlap by 11. Math.Max keeps the divisor at 1 for an empty row
        // or a single cell.
        pool.GetComponent<StackLayout>()!.spacing = Math.Min(Gap, room / Math.Max(1, loot.Count - 1));
        int i = 0;
        foreach (UITowerItemView item in pool.GetAndReleaseRemaining<UITowerItemView>(loot.Count))
            item.Initialize(game, gameView, loot[i++], isCrossed: false);
    }
}
