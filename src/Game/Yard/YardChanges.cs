/*
 * Carries the values before and after a change of the yard's decor, for the events that YardGame
 * raises.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventDecorUpdatedData : EventData
{
    public string decorSlotId = "";
    public string oldDecorId = "";
    public string newDecorId = "";
}

public class ModelEventDecorUpgradeChoiceChangedData : EventData
{
    /// <summary>
    /// Either array can be null despite its type: the first choices replace null.
    /// </summary>
    public LootChoice[] oldChoices = null!;
    public LootChoice[] newChoices = null!;
}

public class ModelEventDecorSlotUpgradedData : EventData
{
    public string decorSlotId = "";
    public int oldTier;
    public int newTier;
}
