using Lantern;

namespace Tolvane;

/// <summary>Hears of every material that the binder beside it puts on the drawable.</summary>
public interface ITolAssetRendererHandler
{
    void UpdateMaterial(Material? material);
}
