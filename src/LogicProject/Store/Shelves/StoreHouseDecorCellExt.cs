namespace Tolvane.Merrowdale.View;

public static class StoreHouseDecorCellExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, StoreHouseDecorCell cell, string houseTemplateId,
        string templateId) => Refresh(game, gameView, cell);

    public static void Refresh(BaseGame game, BaseGameView gameView, StoreHouseDecorCell cell)
    {
        cell.decorInfo!.Initialize(game, gameView, cell.TemplateId);
        cell.costButton!.Initialize(game, gameView, HouseDecorTemplate.GetById(cell.TemplateId)!.GetCost(game.houseManager));
        ShowMarks(game, cell);
    }

    /// <summary>Shows an alert on furniture that a bear wishes for and the player can buy now, and a star on animated furniture.</summary>
    private static void ShowMarks(BaseGame game, StoreHouseDecorCell cell)
    {
        cell.anchorAlert?.AddOrRemoveChild(Houses.Wishes.Buyable(game).Contains(cell.TemplateId));
        cell.anchorAnimated?.AddOrRemoveChild(HouseDecorTemplate.GetById(cell.TemplateId)!.isAnimated);
    }
}
