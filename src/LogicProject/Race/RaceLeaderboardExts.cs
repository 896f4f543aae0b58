/*
 * Fills the race's lists and the dialog for its prize. The leaderboard scroller picks a cell for
 * each entry, and the cell shows the name, score, place and prize. The perk scroller does the same
 * for the race's perks, marking those that the worn clothes activate. Claiming in the dialog takes
 * the result letter and then opens the leaderboard with the entries stored in it. Places count
 * from zero in the code and from one on screen.
 */
using System.Globalization;
using Lantern;
using Tolvane.Merrowdale.Race;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIRaceLeaderboardScrollerExt
{
    public static void Refresh(BaseGame game, BaseGameView gameView, UIRaceLeaderboardScroller list) => list.OnInitialize(isDelayLoad: false, isKeepPosition: true);

    public static int GetCellCount(BaseGame game, BaseGameView gameView, UIRaceLeaderboardScroller list, VirtualGrid grid) => list.Entries?.Length ?? 0;

    /// <summary>
    /// The player's own row has its own prefab, found by comparing player IDs.
    /// </summary>
    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, UIRaceLeaderboardScroller list, int dataIndex) =>
        list.Entries![dataIndex].pid == game.GetPlayerId() ? list.cellSelfPrefab : list.cellPrefab;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, UIRaceLeaderboardScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (UIRaceLeaderboardCell)cell;
        row.Initialize(game, gameView, list.EventId!, list.Entries![dataIndex]);
        // The index in the list serves as the place, so Entries must already be sorted from first
        // to last.
        row.ShowPlace(game, gameView, LiveEventDef.GetById(list.EventId), dataIndex);
    }
}

public static class UIRaceLeaderboardCellExt
{
    /// <summary>The first three places have medals of their own.</summary>
    private const int Medals = 3;

    public static void Initialize(BaseGame game, BaseGameView gameView, UIRaceLeaderboardCell cell, string eventId, dbLeaderboardEntry<Avatar> entry)
    {
        bool isPlayer = entry.pid == game.GetPlayerId();
        UnitTemplate? bear = Races.Bear(entry);
        // The player's row shows the chosen name, or the "Race/You" text if that is null or empty.
        // Other rows show the name of the entry's bear, or nothing if there is none.
        cell.nameText!.Text = isPlayer ? PlayerName.Current is { Length: > 0 } name ? name : new StringParamLoc("Race/You") : bear?.name ?? "";
        cell.scoreText!.Text = new IdleNum(entry.aiScore).ToString();
        // If the player has no avatar yet, the row falls back to the entry's bear.
        if (isPlayer && game.avatarManager.you is { } you)
            cell.unitInfo?.Initialize(game, gameView, you);
        else
            cell.unitInfo?.Initialize(game, gameView, bear?.templateId);
    }

    /// <summary>
    /// Takes the place counted from zero.
    /// </summary>
    internal static void ShowPlace(this UIRaceLeaderboardCell cell, BaseGame game, BaseGameView? gameView, LiveEventDef? race, int place)
    {
        cell.rankText!.Text = (place + 1).ToString(CultureInfo.InvariantCulture);
        // Places 0, 1 and 2 select their own sprite; every later place shares index 3.
        cell.rankSpriteSelector!.selectedIndex = Math.Min(place, Medals);
        // The same cell can be filled again for another entry, so the old prizes are released
        // first; otherwise they would pile up.
        cell.rewardPool!.ReleaseAll();
        foreach (LootChest chest in Races.Prize(race, place).GetRewards())
            cell.rewardPool.Get<UIChestInfo>()!.Initialize(game, gameView, chest);
    }
}

public static class UIRaceLeaderboardViewExt
{
    /// <summary>
    /// Unlike Refresh, this doesn't keep the scroll position, since the list gets new entries.
    /// </summary>
    public static void Initialize(BaseGame game, BaseGameView gameView, UIRaceLeaderboardView view, string eventId, dbLeaderboardEntry<Avatar>[] leaderboardEntries) =>
        view.leaderboardScroller!.Initialize(game, gameView, eventId, leaderboardEntries, isDelayLoad: false, isKeepPosition: false);
}

