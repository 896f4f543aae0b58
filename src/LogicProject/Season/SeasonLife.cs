using Tolvane.Merrowdale.Endings;

namespace Tolvane.Merrowdale.Season;

/// <summary>A new season starts with no points, no pass and new tasks.</summary>
internal sealed class SeasonLife() : LifeCycle<GardenGame>(AnalyticsSource.BattlePass_FinalReward)
{
    private const string LeftSeason = "LeftSeason";

    internal static readonly SeasonLife Instance = new();

    protected override string? Current(GardenGame game) => game.battlePassManager.battlePassId;

    protected override string? Next(GardenGame game) => SeasonPass.IsKnown(game) ? BattlePassDef.GetActive()?.id : null;

    /// <summary>Somebody who comes back to a season, because the computer's date was wrong, finds it as it was left.</summary>
    protected override void Begin(GardenGame game, string id)
    {
        BattlePassManager pass = game.battlePassManager;
        Perk left = game.metaPerksManager.GetOrAddPerk(LeftSeason);
        bool wasHere = left.GetVar("Id", "") == id;
        int Kept(string name, int otherwise) => wasHere ? (int)left.GetVar(name, (double)otherwise) : otherwise;
        (int points, int free, int premium, int lvl, bool elite) = (Kept("Points", 0), Kept("Free", -1), Kept("Premium", -1), Kept("Lvl", BattlePassManager.PREMIUM_LVL_FREE), Kept("Elite", 0) > 0);
        left.SetVar("Id", pass.battlePassId ?? "");
        foreach ((string name, int value) in new[] { ("Points", pass.battlePassPoints), ("Free", pass.freeClaimed), ("Premium", pass.premClaimed), ("Lvl", pass.premiumLvl), ("Elite", pass.isEliteClaimed ? 1 : 0) })
            left.SetVar(name, (double)value);
        (pass.battlePassId, pass.battlePassPoints, pass.freeClaimed, pass.premClaimed) = (id, points, free, premium);
        (pass.premiumLvl, pass.isEliteClaimed, pass.wasEventOpened) = (lvl, elite, wasHere);
        if (wasHere)
            return;
        pass.taskGeneratedAt = 0;
        game.BattlePassClearTask();
    }

    protected override IEnumerable<LootChest> TakeOwed(GardenGame game) => Owed.BySeason(game);
}
