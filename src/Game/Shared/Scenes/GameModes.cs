using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Core;

/// <summary>
/// The garden, the yard and the houses with their controllers and the guide, connected to one another. It works without a scene or views,
/// so that a simulation can run it faster than real time.
/// </summary>
public sealed partial class GameModes
{
    private readonly FaultFence fence = new();

    public readonly YardGame yardGame = new();
    public readonly YardGameAI yardGameAI;
    public GardenGame gardenGame;
    public GardenGameAI gardenGameAI;
    public HouseGame houseGame = new();
    public readonly HouseGameAI houseGameAI;
    public readonly GuideAI guideAI;

    /// <summary>Whether all modes have loaded the player's data and initialized their views.</summary>
    public bool isLoadComplete { get; private set; }

    /// <summary>
    /// Creates and connects the modes. With <paramref name="isEventGarden"/>, the garden of an event replaces the player's own, whose save
    /// stays as it is.
    /// </summary>
    public GameModes(GardenGameView? gardenView = null, YardGameView? yardView = null, HouseGameView? houseView = null,
        bool isEventGarden = false)
    {
        // Reset this static state, so that an earlier game in the same process doesn't affect this one.
        UnitsManager.lastUUID = 0;
        EventDataPool.instance.Clear();
        yardGameAI = new YardGameAI(yardGame, yardView);
        houseGameAI = new HouseGameAI(houseGame, houseView);
        if (isEventGarden)
        {
            var eventGarden = new LTEGardenGame();
            (gardenGame, gardenGameAI) = (eventGarden, new LTEGardenGameAI(eventGarden, gardenView));
            guideAI = new LTEGuideAI(gardenGameAI.context);
        }
        else
        {
            gardenGame = new GardenGame();
            gardenGameAI = new GardenGameAI(gardenGame, gardenView);
            guideAI = new GuideAI(gardenGameAI.context, yardGameAI.context, houseGameAI.context);
        }

        // Connect models, controllers and views once, since they have the same lifetime. The order matters: an event reaches the view of
        // its mode first, then the other modes, and last the rules, which may cause further changes.
        if (gardenView != null)
            WireView(gardenView);
        if (yardView != null)
            WireView(yardView);
        if (houseView != null)
            WireView(houseView);
        foreach (BaseGameView view in Views)
            SubscribeTo(view);
        ShareEvents();
        WireGarden();
        WireYard();
        WireHouses();
        BindModes();
        Answer(gardenView, yardView, houseView);
    }

    /// <summary>Repairs the player's saves and loads them into the models. Each view is initialized after its model.</summary>
    public void Load(PlayerData playerData)
    {
        isLoadComplete = false;
        gardenGameAI.updateFrames = yardGameAI.updateFrames = houseGameAI.updateFrames = 0;
        ContinueEvents(playerData.metaSave);
        YardGameAI.PreInitialization(playerData);
        gardenGame.Initialize(PrepareGarden(playerData), playerData.metaSave);
        gardenGameAI.context.View?.Initialize(gardenGame);
        gardenGameAI.Initialize();
        yardGame.Initialize(playerData.yardSave!, playerData.metaSave);
        yardGameAI.context.View?.Initialize(yardGame);
        yardGameAI.Initialize();
        houseGame.Initialize(playerData.metaSave);
        houseGameAI.context.View?.Initialize(houseGame);
        houseGameAI.Initialize();
        ListenToGuide(playerData.metaSave.guideManager);
    }

    public void PostInitialize()
    {
        gardenGame.PostInitialize();
        yardGame.PostInitialize();
        houseGame.PostInitialize();
        gardenGameAI.context.View?.PostInitialize();
        yardGameAI.context.View?.PostInitialize();
        houseGameAI.context.View?.PostInitialize();
        isLoadComplete = true;
    }

    /// <summary>Updates all modes for one frame. An exception in one doesn't stop the others.</summary>
    public void OnUpdate(float deltaTime)
    {
        fence.Run(gardenGameAI, gardenGameAI, deltaTime, static (ai, dt) => ai.OnUpdate(dt));
        fence.Run(yardGameAI, yardGameAI, deltaTime, static (ai, dt) => ai.OnUpdate(dt));
        fence.Run(houseGameAI, houseGameAI, deltaTime, static (ai, dt) => ai.OnUpdate(dt));
        fence.Run(guideAI, guideAI, deltaTime, static (ai, dt) => ai.OnUpdate(dt));
        EventDataPool.instance.OnUpdate(deltaTime);
    }

    /// <summary>
    /// Keeps the events that the player takes part in running until their end, even if a newer calendar has others. Called before any rule
    /// asks for the running events.
    /// </summary>
    private static void ContinueEvents(MetaSaveGame save)
    {
        LoadedData.Find<LiveEventDefModel>()?.Continue(LiveEventDef.GetById(save.liveEventManager.eventId));
        LoadedData.Find<BattlePassDefModel>()?.Continue(BattlePassDef.GetById(save.battlePassManager.battlePassId));
        LoadedData.Find<FestivalDefModel>()?.Continue(FestivalDef.GetById(save.festivalManager.eventId));
        LoadedData.Find<MergeEventDefModel>()?.Continue(MergeEventDef.GetById(save.mergeEventManager.eventId));
        LoadedData.Find<PetEventDefModel>()?.Continue(PetEventDef.GetById(save.petEventManager.eventId));
        LoadedData.Find<HouseChallengeEventDefModel>()?.Continue(
            HouseChallengeEventDef.GetEventDef(save.hosueManager.challengeEventId, save.hosueManager.challengeHouseDefId));
    }

    private GardenSaveGame PrepareGarden(PlayerData playerData)
    {
        if (gardenGame is LTEGardenGame)
        {
            LTEGardenGameAI.PreInitialization(playerData);
            return playerData.eventSave ?? throw new InvalidOperationException("No event with a garden is running");
        }
        GardenGameAI.PreInitialization(playerData);
        return playerData.gardenSave!;
    }
}
