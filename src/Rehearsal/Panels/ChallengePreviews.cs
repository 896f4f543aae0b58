/*
 * Lists pictures of the daily room challenge: the room bare and furnished, the result, the box and
 * its list. They work on the house game, which they reach through GameModes.instance rather than
 * through the garden arguments they receive. GoThere switches the view to the event room, while
 * Furnish changes only the game's data, so the furnished picture needs both.
 */
using System.Numerics;
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

internal sealed class ChallengePreviews : FeaturePreviews
{
    internal override bool IsAtHome => true;

    internal override Preview[] All { get; } =
    [
        new("challenge", GoThere) { HasNoPanel = true },
        new("challenge room", GoThere) { Before = Furnish, IsPlace = true, HasNoPanel = true },
        new("challenge result", static (_, _) =>
        {
            // The result is made up on the spot from a furnished room and a fixed rating, so
            // nothing has to be submitted first.
            HouseChallengeDef today = Challenges.Today!;
            Panel.Open<UIChallengeResultView>("challenge/result",
                panel => panel.Initialize(GameModes.instance!.houseGame, GameModes.instance.houseGameView!, new ChallengeHouseResult
                {
                    eventId = HouseChallengeEventDef.GetCurActive()!.id,
                    challengeHouseId = today.GetChallengeHouseId(),
                    house = RoomsOfOthers.Furnish(today, "bear-7"),
                    normalizedRating = 0.92f,
                }));
        }),
        new("challenge box", static (_, _) =>
            GameModes.instance!.houseGameView!.ViewEventChallengeGachaRoll?.Invoke(
                EventDataPool.instance.GetViewEventChallengeGachaRollData()))
        { Before = static game => game.storeManager.challengeHStoreData = new() },
        new("challenge box list", static (_, _) =>
            UIChallengeGachaInfoViewExt.Open(GameModes.instance!.houseGame!, GameModes.instance.houseGameView!)),
    ];

    private static void GoThere(GardenGame game, GardenGameView view)
    {
        // The house game must be on display before its category is chosen. Ignoring the lock shows
        // the event room even to a player who hasn't unlocked it.
        GoTo(view, GameViewState.HouseGame);
        GameModes.instance!.houseGameView!.SetDisplayHouseCategory(HouseCategory.Event, ignoreLock: true);
    }

    /// <summary>Furnishes the room of the day until it can be submitted.</summary>
    private static void Furnish(GardenGame garden)
    {
        HouseGameAI ai = GameModes.instance!.houseGameAI;
        HouseGame game = ai.context.Game;
        Challenges.Room(game, Challenges.Today!);
        // Keeps the first piece of each subtype, so the room doesn't fill up with variants of one
        // thing. Fewer subtypes than asked for simply give a shorter array.
        HouseDecorTemplate[] pieces = [.. DayBox.Possible()
            .Where(static d => d.decorType is HouseDecorType.FloorItem or HouseDecorType.WallItem).DistinctBy(static d => d.decorSubType)
            .Take(RoomJudge.PiecesNeeded + 1)];
        // Adding 0.5 centers each piece in its own equal share of the width: three pieces stand at
        // 1/6, 1/2 and 5/6.
        for (int i = 0; i < pieces.Length; i++)
        {
            game.ModifyHouseDecorOwnedCount(pieces[i].templateId, 2);
            ai.PlaceHouseDecorFromInventory(pieces[i].templateId, HouseType.Event,
                RoomSpace.Start(pieces[i].decorType) with { X = RoomSpace.Width * (i + 0.5f) / pieces.Length }, Vector2.One);
        }
    }
}
