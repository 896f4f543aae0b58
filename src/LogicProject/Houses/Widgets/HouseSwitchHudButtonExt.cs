/*
 * Runs the bar of house category buttons: which are shown, selected, locked or badged, and what a
 * click opens. Refresh works out the whole bar from the current game state and keeps no state of
 * its own, so the updates and event handlers can call it in any order. Go, set on each button by
 * OnInitialize, turns a click into a message, an event that opens a view, or a change of the
 * displayed category.
 */
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The buttons that switch between the categories of houses. The current one is marked, and those where the player can do something have a
/// badge.
/// </summary>
public static class HouseSwitchHudButtonExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud)
    {
        foreach (UIHouseCategoryButton button in hud.houseButtons)
            button.onClick = () => Go(game, gameView, button.category);
        Refresh(game, gameView, hud);
    }

    /// <summary>
    /// Refreshed on each update as well as by events, since some of what Refresh reads, such as the
    /// running festival, has no handler of its own here.
    /// </summary>
    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud) => Refresh(game, gameView, hud);

    public static void OnUnload(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud)
    {
        foreach (UIHouseCategoryButton button in hud.houseButtons)
            button.Unload();
    }

    public static void OnModelEventResourceUpdated(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud,
        ModelEventResourceUpdatedData data)
    {
        // Only honey and gems redraw the bar at once; other resources wait for the next update.
        if (data.specType is SpecType.Honey or SpecType.Gems)
            Refresh(game, gameView, hud);
    }

    public static void OnModelEventHouseDecorSeenUpdated(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud,
        ModelEventHouseDecorSeenUpdatedData data) => Refresh(game, gameView, hud);

    public static void OnModelEventHouseOptionsChanged(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud,
        ModelEventHouseOptionsChangedData data) => Refresh(game, gameView, hud);

    public static void OnModelEventHouseDecorOwnedCountChanged(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud,
        ModelEventHouseDecorOwnedCountChangedData data) => Refresh(game, gameView, hud);

    public static void OnModelEventHouseDecorInstanceCreated(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud,
        ModelEventHouseDecorInstanceCreatedData data) => Refresh(game, gameView, hud);

    public static void OnViewEventHouseDisplayCategoryChanged(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud,
        ViewEventHouseDisplayCategoryChangedData data) => Refresh(game, gameView, hud);

    /// <summary>Opens a category of houses: its own panel if it has one, otherwise its room.</summary>
    private static void Go(HouseGame game, HouseGameView gameView, HouseCategory category)
    {
        switch (category)
        {
            // Event is caught here only while it is locked. Once Challenges.IsKnown is true, this
            // case no longer matches and the default switches to the category.
            case HouseCategory.Event when !Challenges.IsKnown(game):
                Panel.Say("Bears/FromQuest", Income.GardenProgress.QuestsLeft(game, Challenges.FromQuest));
                break;
            case HouseCategory.Festival:
                gameView.ViewEventFestivalEventViewOpen?.Invoke(
                    EventDataPool.instance.GetViewEventFestivalEventViewOpenData(isLastChance: false));
                break;
            case HouseCategory.Merge:
                gameView.ViewEventMergeEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventMergeEventViewOpenData());
                break;
            case HouseCategory.DecorShop:
                gameView.ViewEventDecorShopOverlayOpen?.Invoke(
                    EventDataPool.instance.GetViewEventDecorShopOverlayOpenData(AnalyticsSource.DecorShopGuest_Open));
                break;
            default: gameView.SetDisplayHouseCategory(category, ignoreLock: false); break;
        }
    }

    private static void Refresh(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud)
    {
        // No work is done for a hidden view; the next update after it is displayed brings the bar
        // up to date.
        if (!gameView.IsViewDisplayed)
            return;
        foreach (UIHouseCategoryButton button in hud.houseButtons)
        {
            // The merge button needs both an opened event and an active definition; the festival
            // button needs only a running festival.
            button.GameObject.SetActive(button.category switch
            {
                HouseCategory.Festival => Festival.Festivals.Running(game) != null,
                HouseCategory.Merge => game.mergeEventManager.wasEventOpened && MergeEventDef.GetActive() != null,
                _ => true,
            });
            button.SetIsSelected(button.category == gameView.CurHouseCategory);
            // Uses the same test as Go, so the locked button is the one whose click gives the
            // message.
            button.SetIsLocked(button.category == HouseCategory.Event && !Challenges.IsKnown(game));
            bool isNew = button.category switch
            {
                HouseCategory.Ours => NewRooms.Unvisited(game).Any(),
                HouseCategory.Event => Challenges.IsNew(game),
                _ => false,
            };
            // The new mark has priority over the alert: with an unvisited room and unseen pieces
            // both present, Ours gets the new mark only.
            button.anchorNew?.AddOrRemoveChild(isNew);
            // The switch is evaluated only when isNew is false. For Event a verdict counts only
            // once the challenges are known; for Festival either a piece to buy or a part of at
            // least 1 is enough.
            button.anchorAlert?.AddOrRemoveChild(!isNew && button.category switch
            {
                HouseCategory.Request => game.GetHouseAlertCount() > 0,
                HouseCategory.Ours => game.IsHaveUnseenDecors(),
                HouseCategory.Event => Challenges.IsKnown(game) && Challenges.Verdict(game) != null,
                HouseCategory.Festival => game.IsHaveFestivalHouseDecorPurchasable() || Festival.FestivalBear.Part(game) >= 1,
                HouseCategory.Merge => game.IsHaveMergeStoreAlert(),
                HouseCategory.DecorShop => DecorShop.IsFresh(game),
                _ => false,
            });
        }
    }
}
