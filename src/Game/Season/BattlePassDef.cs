namespace Tolvane.Merrowdale.Template;

/// <summary>One season of the season pass.</summary>
public class BattlePassDef : ScheduledDef
{
    public BattlePassRewardTier[]? _rewardTiers;

    /// <summary>The season's tiers: <c>_rewardTiers</c>, or default tiers if that is empty. Set by a rule when first needed.</summary>
    [NotStored] public BattlePassRewardTier[]? _cachedRewardTiers;

    public LootChest[] elitePassBonus = [];
    public LootChest? tierUnlockCost;

    [NotStored]
    public BattlePassRewardTier[] rewardTiers
    {
        get
        {
            if (_cachedRewardTiers == null)
                this.Hook("InitRewardTiers").Call(this);
            return _cachedRewardTiers ?? _rewardTiers ?? [];
        }
    }

    public static BattlePassDef? GetById(string? id) => LoadedData.Find<BattlePassDefModel>()?.GetById(id);

    public static BattlePassDef? GetActive() => LoadedData.Find<BattlePassDefModel>()?.GetActive();

    /// <summary>Returns the index of the highest tier that the points reach, at least 0.</summary>
    public int GetRewardIndexByPoints(int points) => Math.Max(0, Array.FindLastIndex(rewardTiers, t => points >= t.req));

    public string? GetBattlePassEliteGuest() => Array.Find(elitePassBonus, static b => b.specType == SpecType.BattlePassStaff)?.dropType;

    protected override string CreateId() => DatedId("BattlePass");
}

public class BattlePassRewardTier
{
    public int req;
    public LootChest? freeItem;
    public LootChest? premItem;

    public static BattlePassRewardTier Create(int points, LootChest? freeItem, LootChest? premiumItem) =>
        new() { req = points, freeItem = freeItem, premItem = premiumItem };
}
