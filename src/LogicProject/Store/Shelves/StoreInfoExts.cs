/*
 * Fills the small parts of an offer's view: purchases left, badge, background, bear, skin, tea
 * pass, box and list of goods. Each class serves one kind of view, reads info.Offer and works
 * without the others. The work is done in OnInitialize; the tea pass and the box also have
 * OnUpdateFourFPS for their timers, which OnInitialize calls so that the timers are right from the
 * start. View parts are mostly checked for null, so a layout can leave them out.
 */
using Tolvane.Merrowdale.Lootboxes;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

public static class StoreItemInfoPurchaseCountExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoPurchaseCount info)
    {
        TolSpecialOffer offer = info.Offer!;
        // A limit of 1 gets no count; the count is for offers that can be bought at least twice.
        bool isLimited = offer.maxPurchaseCount > 1;
        info.panel?.SetActive(isLimited && !offer.IsLimitReached());
        // While a cooldown is running the offer will come back, so the panel for "all bought"
        // stays hidden until GetCDUntil has passed.
        info.purchasedAllPanel?.SetActive(offer.IsLimitReached() && offer.GetCDUntil() <= ServerTime.Utc);
        // With 3 allowed and 1 bought, left is 2. The text is then "2" if numberOnly is set, or
        // else Shop/Limit with 2 and 3.
        int left = offer.maxPurchaseCount - offer.boughtCount;
        info.countText?.Text = info.numberOnly ? new StringParamLoc("{0}", left) : new StringParamLoc("Shop/Limit", left, offer.maxPurchaseCount);
    }
}

/// <summary>Only a present gets a badge.</summary>
public static class StoreItemInfoAlertExt
{
    /// <summary>
    /// A null cost marks a present. Without an offer the pattern fails, so no badge is asked for.
    /// </summary>
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoAlert info) =>
        info.anchorAlert?.AddOrRemoveChild(info.Offer is { cost: null } present && !present.IsLimitReached());

    public static void OnUnload(BaseGame? game, BaseGameView? gameView, StoreItemInfoAlert info) => info.anchorAlert?.Unload();
}

public static class StoreItemInfoBackgroundExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoBackground info)
    {
        // The prefab has to be set before AddOrGetChild, which gets the background from this
        // anchor. Without a prefab, the layout element keeps the size that it has.
        info.anchor?.SetPrefab(info.Offer?.offerStorePrefab);
        if (info.Offer?.offerStorePrefab != null && info.anchor?.AddOrGetChild<StoreOfferBackground>() is { } ground)
            info.layoutElement?.preferred = ground.size * info.layoutScale;
    }
}

public static class StoreItemInfoFestivalExt
{
    /// <summary>Who comes with the parcel; what is for the festival is held up by the bear who gathers for it.</summary>
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoFestival info)
    {
        LootChest[] goods = info.Offer?.buy ?? [];
        // A BattlePassStaff entry goes first, so a parcel with both a gardener and a skin shows
        // the gardener. Cobnut is the choice only if no such entry gives a dropType and the goods
        // hold a skin or a festival resource.
        string? unit = Array.Find(goods, static b => b.specType == SpecType.BattlePassStaff)?.dropType
            ?? (Array.Exists(goods, static b => b.specType == SpecType.Skin || SpecTypeExt.IsFestivalResource(b.specType)) ? Festival.FestivalBear.Cobnut : null);
        info.specialUnitInfo?.GameObject.SetActive(unit != null);
        if (unit != null)
            info.specialUnitInfo?.Initialize(game, gameView, unit);
    }
}

public static class StoreItemInfoSkinExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoSkin info)
    {
        // Only the first skin counts. A null result, from no offer, no goods or no skin, hides the
        // panel.
        string? skin = Array.Find(info.Offer?.buy ?? [], static b => b.specType == SpecType.Skin)?.dropType;
        info.skinInfo?.GameObject.SetActive(skin != null);
        if (skin != null)
            info.skinInfo?.Initialize(game, gameView, skin);
    }
}

