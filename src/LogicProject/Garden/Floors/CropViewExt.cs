/*
 * Gives each plant a planter in the colour of the floor's valance.
 */
namespace Tolvane.Merrowdale.View;

public static class CropViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, CropView view, string cropTemplateId)
    {
        TolAssetPrefab[] planters = game.Template.planterPrefabs;
        // The prefabs repeat along the floor: with three of them, index 4 gets prefab 1.
        view.anchorPlanter!.SetPrefab(planters[view.CropIndex % planters.Length]);
        view.anchorPlanter.AddOrGetChild<PlanterView>()!.SetColour(((CropFloorDef)game.Template.GetFloorDefById(cropTemplateId)!).valance);
    }
}
