using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Events;

/// <summary>
/// The cards in an event's garden. Each shows a gardener and has a bonus that grows with every copy. For each star that a crop reaches, the
/// player gets a copy of the card for its floor, which raises the value of the harvest there. Prizes bring cards that help on all floors.
/// </summary>
internal static class EventCards
{
    internal static void Watch(LTEGardenGame game) => game.ModelEventLTECardCountChanged.Subscribe(game.PayByCards);

    internal static void Bring(LTEGardenGame game, ModelEventFloorLvlUpData data)
    {
        int stars = Star.All.Count(s => s.CropLvl > data.oldLvl + 1 && s.CropLvl <= data.newLvl + 1);
        if (stars > 0 && Of(game.Template, data.floorId) is { } card)
            game.ModifyLTECardCount(card.staffTemplateId, stars);
    }

    private static void PayByCards(this LTEGardenGame game, ModelEventLTECardCountChangedData data) => GardenIncome.Of(game).Invalidate();

    internal static LTECardDef[] Defs(GardenTemplate? garden) => (garden as LTEGardenTemplate)?.cardDefs ?? [];

    /// <summary>The card that belongs to a floor; null outside event gardens.</summary>
    internal static LTECardDef? Of(GardenTemplate garden, string floorId)
    {
        int floor = garden.GetFloorIndex(floorId);
        foreach (LTECardDef card in Defs(garden))
            if (card.bonusByLvl[0] is { specType: SpecType.StaffLTEFloorProfitMul } bonus && bonus.dropLvl == floor)
                return card;
        return null;
    }

    /// <summary>The factor by which the cards raise the value of a floor's harvest.</summary>
    internal static IdleNum FactorOf(GardenGame game, GardenTemplate garden, string floorId) =>
        game is LTEGardenGame own && Of(garden, floorId) is { } card
            ? Factor(own.lteCardsManager, card) * OnAllFloors(own, SpecType.StaffLTEGlobalProfitMul)
            : IdleNum.one;

    /// <summary>Returns the product of the factors of all cards that have this bonus. Only for bonuses that apply to all floors.</summary>
    internal static IdleNum OnAllFloors(LTEGardenGame game, SpecType bonus)
    {
        IdleNum factor = IdleNum.one;
        foreach (LTECardDef card in Defs(game.Template))
            if (card.bonusByLvl[0].specType == bonus)
                factor *= Factor(game.lteCardsManager, card);
        return factor;
    }

    /// <summary>
    /// How much the cards add to the speed of all gardeners, as a fraction: 0.2 for 20%. Gardeners who carry something and those with empty
    /// hands have separate bonuses.
    /// </summary>
    internal static double Speed(BaseGame game, bool isCarrying) =>
        game is LTEGardenGame own
            ? OnAllFloors(own, isCarrying ? SpecType.StaffLTEGlobalAuxMvSpd : SpecType.StaffLTEGlobalPrimaryMvSpd).Standard() - 1
            : 0;

    /// <summary>
    /// Adds a copy of one of the cards that help on all floors. <paramref name="turn"/> goes up with each call, so that the cards take
    /// turns.
    /// </summary>
    internal static void BringForAll(LTEGardenGame game, int turn)
    {
        LTECardDef[] all = [.. Defs(game.Template).Where(static c => c.bonusByLvl[0].specType != SpecType.StaffLTEFloorProfitMul)];
        if (all.Length > 0)
            game.ModifyLTECardCount(all[turn % all.Length].staffTemplateId, 1);
    }

    internal static IdleNum Factor(LTECardsManager? cards, LTECardDef card) =>
        cards?.GetCardCount(card.staffTemplateId) > 0
            ? card.bonusByLvl[Math.Min(cards.GetCardLvl(card.staffTemplateId), card.bonusByLvl.Length - 1)].dropCount
            : IdleNum.one;
}