/// <summary>How many mornings bring tea, and when the next is.</summary>
public static class StoreItemInfoSkipItPassExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoSkipItPass info) => OnUpdateFourFPS(game, gameView, info);

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, StoreItemInfoSkipItPass info)
    {
        // For offers other than the tea pass left is 0, which hides both panels and ends the
        // method before any text is set.
        int left = info.Offer?.id == Store.TeaPass.OfferId ? Store.TeaPass.MorningsLeft(game) : 0;
        info.claimsLeftPanel?.SetActive(left > 0);
        info.nextTimerPanel?.SetActive(left > 0);
        if (left == 0)
            return;
        info.claimsLeftText?.Text = new StringParamLoc("Shop/TeaToCome", left);
        // Max keeps the countdown from going below zero when the tin is already due: with NextTin
        // at 1000 and the clock at 1005, it shows 0 and not -5 seconds.
        info.nextTimer?.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(Math.Max(0, Store.TeaPass.NextTin(game) - ServerTime.Unix)));
    }
}

/// <summary>A key is shown with the box that it opens; what is in it, and how often, can be seen before anything is paid.</summary>
public static class StoreItemInfoLootboxExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoLootbox info)
    {
        LootboxTemplate? box = BoxOf(info);
        info.GameObject.SetActive(box != null);
        info.boxNameText?.Text = box?.name ?? default(StringParamLoc);
        // A box is found only if the offer has a first item, so buy[0] exists whenever box isn't
        // null. An offer of the box itself gets no count; a key shows how many of its kind the
        // player has.
        info.itemCountText?.Text = box == null || info.Offer!.buy![0] is { specType: SpecType.Lootbox } key ? "" : new StringParamLoc("Shop/Have", game.GetResourceCount(info.Offer.buy[0].specType));
        OnUpdateFourFPS(game, gameView, info);
    }

    /// <summary>When a daily box comes back.</summary>
    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, StoreItemInfoLootbox info)
    {
        // The subtraction comes before the ?? operator: without an offer it gives null, and the
        // whole becomes zero, which hides the timer.
        TimeSpan left = info.Offer?.GetCDUntil() - ServerTime.Utc ?? TimeSpan.Zero;
        info.resetTimerPanel?.SetActive(left > TimeSpan.Zero);
        if (left > TimeSpan.Zero)
            info.resetTimer?.SetTimeSpan(left);
    }

    /// <summary>
    /// BoxOf can't be null for a visible view, because OnInitialize hides the view if there is no
    /// box.
    /// </summary>
    public static void OnInfoButtonClick(BaseGame game, BaseGameView gameView, StoreItemInfoLootbox info) => LootBoxInfoViewExt.Open(game, gameView, BoxOf(info)!.templateId);

    /// <summary>
    /// Only the first item decides. The list pattern also covers null and empty goods, which give
    /// no box.
    /// </summary>
    private static LootboxTemplate? BoxOf(StoreItemInfoLootbox info) => info.Offer?.buy is [{ } first, ..] ? LootboxKeys.BoxOf(first) : null;
}

/// <summary>Everything that a parcel of several things holds. A badge says that something in it was never on the school's table.</summary>
public static class StoreItemInfoMergeExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoMerge info)
    {
        // Where words say what comes, there is no room for pictures.
        LootChest[] goods = info.Offer is { desc.term: null, buy: { } all } ? all : [];
        // Goods is also empty for an offer with a description, so such an offer hides this view
        // just as a single item does.
        info.GameObject.SetActive(goods.Length > 1);
        info.anchorAlert?.AddOrRemoveChild(Array.Exists(goods, g => g is { specType: SpecType.MergeBoardItem, dropType: { } item } && !game.mergeEventManager.IsSeen(item)));
        info.rewardInfo?.Initialize(game, gameView, goods.FirstOrDefault());
        // Icons from an earlier call go back to the pool first, or they would stay beside the new
        // ones. The first item uses rewardInfo and the others use the pool, so three goods take
        // two pooled icons.
        info.extraRewardPool?.ReleaseAll();
        foreach (LootChest more in goods.Skip(1))
            info.extraRewardPool?.Get<UIChestInfo>()?.Initialize(game, gameView, more);
    }
}
