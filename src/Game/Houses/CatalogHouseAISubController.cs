namespace Tolvane.Merrowdale.AI;

/// <summary>Unlocks decor in the catalogue for its price.</summary>
public class CatalogHouseAISubController : HouseAISubController
{
    public void ConsumeCostToUnlock(string houseDecorTemplateId) => this.Hook().Call(context, houseDecorTemplateId);
}
