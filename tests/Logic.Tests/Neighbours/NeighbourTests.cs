using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests.Neighbours;

public class NeighbourTests
{
    [Fact]
    public void Somebody_comes_by_waits_in_the_lounge_and_can_be_asked_over()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        game.metaPerksManager.GetOrAddPerk("Renown").lvl = AvatarGardenAISubControllerExt.FromGarden;
        AvatarGardenAISubController feature = modes.gardenGameAI.GetAISubController<AvatarGardenAISubController>()!;
        for (int i = 0; i < 3; i++)
            feature.OnUpdateFourFPS(0.25f);

        Neighbor waiting = Assert.IsType<Neighbor>(game.avatarManager.waitingNeighbor);
        Unit inLounge = game.GetUnit(game.GetUnitIdByTemplateId(waiting.neighbor01!.templateId))!;
        Assert.IsType<UnitStateNeighborWait>(inLounge.unitState);

        feature.InviteNeighbor(waiting.neighborId, static error => Assert.Null(error));
        feature.OnUpdateFourFPS(0.25f);
        Assert.Same(waiting, game.avatarManager.invNeighbor);
        Assert.Null(game.avatarManager.waitingNeighbor);
        Assert.IsNotType<UnitStateNeighborWait>(game.GetUnit(game.GetUnitIdByTemplateId(waiting.neighbor01.templateId))!.unitState);
    }
}
