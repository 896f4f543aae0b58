using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Balance;

/// <summary>
/// The story scene of a garden: the visitor, and who says each line with which expression. Before the last line, the player chooses an
/// answer, which may cost honey.
/// </summary>
internal sealed record StoryRow(string GardenId, string Story, string VisitorId, float Voice, bool[] IsHost, DialogEmotions[] Moods,
    string[] Choices, int[] HoneyPrices, int CropLvls)
{
    internal static readonly StoryRow[] All =
    [
        .. Table.Read("stories")
            .Select(static r => new StoryRow(r["gardenTemplateId"], r["story"], r["visitorTemplateId"], (float)r.Number("voice"),
            [.. Words(r["speakers"]).Select(static s => s == "Host")], [.. Words(r["emotions"]).Select(EnumUtil.ParseEnum<DialogEmotions>)],
            Words(r["choices"]), [.. Words(r["honey"]).Select(int.Parse)], r.Int("cropLvls"))),
    ];

    internal static StoryRow? Of(string gardenId) => Array.Find(All, r => r.GardenId == gardenId);

    private static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
