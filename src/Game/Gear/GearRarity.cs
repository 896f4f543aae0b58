/*
 * Defines the rarities, slots and style tags of gear, and turns a rarity into stars, a score or a
 * letter. The numbers matter: ToStarCount and ToRarityScore compute from them, so renumbering
 * GearRarity changes their results.
 */
namespace Tolvane.Merrowdale.Template;

public enum GearRarity { None = 0, Common = 1, Rare = 2, Epic = 3, Legendary = 4, FeaturedLegendary = 6 }

public enum GearSlot { None = 0, Head = 1, Body = 2, Transport = 3, Hand = 4, Pet = 5 }

/// <summary>
/// Each tag but None is one bit, so tags can be combined: Cute with Warm is 2 + 16 = 18.
/// </summary>
[Flags]
public enum GearTags
{
    None = 0, Neutral = 1, Cute = 2, Elegant = 4, Cool = 8, Warm = 16, Sweet = 32, Spicy = 64, Natural = 128,
    Crafted = 256
}

public enum PetOutfitSlot { None = 0, Accessory = 1, Transport = 2, VFX = 3 }

public static class GearRarityExt
{
    /// <summary>Letters for rarities, used in strings such as "CRn": the rarity of the gear in each of three slots.</summary>
    public const char CHAR_NONE = 'n', CHAR_COMMON = 'C', CHAR_RARE = 'R', CHAR_EPIC = 'E', CHAR_LEGENDARY = 'L';

    /// <summary>
    /// FeaturedLegendary has the value 6 but counts four stars, like Legendary. An undefined value
    /// such as 5 throws.
    /// </summary>
    public static int ToStarCount(this GearRarity rarity) => rarity switch
    {
        >= GearRarity.None and <= GearRarity.Legendary => (int)rarity,
        GearRarity.FeaturedLegendary => 4,
        _ => throw new ArgumentException("[GearRarityExt].ToStarCount unsupported Rarity: " + rarity),
    };

    /// <summary>
    /// Each step up by 1 triples the score: Common is 3, Rare 9, Legendary 81. None gives 1, not 0,
    /// and FeaturedLegendary 3^6 = 729.
    /// </summary>
    public static double ToRarityScore(this GearRarity rarity) => Math.Pow(3, (int)rarity);

    public static char ToChar(this GearRarity rarity) => rarity switch
    {
        GearRarity.None => CHAR_NONE,
        GearRarity.Common => CHAR_COMMON,
        GearRarity.Rare => CHAR_RARE,
        GearRarity.Epic => CHAR_EPIC,
        GearRarity.Legendary => CHAR_LEGENDARY,
        _ => throw new ArgumentException("[GearRarityExt].ToChar unsupported Rarity: " + rarity),
    };

    /// <summary>
    /// Reverses ToChar for None to Legendary. Case counts: 'n' is None, but 'N' throws.
    /// </summary>
    public static GearRarity FromChar(char letter) => letter switch
    {
        CHAR_NONE => GearRarity.None,
        CHAR_COMMON => GearRarity.Common,
        CHAR_RARE => GearRarity.Rare,
        CHAR_EPIC => GearRarity.Epic,
        CHAR_LEGENDARY => GearRarity.Legendary,
        _ => throw new ArgumentException("[GearRarityExt].FromChar unsupported: " + letter),
    };
}
