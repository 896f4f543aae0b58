using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Card of the day's challenge, with a button that opens the room or, after the vote, its rating. Until the vote has ended, a submitted
/// room shows the time left instead.
/// </summary>
public class UIChallengeEnterWidget : ChallengeWidget
{
    public UIChallengeInfo? challengeInfo;
    public GameObject? enterPanel, votePanel;
    public UIButton? enterButton;
    public Label? voteTimerText, ratingText;

    public void Initialize(HouseGame game, HouseGameView gameView, HouseChallengeEventDef eventDef, HouseChallengeDef def)
    {
        Bind(game, gameView, eventDef, def);
        this.Hook().Call(game, gameView, this, eventDef, def);
    }

    public override void Unload()
    {
        challengeInfo?.Unload();
        base.Unload();
    }
}
