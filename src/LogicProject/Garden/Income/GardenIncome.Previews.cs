namespace Tolvane.Merrowdale.Income;

/// <summary>Previews of purchases: how much gold per second each would add.</summary>
internal sealed partial class GardenIncome
{
    /// <summary>
    /// Gold per second gained by a higher level of a floor. Levels on the way to a star also get a share of what the star will add.
    /// </summary>
    internal IdleNum GainOfLevel(int cropFloor, int tgtLvl)
    {
        Fresh();
        FloorWork work = works[cropFloor];
        IdleNum gain = GainAt(work, tgtLvl);
        if (Star.NextAfter(work.Floor.lvl, (int)garden.gardenMaxLvlType) is not { } star || star.CropLvl <= tgtLvl + 1)
            return gain;
        IdleNum all = IdleNum.zero, own = IdleNum.zero;
        for (int lvl = work.Floor.lvl + 1; lvl < star.CropLvl; lvl++)
        {
            IdleNum price = FloorPrices.Level(game, work.Def, lvl);
            all += price;
            if (lvl <= tgtLvl)
                own += price;
        }
        return IdleNumUtil.Max(gain, GainAt(work, star.CropLvl - 1) * (own / all).Standard());
    }

    /// <summary>Gold per second gained by the next perk of a kind. For perks of the lounge, <paramref name="cropFloor"/> is -1.</summary>
    internal IdleNum GainOfPerk(int cropFloor, SpecType kind)
    {
        Fresh();
        works.AsSpan().CopyTo(changed);
        int capacity = tillCapacity;
        switch (kind)
        {
            case SpecType.Perk_MaxCoins:
                capacity += (int)FloorPerks.Next(game, LoungeFloorDef.LOUNGE_FLOOR_DEF_ID, kind)!.perk.dropLvl;
                break;
            case SpecType.Perk_MvSpd:
                double more = FloorPerks.Next(game, LoungeFloorDef.LOUNGE_FLOOR_DEF_ID, kind)!.perk.dropCount.Standard();
                foreach (ref FloorWork work in changed.AsSpan())
                    work.WaySec = WaySec(work, more);
                break;
            case SpecType.Perk_Gardener:
                changed[cropFloor].Staff++;
                break;
            case SpecType.Perk_Crop_Value:
                changed[cropFloor].Value *= FloorPerks.Next(game, works[cropFloor].Def.defId, kind)!.perk.dropCount;
                break;
            case SpecType.Perk_Crop_HarvestSpd:
                changed[cropFloor].PickSec /= FloorPerks.Next(game, works[cropFloor].Def.defId, kind)!.perk.dropCount.Standard();
                break;
            default:
                // Throw instead of returning zero: a perk without a gain would never be offered, and the mistake would go unnoticed.
                throw new NotSupportedException($"What does {kind} bring?");
        }
        return RateOf(changed, capacity).Rate * global - rate;
    }

    private IdleNum GainAt(in FloorWork work, int lvl) =>
        (CropValue(work.Def, work.Floor, lvl) - CropValue(work.Def, work.Floor, work.Floor.lvl)) * global
            * (work.Staff / (work.RoundSec + work.WaitSec(wait)));
}
