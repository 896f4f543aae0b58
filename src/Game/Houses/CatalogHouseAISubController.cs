namespace Tolvane.Merrowdale.AI;

/// <summary>Sells decor from the catalogue.</summary>
public class CatalogHouseAISubController : HouseAISubController
{
    public void ConsumeCostToUnlock(string houseDecorTemplateId) => this.Hook().Call(context, houseDecorTemplateId);
}
