namespace Tolvane.Merrowdale.Race;

/// <summary>
/// A card to which each opened box of the race's clothes adds a stamp. The player exchanges a full card for the key to a box of epic
/// clothes.
/// </summary>
internal static class StampCard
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
