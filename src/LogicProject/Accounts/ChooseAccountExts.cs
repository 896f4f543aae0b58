/*
 * Runs the dialog in which a player picks one of several accounts: the view, its scrolling list
 * and the list's cells. The view's Initialize chooses a starting account and hands the players to
 * the scroller, which sorts them and fills its cells. A click travels back from the cell through
 * the scroller's onSelected to Select, which stores the ID and moves the mark. Only the confirm
 * button reports the stored ID to the view's onConfirm.
 */
using System.Globalization;
using Lantern;
using Tolvane.Merrowdale.Template;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class ChooseAccountViewExt
{
    /// <summary>Until the gardens are there, there is nothing to confirm.</summary>
    public static void Start(ChooseAccountView view)
    {
        // Initialize may already have run by now, so the flag decides: otherwise the spinner would
        // come back over a filled list.
        view.confirmButton!.GameObject.SetActive(view.IsInitialized);
        view.waitSpinner?.SetActive(!view.IsInitialized);
    }

    public static void Initialize(ChooseAccountView view, List<dbPlayer> players, string? curPid)
    {
        view.IsInitialized = true;
        // Keeps curPid only if the list contains it, otherwise takes the first player in the
        // caller's order. An empty list gives null, which hides the confirm button below.
        view.SelectedPid = players.Exists(p => p.pid == curPid) ? curPid : players.FirstOrDefault()?.pid;
        view.scroller!.Initialize(players, view.SelectedPid, isDelayLoad: false, isKeepPosition: false);
        // Can be set after the cells are filled, because they look up the scroller's onSelected
        // only when clicked.
        view.scroller.onSelected = pid => Select(view, pid);
        view.confirmButton!.GameObject.SetActive(view.SelectedPid != null);
        view.waitSpinner?.SetActive(false);
    }

    public static void OnConfirmButtonClick(ChooseAccountView view)
    {
        if (view.SelectedPid is { } pid)
            view.onConfirm?.Invoke(pid);
    }

    private static void Select(ChooseAccountView view, string pid)
    {
        view.SelectedPid = view.scroller!.CurPid = pid;
        // Cells outside the visible range need no update here: UpdateCell passes them the new
        // CurPid when they are filled.
        foreach (ChooseAccountCell cell in view.scroller.GetActiveCells().OfType<ChooseAccountCell>())
            cell.SetIsSelected(cell.Player?.pid == pid);
    }
}

public static class ChooseAccountScrollerExt
{
    /// <summary>The garden that was tended last stands first.</summary>
    public static void InitializeData(ChooseAccountScroller list, List<dbPlayer> players, string? curPid) =>
        (list.Players, list.CurPid) = ([.. players.OrderByDescending(static p => p.updatedAt)], curPid);

    public static int GetCellCount(ChooseAccountScroller list, VirtualGrid grid) => list.Players.Count;

    public static EnhancedGridCell? GetCellPrefab(ChooseAccountScroller list, int dataIndex) => list.cellPrefab;

    public static void UpdateCell(ChooseAccountScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var account = (ChooseAccountCell)cell;
        account.Initialize(list.Players[dataIndex], list.CurPid);
        // Assigned rather than added with +=, so a cell filled again for another player keeps a
        // single handler and a click isn't reported twice.
        account.onSelected = pid => list.onSelected?.Invoke(pid);
    }
}

public static class ChooseAccountCellExt
{
    /// <summary>Enough of the id to tell two gardens apart.</summary>
    private const int ShownOfId = 6;

    public static void Initialize(ChooseAccountCell cell, dbPlayer player, string? curPid)
    {
        string pid = player.pid!;
        MetaSaveGame save = player.playerData.metaSave;
        GardenSaveGame? garden = player.playerData.gardenSave;
        // Math.Min prevents a range error for IDs shorter than six characters: "7f3a9c21" gives
        // "#3A9C21", "7f3" gives "#7F3".
        cell.pidText!.Text = "#" + pid[^Math.Min(ShownOfId, pid.Length)..].ToUpperInvariant();
        cell.heartLvlText!.Text = save.playerStatsManager.GetPlayerStat(PlayerStat.HeartLvl, 0).ToString(CultureInfo.InvariantCulture);
        // A player without a garden save is shown with zero gold.
        cell.goldCountText!.Text = (garden?.resourceManager.Get(SpecType.Gold) ?? IdleNum.zero).ToString();
        cell.gemCountText!.Text = save.resourceManager.Get(SpecType.Gems).ToString();
        cell.chapterNameText!.Text = GardenTemplate.GetGardenTemplateById(garden?.gardenTemplateId)?.name ?? new StringParamLoc("Word/Chapter", 1);
        TimeSpan since = ServerTime.Utc - player.updatedAt;
        // 59 seconds still count as just played, 60 no longer do.
        cell.lastUpdatedText!.Text = since.TotalMinutes < 1 ? new StringParamLoc("Account/JustPlayed") : new StringParamLoc("Account/LastPlayed", TimeUtil.GetTimeSpanStringShort(since));
        SetIsSelected(cell, pid == curPid);
    }

    public static void SetIsSelected(ChooseAccountCell cell, bool isSelected) => cell.selectedIcon?.SetActive(isSelected);

    public static void OnSelectButtonClick(ChooseAccountCell cell)
    {
        if (cell.Player?.pid is { } pid)
            cell.onSelected?.Invoke(pid);
    }
}
