/*
 * Tells the `LifeCycle` base class which season the player is in, which one should run, how to
 * reset the progress and which rewards are still owed.
 */
using Tolvane.Merrowdale.Endings;

namespace Tolvane.Merrowdale.Season;

/// <summary>Starts and ends seasons. A new one starts with no points, no pass and new tasks.</summary>
internal sealed class SeasonLife() : LifeCycle<GardenGame>(AnalyticsSource.BattlePass_FinalReward)
{
    internal static readonly SeasonLife Instance = new();

    protected override string? Current(GardenGame game) => game.battlePassManager.battlePassId;

    /// <summary>
    /// Gives null until the player has unlocked the pass, even during an active season.
    /// </summary>
    protected override string? Next(GardenGame game) => SeasonPass.IsKnown(game) ? BattlePassDef.GetActive()?.id : null;

    protected override void Begin(GardenGame game, string id)
    {
        // A claimed index of -1 means that nothing is taken, so claiming starts at tier 0.
        BattlePassManager pass = game.battlePassManager;
        (pass.battlePassId, pass.wasEventOpened, pass.battlePassPoints, pass.freeClaimed, pass.premClaimed) = (id, false, 0, -1, -1);
        (pass.premiumLvl, pass.isEliteClaimed, pass.taskGeneratedAt) = (BattlePassManager.PREMIUM_LVL_FREE, false, 0);
        game.BattlePassClearTask();
    }

    protected override IEnumerable<LootChest> TakeOwed(GardenGame game) => UnclaimedRewards.BySeason(game);
}
