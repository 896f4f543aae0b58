/*
 * Plays a race's garden on behalf of the simulation and tells the caller how far the player has
 * got in it. Place says which kind of garden is open, and the chest of the tower and the upkeep of
 * the greenhouse have a method each. Progress is read from the player's eventSave, while prizes
 * are paid into the home garden. TendGreenhouse gets its possible purchases from OnSale and makes
 * at most one per call.
 */
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Income;

namespace Merrowdale.Simulation;

/// <summary>Plays the garden of a race, for ./play --days.</summary>
public static class RaceVisitorExt
{
    /// <summary>The kind of the race's garden; null if no race is running or the player can't take part yet.</summary>
    public static string? Place(GameModes home) =>
        !EventGarden.IsAnyOpen(home.gardenGame) ? null : EventGarden.IsBroughtBy(LiveEventDef.GetActive()) ? "Tower" : "Greenhouse";

    public static int FinishedAtHome(GardenGame home) => GardenProgress.GardensFinished(home);

    public static int Prizes(PlayerData player) => EventGoals.Reached(player.eventSave);

    public static bool IsMoreToWin(PlayerData player) =>
        EventGoals.Reached(player.eventSave) < EventGoals.In(LiveEventDef.GetActive()).Length;

    /// <summary>Whether the player hasn't been to the garden of this race yet.</summary>
    public static bool IsNew(PlayerData player) => player.eventSave?.eventId != LiveEventDef.GetActive()?.id;

    public static void TakeChest(GameModes tower) => Presents.TakeChest(tower, static _ => { });

    /// <summary>Collects everything in the greenhouse and buys the cheapest offer.</summary>
    public static void TendGreenhouse(CoreGameAI ai, PlayerData player, GardenGame home)
    {
        // Rewards and tips are collected before the purchase, so that they can help to pay for it.
        CoreGame game = ai.context.Game;
        ai.GetAISubController<MamaBearAISubController>()!.ClaimMamaBearReward(0, static (_, _) => { });
        ai.GetAISubController<PartnerAISubController>()!.ClaimPartnerReward(static (_, _) => { });
        foreach (Item tip in game.itemsManager.items.Values.ToArray())
            RoomTips.PickUp(game, tip.instanceId);
        (LootChest price, Action buy) = OnSale(ai, game).MinBy(static offer => offer.Price.dropCount);
        // Offers are compared by dropCount alone. If the cheapest can't be afforded, nothing is
        // bought in this call, and the money is kept for a later one.
        if (game.IsHaveEnough(price))
            buy();
        // Comes after the purchase, so that a level just bought counts towards the goals.
        EventGoals.Pay(player.eventSave!, EventGoals.TotalLvl(game), home);
    }

    /// <summary>
    /// Lists offers without buying: each action runs only when the caller invokes it. A crop yields
    /// at most one offer, its next level if it is unlocked, or else its unlocking if that is
    /// allowed.
    /// </summary>
    private static IEnumerable<(LootChest Price, Action Buy)> OnSale(CoreGameAI ai, CoreGame game)
    {
        CropAISubController crops = ai.GetAISubController<CropAISubController>()!;
        PerksAISubController perks = ai.GetAISubController<PerksAISubController>()!;
        foreach (CropFloorDef crop in CropBeds.Defs(game))
            if (game.IsCropUnlocked(crop.defId))
                yield return (game.GetCropLvlUpCost(crop.defId), () => crops.ConsumeCostToLvlUpCrop(crop.defId));
            else if (game.IsCanUnlockCropNoCostCheck(crop.defId))
                yield return (game.GetCropUnlockCost(crop.defId), () => crops.ConsumeCostAndUnlockCrop(crop.defId));
        if (CropBeds.NextPerk(game) is var (_, perk, price))
            yield return (price, () => perks.ConsumeCostToUnlockGardenPerk(perk));
        if (perks.GetNextNeighborPerkToUnlock() is { Length: > 0 } lesson && NeighborPerks.Offer(game, lesson) is var (_, fee))
            yield return (fee, () => perks.ConsumeCostToUnlockNeighborPerk(lesson));
        for (int table = 0; table < game.tableManager.tables.Count; table++)
        {
            // The action needs its own copy, because closures share the variable of a for loop.
            // With four tables, "table" would be 4 by the time the chosen action runs, whichever
            // table was meant.
            int next = table;
            if (game.tableManager.tables[table].status == DecorStatus.Locked)
                yield return (game.GetTableUnlockCost(table),
                    () => ai.GetAISubController<TableAISubController>()!.ConsumeCostAndUnlockTable(next));
        }
    }
}
