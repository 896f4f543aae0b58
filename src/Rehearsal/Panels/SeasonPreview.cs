using Tolvane.Merrowdale.Season;

namespace Tolvane.Merrowdale.View;

/// <summary>A season in which some days have been played.</summary>
internal static class SeasonPreview
{
    internal static void Fill(GardenGame game)
    {
        BattlePassManager pass = game.battlePassManager;
        pass.battlePassId = BattlePassDef.GetActive()!.id;
        (pass.battlePassPoints, pass.freeClaimed) = (460, 2);
        SeasonTasks.Refresh(game);
    }
}
