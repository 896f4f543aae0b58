using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Events;

/// <summary>
/// Hands for an event's garden, who come as cards: each star of a crop brings one of those who know its floor, and every copy
/// makes the floor's harvest worth more.
/// </summary>
internal static class EventCards
{
    internal static void Watch(LTEGardenGame game)
    {
        game.ModelEventFloorLvlUp.Subscribe(game.BringCards);
        game.ModelEventLTECardCountChanged.Subscribe(game.PayByCards);
    }

    private static void BringCards(this LTEGardenGame game, ModelEventFloorLvlUpData data)
    {
        int stars = Star.All.Count(s => s.CropLvl > data.oldLvl + 1 && s.CropLvl <= data.newLvl + 1);
        if (stars > 0 && Of(game.Template, data.floorId) is { } card)
            game.ModifyLTECardCount(card.staffTemplateId, stars);
    }

    private static void PayByCards(this LTEGardenGame game, ModelEventLTECardCountChangedData data) => GardenIncome.Of(game).Invalidate();

    internal static LTECardDef[] Defs(GardenTemplate? garden) => (garden as LTEGardenTemplate)?.cardDefs ?? [];

    /// <summary>Who knows this floor; only the gardens of events have cards.</summary>
    internal static LTECardDef? Of(GardenTemplate garden, string floorId)
    {
        int floor = garden.GetFloorIndex(floorId);
        foreach (LTECardDef card in Defs(garden))
            if (card.bonusByLvl[0].dropLvl == floor)
                return card;
        return null;
    }

    /// <summary>What the harvest of a floor is multiplied by.</summary>
    internal static IdleNum FactorOf(GardenGame game, GardenTemplate garden, string floorId) =>
        game is LTEGardenGame own && Of(garden, floorId) is { } card ? Factor(own.lteCardsManager, card) : IdleNum.one;

    internal static IdleNum Factor(LTECardsManager? cards, LTECardDef card) =>
        cards?.GetCardCount(card.staffTemplateId) > 0 ? card.bonusByLvl[Math.Min(cards.GetCardLvl(card.staffTemplateId), card.bonusByLvl.Length - 1)].dropCount : IdleNum.one;
}
