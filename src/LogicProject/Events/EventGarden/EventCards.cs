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
        game.ModelEventFloorLvlUp.Subscribe(data =>
        {
            int stars = Star.All.Count(s => s.CropLvl > data.oldLvl + 1 && s.CropLvl <= data.newLvl + 1), floor = game.Template.GetFloorIndex(data.floorId);
            if (stars > 0 && Array.Find(Defs(game.Template), d => FloorOf(d) == floor) is { } card)
                game.ModifyLTECardCount(card.staffTemplateId, stars);
        });
        game.ModelEventLTECardCountChanged.Subscribe(data =>
        {
            GardenIncome.Of(game).Invalidate();
            LTECardDef card = Array.Find(Defs(game.Template), d => d.staffTemplateId == data.staffTemplateId)!;
            View.Panel.Say("Greenhouse/Worth", UnitTemplate.GetUnitById(data.staffTemplateId)!.name, Factor(game.lteCardsManager, card));
        });
    }

    internal static LTECardDef[] Defs(GardenTemplate? garden) => (garden as LTEGardenTemplate)?.cardDefs ?? [];

    /// <summary>What the harvest of a floor is multiplied by; everywhere else nobody has cards.</summary>
    internal static IdleNum FactorOf(GardenGame game, GardenTemplate garden, string floorId)
    {
        if (game is not LTEGardenGame own)
            return IdleNum.one;
        int floor = garden.GetFloorIndex(floorId);
        foreach (LTECardDef card in Defs(garden))
            if (FloorOf(card) == floor)
                return Factor(own.lteCardsManager, card);
        return IdleNum.one;
    }

    internal static IdleNum Factor(LTECardsManager? cards, LTECardDef card) =>
        cards?.GetCardCount(card.staffTemplateId) > 0 ? card.bonusByLvl[Math.Min(cards.GetCardLvl(card.staffTemplateId), card.bonusByLvl.Length - 1)].dropCount : IdleNum.one;

    private static long FloorOf(LTECardDef card) => card.bonusByLvl[0].dropLvl;
}
