/*
 * Carries the data of wardrobe events: shard counts, levels, equipped outfits and skins. The
 * wardrobe panel listens for the level event.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventOutfitShardCountChangedData : EventData
{
    public string templateId = "";
    public int oldCount;
    public int newCount;
    /// <summary>
    /// Nothing here computes this from the two counts, so whoever raises the event must fill in all
    /// three.
    /// </summary>
    public int delta;
}

public class ModelEventOutfitLvlData : EventData
{
    public string templateId = "";
    public int oldLvl;
    public int newLvl;
    public int delta;
}

public class ModelEventOutfitEquippedData : EventData
{
    public int avatarIndex;
    public string oldOutfitId = "";
    public string newOutfitId = "";
    public GearSlot slot;
}

public class ModelEventSkinChangedData : EventData
{
    public string unitId = "";
    public string newSkinId = "";
}
