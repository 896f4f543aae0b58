/*
 * Prepares the templates and the player for the garden tests and opens gardens for them. The
 * constructor makes this assembly the logic module, so the rules called are the logging ones.
 * Calls.Log and Calls.Failing are shared by the tests and are emptied before each one. OpenGarden
 * can be called again in a test and then continues with the same player.
 */
using Merrowdale.Tests.Model;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Logic;

/// <summary>Two small gardens in one chapter, with rules that only log their calls.</summary>
public abstract class GardenFixture : GameFixture
{
    protected readonly PlayerData player = new();

    protected GardenFixture()
    {
        LogicModule.Use(typeof(GardenFixture).Assembly);
        Calls.Log.Clear();
        Calls.Failing.Clear();
        Define<ChapterTemplateModel>("""[{"templateId":"C","gardenTemplateIds":["G1","G2"]}]""");
        Define<GardenTemplateModel>("""
            [{"templateId":"G1","cropFloorDefs":[{"defId":"F1"},{"defId":"F2"}],"loungeFloorDef":{"defId":"L","itemBoxDef":{"itemBoxId":"Till"}}},
             {"templateId":"G2","cropFloorDefs":[{"defId":"F1"}],"loungeFloorDef":{"defId":"L"}}]
            """);
        Define<UnitTemplateModel>(
            """[{"$type":"Tolvane.Merrowdale.Template.CommonStaffUnitTemplate","templateId":"Maple"},{"$type":"Tolvane.Merrowdale.Template.CommonStaffUnitTemplate","templateId":"Snail"}]""");
        Define<YardTemplateModel>("""[{"templateId":"Y"}]""");
    }

    protected (GardenGame Game, GardenGameAI Ai) OpenGarden()
    {
        // Comes first because it settles which garden player.gardenSave holds, and the game is
        // initialized from that save.
        GardenGameAI.PreInitialization(player);
        var game = new GardenGame();
        var ai = new GardenGameAI(game, null);
        game.Initialize(player.gardenSave!, player.metaSave);
        ai.Initialize();
        game.PostInitialize();
        return (game, ai);
    }

    protected static Unit Enter(GardenGame game, string floorId, string templateId)
    {
        // The floor must belong to the open garden, since the result is used without a check for
        // null.
        Floor floor = game.floorManager.GetFloor(floorId)!;
        Unit unit = floor.unitsManager.Create(templateId, isAdd: true);
        floor.UnitEnterFloor(0, unit, default);
        return unit;
    }
}
