namespace Tolvane.Merrowdale.Template;

/// <summary>Name, description and icon of a perk. The texts give its effect in numbers.</summary>
public static class PerkDefExt
{
    public static StringParamLoc GetName(this PerkDef def) => Text(def, def.term!);

    public static StringParamLoc GetDescription(this PerkDef def) => Text(def, def.term + "Des");

    /// <summary>Returns the prefab of the perk's icon. Its name is the kind of perk in lower case.</summary>
    public static TolAssetPrefab GetIconPrefab(this PerkDef def) => new("garden/" + def.perk.specType.ToString().ToLowerInvariant());

    private static StringParamLoc Text(PerkDef def, string term)
    {
        LootChest perk = def.perk;
        return perk.specType switch
        {
            SpecType.Perk_Crop_Value => new(term, Crop(perk).name, perk.dropCount),
            SpecType.Perk_Crop_HarvestSpd => new(term, Crop(perk).name, Percent(perk.dropCount - IdleNum.one)),
            SpecType.Perk_Gardener => new(term, View.FloorNames.Of(Crop(perk).templateId)),
            SpecType.Perk_MvSpd => new(term, Percent(perk.dropCount)),
            SpecType.Perk_MaxCoins => new(term, perk.dropLvl),
            _ => new(term),
        };
    }

    private static CropTemplate Crop(LootChest perk) => CropTemplate.GetCropById(perk.dropType)!;

    private static int Percent(IdleNum share) => (int)Math.Round((double)share * 100);
}
