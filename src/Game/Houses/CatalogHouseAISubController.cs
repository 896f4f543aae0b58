namespace Tolvane.Merrowdale.AI;

/// <summary>Handles the player's purchases from the decor catalogue.</summary>
public class CatalogHouseAISubController : HouseAISubController
{
    public void ConsumeCostToUnlock(string houseDecorTemplateId) => this.Hook().Call(context, houseDecorTemplateId);
}
