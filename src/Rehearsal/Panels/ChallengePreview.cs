/*
 * Fills the event room with one floor or wall item per subtype, one more than the judge needs if
 * there are enough, spread evenly across the width.
 */
using System.Numerics;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.Challenge;

/// <summary>The room of the day, furnished as far as it can be handed in: for pictures.</summary>
internal static class ChallengePreview
{
    internal static void Fill(HouseGameAI ai)
    {
        HouseGame game = ai.context.Game;
        Challenges.Room(game, Challenges.Today!);
        HouseDecorTemplate[] pieces = [.. DayBox.Possible()
            .Where(static d => d.decorType is HouseDecorType.FloorItem or HouseDecorType.WallItem).DistinctBy(static d => d.decorSubType)
            .Take(RoomJudge.PiecesNeeded + 1)];
        // Each piece must be owned before it can come from the inventory. With five pieces, the
        // centers are at 0.1, 0.3, 0.5, 0.7 and 0.9 of the width.
        for (int i = 0; i < pieces.Length; i++)
        {
            game.ModifyHouseDecorOwnedCount(pieces[i].templateId, 2);
            ai.PlaceHouseDecorFromInventory(pieces[i].templateId, HouseType.Event,
                RoomSpace.Start(pieces[i].decorType) with { X = RoomSpace.Width * (i + 0.5f) / pieces.Length }, Vector2.One);
        }
    }
}
