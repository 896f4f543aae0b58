using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Renovation;

/// <summary>
/// Presents for a new house: the neighbours offer three, and the player chooses one. The offer is saved until the player has chosen.
/// </summary>
internal static class Housewarming
{
    internal const string PerkId = "Housewarming";

    private const int Presents = 3;

    internal static void Begin(GardenGame game)
    {
        List<PerkTemplate> all = [.. PerkTemplate.GetAllPerkTemplates().Where(SharedPerks.IsPassing)];
        while (all.Count > Presents)
            all.RemoveAt(game.rng.Range(0, all.Count));
        game.UpdateMetaPerk(PerkId, PerkStatus.Selecting, 0,
            [KeyValueGeneric.Create(Perk.KEY_CONVERTED_PERKS, string.Join(',', all.Select(static p => p.templateId)))]);
    }

    /// <summary>The presents to choose from; empty if there is no offer.</summary>
    internal static PerkTemplate[] Offered(BaseGame game) =>
        game.metaPerksManager.GetPerk(PerkId) is { status: PerkStatus.Selecting } choice
        ? [.. choice.GetVar(Perk.KEY_CONVERTED_PERKS, "").Split(',').Select(PerkTemplate.GetTemplateById).OfType<PerkTemplate>()]
        : [];

    internal static void Choose(GardenGame game, int index)
    {
        if (Offered(game) is not { } offered || !ArrayUtil.IsValidIndex(index, offered.Length))
            return;
        game.UpdateMetaPerk(PerkId, PerkStatus.Unlocked, 0, [KeyValueGeneric.Create(Perk.KEY_CONVERTED_PERK_SELECTION, index)]);
        SharedPerks.Begin(game, offered[index]);
    }

    /// <summary>Lets the player choose one of the offered presents. In simulations, which have no screen, takes the first one.</summary>
    internal static void Follow(GardenLogicContext context)
    {
        if (context.Game.metaPerksManager.GetPerkStatus(PerkId) != PerkStatus.Selecting)
            return;
        if (context.View == null)
            Choose(context.Game, 0);
        else if (Panel.IsFreeToOpen)
            HousewarmingPanel.Open(context.Game, context.View);
    }
}
