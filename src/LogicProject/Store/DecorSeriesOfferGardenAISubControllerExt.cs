using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Store;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>An offer of furniture in one style. It has three steps, each more expensive than the one before; the first is free.</summary>
public static class DecorSeriesOfferGardenAISubControllerExt
{
    private static readonly int[] piecesOfStep = [1, 2, 2];
    private static readonly LootChest[] extraOfStep =
    [
        LootChest.ChestGems(3), LootChest.ChestHeart(new IdleNum(1)), LootChest.ChestLootBoxKeyMid(1)
    ];

    internal static int Steps => piecesOfStep.Length;

    public static void OnUpdateFourFPS(DecorSeriesOfferGardenAISubController feature, GardenLogicContext context, float deltaTime) =>
        Follow(context.Game);

    public static void Purchase(this DecorSeriesOfferGardenAISubController feature, int stepIndex)
    {
        GardenLogicContext context = feature.Garden;
        GardenGame game = context.Game;
        DecorSeriesOfferData series = game.storeManager.decorSeriesOfferData;
        if (series.windowId == null || stepIndex != series.boughtStepIndex + 1 || stepIndex >= Steps)
            return;
        LootChest? price = PriceOf(game, stepIndex);
        Payment.Pay(context, price, AnalyticsSource.Store_DecorSeries, series.windowId, error =>
        {
            if (error != null)
            {
                Panel.Say(error);
                return;
            }
            series.boughtStepIndex = stepIndex;
            List<LootResult> got = Counter.Give(game, GoodsOf(game, stepIndex), AnalyticsSource.Store_DecorSeries, series.windowId);
            foreach (string piece in price == null ? [] : PiecesOf(game, stepIndex))
                CountAsBought(game, piece);
            game.ModelEventDecorSeriesPurchased.Invoke(EventDataPool.instance.GetModelEventDecorSeriesPurchasedData(got));
        });
    }

    /// <summary>Counts a paid piece for tasks, and adds it to the current wish if it is missing there, as the catalogue does.</summary>
    private static void CountAsBought(GardenGame game, string decorId)
    {
        game.ModifyPlayerStatInt(PlayerStat.HouseDecorUnlocked, 1);
        if (Core.GameModes.instance?.houseGame is { } houses)
            Wishes.Share(houses, decorId);
    }

    /// <summary>Starts a new series on the day of the week when it is due, and ends it at the end of the week.</summary>
    internal static void Follow(GardenGame game)
    {
        DecorSeriesOfferData series = game.storeManager.decorSeriesOfferData;
        string? running = OfferWeek.IsKnown(game) && HouseGate.IsOpen(game) ? OfferWeek.Series : null;
        if (series.windowId != running)
            Change(game, series, running);
    }

    private static void Change(GardenGame game, DecorSeriesOfferData series, string? running)
    {
        series.Reset();
        series.windowId = running;
        if (running != null)
        {
            DailyDecorGenManager memory = series.GetOrCreateGenManager();
            series.festivalSetId = DecorShop.DrawSet(game, memory, CatalogGroupType.General);
            series.offerDecorIds = [.. DecorShop.DrawPieces(game, memory, series.festivalSetId, [], piecesOfStep.Sum())
                .OrderBy(id => HoneyFor(game, id))];
        }
        game.ModelEventDecorSeriesChanged.Invoke(EventDataPool.instance.GetModelEventDecorSeriesChangedData());
    }

    internal static IEnumerable<LootChest> GoodsOf(BaseGame game, int step) =>
        PiecesOf(game, step).Select(static id => LootChest.ChestHouseDecor(id, 1)).Append(extraOfStep[step]);

    /// <summary>
    /// The price of a step: the sum of the catalogue prices of its furniture. Its extra reward is free, and so is the whole first step.
    /// </summary>
    internal static LootChest? PriceOf(BaseGame game, int step) => step == 0
        ? null
        : LootChest.ChestHoney(PiecesOf(game, step).Aggregate(IdleNum.zero, (sum, id) => sum + HoneyFor(game, id)));

    /// <summary>The price of a piece in honey. For the few pieces that cost gems, a high price is assumed.</summary>
    private static IdleNum HoneyFor(BaseGame game, string decorId) =>
        HouseDecorTemplate.GetById(decorId)!.GetCost(game.houseManager) is { specType: SpecType.Honey } cost
            ? cost.dropCount
            : new IdleNum(150);

    private static IEnumerable<string> PiecesOf(BaseGame game, int step) =>
        game.storeManager.decorSeriesOfferData.offerDecorIds.Skip(piecesOfStep.Take(step).Sum()).Take(piecesOfStep[step]);
}
