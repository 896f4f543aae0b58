using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>The yard's model. The player upgrades its places for decor tier by tier, which attracts visitors.</summary>
public class YardGame : BaseGame
{
    private YardSaveGame yardSaveGame = new();

    public bool isInitialized;
    public UnitsManager unitsManager = new();
    public ItemBoxManager itemBoxManager = new();
    public string? yardTemplateId;

    // Callbacks that check, add and remove the tutorial's locks; set by GameModes. While a lock is held, other features don't interrupt the
    // tutorial.
    public Func<bool>? IsHaveGuideLock;
    public Action<string>? IncGuideLock, DecGuideLock;

    /// <summary>Adds to the list the template IDs of the gardeners who can visit the yard.</summary>
    public Action<List<string>>? GetEligibleGardeners;

    public GameEvent<ModelEventDecorUpdatedData> ModelEventDecorUpdated;
    public GameEvent<ModelEventDecorSlotUpgradedData> ModelEventDecorSlotUpgraded;
    public GameEvent<ModelEventDecorUpgradeChoiceChangedData> ModelEventDecorUpgradeChoiceChanged;

    public int yardLvl { get; private set; } = -1;

    /// <summary>The yard's room; null if the content lacks the yard. The other modes work without it.</summary>
    public Yard? yard { get; private set; }

    public LootChoice[]? decorUpgradeChoices { get; private set; }

    public override RandomUtil.Generator rng => yardSaveGame.rng;

    public DecorSlotsManager decorSlotsManager => yardSaveGame.decorSlotsManager;

    public PersistVarsManager persistVarsManager => yardSaveGame.persistVarsManager;

    public void Initialize(YardSaveGame yardSaveGame, MetaSaveGame metaSaveGame)
    {
        (this.yardSaveGame, this.metaSaveGame) = (yardSaveGame, metaSaveGame);
        if (YardTemplate.GetById(yardSaveGame.yardTemplateId) != null)
            yard = YardFactory.CreateYard(this, yardSaveGame.yardTemplateId);
        else
            Log.Error($"[YardGame].Initialize There is no yard {yardSaveGame.yardTemplateId}; it stays closed");
        (yardLvl, yardTemplateId) = (yardSaveGame.yardLvl, yardSaveGame.yardTemplateId);
        this.Hook().Call(this, yardSaveGame, metaSaveGame);
    }

    public void PostInitialize() => this.Hook().Call(this, yardSaveGame, metaSaveGame);

    public override UnitsManager GetUnitsManager() => unitsManager;

    public override long GetUnitIdByTemplateId(string unitTemplateId) => unitsManager.GetByTemplateId(unitTemplateId);

    public override Unit? GetUnit(long unitInstanceId) => unitsManager.Get(unitInstanceId);

    public override IdleNum GetResourceCount(SpecType specType) => metaResourceManager.Get(specType);

    public override ItemBoxManager GetItemBoxManager(string itemBoxId) => itemBoxManager;

    /// <summary>Returns the maximum, because the yard's boxes hold any amount of honey.</summary>
    public override int GetItemBoxCapacity(string itemBoxId) => int.MaxValue;

    public override float GetMoveSpeed(Unit unit) => this.Hook().Ask(1f, this, unit);

    public void ModifyResourceCount(SpecType specType, IdleNum delta, AnalyticsSource src, string secondaryContext = "",
        TemplateObject[]? fromObjs = null) =>
        this.Hook().Call(this, specType, delta, fromObjs, src, secondaryContext);

    /// <summary>
    /// Places a unit in the yard and raises the event for it. The caller must also add the unit to <see cref="unitsManager"/>.
    /// </summary>
    public void UnitEnterRoom(int updateFrame, Unit unit, PlacementSettings settings)
    {
        unit.pos = new Vector2(settings.roomPos.X, settings.roomPos.Y);
        Watch(unit);
        if (!ModelEventUnitEntered.IsEmpty)
            ModelEventUnitEntered.Invoke(EventDataPool.instance.GetModelEventUnitEnteredData(updateFrame, unit, yardTemplateId!, settings));
    }

    public void UnitExitRoom(Unit unit)
    {
        if (!unitsManager.Remove(unit.instanceId))
            return;
        Unwatch(unit);
        if (!ModelEventUnitExited.IsEmpty)
            ModelEventUnitExited.Invoke(EventDataPool.instance.GetModelEventUnitExitedData(unit));
    }

    public int GetNumUpgradesReady() => this.Hook().Ask(0, this);

    public void SetPrestigeRewardCache(LootChest[]? rewards) => metaSaveGame.cachedYardPrestigeReward = rewards;

    public LootChest[]? GetPrestigeRewardCache() => metaSaveGame.cachedYardPrestigeReward;

    /// <summary>Sets the upgrades that the player can choose next. Raises the event only if they have changed.</summary>
    public void SetDecorUpgradeChoices(LootChoice[]? choices)
    {
        LootChoice[]? old = decorUpgradeChoices;
        decorUpgradeChoices = choices;
        bool isSame = old == null || choices == null ? old == choices : old.AsSpan().SequenceEqual(choices);
        if (!isSame && !ModelEventDecorUpgradeChoiceChanged.IsEmpty)
            ModelEventDecorUpgradeChoiceChanged.Invoke(EventDataPool.instance.GetModelEventDecorUpgradeChoiceChangedData(old!, choices!));
    }
}
