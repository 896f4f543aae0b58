/*
 * Connects visitors and crates to their panels. Both offer methods stop early when the context has
 * no View; otherwise they turn to the visitor with Visit.LookAt and then open the panel. A crate
 * takes a different path: it ends in Crates.Open either way, directly without a view, or from the
 * panel's confirm callback with the cost chosen there.
 */
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Opens the panel of a visitor's offer or of a crate. In simulations, which have no screen, a crate is opened directly: paid with a tea
/// break, or free.
/// </summary>
internal static class VisitorPanels
{
    internal static void OpenInvestor(GardenLogicContext context)
    {
        // The view is checked first, so without one GetOrGenInvestorReward isn't called at all and
        // no reward is generated from here.
        if (context.View == null
            || context.Ai.GetAISubController<InvestorGardenAISubController>()!.GetOrGenInvestorReward() is not { } reward)
            return;
        Visit.LookAt(context.Game, "InvestorUnitTemplate");
        Panel.Open<InvestorRewardClaimView>("visitors/investor", panel => panel.Initialize(context.Game, context.View, reward));
    }

    internal static void OpenBoost(GardenLogicContext context, BoostConfirmDialog.BoostType type)
    {
        if (context.View == null)
            return;
        Visit.LookAt(context.Game, BoostVisitor.UnitOf(type));
        Panel.Open<BoostConfirmDialog>("visitors/boost", panel => panel.Initialize(
            context.Game, context.View, type, LootChest.ChestGems(BoostRow.All[BoostVisitor.BoostOf(type)].GemCost),
            ScriptLocalization.Button.SipTea, ScriptLocalization.Button.Claim));
    }

    internal static void OpenCrate(GardenLogicContext context, Item crate)
    {
        Floor floor = context.Game.floorManager.GetFloor(crate.roomTemplateId!)!;
        if (context.View == null)
        {
            Crates.Open(context, 0, null);
            return;
        }
        Panel.Open<GetExtraGardenersView>("visitors/crate",
            panel => panel.Initialize(context.Game, context.View, floor.staffId!, 1, () => Crates.Open(context, panel.ChosenCost, error =>
        {
            if (error != null)
                Panel.Say(error);
            else
            {
                // Cleared before the close request, so that closing after a success can't call it.
                // On an error the panel stays open, with the callback still in place.
                panel.RejectCallback = null;
                panel.RequestClose();
            }
        }), () => Panel.Say("Toast/Crate", FloorNames.Of(floor.floorId))));
    }
}
