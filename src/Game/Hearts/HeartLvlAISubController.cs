namespace Tolvane.Merrowdale.AI;

/// <summary>Handles heart levels, which the player buys with hearts. Each level brings a reward.</summary>
public class HeartLvlAISubController : AISubController
{
    public LootChoice[]? cachedDecorUnlockChoices;
    public int cachedYardLvl = -1;

    public LootChest[]? ConsumeCostAndLvlUp() => this.Hook().Ask((LootChest[]?)null, this, context);
}
