using System.Collections;
using Lantern;
using Tolvane.AssetBundle;
using Tolvane.UI;

namespace Tolvane;

/// <summary>
/// Creates one copy of a template at the position of this component's object: at once, after a delay or on request. Then the component
/// removes itself.
/// </summary>
public class TolAssetPrefabInstantiator : Component
{
    public TolAssetPrefab prefab = new();
    public bool instantiateOnStart = true;

    /// <summary>The delay in seconds of real time. It takes precedence over <see cref="delayFrames"/>.</summary>
    public float delay;

    public int delayFrames;

    /// <summary>Whether to create the copy only after the textures of the template's pack are in memory.</summary>
    public bool async;

    /// <summary>Whether the loading screen stays up while an async copy is loading.</summary>
    public bool isBlockLoading = true;

    /// <summary>Whether the copy is destroyed together with this component's object.</summary>
    public bool destroyWithThis;

    /// <summary>Whether the copy keeps the template's own position instead of moving to that of this component's object.</summary>
    public bool isMaintainOffset;

    /// <summary>Whether the copy is created without a parent.</summary>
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
        // Check that the lock still exists: at exit or restart, the scene manager may be gone or have cleared its locks.
        if (m_lockToken != null && TolSceneManager.instance is { } scenes && scenes.HasLock(m_lockToken))
            scenes.LoadingEnd(m_lockToken);
        m_lockToken = null;
    }
}
