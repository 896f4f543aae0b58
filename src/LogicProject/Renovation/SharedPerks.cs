namespace Tolvane.Merrowdale.Renovation;

/// <summary>
/// Perks whose effect is defined by data instead of code. Some are keepsakes, which are permanent; others are presents of neighbours, which
/// last for some minutes of play.
/// </summary>
internal static class SharedPerks
{
    /// <summary>Returns the product of the factors of all perks of a kind that are active now.</summary>
    internal static IdleNum Factor(BaseGame game, SpecType kind)
    {
        IdleNum factor = IdleNum.one;
        IReadOnlyList<PerkTemplate> all = LoadedData.Get<PerkTemplateModel>().All;
        for (int i = 0; i < all.Count; i++)
            if (all[i] is SharedPerkTemplate { bonus: { } bonus } perk && bonus.specType == kind && IsRunning(game, perk))
                factor *= bonus.dropCount;
        return factor;
    }

    /// <summary>Whether the perk is a present, which ends after some minutes of play.</summary>
    internal static bool IsPassing(PerkTemplate perk) => perk.GetType() == typeof(SharedPerkTemplate);

    internal static double SecLeft(BaseGame game, PerkTemplate present) =>
        Math.Max(0, (game.metaPerksManager.GetPerk(present.templateId)?.GetVar(Perk.KEY_UNLOCK_TILL_IDLE_TIMER, 0.0) ?? 0)
            - PlayClock.Now(game));

    /// <summary>Starts a present. If the same one is still active, its time is extended.</summary>
    internal static void Begin(GardenGame game, PerkTemplate present) => game.UpdateMetaPerk(present.templateId, PerkStatus.Unlocked, 0,
    [
        KeyValueGeneric.Create(Perk.KEY_UNLOCK_TILL_IDLE_TIMER,
            PlayClock.Now(game) + SecLeft(game, present) + present.bonus!.dropLvl * 60.0),
    ]);

    private static bool IsRunning(BaseGame game, PerkTemplate perk) =>
        IsPassing(perk) ? SecLeft(game, perk) > 0 : Keepsakes.IsHelping(game, perk.templateId);
}
