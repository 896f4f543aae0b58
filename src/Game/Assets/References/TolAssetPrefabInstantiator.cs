using System.Collections;
using Lantern;
using Tolvane.UI;

namespace Tolvane;

/// <summary>Makes one copy of a template at its own place, at once, after a while or when it is told to; then it has done its work and goes.</summary>
public class TolAssetPrefabInstantiator : Component
{
    public TolAssetPrefab prefab = new();
    public bool instantiateOnStart = true;

    /// <summary>In seconds of real time. It counts, and not the frames, when both are given.</summary>
    public float delay;

    public int delayFrames;

    /// <summary>The copy goes when the object of this component goes.</summary>
    public bool destroyWithThis;

    /// <summary>The copy keeps the place that its template gives it.</summary>
    public bool isMaintainOffset;

    /// <summary>The copy hangs on nothing.</summary>
    public bool isRoot;

    private GameObject? m_instantiated;

    public T? GetInstantiated<T>() where T : class => m_instantiated?.GetComponent<T>();

    public void Instantiate()
    {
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

    protected override void FirstFrame()
    {
        if (delay > 0 || delayFrames > 0)
            StartRoutine(InstantiateLater());
        else if (instantiateOnStart)
            Instantiate();
    }

    private IEnumerator InstantiateLater()
    {
        double end = Clock.UnscaledTime + delay;
        for (int frames = delayFrames; delay > 0 ? Clock.UnscaledTime < end : frames > 0; frames--)
            yield return null;
        Instantiate();
    }
}
