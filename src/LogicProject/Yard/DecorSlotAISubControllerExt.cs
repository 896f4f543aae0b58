using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Builds the yard, place by place. The player buys the next step of a place with honey, then chooses a look for it: a free one, or one
/// that costs a tea break.
/// </summary>
public static class DecorSlotAISubControllerExt
{
    public static void FirstUpdate(DecorSlotAISubController feature, YardLogicContext context) =>
        context.Game.SetDecorUpgradeChoices(feature.GetOrGenNextDecorUnlocks());

    public static LootChoice[] GetOrGenNextDecorUnlocks(this DecorSlotAISubController feature) => Places.Next(feature.context.Game);

    /// <summary>Returns the localisation key of the reason why the player can't buy a step; null if the player can.</summary>
    public static string? PurchaseDecorCheck(this DecorSlotAISubController feature, LootChoice step)
    {
        YardLogicContext context = feature.context;
        if (!Places.Next(context.Game).Contains(step))
            return "Yard/NotNow";
        LootChest bought = step.GetReward(0)!;
        DecorSlot slot = context.Game.decorSlotsManager.GetOrAddDecorSlotById(bought.dropType!);
        if (slot.curTier + 1 != bought.dropLvl || slot.choosenTier < slot.curTier)
            return "Yard/NotNow";
        return context.Game.IsHaveEnough(step.GetCost(0)!) ? null : "Error/NotEnough";
    }

    public static string? PurchaseDecorUnlock(this DecorSlotAISubController feature, LootChoice step)
    {
        if (feature.PurchaseDecorCheck(step) is { } reason)
            return reason;
        YardGame game = feature.context.Game;
        LootChest price = step.GetCost(0)!;
        DecorSlot slot = game.decorSlotsManager.GetOrAddDecorSlotById(step.GetReward(0)!.dropType!);
        game.ModifyResourceCount(price.specType, IdleNum.zero - price.dropCount, AnalyticsSource.Decor_Purchase, slot.decorSlotId);
        slot.curTier++;
        game.ModelEventDecorSlotUpgraded.Invoke(
            EventDataPool.instance.GetModelEventDecorSlotUpgradedData(slot.decorSlotId, slot.curTier - 1, slot.curTier));
        TolAnalyticsSubManager.LogYardPurchasedDecor();
        return null;
    }

    public static LootChoice[]? GetSecondaryChoices(this DecorSlotAISubController feature, string slotId) =>
        feature.context.Game.decorSlotsManager.GetDecorSlotById(slotId) is { } slot
            ? DecorSlotTemplate.GetById(slotId)?.GetDecorChoices(slot.curTier - 1)
            : null;

    /// <summary>Takes the price of the chosen look, if it has one. Then shows the look in the yard, and grants its rewards.</summary>
    public static void ChooseDecor(this DecorSlotAISubController feature, string slotId, LootChoice choice, int costIndex,
        Action<string?, LootChest[]?> done)
    {
        YardLogicContext context = feature.context;
        if (!IsOffered(feature, context, slotId, choice) || choice.GetCostCount() > 0 && choice.GetCost(costIndex) is null)
            done("Yard/NotNow", null);
        else
            Payment.Pay(context.Game, context.Ai.WatchAd!, choice.GetCost(costIndex), AnalyticsSource.Decor_Purchase, slotId, error =>
            {
                // Check again: if the price was a tea break, the player may have chosen another look in the meantime.
                error ??= IsOffered(feature, context, slotId, choice) ? null : "Yard/NotNow";
                done(error, error == null ? Put(context.Game, slotId, choice) : null);
            });
    }

    private static bool IsOffered(DecorSlotAISubController feature, YardLogicContext context, string slotId, LootChoice choice) =>
        context.Game.decorSlotsManager.GetDecorSlotById(slotId) is { } slot && slot.choosenTier < slot.curTier
            && feature.GetSecondaryChoices(slotId)?.Contains(choice) == true;

    private static LootChest[] Put(YardGame game, string slotId, LootChoice choice)
    {
        DecorSlot slot = game.decorSlotsManager.GetOrAddDecorSlotById(slotId);
        string? old = slot.curDecorId;
        (slot.curDecorId, slot.choosenTier) = (choice.rewards!.First(static r => r.specType == SpecType.Unlock_Decor).dropType,
            slot.curTier);
        LootChest[] rewards = [.. choice.rewards!.Where(static r => r.specType != SpecType.Unlock_Decor)];
        foreach (LootChest reward in rewards)
            game.ModifyResourceCount(reward.specType, reward.dropCount, AnalyticsSource.Decor_Purchase, slotId);
        game.ModelEventDecorUpdated.Invoke(EventDataPool.instance.GetModelEventDecorUpdatedData(slotId, old!, slot.curDecorId!));
        return rewards;
    }
}
