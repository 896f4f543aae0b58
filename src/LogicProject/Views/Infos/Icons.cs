/*
 * Finds the sprite for a resource kind or a crop, so that the views share one choice of pictures.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The one picture of each kind of thing.</summary>
internal static class Icons
{
    private static readonly Dictionary<SpecType, string> paths = new()
    {
        [SpecType.Gold] = "hud/coin", [SpecType.Gems] = "hud/gem", [SpecType.Heart] = "hud/heart", [SpecType.Honey] = "hud/honey", [SpecType.WatchAd] = "hud/tea",
        [SpecType.LootboxKeySmall] = "hud/key", [SpecType.LootboxKeyMid] = "hud/key", [SpecType.LootboxKeyLarge] = "hud/key", [SpecType.PaymentMul] = "hud/star",
        [SpecType.GoldTokenSmall] = "hud/coin", [SpecType.GoldTokenMid] = "hud/coin", [SpecType.GoldTokenLarge] = "hud/coin",
    };

    /// <summary>
    /// A kind that isn't in the table gets the gift.
    /// </summary>
    internal static Sprite? Of(SpecType kind) => Assets.Load<Sprite>(paths.GetValueOrDefault(kind, "hud/gift"));

    /// <summary>
    /// Null if the crop or its icon is missing, so a caller can choose its own substitute.
    /// </summary>
    internal static Sprite? OfCrop(string? cropTemplateId) => CropTemplate.GetCropById(cropTemplateId)?.iconSprite?.GetSprite();
}
