/*
 * Models what a player can own and wear: gear and blueprints by slot, outfits by string key, and
 * pets as a plain list.
 */
namespace Tolvane.Merrowdale.Model;

public class Equipment
{
    public long gid;
    public string templateId = "";
}

public class Gear : Equipment
{
    public int lvl;
    public IdleNum xp;
}

public class Blueprint : Equipment;

public class GearManager : AuxDataManager<GearManager>
{
    public long gid = 1;
    /// <summary>
    /// The values are typed as Equipment, so cast to Gear before reading lvl or xp. The inner
    /// dictionary lists its items in ascending key order.
    /// </summary>
    public Dictionary<GearSlot, SortedDictionary<long, Equipment>> gearsByType = [];
    public Dictionary<GearSlot, SortedDictionary<long, Equipment>> blueprintsByType = [];
    public HashSet<string> unseenGearTemplateIds = [];
}

public class Outfit : TemplateObject
{
    /// <summary>
    /// Starts at -1, so a new outfit differs from one at level 0.
    /// </summary>
    public int lvl = -1;
    public int shards;
}

public class OutfitManager : AuxDataManager<GearManager>
{
    public Dictionary<string, Outfit> outfits = [];
}

public class Pet
{
    public string templateId = "";
    public string? name;
    public string? oAccId, oTransportId, oVfxId;
    public int tier;
    public int opt;
}

public class PetManager : AuxDataManager<PetManager>
{
    public List<Pet> pets = [];
}
