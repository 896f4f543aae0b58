namespace Tolvane.Merrowdale.Race;

/// <summary>What a race looks like: the clothes that count in it.</summary>
internal sealed record RaceRow(string OutfitSet, string Icon)
{
    private static readonly Dictionary<LiveEventType, RaceRow> all = Balance.Table.Read("races").ToDictionary(static r => Enum.Parse<LiveEventType>(r["race"]), static r => new RaceRow(r["outfitSet"], r["icon"]));

    internal static RaceRow Of(LiveEventDef race) => all[race.eventType];

    /// <summary>Head, body and hand.</summary>
    internal string[] Outfits => [$"Hd{OutfitSet}OutfitTemplate", $"Bd{OutfitSet}OutfitTemplate", $"Hn{OutfitSet}OutfitTemplate"];
}
