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

        foreach (HouseDecorType kind in new[] { HouseDecorType.Flooring, HouseDecorType.Wallpaper })
            Add(Pick(def, kind, draw, 1)[0], default);
        AddRow(HouseDecorType.WallItem, Hanging, height: -1);
        AddRow(HouseDecorType.FloorItem, Standing, height: -2.6f);
        return house;

        void AddRow(HouseDecorType kind, int count, float height)
        {
            HouseDecorTemplate[] pieces = Pick(def, kind, draw, count);
            for (int i = 0; i < pieces.Length; i++)
                Add(pieces[i], new Vector2(RoomSpace.Width * (i + 0.5f) / pieces.Length + Shake(draw), height + Shake(draw)));
        }
    }

    /// <summary>Picks random pieces of one kind; those in the required style are more likely.</summary>
    private static HouseDecorTemplate[] Pick(HouseChallengeDef def, HouseDecorType kind, Random draw, int count) =>
        [.. RoomJudge.Catalogue.Where(d => d.decorType == kind)
            .OrderBy(d => draw.NextDouble() - ((d.decorTag & def.GetRequiredTagType()) != 0 ? 0.6 : 0))
            .DistinctBy(static d => d.decorSubType).Take(count)];

    private static float Shake(Random draw) => (float)(draw.NextDouble() * 2 - 1) * Wobble;
}
