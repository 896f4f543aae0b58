namespace Tolvane.Merrowdale.View;

internal sealed class NeighbourPreviews : RoomPreviews
{
    internal override Preview[] All { get; } = [new("neighbours", NeighborPanels.Open)];
}
