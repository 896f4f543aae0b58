namespace Tolvane.Merrowdale.AI;

public class LootboxGardenAISubController : AISubController
{
    public void OpenLootboxOnly(string lootboxTemplateId) => this.Hook().Call(this, context, lootboxTemplateId);
}
