namespace Tolvane.Merrowdale.Model;

/// <summary>
/// Changes how many copies of a card the player has in an event's garden. The first copy has level 0; each further copy raises the card's
/// level by 1.
/// </summary>
public static class LTEGardenGameExt
{
    public static void ModifyLTECardCount(this LTEGardenGame game, string staffTemplateId, int delta)
    {
        int old = game.lteCardsManager.GetCardCount(staffTemplateId);
        if (game.lteCardsManager.GetCardById(staffTemplateId) is not { } card)
            game.lteCardsManager.AddCard(card = new LTECard(staffTemplateId, 0, 0));
        card.count = Math.Max(0, old + delta);
        card.lvl = Math.Max(0, card.count - 1);
        game.ModelEventLTECardCountChanged.Invoke(
            EventDataPool.instance.GetModelEventLTECardCountChangedData(staffTemplateId, old, card.count));
    }
}
