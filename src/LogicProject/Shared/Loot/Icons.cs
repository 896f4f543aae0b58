using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The one picture of each thing; what has none of its own is a present.</summary>
internal static class Icons
{
    internal static Sprite? Of(SpecType kind) => kind.GetSpriteAsset() ?? Assets.Load<Sprite>("hud/gift");

    internal static Sprite? Of(LootChest chest) => chest.specType switch
    {
        SpecType.HouseDecor => HouseDecorTemplate.GetById(chest.dropType)?.thumbnailSprite?.GetSprite(),
        SpecType.GearInstance or SpecType.GearBlueprintInstance => GearTemplate.GetById(chest.dropType)?.iconSprite?.GetSprite(),
        SpecType.OutfitShard => OutfitTemplate.GetById(chest.dropType)?.iconSprite?.GetSprite(),
        SpecType.Lootbox => LootboxTemplate.GetLootboxTemplateById(chest.dropType)?.smallIconSprite?.GetSprite(),
        SpecType.Perk_Shared_Perma => PerkTemplate.GetTemplateById(chest.dropType)?.iconSprite?.GetSprite(),
        SpecType.MergeBoardItem => MBItemTemplate.GetById(chest.dropType)?.iconSprite?.GetSprite(),
        _ => null,
    } ?? Of(chest.specType);

    /// <summary>The house that a garden grows in.</summary>
    internal static Sprite? OfGarden(string gardenTemplateId) => Assets.Load<Sprite>("renovation/" + gardenTemplateId.Replace("GardenTemplate", "").ToLowerInvariant());

    internal static Sprite? OfCrop(string? cropTemplateId) => CropTemplate.GetCropById(cropTemplateId)?.iconSprite?.GetSprite();
}
