/*
 * Shows Mama Bear's presents and reports the player's choice. Open asks her AI controller for the
 * choices, which creates them if they are due, and opens no panel while there are none. A
 * selection raises a view event for the game to handle, closes the panel and lets the loot fly.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class MamaBearRewardSelectViewExt
{
    internal static void Open(AI.GameLogicContext context, long unitInstanceId)
    {
        LootChoice[] choices = context.Ai.GetAISubController<AI.MamaBearAISubController>()!.GetOrGenMamaBearReward();
        if (choices.Length > 0 && context.View is { } view)
            Panel.Open<MamaBearRewardSelectView>("greenhouse/mama",
                panel => panel.Initialize(context.Game, view, unitInstanceId,
                    view.GetSubView<UnitsSubView>()?.GetUnitView(unitInstanceId)?.locIcon, choices));
    }

    public static void Initialize(CoreGame game, CoreGameView gameView, MamaBearRewardSelectView panel, long unitInstanceId,
        Transform? followTarget, LootChoice[] choices)
    {
        panel.panelFollow!.SetTarget(followTarget, gameView.GetSubView<CameraSubView>()?.targetCamera);
        for (int i = 0; i < panel.lootChoiceViews.Length; i++)
        {
            // The panel may have more slots than there are presents; the surplus ones are hidden
            // and get no handler.
            panel.lootChoiceViews[i].GameObject.SetActive(i < choices.Length);
            if (i >= choices.Length)
                continue;
            panel.lootChoiceViews[i].Initialize(game, gameView, choices[i], i);
            panel.lootChoiceViews[i].onSelected = (choice, _) =>
            {
                gameView.ViewEventMamaBearRewardSelected?.Invoke(
                    EventDataPool.instance.GetViewEventMamaBearRewardSelectedData(unitInstanceId, choice));
                panel.RequestClose();
                // Uses the choices captured when the panel opened, so it doesn't depend on Mama
                // Bear's state, which claiming resets.
                LootGain.FlyFrom(panel.lootChoiceViews[choice], game, gameView, choices[choice].rewards ?? []);
            };
        }
    }
}
