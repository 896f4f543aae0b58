/*
 * Runs the shop that sells decor for MergeCoinMagicSchool, and the button with its end time and
 * alert. Show rebuilds all offers when the panel opens and again whenever that coin's amount
 * changes, and gives each offer a click handler that calls Buy. The panel asks to be closed when
 * the event id changes. In last-chance mode, closing it also closes the shop through SchoolShop.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIMergeEventStoreButtonExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeEventStoreButton button, string eventId)
    {
        // An unknown event gives an end time of 0.
        button.EndAt = MergeEventDef.GetById(eventId)?.endAt ?? 0;
        button.anchorAlert?.AddOrRemoveChild(Merge.SchoolShop.HasSomething(game));
    }

    public static void OnButtonClick(UIMergeEventStoreButton button) => button.onClick?.Invoke();
}

/// <summary>Furniture that only the school's coins buy.</summary>
public static class UIMergeEventStoreViewExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel)
    {
        // The last-chance text takes the place of the usual text and the timer, so exactly one of
        // the two sets is switched on.
        panel.lastChanceText?.SetActive(panel.IsLastChance);
        panel.GameObject.Find("Panel/Text")?.SetActive(!panel.IsLastChance);
        panel.uiTimer?.GameObject.SetActive(!panel.IsLastChance);
        panel.titleText?.Text = CommonUtil.LString("Merge/Shop");
        panel.anchorResourceList?.AddOrGetChild<ResourceView>()?.Initialize(game, gameView);
        Show(game, gameView, panel);
    }

    public static void OnClose(HouseGame? game, HouseGameView? gameView, UIMergeEventStoreView panel)
    {
        // Closing the panel in normal mode leaves the shop as it is.
        if (panel.IsLastChance && game != null)
            Merge.SchoolShop.Close(game);
    }

    public static void OnCloseButtonClick(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel) => panel.RequestClose();

    /// <summary>
    /// Stops at 0 once the end has passed: an end of 1000 at time 1010 gives 0, not -10. An unknown
    /// event also gives 0.
    /// </summary>
    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel) =>
        panel.uiTimer?.value = Math.Max(0, (MergeEventDef.GetById(panel.EventId)?.endAt ?? 0) - ServerTime.Unix);

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel) => panel.offerSingleItemPool?.ReleaseAll();

    public static void OnModelEventResourceUpdated(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel, ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.MergeCoinMagicSchool)
            Show(game, gameView, panel);
    }

    public static void OnModelEventMergeEventIdChanged(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel, ModelEventMergeEventIdChangedData data) => panel.RequestClose();

    private static void Show(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel)
    {
        // Offers are rebuilt from nothing; without this, each coin change would add a second set.
        panel.offerSingleItemPool!.ReleaseAll();
        foreach (HouseDecorTemplate decor in StaticData.Get<HouseDecorTemplateModel>().All)
        {
            // Decor without a cost, or priced in another resource, is not offered here.
            if (decor.cost is not { specType: SpecType.MergeCoinMagicSchool } price || panel.offerSingleItemPool.Get() is not { } offer)
                continue;
            offer.GetComponentInChildren<TolAssetSpriteRenderer>()?.SetAndUpdateSprite(decor.thumbnailSprite);
            UICostButton button = offer.GetComponentInChildren<UICostButton>(includeInactive: true)!;
            button.Initialize(game, gameView, price);
            offer.Find("Owned")?.SetActive(game.houseManager.GetHouseDecorOwnedCount(decor.templateId) > 0);
            // Assigned, not added, so a pooled offer drops the handler of the decor it showed
            // before.
            button.onClick = () => Buy(game, decor, price);
        }
    }

    private static void Buy(HouseGame game, HouseDecorTemplate decor, LootChest price)
    {
        // Checked at the click, before anything is counted, granted or charged.
        if (!game.IsHaveEnough(price))
            return;
        game.mergeEventManager.IncMergeEventPurchaseCount(decor.templateId);
        game.GrantLoot(new LootChest(SpecType.HouseDecor, IdleNum.one, decor.templateId), AnalyticsSource.Store_DecorSeries);
        // Paid after the grant: a redraw set off by the change in coins then finds the decor
        // already among the owned ones.
        game.ConsumeCost(price, AnalyticsSource.Store_DecorSeries);
        Audio.AudioTrigger.PlaySound("level_up");
    }
}
