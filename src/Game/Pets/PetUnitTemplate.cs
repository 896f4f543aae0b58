namespace Tolvane.Merrowdale.Template;

/// <summary>A kind of pet, with a look for each option at each tier.</summary>
public class PetUnitTemplate : UnitTemplate
{
    /// <summary>The sprites of the looks that the player can choose from, by tier.</summary>
    public List<TolAssetPrefab[]> spritePrefabs = [];

    public List<TolAssetSprite[]> sprites = [];

    /// <summary>IDs of the accessories that suit the pet best: a free and a paid one, something to ride, and an effect.</summary>
    [Refers(typeof(PetOutfitTemplateModel))] public string? prefAccBasicOutfitId, prefAccPremOutfitId, prefTpOutfitId, prefVfxOutfitId;

    /// <summary>Returns the pet's first sprite, or the sprite from the base class if the pet has none of its own.</summary>
    public override TolAssetPrefab? GetSpritePrefab() => spritePrefabs.Count == 0 ? base.GetSpritePrefab() : spritePrefabs[0][0];

    public TolAssetPrefab? GetSpritePrefab(Pet? pet) => (pet == null ? null : GetSpritePrefab(pet.tier, pet.opt)) ?? GetSpritePrefab();

    /// <summary>Returns the sprite of an option at a tier, or the pet's first sprite if the tier lacks the option.</summary>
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
