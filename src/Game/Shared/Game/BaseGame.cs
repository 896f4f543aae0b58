namespace Tolvane.Merrowdale.Model;

/// <summary>
/// Base class of the models of all modes: garden, yard, houses, greenhouse and mirror. Controllers, views and rules use it if they work in
/// more than one mode.
/// </summary>
public abstract partial class BaseGame
{
    public Func<bool>? IsHaveGardenAlert;
    public Func<int>? GetQuestIndex;

    /// <summary>The part of the save that all modes share.</summary>
    protected MetaSaveGame metaSaveGame = new();

    public abstract UnitsManager? GetUnitsManager();

    public abstract long GetUnitIdByTemplateId(string unitTemplateId);

    public abstract Unit? GetUnit(long unitInstanceId);

    public abstract IdleNum GetResourceCount(SpecType specType);

    public abstract ItemBoxManager? GetItemBoxManager(string itemBoxId);

    public abstract int GetItemBoxCapacity(string itemBoxId);

    public abstract float GetMoveSpeed(Unit unit);

    /// <summary>The random number generator of this mode, whose state is saved.</summary>
    public virtual RandomUtil.Generator rng => metaSaveGame.rng;

    public PlayerStatsManager playerStatsManager => metaSaveGame.playerStatsManager;

    public virtual AvatarManager avatarManager => metaSaveGame.avatarManager;

    public GearManager gearManager => metaSaveGame.gearManager;

    public OutfitManager outfitManager => metaSaveGame.outfitManager;

    public StoreManager storeManager => metaSaveGame.storeManager;

    public LootboxManager lootboxManager => metaSaveGame.lootboxManager;

    public AdsManager adsManager => metaSaveGame.adsManager;

    public PerksManager metaPerksManager => metaSaveGame.perksManager;

    public HouseManager houseManager => metaSaveGame.hosueManager;

    public DailyDecorShopManager dailyDecorShopManager => metaSaveGame.dailyDecorShopManager;

    public FestivalManager festivalManager => metaSaveGame.festivalManager;

    public MailboxManager mailboxManager => metaSaveGame.mailboxManager;

    public LiveEventManager liveEventManager => metaSaveGame.liveEventManager;

    public MergeEventManager mergeEventManager => metaSaveGame.mergeEventManager;

    public PetEventManager petEventManager => metaSaveGame.petEventManager;

    public PetManager petManager => metaSaveGame.petManager;

    public StoryManager storyManager => metaSaveGame.storyManager;

    public DailyStreakManager dailyStreakManager => metaSaveGame.dailyStreakManager;

    public GuideManager guideManager => metaSaveGame.guideManager;

    public SettingsManager settingsManager => metaSaveGame.settingsManager;

    public BattlePassManager battlePassManager => metaSaveGame.battlePassManager;

    public ResourceManager metaResourceManager => metaSaveGame.resourceManager;

    public ResourceManager festivalResourceManager => festivalManager.resourceManager;

    /// <summary>
    /// The manager of the resources that aren't shared with other modes, such as a garden's gold. A mode without such resources returns the
    /// shared manager.
    /// </summary>
    protected virtual ResourceManager OwnPurse => metaResourceManager;

    public virtual int GetHouseDecorUnlockHearts(string houseDecorId) => Rule().Ask(0, this, houseDecorId);

    public long GetNextDailyPurchaseResetAt() => Rule().Ask(0L, this);

    /// <summary>
    /// Adds to the amount of a resource and raises ModelEventResourceUpdated. Amounts never fall below zero. Small ones, up to 1000, are
    /// rounded down to whole numbers; in larger ones, a fraction doesn't matter.
    /// </summary>
    public void ChangeResource(SpecType kind, IdleNum delta, AnalyticsSource source, string context, TemplateObject[]? from = null)
    {
        if (delta.isZero)
            return;
        ResourceManager purse = PurseOf(kind);
        IdleNum old = purse.Get(kind);
        purse.Modify(kind, delta);
        purse.resources[kind] = IdleNumUtil.RoundBelow1K(purse.resources[kind]);
        ModelEventResourceUpdated.Invoke(
            EventDataPool.instance.GetModelEventResourceUpdatedData(kind, old, purse.Get(kind), delta, from!, source, context));
    }

    protected ResourceManager PurseOf(SpecType kind) => kind switch
    {
        > SpecType.SHARED_RESOURCE_START and < SpecType.SHARED_RESOURCE_END => metaResourceManager,
        > SpecType.FESTIVAL_RESOURCE_START and < SpecType.FESTIVAL_RESOURCE_END => festivalResourceManager,
        > SpecType.MERGE_CURRENCY_START and < SpecType.MERGE_CURRENCY_END => mergeEventManager.resourceManager,
        _ => OwnPurse,
    };

    /// <summary>Adds to a whole-number statistic and raises ModelEventPlayerStatUpdated.</summary>
    public void ModifyPlayerStatInt(PlayerStat stat, int delta) =>
        SetPlayerStat(stat, unchecked(playerStatsManager.GetPlayerStat(stat, 0) + delta));

    public void SetPlayerStat<T>(PlayerStat stat, T newValue) where T : struct
    {
        T old = playerStatsManager.GetPlayerStat<T>(stat);
        playerStatsManager.SetPlayerStat(stat, newValue);
        if (!ModelEventPlayerStatUpdated.IsEmpty)
            ModelEventPlayerStatUpdated.Invoke(EventDataPool.instance.GetModelEventPlayerStatUpdatedData(stat, old, newValue));
    }

    public void SetHeartLvl(int newHeartLvl)
    {
        int old = playerStatsManager.GetPlayerStat(PlayerStat.HeartLvl, 0);
        SetPlayerStat(PlayerStat.HeartLvl, newHeartLvl);
        if (!ModelEventHeartLvlUp.IsEmpty)
            ModelEventHeartLvlUp.Invoke(EventDataPool.instance.GetModelEventHeartLvlUpData(old, newHeartLvl));
    }

    public IdleNum GetHeartLvlPerkValue(SpecType specType) => GardenGame.GetHeartLvlPerkValue(playerStatsManager, specType);

    private static HookRef Rule([System.Runtime.CompilerServices.CallerMemberName] string method = "") => Hook.For<BaseGame>(method);
}
