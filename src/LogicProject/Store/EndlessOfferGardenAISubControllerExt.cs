using System.Runtime.CompilerServices;
using Tolvane.Merrowdale.Endings;
using Tolvane.Merrowdale.Store;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.AI;

/// <summary>An endless series of offers. Every second one is free.</summary>
public static class EndlessOfferGardenAISubControllerExt
{
    private static readonly string[] products = ["Endless2", "Endless3", "Endless4", "Endless6", "Endless8", "Endless10"];

    private static readonly LootChest[] presents =
        [
            LootChest.ChestGems(4), LootChest.ChestLootBoxKeySmall(1), LootChest.ChestHoney(40), LootChest.ChestSkipAdTix(2),
            LootChest.ChestGoldTokenMid(1), LootChest.ChestLootboxKeyOutfitSmall(1)
        ];

    private static readonly ConditionalWeakTable<GardenGameAI, EndlessOfferGardenAISubController> features = [];

    /// <summary>
    /// Returns this garden's controller for the endless offer. The module creates it, since the client's list of controllers doesn't
    /// contain it.
    /// </summary>
    internal static EndlessOfferGardenAISubController Of(GardenLogicContext context)
    {
        if (!features.TryGetValue(context.Ai, out EndlessOfferGardenAISubController? feature))
        {
            features.Add(context.Ai, feature = new EndlessOfferGardenAISubController());
            feature.Initialize(context);
        }
        return feature;
    }

    public static void OnUpdateFourFPS(EndlessOfferGardenAISubController feature, GardenLogicContext context, float deltaTime) =>
        Follow(context.Game);

    /// <summary>Starts the series on the day of the week when it is due, and ends it some days later.</summary>
    internal static void Follow(GardenGame game)
    {
        EndlessOfferData offer = game.storeManager.endlessOfferData;
        string? running = OfferWeek.IsKnown(game) ? OfferWeek.Endless : null;
        if (offer.eventId == running || Present(game) != null && !EventPayouts.CanShow(game))
            return;
        EventPayouts.Pay(game, UnclaimedRewards.ByEndlessOffer(game), AnalyticsSource.Store_Endless);
        string? old = offer.eventId;
        offer.Reset();
        offer.eventId = running;
        game.ModelEventEndlessOfferChanged.Invoke(EventDataPool.instance.GetModelEventEndlessOfferChangedData(old ?? "", running ?? ""));
    }

    /// <summary>The free step that the last purchase includes; null if the player has taken it or bought nothing.</summary>
    private static TolEndlessOffer? Present(GardenGame game) =>
        game.storeManager.endlessOfferData.boughtIndex > 0 && GetEndlessOffer(game, NextIndex(game)) is { cost: null } step ? step : null;

    internal static LootChest[] TakePresent(GardenGame game)
    {
        if (Present(game) is not { } step)
            return [];
        game.storeManager.endlessOfferData.boughtIndex = step.index;
        return [step.buy!];
    }

    public static bool IsEndlessOfferActive(this EndlessOfferGardenAISubController feature) =>
        feature.Garden.Game.storeManager.endlessOfferData.eventId != null;

    public static TolEndlessOffer? GetEndlessOffer(GardenGame game, int index)
    {
        int round = index / 2;
        if (index % 2 == 0)
            return TolEndlessOffer.CreateFree(index, presents[round % presents.Length]);
        IapProduct? product = TolStoreTemplate.GetTemplate()?.GetIAPProductByKey(products[round % products.Length]);
        return product == null ? null : TolEndlessOffer.Create(index, product.ToLootChest(), product.GetItem()!);
    }

    internal static TolEndlessOffer? GetEndlessOffer(this EndlessOfferGardenAISubController feature, int index) =>
        GetEndlessOffer(feature.Garden.Game, index);

    public static void Purchase(this EndlessOfferGardenAISubController feature, int claimIndex)
    {
        GardenLogicContext context = feature.Garden;
        if (claimIndex != NextIndex(context.Game) || !feature.IsEndlessOfferActive() || feature.GetEndlessOffer(claimIndex) is not { } step)
            return;
        if (step.cost == null)
            HandOver(context.Game, step, isPaid: false);
        else
            Counter.Buy(step.cost, _ => HandOver(context.Game, step, isPaid: true));
    }

    /// <summary>
    /// Grants a product that was paid for, but not delivered because the game was closed. Returns false if the product isn't the next step
    /// of the running series; the shop then grants it.
    /// </summary>
    public static bool HandleIAPPurchase(EndlessOfferGardenAISubController feature, GardenLogicContext context, string productId)
    {
        if (!feature.IsEndlessOfferActive() || GetEndlessOffer(context.Game, NextIndex(context.Game)) is not { cost: { } price } step
            || (price.prop1 != productId && price.prop2 != productId))
            return false;
        HandOver(context.Game, step, isPaid: true);
        return true;
    }

    internal static int NextIndex(BaseGame game) => Math.Max(0, game.storeManager.endlessOfferData.boughtIndex + 1);

    private static void HandOver(GardenGame game, TolEndlessOffer step, bool isPaid)
    {
        EndlessOfferData offer = game.storeManager.endlessOfferData;
        offer.boughtIndex = Math.Max(offer.boughtIndex, step.index);
        List<LootResult> got = Counter.Give(game, [step.buy!], isPaid ? AnalyticsSource.Store_IAP : AnalyticsSource.Store_Endless,
            offer.eventId ?? "");
        game.ModelEventEndlessOfferPurchased.Invoke(
            EventDataPool.instance.GetModelEventEndlessOfferPurchasedData(offer.eventId ?? "", step.index, got));
    }
}
