using System.Collections;
using Lantern;
using Tolvane.AssetBundle;
using Tolvane.UI;

namespace Tolvane;

/// <summary>
/// Makes one copy of a template at its own place, at once, after a while or when it is told to; then it has done its work and goes.
/// </summary>
public class TolAssetPrefabInstantiator : Component
{
    public TolAssetPrefab prefab = new();
    public bool instantiateOnStart = true;

    /// <summary>In seconds of real time. It counts, and not the frames, when both are given.</summary>
    public float delay;

    public int delayFrames;

    /// <summary>The copy comes when the pictures of its pack are in memory.</summary>
    public bool async;

    /// <summary>The loading screen stays until then.</summary>
    public bool isBlockLoading = true;

    /// <summary>The copy goes when the object of this component goes.</summary>
    public bool destroyWithThis;

    /// <summary>The copy keeps the place that its template gives it.</summary>
    public bool isMaintainOffset;

    /// <summary>The copy hangs on nothing.</summary>
    public bool isRoot;

    private GameObject? m_instantiated;
    private AssetData? m_loading;
    private string? m_lockToken;

    public T? GetInstantiated<T>() where T : class => m_instantiated?.GetComponent<T>();

    public void Instantiate()
    {
        if (!async)
        {
            Process();
            return;
        }
        if (m_loading != null)
            return;
        if (isBlockLoading && TolSceneManager.instance is { } scenes)
            scenes.LoadingStart(m_lockToken = scenes.GetUniqueLoadingLockToken(this));
        m_loading = prefab.GetAssetAsync(_ => Process());
    }

    protected override void FirstFrame()
    {
        if (delay > 0 && delayFrames > 0)
            TolDebug.LogWarning("You can only delay either with time or frames, not both!", this);
        if (delay > 0 || delayFrames > 0)
            StartRoutine(InstantiateLater());
        else if (instantiateOnStart)
            Instantiate();
    }

    protected override void Destroyed()
    {
        m_loading?.Unload();
        EndLoading();
    }

    private IEnumerator InstantiateLater()
    {
        double end = Clock.UnscaledTime + delay;
        for (int frames = delayFrames; delay > 0 ? Clock.UnscaledTime < end : frames > 0; frames--)
            yield return null;
        Instantiate();
    }

    private void Process()
    {
        EndLoading();
        m_instantiated = prefab.Instantiate(isRoot ? null : Transform);
        if (m_instantiated == null)
        {
            TolDebug.LogError("TolAssetPrefabInstantiator", $"{GameObject.Path} has no template \"{prefab}\".");
            return;
        }
        if (!isMaintainOffset)
            m_instantiated.Transform.Position = Transform.Position;
        if (destroyWithThis)
            m_instantiated.GetOrAddComponent<DestroyWithTarget>().target = GameObject;
        GameObject.Destroy(this);
    }

    private void EndLoading()
    {
        // With the program, or for a fresh start, the locks go before those who hold them.
        if (m_lockToken != null && TolSceneManager.instance is { } scenes && scenes.HasLock(m_lockToken))
            scenes.LoadingEnd(m_lockToken);
        m_lockToken = null;
    }
}
