using System.Numerics;

namespace Tolvane.Merrowdale.Houses;

/// <summary>What bears wish for, and what a wish still lacks.</summary>
internal static class Wishes
{
    private const int Choices = 3, WordsOfOldFriends = 12;

    private const double HoneyForGem = 150;

    /// <summary>What is still wished for and could be bought now.</summary>
    internal static IEnumerable<string> Buyable(BaseGame game) =>
        Open(game).Where(id => HouseDecorTemplate.GetById(id)?.GetCost(game.houseManager) is { } price && game.IsHaveEnough(price));

    internal static IEnumerable<string> Open(BaseGame game) =>
        game.houseManager.GetHouse(HouseType.Request) is { } wish ? Missing(wish) : [];

    /// <summary>A piece that was paid for goes where it was wished for. Answers whether it was.</summary>
    internal static bool Put(HouseGame game, HouseType houseType, string decorId)
    {
        if (game.houseManager.GetHouse(houseType) is not { } house || !Missing(house).Contains(decorId))
            return false;
        game.CreateHouseDecorInstanceOnly(houseType, decorId, isPlayerOwned: false, isCanRemove: false,
            RoomSpace.Start(HouseDecorTemplate.GetById(decorId)!.decorType), Vector2.One, isPlayVfx: true);
        return true;
    }

    /// <summary>Whoever wishes for what was just bought elsewhere gets theirs as well, as if it had been bought there.</summary>
    internal static void Share(HouseGame game, string decorId)
    {
        if (Put(game, HouseType.Request, decorId))
            View.Panel.Say("Shop/InWish");
    }

    /// <summary>
    /// How somebody asks. Whoever comes again says something else each time, and never the same as the others at the door.
    /// </summary>
    internal static string WordsOf(HouseGame game, string houseTemplateId)
    {
        // A house that is no longer in the catalogue lacks nothing, and is left with the next tap.
        if (HouseTemplate.GetById(houseTemplateId) is not { } house)
            return "";
        int before = game.houseManager.completedHouseCount.CountOf(houseTemplateId);
        return before == 0
            ? house.reqDes
            : CommonUtil.LString($"Wish/Again{(before + HouseTemplate.GetAll().TakeWhile(h => h != house).Count()) % WordsOfOldFriends + 1}");
    }

    /// <summary>The pieces that are not there yet, each as often as it is missing.</summary>
    internal static IEnumerable<string> Missing(House house)
    {
        foreach (StringIntPair wanted in HouseTemplate.GetById(house.houseTemplateId)?.decorCount ?? [])
            for (int i = house.CountHouseDecor(wanted.key); i < wanted.value; i++)
                yield return wanted.key;
    }

    /// <summary>
    /// A few of the houses that were furnished least often, those first that need most of what the player has never bought. Chance
    /// decides among equals.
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

    /// <summary>How much of what is wished for the player has never bought: of two chairs, one at most.</summary>
    private static double NewPart(HouseGame game, StringIntPair[] pieces) =>
        (double)pieces.Count(piece => game.houseManager.GetHouseDecorOwnedCount(piece.key) == 0) / pieces.Sum(static piece => piece.value);

    internal static bool IsStillGood(string[]? options) =>
        options is { Length: > 0 } && Array.TrueForAll(options, static id => HouseTemplate.GetById(id) != null);

    /// <summary>A new house comes with walls, a floor and a window.</summary>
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

    /// <summary>Who comes again thanks for what their furniture cost.</summary>
    internal static List<LootChest> Reward(HouseGame game, House house)
    {
        bool isFirst = game.houseManager.completedHouseCount.CountOf(house.houseTemplateId) == 0;
        double honey = (HouseTemplate.GetById(house.houseTemplateId)?.decorCount ?? []).Sum(static piece =>
            HouseDecorTemplate.GetById(piece.key)?.cost is { specType: SpecType.Honey } cost ? piece.value * cost.dropCount.Standard() : 0);
        return
        [
            LootChest.ChestHeart(new IdleNum(isFirst ? 3 : 2)),
            new LootChest(SpecType.Gems, new IdleNum(isFirst ? 6 : Math.Round(honey / HoneyForGem)))
        ];
    }
}
