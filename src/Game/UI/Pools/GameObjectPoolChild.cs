using Lantern;

namespace Tolvane.UI;

/// <summary>Marks a copy that belongs to a pool.</summary>
public class GameObjectPoolChild : Component, IUnloadable
{
    [Configured] private bool m_autoRelease;

    public float autoReleaseTime = 1;

    /// <summary>
    /// Whether the copy is released when the scene changes: icons need this if they fly to an object of the old scene, for example.
    /// </summary>
    public bool releaseOnGameStateChange;
    public readonly Signal onSpawned = new(), onReleased = new();

    [RuntimeOnly] public GameObjectPool? pool;

    private bool m_isActivated;

    public bool autoRelease
    {
        get => m_autoRelease;
        set
        {
            m_autoRelease = value;
            CancelCalls(ReleaseInTime);
            if (value && isActivated)
                ReleaseLater();
        }
    }

    public bool isActivated { get => m_isActivated; set => SetActivated(value); }

    public void SetActivated(bool value)
    {
        if (value == m_isActivated)
            return;
        m_isActivated = value;
        CancelCalls(Release);
        CancelCalls(ReleaseInTime);
        if (releaseOnGameStateChange && TolSceneManager.instance is { } scenes)
        {
            scenes.onGameStateChanged -= OnGameStateChanged;
            if (value)
                scenes.onGameStateChanged += OnGameStateChanged;
        }
        if (!value)
        {
            onReleased.Invoke();
            return;
        }
        if (m_autoRelease)
            ReleaseLater();
        onSpawned.Invoke();
    }

    public void Release()
    {
        if (isActivated && pool.IsAlive())
            pool.Release(GameObject);
    }

    public void ReleaseWithDelay(float delay)
    {
        if (delay > 0)
            CallLater(Release, delay);
        else
            Release();
    }

    public virtual void Unload() => Release();

    protected override void Destroyed()
    {
        if (releaseOnGameStateChange && TolSceneManager.instance is { } scenes)
            scenes.onGameStateChanged -= OnGameStateChanged;
        if (isActivated && pool.IsAlive())
            pool.OnChildDestroy(this);
    }

    private void OnGameStateChanged(TolScene old, TolScene now) => Release();

    private void ReleaseLater()
    {
        if (autoReleaseTime > 0)
            CallLater(ReleaseInTime, autoReleaseTime);
    }

    /// <summary>
    /// The callback for the automatic release. It is a method of its own, so that cancelling it doesn't cancel a release that other code
    /// has scheduled.
    /// </summary>
    private void ReleaseInTime() => Release();
}
