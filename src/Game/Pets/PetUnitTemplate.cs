namespace Tolvane.Merrowdale.Template;

/// <summary>A kind of pet, which can have a different sprite for each tier and colour.</summary>
public class PetUnitTemplate : UnitTemplate
{
    /// <summary>Prefabs of the pet's sprite: one array for each tier, with one prefab for each colour.</summary>
    public List<TolAssetPrefab[]> spritePrefabs = [];

    public List<TolAssetSprite[]> sprites = [];

    /// <summary>IDs of the outfits offered first when this pet evolves: a free and a paid accessory, a vehicle, and an effect.</summary>
    [Refers(typeof(PetOutfitTemplateModel))] public string? prefAccBasicOutfitId, prefAccPremOutfitId, prefTpOutfitId, prefVfxOutfitId;

    /// <summary>Returns the pet's first sprite, or the sprite from the base class if the pet has none of its own.</summary>
    public override TolAssetPrefab? GetSpritePrefab() => spritePrefabs.Count == 0 ? base.GetSpritePrefab() : spritePrefabs[0][0];

    public TolAssetPrefab? GetSpritePrefab(Pet? pet) => (pet == null ? null : GetSpritePrefab(pet.tier, pet.opt)) ?? GetSpritePrefab();

    /// <summary>
    /// Returns a tier's sprite for a colour (<paramref name="opt"/>), or the pet's first sprite if there is none. If a tier has only one
    /// sprite, it is used for all colours.
    /// </summary>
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
