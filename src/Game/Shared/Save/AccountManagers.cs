/*
 * Holds separate pieces of player state: tutorial progress, opened loot boxes, story choices,
 * settings and the daily streak. GuideManager announces completions by event, while LootboxManager
 * and StoryManager only store and look up values. SettingsManager and DailyStreakManager are plain
 * data without logic.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>Which steps of the tutorial are behind the player.</summary>
public class GuideManager : AuxDataManager<GuideManager>
{
    public string? curGuideId;
    public HashSet<string> completedGuideIds = [];
    public GameEvent<ModelEventGuideCompletedData> ModelEventGuideCompleted;

    public void SetGuideCompleted(string guideId)
    {
        // Add returns false for an id already in the set, so completing a guide again raises no
        // event.
        if (completedGuideIds.Add(guideId) && !ModelEventGuideCompleted.IsEmpty)
            ModelEventGuideCompleted.Invoke(EventDataPool.instance.GetModelEventGuideCompletedData(guideId));
    }

    public void SetCurGuideId(string? guideId) => curGuideId = guideId;
}

public class LootboxManager : AuxDataManager<LootboxManager>
{
    public string? lootRollTypes;
    public int lootRollIndex = -1;
    public int featuredBoxOpened;

    public Dictionary<string, uint> numBoxesOpened { get; protected set; } = [];

    public uint GetNumBoxesOpened(string lootBoxId) => numBoxesOpened.GetValueOrDefault(lootBoxId);

    /// <summary>
    /// A box not seen before counts as 0, so its first call stores 1.
    /// </summary>
    public void IncNumBoxesOpened(string lootBoxId) => numBoxesOpened[lootBoxId] = GetNumBoxesOpened(lootBoxId) + 1;

    /// <summary>
    /// Wraps on overflow instead of throwing: 4294967295 and 2 add up to 1.
    /// </summary>
    public uint GetTotalBoxesOpened() => numBoxesOpened.Values.Aggregate(0u, static (sum, count) => unchecked(sum + count));
}

public class StoryManager : AuxDataManager<StoryManager>
{
    public int lastStoryMainChap = -1;
    public int lastStorySubChap = -1;
    public string? nextStoryId;
    public long targetUnitId = -1;

    /// <summary>
    /// May be null; AddChoice and GetChoice both create it when needed.
    /// </summary>
    public Dictionary<string, int>? storyChoices { get; protected set; } = [];

    public void AddChoice(string key, int value) => (storyChoices ??= [])[key] = value;

    /// <summary>
    /// Returns -1 when no choice is stored, so -1 shouldn't be used as a choice's value.
    /// </summary>
    public int GetChoice(string key) => (storyChoices ??= []).GetValueOrDefault(key, -1);
}

public class SettingsManager : AuxDataManager<SettingsManager>
{
    public bool isCCPAOptOut;
    public bool isVibrate = true;
}

public enum DailyStreakDayMark { None = 0, Visited = 1, Skipped = 2, Repaired = 3 }

public struct DailyStreakHistoryEntry(long dayStart, DailyStreakDayMark mark)
{
    public long dayStart = dayStart;
    public DailyStreakDayMark mark = mark;
}

public class DailyStreakManager : AuxDataManager<DailyStreakManager>
{
    public int curStreakDay;
    public long lastOpenDayStart;
    /// <summary>
    /// Entries are structs, so changing a mark means writing the whole entry back to its index.
    /// </summary>
    public List<DailyStreakHistoryEntry> markHistory = [];
    public int repairCharges = 2;
    public int daysWithoutBreak;
}
