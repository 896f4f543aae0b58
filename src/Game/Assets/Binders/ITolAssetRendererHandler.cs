using Lantern;

namespace Tolvane;

/// <summary>
/// Implemented by components that must know when a <see cref="TolAssetRenderer"/> on the same object changes the material.
/// </summary>
public interface ITolAssetRendererHandler
{
    void UpdateMaterial(Material? material);
}
