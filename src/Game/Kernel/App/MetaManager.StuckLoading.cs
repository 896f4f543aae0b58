using Lantern;
using Tolvane.UI;

namespace Tolvane;

/// <summary>
/// Offers to open the game again if an exception has stopped loading. Most exceptions are harmless, and loading may be slow: the message
/// appears only if the garden isn't shown, nothing is being loaded, and the player isn't being asked anything.
/// </summary>
public partial class MetaManager
{
    /// <summary>
    /// Seconds without any progress after which loading counts as stuck. They are added up: some services call the backend every few
    /// seconds, even while loading is stuck.
    /// </summary>
    private const float StuckAfterSec = 10;

    private Exception? knownFault, loadingFault;
    private SystemDialog? stuckMessage;
    private float secStill;

    /// <summary>Whether loading goes on, or waits for the player's answer.</summary>
    private bool IsLoadingUnderWay => Wait.IsWorkPending || tolSceneManager?.IsSettling == true
        || OverlaySubView.instance is { IsInitialized: true } overlays
            && overlays.GetOpenedOverlayCount() + overlays.GetOpenedCriticalOverlayCount() > 0;

    private void CheckLoading()
    {
        if (HotfixSubManager.IsGardenShown(this))
        {
            stuckMessage?.Withdraw?.Invoke();
            (knownFault, loadingFault, stuckMessage, secStill) = (Log.LastFault, null, null, 0);
            return;
        }
        // The first exception is the cause, later ones may be its effects.
        if (Log.LastFault != knownFault)
            loadingFault ??= Log.LastFault;
        if (loadingFault == null || stuckMessage != null)
            return;
        if (IsLoadingUnderWay || (secStill += Clock.UnscaledDelta) < StuckAfterSec)
            return;
        secStill = 0;
        bool isFileClosed = IsFileClosed(loadingFault);
        // The cause may be a logic module on trial. Then the game restarts without it.
        if (isFileClosed || HotfixSubManager.instance?.GiveUpTrial() != true)
            stuckMessage = SystemDialog.ShowAndRestart(isFileClosed ? "Save/Closed" : "Save/Ended", titleTerm: "Word/Error");
    }

    /// <summary>Whether a file couldn't be opened although it exists. A missing or incomplete file of the game is another matter.</summary>
    private static bool IsFileClosed(Exception fault) =>
        fault.GetBaseException() is UnauthorizedAccessException or IOException and not (FileNotFoundException or FileLoadException);
}
