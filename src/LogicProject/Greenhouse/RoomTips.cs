using System.Numerics;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Lets a guest of the greenhouse leave a coin now and then, which the player can pick up. The save holds what the coins on the floor and
/// the crops on their way to guests are worth, so that nothing is lost when the player leaves or closes the game.
/// </summary>
internal static class RoomTips
{
    private const string Group = "Tip", Unpaid = "GreenhouseUnpaid";
    private const float Line = 484;

    /// <summary>Pays for the coins that lay on the floor and the crops that were on their way when the player left.</summary>
    internal static void TakeLeft(CoreGame game)
    {
        IdleNum left = game.persistVarsManager.GetVar(Unpaid, IdleNum.zero);
        game.GrantLoot(LootChest.ChestGold(left), AnalyticsSource.Item_FloatingDrop, Group);
        Remember(game);
    }

    internal static void Leave(CoreGame game, Unit guest, string cropTemplateId)
    {
        if (game.rng.Range(0f, 1f) >= Rules.GreenhouseTipChance || game.itemsManager.Count(ItemTemplate.Gold) >= Rules.TipCapacity)
            return;
        LootChest chest = LootChest.ChestGold(game.GetCropHarvestValue(cropTemplateId) * Rules.TipValue);
        Item tip = game.itemsManager.Create(ItemTemplate.Gold, Group, chest, chest);
        var floor = new Vector3(guest.pos.X, (560 - Line) / GardenPlaces.PixelsPerUnit, 0);
        var place = new PlacementSettings(isFaceRight: true, floor, Vector3.One);
        game.room.ItemDrop(tip, place, guest);
        game.room.ModelEventItemDropped.Invoke(
            EventDataPool.instance.GetModelEventItemDroppedData(game.room.templateId, place, tip.instanceId));
        Remember(game);
    }

    internal static void PickUp(CoreGame game, long itemInstanceId)
    {
        if (game.itemsManager.Get(itemInstanceId) is not { chest: { } chest } tip)
            return;
        game.GrantLoot(chest, AnalyticsSource.Item_FloatingDrop, Group);
        game.itemsManager.RemoveItem(itemInstanceId);
        Remember(game);
        game.ModelEventItemsPickedUp.Invoke(EventDataPool.instance.GetModelEventItemsPickedUpData([tip]));
    }

    /// <summary>Updates the sum in the save. Call this whenever a coin or a harvested crop appears or is paid.</summary>
    internal static void Remember(CoreGame game)
    {
        IdleNum worth = IdleNum.zero;
        foreach (Item tip in game.itemsManager.items.Values)
            worth += tip.chest!.dropCount;
        foreach (Unit unit in game.unitsManager.units.Values)
            if (unit.unitState is UnitStateCarryCrop basket)
                worth += basket.value.dropCount;
        game.persistVarsManager.SetVar(Unpaid, worth);
    }
}
