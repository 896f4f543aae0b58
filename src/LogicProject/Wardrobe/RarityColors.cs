/*
 * Maps rarities to colours, read once from their codes when the class is first used.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The colour of each rarity, used wherever rarities are shown.</summary>
internal static class RarityColors
{
    private static readonly Dictionary<GearRarity, Color> colors = new()
    {
        [GearRarity.Common] = Read("#8FA66B"),
        [GearRarity.Rare] = Read("#5E8FC7"),
        [GearRarity.Epic] = Read("#9A6BC0"),
        [GearRarity.Legendary] = Read("#E39A3B"),
        [GearRarity.FeaturedLegendary] = Read("#E0708A"),
    };

    /// <summary>
    /// A rarity missing from the table gets white instead of an exception.
    /// </summary>
    internal static Color Of(GearRarity rarity) => colors.GetValueOrDefault(rarity, Color.White);

    /// <summary>
    /// A code that can't be parsed also gives white.
    /// </summary>
    private static Color Read(string code) => Color.TryParse(code, out Color color) ? color : Color.White;
}
