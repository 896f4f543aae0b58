using Tolvane.Merrowdale.Endings;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.Challenge;

/// <summary>
/// Builds a new room when the player opens the task of the day; furniture used in the last room becomes available again. A finished room
/// that the player did not submit is submitted automatically; after that, only the backend stores it.
/// </summary>
internal sealed class TaskLife() : LifeCycle<HouseGame>(AnalyticsSource.Challenge_SubmitReward)
{
    internal static readonly TaskLife Instance = new();

    protected override string? Current(HouseGame game) => game.houseManager.challengeHouseDefId;

    protected override string? Next(HouseGame game) => Challenges.Today?.GetChallengeHouseId();

    protected override void Begin(HouseGame game, string id)
    {
        Inhabitants.MoveOut(game, HouseType.Event);
        House fresh = Wishes.Build(game, HouseType.Event, Challenges.Today!.houseTemplateId);
        (game.houseManager.challengeEventId, game.houseManager.challengeHouseDefId) = (HouseChallengeEventDef.GetCurActive()?.id, id);
        game.SetHouse(HouseType.Event, fresh);
        // Clear both caches: the numbers are counted again when they are next read.
        (game.houseManager.eventHouseDecorUsedCount, game.houseManager.eventHousePetUsedCount) = (null, null);
    }

    protected override IEnumerable<LootChest> TakeOwed(HouseGame game) => UnclaimedRewards.ByTask(game);
}
