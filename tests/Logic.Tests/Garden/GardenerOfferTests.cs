using Tolvane;
using Tolvane.Merrowdale.Floors;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

public sealed class GardenerOfferTests
{
    private const string Bear = "StaffUnitTemplate";

    private readonly GardenGame game = PlayedGame.Begin().gardenGame;

    public GardenerOfferTests() => game.playerStatsManager.SetPlayerStat(PlayerStat.GardenersPicked, 1);

    /// <summary>So many gardeners of one rarity are at work that new offers must repeat some of them.</summary>
    [Theory]
    [InlineData("Dash", "Saffron")]
    [InlineData("Maple", "Clover", "Juniper", "Barley", "Nettle")]
    public void New_faces_are_neither_the_floors_own_gardener_nor_those_shown_before(params string[] atWork)
    {
        foreach ((int floor, string name) in atWork.Index())
            game.floorManager.GetOrAddFloor(game.Template.cropFloorDefs[floor].defId).staffId = name + Bear;
        string[] shown = [];
        for (int i = 0; i < 100; i++)
        {
            string[] faces = [.. GardenerOffers.Draw(game, game.Template.cropFloorDefs[0].defId, shown)
                .Select(static card => card.GetReward(0)!.dropType!)];
            Assert.Equal(3, faces.Except(shown).Except([atWork[0] + Bear]).Count());
            shown = faces;
        }
    }
}
