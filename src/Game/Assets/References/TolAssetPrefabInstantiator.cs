using System.Collections;
using Lantern;
using Tolvane.AssetBundle;
using Tolvane.UI;

namespace Tolvane;

/// <summary>Creates one copy of a template at its own position, at once, after a delay or on request. Then removes itself.</summary>
public class TolAssetPrefabInstantiator : Component
{
    public TolAssetPrefab prefab = new();
    public bool instantiateOnStart = true;

    /// <summary>Seconds of real time. If both delays are set, this one is used.</summary>
    public float delay;

    public int delayFrames;

    /// <summary>Waits until the textures of the template's pack are in memory.</summary>
    public bool async;

    /// <summary>Keeps the loading screen up while an async copy is loading.</summary>
    public bool isBlockLoading = true;

    /// <summary>Destroys the copy together with the object of this component.</summary>
    public bool destroyWithThis;

    /// <summary>Keeps the position given in the template.</summary>
    public bool isMaintainOffset;

    /// <summary>Creates the copy without a parent.</summary>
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
        // At exit or restart the scene manager may be gone, or its locks cleared already.
        if (m_lockToken != null && TolSceneManager.instance is { } scenes && scenes.HasLock(m_lockToken))
            scenes.LoadingEnd(m_lockToken);
        m_lockToken = null;
    }
}
