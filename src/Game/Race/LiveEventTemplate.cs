using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Template;

/// <summary>A race with what is sold during it, for rules that keep the two together.</summary>
public class LiveEventTemplate : ScheduledDef
{
    public LiveEventType eventType;
    public TolSpecialOfferSet? eventStore, eventOfferSet;

    public LiveEventTemplate(LiveEventDef def) => (id, startAt, endAt, eventType) = (def.id, def.startAt, def.endAt, def.eventType);

    protected override string CreateId() => DatedId(eventType);
}
