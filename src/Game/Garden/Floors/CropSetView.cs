/*
 * Holds the plants of one floor and the placement they stand in. Initialize stores the placement
 * and ties the view to its floor before the hook runs, so the hook can read both from the view.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>All plants of a floor, one for each planter.</summary>
public class CropSetView : GardenObjectView
{
    public TolAssetPrefab cropViewPrefab = new();

    [RuntimeOnly] public List<CropView> CropViews = [];

    public PlacementCropSet? Placement { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView, PlacementCropSet placementSet,
        string cropTemplateId)
    {
        Placement = placementSet;
        OnInitialize(floorView, cropTemplateId, placementSet.ToPlacementSettings());
        this.Hook().Call(game, gameView, this, placementSet, cropTemplateId);
    }

    public override void OnUnload()
    {
        foreach (CropView crop in CropViews.Live())
            crop.Unload();
        // Emptied so that the list doesn't keep plants that were just unloaded.
        CropViews.Clear();
    }
}
