using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// Creates three random pairs of neighbours: one with less gear than the player's bears, one with about as much, and one with more. The
/// pair that brings the least gold comes for free, the next costs a tea break, and the best one gems.
/// </summary>
internal static class NeighborMaker
{
    internal const string First = "NeighborFirstAvatarUnitTemplate", Second = "NeighborSecondAvatarUnitTemplate";

    /// <summary>
    /// Lowest gear score for which neighbours are created. Used if the player's bears have less, so that neighbours always wear some gear.
    /// </summary>
    private const double LeastScore = 6;

    private const string BodyPrefix = "Bd";

    private const int GiftedPairGems = 6;

    /// <summary>
    /// The possible orders in which the pairs come to the lounge; one is chosen at random for each round. Each digit is an index into the
    /// list of pairs: 0 is the free one.
    /// </summary>
    private static readonly string[] rounds = ["0010201", "0102010", "0120010"];

    internal static NeighborChoices Draw(GardenGame game)
    {
        AvatarSettingsTemplate settings = AvatarSettingsTemplate.GetTemplate();
        double score = Math.Max(LeastScore, Wearables.GearScore(game));
        // The levels of the gear are random, so a pair with less gear can bring more gold. Sort the pairs: the better one costs more.
        Neighbor[] pairs = [.. new[] { settings.lowNeighborRange, settings.midNeighborRange, settings.highNeighborRange }
            .Select(ranges => Pair(game, settings, ranges, score)).OrderBy(Wearables.ShareOf)];
        (pairs[1].cost, pairs[2].cost) = (TeaBreak.Price("Neighbor"), LootChest.ChestGems(GiftedPairGems));
        return new NeighborChoices
        {
            choices = pairs,
            generatedAt = ServerTime.Unix,
            profitMulAtGen = 1 + Wearables.GoldShare(game),
        };
    }

    /// <summary>
    /// Returns the index of the pair of neighbours that comes to the lounge next. The three pairs take turns in rounds, and each round
    /// begins with the pair that costs nothing.
    /// </summary>
    internal static int NextTier(GardenGame game)
    {
        AvatarManager avatars = game.avatarManager;
        // If the saved order was written by another logic module, which may use a different format, start a new round.
        if (!rounds.Contains(avatars.neighborTiers) || (uint)++avatars.neighborTierIndex >= avatars.neighborTiers!.Length)
            (avatars.neighborTiers, avatars.neighborTierIndex) = (ArrayUtil.RandomSelect(rounds, game.rng)!, 0);
        return avatars.neighborTiers[avatars.neighborTierIndex] - '0';
    }

    private static Neighbor Pair(GardenGame game, AvatarSettingsTemplate settings, GearScoreTier[] ranges, double score)
    {
        GearScoreTier range = ranges.Last(r => r.gearScore <= score || r == ranges[0]);
        // Leave out sets of gear without headgear, so that each neighbour wears at least that.
        string[] sets = [.. settings.GetGearRarityStrings(score * range.min, score * range.max)
            .Where(static s => s[0] != GearRarityExt.CHAR_NONE)];
        if (sets.Length == 0)
            sets = [settings.sortedGearRanges.Skip(1).MinBy(r => Math.Abs(r.score - score * range.max))!.rarityStr];
        return new Neighbor
        {
            neighborId = ++game.avatarManager.neighborIndex,
            neighbor01 = Dress(game, First, ArrayUtil.RandomSelect(sets, game.rng)!),
            neighbor02 = Dress(game, Second, ArrayUtil.RandomSelect(sets, game.rng)!),
        };
    }

    /// <summary>
    /// Creates a neighbour with random gear. <paramref name="rarities"/> has one letter for each slot: head, body, transport.
    /// </summary>
    private static NeighborAvatar Dress(GardenGame game, string unitTemplateId, string rarities)
    {
        var avatar = new NeighborAvatar { templateId = unitTemplateId };
        avatar.RandomizeLook();
        int most = new[]
        {
            game.avatarManager.you, game.avatarManager.partner
        }.SelectMany(a => Wearables.GearSlots.Select(s => a?.GetGearBySlot(game, s)?.lvl ?? 0)).Max();
        (avatar.gHead, avatar.gBody, avatar.gTransport) = (Draw(game, GearSlot.Head, rarities[0], most),
            Draw(game, GearSlot.Body, rarities[1], most), Draw(game, GearSlot.Transport, rarities[2], most));
        foreach (Gear? gear in new[] { avatar.gHead, avatar.gBody, avatar.gTransport })
            if (GearTemplate.GetById(gear?.templateId) is { } template)
                avatar.neighborProfitBonusAdditive += template.GetPrimaryEfxMul(gear!.lvl);
        PutOnClothes(game, avatar);
        return avatar;
    }

    /// <summary>
    /// Dresses the neighbour in random clothes from the chapters that the player has reached. They are only for the look: the bonus comes
    /// from gear.
    /// </summary>
    private static void PutOnClothes(GardenGame game, NeighborAvatar avatar)
    {
        int chapter = GardenProgress.GardensFinished(game);
        OutfitTemplate[] bodies = [
            .. LoadedData.Get<OutfitTemplateModel>().All.Where(t => t.slot == GearSlot.Body && t.unlockMainChap <= chapter)];
        if (ArrayUtil.RandomSelect(bodies, game.rng)?.templateId[BodyPrefix.Length..] is not { } set)
            return;
        (avatar.oHead, avatar.oBody, avatar.oHand) = (Piece("Hd" + set), Piece(BodyPrefix + set), Piece("Hn" + set));

        static Outfit? Piece(string id) => OutfitTemplate.GetById(id) == null ? null : new Outfit { templateId = id, lvl = 0 };
    }

    private static Gear? Draw(GardenGame game, GearSlot slot, char rarity, int highestLvl) =>
        ArrayUtil.RandomSelect(GearTemplate.GetGearTemplatesBySlotRarity(slot, GearRarityExt.FromChar(rarity)), game.rng) is { } template
            ? new Gear { templateId = template.templateId, lvl = game.rng.Range(0, highestLvl + 1) }
            : null;
}
