/*
 * Keeps a floor's saved progress beside the units and items that exist only while the game runs.
 * Floor passes the events of its units and its items manager on through its own events, so a
 * listener can follow the floor instead of each unit. UnitEnterFloor connects a unit to these
 * relays and UnitExitFloor disconnects it. FloorManager finds floors by id or creates them.
 */
using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>One floor of the garden: its saved state, and the units and items that are on it now.</summary>
public class Floor
{
    public string floorId = "";

    /// <summary>The floor's level, counted from 0; -1 while it is locked.</summary>
    public int lvl = -1;

    /// <summary>How often each perk was bought. Only old saves contain this.</summary>
    [Stored] private Dictionary<string, int>? perkToLvl;

    /// <summary>
    /// Maps a perk's id to its unlocked indices. SetPerkUnlockedManual keeps each list sorted and
    /// free of duplicates, and creates the dictionary at the first unlock.
    /// </summary>
    public Dictionary<string, List<int>>? perksUnlocked;
    public LootChoice[]? staffChoice;
    public string? staffId;
    public int staffCount;

    /// <summary>
    /// Init replaces all three managers, so a reference taken before Init points to one that the
    /// floor no longer uses.
    /// </summary>
    [NotStored] public ItemsManager itemsManager = new();
    [NotStored] public ItemBoxManager itemBoxManager = new();
    [NotStored] public UnitsManager unitsManager = new();
    [NotStored] public int numBearsCreated;

    public GameEvent<ModelEventFloorStateChangedData> ModelEventFloorStateChanged;
    public GameEvent<ModelEventUnitEnteredData> ModelEventUnitEntered;
    public GameEvent<ModelEventUnitExitedData> ModelEventUnitExited;
    public GameEvent<ModelEventUnitMovedData> ModelEventUnitMoved;
    public GameEvent<ModelEventUnitStateChangedData> ModelEventUnitStateChanged;
    public GameEvent<ModelEventUnitMoveStateChangedData> ModelEventUnitMoveStateChanged;
    public GameEvent<ModelEventUnitFaceDirectionData> ModelEventUnitFaceDirection;
    public GameEvent<ModelEventStaffCountChangedData> ModelEventStaffCountChanged;
    public GameEvent<ModelEventItemDroppedData> ModelEventItemDropped;
    public GameEvent<ModelEventItemRemovedData> ModelEventItemRemoved;

    public Floor() => Init();

    public Floor(string floorId) : this() => this.floorId = floorId;

    /// <summary>
    /// Null until the first SetState, as it isn't saved.
    /// </summary>
    [NotStored] public CropSlotState? state { get; private set; }

    /// <summary>Removes all units, items and event subscribers; the rules fill the floor again.</summary>
    public void Init()
    {
        (itemsManager, itemBoxManager, unitsManager) = (new ItemsManager(), new ItemBoxManager(), new UnitsManager());
        ModelEventFloorStateChanged.Clear();
        ModelEventUnitEntered.Clear();
        ModelEventUnitExited.Clear();
        ModelEventUnitMoved.Clear();
        ModelEventUnitStateChanged.Clear();
        ModelEventUnitMoveStateChanged.Clear();
        ModelEventUnitFaceDirection.Clear();
        ModelEventItemDropped.Clear();
        ModelEventItemRemoved.Clear();
        // The manager is new, so the floor has to subscribe again, or removed items would no
        // longer reach the floor's own event.
        itemsManager.ModelEventItemRemoved.Subscribe(OnModelEventItemRemoved);
    }

    /// <summary>Turns the perk counts of an old save into unlocked perks.</summary>
    public void PostInit()
    {
        // A count of 3 unlocks the indices 0, 1 and 2. Running this again adds nothing, because
        // indices already in the list are skipped.
        foreach ((string perkId, int count) in perkToLvl ?? [])
            for (int i = 0; i < count; i++)
                SetPerkUnlockedManual(perkId, i);
    }

    public void SetPerkUnlockedManual(string perkId, int perkIndex)
    {
        perksUnlocked ??= [];
        if (!perksUnlocked.TryGetValue(perkId, out List<int>? unlocked))
            perksUnlocked[perkId] = unlocked = [];
        if (unlocked.Contains(perkIndex))
            return;
        unlocked.Add(perkIndex);
        // GetPerkHighestUnlockedLvl takes the last entry, so the order matters: unlocking 2 and
        // then 0 gives [0, 2], and the highest is 2.
        unlocked.Sort();
    }

    public bool IsPerkUnlockedManual(string perkId, int perkIndex) =>
        perksUnlocked?.GetValueOrDefault(perkId)?.Contains(perkIndex) ?? false;

    /// <summary>
    /// Returns -1 when nothing is unlocked, since 0 is a valid index. Gaps below the highest index
    /// make no difference.
    /// </summary>
    public int GetPerkHighestUnlockedLvl(string perkId) =>
        perksUnlocked?.GetValueOrDefault(perkId) is { Count: > 0 } unlocked ? unlocked[^1] : -1;

