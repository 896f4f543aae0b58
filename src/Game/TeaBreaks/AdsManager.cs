namespace Tolvane.Merrowdale.Model;

public enum ConfigAdsMode { RewardedInterstitialsOnly = 0, RewardedVideosOnly = 1, Mixed = 2, MixedRIAmmo = 3 }

/// <summary>
/// Chooses the type of the next ad from a shuffled sequence, and counts how many short ads ("RI", rewarded interstitials) are left.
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

    /// <summary>Returns the type of the next ad: 0 is a short ad, 1 a video.</summary>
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

    /// <summary>Refills the short ads, up to the maximum: adds one for every two hours since the last refill.</summary>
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
