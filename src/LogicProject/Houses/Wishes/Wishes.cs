using System.Numerics;

namespace Tolvane.Merrowdale.Houses;

/// <summary>Bears' wishes for a furnished house, and the pieces that are still missing for them.</summary>
internal static class Wishes
{
    private const int Choices = 3, WordsOfOldFriends = 12;

    private const double HoneyForGem = 150;

    /// <summary>The missing pieces of the current wish that the player can afford now.</summary>
    internal static IEnumerable<string> Buyable(BaseGame game) =>
        Open(game).Where(id => HouseDecorTemplate.GetById(id)?.GetCost(game.houseManager) is { } price && game.IsHaveEnough(price));

    internal static IEnumerable<string> Open(BaseGame game) =>
        game.houseManager.GetHouse(HouseType.Request) is { } wish ? Missing(wish) : [];

    /// <summary>Places a paid piece in a house. Returns false if the house doesn't need it.</summary>
    internal static bool Put(HouseGame game, HouseType houseType, string decorId)
    {
        if (game.houseManager.GetHouse(houseType) is not { } house || !Missing(house).Contains(decorId))
            return false;
        game.CreateHouseDecorInstanceOnly(houseType, decorId, isPlayerOwned: false, isCanRemove: false,
            RoomSpace.Start(HouseDecorTemplate.GetById(decorId)!.decorType), Vector2.One, isPlayVfx: true);
        return true;
    }

    /// <summary>Called after a purchase in a shop: also places the piece in the current wish's house, if it is missing there.</summary>
    internal static void Share(HouseGame game, string decorId)
    {
        if (Put(game, HouseType.Request, decorId))
            View.Panel.Say("Shop/InWish");
    }

    /// <summary>
    /// The text of a wish: first the house's own, later a general one, which changes each time the player finishes the house, and usually
    /// differs from those of the other wishes on offer.
    /// </summary>
    internal static string WordsOf(HouseGame game, string houseTemplateId)
    {
        // The house may have been removed from the catalogue since the player chose its wish. It then has no text and needs no pieces, so
        // the player can complete it at once.
        if (HouseTemplate.GetById(houseTemplateId) is not { } house)
            return "";
        int before = game.houseManager.completedHouseCount.CountOf(houseTemplateId);
        return before == 0
            ? house.reqDes
            : CommonUtil.LString($"Wish/Again{(before + HouseTemplate.GetAll().TakeWhile(h => h != house).Count()) % WordsOfOldFriends + 1}");
    }

    /// <summary>IDs of the missing pieces; an ID occurs several times if several such pieces are missing.</summary>
    internal static IEnumerable<string> Missing(House house)
    {
        foreach (StringIntPair wanted in HouseTemplate.GetById(house.houseTemplateId)?.decorCount ?? [])
            for (int i = house.CountHouseDecor(wanted.key); i < wanted.value; i++)
                yield return wanted.key;
    }

    /// <summary>
    /// Picks the wishes to offer. Prefers the houses that the player has finished least often and, among these, the ones with the largest
    /// share of pieces that the player has never bought.
    /// </summary>
    internal static string[] Draw(HouseGame game)
    {
        int chapter = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0);
        HouseTemplate[] open = [.. HouseTemplate.GetAll()
            .Where(h => h.decorCount is { Length: > 0 } && h.approxGardenLvl >= 0 && h.approxGardenLvl <= chapter)];
        // The very first wish is the cheapest one, so that it comes true on the first day.
        HouseTemplate? first = game.houseManager.completedHouseCount.Count == 0 ? open.FirstOrDefault() : null;
        return
        [
            .. open.OrderByDescending(h => h == first)
                .ThenBy(h => game.houseManager.completedHouseCount.CountOf(h.templateId))
                .ThenByDescending(h => NewPart(game, h.decorCount!))
                .ThenBy(_ => game.rng.Range(0, int.MaxValue))
                .Take(Choices).Select(static h => h.templateId),
        ];
    }

    /// <summary>The share of a house's pieces that the player has never bought. Of several equal pieces, only one counts as new.</summary>
    private static double NewPart(HouseGame game, StringIntPair[] pieces) =>
        (double)pieces.Count(piece => game.houseManager.GetHouseDecorOwnedCount(piece.key) == 0) / pieces.Sum(static piece => piece.value);

    internal static bool AreValid(string[]? options) =>
        options is { Length: > 0 } && Array.TrueForAll(options, static id => HouseTemplate.GetById(id) != null);

    /// <summary>Creates a house with its default decor, such as walls, a floor and a window.</summary>
    internal static House Build(HouseGame game, HouseType houseType, string templateId)
    {
        var house = new House(houseType, templateId) { startAt = ServerTime.Unix };
        int standing = 0;
        foreach (StringIntPair piece in HouseTemplate.GetById(templateId)!.defaultDecorCount)
            for (int i = 0; i < piece.value; i++)
                house.AddHouseDecor(new HouseDecor
                {
                    instanceId = game.houseManager.instanceId++,
                    templateId = piece.key,
                    isCanRemove = houseType.category == HouseCategory.Ours
                        || houseType.category == HouseCategory.Event && !IsStanding(piece.key),
                    pos = RoomSpace.Start(HouseDecorTemplate.GetById(piece.key)!.decorType)
                        + new Vector2(IsStanding(piece.key) ? 0.7f * standing++ : 0, 0),
                });
        return house;
    }

    private static bool IsStanding(string decorId) =>
        HouseDecorTemplate.GetById(decorId)!.decorType is not (HouseDecorType.Flooring or HouseDecorType.Wallpaper);

    /// <summary>The rewards for a finished house. From the second time on, the gems depend on the price of its furniture.</summary>
    internal static List<LootChest> Reward(HouseGame game, string houseTemplateId)
    {
        bool isFirst = game.houseManager.completedHouseCount.CountOf(houseTemplateId) == 0;
        double honey = (HouseTemplate.GetById(houseTemplateId)?.decorCount ?? []).Sum(static piece =>
            HouseDecorTemplate.GetById(piece.key)?.cost is { specType: SpecType.Honey } cost ? piece.value * cost.dropCount.Standard() : 0);
        return
        [
            LootChest.ChestHeart(new IdleNum(isFirst ? 3 : 2)),
            new LootChest(SpecType.Gems, new IdleNum(isFirst ? 6 : Math.Round(honey / HoneyForGem)))
        ];
    }
}
