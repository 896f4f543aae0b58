/*
 * Buys a crop or its next level in a fixed order: price, check, deduction, and only then the
 * change, which would alter the price of a level.
 */
namespace Tolvane.Merrowdale.AI;

public static class CropAISubControllerExt
{
    public static void ConsumeCostAndUnlockCrop(this CropAISubController feature, string cropTemplateId)
    {
        CoreGame game = feature.context.Game;
        LootChest price = game.GetCropUnlockCost(cropTemplateId);
        if (!game.IsCanUnlockCropNoCostCheck(cropTemplateId) || !game.IsHaveEnough(price))
            return;
        game.ConsumeCost(price, AnalyticsSource.Crop_Unlock, cropTemplateId);
        game.UnlockCrop(cropTemplateId, default);
    }

    public static void ConsumeCostToLvlUpCrop(this CropAISubController feature, string cropTemplateId)
    {
        CoreGame game = feature.context.Game;
        LootChest price = game.GetCropLvlUpCost(cropTemplateId);
        // The price is IdleNum.max_value at the highest level, so this check is what stops further
        // levelling.
        if (!game.IsHaveEnough(price))
            return;
        game.ConsumeCost(price, AnalyticsSource.Crop_LvlUp, cropTemplateId);
        game.CropLevelUp(cropTemplateId);
    }
}
