/*
 * Controls the account dialog from the loading spinner to the confirmed choice. Initialize
 * preselects an account and fills the scroller, Select follows the clicks in it, and
 * OnConfirmButtonClick passes on the ID held in SelectedPid.
 */
namespace Tolvane.Merrowdale.View;

public static class ChooseAccountViewExt
{
    /// <summary>Shows a spinner instead of the confirm button until the accounts are loaded.</summary>
    public static void Start(ChooseAccountView view)
    {
        view.confirmButton!.GameObject.SetActive(view.IsInitialized);
        view.waitSpinner?.SetActive(!view.IsInitialized);
    }

    public static void Initialize(ChooseAccountView view, List<dbPlayer> players, string? curPid)
    {
        view.IsInitialized = true;
        view.SelectedPid = players.Exists(p => p.pid == curPid) ? curPid : players.FirstOrDefault()?.pid;
        // Passes SelectedPid rather than curPid, so that the fallback account is marked, too.
        view.scroller!.Initialize(players, view.SelectedPid, isDelayLoad: false, isKeepPosition: false);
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
        // CurPid must change as well, or cells filled later while scrolling would mark the
        // previous account.
        view.SelectedPid = view.scroller!.CurPid = pid;
        foreach (ChooseAccountCell cell in view.scroller.GetActiveCells().OfType<ChooseAccountCell>())
            cell.SetIsSelected(cell.Player?.pid == pid);
    }
}
