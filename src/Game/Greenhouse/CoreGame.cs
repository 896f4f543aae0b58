namespace Tolvane.Merrowdale.Model;

/// <summary>
/// The model of the greenhouse: a garden in a single room, with crops and tables for guests instead of floors. The rules create it; it uses
/// the garden's save.
/// </summary>
public partial class CoreGame : BaseGame
{
    private GardenSaveGame gardenSaveGame = new();

    public UnitsManager unitsManager = new();
    public ItemsManager itemsManager = new();
    public TableManager tableManager = new();
    public IdleStatsManager idleStatsManager = new();
    public bool isInitialized;

    public GameEvent<ModelEventStaffUnlockedData> ModelEventStaffUnlocked;
    public GameEvent<ModelEventItemDroppedData> ModelEventItemDropped;
    public GameEvent<ModelEventItemRemovedData> ModelEventItemRemoved;
    public GameEvent<ModelEventItemsPickedUpData> ModelEventItemsPickedUp;
    public GameEvent<ModelEventCropUnlockedData> ModelEventCropUnlocked;
    public GameEvent<ModelEventCropSlotUnlockedData> ModelEventCropSlotUnlocked;
    public GameEvent<ModelEventCropLevelUpData> ModelEventCropLevelUp;
    public GameEvent<ModelEventFloorStateChangedData> ModelEventCropSlotStateChanged;
    public GameEvent<ModelEventTableUnlockedData> ModelEventTableUnlocked;

    public Room room { get; set; } = new();

    public int gardenLvl => gardenSaveGame.gardenLvl;

    public override RandomUtil.Generator rng => gardenSaveGame.rng;

    public ResourceManager gardenResourceManager => gardenSaveGame.resourceManager;

    protected override ResourceManager OwnPurse => gardenResourceManager;

    public PersistVarsManager persistVarsManager => gardenSaveGame.persistVarsManager;

    public void Initialize(GardenSaveGame gardenSaveGame, MetaSaveGame metaSaveGame)
    {
        (this.gardenSaveGame, this.metaSaveGame) = (gardenSaveGame, metaSaveGame);
        room = RoomFactory.CreateRoom(this, gardenSaveGame.gardenTemplateId);
        itemsManager.ModelEventItemRemoved.Subscribe(OnModelEventItemRemoved);
        idleStatsManager.ModelEventIdleStatsChanged.Subscribe(OnModelEventIdleStatChanged);
        idleStatsManager.Init();
    }

    /// <summary>
    /// Tells the greenhouse's features which perks are unlocked: raises the event of each, as if it had just been unlocked.
    /// </summary>
    public void PostInitialize()
    {
        foreach (Perk perk in metaPerksManager.perks.Values.ToArray())
            if (perk.status == PerkStatus.Unlocked)
                ModelEventPerkStatusChanged.Invoke(
                    EventDataPool.instance.GetModelEventPerkStatusChangedData(perk.perkId, PerkStatus.Locked, perk.status));
    }

    public override UnitsManager GetUnitsManager() => unitsManager;

    public override long GetUnitIdByTemplateId(string unitTemplateId) => unitsManager.GetByTemplateId(unitTemplateId);

    public override Unit? GetUnit(long unitInstanceId) => unitsManager.Get(unitInstanceId);

    public override IdleNum GetResourceCount(SpecType specType) =>
        gardenResourceManager.resources.TryGetValue(specType, out IdleNum own) ? own : metaResourceManager.Get(specType);

    /// <summary>Does nothing; kept for logic modules that call it. Use <see cref="BaseGame.ChangeResource"/> instead.</summary>
    public void ModifyResourceCount(SpecType specType, IdleNum delta, AnalyticsSource src, string secondaryContext = "",
        TemplateObject[]? fromObjs = null)
    { }

    /// <summary>Returns null, because guests pay at their tables and no coins are collected in boxes.</summary>
    public override ItemBoxManager? GetItemBoxManager(string itemBoxId) => null;

    public override int GetItemBoxCapacity(string itemBoxId) => 0;

    public override float GetMoveSpeed(Unit unit) => (float)unit.movespeed.GetValue().Standard();

    /// <summary>
    /// Returns the number of guests for whom the room has seats once all perks of its <see cref="RoomTemplate"/> are unlocked. Always 0,
    /// because there are no such templates any more.
    /// </summary>
    public int GetMaxGuests() => RoomTemplate.GetRoomTemplateById(room.templateId)?.GetPerkDefs(gardenLvl)
        .Where(static p => p.perk.specType == SpecType.Perk_Guest_Unlock).Sum(static p => (int)p.perk.dropLvl) ?? 0;

    public void OnModelEventItemDropped(ModelEventItemDroppedData data) => ModelEventItemDropped.Invoke(data);

    public void OnModelEventItemRemoved(ModelEventItemRemovedData data) => ModelEventItemRemoved.Invoke(data);

    public void OnModelEventCropSlotStateChanged(ModelEventFloorStateChangedData data) => ModelEventCropSlotStateChanged.Invoke(data);

    public void OnModelEventIdleStatChanged(ModelEventIdleStatChangedData data) => ModelEventIdleStatChanged.Invoke(data);
}
