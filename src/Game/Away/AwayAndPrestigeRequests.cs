/*
 * Carries requests to claim the away reward or to prestige; only the claim has data.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventAfkRewardsClaimRequestedData : EventData
{
    /// <summary>
    /// Starts at -1, which matches no ClaimRewardState (0 to 2).
    /// </summary>
    public int claimState = -1;
}

[LentBy("GetViewEventPrestigeRequestedData")]
public class ViewEventGardenPrestigeRequestedData : EventData;

public class ViewEventYardPrestigeRequestedData : EventData;
