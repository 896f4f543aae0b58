using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Finds the sprite for a reward or a price; a gift box if there is none.</summary>
internal static class Icons
{
    /// <summary>Sprites for large amounts, each with the lowest amount that it is used for. Only for large icons.</summary>
    private static readonly (SpecType Kind, double From, string Picture)[] heaps =
    [
        (SpecType.Gems, 1200, "items/gems_cart"), (SpecType.Gems, 800, "items/gems_barrow"), (SpecType.Gems, 400, "items/gems_basket"),
        (SpecType.Gems, 180, "items/gems_jar"), (SpecType.Gems, 80, "items/gems_handful"), (SpecType.Gems, 15, "items/gems_pinch"),
        (SpecType.Gold, 0, "items/gold_mid"),
    ];

    internal static Sprite? Of(SpecType kind) => kind.GetSpriteAsset()?.GetSprite() ?? Assets.Load<Sprite>("hud/gift");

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

    internal static Sprite? Of(LootChest chest, ChestIconType size) =>
        size == ChestIconType.Large
            && Array.Find(heaps, h => h.Kind == chest.specType && chest.dropCount >= new IdleNum(h.From)).Picture is { } heap
            ? Assets.Load<Sprite>(heap)
            : Of(chest);

    /// <summary>The sprite of the house to which a garden belongs.</summary>
    internal static Sprite? OfGarden(string gardenTemplateId) =>
        Assets.Load<Sprite>("renovation/" + gardenTemplateId.Replace("GardenTemplate", "").ToLowerInvariant());

    internal static Sprite? OfCrop(string? cropTemplateId) => CropTemplate.GetCropById(cropTemplateId)?.iconSprite?.GetSprite();
}