public static class UIRaceSetBonusScrollerExt
{
    public static void InitializeData(BaseGame game, BaseGameView gameView, UIRaceSetBonusScroller list)
    {
        // Cleared first so that a second call doesn't list the perks twice. An unknown race or one
        // without perks leaves the list empty.
        list.CellDatas.Clear();
        list.CellDatas.AddRange(LiveEventDef.GetById(list.EventId)?.racePerkDefs ?? []);
    }

    public static void Refresh(BaseGame game, BaseGameView gameView, UIRaceSetBonusScroller list) => list.OnInitialize(isDelayLoad: false, isKeepPosition: true);

    public static int GetCellCount(BaseGame game, BaseGameView gameView, UIRaceSetBonusScroller list, VirtualGrid grid) => list.CellDatas.Count;

    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, UIRaceSetBonusScroller list, int dataIndex) => list.cellPrefab;

    /// <summary>
    /// Perks unlock in list order, one for each piece worn: with two pieces, indexes 0 and 1 are
    /// active. This matches RacePerks.Active, which takes that many from the front, so both must
    /// change together. The race must still be known here.
    /// </summary>
    public static void UpdateCell(BaseGame game, BaseGameView gameView, UIRaceSetBonusScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        ((UIRaceSetBonusCell)cell).Initialize(game, gameView, list.EventId!, (RacePerkDef)list.CellDatas[dataIndex], dataIndex < RacePerks.PiecesWorn(game, LiveEventDef.GetById(list.EventId)!));
}

public static class UIRaceSetBonusCellExt
{
    /// <summary>
    /// Sets both the active and the inactive look, so a reused cell keeps nothing from its former
    /// perk.
    /// </summary>
    public static void Initialize(BaseGame game, BaseGameView gameView, UIRaceSetBonusCell cell, string eventId, RacePerkDef perkDef, bool isActive)
    {
        cell.lockIcon?.SetActive(!isActive);
        cell.unlockIcon?.SetActive(isActive);
        cell.activePanel?.SetActive(isActive);
        cell.descText!.Text = perkDef.GetDescription();
        cell.descText.Color = isActive ? cell.activeTextColor : cell.inactiveTextColor;
        cell.bgImage?.Color = isActive ? cell.activeColor : cell.inactiveColor;
    }
}

public static class UIRaceRewardClaimDialogExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UIRaceRewardClaimDialog dialog, string eventId, int rankFromZero, IEnumerable<LootChest> rewards)
    {
        dialog.rankText!.Text = new StringParamLoc("Race/Rank", rankFromZero + 1);
        // Uses the same limit as Medals in the leaderboard cell.
        dialog.rankBg!.selectedIndex = Math.Min(rankFromZero, 3);
        foreach (LootChest chest in rewards)
            dialog.rewardsPool!.Get<UIChestInfo>()!.Initialize(game, gameView, chest);
    }

    /// <summary>The prize, and then how everybody else did.</summary>
    public static void OnClaimButtonClick(BaseGame game, BaseGameView gameView, UIRaceRewardClaimDialog dialog)
    {
        dialog.RequestClose();
        // The letter holds both the prize and the final standing. If it is no longer in the
        // mailbox, the dialog just closes and nothing is granted.
        if (game.mailboxManager.mails.OfType<MailRaceResult>().FirstOrDefault(m => m.eventId == dialog.EventId) is not { } letter)
            return;
        // The cast requires the dialog to be opened from a garden's view. The letter stays
        // referenced here, so its entries can still be shown after it has been taken.
        LettersPanel.Take((GardenGameView)gameView, letter);
        Panel.Open<UIRaceLeaderboardView>("race/result", panel => panel.Initialize(game, gameView, letter.eventId!, letter.leaderboardEntries!));
    }
}
