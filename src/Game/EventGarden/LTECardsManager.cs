/*
 * Keeps the cards in a dictionary keyed by gardener ID, so a gardener has at most one card. The
 * level and count lookups go through GetCardById and turn a missing card into a number.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>The player's cards for an event garden. Each card stands for a gardener.</summary>
public class LTECardsManager : AuxDataManager<LTECardsManager>
{
    public Dictionary<string, LTECard> cardsById = [];

    public LTECard? GetCardById(string id) => cardsById.GetValueOrDefault(id);

    public void AddCard(LTECard? card)
    {
        // A null card is ignored. A second card for the same gardener throws and leaves the first
        // in place.
        if (card != null && !cardsById.TryAdd(card.staffTemplateId, card))
            throw new InvalidOperationException("[LTECardsManager].AddCard Already exists: " + card.staffTemplateId);
    }

    /// <summary>
    /// Levels count from 0, so -1 tells a missing card from one at the lowest level.
    /// </summary>
    public int GetCardLvl(string staffTemplateId) => GetCardById(staffTemplateId)?.lvl ?? -1;

    public int GetCardCount(string staffTemplateId) => GetCardById(staffTemplateId)?.count ?? 0;
}

public class LTECard
{
    public string staffTemplateId = "";
    public int lvl;
    public int count;

    public LTECard() { }

    public LTECard(string staffTemplateId, int lvl, int count) =>
        (this.staffTemplateId, this.lvl, this.count) = (staffTemplateId, lvl, count);
}
