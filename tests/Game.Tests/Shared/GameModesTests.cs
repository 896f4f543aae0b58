/*
 * Tests how GameModes joins garden, yard and houses: loading and updating them, passing resource
 * events between them, answering questions from one mode with data of another, and choosing the
 * view that is shown. Load must come before the modes are used, and PostInitialize before updates.
 * The base class supplies the player whose saves are loaded, and several tests read Calls.Log, a
 * shared record of calls that they clear just before the step they measure.
 */
using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Logic;

public class GameModesTests : GardenFixture
{
    private readonly GameModes modes;

    /// <summary>
    /// C# runs field initializers before the base constructor, so the modes are created here, once
    /// GardenFixture has finished its setup.
    /// </summary>
    public GameModesTests() => modes = new GameModes();

    [Fact]
    public void All_modes_load_and_run_without_a_window()
    {
        modes.Load(player);
        modes.PostInitialize();
        for (int i = 0; i < 4; i++)
            modes.OnUpdate(0.05f);
        Assert.Equal(("G1", "Y", 4, 4, 4),
            (modes.gardenGame.gardenTemplateId, modes.yardGame.yardTemplateId, modes.gardenGameAI.updateFrames,
                modes.yardGameAI.updateFrames, modes.houseGameAI.updateFrames));
    }

    [Fact]
    public void After_player_data_was_loaded_again_each_feature_runs_its_first_update_again()
    {
        for (int load = 1; load <= 2; load++)
        {
            modes.Load(player);
            modes.PostInitialize();
            // Clearing after PostInitialize leaves only the calls made by the updates. Each
            // feature must then log its first update once in four, on the second load as well as
            // the first.
            Calls.Log.Clear();
            for (int i = 0; i < 4; i++)
                modes.OnUpdate(0.15f);
            Assert.Equal(["house first", "floor first", "bear first"],
                Calls.Log.Where(static c => c.EndsWith("first", StringComparison.Ordinal)));
        }
    }

    [Fact]
    public void A_resource_event_of_one_game_mode_reaches_every_other_mode_once()
    {
        modes.Load(player);
        // The second load is deliberate: if it left the subscriptions of the first in place, each
        // event below would be heard twice.
        modes.Load(player);
        var heard = new List<string>();
        modes.gardenGame.ModelEventResourceUpdated.Subscribe(d => heard.Add("garden " + d.src));
        modes.yardGame.ModelEventResourceUpdated.Subscribe(d => heard.Add("yard " + d.src));
        modes.houseGame.ModelEventResourceUpdated.Subscribe(d => heard.Add("house " + d.src));

        modes.gardenGame.ModifyResourceCount(SpecType.Gems, 5, AnalyticsSource.Unknown);
        // The other modes hear the event before the subscribers of the mode it came from, and src
        // names that mode for all of them.
        Assert.Equal(["yard Garden", "house Garden", "garden Garden"], heard);
        heard.Clear();
        // Handing the event straight to the yard's handler has the same effect as a change in the
        // yard: it is passed on with Yard as its source.
        modes.yardGame.OnModelEventResourceUpdated(
            EventDataPool.instance.GetModelEventResourceUpdatedData(SpecType.Honey, 0, 1, 1, null!, AnalyticsSource.Unknown, ""));
        Assert.Equal(["garden Yard", "house Yard", "yard Yard"], heard);
    }

    [Fact]
    public void Each_mode_can_ask_the_others_for_gardeners_quests_and_resources()
    {
        modes.Load(player);
        // These values change after Load, so the answers below must be read from the live state
        // and not from a copy made while loading.
        modes.gardenGame.floorManager.GetFloor("F1")!.staffId = "Maple";
        modes.gardenGame.questManager.questsCompleted = 3;
        var gardeners = new List<string>();
        modes.yardGame.GetEligibleGardeners!(gardeners);
        Assert.Equal(["Maple"], gardeners);
        Assert.Equal((3, 34.0), (modes.houseGame.GetQuestIndex!(), modes.houseGame.GetResourceCount(SpecType.Gold).Standard()));

        int told = 0;
        modes.houseGame.ModelEventGuideCompleted.Subscribe(_ => told++);
        player.metaSave.guideManager.SetGuideCompleted("first");
        // Completing a guide that is already complete raises no second event.
        player.metaSave.guideManager.SetGuideCompleted("first");
        Assert.Equal(1, told);
        // Locks are counted: two were taken and the yard releases one, so one remains. Guide and
        // yard work on the same count.
        modes.guideAI.IncGuideLock("a");
        modes.guideAI.IncGuideLock("a");
        modes.yardGame.DecGuideLock!("a");
        Assert.True(modes.yardGame.IsHaveGuideLock!());
    }

