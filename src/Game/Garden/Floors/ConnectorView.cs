namespace Tolvane.Merrowdale.View;

/// <summary>What leads from one place of a floor to another.</summary>
public class ConnectorView : GardenObjectView
{
    public PlacementPt? placementStart, placementEnd;

    public void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView, PlacementSettings placementSettings) =>
        OnInitialize(floorView, null, placementSettings);
}
