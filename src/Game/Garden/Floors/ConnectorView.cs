namespace Tolvane.Merrowdale.View;

/// <summary>A connection between two placement points of a floor. Not used by the shipped logic module.</summary>
public class ConnectorView : GardenObjectView
{
    public PlacementPt? placementStart, placementEnd;

    public void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView, PlacementSettings placementSettings) =>
        OnInitialize(floorView, null, placementSettings);
}
