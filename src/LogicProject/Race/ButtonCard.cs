namespace Tolvane.Merrowdale.Race;

/// <summary>Whoever opens boxes of clothes while a race is run gets a stamp for each. A full card is worth a golden button.</summary>
internal static class ButtonCard
{
    internal const int Stamps = 10;

    internal static int Count(BaseGame game) => game.lootboxManager.featuredBoxOpened;

    internal static void Stamp(BaseGame game, LootboxTemplate box)
    {
        if (Races.Running(game) != null && box.lootDef[0].specType == SpecType.OutfitShardByRarity)
            Set(game, Count(game) + 1);
    }

    internal static void Claim(GardenGame game)
    {
        if (Count(game) < Stamps)
            return;
        Set(game, Count(game) - Stamps);
        game.GrantLoot(LootChest.ChestOutfitLootKeyGuaranteed(1), AnalyticsSource.Lootbox_GuaranteedReward);
    }

    private static void Set(BaseGame game, int count)
    {
        int old = Count(game);
        game.lootboxManager.featuredBoxOpened = count;
        game.ModelEventFeaturedLootBoxOpenedGuaranteedProgress.Invoke(
            EventDataPool.instance.GetModelEventFeaturedLootBoxOpenedGuaranteedProgressData(old, count));
    }
}
