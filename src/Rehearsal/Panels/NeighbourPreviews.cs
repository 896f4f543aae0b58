namespace Tolvane.Merrowdale.View;

internal sealed class NeighbourPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("neighbours", NeighborPanels.Open),
        new("neighbours to choose", static (game, view) =>
        {
            Neighbor? here = game.avatarManager.invNeighbor;
            (game.avatarManager.invNeighbor, game.avatarManager.neighborInvCD) = (null, -1);
            NeighborPanels.Open(game, view);
            // Restore the neighbour for the next preview.
            game.avatarManager.invNeighbor = here;
        }),
    ];
}
