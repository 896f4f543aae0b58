/*
 * Maps a player's rank in a race to loot chests. A definition belongs to one reward type and holds
 * tiers, each covering a range of ranks with up to three chests.
 */
namespace Tolvane.Merrowdale.Template;

public enum RaceRewardType
{
    None = 0, Gems = 1, OutfitBox = 2, OutfitBoxPublicService = 3, OutfitBoxMermaid = 4, OutfitBoxAlice = 5, OutfitBoxWedding = 6,
    OutfitBoxMagicGirl = 7,
    OutfitBoxMasquerade = 8, OutfitBoxPunk = 9, OutfitBoxFairy = 10, OutfitBoxSchool = 11, OutfitBoxFantasy = 12, OutfitBoxKpop = 13,
    OutfitBoxBeautyBeast = 14,
    OutfitBoxJapanOld = 15, OutfitBoxSherlock = 16, OutfitBoxThirties = 17, OutfitBoxAngel = 18, OutfitBoxTrain = 19, OutfitBoxCircus = 20,
    OutfitBoxDemon = 21,
    OutfitBoxDragonFox = 22, OutfitBoxEgypt = 23, OutfitBoxGoth = 24, OutfitBoxNymph = 25, OutfitBoxPastelGoth = 26, OutfitBoxPirate = 27,
    OutfitBoxPromenade = 28,
}

/// <summary>The rewards for each rank in a race.</summary>
public class RaceRewardDef
{
    public RaceRewardType rewardType;
    /// <summary>
    /// Needs at least one tier before a rank is looked up, because the fallback reads the last
    /// element. The first matching tier wins.
    /// </summary>
    public RaceRewardTier[] rewardTiers = [];

    public RaceRewardDef() { }

    public RaceRewardDef(RaceRewardType rewardType, RaceRewardTier[] rewardTiers) =>
        (this.rewardType, this.rewardTiers) = (rewardType, rewardTiers);

    public static RaceRewardDef? GetByType(RaceRewardType rewardType) => LoadedData.Get<RaceRewardDefModel>().GetByType(rewardType);

    /// <summary>Returns the rewards for a rank. Ranks beyond the table get those of its last tier.</summary>
    public RaceRewardTier GetRewardTierByRank(int rank) =>
        Array.FindIndex(rewardTiers, t => t.minRank <= rank && rank <= t.maxRank) is >= 0 and var index
            ? rewardTiers[index]
            : rewardTiers[^1];
}

public struct RaceRewardTier
{
    /// <summary>
    /// Both ends are inclusive. With tiers 1-1, 2-3 and 4-10, rank 3 gets the second tier and rank
    /// 50 the third.
    /// </summary>
    public int minRank, maxRank;
    public LootChest? reward1, reward2, reward3;

    /// <summary>
    /// Missing chests become null, and those after the third are dropped.
    /// </summary>
    public RaceRewardTier(int minRank, int maxRank, LootChest[] rewards)
    {
        (this.minRank, this.maxRank) = (minRank, maxRank);
        (reward1, reward2, reward3) = (rewards.ElementAtOrDefault(0), rewards.ElementAtOrDefault(1), rewards.ElementAtOrDefault(2));
    }

    /// <summary>
    /// OfType skips the nulls, so a tier with two chests yields two.
    /// </summary>
    public readonly IEnumerable<LootChest> GetRewards() => new[] { reward1, reward2, reward3 }.OfType<LootChest>();
}
