using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Core;

/// <summary>
/// Garden, yard and houses with their controllers and the guide, wired to one another. It needs no scene: without views a
/// machine can play it as fast as it likes.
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

    /// <summary>All modes know their player and have told their views.</summary>
    public bool isLoadComplete { get; private set; }

    /// <summary>With an event's garden in the garden's place, the one at home rests and its save is not touched.</summary>
    public GameModes(GardenGameView? gardenView = null, YardGameView? yardView = null, HouseGameView? houseView = null,
        bool isEventGarden = false)
    {
        // No game depends on how many there were before it.
        UnitsManager.lastUUID = ItemsManager.lastUUID = 0;
        EventDataPool.instance.Forget();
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

        // Models, controllers and views live as long as one another, so that this is done once. Of a change the mode's view hears
        // first, then the other modes, and last the rules, which may change more.
        if (gardenView != null)
            WireView(gardenView);
        if (yardView != null)
            WireView(yardView);
        if (houseView != null)
            WireView(houseView);
        foreach (BaseGameView view in Views)
            Follow(view);
        ShareEvents();
        WireGarden();
        WireYard();
        WireHouses();
        BindModes();
        Answer(gardenView, yardView, houseView);
    }

    /// <summary>Mends the player's saves and gives them to the models; the views come after each of theirs.</summary>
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

    /// <summary>One frame of everything; what fails in one mode does not keep the others from theirs.</summary>
    public void OnUpdate(float deltaTime)
    {
        fence.Run(gardenGameAI, gardenGameAI, deltaTime, static (ai, dt) => ai.OnUpdate(dt));
        fence.Run(yardGameAI, yardGameAI, deltaTime, static (ai, dt) => ai.OnUpdate(dt));
        fence.Run(houseGameAI, houseGameAI, deltaTime, static (ai, dt) => ai.OnUpdate(dt));
        fence.Run(guideAI, guideAI, deltaTime, static (ai, dt) => ai.OnUpdate(dt));
        EventDataPool.instance.OnUpdate(deltaTime);
    }

    /// <summary>The calendars are told before any rule asks them what is on.</summary>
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
