/*
 * Turns a tap into a single call, chosen by the first case that fits, so the order of the cases
 * matters. Some cases need a view or a waiting neighbor besides the state; without it, the tap
 * falls through to later cases and can end in BearTalk.
 */
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Decides what a tap on a unit does: depending on its state, it opens an offer, starts a story, or lets the unit say a line.
/// </summary>
internal static class UnitTaps
{
    internal static void Tap(GardenLogicContext context, Unit unit)
    {
        switch (unit.unitState)
        {
            // Changing the state is enough: on its next update, a running AIActionSleep sees that
            // the unit no longer hibernates, sets awakeSecLeft to 240 and completes.
            case UnitStateHibernate: unit.SetUnitState(new UnitStateIdle()); break;
            case UnitStateInvestorReward: VisitorPanels.OpenInvestor(context); break;
            case UnitStateBoostHarvestSpd: VisitorPanels.OpenBoost(context, BoostConfirmDialog.BoostType.HarvestSpd); break;
            case UnitStateBoostMvSpd: VisitorPanels.OpenBoost(context, BoostConfirmDialog.BoostType.MvSpd); break;
            case UnitStatePetTrainer when context.View is { } view: Pets.PetTrainer.Open(context.Game, view); break;
            case UnitStateNeighborWait when context is { View: { } view, Game.avatarManager.waitingNeighbor: { } waiting }:
                NeighborPanels.OpenPair(context.Game, view, waiting);
                break;
            case UnitStateBattlePassWaitForClick: Season.SeasonGuest.Invite(context); break;
            case UnitStateFestWaitForClick or UnitStateFestCookieCracker: Festival.FestivalGuest.Tap(context, unit); break;
            case UnitStateFestAFKBearReward or UnitStateFestBearReadyToDrop: Festival.FestivalBear.Tap(context, unit); break;
            case UnitStateStoryWaitForClick: Stories.Tell(context, unit); break;
            // Matches by template, so a pet lands here in whatever state the cases above leave
            // over. Placed higher, it would take taps from them.
            case var _ when unit.Template is PetUnitTemplate && context.View is { } garden:
                PetHudButtonExt.Tap(context.Game, garden, unit.templateId);
                break;
            case UnitStateDecorShopGuestWaitForClick: DailyDecorShopGardenAISubControllerExt.OpenShop(context); break;
            default: BearTalk.Tap(context, unit); break;
        }
    }
}
