using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Opens the room of the day, or shows its rating.</summary>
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
