/*
 * Describes the player's requests in the yard, as passed to the callbacks of YardGameView.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventDecorSlotClickedData : EventData
{
    public string decorSlotId = "";
}

public class ViewEventDecorSlotUpgradeRequestedData : EventData
{
    public string decorSlotId = "";
    /// <summary>
    /// Null until the sender sets it, despite its type.
    /// </summary>
    public LootChoice primaryChoice = null!;
}

public class ViewEventDecorSlotChoiceSelectedData : EventData
{
    public string decorSlotId = "";
    public LootChoice secondaryChoice = null!;
    public int secondaryChoiceIndex;
    public int costIndex;
}

public class ViewEventDecorPreviewRequestedData : EventData
{
    public string decorSlotId = "";
    public string decorId = "";
}

/// <summary>
/// Carries no yard ID, so a handler has to take the yard from its own context.
/// </summary>
public class ViewEventYardPrestigeRequestedData : EventData;
