namespace Tolvane.Merrowdale.Model;

public enum ConfigAdsMode { RewardedInterstitialsOnly = 0, RewardedVideosOnly = 1, Mixed = 2, MixedRIAmmo = 3 }

/// <summary>
/// Chooses from a shuffled sequence whether the next tea break is short (RI, "rewarded interstitial") or long (RV, "rewarded video"). Also
/// counts the additional short tea breaks that are available.
/// </summary>
public class AdsManager : AuxDataManager<AdsManager>
{
    public const int MAX_RI_CHARGE = 3;
    public const long RI_CD_SEC = 7200;

    private const int Short = 0, Video = 1;

    public long riCDUnix;
    public int numRI;
    public int[]? adTypeSet;
    public int adTypeIndex = -1;
    public int countSinceLastCrossPromo;
    public int crossPromoTimes;
    public long crossPromoResetAt;
    public Dictionary<string, long> crossPromoAppClickedAt = [];

    private static ConfigAdsMode Mode => (ConfigAdsMode)ConfigUtil.GetAdsMode();

    /// <summary>Returns the type of the next tea break: 0 for a short one, 1 for a long one.</summary>
    public int GetCurAdType()
    {
        if (adTypeSet == null || !ArrayUtil.IsValidIndex(adTypeIndex, adTypeSet.Length))
            (adTypeSet, adTypeIndex) = (ShuffleDeck(), 0);
        return adTypeSet[adTypeIndex];
    }

    public int GetNumRICharges()
    {
        if (Mode != ConfigAdsMode.MixedRIAmmo)
            return 0;
        RefreshNumRI();
        return numRI;
    }

    /// <summary>Adds one short tea break for every two hours since the last refill, up to the maximum.</summary>
    public void RefreshNumRI()
    {
        long now = ServerTime.Unix, periods = (now - riCDUnix) / RI_CD_SEC;
        if (periods < 1)
            return;
        numRI = Math.Max(numRI, (int)Math.Min(MAX_RI_CHARGE, numRI + periods));
        riCDUnix = numRI < MAX_RI_CHARGE ? riCDUnix + periods * RI_CD_SEC : now;
    }

    public void DecRICharges()
    {
        RefreshNumRI();
        numRI = Math.Max(0, numRI - 1);
    }

    public void OnDisplayRV() => adTypeIndex++;

    public void OnDisplayRI()
    {
        if (GetNumRICharges() > 0)
        {
            DecRICharges();
            TolDebug.Log("[AdsManager].OnDisplayRI How Many RI left: " + numRI);
            TolDebug.Log("[AdsManager].OnDisplayRI riCDUnix: " + riCDUnix);
        }
        else
            adTypeIndex++;
    }

    private static int[] ShuffleDeck()
    {
        int[] deck = Mode switch
        {
            ConfigAdsMode.RewardedInterstitialsOnly => [Short, Short, Short, Short, Short, Short],
            ConfigAdsMode.RewardedVideosOnly => [Video, Video, Video, Video, Video, Video],
            ConfigAdsMode.Mixed => [Short, Short, Short, Video, Video, Video],
            _ => [Short, Short, Video, Video, Video, Video, Video, Video],
        };
        ArrayUtil.Shuffle(deck, new RandomUtil.Generator());
        return deck;
    }
}
