/*
 * Shows the neighbours' panel in two states: with a pair visiting, or with nobody there and the
 * invitation's wait set to -1.
 */
namespace Tolvane.Merrowdale.View;

internal sealed class NeighbourPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("neighbours", NeighborPanels.Open) { Before = Receive },
        new("neighbours to choose", NeighborPanels.Open)
        {
            Before = static game =>
            {
                game.avatarManager.neighborInvCD = -1;
                game.SetNeighbor(null, null);
            }
        },
    ];

    /// <summary>Lets a pair of neighbours visit, if none is there.</summary>
    private static void Receive(GardenGame game)
    {
        const int StaySec = 1800;
        if (game.avatarManager.invNeighbor != null)
            return;
        // The visit ends 1800 seconds, or half an hour, from the server's present time, and the
        // timer gets the same length.
        game.avatarManager.invNeighborUntil = IdleTimer.Create(ServerTime.Unix + StaySec, StaySec);
        game.SetNeighbor(NeighborMaker.Draw(game).choices![0], null);
    }
}
