namespace Tolvane.Merrowdale.AI;

/// <summary>Sells perks for crops and perks from neighbours, and starts the golden hour, a temporary boost for all gold.</summary>
public static class PerksAISubControllerExt
{
    /// <summary>
    /// Raises an event for each unlocked perk, except those for crops, which are restored with the crops. Runs in the first update, so that
    /// all features can subscribe first.
    /// </summary>
    public static void FirstUpdate(PerksAISubController feature, GameLogicContext context) => context.Game.PostInitialize();

    public static void ConsumeCostToUnlockGardenPerk(this PerksAISubController feature, string perkId)
    {
        CoreGame game = feature.context.Game;
        foreach (CropSet crop in CropBeds.Of(game).crops)
            if (CropBeds.PerksOf(CropBeds.Find(game, crop.templateId)!).FirstOrDefault(p => p.perkId == perkId) is { } perk)
            {
                LootChest price = LootChest.ChestGold(Income.FloorPrices.Perk(game.gardenLvl, perk));
                if (CropBeds.HasPerk(game, perk) || !game.IsHaveEnough(price))
                    return;
                game.ConsumeCost(price, AnalyticsSource.Crop_LvlUp, perkId);
                CropBeds.AddPerk(game, crop, perk);
                game.ModelEventPerkStatusChanged.Invoke(
                    EventDataPool.instance.GetModelEventPerkStatusChangedData(perkId, PerkStatus.Locked, PerkStatus.Unlocked));
                return;
            }
    }

    public static bool IsCanWatchAdToBoost(this PerksAISubController feature) =>
        GoldenHour.IsReady(feature.context.Game) || TeaBreak.CanHave(feature.context.Game, Boosts.GoldenHour);

    public static void WatchAdToBoost(this PerksAISubController feature, Action<bool>? doneCallback)
    {
        GameLogicContext context = feature.context;
        if (!feature.IsCanWatchAdToBoost())
        {
            doneCallback?.Invoke(false);
            return;
        }
        GoldenHour.Request(context.Game, (offer, answer) => context.Ai.WatchAd(offer, 0, isSeen =>
        {
            if (isSeen)
                TeaBreak.Spend(context.Game, offer);
            answer(isSeen ? AdViewState.Success : AdViewState.Failed);
        }), doneCallback);
    }

    /// <summary>Grants one of the rewards that a perk offers; <paramref name="index"/> is the player's choice.</summary>
    internal static void ConfirmGardenPerkSelection(this PerksAISubController feature, string perkId, int index)
    {
        CoreGame game = feature.context.Game;
        if (game.metaPerksManager.GetPerkStatus(perkId) == PerkStatus.Selecting)
            game.UpdatePerk(perkId, PerkStatus.Unlocked, 0, [KeyValueGeneric.Create(Perk.KEY_CONVERTED_PERK_SELECTION, index)]);
    }

    /// <summary>ID of the cheapest perk that neighbours still sell; empty if there is none.</summary>
    public static string GetNextNeighborPerkToUnlock(this PerksAISubController feature) =>
        NeighborPerkTemplate.GetAllNeighborPerkTemplates().Where(p => NextLvl(feature.context.Game, p) < p.bonusByLvl.Length)
            .MinBy(p => p.GetCostToLvl(NextLvl(feature.context.Game, p))!.dropCount)?.templateId ?? "";

    public static void ConsumeCostToUnlockNeighborPerk(this PerksAISubController feature, string neighborPerkId)
    {
        CoreGame game = feature.context.Game;
        if (PerkTemplate.GetTemplateById(neighborPerkId) is not NeighborPerkTemplate perk
            || NextLvl(game, perk) is var lvl && lvl >= perk.bonusByLvl.Length)
            return;
        if (perk.GetCostToLvl(lvl) is not { } price || !game.IsHaveEnough(price))
            return;
        game.ConsumeCost(price, AnalyticsSource.Generic_Spend, neighborPerkId);
        NeighborPerks.Teach(game, perk);
    }

    private static int NextLvl(CoreGame game, NeighborPerkTemplate perk) => NeighborPerks.LvlOf(game, perk) + 1;
}
