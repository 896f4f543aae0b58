/*
 * Keeps the decor and the units of one house and finds, adds and removes them. Decor lies in one
 * list per type, and AddHouseDecor takes the type from the decor's template. Lookups by instance
 * ID search through the lists, since the ID alone doesn't tell the type. The preview piece is held
 * apart from the placed decor, so counts and lookups don't include it.
 */
using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>The state of one house: its template, the decor placed in it, and its bears and pets.</summary>
public class House
{
    public HouseType houseType;
    public string houseTemplateId = "";
    /// <summary>
    /// A type can be missing, have an empty list after removals, or have a null list from a save.
    /// Readers must cope with all three.
    /// </summary>
    public Dictionary<HouseDecorType, List<HouseDecor>> decorsInUse = [];
    public List<HouseUnit> houseUnits = [];
    public double startAt;
    public bool isSeen;

    /// <summary>The units that walk about in the house now.</summary>
    [NotStored] public UnitsManager unitsManager = new();

    [NotStored] public HouseDecor? decorPreview;

    public House() { }

    public House(HouseType houseType, string houseTemplateId) => (this.houseType, this.houseTemplateId) = (houseType, houseTemplateId);

    public HouseUnit? GetHouseUnitByTemplateId(string templateId) => houseUnits.Find(u => u.templateId == templateId);

    public HouseUnit? GetHouseUnit(long instanceId) => houseUnits.Find(u => u.instanceId == instanceId);

    /// <summary>Adds a bear or pet. Throws if it is in the house already.</summary>
    public void AddHouseUnit(HouseUnit unit)
    {
        // Compares templates, not instances: a second unit with the same templateId is refused
        // even if its instanceId differs.
        if (GetHouseUnitByTemplateId(unit.templateId) != null)
            throw new InvalidOperationException("[House].AddHouseUnit already exists: " + unit.templateId);
        houseUnits.Add(unit);
    }

    /// <summary>
    /// An unknown ID changes nothing.
    /// </summary>
    public void RemoveHouseUnit(long instanceId)
    {
        if (GetHouseUnit(instanceId) is { } unit)
            houseUnits.Remove(unit);
    }

    /// <summary>
    /// Returns null instead of an empty list, so callers need only one check. Otherwise it is the
    /// house's own list, not a copy, and changing it changes the house.
    /// </summary>
    public List<HouseDecor>? GetUsedHouseDecorsByType(HouseDecorType type) =>
        decorsInUse.GetValueOrDefault(type) is { Count: > 0 } decors ? decors : null;

    public HouseDecor? GetFirstHouseDecorsByType(HouseDecorType type) => GetUsedHouseDecorsByType(type)?[0];

    /// <summary>Returns all decor in the house. Skips types of decor whose list is null, which can happen in saves.</summary>
    public IEnumerable<HouseDecor> GetAllHouseDecor() => decorsInUse.Values.SelectMany(static decors => decors ?? []);

    /// <summary>
    /// Counts pieces, not kinds: three placed chairs with the same template ID give 3.
    /// </summary>
    public int CountHouseDecor(string houseDecorId) => GetAllHouseDecor().Count(d => d.templateId == houseDecorId);

    public void AddHouseDecor(HouseDecor? decor)
    {
        if (decor == null)
            return;
        // The template decides which list the piece goes into, so an unknown template ID throws
        // before anything is changed.
        HouseDecorTemplate template = HouseDecorTemplate.GetById(decor.templateId)
            ?? throw new ArgumentException("[House].AddHouseDecor Failed to find " + decor.templateId);
        // Both a missing entry and a null list lead to a new list, which is stored in the
        // dictionary at once.
        List<HouseDecor> decors = decorsInUse.GetValueOrDefault(template.decorType) ?? (decorsInUse[template.decorType] = []);
        // A piece with the same instance ID in this type's list is only logged, so adding it twice
        // doesn't raise the counts.
        if (decors.Exists(d => d.instanceId == decor.instanceId))
            Log.Warning("[House].AddHouseDecor Decor already exist: " + decor.instanceId);
        else
            decors.Add(decor);
    }

    /// <summary>
    /// Leaves emptied lists in the dictionary; GetUsedHouseDecorsByType treats them like missing
    /// ones.
    /// </summary>
    public void RemoveHouseDecor(long instanceId)
    {
        foreach (List<HouseDecor>? decors in decorsInUse.Values)
            decors?.RemoveAll(d => d.instanceId == instanceId);
    }

    public HouseDecor? GetHouseDecor(long instanceId)
    {
        foreach (List<HouseDecor>? decors in decorsInUse.Values)
            if (decors?.Find(d => d.instanceId == instanceId) is { } found)
                return found;
        return null;
    }

    /// <summary>
    /// Replaces the previous preview; null clears it. The piece isn't added to decorsInUse.
    /// </summary>
    public void SetHouseDecorPreview(HouseDecor? decor) => decorPreview = decor;
}
