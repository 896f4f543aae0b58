/*
 * Switches between the time left to submit and the time until the verdict; OnInitialize runs the
 * periodic update once, so the right panel shows from the start.
 */
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

public static class UIChallengeInfoTimerExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoTimer info) =>
        OnUpdateFourFPS(game, gameView, info);

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIChallengeInfoTimer info)
    {
        if (info.ChallengeDef is not { } def)
            return;
        // True as soon as a room was submitted for this task, even if no verdict is there yet.
        bool isJudged = Challenges.Submitted(game, info.EventDef?.id, def) != null;
        info.submitTimerPanel?.SetActive(!isJudged);
        info.voteTimerPanel?.SetActive(isJudged);
        info.submitTimerText?.Text = new StringParamLoc("Challenge/EndsIn", TimeLeft.Until(def.submitEnd));
        info.voteTimerText?.Text = new StringParamLoc("Challenge/VerdictIn", WaitTime.Until(def.voteEnd));
    }
}
