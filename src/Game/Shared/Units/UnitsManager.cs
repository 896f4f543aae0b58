/*
 * Keeps units in a dictionary by instance ID, and staff records in a list searched by staff ID.
 * Create draws each ID from a static counter shared by all managers, then stores the unit only if
 * asked to.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>The units of one mode.</summary>
public class UnitsManager
{
    /// <summary>
    /// The last ID given to a unit, in any mode. IDs are consecutive, so the rules can spread units evenly over n places by <c>ID % n</c>.
    /// </summary>
    public static long lastUUID { get; protected internal set; }

    public Dictionary<long, Unit> units { get; protected set; } = [];

    public List<Staff> staff { get; protected set; } = [];

    public Unit Create(string unitTemplateId, bool isAdd)
    {
        // An unknown template throws before the counter is raised, so a failed call uses up no ID.
        UnitTemplate template = UnitTemplate.GetUnitById(unitTemplateId)
            ?? throw new ArgumentException("[UnitsManager].Create failed to find unitTemplate: " + unitTemplateId);
        var unit = new Unit
        {
            instanceId = ++lastUUID,
            templateId = unitTemplateId,
            movespeed = new IdleStat(new IdleNum(template.moveSpeed))
        };
        // Without isAdd the unit has its ID but can't be found by Get until it is passed to Add.
        if (isAdd)
            Add(unit);
        return unit;
    }

    /// <summary>
    /// If the ID is already present, TryAdd keeps the stored unit and ignores the new one without
    /// an error.
    /// </summary>
    public void Add(Unit unit) => units.TryAdd(unit.instanceId, unit);

    public Unit? Get(long id) => units.GetValueOrDefault(id);

    /// <summary>
    /// Scans the units and returns the ID of the first match, or -1 if there is none.
    /// </summary>
    public long GetByTemplateId(string unitTemplateId)
    {
        foreach (Unit unit in units.Values)
            if (unit.templateId == unitTemplateId)
                return unit.instanceId;
        return -1;
    }

    public bool Remove(long id) => units.Remove(id);

    public int GetNumUnits() => units.Count;

    public int GetStaffIndex(string staffTemplateId) => staff.FindIndex(s => s.staffId == staffTemplateId);

    public Staff GetOrAddStaff(string staffTemplateId)
    {
        int index = GetStaffIndex(staffTemplateId);
        if (index < 0)
            staff.Add(new Staff { staffId = staffTemplateId });
        // The index dates from before the add, so -1 means that the new record is now last.
        return index < 0 ? staff[^1] : staff[index];
    }
}

public class Staff
{
    public string staffId = "";
    public int lvl;
}
