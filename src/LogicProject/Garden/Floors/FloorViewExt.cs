/*
 * Passes a floor view's set-up and level-ups on to its subView, which must be set by then. Perks
 * are handled here instead: the perk's prop is looked up, grown and covered in sparkles.
 */
namespace Tolvane.Merrowdale.View;

public static class FloorViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, FloorView view, string gardenTemplateId, string floorDefId) =>
        view.subView!.Initialize(game, gameView, view);

    public static void OnUnload(GardenGame? game, GardenGameView? gameView, FloorView view)
    {
        foreach (PropView prop in view.initialProps.Concat(view.newProps))
            prop.Unload();
    }

    public static int GetSortingOrder(GardenGame game, GardenGameView gameView, FloorView view) => 0;

    public static void OnModelEventFloorLvlUp(GardenGame game, GardenGameView gameView, FloorView view, ModelEventFloorLvlUpData data) =>
        view.subView!.OnModelEventFloorLvlUp(data);

    /// <summary>Animates the prop for this kind of perk. If it is the first perk of its kind, the prop appears.</summary>
    public static void OnModelEventFloorPerkLvlUp(GardenGame game, GardenGameView gameView, FloorView view,
        ModelEventFloorPerkLvlUpData data)
    {
        // The first perk of a kind leads to the prop for all of its levels, so a later level
        // animates the same prop again. Without such a perk or prop, nothing is shown.
        if (game.Template.GetFloorDefById(data.floorId)?.GetPerkDefBySpecType(data.perkSpecType)?[0] is not { } first
            || CropSetViewExt.PropOf(view, first) is not { } prop)
            return;
        prop.UpgradeProp();
        // Needs a prop with at least one child, since the effect plays at the first one.
        GardenEffects.Play(gameView, GardenEffects.Sparkle, prop.Transform.Children[0].Position);
    }
}
