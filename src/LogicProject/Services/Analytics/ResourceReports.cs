/*
 * Collects changes through Add and logs them through Send, which OnUpdate calls when the time runs
 * out. Send can also be called early, as when the game is paused, and that starts a new minute.
 * Sums that aren't sent yet exist only in memory.
 */
namespace Tolvane.Analytics;

/// <summary>
/// Sums up how much of each resource the player gains and spends, separately for each cause, such as a quest. Logs the sums once a minute.
/// </summary>
internal static class ResourceReports
{
    private const float BetweenSec = 60;

    private sealed class Sum
    {
        internal IdleNum Gained, Spent;
    }

    private static readonly Dictionary<(SpecType Kind, string Context), Sum> sums = [];
    private static float untilSent = BetweenSec;

    internal static void Add(SpecType kind, IdleNum oldValue, IdleNum newValue, string context)
    {
        if (!sums.TryGetValue((kind, context), out Sum? sum))
            sums[(kind, context)] = sum = new Sum();
        // A change from 100 to 130 adds 30 to Gained, one from 130 to 90 adds 40 to Spent.
        if (newValue > oldValue)
            sum.Gained += newValue - oldValue;
        else
            sum.Spent += oldValue - newValue;
    }

    internal static void OnUpdate(float deltaTime)
    {
        if ((untilSent -= deltaTime) <= 0)
            Send();
    }

    internal static void Send()
    {
        untilSent = BetweenSec;
        // Sums are reset in place and their keys stay. Adding a new key during this loop would
        // make the enumeration throw.
        foreach (((SpecType kind, string context), Sum sum) in sums)
        {
            if (sum.Gained.isZero && sum.Spent.isZero)
                continue;
            TolAnalyticsSubManager.LogCustomEvent("Resources", ("resource", kind), ("source", context), ("gained", sum.Gained),
                ("spent", sum.Spent));
            (sum.Gained, sum.Spent) = (IdleNum.zero, IdleNum.zero);
        }
    }

    internal static void Tell(ModelEventResourceUpdatedData data) =>
        TolAnalyticsSubManager.LogResourceChanged(data.specType, data.oldValue, data.newValue, data.analyticsSrc, data.secondaryContext);
}
