namespace Tolvane.Merrowdale.Model;

public enum BPTaskType
{
    Login = 0, WatchAds = 1, HireGardeners = 2, CollectGold = 3, BuyFurniture = 4, OpenChests = 5, UseInvestor = 6, AdBoost = 7, UseNeighbors = 8, GainCropStars = 9,
}

public class BPTask
{
    public BPTaskType taskType;
    public int count;
    public int target;
    public LootChest[]? rewards;
    public bool isRewardClaimed;

    public StringParamLoc GetDescription() => this.Hook().Ask(new StringParamLoc(""), this);
}

/// <summary>How far the player is in one season of the pass.</summary>
public class BattlePassManager : AuxDataManager<BattlePassManager>
{
    public const int PREMIUM_LVL_FREE = 0, PREMIUM_LVL_PREMIUM = 1, PREMIUM_LVL_ELITE = 2;

    public string? battlePassId;
    public bool wasEventOpened;
    public long taskGeneratedAt;

    public int freeClaimed { get; set; } = -1;

    public int premClaimed { get; set; } = -1;

    public int premiumLvl { get; set; }

    public bool isEliteClaimed { get; set; }

    public int battlePassPoints { get; set; }

    public List<BPTask> tasks { get; protected set; } = [];

    /// <summary>Progress of another season counts as none.</summary>
    public int GetBattlePassPoints(bool isCheckSeasonActive) => !isCheckSeasonActive || BattlePassDef.GetActive()?.id == battlePassId ? battlePassPoints : 0;
}
