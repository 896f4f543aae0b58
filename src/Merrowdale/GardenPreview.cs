using Lantern;
using Merrowdale.Modes;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;

namespace Merrowdale;

/// <summary>Runs the garden alone, without start-up, saves or the other modes.</summary>
internal sealed class GardenPreview : Component
{
    private GardenGameAI? ai;

    internal static void Open(float minutesPlayed)
    {
        GameContent.OpenRules(Assets.Folder);
        PlayerData player = minutesPlayed > 0 ? SimulateMode.Play(minutesPlayed) : new PlayerData();
        GardenGameView view = GameObject.Instantiate(Templates.Load<GardenGameView>("garden/game")!);
        view.GameObject.AddComponent<GardenPreview>().Begin(view, player);
    }

    private void Begin(GardenGameView view, PlayerData player)
    {
        GardenGameAI.PreInitialization(player);
        var game = new GardenGame();
        ai = new GardenGameAI(game, view);
        game.ModelEventUnitEntered.Subscribe(view.OnModelEventGeneric);
        game.ModelEventUnitExited.Subscribe(view.OnModelEventGeneric);
        game.ModelEventUnitStateChanged.Subscribe(view.OnModelEventGeneric);
        game.ModelEventUnitMoveStateChanged.Subscribe(view.OnModelEventGeneric);
        game.ModelEventItemDropped.Subscribe(view.OnModelEventGeneric);
        game.ModelEventItemRemoved.Subscribe(view.OnModelEventGeneric);
        game.ModelEventUnitMoved.Subscribe(view.OnModelEventUnitMoved);
        view.ViewEventFloorUnlockRequested += ai.OnViewEventAIHandler;
        view.ViewEventFloorLevelUpRequested += ai.OnViewEventAIHandler;
        view.ViewEventItemPressed += ai.OnViewEventAIHandler;
        view.ViewEventItemBoxClaim += ai.OnViewEventAIHandler;
        view.ViewEventUnitClicked += ai.OnViewEventAIHandler;
        game.Initialize(player.gardenSave!, player.metaSave);
        view.Initialize(game);
        ai.Initialize();
        game.PostInitialize();
        view.PostInitialize();
    }

    protected override void EachFrame()
    {
        ai!.OnUpdate(Clock.Delta);
        EventDataPool.instance.OnUpdate();
    }
}
