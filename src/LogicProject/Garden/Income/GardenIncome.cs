using System.Runtime.CompilerServices;
using Tolvane.Merrowdale.Renovation;

namespace Tolvane.Merrowdale.Income;

/// <summary>
/// Computes what a harvest is worth and what the garden earns. Used by the bears, all previews, the income while away, and rewards that are
/// measured in seconds of income.
/// </summary>
internal sealed partial class GardenIncome
{
    private static readonly ConditionalWeakTable<GardenGame, GardenIncome> all = [];

    private readonly GardenGame game;
    private readonly GardenTemplate garden;
    private readonly FloorWork[] works, changed;
    private int tillCapacity;
    private IdleNum everyday = IdleNum.one, global = IdleNum.one, rate, rateNow;
    private double wait, waitNow;
    private bool isStale = true;

    private GardenIncome(GardenGame game)
    {
        (this.game, garden) = (game, game.Template);
        works = [.. garden.cropFloorDefs.Select((def, i) =>
            new FloorWork { Def = def, Floor = game.floorManager.GetOrAddFloor(def.defId), Index = i + 1 })];
        changed = new FloorWork[works.Length];
    }

    internal static GardenIncome Of(GardenGame game) => all.GetValue(game, static g => new GardenIncome(g));

    /// <summary>
    /// Gold per second without temporary boosts. It determines the income while away and all rewards given in seconds of income.
    /// </summary>
    internal IdleNum Rate => Fresh().rate;

    /// <summary>Gold per second at this moment, boosts included.</summary>
    internal IdleNum RateNow => Fresh().rateNow * FactorNow;

    internal double DeliveriesPerSec
    {
        get
        {
            Fresh();
            double sum = 0;
            foreach (ref readonly FloorWork work in works.AsSpan())
                if (work.IsOpen)
                    sum += work.Staff / (work.RoundSec + work.WaitSec(wait));
            return sum;
        }
    }

    internal ReadOnlySpan<FloorWork> Works => Fresh().works;

    /// <summary>
    /// Marks the income as out of date, so that the next read computes it again. Call this after every change of levels, perks, gardeners
    /// or boosts.
    /// </summary>
    internal void Invalidate() => isStale = true;

    /// <summary>
    /// Invalidates the income if the bonuses from the gear and clothes of the player's bears may have changed. Called a few times a second,
    /// because many methods change what the bears wear.
    /// </summary>
    internal void FollowWearables()
    {
        isStale |= WornEffects.Follow(game);
    }

    /// <summary>Value of a delivery from this floor, including current boosts.</summary>
    internal IdleNum Delivery(string floorId)
    {
        Fresh();
        foreach (ref readonly FloorWork work in works.AsSpan())
            if (work.Def.defId == floorId)
                return IdleNumUtil.Max(IdleNum.one,
                    IdleNumUtil.RoundBelow1K(CropValue(work.Def, work.Floor, work.Floor.lvl) * FactorNow));
        return IdleNum.one;
    }

    /// <summary>Seconds that a harvest takes, including current boosts.</summary>
    internal double HarvestSec(string floorId)
    {
        int index = garden.GetFloorIndex(floorId) - 1;
        return HarvestSec(works[index].Def, works[index].Floor) / Boosts.Picking(game);
    }

    /// <summary>
    /// Seconds from a full basket until the gardener is back at a planter: the way to the till and back, paying, and waiting in line.
    /// </summary>
    internal double TripSec(string floorId)
    {
        ref readonly FloorWork work = ref Fresh().works[garden.GetFloorIndex(floorId) - 1];
        return work.WaySec / Boosts.Walking(game) + Rules.UnloadSec + work.WaitSec(waitNow);
    }

    /// <summary>
    /// The factor by which each level raises a basket's value. A different factor applies once the player has finished all chapters and
    /// repeats them.
    /// </summary>
    internal static IdleNum GrowthOf(int gardenLvl, CropFloorDef def) =>
        gardenLvl >= ChapterTemplate.ChapterCount() ? def.valuePowBaseAlt : def.valuePowBase;

    internal static IdleNum GoldenHourFactor(BaseGame game) =>
        Boosts.IsRunning(game, Boosts.GoldenHour) ? HeartPerks.Of(game, SpecType.Perk_AdBoostMul) : IdleNum.one;

    private IdleNum FactorNow => everyday * LanternLight.Now(game) * GoldenHourFactor(game);

