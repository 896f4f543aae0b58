namespace Tolvane.Merrowdale.Race;

/// <summary>
/// What a race looks like: the clothes that count in it, the box that holds little else, its garden and button, what is run on, and
/// the boat, unless all go on foot.
/// </summary>
internal sealed record RaceRow(string OutfitSet, string Box, string Icon, string Garden, string Ground, string Boat)
{
    private static readonly Dictionary<LiveEventType, RaceRow> all = Balance.Table.Read("races").ToDictionary(
        static r => EnumUtil.ParseEnum<LiveEventType>(r["race"]),
        static r => new RaceRow(r["outfitSet"], r["box"], r["icon"], r["garden"], r["ground"], r["boat"]));

    internal static RaceRow Of(LiveEventDef race) => all[race.eventType];

    internal static RaceRow? Find(LiveEventType type) => all.GetValueOrDefault(type);

    /// <summary>Head, body and hand.</summary>
    internal string[] Outfits => [$"Hd{OutfitSet}OutfitTemplate", $"Bd{OutfitSet}OutfitTemplate", $"Hn{OutfitSet}OutfitTemplate"];
}
