namespace Tolvane.Merrowdale.Challenge;

/// <summary>Rates a room by its style, its number of pieces and their variety.</summary>
internal static class RoomJudge
{
    internal const int PiecesNeeded = 6;

    private const double Start = 0.35, Style = 0.35, Fullness = 0.2, Variety = 0.1;
    private const int BestStyle = 8, BestPieces = 14, BestKinds = 6;

    /// <summary>The furniture that is used for tasks: all that is on sale all year, except the pieces made for the shop building.</summary>
    internal static IEnumerable<HouseDecorTemplate> Catalogue =>
        Houses.Stock.SoldAllYear.Where(static d => !d.templateId.StartsWith("DecorShop", StringComparison.Ordinal));

    internal static IEnumerable<HouseDecorTemplate> Pieces(House house) =>
        house.decorsInUse.Where(static kind => kind.Key is not (HouseDecorType.Flooring or HouseDecorType.Wallpaper))
            .SelectMany(static kind => kind.Value ?? []).Select(static d => HouseDecorTemplate.GetById(d.templateId))
            .OfType<HouseDecorTemplate>();

    internal static int InStyle(House house, HouseChallengeDef def) =>
        Pieces(house).Count(piece => (piece.decorTag & def.GetRequiredTagType()) != 0);

    internal static int StyleNeeded(HouseChallengeDef def) => def.GetRequiredTag() is { } tag ? IdleNumUtil.RoundToInt(tag.dropCount) : 0;

    /// <summary>Whether the room contains the furniture that the task provides, which must be part of every submitted room.</summary>
    internal static bool HasRequired(House house, HouseChallengeDef def) =>
        Array.TrueForAll(def.hDecorReq ?? [], piece => house.CountHouseDecor(piece.dropType!) >= IdleNumUtil.RoundToInt(piece.dropCount));

    internal static bool IsReady(House house, HouseChallengeDef def) =>
        HasRequired(house, def) && Pieces(house).Count() >= PiecesNeeded && InStyle(house, def) >= StyleNeeded(def);

    /// <summary>The room's rating, from 0 to 1.</summary>
    internal static double Quality(House house, HouseChallengeDef def)
    {
        HouseDecorTemplate[] pieces = [.. Pieces(house)];
        return Start
            + Style * Math.Min(1, InStyle(house, def) / (double)BestStyle)
            + Fullness * Math.Min(1, pieces.Length / (double)BestPieces)
            + Variety * Math.Min(1, pieces.Select(static p => p.decorSubType).Distinct().Count() / (double)BestKinds);
    }
}
