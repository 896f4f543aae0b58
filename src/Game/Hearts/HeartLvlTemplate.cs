namespace Tolvane.Merrowdale.Template;

/// <summary>
/// The heart levels: the price and the perk of each. If the player has several perks of one kind, only the latest applies.
/// </summary>
public class HeartLvlTemplate : Template
{
    /// <summary>The value that each kind of perk has before the player gets the first one.</summary>
    public Dictionary<SpecType, IdleNum> specTypeToDefaultVal = new()
    {
        [SpecType.Perk_AdNoHibernate] = 0,
        [SpecType.Perk_InvestorGemChance] = 0,
        [SpecType.Perk_InvestorCoinMul] = 1,
        [SpecType.Perk_AdBoostMul] = 1,
        [SpecType.Perk_AdBoostSecMul] = 1,
        [SpecType.Perk_TipChance] = 0,
        [SpecType.Perk_TipMul] = 1,
        [SpecType.Perk_AfkSecMul] = 1,
        [SpecType.Perk_AfkValueMul] = 1,
        [SpecType.Perk_HoneyHarvestMul] = 0,
        [SpecType.Perk_CoinHarvestMul] = 0,
        [SpecType.Perk_PartnersMvSpdMul] = 0,
    };

    /// <summary>For each kind of perk, an amount that is added to all its values.</summary>
    public Dictionary<SpecType, IdleNum> specTypeToBaseAddVal = new()
    {
        [SpecType.Perk_AdNoHibernate] = 0,
        [SpecType.Perk_InvestorGemChance] = 0,
        [SpecType.Perk_InvestorCoinMul] = 0,
        [SpecType.Perk_AdBoostMul] = 1,
        [SpecType.Perk_AdBoostSecMul] = 0,
        [SpecType.Perk_TipChance] = 0,
        [SpecType.Perk_TipMul] = 0,
        [SpecType.Perk_AfkSecMul] = 0,
        [SpecType.Perk_AfkValueMul] = 0,
        [SpecType.Perk_HoneyHarvestMul] = 1,
        [SpecType.Perk_CoinHarvestMul] = 1,
        [SpecType.Perk_PartnersMvSpdMul] = 1,
    };

    public int[] heartsToNextLvl = [];

    /// <summary>The perk of each level, up to the highest level that was asked for. Filled by the rules.</summary>
    [NotStored] public List<LootChest?> runtimePerksCache = [];

    private readonly Dictionary<SpecType, IdleNum> cachedPerkValueAtLvl = [];
    private int cachedPerkLvl = -1;

    public static HeartLvlTemplate GetHeartLvlTemplate() => LoadedData.Get<HeartLvlTemplateModel>().data!;

    /// <summary>Returns the price of the next heart level. Levels beyond the list cost as much as the last one in it.</summary>
    public int GetHeartsToNextLvl(int curHeartLvl) => heartsToNextLvl[Math.Min(curHeartLvl, heartsToNextLvl.Length - 1)];

    public void InitPerkCache(int tgtHeartLvl)
    {
        if (runtimePerksCache.Count <= tgtHeartLvl)
            this.Hook().Call(this, tgtHeartLvl);
    }

    public LootChest? GetPerkAtLvl(int heartLvl)
    {
        InitPerkCache(heartLvl);
        return runtimePerksCache[heartLvl];
    }

    public IdleNum GetPerkValueAtLvl(SpecType perkType, int curHeartLvl)
    {
        InitPerkCache(curHeartLvl);
        if (cachedPerkLvl != curHeartLvl)
        {
            cachedPerkValueAtLvl.Clear();
            cachedPerkLvl = curHeartLvl;
        }
        if (!cachedPerkValueAtLvl.TryGetValue(perkType, out IdleNum value))
            cachedPerkValueAtLvl[perkType] = value = NewestValue(perkType, curHeartLvl) + specTypeToBaseAddVal[perkType];
        return value;
    }

    private IdleNum NewestValue(SpecType perkType, int heartLvl)
    {
        for (int lvl = heartLvl; lvl >= 0; lvl--)
            if (runtimePerksCache[lvl] is { } perk && perk.specType == perkType)
                return perk.dropCount;
        return specTypeToDefaultVal[perkType];
    }
}

/// <summary>A heart level from which gardens earn more. Not used by the shipped logic module.</summary>
public class HeartTierDef(int lvl, int heartsToNextLvl, int minGardenLvl, int gardenLvlGate, double globalMul)
{
    public int lvl = lvl, heartsToNextLvl = heartsToNextLvl, minGardenLvl = minGardenLvl, gardenLvlGate = gardenLvlGate;
    public double globalMul = globalMul;
}

public class HeartLvlTemplateModel : SingleDataModel<HeartLvlTemplate>;
