using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>
/// Rides on a template and so on each copy of it, and holds the template's pack from the copy's first moment to its last.
/// </summary>
public class TolAssetPrefabUnloader : Component
{
    /// <summary>What the copy was made from.</summary>
    public TolAssetPrefab prefabAsset = new();

    private AssetData? m_toUnload;

    internal static void Ride(GameObject template, string path)
    {
        // A template that is made from another has that one's.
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
