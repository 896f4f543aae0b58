using Tolvane.Merrowdale.Endings;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.Challenge;

/// <summary>
/// The room for the task of the day is there when the player comes in; the things of yesterday's go back into the box. A room that was
/// ready is handed in by itself. From then on it is the backend's, which answers for it whenever it is asked.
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
        // They are counted anew.
        (game.houseManager.eventHouseDecorUsedCount, game.houseManager.eventHousePetUsedCount) = (null, null);
    }

    protected override IEnumerable<LootChest> TakeOwed(HouseGame game) => Owed.ByTask(game);
}
