/*
 * Fills the dialog for a visitor's boost and passes the player's choice on as a view event.
 * Initialize sets the texts and both prices from the boost's row, and the two claim handlers share
 * Claim. Answer is called with the outcome and either closes the dialog or makes it ready for
 * another try. BoostStatus holds the choice in between.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Dialog in which a visitor offers a boost: Wendel for harvest speed, Skipper for walking speed.</summary>
public static class BoostConfirmDialogExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, BoostConfirmDialog view, BoostConfirmDialog.BoostType boostType,
        LootChest gemCost, string adButtonText, string gemButtonText)
    {
        (view.Type, view.BoostStatus) = (boostType, BoostConfirmDialog.BoostState.NoClaim);
        // The type leads to a boost ID and that to its row, so each type offered here needs an
        // entry in BoostRow.All.
        BoostRow row = BoostRow.All[BoostVisitor.BoostOf(boostType)];
        string time = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(row.DurationSec));
        view.titleText!.Text = CommonUtil.LString("Boost/" + row.Context);
        view.buffText!.Text = CommonUtil.LString($"Boost/{row.Context}Hello");
        view.timeText!.Text = new StringParamLoc($"Boost/{row.Context}Des", row.Value, time);
        view.unitInfo!.Initialize(game, gameView, BoostVisitor.UnitOf(boostType));
        view.adClaimButton!.Initialize(game, gameView, TeaBreak.Price(row.Context));
        // Skipped when the button has no text element.
        view.adClaimButton.GetButtonText()?.Text = adButtonText;
        view.gemClaimButton!.Initialize(game, gameView, gemCost);
        view.gemClaimButton.GetButtonText()?.Text = gemButtonText;
    }

    /// <summary>
    /// The 1 here and the 2 of the premium button serve both as the BoostState value and as the
    /// claim state sent in the event.
    /// </summary>
    public static void OnClaimButtonClick(GardenGame game, GardenGameView gameView, BoostConfirmDialog view) => Claim(gameView, view, 1);

    public static void OnPremiumClaimButtonClick(GardenGame game, GardenGameView gameView, BoostConfirmDialog view) =>
        Claim(gameView, view, 2);

    /// <summary>
    /// Runs on closing whether or not a boost was claimed, with the visitor found from the stored
    /// type.
    /// </summary>
    public static void OnClose(GardenGame game, GardenGameView gameView, BoostConfirmDialog view) =>
        Visit.LookAway(game, BoostVisitor.UnitOf(view.Type));

    /// <summary>Called after the payment: closes the dialog, or shows the error.</summary>
    internal static void Answer(string? error)
    {
        // If the dialog is no longer open there is nothing to update, and an error is not shown
        // either.
        if (UI.OverlaySubView.instance?.GetOpenedOverlay<BoostConfirmDialog>() is not { } view)
            return;
        if (error == null)
        {
            view.RequestClose();
            return;
        }
        // Undoes the status set by Claim; the dialog stays open.
        view.BoostStatus = BoostConfirmDialog.BoostState.NoClaim;
        Panel.Say(error);
    }

    private static void Claim(GardenGameView gameView, BoostConfirmDialog view, int claimState)
    {
        // Set before the event is raised, so that an answer arriving during the call is not
        // overwritten afterwards.
        view.BoostStatus = (BoostConfirmDialog.BoostState)claimState;
        // Every type other than HarvestSpd goes out as a walking speed request, so a further type
        // would need its own branch.
        if (view.Type == BoostConfirmDialog.BoostType.HarvestSpd)
            gameView.ViewEventHarvestSpdBoostRequested?.Invoke(EventDataPool.instance.GetViewEventHarvestSpdBoostRequestedData(claimState));
        else
            gameView.ViewEventMvSpdBoostRequested?.Invoke(EventDataPool.instance.GetViewEventMvSpdBoostRequestedData(claimState));
    }
}
