namespace Tolvane.Merrowdale.AI;

public static class OutfitGardenAISubControllerExt
{
    /// <summary>Raises the level of an outfit by one, and deducts the shards for it. Does nothing if the player has too few.</summary>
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
