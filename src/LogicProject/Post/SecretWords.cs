namespace Tolvane.Merrowdale.AI;

/// <summary>
/// How players learn promo codes: in every twelfth tea break, the bear who pours the tea mentions one, until the player has redeemed it.
/// </summary>
internal static class SecretWords
{
    private const string Said = "SecretWords", Heard = "SecretWordsHeard";
    private const int EveryCup = 12;

    internal static bool IsSaid(BaseGame game, string word) => game.metaPerksManager.GetPerk(Said)?.GetVar(word, 0.0) > 0;

    internal static void SetSaid(BaseGame game, string word) => game.metaPerksManager.GetOrAddPerk(Said).SetVar(word, 1.0);

    /// <summary>Whether the player has heard a promo code that is not redeemed yet.</summary>
    internal static bool AnyOut(BaseGame game)
    {
        IReadOnlyList<PromoCodeDef> all = LoadedData.Get<PromoCodeDefModel>().All;
        for (int i = 0; i < all.Count; i++)
            if (!IsSaid(game, all[i].promoCode) && game.metaPerksManager.GetPerk(Heard)?.GetVar(all[i].promoCode, 0.0) > 0)
                return true;
        return false;
    }

    /// <summary>
    /// Returns the code to be mentioned in this tea break: in every twelfth, or in the next one if that was too short to read it. Returns
    /// null in all others, or if all codes are redeemed.
    /// </summary>
    internal static string? Tell(BaseGame game)
    {
        int cup = game.playerStatsManager.GetPlayerStat(PlayerStat.AdViews, 0) + 1;
        IReadOnlyList<PromoCodeDef> all = LoadedData.Get<PromoCodeDefModel>().All;
        // For each code, the number of the tea break in which it was last mentioned. A break that the player left early keeps its number.
        int last = all.Select(def => (int)(game.metaPerksManager.GetPerk(Heard)?.GetVar(def.promoCode, 0.0) ?? 0)).DefaultIfEmpty().Max();
        if (cup != last && cup / EveryCup <= last / EveryCup
            || all.FirstOrDefault(def => !IsSaid(game, def.promoCode))?.promoCode is not { } word)
            return null;
        game.metaPerksManager.GetOrAddPerk(Heard).SetVar(word, (double)cup);
        return word;
    }
}
