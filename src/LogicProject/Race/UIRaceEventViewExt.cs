/*
 * Runs the main race panel: title, clothes, bonuses, box, timer, leaderboard and the picture of
 * the race. Initialize builds it, and OnOpen then scrolls to the player and saves the place as
 * seen. Later events about clothes, names, points and leaderboards mostly end in ShowStanding,
 * which redraws the list and the picture and stores the player's place in view.OwnPlace.
 * Scrolling, opening and the copy of the player's line rely on that stored place, so it must be
 * renewed whenever the entries change.
 */
using Lantern;
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

public static class UIRaceEventViewExt
{
    /// <summary>
    /// Height of the copied line above its anchor when it is shown at the lower end of the list.
    /// </summary>
    private const float FromBottom = 48;

    /// <summary>
    /// Expects the id of a known race that has a row in the table of races. The leaderboard may be
    /// null; the player's place is then -1.
    /// </summary>
    public static void Initialize(BaseGame game, BaseGameView gameView, UIRaceEventView view, string eventId,
        dbLeaderboardEntry<Avatar>[]? leaderboardEntries)
    {
        LiveEventDef race = LiveEventDef.GetById(eventId)!;
        view.titleText!.Text = TitleOf(race);
        ShowBears(game, gameView, view);
        foreach (string outfit in RaceRow.Of(race).Outfits)
            view.featuredOutfitsPool!.Get<UIRaceFeaturedOutfitView>()!.Initialize(game, gameView, outfit);
        view.bonusScroller!.Initialize(game, gameView, eventId, isDelayLoad: false, isKeepPosition: false);
        view.featuredBoxInfo!.Initialize(game, gameView, new LootChest(SpecType.Lootbox, IdleNum.one, Races.BoxOf(race)));
        // Must come before Tell, because it sets view.OwnPlace, which is used there.
        ShowStanding(game, gameView, view, leaderboardEntries, isFirst: true);
        // Compares with the place saved at the last opening, so it has to run before OnOpen
        // overwrites that place. If 4 was saved and the place is now 6, two rivals have passed.
        StageOf(view).Tell(leaderboardEntries, view.OwnPlace, Races.Passed(game, view.OwnPlace));
        ShowTime(view, race);
        view.leaderboardScroller!.enhancedGrid!.onScrolled += (_, _, _) => KeepOwnLine(view);
    }

