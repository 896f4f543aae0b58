/*
 * Opens the list of what the box of the day can contain; Open passes the new panel to Initialize,
 * which fills in today's task and gives the scroller the box's template id, or null without a
 * template.
 */
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

public static class UIChallengeGachaInfoViewExt
{
    internal static void Open(HouseGame game, HouseGameView gameView) =>
        Panel.Open<UIChallengeGachaInfoView>("challenge/box_list", panel => panel.Initialize(game, gameView));

    public static void Initialize(this UIChallengeGachaInfoView panel, HouseGame game, HouseGameView gameView)
    {
        panel.challengeInfo?.Initialize(game, gameView, HouseChallengeEventDef.GetCurActive(), Challenges.Today);
        panel.scroller!.Initialize(game, gameView, DayBox.Template?.templateId, isDelayLoad: false, isKeepPosition: false);
    }
}
