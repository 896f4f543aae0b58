using Tolvane.Analytics;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Simulation;

/// <summary>
/// What a visit brought: quests, purchases in the garden, gems, and the longest time in seconds for which the player couldn't afford the
/// next upgrade.
/// </summary>
internal sealed record VisitEntry(int Day, int Quests, int Bought, double Gems, double TooDearSec);

/// <summary>Records what each visit brings.</summary>
internal sealed class VisitLog(GardenRun run)
{
    private int questsBefore, bought;
    private double gems, tooDearSec, longestTooDearSec;

    internal List<VisitEntry> Visits { get; } = [];

    internal void Look(double sinceLastLook)
    {
        bool isTooDear = !run.Game.cachedAutoUpgradeOption.IsNull()
            && run.Game.cachedAutoUpgradeOption.cost > run.Game.GetResourceCount(SpecType.Gold);
        tooDearSec = isTooDear ? tooDearSec + sinceLastLook : 0;
        longestTooDearSec = Math.Max(longestTooDearSec, tooDearSec);
    }

    internal void Note(ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.Gems && data.newValue > data.oldValue)
            gems += (data.newValue - data.oldValue).Standard();
        else if (data is { specType: SpecType.Gold, analyticsSrc: AnalyticsSource.Floor_LvlUp })
            bought++;
    }

    internal void End(int day)
    {
        int quests = run.Game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0);
        Visits.Add(new VisitEntry(day, quests - questsBefore, bought, gems, longestTooDearSec));
        (questsBefore, bought, gems, tooDearSec, longestTooDearSec) = (quests, 0, 0, 0, 0);
    }
}
