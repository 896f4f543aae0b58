/*
 * Decides whether the next ad is short or a video. Two sources feed it: a shuffled deck walked by
 * adTypeIndex and, in MixedRIAmmo mode, a stock of charges that refills by the clock. A caller
 * asks for the type or the charge count, shows the ad, then reports it through OnDisplayRV or
 * OnDisplayRI, which moves the state on.
 */
using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>Which kind of ad comes next, and how many short ones are left.</summary>
public class AdsManager : AuxDataManager<AdsManager>
{
    public const int MAX_RI_CHARGE = 3;
    public const long RI_CD_SEC = 7200;

    public long riCDUnix;
    public int numRI;
    public int[]? adTypeSet;
    public int adTypeIndex = -1;
    public int countSinceLastCrossPromo;
    public int crossPromoTimes;
    public long crossPromoResetAt;
    public Dictionary<string, long> crossPromoAppClickedAt = [];

    /// <summary>0 is a short ad, 1 a video. The deck is shuffled anew when it has run out.</summary>
    public int GetCurAdType(ConfigAdsMode mode)
    {
        // A deck in progress is kept even if the mode has changed; the new mode counts from the
        // next shuffle.
        if (adTypeSet != null && ArrayUtil.IsValidIndex(adTypeIndex, adTypeSet.Length))
            return adTypeSet[adTypeIndex];
        int[] deck = mode switch
        {
            ConfigAdsMode.RewardedInterstitialsOnly => [0, 0, 0, 0, 0, 0],
            ConfigAdsMode.RewardedVideosOnly => [1, 1, 1, 1, 1, 1],
            ConfigAdsMode.Mixed => [0, 0, 0, 1, 1, 1],
            _ => [0, 0, 1, 1, 1, 1, 1, 1],
        };
        ArrayUtil.Shuffle(deck, new RandomUtil.Generator(GlobalRandom.State));
        (adTypeSet, adTypeIndex) = (deck, 0);
        return deck[0];
    }

    public int GetNumRICharges(ConfigAdsMode mode, long now)
    {
        if (mode != ConfigAdsMode.MixedRIAmmo)
            return 0;
        RefreshNumRI(now);
        return numRI;
    }

    public void RefreshNumRI(long now)
    {
        // Whole periods only, so the remainder carries over: with 0 charges and the clock at 0,
        // now = 15000 gives 2 charges and sets the clock to 14400.
        long periods = (now - riCDUnix) / RI_CD_SEC;
        if (periods < 1)
            return;
        numRI = Math.Max(numRI, (int)Math.Min(MAX_RI_CHARGE, numRI + periods));
        riCDUnix = numRI < MAX_RI_CHARGE ? riCDUnix + periods * RI_CD_SEC : now;
    }

    public void DecRICharges(long now)
    {
        // Refreshing first restarts an overdue clock when the stock is full; otherwise the spent
        // charge would come straight back.
        RefreshNumRI(now);
        numRI = Math.Max(0, numRI - 1);
    }

    public void OnDisplayRV() => adTypeIndex++;

    public void OnDisplayRI(ConfigAdsMode mode, long now)
    {
        if (GetNumRICharges(mode, now) > 0)
            DecRICharges(now);
        else
            adTypeIndex++;
    }
}

public enum ConfigAdsMode { RewardedInterstitialsOnly = 0, RewardedVideosOnly = 1, Mixed = 2, MixedRIAmmo = 3 }
