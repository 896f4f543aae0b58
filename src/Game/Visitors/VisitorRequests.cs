/*
 * Carries the visitors' view events: opening a dialog, or asking for a reward or boost.
 */
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.EventsData;

public class ViewEventInvestorRewardDialogOpenData : EventData;

public class ViewEventInvestorRewardClaimRequestedData : EventData
{
    /// <summary>
    /// Starts at -1, the number of NoClaim, so a request without a choice claims nothing by
    /// default.
    /// </summary>
    public int claimState = -1;
}

public class ViewEventHarvestSpdBoostRequestedData : EventData
{
    public int claimState = -1;
}

public class ViewEventMvSpdBoostRequestedData : EventData
{
    public int claimState = -1;
}

public class ViewEventBoostDialogOpenData : EventData
{
    public BoostConfirmDialog.BoostType boostType;
}
