/*
 * Shows the repair charges as text and as slots filled from index 0: with 2 charges and 3 slots,
 * slots 0 and 1 are filled.
 */
namespace Tolvane.Merrowdale.View;

public static class DailyStreakRepairChargesViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, DailyStreakRepairChargesView view)
    {
        view.labelText!.Text = ScriptLocalization.Streak.Patches;
        view.countText!.Text = new StringParamLoc("Quest/Progress", game.dailyStreakManager.repairCharges, view.slots.Length);
        for (int i = 0; i < view.slots.Length; i++)
            view.slots[i].SetFilled(i < game.dailyStreakManager.repairCharges);
    }
}
