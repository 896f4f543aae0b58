namespace Tolvane.Merrowdale.Model;

/// <summary>The player's houses, and the decor that the player owns for them.</summary>
public partial class HouseManager : AuxDataManager<HouseManager>
{
    private static readonly HouseCategory[] categories = Enum.GetValues<HouseCategory>();

    /// <summary>The next ID for a thing placed in a house.</summary>
    public long instanceId = 1;

    public string[]? houseOptions;

    /// <summary>Houses of old saves; copied to <see cref="houseV2"/> when a slot is first accessed.</summary>
    public List<House> houses = [];

    /// <summary>Houses by category. The position in the list is the slot's index; an empty slot is null.</summary>
    public Dictionary<HouseCategory, List<House?>>? houseV2;

    public string? challengeEventId;
    public string? newLabelSeenChallengeHouseDefId;
    public string? challengeHouseDefId;
    public Dictionary<string, int> completedHouseCount = [];
    public Dictionary<string, int> unlockDecorWatchAdCount = [];
    public HashSet<string> unseenHouseDecorIds = [];

    /// <summary>Creates the entry of a slot if it is missing, so that the slot can be read and written.</summary>
    public void InitHouse(HouseType slot) => GetSlots(slot);

    public IEnumerable<House> GetAllHouses()
    {
        foreach (HouseCategory category in categories)
            foreach (House? house in GetHousesByCategory(category))
                if (house != null)
                    yield return house;
    }

    public List<House?> GetHousesByCategory(HouseCategory category) => GetSlots(new HouseType(category));

    public House? GetHouse(HouseType slot) => GetSlots(slot)[slot.index];

    /// <summary>Replaces the house in a slot. The decor of the old house still counts as used: the caller returns it to stock.</summary>
    public void SetHouse(HouseType slot, House? house) => GetSlots(slot)[slot.index] = house;

    public void ResetHouseByType(HouseCategory category) => houseV2?.Remove(category);

    public void AddCompletedHouseId(string houseId) => completedHouseCount.AddTo(houseId, 1);

    /// <summary>
    /// Removes all units from the houses. The houses outlive the game's model, so they may still contain units of an earlier one.
    /// </summary>
    internal void ClearUnits()
    {
        foreach (HouseCategory category in categories)
            foreach (House? house in GetHousesByCategory(category))
                house?.unitsManager = new UnitsManager();
    }

    /// <summary>Returns the house in which the unit walks now.</summary>
    public House? FindHouseByUnit(long unitInstanceId)
    {
        foreach (HouseCategory category in categories)
            foreach (House? house in GetHousesByCategory(category))
                if (house?.unitsManager.Get(unitInstanceId) != null)
                    return house;
        return null;
    }

    public bool FindHouseByUnitTemplateId(string unitTemplateId, HouseCategory category, out HouseType slot)
    {
        slot = HouseType.Request;
        if (UnitTemplate.GetUnitById(unitTemplateId) == null
            || GetHousesByCategory(category).Find(h => h?.GetHouseUnitByTemplateId(unitTemplateId) != null) is not { } house)
            return false;
        slot = house.houseType;
        return true;
    }

    public HouseDecor? FindHouseDecor(long decorInstanceId, out House? house)
    {
        foreach (List<House?>? slots in (IEnumerable<List<House?>?>?)houseV2?.Values ?? [])
            foreach (House? candidate in slots ?? [])
                if (candidate?.GetHouseDecor(decorInstanceId) is { } decor)
                {
                    house = candidate;
                    return decor;
                }
        house = null;
        return null;
    }

    private List<House?> GetSlots(HouseType slot)
    {
        houseV2 ??= MoveOldHouses();
        List<House?> slots = houseV2.GetValueOrDefault(slot.category) ?? (houseV2[slot.category] = []);
        while (slots.Count <= slot.index)
            slots.Add(null);
        return slots;
    }

    /// <summary>
    /// Groups the houses of an old save by category. Their order in the save decides their new slots; the saved slot indexes are ignored.
    /// </summary>
    private Dictionary<HouseCategory, List<House?>> MoveOldHouses() =>
        houses.Where(static h => h != null).GroupBy(static h => h.houseType.category)
            .ToDictionary(static g => g.Key, static g => g.ToList<House?>());
}
