/*
 * Keeps the counts behind the decor catalogue and the placing of pets. Decor counts are grouped by
 * decor type, so each access goes through CountsFor, which finds the type in the template; pet
 * counts are keyed by template ID alone. Used counts are taken from the houses once and then only
 * follow the Modify methods, so whoever places or removes a piece must report it.
 */
using System.Runtime.CompilerServices;
using DecorCounts = System.Collections.Generic.Dictionary<
    Tolvane.Merrowdale.Template.HouseDecorType,
    System.Collections.Generic.Dictionary<string, int>>;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// The stock of decor: how many pieces of each kind the player owns, how many are in use, and which kinds are new. The used counts aren't
/// saved, but counted when first needed. Event houses have counts of their own.
/// </summary>
public partial class HouseManager
{
    public DecorCounts houseDecorOwnedCount { get; set; } = [];

    /// <summary>
    /// Null means not counted yet; an empty map is a finished count and isn't taken again.
    /// </summary>
    [NotStored] public DecorCounts? houseDecorUsedCount { get; set; }

    [NotStored] public DecorCounts? eventHouseDecorUsedCount { get; set; }

    [NotStored] public Dictionary<string, int>? housePetUsedCount { get; set; }

    [NotStored] public Dictionary<string, int>? eventHousePetUsedCount { get; set; }

    /// <summary>
    /// Returns the stored dictionary, not a copy, and adds an empty one for a missing type. Even
    /// reading a count can thus add an entry, so don't call this while looping over the same map.
    /// </summary>
    public Dictionary<string, int> GetDictFromHouseDecorType(DecorCounts map, HouseDecorType type)
    {
        if (!map.TryGetValue(type, out Dictionary<string, int>? counts))
            map[type] = counts = [];
        return counts;
    }

    public Dictionary<string, int>? GetHouseDecorOwnedByType(HouseDecorType type) => houseDecorOwnedCount.GetValueOrDefault(type);

    /// <summary>
    /// Throws for an ID without a template, as do the other decor counts that use CountsFor.
    /// GetPetUsedCount returns 0 instead.
    /// </summary>
    public int GetHouseDecorOwnedCount(string houseDecorId) => CountsFor(houseDecorOwnedCount, houseDecorId).CountOf(houseDecorId);

    public void ModifyDecorOwnedCount(string houseDecorId, int delta) =>
        CountsFor(houseDecorOwnedCount, houseDecorId).AddTo(houseDecorId, delta);

    public int GetHouseDecorUsedCount(string houseDecorId, bool isEvent) =>
        CountsFor(GetUsedDecor(isEvent), houseDecorId).CountOf(houseDecorId);

    /// <summary>
    /// Call this before the house changes if nothing has been counted yet. With 2 chairs placed,
    /// the first call counts 2 and adds 1, giving 3; if the third chair already stood there, it
    /// would count 3 and give 4.
    /// </summary>
    public void ModifyDecorUsedCount(string houseDecorId, int delta, bool isEvent) =>
        CountsFor(GetUsedDecor(isEvent), houseDecorId).AddTo(houseDecorId, delta);

    public int GetPetUsedCount(string petTemplateId, HouseCategory category) =>
        IsPet(petTemplateId) ? GetUsedPets(category).CountOf(petTemplateId) : 0;

    public void ModifyPetUsedCount(string petUnitTemplateId, int delta, HouseCategory category)
    {
        if (!IsPet(petUnitTemplateId))
            throw new ArgumentException("[HouseManager].ModifyPetUsedCount has invalid PetUnitTemplate: " + petUnitTemplateId);
        GetUsedPets(category).AddTo(petUnitTemplateId, delta);
    }

    public int GetUnlockDecorWatchAdCount(string houseDecorId) => unlockDecorWatchAdCount.CountOf(houseDecorId);

    /// <summary>
    /// Changes the number of tea breaks (the game's replacement for rewarded ads) that the player has taken to unlock this decor, and
    /// updates its price.
    /// </summary>
    public void ModifyUnlockDecorWatchAdCount(string houseDecorId, int delta)
    {
        // AddTo returns the new total. An entry that falls to 0, such as 1 with a delta of -1, is
        // removed, so the save keeps no zero entries.
        if (unlockDecorWatchAdCount.AddTo(houseDecorId, delta) == 0)
            unlockDecorWatchAdCount.Remove(houseDecorId);
        // Must follow the change, because the template gets this manager to work out the price. An
        // ID without a template keeps its count, but has no price to update.
        HouseDecorTemplate.GetById(houseDecorId)?.OnPriceUpdated(this);
    }

    /// <summary>
    /// Only unseen kinds are stored, so an ID that was never added counts as seen.
    /// </summary>
    public bool IsHouseDecorSeenBefore(string houseDecorId) => !unseenHouseDecorIds.Contains(houseDecorId);

    public void SetHouseDecorSeen(string houseDecorId, bool isSeen)
    {
        if (isSeen)
            unseenHouseDecorIds.Remove(houseDecorId);
        else
            unseenHouseDecorIds.Add(houseDecorId);
    }

    private static bool IsPet(string templateId) => UnitTemplate.GetUnitById(templateId) is PetUnitTemplate;

    /// <summary>
    /// The compiler fills in the name of the calling method, so the exception names the public
    /// method that got the bad ID.
    /// </summary>
    private Dictionary<string, int> CountsFor(DecorCounts map, string houseDecorId, [CallerMemberName]
        string method = "") => GetDictFromHouseDecorType(
        map, (HouseDecorTemplate.GetById(houseDecorId)
            ?? throw new ArgumentException($"[HouseDecorManager].{method} has invalid houseDecorId: {houseDecorId}")).decorType);

    private DecorCounts GetUsedDecor(bool isEvent)
    {
        if ((isEvent ? eventHouseDecorUsedCount : houseDecorUsedCount) is { } known)
            return known;
        DecorCounts used = [];
        // Covers only the category Ours when isEvent is false, whereas GetUsedPets covers all
        // categories but Event. Empty slots are null and are skipped. So is decor without a
        // template, since CountsFor would throw and one such piece would stop the whole count.
        foreach (House? house in GetHousesByCategory(isEvent ? HouseCategory.Event : HouseCategory.Ours))
            foreach (HouseDecor decor in house?.GetAllHouseDecor() ?? [])
                if (decor.isPlayerOwned && HouseDecorTemplate.GetById(decor.templateId) != null)
                    CountsFor(used, decor.templateId).AddTo(decor.templateId, 1);
        return isEvent ? eventHouseDecorUsedCount = used : houseDecorUsedCount = used;
    }

    /// <summary>
    /// Returns how many pets of each kind are in use. Event houses are counted separately, and all other categories together.
    /// </summary>
    private Dictionary<string, int> GetUsedPets(HouseCategory category)
    {
        bool isEvent = category == HouseCategory.Event;
        if ((isEvent ? eventHousePetUsedCount : housePetUsedCount) is { } known)
            return known;
        Dictionary<string, int> used = [];
        // The double comparison keeps a house if being an event house equals isEvent. For isEvent
        // false, a house of another category gives false == false and is counted. IsPet leaves out
        // the bears, which are in the same list.
        foreach (House house in GetAllHouses())
            if (house.houseType.category == HouseCategory.Event == isEvent)
                foreach (HouseUnit unit in house.houseUnits)
                    if (unit.isPlayerOwned && IsPet(unit.templateId))
                        used.AddTo(unit.templateId, 1);
        return isEvent ? eventHousePetUsedCount = used : housePetUsedCount = used;
    }
}
