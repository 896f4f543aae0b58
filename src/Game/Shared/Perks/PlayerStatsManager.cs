/*
 * Stores player statistics as boxed values by stat, plus a capped running average of ad eCPM. The
 * constructor fills two groups with int and double zeros; other stats have no entry until
 * SetPlayerStat is called. Reads return the caller's default when the entry is missing or has
 * another type.
 */
namespace Tolvane.Merrowdale.Model;

public enum PlayerStat
{
    GardenMainChapter = 0, GardenSubChapter = 1, YardMainChapter = 2, HeartLvl = 3, TaskGenerated = 4, TasksCompleted = 5,
    QuestCompleted = 6, NumMysteryStranger = 7,
    NetRevRV = 8, NetRevIAP = 9, NetRevBanner = 10, FirstRVeCPM = 11, AdViews = 12, RVWithSkips = 13, GardenersPicked = 14,
    GoldCollectTimes = 15, HouseDecorUnlocked = 16,
    LootboxOpened = 17, InvestorUsed = 18, AdBoostUsed = 19, AdMvSpdUsed = 20, AdHarvestSpdUsed = 21, CropStarsGained = 22,
    NeighborsInvited = 23, ActivePlaySec = 24,
    NetRevRV24Hrs = 25,
}

/// <summary>The player's lifetime statistics. A value can only be read as the type that it was stored as.</summary>
public class PlayerStatsManager : AuxDataManager<PlayerStatsManager>
{
    private static readonly PlayerStat[] wholeFromStart =
    [
        PlayerStat.GardenMainChapter, PlayerStat.GardenSubChapter, PlayerStat.YardMainChapter, PlayerStat.HeartLvl,
        PlayerStat.NumMysteryStranger, PlayerStat.AdViews,
        PlayerStat.NeighborsInvited, PlayerStat.TaskGenerated, PlayerStat.TasksCompleted, PlayerStat.QuestCompleted, PlayerStat.RVWithSkips,
        PlayerStat.GardenersPicked,
        PlayerStat.GoldCollectTimes, PlayerStat.LootboxOpened,
    ];

    private static readonly PlayerStat[] fractionsFromStart =
    [
        PlayerStat.ActivePlaySec, PlayerStat.NetRevBanner, PlayerStat.NetRevIAP, PlayerStat.NetRevRV, PlayerStat.NetRevRV24Hrs
    ];

    public Dictionary<PlayerStat, object> playerStats = [];
    public TolAdsStats adStats = new();

    public PlayerStatsManager()
    {
        foreach (PlayerStat stat in wholeFromStart)
            playerStats[stat] = 0;
        // Boxed as a double, so these stats must be read as double; a float read gives the
        // default.
        foreach (PlayerStat stat in fractionsFromStart)
            playerStats[stat] = 0.0;
    }

    /// <summary>
    /// The type must match exactly, with no numeric conversion: AdViews starts as int 0, so reading
    /// it as long with default -1 gives -1.
    /// </summary>
    public T GetPlayerStat<T>(PlayerStat stat, T defaultValue = default!) =>
        playerStats.GetValueOrDefault(stat) is T value ? value : defaultValue;

    /// <summary>
    /// The value's runtime type replaces the old one and decides which later reads succeed.
    /// </summary>
    public void SetPlayerStat(PlayerStat stat, object value) => playerStats[stat] = value;
}

public class TolAdsStats
{
    public float eCPMCumulative;
    public int adCount;
    public bool isAnalyticsLogged;

    public void UpdateWithAd(int maxAdCount, float eCPM)
    {
        // Once the cap is reached, the average is frozen. With a cap of 2 and values 4, 6 and 9,
        // the third is ignored and the average stays 5.
        if (adCount >= maxAdCount)
            return;
        adCount++;
        eCPMCumulative += eCPM;
    }

    public float GetAveECPM() => adCount == 0 ? 0 : eCPMCumulative / adCount;
}
