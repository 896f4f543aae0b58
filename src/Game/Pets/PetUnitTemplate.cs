namespace Tolvane.Merrowdale.Template;

/// <summary>A companion, with a look for each way it can grow.</summary>
public class PetUnitTemplate : UnitTemplate
{
    /// <summary>For each tier the looks to choose from.</summary>
    public List<TolAssetPrefab[]> spritePrefabs = [];

    public List<TolAssetSprite[]> sprites = [];

    /// <summary>What suits it best: a free and a dear accessory, something to ride, an effect.</summary>
    [Refers(typeof(PetOutfitTemplateModel))] public string? prefAccBasicOutfitId, prefAccPremOutfitId, prefTpOutfitId, prefVfxOutfitId;

    /// <summary>A pet without pictures of its own is shown by its look.</summary>
    public override TolAssetPrefab? GetSpritePrefab() => spritePrefabs.Count == 0 ? base.GetSpritePrefab() : spritePrefabs[0][0];
}