    [Fact]
    public void A_heart_level_can_be_requested_in_garden_yard_and_houses()
    {
        GardenGameView garden = new GameObject("Garden").AddComponent<GardenGameView>();
        YardGameView yard = new GameObject("Yard").AddComponent<YardGameView>();
        HouseGameView house = new GameObject("House").AddComponent<HouseGameView>();
        modes.Load(player);
        modes.Answer(garden, yard, house);
        foreach (BaseGameView view in new BaseGameView[] { garden, yard, house })
        {
            // Cleared for each view, so that the check counts only this view's request. Whichever
            // view asks, the yard handles it, exactly once.
            Calls.Log.Clear();
            view.ViewEventHeartLvlUpRequested!(EventDataPool.instance.GetViewEventHeartLvlUpRequestedData());
            Assert.Single(Calls.Log, static c => c == "yard request ViewEventHeartLvlUpRequestedData");
        }
    }

    [Fact]
    public void Only_one_mode_is_shown_and_the_others_receive_its_resource_events()
    {
        var garden = new GameObject("Garden").AddComponent<GardenGameView>();
        var yard = new GameObject("Yard").AddComponent<YardGameView>();
        var seen = new GameModes(garden, yard);
        seen.Load(player);
        seen.Show(GameViewState.GardenGame);
        Assert.Equal((garden, true, false), (seen.ShownView, garden.IsViewDisplayed, yard.IsViewDisplayed));
        seen.Show(GameViewState.YardGame);
        Assert.Same(seen.yardGame, seen.ShownGame);

        // The greenhouse is a garden game of its own, built on the same saves as the player's
        // garden.
        var greenhouse = new CoreGame();
        greenhouse.Initialize(player.gardenSave!, player.metaSave);
        var place = new GameObject("Greenhouse").AddComponent<CoreGameView>();
        place.Initialize(greenhouse);
        seen.Visit(place);
        Assert.Equal((place, greenhouse, true, false), (seen.ShownView, seen.ShownGame, place.IsViewDisplayed, yard.IsViewDisplayed));

        // While a panel covers the greenhouse, greenhouse and garden still receive each other's events, once each.
        place.ViewEventViewDisplayChangeRequested!(EventDataPool.instance.GetViewEventViewDisplayChangeRequestedData("panel", false));
        Assert.False(place.IsViewDisplayed);
        var heard = new List<string>();
        seen.gardenGame.ModelEventResourceUpdated.Subscribe(d => heard.Add("garden " + d.src));
        greenhouse.ModelEventResourceUpdated.Subscribe(d => heard.Add("greenhouse " + d.src));
        greenhouse.ChangeResource(SpecType.Gems, 5, AnalyticsSource.Unknown, "");
        seen.gardenGame.ChangeResource(SpecType.Gems, 5, AnalyticsSource.Unknown, "");
        // Greenhouse events carry the source Visited and garden events Garden. Hiding the view
        // does not cut the link between the two games.
        Assert.Equal(["garden Visited", "greenhouse Visited", "greenhouse Garden", "garden Garden"], heard);

        // Leaving returns to the yard, the view shown before the visit. The greenhouse object is
        // checked only after a frame has run, so that its removal can take effect.
        seen.Leave();
        FrameLoop.Run(0.05f);
        Assert.Equal((yard, false), (seen.ShownView, place.IsAlive()));
        heard.Clear();
        // The greenhouse still has its subscriber, so its absence from the list shows that the
        // garden no longer passes events to it.
        seen.gardenGame.ChangeResource(SpecType.Gems, 5, AnalyticsSource.Unknown, "");
        Assert.Equal(["garden Garden"], heard);
    }
}
