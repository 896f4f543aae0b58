using Merrowdale.Tests.Houses;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

public class VisitorTests
{
    private const float ShoulderRoom = 120 / GardenPlaces.PixelsPerUnit;

    /// <summary>Whoever leaves makes room for the next, and nobody ever stands before somebody else.</summary>
    [Fact]
    public void Visitors_stand_side_by_side()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        Unit truffle = game.GetUnit(modes.gardenGameAI.CreateNewInvestor())!, wendel = game.GetUnit(modes.gardenGameAI.CreateNewHarvestSpd())!;
        Assert.True(MathF.Abs(truffle.pos.X - wendel.pos.X) >= ShoulderRoom);

        game.floorManager.GetFloor(truffle.roomTemplateId!)!.UnitExitFloor(truffle);
        Unit next = game.GetUnit(modes.gardenGameAI.CreateNewInvestor())!;
        Assert.Equal(truffle.pos, next.pos);
    }
}
