/*
 * Shows a pet in a list cell and switches on its used panel while the count of that pet in use,
 * for the cell's category, is above zero.
 */
namespace Tolvane.Merrowdale.View;

public static class UIHousePetCellExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHousePetCell cell, HouseCategory category, string petId)
    {
        cell.petInfo?.Initialize(game, gameView, game.petManager.GetPet(petId));
        Refresh(game, gameView, cell);
    }

    public static void Refresh(HouseGame game, HouseGameView gameView, UIHousePetCell cell)
    {
        if (cell.TemplateId != null)
            cell.usedPanel?.SetActive(game.houseManager.GetPetUsedCount(cell.TemplateId, cell.HouseCategory) > 0);
    }
}
