using Tolvane.Merrowdale.Endings;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.Challenge;

/// <summary>
/// The life cycle of the player's room for the task of the day. When the player opens a new task, the last room is submitted, if it is
/// finished and wasn't submitted before, and an empty one replaces it. The furniture of the last room becomes available again.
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
