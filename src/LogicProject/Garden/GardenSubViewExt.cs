/*
 * Instantiates the garden's room prefab under roomParent, or under the sub view if that is null.
 * OnInitialize must run before OnPostInitialize, which needs the stored GardenView.
 */
namespace Tolvane.Merrowdale.View;

public static class GardenSubViewExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, GardenSubView subView)
    {
        GardenView garden = game.Template.roomPrefab!.Instantiate<GardenView>(subView.roomParent ?? subView.Transform)!;
        subView.GardenView = garden;
        garden.Initialize(game, gameView, game.gardenTemplateId);
    }

    public static void OnPostInitialize(GardenGame game, GardenGameView gameView, GardenSubView subView) =>
        subView.GardenView!.PostInitialize();
}
