using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>The model of the houses that the player furnishes. Everything saved is in the save that all modes share.</summary>
public partial class HouseGame : BaseGame
{
    public bool isInitialized;
    public UnitsManager unitsManager = new();

    // Callbacks into the garden and the tutorial, set by GameModes.
    public Func<string, bool>? IsGardenHaveUnitByTemplateId;
    public Func<SpecType, IdleNum>? GetGardenResourceCount;
    public Action<LootChest, AnalyticsSource, string>? GrantInGarden;
    public Func<bool>? IsHaveGuideLock;
    public Action<string>? IncGuideLock, DecGuideLock;

    /// <summary>The same as <see cref="BaseGame.houseManager"/>, under the misspelt name that saves use.</summary>
    public HouseManager hosue => houseManager;

    public void Initialize(MetaSaveGame metaSaveGame)
    {
        this.metaSaveGame = metaSaveGame;
        houseManager.ClearUnits();
        this.Hook().Call(this, metaSaveGame);
    }

    public void PostInitialize() => this.Hook().Call(this, metaSaveGame);

    public override UnitsManager GetUnitsManager() => unitsManager;

    public override long GetUnitIdByTemplateId(string unitTemplateId) => unitsManager.GetByTemplateId(unitTemplateId);

    /// <summary>Looks up the unit in all houses: units belong to them, not to the game itself.</summary>
    public override Unit? GetUnit(long unitInstanceId) => GetHouseByUnit(unitInstanceId)?.unitsManager.Get(unitInstanceId);

    public House? GetHouseByUnit(long unitInstanceId) => houseManager.FindHouseByUnit(unitInstanceId);

    /// <summary>Returns the amount of a resource. Resources that the houses don't have are looked up in the garden.</summary>
    public override IdleNum GetResourceCount(SpecType specType) =>
        metaResourceManager.resources.TryGetValue(specType, out IdleNum own)
            ? own
            : GetGardenResourceCount?.Invoke(specType) ?? IdleNum.zero;

    public override ItemBoxManager? GetItemBoxManager(string itemBoxId) => null;

    public override int GetItemBoxCapacity(string itemBoxId) => 0;

    public void SetHouse(HouseType houseType, House? house)
    {
        House? old = houseManager.GetHouse(houseType);
        houseManager.SetHouse(houseType, house);
        if (!ModelEventHouseChanged.IsEmpty)
            ModelEventHouseChanged.Invoke(
                EventDataPool.instance.GetModelEventHouseChangedData(houseType, old?.houseTemplateId!, house?.houseTemplateId!));
    }

    public void SetHouseOptions(string[]? houseOptions)
    {
        string[]? old = houseManager.houseOptions;
        houseManager.houseOptions = houseOptions;
        if (!ModelEventHouseOptionsChanged.IsEmpty)
            ModelEventHouseOptionsChanged.Invoke(EventDataPool.instance.GetModelEventHouseOptionsChangedData(old!, houseOptions!));
    }

    public bool IsHaveUnseenDecors() => houseManager.unseenHouseDecorIds.Count > 0;

    public bool IsHaveUnseenDecors(HouseDecorType decorType) =>
        houseManager.unseenHouseDecorIds.Any(id => HouseDecorTemplate.GetById(id)?.decorType == decorType);

    public bool GetHouseDecorSeen(string houseDecorTemplateId) => houseManager.IsHouseDecorSeenBefore(houseDecorTemplateId);

    /// <summary>Marks decor as seen. False changes nothing: this method can't mark seen decor as new again.</summary>
    public void SetHouseDecorSeen(string houseDecorTemplateId, bool isSeen)
    {
        if (GetHouseDecorSeen(houseDecorTemplateId))
            return;
        houseManager.SetHouseDecorSeen(houseDecorTemplateId, isSeen);
        if (!ModelEventHouseDecorSeenUpdated.IsEmpty)
            ModelEventHouseDecorSeenUpdated.Invoke(EventDataPool.instance.GetModelEventHouseDecorSeenUpdatedData(houseDecorTemplateId));
    }

    public int GetHouseDecorWatchedAdUnlockCount(string houseDecorId) => houseManager.GetUnlockDecorWatchAdCount(houseDecorId);

    public void ModifyHouseDecorWatchedAdUnlockCount(string houseDecorId, int delta)
    {
        int old = GetHouseDecorWatchedAdUnlockCount(houseDecorId);
        houseManager.ModifyUnlockDecorWatchAdCount(houseDecorId, delta);
        if (!ModelEventHouseWatchAdUnlockCountChanged.IsEmpty)
            ModelEventHouseWatchAdUnlockCountChanged.Invoke(
                EventDataPool.instance.GetModelEventHouseDecorWatchedAdCountChangedData(houseDecorId, old,
                    GetHouseDecorWatchedAdUnlockCount(houseDecorId)));
    }

    /// <summary>Sets the position of a unit that the caller has added to the house's units, and raises the event of its arrival.</summary>
    public void UnitEnterRoom(int updateFrame, Unit unit, House house, PlacementSettings settings)
    {
        unit.roomTemplateId = house.houseTemplateId;
        unit.pos = new Vector2(settings.roomPos.X, settings.roomPos.Y);
        Watch(unit);
        if (!HouseModelEventUnitEntered.IsEmpty)
            HouseModelEventUnitEntered.Invoke(
                EventDataPool.instance.GetHouseModelEventUnitEnteredData(updateFrame, unit, house.houseType, settings));
    }

    /// <summary>Moves a bear or pet within its house and saves the new position.</summary>
    public void UnitMove(Unit unit, HouseType houseType, Vector2 newPos, bool isFaceRight)
    {
        if (houseManager.GetHouse(houseType)?.GetHouseUnitByTemplateId(unit.templateId) is not { } placed)
        {
            Log.Warning($"[HouseGame].UnitMove: {unit.templateId} does not stand in {houseType}");
            return;
        }
        (placed.pos, placed.isFaceRight) = (newPos, isFaceRight);
        Vector2 from = unit.pos;
        unit.pos = newPos;
        if (!HouseModelEventUnitMoved.IsEmpty)
            HouseModelEventUnitMoved.Invoke(
                EventDataPool.instance.GetHouseModelEventUnitMovedData(unit, houseType, from, newPos, isFaceRight));
        if (placed.pet != null && !ModelEventHousePetInstanceMoved.IsEmpty)
            ModelEventHousePetInstanceMoved.Invoke(
                EventDataPool.instance.GetModelEventHousePetInstanceMovedData(houseType, placed.instanceId, from, newPos));
    }

    public void UnitExitRoom(Unit unit, HouseType houseType, long housePetInstanceId)
    {
        if (GetUnit(unit.instanceId) == null)
            return;
        houseManager.GetHouse(houseType)?.unitsManager.Remove(unit.instanceId);
        Unwatch(unit);
        if (!HouseModelEventUnitExited.IsEmpty)
            HouseModelEventUnitExited.Invoke(EventDataPool.instance.GetHouseModelEventUnitExitedData(unit, houseType, housePetInstanceId));
    }
}
