/*
 * Describes races: when they run, which perks they offer and what each final place wins.
 * LiveEventDef finds a race through its schedule model, which lets only races for the player's
 * groups become active. A race names a reward type, and RaceRewardDef turns that type into a table
 * of tiers, from which a rank picks its rewards.
 */
namespace Tolvane.Merrowdale.Template;

public enum LiveEventType
{
    RacePublicService = 0, RaceMermaid = 1, RaceAlice = 2, RaceWedding = 3, RaceMagicGirl = 4, RaceMasquerade = 5, RacePunk = 6, RaceFairy = 7, RaceSchool = 8,
    RaceFantasy = 9, RaceKpop = 10, RaceBeautyBeast = 11, RaceJapanOld = 12, RaceSherlock = 13, RaceThirties = 14, RaceAngel = 15, RaceTrain = 16, RaceCircus = 17,
    RaceDemon = 18, RaceDragonFox = 19, RaceEgypt = 20, RaceGoth = 21, RaceNymph = 22, RacePastelGoth = 23, RacePirate = 24, RacePromenade = 25,
}

public static class LiveEventTypeExt
{
    /// <summary>The garden that is played during this race, where there is one.</summary>
    public static string? ToLTEGardenTemplateId(this LiveEventType lteType) => Hook.Named("Tolvane.Merrowdale.Template.LiveEventTypeExtension").Ask((string?)null, lteType);
}

/// <summary>One race.</summary>
public class LiveEventDef : ScheduledDef
{
    public LiveEventType eventType;
    public RaceRewardType rewardType;
    public RacePerkDef[]? racePerkDefs;

    /// <summary>
    /// Finds a race by id even if it isn't meant for this player's groups; GetActive does apply
    /// that filter.
    /// </summary>
    public static LiveEventDef? GetById(string? id) => StaticData.Find<LiveEventDefModel>()?.GetById(id);

    public static LiveEventDef? GetActive() => StaticData.Find<LiveEventDefModel>()?.GetActive();

    public int GetRacePerkCount() => racePerkDefs?.Length ?? 0;
}

public class LiveEventDefModel : ScheduleModel<LiveEventDef>
{
    /// <summary>
    /// Asked for once, on the first check, and kept as long as this model. A race passes if it
    /// shares a bit with it: flags 6 match groups 4 (6 &amp; 4 = 4) but not groups 1. Flags of 0
    /// match nobody, unlike for pet events.
    /// </summary>
    private int? groups;

    /// <summary>Races run only for the groups they name.</summary>
    protected override bool IsForPlayer(LiveEventDef def) => (def.grpFlags & (groups ??= PlayerGroups("GetEventGrpFlag_Monetize2"))) > 0;
}

public enum RacePerkType
{
    /// <summary>
    /// The START and END values are bounds, not perks: regular perks lie between 0 and 100, super
    /// perks between 1000 and 2000. A new perk needs a number inside the range of its kind.
    /// </summary>
    REGULAR_PERKS_START = 0, RacePts = 1, InstantHarvestChance = 2, MvSpd = 3, PerfectTipChance = 4, REGULAR_PERKS_END = 100,
    SUPER_PERKS_START = 1000, BonusGemsPerStar = 1001, RacePtsPerBox = 1002, RacePtsPerQuest = 1003, SUPER_PERKS_END = 2000,
}

public class RacePerkDef
{
    public RacePerkType racePerkType;
    public int tier;
    public StaffCategory category;

    public StringParamLoc GetDescription() => this.Hook().Ask(new StringParamLoc(""), this);
}

public enum RaceRewardType
{
    None = 0, Gems = 1, OutfitBox = 2, OutfitBoxPublicService = 3, OutfitBoxMermaid = 4, OutfitBoxAlice = 5, OutfitBoxWedding = 6, OutfitBoxMagicGirl = 7,
    OutfitBoxMasquerade = 8, OutfitBoxPunk = 9, OutfitBoxFairy = 10, OutfitBoxSchool = 11, OutfitBoxFantasy = 12, OutfitBoxKpop = 13, OutfitBoxBeautyBeast = 14,
    OutfitBoxJapanOld = 15, OutfitBoxSherlock = 16, OutfitBoxThirties = 17, OutfitBoxAngel = 18, OutfitBoxTrain = 19, OutfitBoxCircus = 20, OutfitBoxDemon = 21,
    OutfitBoxDragonFox = 22, OutfitBoxEgypt = 23, OutfitBoxGoth = 24, OutfitBoxNymph = 25, OutfitBoxPastelGoth = 26, OutfitBoxPirate = 27, OutfitBoxPromenade = 28,
}

/// <summary>What the places of a race win.</summary>
public class RaceRewardDef
{
    public RaceRewardType rewardType;
    /// <summary>
    /// Must hold at least one tier before a rank is looked up, because the last one is the
    /// fallback. Order matters: the first tier that contains the rank wins. With tiers 1-1, 2-10
    /// and 11-50, rank 7 gets the second and rank 80 the third.
    /// </summary>
    public RaceRewardTier[] rewardTiers = [];

    public static RaceRewardDef? GetByType(RaceRewardType rewardType) => StaticData.Get<RaceRewardDefModel>().GetByType(rewardType);

    /// <summary>Places beyond the table win what its last tier does.</summary>
    public RaceRewardTier GetRewardTierByRank(int rank) => Array.Find(rewardTiers, t => t.minRank <= rank && rank <= t.maxRank) ?? rewardTiers[^1];
}

public class RaceRewardTier
{
    /// <summary>
    /// Both ranks belong to the tier, so the next tier starts at maxRank + 1.
    /// </summary>
    public int minRank, maxRank;
    public LootChest? reward1, reward2, reward3;

    /// <summary>
    /// OfType drops the empty slots and keeps the order: with only reward1 and reward3 set, two
    /// chests come out.
    /// </summary>
    public IEnumerable<LootChest> GetRewards() => new[] { reward1, reward2, reward3 }.OfType<LootChest>();
}

public class RaceRewardDefModel : ListDataModel<RaceRewardDef>
{
    public RaceRewardDef? GetByType(RaceRewardType rewardType) => All.FirstOrDefault(d => d.rewardType == rewardType);
}
