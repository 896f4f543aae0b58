namespace Tolvane.Merrowdale.Challenge;

/// <summary>One box a day with things for the day's room. Who isn't happy with them looks again, for a break; then they are kept.</summary>
internal static class DayBox
{
    /// <summary>There is one for each style.</summary>
    internal static LootboxTemplate? Template => Challenges.Today is { } today ? LootboxTemplate.GetLootboxTemplateByHouseTag(today.GetRequiredTagType()) : null;

    internal static bool IsKept(BaseGame game) => Of(game).boughtTimes > 0;

    /// <summary>What lies in it now; drawn when somebody first looks.</summary>
    internal static LootChest[] Items(HouseGame game) => Of(game).gachaItems ?? Roll(game);

    internal static LootChest[] Roll(HouseGame game)
    {
        Of(game);
        HashSet<string> drawn = [];
        if (Template is { } box)
            while (drawn.Count < Math.Min(box.numLootRolls, box.lootDef.Length))
                drawn.Add(box.RollLootDef(game.rng).dropType!);
        LootChest[] items = [.. drawn.Select(static piece => LootChest.ChestHouseDecor(piece, 1))];
        game.SetChallengeGachaItems(items);
        return items;
    }

    internal static void Keep(HouseGame game)
    {
        ChallengeHStoreData box = Of(game);
        if (box.boughtTimes > 0)
            return;
        LootChest[] items = Items(game);
        box.boughtTimes++;
        foreach (LootChest item in items)
            game.GrantLoot(item, AnalyticsSource.Challenge_GachaPurchase);
        game.SetChallengeGachaItems(items);
    }

    /// <summary>A new task brings a new box.</summary>
    private static ChallengeHStoreData Of(BaseGame game)
    {
        ChallengeHStoreData box = game.storeManager.challengeHStoreData;
        if (box.challengeHouseDefId != Challenges.Today?.GetChallengeHouseId())
            game.storeManager.challengeHStoreData = box = new ChallengeHStoreData { challengeHouseEventId = HouseChallengeEventDef.GetCurActive()?.id, challengeHouseDefId = Challenges.Today?.GetChallengeHouseId() };
        return box;
    }
}
