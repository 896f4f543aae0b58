using System.Numerics;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Lets a guest of the greenhouse leave a coin now and then, which the player can pick up. The save holds what the coins on the floor are
/// worth, so that none is lost when the player leaves or closes the game.
/// </summary>
internal static class RoomTips
{
    private const string Group = "Tip", OnFloor = "TipsOnFloor";
    private const float Line = 484;

    /// <summary>Adds the coins to the player's gold that were still on the floor when the player left.</summary>
    internal static void TakeLeft(CoreGame game)
    {
        IdleNum left = game.persistVarsManager.GetVar(OnFloor, IdleNum.zero);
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

    private static void Remember(CoreGame game)
    {
        IdleNum worth = IdleNum.zero;
        foreach (Item tip in game.itemsManager.items.Values)
            worth += tip.chest!.dropCount;
        game.persistVarsManager.SetVar(OnFloor, worth);
    }
}
