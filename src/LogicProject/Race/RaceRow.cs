namespace Tolvane.Merrowdale.Race;

/// <summary>
/// A row of the table of races: clothes, their loot box, its price in gems if it differs from that of most races, icon, garden, ground, and
/// boat. The boat is empty if the racers run on land.
/// </summary>
internal sealed record RaceRow(string OutfitSet, string Box, int BoxGems, string Icon, string Garden, string Ground, string Boat)
{
    private static readonly Dictionary<LiveEventType, RaceRow> all = Balance.Table.Read("races").ToDictionary(
        static r => EnumUtil.ParseEnum<LiveEventType>(r["race"]),
        static r => new RaceRow(r["outfitSet"], r["box"], r.Int("boxGems"), r["icon"], r["garden"], r["ground"], r["boat"]));

    internal static RaceRow Of(LiveEventDef race) => all[race.eventType];

    internal static RaceRow? Find(LiveEventType type) => all.GetValueOrDefault(type);

    /// <summary>IDs of the race's clothes for head, body and hand.</summary>
    internal string[] Outfits => [$"Hd{OutfitSet}OutfitTemplate", $"Bd{OutfitSet}OutfitTemplate", $"Hn{OutfitSet}OutfitTemplate"];
}