    private GardenIncome Fresh()
    {
        if (!isStale)
            return this;
        isStale = false;
        everyday = GlobalFactors.Of(game, game.idleStatsManager);
        global = everyday * LanternLight.OnAverage(game);
        foreach (ref FloorWork work in works.AsSpan())
            Measure(ref work);
        tillCapacity = game.GetItemBoxCapacity(garden.loungeFloorDef.itemBoxDef!.itemBoxId);
        (rate, wait) = RateOf(works, tillCapacity);
        rate *= global;
        works.AsSpan().CopyTo(changed);
        foreach (ref FloorWork work in changed.AsSpan())
            (work.PickSec, work.WaySec) = (work.PickSec / Boosts.Picking(game), work.WaySec / Boosts.Walking(game));
        (rateNow, waitNow) = RateOf(changed, tillCapacity * Boosts.Hurry(game));
        return this;
    }

    private void Measure(ref FloorWork work)
    {
        Gardener gardener = Gardener.Of(work.Floor.staffId);
        work.Staff = string.IsNullOrEmpty(work.Floor.staffId) ? 0 : work.Floor.staffCount;
        work.Value = CropValue(work.Def, work.Floor, Math.Max(0, work.Floor.lvl))
            * (1 + ClothesBonuses.GoodTipChance(game, gardener) * Rules.GoodTip
                + ClothesBonuses.PerfectTipChance(game, gardener) * Rules.PerfectTip);
        work.PickSec = HarvestSec(work.Def, work.Floor) * (1 - ClothesBonuses.InstantChance(game, gardener));
        work.WaySec = WaySec(work);
        work.IsServedAtOnce = gardener.IsServedAtOnce;
    }

    private double WaySec(in FloorWork work, double more = 0) =>
        2 * (Rules.WalkFlat + Rules.WalkFloor * work.Index / Keepsakes.OnLadder(game)) / Walking.SpeedOf(game, work.Floor, more);

    private static double HarvestSec(CropFloorDef def, Floor floor) => def.baseHarvestSec / HarvestSpeed(def, floor);

    /// <summary>Factor for a floor's harvest speed, from its gardener and its perks.</summary>
    internal static double HarvestSpeed(CropFloorDef def, Floor floor)
    {
        double speed = Gardener.Of(floor.staffId).HarvestSpeed;
        foreach (PerkDef perk in FloorPerks.Of(def, floor, SpecType.Perk_Crop_HarvestSpd))
            speed *= perk.perk.dropCount.Standard();
        return speed;
    }

    /// <summary>Factor for the value of a floor's baskets, from its gardener, its perks and the clothes of the player's bears.</summary>
    internal IdleNum Profit(CropFloorDef def, Floor floor)
    {
        IdleNum profit = Gardener.Of(floor.staffId).Profit * (1 + WornEffects.Sum(game, SpecType.PlantProfitMul, def.defId));
        foreach (PerkDef perk in FloorPerks.Of(def, floor, SpecType.Perk_Crop_Value))
            profit *= perk.perk.dropCount;
        return profit;
    }

    private IdleNum CropValue(CropFloorDef def, Floor floor, int lvl) =>
        def.valueCoeff * IdleNumUtil.Pow(GrowthOf(game.gardenLvl, def), lvl) * Star.Factor(lvl) * Profit(def, floor)
            * Events.EventCards.FactorOf(game, garden, def.defId);

    /// <summary>
    /// Computes gold per second without the factors for the whole garden, and how many seconds a gardener waits at the till. The till takes
    /// at most `capacity` deliveries per second; the loop finds the waiting time that slows the gardeners down to this limit. It doesn't
    /// apply to those who are served at once.
    /// </summary>
    private static (IdleNum Rate, double Wait) RateOf(ReadOnlySpan<FloorWork> floors, double tillCapacity)
    {
        double capacity = tillCapacity / Rules.TillCountSec, line = 0;
        for (int i = 0; i < 12; i++)
        {
            double deliveries = 0, slope = 0;
            foreach (ref readonly FloorWork work in floors)
                if (work is { IsOpen: true, IsServedAtOnce: false })
                {
                    double round = work.RoundSec + line;
                    deliveries += work.Staff / round;
                    slope += work.Staff / (round * round);
                }
            if (deliveries <= capacity && line == 0 || slope == 0)
                break;
            line = Math.Max(0, line + (deliveries - capacity) / slope);
        }
        IdleNum sum = IdleNum.zero;
        foreach (ref readonly FloorWork work in floors)
            if (work.IsOpen)
                sum += work.Value * (work.Staff / (work.RoundSec + work.WaitSec(line)));
        return (sum, line);
    }
}
