/*
 * Opens the festival panel, fills it and keeps it current while it is displayed. Initialize sets
 * up everything that stays the same and then runs the periodic update once, so that the timers and
 * guest panels are right from the start. The panel has two modes: during a festival it shows the
 * timer and the helpers and closes itself when the festival ends; in last-chance mode it shows
 * only the room and what can still be bought. Purchases, changed token counts and shop updates
 * redraw just the part that they affect.
 */
using Lantern;
using Tolvane.Merrowdale.Festival;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>The festival panel: its room with the missing pieces, and the two bears who help to earn tokens.</summary>
public static class UIFestivalEventViewExt
{
    private const float WithoutHelp = 1300;

    /// <summary>
    /// Returns null if there is no view or no suitable festival. The last chance accepts a festival
    /// that is over, because tokens may be left to spend; otherwise the festival must still be
    /// running.
    /// </summary>
    internal static UIFestivalEventView? Open(HouseGame game, HouseGameView? view, bool isLastChance) =>
        (isLastChance ? Festivals.Latest(game) : Festivals.Running(game)) is { } festival && view != null
            ? Panel.Open<UIFestivalEventView>("festival/festival", panel => panel.Initialize(game, view, festival.id, isLastChance))
            : null;

    public static void Initialize(HouseGame game, HouseGameView gameView, UIFestivalEventView panel)
    {
        if (FestivalDef.GetById(panel.FestivalId) is not { } festival)
            return;
        game.festivalManager.wasEventOpened = true;
        panel.titleText!.Text = CommonUtil.LString("Festival/" + festival.eventType);
        panel.lastChanceText!.SetActive(panel.IsLastChance);
        panel.uiTimer!.GameObject.SetActive(!panel.IsLastChance);
        panel.helpPanel!.SetActive(!panel.IsLastChance);
        if (panel.IsLastChance)
            Panel.SetHeight(panel.uiTimer, WithoutHelp);
        // Must be set before the first OnUpdateFourFPS below, which calls it without a null check.
        panel.IsSpecialGuestHere = () => FestivalGuest.IsReady(game);
        panel.guestUnitInfo?.Initialize(game, gameView, FestivalGuest.Baker);
        panel.resourceView?.Initialize(game, gameView);
        ShowRoom(game, gameView, panel);
        // The offers are filled in through this callback, and again whenever the shop's data
        // changes.
        EventRoom.WhenTabOpens(panel.offerPool!, () => ShowOffers(game, gameView, panel));
        OnUpdateFourFPS(game, gameView, panel);
    }

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIFestivalEventView panel)
    {
        // In last-chance mode the festival is normally over, so the check below would close the
        // panel at once.
        if (panel.IsLastChance)
            return;
        // The id is compared too: if another festival has begun, this panel would show the old
        // one's room beside the new one's end time.
        if (Festivals.Running(game) is not { } festival || festival.id != panel.FestivalId)
        {
            panel.RequestClose();
            return;
        }
        panel.uiTimer!.timerText!.Text = TimeLeft.Until(festival.endAt);
        panel.bearButton?.Initialize(game, gameView, 0);
        bool isGuestHere = panel.IsSpecialGuestHere!();
        panel.guestReadyPanel!.SetActive(isGuestHere);
        panel.guestTimerPanel!.SetActive(!isGuestHere);
        foreach (Graphic ground in panel.guestTimerBgs)
            ground.Color = isGuestHere ? panel.bgColorReady : panel.bgColorNotReady;
        panel.guestReadyText!.Text = CommonUtil.LString(FestivalGuest.IsBubblesNext(game) ? "Festival/AskBubbles" : "Festival/Baker");
        // The countdown is only set while the baker is away, since its panel is hidden otherwise.
        if (!isGuestHere)
            panel.guestTimer!.timerText!.Text = TimeUtil.GetTimeSpanStringShort(FestivalGuest.UntilNext(game));
    }

    public static void OnCloseButtonClick(HouseGame game, HouseGameView gameView, UIFestivalEventView panel) => panel.RequestClose();

    public static void OnGuestButtonClick(HouseGame game, HouseGameView gameView, UIFestivalEventView panel)
    {
        // The panel belongs to a house game, but the minigames need the garden, so both the
        // garden's game and its view are fetched here. Without them the click does nothing.
        if (Core.GameModes.instance is { gardenGame: { } garden, gardenGameView: { } gardenView })
            FestivalGuest.Play(garden, gardenView);
    }

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIFestivalEventView panel)
    {
        panel.offerPool?.ReleaseAll();
        panel.bearButton?.Unload();
    }

    /// <summary>
    /// Redraws the room when a festival currency changes, because the player may now be able to
    /// afford other pieces. Other resources are ignored.
    /// </summary>
    public static void OnModelEventResourceUpdated(HouseGame game, HouseGameView gameView, UIFestivalEventView panel,
        ModelEventResourceUpdatedData data)
    {
        if (data.specType.IsFestivalResource())
            ShowRoom(game, gameView, panel);
    }

    public static void OnModelEventFestivalChanged(HouseGame game, HouseGameView gameView, UIFestivalEventView panel,
        ModelEventFestivalChangedData data) => panel.RequestClose();

    public static void OnModelEventTolStoreUpdated(HouseGame game, HouseGameView gameView, UIFestivalEventView panel,
        ModelEventTolStoreUpdatedData data) => ShowOffers(game, gameView, panel);

    private static void ShowOffers(HouseGame game, HouseGameView gameView, UIFestivalEventView panel) =>
        EventRoom.ShowOffers(panel, panel.offerPool!, game.storeManager.tolStoreData?.festDailySets,
            game.storeManager.tolStoreData?.festOfferSets);

    private static void ShowRoom(HouseGame game, HouseGameView gameView, UIFestivalEventView panel)
    {
        if (game.houseManager.GetHouse(HouseType.Festival) is not { } room)
            return;
        // Wishes lists what the room lacks, while EventRoom asks whether a piece is owned, so the
        // answer is the negated lookup. The set is built anew on each call and thus reflects the
        // latest purchase.
        HashSet<string> missing = [.. Wishes.Missing(room)];
        EventRoom.Show(panel, room.houseTemplateId, id => !missing.Contains(id), id => Buy(game, gameView, panel, id));
    }

    private static void Buy(HouseGame game, HouseGameView gameView, UIFestivalEventView panel, string decorId)
    {
        // The request goes out first: the redraw and the reward check below both read which pieces
        // the room lacks.
        gameView.ViewEventHouseDecorUnlockRequested?.Invoke(
            EventDataPool.instance.GetViewEventHouseDecorUnlockRequestedData(HouseType.Festival, decorId, 0));
        ShowRoom(game, gameView, panel);
        // This call both checks and grants. It returns an empty array while a piece is missing or
        // if the reward was given before, so it can follow each purchase; a non-empty result is
        // already in the player's possession.
        if (Festivals.GrantRoomReward(game) is not { Length: > 0 } thanks)
            return;
        // The reward may be a costume that the shop still offers.
        gameView.ViewEventTolStoreUpdateRequested?.Invoke(EventDataPool.instance.GetViewEventTolStoreUpdateRequestedData());
        UIChestOpeningViewExt.Present(game, gameView, thanks, ScriptLocalization.Festival.Finished);
    }
}
