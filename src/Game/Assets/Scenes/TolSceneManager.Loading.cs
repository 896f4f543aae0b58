using System.Text;
using Lantern;

namespace Tolvane;

/// <summary>Manages the loading locks, which keep the loading screen up, and the progress that this screen shows.</summary>
public partial class TolSceneManager
{
    private sealed class LoadingLock
    {
        public int Count;
        public double Since;
    }

    private readonly Dictionary<string, LoadingLock> loadingLocks = [];
    private MetaLoadProgress? initialProgressTracker = new();
    private bool m_isLoading;
    private float m_levelLoadTime, m_minLevelLoadTime = 10;

    /// <summary>Called with true when loading starts and with false when it ends.</summary>
    public Action<bool>? onLoadingChanged;
    public Action<string>? onLoadingScreenStart;
    public Action? onLoadingScreenEnd;
    public Action<float, float, string?>? onLoadingProgressChanged;

    public bool isAsyncSceneLoadingLock => HasLock(ASYNC_LOAD_LOCK);

    public bool HasLock(string token) => loadingLocks.ContainsKey(token);

    public void ClearLock(string token) => loadingLocks.Remove(token);

    /// <summary>
    /// Acquires a lock that keeps the loading screen up. Each call needs one call of <see cref="LoadingEnd"/> with the same token.
    /// </summary>
    public void LoadingStart(string token)
    {
        if (!loadingLocks.TryGetValue(token, out LoadingLock? held))
            loadingLocks[token] = held = new LoadingLock { Since = Clock.RealTime };
        held.Count++;
        Log.Info($"[TolSceneManager] OnLoadingStart(token: {token})", this);
        if (ReportLoading())
            onLoadingScreenStart?.Invoke(token);
    }

    public void LoadingEnd(string token)
    {
        if (!loadingLocks.TryGetValue(token, out LoadingLock? held))
            throw new InvalidOperationException("Invalid Negative Lock State: " + token);
        Log.Info($"[TolSceneManager] OnLoadingEnd(token: {token}) Time Spend: {Clock.RealTime - held.Since:0.00}", this);
        if (--held.Count == 0)
            loadingLocks.Remove(token);
        if (loadingLocks.Count == 0)
            OnLastLockGone();
        if (ReportLoading())
            onLoadingScreenEnd?.Invoke();
    }

    /// <summary>Returns a token that no current lock uses, made from the name of the requester's object.</summary>
    public string GetUniqueLoadingLockToken(Component requester)
    {
        int number = loadingLocks.Count;
        while (HasLock($"{requester.GameObject.Name}_{number}"))
            number++;
        return $"{requester.GameObject.Name}_{number}";
    }

    public void LogLocks()
    {
        var text = new StringBuilder("LoadingLocks: \n");
        foreach ((string token, LoadingLock held) in loadingLocks)
            text.Append(token).Append(": ").Append(held.Count).Append('\n');
        Log.Warning(text.ToString(), this);
    }

    public void SetVersionCheckDone()
    {
        if (initialProgressTracker != null)
            initialProgressTracker.isVersionCheckDone = true;
        Log.Info("[TolSceneManager].SetVersionCheckDone");
    }

    public void OnMetaManagerInitComplete() => initialProgressTracker = null;

    private void UpdateProgress()
    {
        if (initialProgressTracker != null)
        {
            if (onLoadingProgressChanged == null)
                return;
            initialProgressTracker.UpdateLoadingStatus(out float progress, out float maximum, out string message);
            onLoadingProgressChanged(progress, maximum, message);
        }
        else if (isLoading)
        {
            m_levelLoadTime += Clock.Delta;
            onLoadingProgressChanged?.Invoke(Math.Min(m_levelLoadTime / m_minLevelLoadTime, 0.9f), 1, null);
        }
    }

    private void OnLastLockGone()
    {
        m_SceneSetTransition?.SetAllowSceneActivationTrue();
        SystemMemory.ReleaseUnused();
        // The progress bar fills over the expected loading time. If loading took longer, raise the expected time, to at most 20 seconds.
        if (m_levelLoadTime > m_minLevelLoadTime)
            m_minLevelLoadTime = 0.7f * m_levelLoadTime + 0.3f * m_minLevelLoadTime;
        m_minLevelLoadTime = Math.Clamp(m_minLevelLoadTime, 10, 20);
        onLoadingProgressChanged?.Invoke(0, 1, null);
    }

    /// <summary>
    /// Calls <see cref="onLoadingChanged"/> if loading has started or ended since the last call; otherwise returns false.
    /// </summary>
    private bool ReportLoading()
    {
        if (isLoading == m_isLoading)
            return false;
        m_isLoading = isLoading;
        onLoadingChanged?.Invoke(m_isLoading);
        return true;
    }
}
