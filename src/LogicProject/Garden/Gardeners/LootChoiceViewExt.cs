namespace Tolvane.Merrowdale.View;

public static class LootChoiceViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, LootChoiceView view, LootChoice choice, int choiceIndex)
    {
        view.rewardsPool?.ReleaseAll();
        // What is put into the yard is shown by its picture.
        for (int i = choice.GetReward(0)?.specType == SpecType.Unlock_Decor ? 1 : 0; i < choice.GetRewardCount(); i++)
            view.rewardsPool?.Get<UIResourceInfo>()?.Initialize(game, choice.GetReward(i)!.specType, choice.GetReward(i)!.dropCount);
        view.costButtonPool!.ReleaseAll();
        view.CostButtons.Clear();
        for (int i = 0; i < Math.Max(1, choice.GetCostCount()); i++)
        {
            int cost = i;
            UICostButton button = view.costButtonPool.Get<UICostButton>()!;
            button.Initialize(game, gameView, choice.GetCost(i));
            button.onClick = () => view.onSelected?.Invoke(choiceIndex, cost);
            view.CostButtons.Add(button);
        }
    }
}
