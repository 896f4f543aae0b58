namespace Tolvane.Merrowdale.View;

/// <summary>Names and descriptions of the perks for floors and the lounge. The descriptions contain the effect in numbers.</summary>
internal static class PerkTexts
{
    internal static StringParamLoc Name(GardenGame game, AutoUpgradeOption option) =>
        Name(game, option.floorId!, option.perkType, option.tgtLvl);

    internal static StringParamLoc Name(GardenGame game, string floorId, SpecType kind, int index) =>
        game.Template.GetFloorDefById(floorId)?.GetPerkDefBySpecType(kind) is { } defs && ArrayUtil.IsValidIndex(index, defs.Length)
            ? defs[index].GetName()
            : "";
}
