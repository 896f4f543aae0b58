using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.Model;

/// <summary>Rules of the houses: payments, rewards, badges, and the decor in the rooms.</summary>
public static partial class HouseGameExt
{
    private const float StrollSpeed = 0.32f;

    public static void PostInitialize(HouseGame game, MetaSaveGame save) => game.isInitialized = true;

    public static float GetMoveSpeed(HouseGame game, Unit unit) => StrollSpeed;

    /// <summary>Passes rewards to the garden, which knows where each kind is stored.</summary>
    public static void GrantLoot(HouseGame game, LootChest reward, AnalyticsSource src, string secondaryContext) =>
        game.GrantInGarden!(reward, src, secondaryContext);

    public static void ModifyResourceCount(
        HouseGame game, SpecType specType, IdleNum delta, TemplateObject[]? fromObjs, AnalyticsSource src, string secondaryContext) =>
        game.ChangeResource(specType, delta, src, secondaryContext, fromObjs);

    public static void ConsumeCost(this HouseGame game, LootChest price, AnalyticsSource source, string context = "")
    {
        if (SharedPurse.IsPaid(price))
            game.ModifyResourceCount(price.specType, IdleNum.zero - price.dropCount, source, context);
    }

    /// <summary>The number on the houses' badge. It counts only what the player can do right now.</summary>
    public static int GetHouseAlertCount(HouseGame game)
    {
        if (!HouseGate.IsOpen(game))
            return 0;
        House? wish = game.houseManager.GetHouse(HouseType.Request);
        return wish == null || game.IsCanHouseComplete() ? 1 : CountPayable(game, wish);
    }

    /// <summary>How many of the pieces missing for a wish the player can afford together, starting with the cheapest.</summary>
    private static int CountPayable(HouseGame game, House wish) =>
        Wishes.Missing(wish).Select(id => HouseDecorTemplate.GetById(id)!.GetCost(game.houseManager)!)
            .GroupBy(static price => (price.specType, price.dropType), static price => price.dropCount)
            .Sum(prices =>
            {
                IdleNum sum = IdleNum.zero;
                (SpecType kind, string? of) = prices.Key;
                return prices.Order().TakeWhile(price => game.IsHaveEnough(new LootChest(kind, sum += price, of))).Count();
            });

    public static bool IsCanHouseComplete(this HouseGame game) =>
        game.houseManager.GetHouse(HouseType.Request) is { } wish && !Wishes.Missing(wish).Any();

    public static bool IsHaveFestivalHouseDecorPurchasable(HouseGame game) => Festival.Festivals.CanBuySomething(game);

    public static bool IsHaveMergeStoreAlert(HouseGame game) => MergeEventDef.GetActive() != null && Merge.SchoolShop.HasSomething(game);

    public static int GetHouseUnlockAtMainChapter(this HouseGame game, HouseType houseType) =>
        houseType.category == HouseCategory.Ours ? OurRoomDef.GetRoomDefByIndex(houseType.index)?.mainChap ?? int.MaxValue : 0;
}
