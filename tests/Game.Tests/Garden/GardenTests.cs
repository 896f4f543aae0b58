/*
 * Plays through the life of a garden with logging rules: starting, saving, moving on, shelving,
 * resources, events, updates and gear. Most tests open a garden through the fixture, act on the
 * game or the player's save, and then compare the save, the raised events or Calls.Log. A call of
 * PreInitialization stands for a new start of the program, and it is where a garden is continued,
 * changed or brought back. The test for houses builds its own game and AI instead.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Logic;

public class GardenTests : GardenFixture
{
    [Fact]
    public void A_new_garden_starts_with_its_first_floors_price_and_a_saved_one_goes_on()
    {
        (GardenGame game, _) = OpenGarden();
        Assert.Equal(("G1", 34.0), (game.gardenTemplateId, game.GetResourceCount(SpecType.Gold).Standard()));
        // The lounge is open from the beginning at level 0, while a crop floor starts at -1, below
        // its first level.
        Assert.Equal((0, -1), (game.floorManager.GetFloor("L")!.lvl, game.floorManager.GetFloor("F1")!.lvl));
        game.floorManager.GetFloor("F2")!.lvl = 7;

        PlayerData saved = Reload(player);
        GardenGameAI.PreInitialization(saved);
        Assert.Equal(7, saved.gardenSave!.floorManager.GetFloor("F2")!.lvl);
        // The upgrade is followed by PreInitialization before the test looks for the next garden,
        // as on the next start.
        GardenGameAI.UpgradeFromCurGarden(saved.metaSave, saved.gardenSave);
        GardenGameAI.PreInitialization(saved);
        Assert.Equal("G2", saved.gardenSave.gardenTemplateId);
        GardenGameAI.UpgradeFromCurGarden(saved.metaSave, saved.gardenSave);
        GardenGameAI.PreInitialization(saved);
        // G2 is the last garden of the only chapter, so the chapter starts over with G1, now at
        // gardenLvl 1.
        Assert.Equal(("G1", 1), (saved.gardenSave.gardenTemplateId, saved.gardenSave.gardenLvl));
    }

    [Fact]
    public void Events_of_a_floor_are_forwarded_only_to_the_current_garden()
    {
        List<string> told = [];
        (GardenGame earlier, _) = OpenGarden();
        earlier.ModelEventStaffCountChanged.Subscribe(_ => told.Add("earlier"));
        Floor floor = earlier.floorManager.GetFloor("F1")!;
        // Subscribes to the floor itself, not through a garden, so opening another garden must
        // leave this subscription alone.
        floor.ModelEventStaffCountChanged.Subscribe(_ => told.Add("somebody else"));
        (GardenGame played, _) = OpenGarden();
        played.ModelEventStaffCountChanged.Subscribe(_ => told.Add("played"));
        floor.ModelEventStaffCountChanged.Invoke(EventDataPool.instance.GetModelEventStaffCountChangedData("F1"));
        // Both gardens use the same player and so the same floor. Opening the second one ends the
        // forwarding to the first, or "earlier" would be told too. The direct subscriber comes
        // first because it subscribed before the second garden was opened.
        Assert.Equal(["somebody else", "played"], told);
    }

    [Fact]
    public void A_garden_whose_template_is_missing_is_shelved_until_the_template_is_back()
    {
        OpenGarden();
        player.gardenSave!.floorManager.GetFloor("F1")!.lvl = 20;
        // This definition replaces the earlier one, so G1 is unknown from here on although the
        // save still refers to it.
        Define<GardenTemplateModel>("""[{"templateId":"G2","cropFloorDefs":[{"defId":"F1"}]}]""");
        GardenGameAI.PreInitialization(player);
        Assert.Equal("G2", player.gardenSave.gardenTemplateId);

        Define<GardenTemplateModel>(
            """[{"templateId":"G1","cropFloorDefs":[{"defId":"F1"}]},{"templateId":"G2","cropFloorDefs":[{"defId":"F1"}]}]""");
        GardenGameAI.PreInitialization(player);
        Assert.Equal(("G1", 20), (player.gardenSave.gardenTemplateId, player.gardenSave.floorManager.GetFloor("F1")!.lvl));
        // G2 was started only because the template of G1 was missing. Its save is put aside until the player has finished G1.
        Assert.Equal("G2", player.shelvedGardenSave!.gardenTemplateId);
        // Now both templates exist and G2 lies on the shelf. Another start must not swap the two
        // gardens again.
        GardenGameAI.PreInitialization(player);
        Assert.Equal("G1", player.gardenSave.gardenTemplateId);
    }

    [Fact]
    public void A_shelved_garden_does_not_return_once_the_player_has_gone_on_to_the_next()
    {
        OpenGarden();
        player.shelvedGardenSave = new GardenSaveGame { gardenTemplateId = "G1", status = 0 };
        GardenGameAI.UpgradeFromCurGarden(player.metaSave, player.gardenSave);
        // The second start matters too: a shelved save that was merely passed over once could
        // still come back then.
        for (int start = 0; start < 2; start++)
        {
            GardenGameAI.PreInitialization(player);
            Assert.Equal("G2", player.gardenSave!.gardenTemplateId);
        }
    }

    /// <summary>
    /// Each resource is stored in one part of the save. When the player leaves a garden, only the resources in the garden's part are lost.
    /// </summary>
    [Theory]
    [InlineData(SpecType.Gems, "meta")]
    [InlineData((SpecType)150, "meta")]
    [InlineData(SpecType.FestSummer, "festival")]
    [InlineData(SpecType.MergeCoinMagicSchool, "merge")]
    [InlineData(SpecType.Gold, "garden")]
    [InlineData(SpecType.FESTIVAL_RESOURCE_START, "garden")]
    public void Each_resource_is_stored_in_its_part_of_the_save_and_never_negative(SpecType kind, string place)
    {
        (GardenGame game, _) = OpenGarden();
        // FESTIVAL_RESOURCE_START falls to the garden like Gold, so the marker itself doesn't
        // count as a festival resource.
        ResourceManager store = place switch
        {
            "meta" => player.metaSave.resourceManager,
            "festival" => player.metaSave.festivalManager.resourceManager,
            "merge" => player.metaSave.mergeEventManager.resourceManager,
            _ => player.gardenSave!.resourceManager,
        };
        // Written straight into the expected part, without an event. If the game used another
        // part, the first change would not start from 3.
        store.resources[kind] = 3;
        var changes = new List<(double, double, double)>();
        game.ModelEventResourceUpdated.Subscribe(d =>
            changes.Add((d.oldValue.Standard(), d.newValue.Standard(), d.originalDelta.Standard())));
        game.ModifyResourceCount(kind, 5.7, AnalyticsSource.Unknown);
        game.ModifyResourceCount(kind, 0, AnalyticsSource.Unknown);
        game.ModifyResourceCount(kind, -10, AnalyticsSource.Unknown);
        // 3 + 5.7 is 8.7, and the fraction is dropped. The change by 0 raises no event. 8 - 10
        // stops at 0, but originalDelta still reports the full -10.
        Assert.Equal([(3, 8, 5.7), (8, 0, -10)], changes);
        Assert.True(store.Get(kind).isZero);
    }

    [Fact]
    public void One_broken_rule_stops_neither_the_garden_nor_its_loading()
    {
        Calls.Failing.UnionWith(["floor first", "garden tick"]);
        (_, GardenGameAI ai) = OpenGarden();
        for (int i = 0; i < 5; i++)
            ai.OnUpdate(0.01f);
        Assert.Equal(5, ai.updateFrames);
        // A failing rule is logged before it throws. "floor first" appears once for each of the
        // floors L, F1 and F2, so one failure doesn't keep the next floor from its turn. Five
        // frames bring three garden updates, so that rule doesn't run in every frame.
        Assert.Equal((3, 1, 3),
            (Calls.Log.Count(c => c == "floor first"), Calls.Log.Count(c => c == "bear first"),
                Calls.Log.Count(c => c == "garden update")));
    }

    [Fact]
    public void An_event_subscriber_that_throws_does_not_affect_the_other_subscribers()
    {
        (GardenGame game, _) = OpenGarden();
        int heard = 0;
        // Subscribed first, so the exception comes before the counting subscriber has its turn. It
        // must not reach the caller of ModifyResourceCount either.
        game.ModelEventResourceUpdated.Subscribe(static _ => throw new InvalidOperationException());
        game.ModelEventResourceUpdated.Subscribe(_ => heard++);
        game.ModifyResourceCount(SpecType.Gems, 1, AnalyticsSource.Unknown);
        Assert.Equal((1, 1.0), (heard, game.GetResourceCount(SpecType.Gems).Standard()));
    }

    [Fact]
    public void Houses_run_their_first_update_once_and_tick_from_the_third_frame_on()
    {
        Calls.Failing.Add("house first");
        var ai = new HouseGameAI(new HouseGame(), null);
        ai.Initialize();
        for (int i = 0; i < 4; i++)
            ai.OnUpdate(0.01f);
        // The first update throws and is still not tried again. No garden is opened here, so the
        // log holds nothing but the calls for houses.
        Assert.Equal(["house first", "house update", "house tick", "house update"], Calls.Log);
        Assert.IsType<MergeHouseAISubController>(ai.GetAISubController<MergeHouseAISubController>());
        Assert.Null(ai.GetAISubController<HouseAISubController>());
    }

    [Fact]
    public void Gear_can_only_be_equipped_in_its_own_slot()
    {
        Define<GearTemplateModel>("""[{"templateId":"Cap","slot":"Head"},{"templateId":"Cart","slot":"Transport"}]""");
        (GardenGame game, _) = OpenGarden();
        (game.avatarManager.you, game.avatarManager.partner) = (new Avatar(), new Avatar());
        var news = new List<string>();
        game.ModelEventGearSeenUpdated.Subscribe(d => news.Add(d.gearTemplateId + d.isNew));
        long cap = game.CreateNewGear("Cap").gid;
        game.CreateNewGear("Cap");
        // The second Cap raises no event, because gear of this kind has already been announced.
        Assert.Equal(["CapTrue"], news);

        Assert.Throws<ArgumentException>(() => game.EquipGear(1, cap, GearSlot.Body));
        game.EquipGear(1, cap, GearSlot.Head);
        // Index 1 is the partner, and 0 is you.
        Assert.Equal(1, game.GetGearEquippedAvatarIndex(cap));
        // The id -1 takes off whatever is in the slot.
        game.EquipGear(1, -1, GearSlot.Head);
        Assert.False(game.IsGearEquipped(cap));
        // The game refuses this blueprint with an exception, although GearManager itself can
        // create one for a Cap.
        Assert.Throws<ArgumentException>(() => game.CreateNewBlueprint("Cap"));
    }
}
