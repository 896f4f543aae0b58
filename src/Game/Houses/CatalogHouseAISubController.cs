namespace Tolvane.Merrowdale.AI;

/// <summary>Decor that is bought into the catalogue.</summary>
public class CatalogHouseAISubController : HouseAISubController
{
    public void ConsumeCostToUnlock(string houseDecorTemplateId) => this.Hook().Call(context, houseDecorTemplateId);
}
