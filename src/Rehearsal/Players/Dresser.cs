/*
 * Spends keys, gems and spare gear on what the bears wear, and asks neighbours over. HomePlayerExt
 * calls the deeds in the order BuyKeys, OpenBoxes, WearTheBest, Invite, so keys bought in a round
 * can be used in it and new clothes can be worn at once. The deeds share no state of their own;
 * each reads the garden afresh and returns early when its part of the game isn't open or there is
 * nothing to do.
 */
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

/// <summary>Opens boxes, wears the best clothes from them, and invites neighbours.</summary>
internal static class Dresser
{
    private const int SpareGems = 60, GemsForNeighbours = 40;

    private static readonly SpecType[] keys =
    [
        SpecType.LootboxKeySmall, SpecType.LootboxKeyMid, SpecType.LootboxKeyLarge, SpecType.OutfitLootKeySmall,
        SpecType.OutfitLootKeyLarge, SpecType.OutfitLootKeyGuaranteed,
    ];

    /// <summary>
    /// Returns the first match in the order of the store's sets, or null if the store has no data
    /// or no ID matches. The comparison is case-sensitive and accepts a part of the ID, so a name
    /// must be distinctive enough to hit the intended offer. Presents.TakeGift relies on it too.
    /// </summary>
    internal static string? FindOffer(GardenGame game, string name) =>
        game.storeManager.tolStoreData?.GetAllOfferSets().SelectMany(static set => set ?? []).SelectMany(static set => set.offers ?? [])
            .FirstOrDefault(o => o.id.Contains(name))?.id;

    /// <summary>Buys large keys, but always keeps a reserve of gems.</summary>
    internal static void BuyKeys(GameModes modes, Action<string> news)
    {
        // Buying starts at 90 + 60 = 150 gems, so a price of up to 90 leaves the reserve of 60
        // untouched.
        if (StoreHudButtonExt.IsOpen(modes.gardenGame) && modes.gardenGame.GetResourceCount(SpecType.Gems) >= new IdleNum(90 + SpareGems)
            && FindOffer(modes.gardenGame, "KeyLarge") is { } offer)
            modes.Feature<TolStoreGardenAISubController>().Purchase(offer);
    }

    internal static void OpenBoxes(GameModes modes, Action<string> news)
    {
        // Each chest carries the full count of its key, so a single call opens everything. Keys
        // with a count of zero are left out.
        LootChest[] owned = [.. keys.Where(k => !modes.gardenGame.GetResourceCount(k).isZero)
            .Select(k => new LootChest(k, modes.gardenGame.GetResourceCount(k)))];
        if (owned.Length > 0)
            modes.Feature<LootboxGardenAISubController>().ConsumeCostToOpenLootbox([.. owned]);
    }

    internal static void WearTheBest(GameModes modes, Action<string> news)
    {
        GardenGame game = modes.gardenGame;
        // Gear and wardrobe open at different quests, so gear is dealt with before the wardrobe's
        // check can end the method.
        if (HudGate.IsReached(game, BearsPanel.GearFromQuest))
        {
            GearCustomizeViewExt.GiveFirst(game);
            foreach (GearSlot slot in Wearables.GearSlots)
                WearGear(modes, slot, news);
            // Must follow the wearing above: pieces just put on then count as equipped and aren't
            // consumed as spares.
            FeedSpareGear(modes);
        }
        if (!HudGate.IsReached(game, BearsPanel.WardrobeFromQuest))
            return;
        // Outfits are levelled before they are worn, because WearClothes ranks them by the effect
        // at their current level. The loop runs over a copy, so it stays valid even if levelling
        // changes the collection.
        foreach (Outfit outfit in game.outfitManager.outfits.Values.ToArray())
            while (game.outfitManager.IsCanLevelUp(outfit.templateId))
                modes.Feature<OutfitGardenAISubController>().LvlUpOutfit(outfit.templateId);
        foreach (GearSlot slot in Wearables.OutfitSlots)
            WearClothes(game, slot, news);
    }

