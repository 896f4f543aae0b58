namespace Tolvane.Merrowdale.Income;

/// <summary>Finds the level or perk that pays back soonest, including the time until the player can afford it.</summary>
internal static class AutoUpgrade
{
    /// <summary>
    /// Between purchases, the upgrade button changes to a new option only if the new <see cref="Score"/> is below this share of the old
    /// one (lower is better). Without this limit, the button would change all the time.
    /// </summary>
    private const double ClearlyBetter = 0.8;

    /// <summary>
    /// Waiting for the gold counts ten times as much as payback time, twenty times if the wait is a minute, and still more for longer
    /// waits: players dislike a button that they can't press.
    /// </summary>
    private const double Impatience = 10, DoubledAfterSec = 60;

    /// <summary>
    /// Ratio of the player's gold to an option's cost above which the option counts as cheap. The payback time of cheap options is divided
    /// by the same number, so that they come first and a new floor soon catches up with the others.
    /// </summary>
    private const double SmallChange = 1000;

    private static readonly List<AutoUpgradeOption> options = [];

    internal static void Refresh(GardenGame game, bool isForced)
    {
        AutoUpgradeOption current = game.cachedAutoUpgradeOption;
        Collect(game);
        (AutoUpgradeOption best, double bestScore, double currentScore) = (default, double.MaxValue, double.MaxValue);
        foreach (AutoUpgradeOption option in options)
        {
            double score = Score(game, option);
            if (option.IsSame(current))
                currentScore = score;
            if (score < bestScore)
                (best, bestScore) = (option, score);
        }
        if (!isForced && currentScore < double.MaxValue && bestScore > currentScore * ClearlyBetter || best.IsSame(current))
            return;
        game.UpdateAutoUpgradeOption(best.upgradeType, best.floorId, best.perkType, best.tgtLvl, best.cost);
    }

    private static void Collect(GardenGame game)
    {
        options.Clear();
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            if (game.floorManager.GetOrAddFloor(def.defId) is { lvl: >= 0 } floor && floor.lvl < FloorPrices.HighestLvl(game))
                options.Add(new AutoUpgradeOption
                {
                    upgradeType = AutoUpgradeType.AutoUpgradeLevel,
                    floorId = def.defId,
                    tgtLvl = floor.lvl + 1,
                    cost = FloorPrices.Level(game, def, floor.lvl + 1),
                });
        PerkOptions.Add(game, options);
    }

    private static double Score(GardenGame game, AutoUpgradeOption option)
    {
        GardenIncome income = GardenIncome.Of(game);
        int cropFloor = game.Template.GetFloorIndex(option.floorId!) - 1;
        IdleNum gain = option.upgradeType == AutoUpgradeType.AutoUpgradeLevel
            ? income.GainOfLevel(cropFloor, option.tgtLvl)
            : income.GainOfPerk(cropFloor, option.perkType);
        if (gain <= IdleNum.zero)
            return double.MaxValue;
        IdleNum missing = IdleNumUtil.Max(IdleNum.zero, option.cost - game.GetResourceCount(SpecType.Gold));
        double payback = (option.cost / gain).Standard()
            / (option.cost * SmallChange < game.GetResourceCount(SpecType.Gold) ? SmallChange : 1);
        double waiting = income.Rate.isZero ? 0 : (missing / income.RateNow).Standard();
        return payback + waiting * Impatience * (1 + waiting / DoubledAfterSec);
    }
}
