namespace Tolvane.Merrowdale.Template;

/// <summary>One season of the pass.</summary>
public class BattlePassDef : ScheduledDef
{
    public BattlePassRewardTier[]? _rewardTiers;

    /// <summary>The tiers in use; the rules make them of the written ones when first asked.</summary>
    [NotStored] public BattlePassRewardTier[]? _cachedRewardTiers;

    public LootChest[] elitePassBonus = [];
    public LootChest? tierUnlockCost;

    [NotStored] public BattlePassRewardTier[] rewardTiers
    {
        get
        {
            if (_cachedRewardTiers == null)
                this.Hook("InitRewardTiers").Call(this);
            return _cachedRewardTiers ?? _rewardTiers ?? [];
        }
    }

    public static BattlePassDef? GetById(string? id) => StaticData.Find<BattlePassDefModel>()?.GetById(id);

    public static BattlePassDef? GetActive() => StaticData.Find<BattlePassDefModel>()?.GetActive();

    /// <summary>The highest tier that so many points reach, at least the first.</summary>
    public int GetRewardIndexByPoints(int points) => Math.Max(0, Array.FindLastIndex(rewardTiers, t => points >= t.req));

    public string? GetBattlePassEliteGuest() => Array.Find(elitePassBonus, static b => b.specType == SpecType.BattlePassStaff)?.dropType;

    protected override string CreateId() => DatedId("BattlePass");
}

public class BattlePassRewardTier
{
    public int req;
    public LootChest? freeItem;
    public LootChest? premItem;

    public static BattlePassRewardTier Create(int points, LootChest? freeItem, LootChest? premiumItem) => new() { req = points, freeItem = freeItem, premItem = premiumItem };
}

public class BattlePassDefModel : ScheduleModel<BattlePassDef>
{
    /// <summary>Two arms that once tried different seasons, and the track that both share since.</summary>
    private const int Arm1 = 1, Arm2 = 2, Shared = 3;

    private const long SharedDuration = 7 * ScheduleRules.Day;

    private int? groups;

    public override void ExporterVerify()
    {
        ILookup<int, BattlePassDef> tracks = All.ToLookup(static d => d.grpFlags);
        foreach (IGrouping<int, BattlePassDef> track in tracks)
        {
            BattlePassDef? last = null;
            foreach (BattlePassDef def in track)
            {
                if (track.Key == Shared && def.endAt - def.startAt != SharedDuration)
                    throw new InvalidDataException($"BP {def.id} has invalid duration: {def.endAt - def.startAt}s; expected {SharedDuration}s.");
                if (last != null && def.startAt < last.endAt)
                    throw new InvalidDataException("Last Event Ends AFTER the current one begins: " + def.id);
                if (last != null && track.Key != Arm2 && def.startAt != last.endAt)
                    throw new InvalidDataException("Event Does Not Start immediately: " + def.id);
                ScheduleRules.CheckEnds(def);
                last = def;
            }
        }
        if (!tracks[Arm1].Any() || !tracks[Arm2].Any() || !tracks[Shared].Any())
            return;
        long end1 = tracks[Arm1].Last().endAt, end2 = tracks[Arm2].Last().endAt, start = tracks[Shared].First().startAt;
        if (end1 != end2)
            throw new InvalidDataException($"BP A/B arms do not converge at the same instant before the shared track begins: grp1 ends {end1}, grp2 ends {end2}");
        if (start != end1)
            throw new InvalidDataException($"BP shared track (grpFlags=3) does not start exactly where the A/B arms end: arms end {end1}, shared track starts {start}");
    }

    protected override bool IsForPlayer(BattlePassDef def) => def.grpFlags == 0 || (def.grpFlags & (groups ??= ConfigUtil.GetEventGrpFlag_June2026_BattlePass())) > 0;
}
