using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Template;

/// <summary>A race together with its offers. Not used by the shipped logic module.</summary>
public class LiveEventTemplate : ScheduledDef
{
    public LiveEventType eventType;
    public TolSpecialOfferSet? eventStore, eventOfferSet;

    public LiveEventTemplate(LiveEventDef def) => (id, startAt, endAt, eventType) = (def.id, def.startAt, def.endAt, def.eventType);

    protected override string CreateId() => DatedId(eventType);
}
