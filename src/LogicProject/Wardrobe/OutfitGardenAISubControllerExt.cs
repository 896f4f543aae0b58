namespace Tolvane.Merrowdale.AI;

public static class OutfitGardenAISubControllerExt
{
    /// <summary>Uses up pieces of the clothes to level them up, if there are enough.</summary>
    public static void LvlUpOutfit(this OutfitGardenAISubController feature, string outfitTemplateId)
    {
        GardenGame game = feature.Garden.Game;
        if (!game.outfitManager.IsCanLevelUp(outfitTemplateId))
            return;
        game.ModifyOutfitShardCount(outfitTemplateId,
            -OutfitTemplate.GetById(outfitTemplateId)!.GetShardsToNextLvl(game.outfitManager.GetLvl(outfitTemplateId)));
        game.OutfitLvlUpOnly(outfitTemplateId, 1);
    }
}
