namespace Tolvane.Merrowdale.View;

/// <summary>What a floor's or the lounge's perk is called, with its effect in numbers.</summary>
internal static class PerkTexts
{
    internal static StringParamLoc Name(GardenGame game, AutoUpgradeOption option) =>
        Name(game, option.floorId!, option.perkType, option.tgtLvl);

    internal static StringParamLoc Name(GardenGame game, string floorId, SpecType kind, int index) =>
        game.Template.GetFloorDefById(floorId)?.GetPerkDefBySpecType(kind) is { } defs && ArrayUtil.IsValidIndex(index, defs.Length)
            ? defs[index].GetName()
            : "";
}
