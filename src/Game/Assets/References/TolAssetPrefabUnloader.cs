using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>Rides on a copy of a template and holds the template's pack from the copy's first moment to its last.</summary>
public class TolAssetPrefabUnloader : Component
{
    private AssetData? m_toUnload;
    private bool isLiving;

    public void SetUnloadData(AssetData toUnload)
    {
        m_toUnload?.Unload();
        m_toUnload = toUnload;
        if (isLiving)
            toUnload.Load<GameObject>();
    }

    protected override void Created()
    {
        isLiving = true;
        m_toUnload?.Load<GameObject>();
    }

    protected override void Destroyed() => m_toUnload?.Unload();
}
