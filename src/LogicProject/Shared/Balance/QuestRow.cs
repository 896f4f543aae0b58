namespace Tolvane.Merrowdale.Balance;

/// <summary>
/// A row of the quest table. GardenId names the garden that has the quest. It is "*" for all gardens without quests of their own, and empty
/// for general quests, which take turns wherever a garden has no other quest.
/// </summary>
internal sealed record QuestRow(string GardenId, int Order, string Kind, string CropId, int Target, double RewardSec, int Gems, int Hearts)
{
    private static readonly QuestRow[] all =
    [
        .. Table.Read("quests").Select(r =>
            new QuestRow(r["gardenTemplateId"], r.Int("order"), r["kind"], r["cropTemplateId"], r.Int("target"),
            r.Number("rewardGoldSec"), r.Int("rewardGems"), r.Int("rewardHearts"))),
    ];

    private static readonly QuestRow[] rotation = [.. all.Where(r => r.GardenId == "").OrderBy(r => r.Order)];

    /// <summary>
    /// The garden's quest at this position, counted from 1; a general one if the garden has none there. Once the player has finished all
    /// chapters, there are only general ones.
    /// </summary>
    internal static QuestRow For(string gardenId, int place, bool isFirstRound)
    {
        bool hasOwn = isFirstRound && Array.Exists(all, r => r.GardenId == gardenId);
        QuestRow? own = hasOwn ? Array.Find(all, r => r.GardenId == gardenId && r.Order == place) : isFirstRound
            ? Array.Find(all, r => r.GardenId == "*" && r.Order == place)
            : null;
        return own ?? rotation[(place - 1) % rotation.Length];
    }

    /// <summary>
    /// The first story quest before this position; null if there is none. Needed for saves from versions with another order of quests, in
    /// which the story may have been skipped.
    /// </summary>
    internal static QuestRow? StoryBefore(string gardenId, int place) =>
        Enumerable.Range(1, place - 1).Select(earlier => For(gardenId, earlier, isFirstRound: true))
            .FirstOrDefault(static row => row.Kind == nameof(QuestStory));

    internal static QuestRow OfRotation(string kind) => Array.Find(rotation, r => r.Kind == kind)!;
}
