/*
 * Carries a claim request, whose initial claimState of -1 lies outside ClaimRewardState.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventAfkRewardsClaimRequestedData : EventData
{
    public int claimState = -1;
}