    public void SetState(CropSlotState newState)
    {
        // The old state is read before it is overwritten because the event carries both; at the
        // first call it is null. Setting an equal state raises the event too.
        CropSlotState? old = state;
        state = newState;
        // The check avoids taking event data from the pool when nobody listens.
        if (!ModelEventFloorStateChanged.IsEmpty)
            ModelEventFloorStateChanged.Invoke(EventDataPool.instance.GetModelEventCropSlotStateChangedData(floorId, old!, newState));
    }

    /// <summary>Places a unit on the floor. The caller adds it to <see cref="unitsManager"/>.</summary>
    public void UnitEnterFloor(int updateFrame, Unit unit, PlacementSettings placementSettings)
    {
        if (unit.Template == null)
            return;
        unit.roomTemplateId = floorId;
        unit.pos = new Vector2(placementSettings.roomPos.X, placementSettings.roomPos.Y);
        // The relays are attached after the position is set, so placing the unit isn't passed on
        // as a move. The entered event carries the placement instead.
        unit.ModelEventUnitMoved.Subscribe(OnModelEventUnitMoved);
        unit.ModelEventUnitStateChanged.Subscribe(OnModelEventUnitStateChanged);
        unit.ModelEventUnitFaceDirection.Subscribe(OnModelEventUnitFaceDirection);
        unit.ModelEventUnitMoveStateChanged.Subscribe(OnModelEventUnitMoveStateChanged);
        if (!ModelEventUnitEntered.IsEmpty)
            ModelEventUnitEntered.Invoke(
                EventDataPool.instance.GetModelEventUnitEnteredData(updateFrame, unit, floorId, placementSettings));
    }

    public void UnitExitFloor(Unit? unit)
    {
        // Removal from unitsManager decides whether the unit was here, so a second call does
        // nothing. A unit that was never added to the manager would also stop here and keep its
        // relays.
        if (unit == null || !unitsManager.Remove(unit.instanceId))
            return;
        // Undoes the subscriptions of UnitEnterFloor one by one. A relay added there needs its
        // counterpart here, or this floor would go on reporting a unit that has left.
        unit.ModelEventUnitMoved.Unsubscribe(OnModelEventUnitMoved);
        unit.ModelEventUnitStateChanged.Unsubscribe(OnModelEventUnitStateChanged);
        unit.ModelEventUnitFaceDirection.Unsubscribe(OnModelEventUnitFaceDirection);
        unit.ModelEventUnitMoveStateChanged.Unsubscribe(OnModelEventUnitMoveStateChanged);
        if (!ModelEventUnitExited.IsEmpty)
            ModelEventUnitExited.Invoke(EventDataPool.instance.GetModelEventUnitExitedData(unit));
    }

    /// <summary>
    /// Places an item on the floor and raises <see cref="ModelEventItemDropped"/>. The caller has created the item with
    /// <see cref="itemsManager"/>.
    /// </summary>
    public void Drop(Item item, Vector2 place)
    {
        (item.roomTemplateId, item.pos) = (floorId, place);
        if (!ModelEventItemDropped.IsEmpty)
            ModelEventItemDropped.Invoke(
                EventDataPool.instance.GetModelEventItemDroppedData(floorId,
                    new PlacementSettings(isFaceRight: true, new Vector3(place, 0), Vector3.One), item.instanceId));
    }

    /// <summary>
    /// The relays pass on the data they receive and take none from the pool, so they don't check
    /// for listeners first.
    /// </summary>
    public void OnModelEventUnitMoved(ModelEventUnitMovedData data) => ModelEventUnitMoved.Invoke(data);

    public void OnModelEventUnitStateChanged(ModelEventUnitStateChangedData data) => ModelEventUnitStateChanged.Invoke(data);

    public void OnModelEventUnitMoveStateChanged(ModelEventUnitMoveStateChangedData data) => ModelEventUnitMoveStateChanged.Invoke(data);

    public void OnModelEventUnitFaceDirection(ModelEventUnitFaceDirectionData data) => ModelEventUnitFaceDirection.Invoke(data);

    public void OnModelEventItemRemoved(ModelEventItemRemovedData data) => ModelEventItemRemoved.Invoke(data);
}

public class FloorManager : AuxDataManager<FloorManager>
{
    public Dictionary<string, Floor> floors = [];

    public Floor? GetFloor(string floorId) => floors.GetValueOrDefault(floorId);

    /// <summary>
    /// Creates a missing floor as locked, with level -1, where GetFloor would return null.
    /// </summary>
    public Floor GetOrAddFloor(string floorId)
    {
        if (!floors.TryGetValue(floorId, out Floor? floor))
            floors[floorId] = floor = new Floor(floorId);
        return floor;
    }

    /// <summary>
    /// An empty id is turned away first; otherwise null would match the first floor that has no
    /// gardener.
    /// </summary>
    public Floor? GetFloorByUnitId(string? unitTemplateId) =>
        string.IsNullOrEmpty(unitTemplateId) ? null : floors.Values.FirstOrDefault(f => f.staffId == unitTemplateId);

    public void Reset() => floors.Clear();
}
