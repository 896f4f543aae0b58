/*
 * Runs the shop panel of the merge event, which shows the pieces of one room and two pools of
 * store offers. ShowRoom draws the room that SchoolShop reports and tells the player when it has
 * changed. It runs at opening and after each change of the event's coins, while a store update
 * refills the offers. The panel closes when the event id changes, and unloading releases both
 * pools.
 */
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

/// <summary>The shop of the cooking school: furniture for the school's coins, and other offers.</summary>
public static class UIMergeEventStoreViewExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel)
    {
        panel.lastChanceText!.SetActive(panel.IsLastChance);
        panel.uiTimer!.GameObject.SetActive(!panel.IsLastChance);
        panel.titleText!.Text = ScriptLocalization.Merge.Shop;
        panel.resourceView!.Initialize(game, gameView);
        // Has to come before ShowRoom, which would otherwise take the first display for a change
        // of room and announce it.
        panel.RoomId = SchoolShop.Room(game);
        ShowRoom(game, panel);
        EventRoom.WhenTabOpens(panel.offerSingleItemPool!, () => ShowOffers(game, panel));
    }

    public static void OnCloseButtonClick(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel) => panel.RequestClose();

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel) =>
        panel.uiTimer!.timerText!.Text = TimeLeft.Until(MergeEventDef.GetById(panel.EventId)?.endAt ?? 0);

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel)
    {
        panel.offerSingleItemPool?.ReleaseAll();
        panel.offerMultiItemPool?.ReleaseAll();
    }

    public static void OnModelEventResourceUpdated(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel,
        ModelEventResourceUpdatedData data)
    {
        // Other resources do not matter here. Spending these coins can change what is owned, and
        // so which room is current.
        if (data.specType == SpecType.MergeCoinMagicSchool)
            ShowRoom(game, panel);
    }

    public static void OnModelEventMergeEventIdChanged(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel,
        ModelEventMergeEventIdChangedData data) => panel.RequestClose();

    public static void OnModelEventTolStoreUpdated(HouseGame game, HouseGameView gameView, UIMergeEventStoreView panel,
        ModelEventTolStoreUpdatedData data) => ShowOffers(game, panel);

    private static void ShowOffers(HouseGame game, UIMergeEventStoreView panel)
    {
        EventRoom.ShowOffers(panel, panel.offerSingleItemPool!, game.storeManager.tolStoreData?.mergeOutfitAndSpawnerSets);
        EventRoom.ShowOffers(panel, panel.offerMultiItemPool!, game.storeManager.tolStoreData?.mergeOfferSets);
    }

    private static void ShowRoom(HouseGame game, UIMergeEventStoreView panel)
    {
        string room = SchoolShop.Room(game);
        if (room != panel.RoomId)
        {
            // Another piece is for sale now where the player has just clicked.
            Panel.IgnoreSecondClick();
            Panel.Say("Merge/NextRoom");
        }
        // Remembering the room makes the message appear once for each change: the next call finds
        // the same room and only redraws it.
        panel.RoomId = room;
        EventRoom.Show(panel, room, id => SchoolShop.IsOwned(game, id), id => SchoolShop.Buy(game, id), isDreamt: true);
    }
}
