/*
 * Fills one cell of the account list with a player's shortened ID, progress and time since the
 * last play, and marks it if it is the current account. Initialize sets that mark through
 * SetIsSelected, which also works alone when only the selection changes. A click passes the
 * account's ID to the cell's onSelected callback.
 */
using System.Globalization;

namespace Tolvane.Merrowdale.View;

public static class ChooseAccountCellExt
{
    /// <summary>How many characters of the account's ID are shown: enough to tell two accounts apart.</summary>
    private const int ShownOfId = 6;

    public static void Initialize(ChooseAccountCell cell, dbPlayer player, string? curPid)
    {
        string pid = player.pid!;
        MetaSaveGame save = player.playerData.metaSave;
        GardenSaveGame? garden = player.playerData.gardenSave;
        // Counts from the end, and Math.Min keeps a shorter ID whole: "ab12cd34" becomes
        // "#12CD34", "ab1" becomes "#AB1".
        cell.pidText!.Text = "#" + pid[^Math.Min(ShownOfId, pid.Length)..].ToUpperInvariant();
        cell.heartLvlText!.Text = save.playerStatsManager.GetPlayerStat(PlayerStat.HeartLvl, 0).ToString(CultureInfo.InvariantCulture);
        cell.goldCountText!.Text = (garden?.resourceManager.Get(SpecType.Gold) ?? IdleNum.zero).ToString();
        cell.gemCountText!.Text = save.resourceManager.Get(SpecType.Gems).ToString();
        cell.chapterNameText!.Text = GardenTemplate.GetGardenTemplateById(garden?.gardenTemplateId)?.name
            ?? new StringParamLoc("Save/BeginAnew");
        TimeSpan since = ServerTime.Utc - player.PlayedAt;
        // A negative span, from a time stamp ahead of the server time, also counts as just played.
        cell.lastUpdatedText!.Text = since.TotalMinutes < 1
            ? new StringParamLoc("Account/JustPlayed")
            : new StringParamLoc("Account/LastPlayed", TimeUtil.GetTimeSpanString(since, TimeUtil.TimeSpanFormat.SingleLetter));
        SetIsSelected(cell, pid == curPid);
    }

    public static void SetIsSelected(this ChooseAccountCell cell, bool isSelected) => cell.selectedIcon?.SetActive(isSelected);

    public static void OnSelectButtonClick(ChooseAccountCell cell)
    {
        if (cell.Player?.pid is { } pid)
            cell.onSelected?.Invoke(pid);
    }
}
