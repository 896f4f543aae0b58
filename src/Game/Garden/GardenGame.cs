/*
 * Holds the garden's state on top of two saves, one for this garden and one for the player.
 * Initialize has to run first: it connects the saves, subscribes the garden to its parts and sets
 * up the floors. PostInitialize then lets the rules fill the garden and marks it as ready. Units
 * live on floors, so lookups search the floors one by one, and resources missing from the garden's
 * purse are read from the player's.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>The garden's model: floors with their bears, gold, quests. Its rules are in the logic module.</summary>
public partial class GardenGame : BaseGame
{
    /// <summary>
    /// Starts as an empty save, so that the properties below have something to read before
    /// Initialize replaces it.
    /// </summary>
    protected GardenSaveGame gardenSaveGame = new();

    public string gardenTemplateId = "";
    public ItemsManager itemsManager = new();
    public IdleStatsManager idleStatsManager = new();
    public AutoUpgradeOption cachedAutoUpgradeOption;
    /// <summary>
    /// Becomes true at the end of PostInitialize, not of Initialize; until then the rules may not
    /// have placed units and items.
    /// </summary>
    public bool isInitialized;

    // Cached upgrade options and quests. Not used by the shipped logic module.
    public List<AutoUpgradeOption>? perkUpgradeOptionsAvailable, perkUpgradeOptionsShort;
    public Quest[]? cachedQuests;

    // Callbacks into the yard and the houses, set by GameModes.
    public Func<int>? GetNumYardUpgradesReady;
    public Func<int>? GetHouseAlertCount;
    public Action<string, int>? ModifyHouseDecorOwnedCount;
    public Func<bool>? IsHaveFestivalHouseDecorPurchasable;
    public Func<bool>? IsHaveMergeStoreAlert;

    /// <summary>
    /// This and the managers below are read from the save at each access and not copied, so they
    /// follow when Initialize swaps the save.
    /// </summary>
    public int gardenLvl => gardenSaveGame.gardenLvl;

    public override RandomUtil.Generator rng => gardenSaveGame.rng;

    public ResourceManager gardenResourceManager => gardenSaveGame.resourceManager;

    protected override ResourceManager OwnPurse => gardenResourceManager;

    public PersistVarsManager persistVarsManager => gardenSaveGame.persistVarsManager;

    public FloorManager floorManager => gardenSaveGame.floorManager;

    public QuestManager questManager => gardenSaveGame.questManager;

    /// <summary>
    /// For code that can't go on without a template. GetItemBoxManager looks the template up
    /// itself, because it returns null instead of throwing.
    /// </summary>
    public GardenTemplate Template =>
        GardenTemplate.GetGardenTemplateById(gardenTemplateId)
            ?? throw new InvalidOperationException($"There is no garden {gardenTemplateId}.");

    /// <summary>
    /// Connects the model to the saves and empties the floors; the rules place units and items on them again. Can be called more than once.
    /// </summary>
    public virtual void Initialize(GardenSaveGame gardenSaveGame, MetaSaveGame metaSaveGame)
    {
        (this.gardenSaveGame, this.metaSaveGame) = (gardenSaveGame, metaSaveGame);
        // A save without a garden ID gives an empty string here, which keeps the field non-null.
        gardenTemplateId = gardenSaveGame.gardenTemplateId ?? "";
        questManager.ResumeWaitingQuest();
        itemsManager.ModelEventItemRemoved.Subscribe(OnModelEventItemRemoved);
        // Subscribed before Init, so that changes raised while the statistics are being set up are
        // forwarded.
        idleStatsManager.ModelEventIdleStatsChanged.Subscribe(OnModelEventIdleStatChanged);
        idleStatsManager.Init();
        // The pet event's manager outlives this game: remove the subscriptions of an earlier game.
        petEventManager.ModelEventResourceUpdated.Clear();
        petEventManager.ModelEventPetLvlUpdated.Clear();
        petEventManager.ModelEventPetXpUpdated.Clear();
        petEventManager.ModelEventResourceUpdated.Subscribe(OnModelEventResourceUpdated);
        petEventManager.ModelEventPetLvlUpdated.Subscribe(OnModelEventPetLvlUpdated);
        petEventManager.ModelEventPetXpUpdated.Subscribe(OnModelEventPetXpUpdated);

        // Throws if the content has no such garden. GardenGameAI.PreInitialization is meant to run
        // earlier and select a garden whose template exists.
        GardenTemplate template = Template;
        foreach (CropFloorDef def in template.cropFloorDefs)
            SetUp(floorManager.GetOrAddFloor(def.defId));
        // The lounge has its own definition outside cropFloorDefs, so the loop above doesn't reach
        // it.
        Floor lounge = floorManager.GetOrAddFloor(template.loungeFloorDef.defId);
        // Raises a negative level to 0 and leaves others alone: -1 becomes 0, and 4 stays 4. It
        // comes before SetUp, so that Init already sees the corrected level.
        lounge.lvl = Math.Max(0, lounge.lvl);
        SetUp(lounge);
    }

    public void PostInitialize()
    {
        // Runs the rules on the connected model, so Initialize has to come first. If the rules
        // throw, isInitialized isn't set.
        this.Hook().Call(this);
        isInitialized = true;
    }

    public override IdleNum GetResourceCount(SpecType specType)
    {
        ResourceManager purse = PurseOf(specType);
        // Falls back to the player's purse only if the garden's purse is responsible but has no
        // entry for the type. An entry of 0 counts as present and returns 0.
        return purse != gardenResourceManager || purse.resources.ContainsKey(specType)
            ? purse.Get(specType)
            : metaResourceManager.Get(specType);
    }

    public void ModifyResourceCount(SpecType specType, IdleNum delta, AnalyticsSource src, string secondaryContext = "",
        TemplateObject[]? fromObjs = null)
    {
        ChangeResource(specType, delta, src, secondaryContext, fromObjs);
        // Counts changes and not amounts: 500 gold at once adds 1. A change of zero isn't counted.
        if (specType == SpecType.Gold && !delta.isZero)
            ModifyPlayerStatInt(PlayerStat.GoldCollectTimes, 1);
    }

    /// <summary>Returns null, because units belong to floors.</summary>
    public override UnitsManager? GetUnitsManager() => null;

    public override long GetUnitIdByTemplateId(string unitTemplateId)
    {
        // ID 0 is a valid result, so -1 stands for "not found". If several floors have a unit of
        // this template, the first floor in the dictionary's order wins.
        foreach (Floor floor in floorManager.floors.Values)
            if (floor.unitsManager.GetByTemplateId(unitTemplateId) is >= 0 and var id)
                return id;
        return -1;
    }

    public override Unit? GetUnit(long unitInstanceId) => GetFloorByUnit(unitInstanceId)?.unitsManager.Get(unitInstanceId);

    /// <summary>
    /// An unknown template gives ID -1, for which GetUnit finds no floor and returns null, so the
    /// answer is false.
    /// </summary>
    public bool IsHaveUnitByTemplateId(string unitTemplateId) => GetUnit(GetUnitIdByTemplateId(unitTemplateId)) != null;

    public string? GetFloorIdByUnitId(long unitInstanceId) => GetFloorByUnit(unitInstanceId)?.floorId;

    /// <summary>
    /// Appends to the caller's list without clearing it, in the order of the template's crop
    /// floors. Floors that don't exist yet or have no staff ID are skipped, and the lounge isn't
    /// searched.
    /// </summary>
    public void GetUnlockedGardenersInPlace(List<string> gardenerUnitTemplates)
    {
        foreach (CropFloorDef def in Template.cropFloorDefs)
            if (floorManager.GetFloor(def.defId)?.staffId is { Length: > 0 } staffId)
                gardenerUnitTemplates.Add(staffId);
    }

    /// <summary>
    /// Returns null at each step that finds nothing: the garden's template, the floor that owns the
    /// box, or the floor itself.
    /// </summary>
    public override ItemBoxManager? GetItemBoxManager(string itemBoxId) =>
        GardenTemplate.GetGardenTemplateById(gardenTemplateId)?.GetFloorDefByItemBoxId(itemBoxId) is { } def
            ? floorManager.GetFloor(def.defId)?.itemBoxManager
            : null;

    /// <summary>
    /// Searches by instance ID, which has to be unique across floors, because the first floor that
    /// holds it is returned.
    /// </summary>
    private Floor? GetFloorByUnit(long unitInstanceId)
    {
        foreach (Floor floor in floorManager.floors.Values)
            if (floor.unitsManager.units.ContainsKey(unitInstanceId))
                return floor;
        return null;
    }

    /// <summary>
    /// Used for each crop floor and for the lounge. A floor event that isn't subscribed here
    /// doesn't reach the garden's listeners, so a new kind of floor event needs a line here and a
    /// handler.
    /// </summary>
    private void SetUp(Floor floor)
    {
        floor.Init();
        floor.ModelEventFloorStateChanged.Subscribe(OnModelEventFloorStateChanged);
        floor.ModelEventUnitEntered.Subscribe(OnModelEventUnitEntered);
        floor.ModelEventUnitMoved.Subscribe(OnModelEventUnitMoved);
        floor.ModelEventUnitExited.Subscribe(OnModelEventUnitExited);
        floor.ModelEventUnitStateChanged.Subscribe(OnModelEventUnitStateChanged);
        floor.ModelEventUnitMoveStateChanged.Subscribe(OnModelEventUnitMoveStateChanged);
        floor.ModelEventUnitFaceDirection.Subscribe(OnModelEventUnitFaceDirection);
        // The floor outlives this game: remove the subscription of an earlier game.
        floor.ModelEventStaffCountChanged.Dismiss<GardenGame>();
        // Has to follow the Dismiss call above, which would otherwise remove this new subscription
        // too.
        floor.ModelEventStaffCountChanged.Subscribe(OnModelEventStaffCountChanged);
        floor.ModelEventItemDropped.Subscribe(OnModelEventItemDropped);
        floor.ModelEventItemRemoved.Subscribe(OnModelEventItemRemoved);
    }
}
