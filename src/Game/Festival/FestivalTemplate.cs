using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Template;

/// <summary>A festival together with its houses and offers. Not used by the shipped logic module.</summary>
public class FestivalTemplate : ScheduledDef
{
    public FestivalType eventType;
    public string[]? houseTemplateIds;
    public TolSpecialOfferSet? eventStore, eventOfferSet;

    public FestivalTemplate(FestivalDef def) => (id, startAt, endAt, eventType) = (def.id, def.startAt, def.endAt, def.eventType);

    protected override string CreateId() => DatedId(eventType);
}