    /// <summary>Scrolls to the player's line in the leaderboard, and saves the place as seen.</summary>
    public static void OnOpen(BaseGame game, BaseGameView gameView, UIRaceEventView view)
    {
        // A place of -1 is saved too. Races.Passed then returns 0, so the next opening reports no
        // overtaking.
        int place = view.OwnPlace;
        if (place >= 0)
            view.leaderboardScroller!.enhancedGrid!.JumpTo(place, new System.Numerics.Vector2(0, 0.5f), 0.5f);
        (game.liveEventManager.lastSeenRaceRank, game.liveEventManager.lastSeenRacePts) = (place,
            (int)(place < 0 ? 0 : view.leaderboardScroller!.Entries![place].aiScore));
    }

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, UIRaceEventView view)
    {
        // Checked on each of these updates, so the panel closes itself soon after the race ends.
        if (LiveEventDef.GetById(view.EventId) is { } race && race.IsActive())
            ShowTime(view, race);
        else
            view.RequestClose();
    }

    public static void OnCustomizeButtonClick(BaseGame game, BaseGameView gameView, UIRaceEventView view) =>
        OutfitCustomizeViewExt.Open((GardenGame)game, (GardenGameView)gameView);

    public static void OnStoreButtonClick(BaseGame game, BaseGameView gameView, UIRaceEventView view) =>
        StoreItemRaceSetCellExt.Open(game, gameView);

    /// <summary>
    /// New clothes change the figures, the worn marks, the active bonuses and the player's own row,
    /// so each is redrawn. The entries already in the list are used again, as the scores need no
    /// new reading here.
    /// </summary>
    public static void OnModelEventOutfitEquipped(BaseGame game, BaseGameView gameView, UIRaceEventView view,
        ModelEventOutfitEquippedData data)
    {
        ShowBears(game, gameView, view);
        ShowClothes(game, gameView, view);
        view.bonusScroller!.Refresh();
        ShowStanding(game, gameView, view, view.leaderboardScroller!.Entries, isFirst: false);
    }

    public static void OnModelEventOutfitLvl(GardenGame game, BaseGameView gameView, UIRaceEventView view, ModelEventOutfitLvlData data) =>
        ShowClothes(game, gameView, view);

    public static void OnModelEventNameChanged(BaseGame game, BaseGameView gameView, UIRaceEventView view,
        ModelEventNameChangedData data) =>
        ShowStanding(game, gameView, view, view.leaderboardScroller!.Entries, isFirst: false);

    /// <summary>
    /// Reads the leaderboard anew through Races.Standing, which also adds points that the backend
    /// hasn't counted. If it belongs to another race, the result is null and the list becomes
    /// empty.
    /// </summary>
    public static void OnModelEventAuxRaceUpdated(BaseGame game, BaseGameView gameView, UIRaceEventView view,
        ModelEventAuxRaceUpdatedData data) =>
        ShowStanding(game, gameView, view, Races.Standing(game, view.EventId!), isFirst: false);

    /// <summary>
    /// The journal holds points not yet counted, so a change to it alters the predicted scores even
    /// without a new leaderboard.
    /// </summary>
    public static void OnModelEventRaceJournalUpdated(BaseGame game, BaseGameView gameView, UIRaceEventView view,
        ModelEventRaceJournalUpdatedData data) =>
        ShowStanding(game, gameView, view, Races.Standing(game, view.EventId!), isFirst: false);

    private static void ShowBears(BaseGame game, BaseGameView gameView, UIRaceEventView view)
    {
        // Either figure is left as it is if the player has no such avatar.
        if (game.avatarManager.you is { } you)
            view.avatarInfo1?.Initialize(game, gameView, you);
        if (game.avatarManager.partner is { } partner)
            view.avatarInfo2?.Initialize(game, gameView, partner);
    }

    private static void ShowClothes(BaseGame game, BaseGameView gameView, UIRaceEventView view)
    {
        foreach (GameObject outfit in view.featuredOutfitsPool!.GetActiveObjects())
            outfit.GetComponent<UIRaceFeaturedOutfitView>()!.Refresh(game, gameView);
    }

    /// <summary>
    /// The first call starts the list at its beginning; later ones keep the scroll position, so
    /// that an update doesn't move the list under the player's finger.
    /// </summary>
    private static void ShowStanding(BaseGame game, BaseGameView gameView, UIRaceEventView view, dbLeaderboardEntry<Avatar>[]? entries,
        bool isFirst)
    {
        view.leaderboardScroller!.Initialize(game, gameView, view.EventId!, entries, isDelayLoad: false, isKeepPosition: !isFirst);
        int place = Races.Place(game, entries);
        StageOf(view).Show(game, gameView, LiveEventDef.GetById(view.EventId)!, entries, place);
        // Stored before KeepOwnLine, which reads it to decide whether the copy is needed.
        view.OwnPlace = place;
        KeepOwnLine(view);
        // Without a place there is no entry to copy, and KeepOwnLine has already hidden the line.
        // A place of 0 or more also proves that entries isn't null.
        if (place < 0)
            return;
        view.selfLeaderboardCell!.Initialize(game, gameView, view.EventId!, entries![place]);
        view.selfLeaderboardCell.ShowPlace(game, gameView, LiveEventDef.GetById(view.EventId), place);
    }

    /// <summary>
    /// The picture of the race in this panel. Inactive objects are included, since results can arrive while the panel is hidden.
    /// </summary>
    private static RaceStage StageOf(UIRaceEventView view) => view.GetComponentInChildren<RaceStage>(includeInactive: true)!;

    /// <summary>Keeps the player's line visible: when it is scrolled out of the list, a copy is shown at the upper or lower end.</summary>
    private static void KeepOwnLine(UIRaceEventView view)
    {
        VirtualGrid list = view.leaderboardScroller!.enhancedGrid!;
        bool isAway = view.OwnPlace >= 0 && !list.IsVisible(view.OwnPlace);
        view.selfLeaderboardCell!.GameObject.SetActive(isAway);
        if (!isAway)
            return;
        // The first active cell tells the direction: if it has index 10 and the player is at 4,
        // the line has left at the top. With no active cells the copy goes to the lower end.
        bool isAbove = list.ActiveCells is [var first, ..] && view.OwnPlace < first.DataIndex;
        var line = (RectTransform)view.selfLeaderboardCell.Transform;
        line.AnchoredPosition = line.AnchoredPosition with
        {
            Y = FromBottom
            + (isAbove ? ((RectTransform)list.Transform).Size.Y - line.Size.Y : 0)
        };
    }

    /// <summary>
    /// The key takes the event type's name without its first four characters, so a type named RaceX
    /// would give Race/Title/X. Names of race types must therefore start with Race. For a null race
    /// the key is just the prefix.
    /// </summary>
    internal static string TitleOf(LiveEventDef? race) => CommonUtil.LString("Race/Title/" + race?.eventType.ToString()["Race".Length..]);

    private static void ShowTime(UIRaceEventView view, LiveEventDef race) => view.timerText!.Text = TimeLeft.Until(race.endAt);
}
