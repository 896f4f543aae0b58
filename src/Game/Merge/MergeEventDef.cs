/*
 * Describes one scheduled merge event, whose ID also stores its house. CreateId writes the house
 * index and ReadDetails reads it back, so the two must agree on the format.
 */
namespace Tolvane.Merrowdale.Template;

public enum MergeEventType { MagicSchool = 0, Mermaid = 1 }

public class MergeEventDef : ScheduledDef
{
    public MergeEventType eventType;

    /// <summary>Index of the house that the event furnishes. The next event of the same type furnishes the next house.</summary>
    public int houseIndex;

    public MergeEventDef() { }

    public MergeEventDef(MergeEventType eventType, DateTimeOffset start, DateTimeOffset end, int houseIndex) : base(start, end)
    {
        (this.eventType, this.houseIndex) = (eventType, houseIndex);
        // Must follow the assignments, since CreateId reads both fields.
        id = CreateId();
    }

    public static MergeEventDef? GetById(string? id) => LoadedData.Find<MergeEventDefModel>()?.GetById(id);

    public static MergeEventDef? GetActive() => LoadedData.Find<MergeEventDefModel>()?.GetActive();

    protected override string CreateId() => DatedId($"{eventType}_H{houseIndex}");

    protected override void ReadDetails(string id)
    {
        // An ID that starts with Mermaid_H3 gives 3; one without such a second part leaves
        // houseIndex unchanged.
        if (id.Split('_') is [_, ['H', .. var house], ..] && int.TryParse(house, out int index))
            houseIndex = index;
    }
}
