using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>Added to a template, and so to each copy of it. Keeps the template's pack loaded while the copy exists.</summary>
public class TolAssetPrefabUnloader : Component
{
    /// <summary>The template that the copy was made from.</summary>
    public TolAssetPrefab prefabAsset = new();

    private AssetData? m_toUnload;

    internal static void AddTo(GameObject template, string path)
    {
        // A template derived from another one has inherited this component: reuse it.
        TolAssetPrefabUnloader unloader = template.GetComponent<TolAssetPrefabUnloader>()
            ?? template.AddComponent<TolAssetPrefabUnloader>();
        if (unloader.prefabAsset.path != path)
            unloader.prefabAsset = new TolAssetPrefab(path);
    }

    protected override void Created()
    {
        m_toUnload = prefabAsset.GetData();
        m_toUnload?.Load<GameObject>();
    }

    protected override void Destroyed() => m_toUnload?.Unload();
}
