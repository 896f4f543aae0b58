namespace Tolvane.Merrowdale.AI;

public class LootboxGardenAISubController : AISubController
{
    public void OpenLootboxOnly(string lootboxTemplateId) => this.Hook().Call(this, context, lootboxTemplateId);

    public void ConsumeCostToOpenLootbox(List<LootChest> keys) => this.Hook().Call(this, context, keys);
}
