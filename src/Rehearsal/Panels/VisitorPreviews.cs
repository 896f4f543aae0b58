/*
 * Brings guests into the garden and opens the investor's reward. Story guests are units in the
 * garden, so their previews count as having no panel, and an overlay in front would hide them. The
 * investor is sent in Before, then the dialog is requested through the view's event.
 */
using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

internal sealed class VisitorPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("flower guest", static (game, _) => Visit(game, "FloristStoryUnitTemplate")) { HasNoPanel = true },
        new("balloon guest", static (game, _) => Visit(game, "HomelessBearStoryUnitTemplate")) { HasNoPanel = true },
        new("tricycle guest", static (game, _) => Visit(game, "SheriffStoryUnitTemplate")) { HasNoPanel = true },
        new("boat guest", static (game, _) => Visit(game, "DiaryStoryUnitTemplate")) { HasNoPanel = true },
        new("investor", static (_, view) =>
            view.ViewEventInvestorRewardDialogOpen?.Invoke(EventDataPool.instance.GetViewEventInvestorRewardDialogOpenData()))
        { Before = SendInvestor },
    ];

    private static void SendInvestor(GardenGame game)
    {
        NeedGold(game);
        GardenGameAI ai = GameModes.instance!.gardenGameAI;
        var visitors = ai.GetAISubController<InvestorGardenAISubController>()!;
        // A negative id means that no investor is there. One who is already there is used again,
        // so repeated previews don't bring a second.
        if (visitors.investorInstanceId < 0)
            visitors.investorInstanceId = ai.CreateNewInvestor();
        game.GetUnit(visitors.investorInstanceId)!.SetUnitState(new UnitStateInvestorReward(AI.Visit.StaySec));
    }

    /// <summary>
    /// Creates a new guest on each call and puts it straight into the state in which it waits for a
    /// click.
    /// </summary>
    private static void Visit(GardenGame game, string guest) =>
        game.GetUnit(GameModes.instance!.gardenGameAI.CreateNewStoryUnit(guest))!.SetUnitState(new UnitStateStoryWaitForClick());
}
