using Tolvane.Merrowdale.Endings;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.Challenge;

/// <summary>
/// The life cycle of the player's room for the task of the day. When the player opens a new task, the previous room is submitted if it is
/// finished and wasn't submitted before. Its furniture becomes available again, and an empty room replaces it.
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
        // Clear the cached numbers of furniture and pets in the previous room: those of the new one are counted when they are next read.
        (game.houseManager.eventHouseDecorUsedCount, game.houseManager.eventHousePetUsedCount) = (null, null);
    }

    protected override IEnumerable<LootChest> TakeOwed(HouseGame game) => UnclaimedRewards.ByTask(game);
}
