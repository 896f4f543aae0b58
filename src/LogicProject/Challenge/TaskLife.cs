using Tolvane.Merrowdale.Endings;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.Challenge;

/// <summary>
/// Builds the room of the day when the player comes in, and returns the furniture of the last one. A finished room is submitted by itself;
/// from then on the backend stores it.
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
        // Null: both are caches, counted again when they are next read.
        (game.houseManager.eventHouseDecorUsedCount, game.houseManager.eventHousePetUsedCount) = (null, null);
    }

    protected override IEnumerable<LootChest> TakeOwed(HouseGame game) => UnclaimedRewards.ByTask(game);
}
