using EquipmentBySlot = System.Collections.Generic.Dictionary<
    Tolvane.Merrowdale.Template.GearSlot,
    System.Collections.Generic.SortedDictionary<long, Tolvane.Merrowdale.Model.Equipment>>;

namespace Tolvane.Merrowdale.Model;

/// <summary>All gear and blueprints that the player owns: by slot, and in the order in which the player got them.</summary>
public class GearManager : AuxDataManager<GearManager>
{
    /// <summary>The ID for the next piece of gear or blueprint. IDs are never used twice.</summary>
    public long gid { get; protected set; } = 1;

    public EquipmentBySlot gearsByType { get; protected set; } = [];

    public EquipmentBySlot blueprintsByType { get; protected set; } = [];

    /// <summary>Gear that the player has not looked at yet.</summary>
    public HashSet<string> unseenGearTemplateIds = [];

    /// <summary>Whether the player has got the free gear that comes with the gear panel.</summary>
    public bool isFirstGearGiven;

    public SortedDictionary<long, Equipment> GetGearListByType(GearSlot slot) => ListOf(gearsByType, slot);

    public SortedDictionary<long, Equipment> GetBlueprintListByType(GearSlot slot) => ListOf(blueprintsByType, slot);

    public Gear CreateAndAddNewGear(string gearTemplateId)
    {
        GearSlot slot = SlotOf(gearTemplateId);
        var gear = new Gear(gid++, gearTemplateId);
        GetGearListByType(slot).Add(gear.gid, gear);
        return gear;
    }

    public Blueprint CreateAndAddNewBlueprint(string gearTemplateId)
    {
        GearSlot slot = SlotOf(gearTemplateId);
        var blueprint = new Blueprint(gid++, gearTemplateId);
        GetBlueprintListByType(slot).Add(blueprint.gid, blueprint);
        return blueprint;
    }

    public void RemoveEquipmentByIds(IEnumerable<long> gids)
    {
        foreach (long id in gids)
            foreach (SortedDictionary<long, Equipment> list in gearsByType.Values.Concat(blueprintsByType.Values))
                list.Remove(id);
    }

    public Gear? GetGear(long gid) => Find(gearsByType, gid) as Gear;

    public Blueprint? GetBlueprint(long gid) => Find(blueprintsByType, gid) as Blueprint;

    public Equipment? GetEquipment(long gid) => Find(gearsByType, gid) ?? Find(blueprintsByType, gid);

    public List<long> GetGearsByTemplateId(string gearTemplateId) =>
        [.. GetGearListByType(SlotOf(gearTemplateId)).Where(g => g.Value.templateId == gearTemplateId).Select(static g => g.Key)];

    /// <summary>Returns the IDs of the equipment for a slot: blueprints first, then gear.</summary>
    public List<long> GetGidsBySlot(GearSlot slot) => [.. GetBlueprintListByType(slot).Keys, .. GetGearListByType(slot).Keys];

    public int CountEquipment() => gearsByType.Values.Sum(static l => l.Count) + blueprintsByType.Values.Sum(static l => l.Count);

    /// <summary>
    /// Marks a kind of gear as new, unless the player has it already, and returns whether it was marked. Call this before adding the piece.
    /// </summary>
    public bool OnAddNewEquipment(string templateId) =>
        GearTemplate.GetById(templateId) is { } template && !GetGearListByType(template.slot).Values.Any(g => g.templateId == templateId)
            && unseenGearTemplateIds.Add(templateId);

    public void OnSeenEquipment(string templateId) => unseenGearTemplateIds.Remove(templateId);

    private static GearSlot SlotOf(string gearTemplateId, [System.Runtime.CompilerServices.CallerMemberName] string method = "") =>
        (GearTemplate.GetById(gearTemplateId)
            ?? throw new ArgumentException($"[GearManager].{method} cannot find gearTemplate: {gearTemplateId}")).slot;

    private static Equipment? Find(EquipmentBySlot slots, long gid)
    {
        foreach (SortedDictionary<long, Equipment> list in slots.Values)
            if (list.TryGetValue(gid, out Equipment? found))
                return found;
        return null;
    }

    private static SortedDictionary<long, Equipment> ListOf(EquipmentBySlot slots, GearSlot slot)
    {
        if (!slots.TryGetValue(slot, out SortedDictionary<long, Equipment>? list))
            slots[slot] = list = [];
        return list;
    }
}
