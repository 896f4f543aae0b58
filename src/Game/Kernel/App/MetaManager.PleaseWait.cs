using Lantern;
using Tolvane.UI;

namespace Tolvane;

/// <summary>The wait screen: shown while a backend request or a scene load is pending, or while any caller has asked for it.</summary>
public partial class MetaManager
{
    private const float TooLong = 20;

    private readonly HashSet<string> m_pleaseWaitIds = new(StringComparer.Ordinal);
    private bool m_prevShowPleaseWait;
    private float m_pleaseWaitElapsedTime = -1;
    private bool hasDeferredLoadingError_;

    /// <summary>Raised when the wait screen should appear or disappear.</summary>
    public event Action<bool>? onPleaseWaitChanged;

    public bool isShowPleaseWaitCanvas =>
        TolRestAPI.instance.hasPendingRequest || m_pleaseWaitIds.Count > 0 || (tolSceneManager?.isLoading ?? false);

    public void ShowPleaseWaitCanvas(string id)
    {
        if (m_pleaseWaitIds.Add(id))
            TolDebug.Log("MetaManager.ShowPleaseWaitCanvas: " + id);
    }

    public void HidePleaseWaitCanvas(string id)
    {
        if (m_pleaseWaitIds.Remove(id))
            TolDebug.Log("MetaManager.HidePleaseWaitCanvas: " + id);
    }

    public bool IsPleaseWaiting(string id) => m_pleaseWaitIds.Contains(id);

    /// <summary>Reports a failed download; the next frame shows the error dialog.</summary>
    public void ReportDeferredLoadingError() => hasDeferredLoadingError_ = true;

    protected override void LateFrame()
    {
        if (hasDeferredLoadingError_)
        {
            hasDeferredLoadingError_ = false;
            SystemDialog.ShowAndRestart("Error/DownloadError", "Word/Retry", "Word/Error", isCritical: false);
            return;
        }
        bool isShown = isShowPleaseWaitCanvas;
        if (isShown != m_prevShowPleaseWait)
        {
            m_prevShowPleaseWait = isShown;
            m_pleaseWaitElapsedTime = isShown ? 0 : -1;
            onPleaseWaitChanged?.Invoke(isShown);
        }
        else if (m_pleaseWaitElapsedTime >= 0)
        {
            CountWaiting();
        }
    }

    /// <summary>
    /// Logs what the game is waiting for, once per wait, after <see cref="TooLong"/> seconds on the wait screen. Scene loads and critical
    /// overlays restart the count.
    /// </summary>
    private void CountWaiting()
    {
        bool isExcused = OverlaySubView.instance is not { } overlays || overlays.GetOpenedCriticalOverlayCount() > 0
            || tolSceneManager?.isLoading == true;
        m_pleaseWaitElapsedTime = isExcused ? 0 : m_pleaseWaitElapsedTime + Clock.UnscaledDelta;
        if (m_pleaseWaitElapsedTime <= TooLong)
            return;
        m_pleaseWaitElapsedTime = -1;
        TolRestAPI.instance.LogAPICallQueue();
        tolSceneManager?.LogLocks();
        Log.Error($"[MetaManager] PleaseWaitCanvas is shown more than {TooLong} seconds: {TolRestAPI.instance.pendingRequestCount} requests, asked for by: {string.Join(", ", m_pleaseWaitIds)}");
    }
}
