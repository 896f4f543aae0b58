using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class LootChoiceViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, LootChoiceView view, LootChoice choice, int choiceIndex)
    {
        view.rewardsPool?.ReleaseAll();
        // Decor for the yard is shown by its own picture and needs no icon.
        for (int i = choice.GetReward(0)?.specType == SpecType.Unlock_Decor ? 1 : 0; i < choice.GetRewardCount(); i++)
            view.rewardsPool?.Get<UIResourceInfo>()?.Initialize(game, choice.GetReward(i)!.specType, choice.GetReward(i)!.dropCount);
        view.costButtonPool!.ReleaseAll();
        view.CostButtons.Clear();
        view.freeButton?.GameObject.SetActive(choice.GetCostCount() == 0);
        // If there is no separate button for free choices, a cost button without a price takes its place.
        for (int i = 0; i < Math.Max(view.freeButton == null ? 1 : 0, choice.GetCostCount()); i++)
        {
            UICostButton button = view.costButtonPool.Get<UICostButton>()!;
            button.Initialize(game, gameView, choice.GetCost(i));
            button.onClick = () => view.OnCostButtonClick(button.button!);
            view.CostButtons.Add(button);
        }
    }

    public static void OnCostButtonClick(BaseGame game, LootChoiceView view, UIButton pressed) =>
        view.onSelected?.Invoke(view.ChoiceIndex, view.CostButtons.FindIndex(button => button.button == pressed));

    public static void OnFreeButtonClick(LootChoiceView view) => view.onSelected?.Invoke(view.ChoiceIndex, 0);
}
