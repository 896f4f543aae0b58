namespace Tolvane.Merrowdale.AI;

public static class CropAISubControllerExt
{
    public static void ConsumeCostAndUnlockCrop(CropAISubController feature, GameLogicContext context, string cropTemplateId)
    {
        CoreGame game = context.Game;
        LootChest price = game.GetCropUnlockCost(cropTemplateId);
        if (!game.IsCanUnlockCropNoCostCheck(cropTemplateId) || !game.IsHaveEnough(price))
            return;
        game.ConsumeCost(price, AnalyticsSource.Crop_Unlock, cropTemplateId);
        game.UnlockCrop(cropTemplateId, default);
    }

    public static void ConsumeCostToLvlUpCrop(CropAISubController feature, GameLogicContext context, string cropTemplateId)
    {
        CoreGame game = context.Game;
        LootChest price = game.GetCropLvlUpCost(cropTemplateId);
        if (!game.IsHaveEnough(price))
            return;
        game.ConsumeCost(price, AnalyticsSource.Crop_LvlUp, cropTemplateId);
        game.CropLevelUp(cropTemplateId);
    }
}
