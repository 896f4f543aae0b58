/*
 * Fills the sign that offers the next step of a place: picture, stars and price. Refresh compares
 * the price with the player's honey, at the start and after each honey change, and a click either
 * requests the purchase or reports the shortage.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class DecorSlotUpgradeButtonExt
{
    public static void Initialize(YardGame game, YardGameView gameView, DecorSlotUpgradeButton button, string slotId, LootChoice step)
    {
        int tier = (int)step.GetReward(0)!.dropLvl;
        // The index is tier - 1 because GetSecondaryChoices uses curTier - 1 once the step is
        // bought, so the picture is the first look that the player will be offered.
        if (DecorSlotTemplate.GetById(slotId)?.GetDecorChoices(tier - 1) is [var look, ..])
            button.anchorThumbnail?.AddOrGetChild<Image>()?.Sprite =
                DecorTemplate.GetById(DecorSlotSelectViewExt.DecorOf(look))?.sprite?.GetSprite();
        // Tiers count from 0, so tier 2 shows three stars.
        for (int i = 0; i <= tier; i++)
            button.starPool?.Get();
        Refresh(game, button);
    }

    public static void OnModelEventResourceUpdated(YardGame game, YardGameView gameView, DecorSlotUpgradeButton button,
        ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.Honey)
            Refresh(game, button);
    }

    public static void OnButtonClick(YardGame game, YardGameView gameView, DecorSlotUpgradeButton button)
    {
        LootChest price = button.UpgradeChoice!.GetCost(0)!;
        if (game.IsHaveEnough(price))
            gameView.ViewEventDecorSlotUpgradeRequested?.Invoke(
                EventDataPool.instance.GetViewEventDecorSlotUpgradeRequestedData(button.DecorSlotId!, button.UpgradeChoice));
        else
            UICostButtonExt.TellShortage(game, button, price);
    }

    private static void Refresh(YardGame game, DecorSlotUpgradeButton button)
    {
        LootChest price = button.UpgradeChoice!.GetCost(0)!;
        button.uiCost?.Initialize(game, price.specType, price.dropCount);
        bool isPayable = game.IsHaveEnough(price);
        button.button!.IsGray = !isPayable;
        button.anchorAlert?.AddOrRemoveChild(isPayable);
    }
}
