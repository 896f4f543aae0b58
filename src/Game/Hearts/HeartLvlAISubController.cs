namespace Tolvane.Merrowdale.AI;

/// <summary>Levels bought with hearts, each with its presents.</summary>
public class HeartLvlAISubController : AISubController
{
    public LootChoice[]? cachedDecorUnlockChoices;
    public int cachedYardLvl = -1;

    public LootChest[]? ConsumeCostAndLvlUp() => this.Hook().Ask((LootChest[]?)null, this, context);
}