    internal static void Invite(GameModes modes, Action<string> news)
    {
        GardenGame game = modes.gardenGame;
        // Nobody is invited while a neighbour is here or before the time in neighborInvCD has
        // come.
        if (!NeighborPanels.IsOpen(game) || game.avatarManager.invNeighbor != null || ServerTime.Unix < game.avatarManager.neighborInvCD)
            return;
        news("neighbours");
        var fence = modes.Feature<AvatarGardenAISubController>();
        fence.GeneratePossibleNeighbors();
        bool isComing = false;
        Neighbor[] pairs = game.avatarManager.neighborChoices!.choices!;
        // The second pair is asked first, the third only with more than 40 gems, and the first
        // pair last. Each step reads isComing right after the call, so the callback has to run
        // before InviteNeighbor returns.
        fence.InviteNeighbor(pairs[1].neighborId, error => isComing = error == null);
        if (!isComing && game.GetResourceCount(SpecType.Gems) > new IdleNum(GemsForNeighbours))
            fence.InviteNeighbor(pairs[2].neighborId, error => isComing = error == null);
        if (!isComing)
            fence.InviteNeighbor(pairs[0].neighborId, static _ => { });
    }

    private static void WearGear(GameModes modes, GearSlot slot, Action<string> news)
    {
        GardenGame game = modes.gardenGame;
        // Crafting comes before the ranking, so that a piece made here can be worn straight away.
        foreach (long plan in game.gearManager.GetBlueprintListByType(slot).Keys.ToArray())
            if (game.FindFeedersForBlueprint(plan) is { } pieces)
                modes.Feature<GearGardenAISubController>().CraftBlueprint(plan, [.. pieces]);
        // The position in this list is also the avatar's index: the strongest piece goes to avatar
        // 0, the second to avatar 1. A piece worn by the wrong one of the two is moved.
        Gear[] best = [.. game.gearManager.GetGearListByType(slot).Values.OfType<Gear>()
            .OrderByDescending(static g => GearTemplate.GetById(g.templateId)!.GetPrimaryEfxMul(g.lvl).Standard()).Take(2)];
        for (int i = 0; i < best.Length; i++)
            if (game.GetGearEquippedAvatarIndex(best[i].gid) != i)
            {
                GearInfoViewExt.PutOn(game, i, best[i].gid, slot);
                news("gear: " + HomePlayerExt.Short(best[i].templateId));
            }
    }

    /// <summary>
    /// Levels up the weakest worn piece of gear by consuming spare gear. One spare piece of each kind is kept, because patterns need such
    /// pieces as parts.
    /// </summary>
    private static void FeedSpareGear(GameModes modes)
    {
        GardenGame game = modes.gardenGame;
        // Worn pieces are dropped before grouping, so they don't count as the one that is kept.
        // With one worn and three unworn pieces of the same template, two are spare.
        List<long> spare =
        [
            .. Wearables.GearSlots.SelectMany(s => game.gearManager.GetGearListByType(s).Values.OfType<Gear>())
                .Where(g => !game.IsGearEquipped(g.gid))
                .GroupBy(static g => g.templateId).SelectMany(static kind => kind.Skip(1)).Select(static g => g.gid),
        ];
        // Looks at the gear of "you" alone. Empty slots and pieces at their highest level drop
        // out, and if nothing remains the result is null and no gear is consumed.
        Gear? weakest = Wearables.GearSlots.Select(s => game.avatarManager.you?.GetGearBySlot(game, s)).OfType<Gear>()
            .Where(static g => !GearTemplate.GetById(g.templateId)!.IsAtMaxLvl(g.lvl)).MinBy(static g => g.lvl);
        if (spare.Count > 0 && weakest != null)
            modes.Feature<GearGardenAISubController>().LvlUpGear(weakest.gid, spare);
    }

    private static void WearClothes(GardenGame game, GearSlot slot, Action<string> news)
    {
        string[] best =
        [
            .. game.outfitManager.outfits.Values.Where(o => o.lvl >= 0 && OutfitTemplate.GetById(o.templateId)?.slot == slot)
                .OrderByDescending(static o => OutfitTemplate.GetById(o.templateId)!.GetPrimaryEfxMul(o.lvl).Standard())
                .Select(static o => o.templateId).Take(2),
        ];
        // Unlike gear, an outfit stays where it is if anybody wears it already, so two worn
        // outfits don't change places when their ranking does.
        for (int i = 0; i < best.Length; i++)
            if (!game.avatarManager.IsOutfitEquipped(best[i], out _))
            {
                game.EquipOutfit(i, slot, best[i]);
                news("clothes: " + HomePlayerExt.Short(best[i]));
            }
    }
}
