using System.Collections;
using Tolvane.Merrowdale.View;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.EventsData
{
    /// <summary>Passes the player's requests in the yard to the features that handle them.</summary>
    public static class YardViewEventAIHandler
    {
        public static void GetAndExecute(YardLogicContext context, EventData eventData)
        {
            DecorSlotAISubController places = context.Ai.GetAISubController<DecorSlotAISubController>()!;
            switch (eventData)
            {
                case ViewEventDecorSlotClickedData data when context.View?.GetSubView<YardSubView>() is { } yard:
                    YardSubViewExt.Answer(yard, data.decorSlotId);
                    break;
                case ViewEventDecorSlotUpgradeRequestedData data:
                    if (places.PurchaseDecorUnlock(data.primaryChoice) is { } reason)
                        Panel.Say(reason);
                    else
                        DecorSlotSelectViewExt.Open(context, data.decorSlotId);
                    break;
                case ViewEventDecorSlotChoiceSelectedData data:
                    places.ChooseDecor(data.decorSlotId, data.secondaryChoice, data.costIndex, static (error, _) =>
                    {
                        if (error != null)
                            Panel.Say(error);
                    });
                    break;
                case ViewEventItemBoxClaimData data: HoneyPots.Take(context.Game, data.itemBoxId); break;
                case ViewEventYardPrestigeRequestedData: context.Ai.Prestige(); break;
                case ViewEventHeartLvlUpRequestedData: RaiseHeartLvl(context.Ai); break;
            }
        }

        /// <summary>
        /// Buys as many heart levels as the player's hearts allow. The garden and the houses forward their requests for this to the yard.
        /// </summary>
        private static void RaiseHeartLvl(YardGameAI ai)
        {
            while (ai.ConsumeCostAndLvlUp?.Invoke() != null)
            {
            }
        }
    }

    /// <summary>Reacts to changes of the yard's model.</summary>
    public static class YardModelEventAIHandler
    {
        public static void GetAndExecute(YardLogicContext context, EventData eventData)
        {
            if (eventData is ModelEventDecorSlotUpgradedData)
                context.Game.SetDecorUpgradeChoices(context.Ai.GetAISubController<DecorSlotAISubController>()!.GetOrGenNextDecorUnlocks());
        }
    }
}

namespace Tolvane.Merrowdale.Core
{
    public static class YardPrestigeGameManagerExt
    {
        public static void OnStart(YardPrestigeGameManager manager) => manager.StartRoutine(GoOn());

        /// <summary>
        /// Changes from the YardPrestige scene to the main scene, which loads the new yard. First waits until the YardPrestige scene is
        /// completely loaded, because an earlier request would be ignored.
        /// </summary>
        private static IEnumerator GoOn()
        {
            while (TolSceneManager.instance is { isGameStateChanging: true })
                yield return null;
            TolSceneManager.instance?.SetTolScene(TolScene.Main, allowSceneActivation: true);
        }
    }
}
