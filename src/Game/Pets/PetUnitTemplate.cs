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

    public TolAssetPrefab? GetSpritePrefab(Pet? pet) => (pet == null ? null : GetSpritePrefab(pet.tier, pet.opt)) ?? GetSpritePrefab();

    /// <summary>An option that the tier lacks looks like the pet did at first.</summary>
    public TolAssetPrefab? GetSpritePrefab(int evoTier, int opt)
    {
        if (spritePrefabs.Count == 0)
            return GetSpritePrefab();
        TolAssetPrefab[] looks = spritePrefabs[Math.Min(evoTier, spritePrefabs.Count - 1)];
        return opt < 0 || looks.Length == 1 ? looks[0] : opt < looks.Length ? looks[opt] : GetSpritePrefab();
    }

    public TolAssetSprite? GetSprite(int evoTier, int opt)
    {
        if (sprites.Count == 0)
            return null;
        TolAssetSprite[] looks = sprites[Math.Min(evoTier, sprites.Count - 1)];
        return looks.Length == 1 ? looks[0] : ArrayUtil.IsValidIndex(opt, looks.Length) ? looks[opt] : null;
    }
}
