using Tolvane.UI;

namespace Tolvane.Merrowdale.Challenge;

/// <summary>
/// A daily box of furniture for the task. Before accepting its contents, the player can take a tea break to have them replaced by new
/// random ones.
/// </summary>
internal static class DayBox
{
    private const int Things = 3;

    /// <summary>The box's look and opening animation: those of a furniture box in the required style.</summary>
    internal static LootboxTemplate? Template =>
        Challenges.Today is { } today ? LootboxTemplate.GetLootboxTemplateByHouseTag(today.GetRequiredTagType()) : null;

    internal static bool IsKept(BaseGame game) => Of(game).boughtTimes > 0;

    /// <summary>The contents of today's box; chosen at random when the player first opens it.</summary>
    internal static LootChest[] Items(HouseGame game) => Of(game).gachaItems ?? Roll(game);

    /// <summary>All furniture that the box can contain: in today's style, without floors and wallpapers.</summary>
    internal static IEnumerable<HouseDecorTemplate> Possible() => Possible(Challenges.Today);

    private static IEnumerable<HouseDecorTemplate> Possible(HouseChallengeDef? task)
    {
        HouseDecorTags style = task?.GetRequiredTagType() ?? HouseDecorTags.None;
        return RoomJudge.Catalogue.Where(d => (d.decorTag & style) != 0
            && d.decorType is not (HouseDecorType.Flooring or HouseDecorType.Wallpaper));
    }

    /// <summary>Whether there is furniture that the box can contain, but doesn't contain now.</summary>
    internal static bool HasOthers(HouseGame game) => Possible(Of(game)).Skip(Things).Any();

    private static IEnumerable<HouseDecorTemplate> Possible(ChallengeHStoreData box) =>
        Possible(Challenges.Find(box.challengeHouseEventId, box.challengeHouseDefId));

    /// <summary>Replaces the contents at random. Pieces that were in the box before return only if there are too few others.</summary>
    internal static LootChest[] Roll(HouseGame game)
    {
        ChallengeHStoreData box = Of(game);
        List<HouseDecorTemplate> fitting = [.. Possible(box)];
        var drawn = new LootChest[Math.Min(Things, fitting.Count)];
        for (int i = 0; i < drawn.Length; i++)
        {
            List<HouseDecorTemplate> others = fitting.FindAll(d => box.gachaItems?.Any(item => item.dropType == d.templateId) != true),
                next = others.Count > 0 ? others : fitting;
            HouseDecorTemplate piece = next[game.rng.Range(0, next.Count)];
            fitting.Remove(piece);
            drawn[i] = LootChest.ChestHouseDecor(piece.templateId, 1);
        }
        game.SetChallengeGachaItems(drawn);
        return drawn;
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

    /// <summary>
    /// Returns the state of today's box. A new task brings a new box, also if it is the same as in an earlier season, but not while the
    /// panel for opening the previous one is on the screen.
    /// </summary>
    private static ChallengeHStoreData Of(BaseGame game)
    {
        ChallengeHStoreData box = game.storeManager.challengeHStoreData;
        (string? season, string? task) = (HouseChallengeEventDef.GetCurActive()?.id, Challenges.Today?.GetChallengeHouseId());
        if ((box.challengeHouseEventId, box.challengeHouseDefId) != (season, task)
            && OverlaySubView.instance?.GetOpenedOverlay<View.UIChallengeGachaOpeningView>() == null)
            game.storeManager.challengeHStoreData = box =
                new ChallengeHStoreData { challengeHouseEventId = season, challengeHouseDefId = task };
        return box;
    }
}
