namespace Tolvane.Merrowdale.Race;

/// <summary>
/// What belongs to a race: its clothes, its box of clothes, icon, garden, ground, and the boat, which is empty if the racers are on foot.
/// </summary>
internal sealed record RaceRow(string OutfitSet, string Box, string Icon, string Garden, string Ground, string Boat)
{
    private static readonly Dictionary<LiveEventType, RaceRow> all = Balance.Table.Read("races").ToDictionary(
        static r => EnumUtil.ParseEnum<LiveEventType>(r["race"]),
        static r => new RaceRow(r["outfitSet"], r["box"], r["icon"], r["garden"], r["ground"], r["boat"]));

    internal static RaceRow Of(LiveEventDef race) => all[race.eventType];

    internal static RaceRow? Find(LiveEventType type) => all.GetValueOrDefault(type);

    /// <summary>IDs of the clothes for head, body and hand.</summary>
    internal string[] Outfits => [$"Hd{OutfitSet}OutfitTemplate", $"Bd{OutfitSet}OutfitTemplate", $"Hn{OutfitSet}OutfitTemplate"];
}
