using System.Numerics;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.Challenge;

/// <summary>
/// Furnishes the rooms of other bears for the task of the day, so that the player can vote on them. The same task and bear always give the
/// same room.
/// </summary>
internal static class RoomsOfOthers
{
    private const int Standing = 5, Hanging = 2;
    private const float Wobble = 0.18f;

    internal static House Furnish(HouseChallengeDef def, string bear)
    {
        var draw = new Random((int)StringUtil.StableHash(def.GetChallengeHouseId() + bear));
        var house = new House(HouseType.Event, def.houseTemplateId);
        long id = 1;
        void Add(HouseDecorTemplate piece, Vector2 place) =>
            house.AddHouseDecor(new HouseDecor
            {
                instanceId = id++,
                templateId = piece.templateId,
                pos = RoomSpace.KeepInside(piece.decorType, place, RoomSpace.SizeOf(piece).X)
            });

        Add(Pick(def, HouseDecorType.Flooring, draw, 1)[0], default);
        HouseDecorTemplate wallpaper = Pick(def, HouseDecorType.Wallpaper, draw, 1)[0];
        Add(wallpaper, default);
        // A wallpaper that shows a window needs no other one.
        HouseDecorSubType unwanted = wallpaper.templateId.Contains("Window", StringComparison.Ordinal)
            ? HouseDecorSubType.WindowsAndPartitions
            : HouseDecorSubType.None;
        AddRow(HouseDecorType.WallItem, Hanging, height: -1);
        AddRow(HouseDecorType.FloorItem, Standing, height: -2.6f);
        return house;

        void AddRow(HouseDecorType kind, int count, float height)
        {
            HouseDecorTemplate[] pieces = Pick(def, kind, draw, count, unwanted);
            // Leave the same gap between all pieces. It is negative if the room is too narrow for them.
            float gap = (RoomSpace.Width - pieces.Sum(static p => RoomSpace.SizeOf(p).X)) / pieces.Length, left = gap / 2;
            foreach (HouseDecorTemplate piece in pieces)
            {
                float width = RoomSpace.SizeOf(piece).X;
                Add(piece, new Vector2(left + width / 2 + Shake(draw), height + Shake(draw)));
                left += width + gap;
            }
        }
    }

    /// <summary>Picks random pieces of one kind; those in the required style are more likely.</summary>
    private static HouseDecorTemplate[] Pick(HouseChallengeDef def, HouseDecorType kind, Random draw, int count,
        HouseDecorSubType unwanted = HouseDecorSubType.None) =>
        [.. RoomJudge.Catalogue.Where(d => d.decorType == kind)
            .OrderBy(d => draw.NextDouble() - ((d.decorTag & def.GetRequiredTagType()) != 0 ? 0.6 : 0))
            .Where(d => d.decorSubType != unwanted).DistinctBy(static d => d.decorSubType).Take(count)];

    private static float Shake(Random draw) => (float)(draw.NextDouble() * 2 - 1) * Wobble;
}
