using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Runs the garden: updates its features and units each frame, and calls the rules' slower tick ten times a second. This class sets the
/// order of updates; the rules contain the logic.
/// </summary>
public partial class GardenGameAI : BaseGameAI
{
    public const string PRESTIGE_MOVE_LOCK = "PRESTIGE-MOVE", PRESTIGE_RENOVATE_LOCK = "PRESTIGE-RENOVATE", EVENT_LOCK = "EVENT-GARDEN";

    private const string INITIAL_LOAD_LOCK = "GardenGameAI-InitialLoad";

    public readonly GardenLogicContext context;
    public readonly AIDispatchBase aiDispatchCore;
    public readonly BuffManagerBase buffManager;
    public readonly AISubController[] aiSubControllers;
    public int updateFrames;

    /// <summary>Moves a unit from the garden to the yard.</summary>
    public Action<Unit>? TransferToYard;

    /// <summary>Unlocks a piece of furniture in the houses' catalogue.</summary>
    public Action<string>? UnlockHouseDecorCatalog;

    private readonly CountedLocks pauseLocks = new();
    private readonly List<long> unitsOfFloor = [];
    private readonly FaultFence fence = new();
    private Ticker tick10FPS = Ticker.TenFPS;
    private bool isInit, isFirst10FPSUpdated;

    public GardenGameAI(GardenGame gardenGame, GardenGameView? gardenGameView)
    {
        context = new GardenLogicContext(gardenGame, gardenGameView, this);
        aiDispatchCore = HotfixSubManager.New<AIDispatchBase>("Tolvane.Merrowdale.AI.AIDispatchCoreGarden");
        buffManager = HotfixSubManager.New<BuffManagerBase>("Tolvane.Merrowdale.Buff.BuffManager");
        aiSubControllers = GetInitialAISubControllers();
    }

    /// <summary>Whether the garden is paused, because at least one pause lock is held. Units don't move while it is paused.</summary>
    public bool IsPauseLocked => pauseLocks.IsHeld;

    public void IncPauseLock(string id) => pauseLocks.Inc(id);

    public void DecPauseLock(string id) => pauseLocks.Dec(id);

    public override AIDispatchBase GetAiDispatchCore() => aiDispatchCore;

    protected virtual AISubController[] GetInitialAISubControllers() =>
    [
        new FloorAISubController(),
        new BearAISubController(),
        new AvatarGardenAISubController(),
        new InvestorGardenAISubController(),
        new StoryBeatAISubController(),
        new AFKGardenAISubController(),
        new QuestAISubController(),
        new PrestigeGardenAISubController(),
        new HeartLvlAISubController(),
        new GearGardenAISubController(),
        new OutfitGardenAISubController(),
        new LootboxGardenAISubController(),
        new TolStoreGardenAISubController(),
        new BattlePassGardenAISubController(),
        new RaceGardenAISubController(),
        new PetEventGardenAISubController(),
        new PetGardenAISubController(),
        new SkipItPassGardenAISubController(),
        new ForcedInterstitialGardenAISubController(),
        new DecorSeriesOfferGardenAISubController(),
        new DailyDecorShopGardenAISubController(),
        new MailboxGardenAISubController(),
        new PromoCodeGardenAISubController(),
        new DeepLinkGardenGameAISubController(),
        new DailyStreakGardenAISubController(),
        new SettingsAISubController(),
    ];

    /// <summary>Returns the controller whose class is exactly <typeparamref name="T"/>, not derived from it.</summary>
    public T? GetAISubController<T>() where T : AISubController
    {
        foreach (AISubController feature in aiSubControllers)
            if (feature.GetType() == typeof(T))
                return (T)feature;
        return null;
    }

    public void Initialize()
    {
        foreach (AISubController feature in aiSubControllers)
            feature.Initialize(context);
        this.Hook().Call(context);
        (isInit, isFirst10FPSUpdated) = (true, false);
    }

    /// <summary>
    /// Updates the garden for one frame. Loading takes three frames: the first shows the loading screen, the second calls the rules' slow
    /// tick, and the third updates everything and hides the screen.
    /// </summary>
    public void OnUpdate(float deltaTime)
    {
        if (MetaManager.isAppQuitting)
            return;
        if (updateFrames == 0)
            BeginLoading(INITIAL_LOAD_LOCK);
        else
            Tick(deltaTime);
        if (updateFrames == 2)
            EndLoading();
        updateFrames++;
    }

    public void OnApplicationPause()
    {
        if (!isInit)
            return;
        foreach (AISubController feature in aiSubControllers)
            feature.OnApplicationPause();
    }

    public void OnApplicationResume()
    {
        if (!isInit)
            return;
        foreach (AISubController feature in aiSubControllers)
            feature.OnApplicationResume();
    }

    private void Tick(float deltaTime)
    {
        if (isFirst10FPSUpdated)
            UpdateFrame(deltaTime);
        if (!tick10FPS.Advance(deltaTime, out float elapsed))
            return;
        fence.Run("OnUpdate10FPS", context, elapsed, static (c, dt) => Hook.For<GardenGameAI>("OnUpdate10FPS").Call(c, dt));
        isFirst10FPSUpdated = true;
    }

    private void UpdateFrame(float deltaTime)
    {
        foreach (AISubController feature in aiSubControllers)
            fence.Run(feature, feature, deltaTime, static (f, dt) => f.OnUpdate(dt));
        if (!IsPauseLocked)
            UpdateUnits(deltaTime);
        fence.Run("OnUpdate", context, deltaTime, static (c, dt) => Hook.For<GardenGameAI>("OnUpdate").Call(c, dt));
    }

    /// <summary>Updates the units of all floors. Copies the unit IDs of each floor first, since units may leave it meanwhile.</summary>
    private void UpdateUnits(float deltaTime)
    {
        foreach (Floor floor in context.Game.floorManager.floors.Values)
        {
            unitsOfFloor.Clear();
            foreach (long id in floor.unitsManager.units.Keys)
                unitsOfFloor.Add(id);
            foreach (long id in unitsOfFloor)
                if (context.game.GetUnit(id) is { } unit)
                    fence.Run(unit, context, deltaTime);
        }
    }

    private static void EndLoading()
    {
        if (TolSceneManager.instance is not { } scenes)
            return;
        scenes.LoadingEnd(INITIAL_LOAD_LOCK);
        foreach (string moved in (ReadOnlySpan<string>)[PRESTIGE_MOVE_LOCK, PRESTIGE_RENOVATE_LOCK, EVENT_LOCK])
            if (scenes.HasLock(moved))
                scenes.LoadingEnd(moved);
    }
}
