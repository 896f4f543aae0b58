/*
 * Plays one turn of the running season: it completes the finished tasks first, because they can
 * raise the tier whose reward it then claims, and finally invites a guest who is present.
 */
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Season;

namespace Merrowdale.Simulation;

/// <summary>Completes the season's tasks and takes its rewards.</summary>
internal static class SeasonGoer
{
    internal static void Play(GameModes modes, Action<string> news)
    {
        GardenGame game = modes.gardenGame;
        if (SeasonPass.Running(game) is not { } season)
            return;
        news("season");
        var pass = modes.Feature<BattlePassGardenAISubController>();
        // ToArray fixes the selection first, so CompleteTask can change the tasks during the loop.
        foreach (BPTask task in game.battlePassManager.tasks.Where(SeasonTasks.IsDone).ToArray())
            pass.CompleteTask(task.taskType);
        int reached = SeasonPass.Reached(game.battlePassManager, season);
        if (SeasonPass.CanTake(game.battlePassManager, season, reached, false))
            pass.ClaimTierRewards(reached, false);
        if (SeasonGuest.IsHere(game))
            SeasonGuest.Invite(modes.gardenGameAI.context);
    }
}
