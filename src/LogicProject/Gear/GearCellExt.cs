/*
 * Fills one cell of a gear list and shows how many patterns of the same kind the player has.
 */
namespace Tolvane.Merrowdale.View;

public static class GearCellExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, GearCell cell, long gearId)
    {
        cell.gearInfoCell?.Initialize(game, gameView, gearId);
        // Patterns are counted within their own slot: with three of one template, alike is 3 and
        // the count shows. Ordinary gear gets 1, which hides it.
        int alike = game.gearManager.GetBlueprint(gearId) is { } pattern
            ? game.gearManager.GetBlueprintListByType(GearTemplate.GetById(pattern.templateId)!.slot).Values.Count(other => other.templateId
                == pattern.templateId) : 1;
        cell.countPanel?.SetActive(alike > 1);
        cell.countText?.Text = new StringParamLoc("Common/Count", alike);
    }

    public static void Refresh(GardenGame game, GardenGameView gameView, GearCell cell) =>
        cell.gearInfoCell?.Refresh(game, gameView, cell.GearId);
}
