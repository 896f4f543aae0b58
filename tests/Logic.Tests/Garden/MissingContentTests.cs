using Lantern;
using Merrowdale.Simulation;
using Merrowdale.Tests.Saves;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

/// <summary>Saves that refer to entries missing from the catalogue, and saves written by another logic module.</summary>
public sealed class MissingContentTests : IDisposable
{
    private readonly GameClock clock = new();

    public void Dispose()
    {
        Scenes.Clear();
        clock.Dispose();
    }

    [Fact]
    public void A_gardener_or_floor_missing_from_the_catalogue_does_not_affect_other_floors()
    {
        PlayedGame.OpenRules();
        var run = new GardenRun(new DateTimeOffset(2026, 3, 1, 9, 0, 0, TimeSpan.Zero));
        var player = new SensiblePlayer(run);
        while (run.Seconds < 600)
        {
            run.Advance();
            player.Play();
        }
        FloorManager floors = run.Game.floorManager;
        string[] ids = [.. run.Game.Template.cropFloorDefs.Select(static d => d.defId).Where(run.Game.IsFloorUnlocked)];
        Assert.True(ids.Length > 1);
        floors.GetFloor(ids[0])!.staffId = "BearOfYore";
        run.Game.persistVarsManager.SetVar("CrateFloor", "CropOfYore");
        floors.GetFloor(ids[1])!.SetPerkUnlockedManual(nameof(SpecType.Perk_Crop_Value), 99);
        floors.floors["CropOfYore"] = new Floor("CropOfYore") { lvl = 9, staffId = floors.GetFloor(ids[1])!.staffId, staffCount = 2 };
        run.Player = SerializerUtil.Deserialize<PlayerData>(SerializerUtil.Serialize(run.Player))!;
        var errors = new List<string>();
        void Remember(Lantern.LogLevel level, string text, Lantern.EngineObject? from) =>
            errors.AddRange(level == Lantern.LogLevel.Error ? [text] : []);
        Lantern.Log.Written += Remember;
        run.StayAway(5);
        for (int i = 0; i < 200; i++)
            run.Advance();
        Lantern.Log.Written -= Remember;

        Assert.Empty(errors);
        Floor vacant = run.Game.floorManager.GetFloor(ids[0])!;
        Assert.Equal((3, 0), (vacant.staffChoice!.Length, vacant.unitsManager.units.Count));
        Assert.All(ids[1..], id => Assert.NotEmpty(run.Game.floorManager.GetFloor(id)!.unitsManager.units));
        Assert.Empty(run.Game.floorManager.GetFloor("CropOfYore")!.unitsManager.units);
        // Once the player has chosen a new gardener, the vacant floor has as many gardeners as in the save.
        player.Play();
        Assert.Equal(vacant.staffCount, vacant.unitsManager.units.Count);
    }

    /// <summary>
    /// Floors as the rules of another logic module may have saved them: without a number of gardeners or with an absurd one, or with no
    /// known gardener to choose from.
    /// </summary>
    [Fact]
    public void Floors_saved_by_another_module_get_gardeners_or_a_choice_of_them()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        Floor[] floors = [.. game.Template.cropFloorDefs.Take(5).Select(def => game.floorManager.GetOrAddFloor(def.defId))];
        (floors[0].lvl, floors[0].staffId) = (3, "MapleStaffUnitTemplate");
        (floors[1].lvl, floors[1].staffChoice) = (0, null);
        (floors[2].lvl, floors[2].staffChoice) = (0, [new LootChoice([], null)]);
        (floors[4].lvl, floors[4].staffId, floors[4].staffCount) = (3, "MapleStaffUnitTemplate", 1_000_000_000);
        modes.gardenGameAI.GetAISubController<FloorAISubController>()!.OnFirstUpdate();

        Assert.Equal([1, 0, 0, 0, 100], floors.Select(static floor => floor.unitsManager.units.Count));
        Assert.Equal([0, 3, 3, 0, 0], floors.Select(static floor => floor.staffChoice?.Length ?? 0));
        Assert.True(GardenIncome.Of(game).Rate > IdleNum.zero);
        Assert.Null(game.floorManager.GetFloor(game.Template.loungeFloorDef.defId)!.staffChoice);
    }

    /// <summary>
    /// Houses are loaded together with the garden, so an exception for an unknown house or guest would keep the garden from opening.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_garden_opens_even_if_a_house_or_guest_is_missing_from_the_catalogue(bool isChosen)
    {
        PlayedGame.OpenRules();
        clock.Now = OldSaveTests.SavedAt;
        PlayerData player = OldSaveTests.Read();
        HouseManager houses = player.metaSave.hosueManager;
        houses.GetHouse(HouseType.Request)!.houseTemplateId = "HouseOfYore";
        houses.GetHouse(HouseType.Request)!.houseUnits[0].templateId = "BearOfYore";
        houses.houseOptions = ["HouseOfYore"];
        if (!isChosen)
            houses.SetHouse(HouseType.Request, null);
        // This time is too long for a TimeSpan, so the button that shows it throws an exception.
        player.metaSave.avatarManager.invNeighborUntil.secLeft = 1e30f;
        GameObject.Instantiate(Templates.Load("scenes/Main")!);
        GameModes.instance!.Load(player);
        GameModes.instance.PostInitialize();
        for (int i = 0; i < 3; i++)
            GameModes.instance.OnUpdate(0.1f);
        Assert.DoesNotContain("HouseOfYore", houses.houseOptions);
    }
}
