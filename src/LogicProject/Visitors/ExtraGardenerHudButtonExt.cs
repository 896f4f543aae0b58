/*
 * Keeps a HUD button in step with a crate lying on a floor, and maps boost types to unit templates
 * and boost keys. OnInitialize searches the floors for a crate that is already there; after that,
 * the item events update the button. The floor and instance id stored in the button are the shared
 * state: an instance id of 0 means that there is no crate, and a click sends the stored id.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>HUD button for the crate that contains an extra gardener. Visible while the crate is on a floor.</summary>
public static class ExtraGardenerHudButtonExt
{
    public static void OnInitialize(GardenGame? game, GardenGameView? gameView, ExtraGardenerHudButton button)
    {
        // A null game counts as having no floors. If several crates exist, the last one found
        // wins.
        foreach (Floor floor in game?.floorManager.floors.Values ?? Enumerable.Empty<Floor>())
            foreach (Item item in floor.itemsManager.items.Values)
                if (item.templateId == ItemTemplate.Crate)
                    (button.CrateFloorId, button.CrateInstanceId) = (floor.floorId, item.instanceId);
        button.GameObject.SetActive(button.CrateInstanceId != 0);
    }

    public static void OnModelEventItemDropped(GardenGame game, GardenGameView gameView, ExtraGardenerHudButton button,
        ModelEventItemDroppedData data)
    {
        // The event covers other items too, so the template is checked first. A newer crate
        // replaces the one the button remembers.
        if (game.GetItem(data.itemInstanceId)?.templateId != ItemTemplate.Crate)
            return;
        (button.CrateFloorId, button.CrateInstanceId) = (data.floorId, data.itemInstanceId);
        button.GameObject.SetActive(true);
    }

    public static void OnModelEventItemRemoved(GardenGame game, GardenGameView gameView, ExtraGardenerHudButton button,
        ModelEventItemRemovedData data)
    {
        // Compares instance ids and not templates, so removing a different crate leaves the button
        // alone.
        if (data.item.instanceId != button.CrateInstanceId)
            return;
        (button.CrateFloorId, button.CrateInstanceId) = (null, 0);
        button.GameObject.SetActive(false);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, ExtraGardenerHudButton button) =>
        gameView.ViewEventItemPressed?.Invoke(EventDataPool.instance.GetViewEventItemPressedData(button.CrateInstanceId));
}

internal static class BoostVisitor
{
    internal static string UnitOf(BoostConfirmDialog.BoostType type) =>
        type == BoostConfirmDialog.BoostType.HarvestSpd ? "WendelBoostUnitTemplate" : "SkipperBoostUnitTemplate";

    internal static string BoostOf(BoostConfirmDialog.BoostType type) =>
        type == BoostConfirmDialog.BoostType.HarvestSpd ? Boosts.HarvestSpd : Boosts.MvSpd;
}
