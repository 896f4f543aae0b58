using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Card with the button that opens the vote on other players' rooms, and the reward for voting.</summary>
public class UIChallengeVoteStartWidget : ChallengeWidget
{
    public GameObject? votePanel, rewardPanel, timerPanel;
    public UIButton? voteButton;
    public UIChestInfo? uiReward;
    public Label? timerText;

    public void Initialize(HouseGame game, HouseGameView gameView, HouseChallengeEventDef eventDef, HouseChallengeDef def)
    {
        Bind(game, gameView, eventDef, def);
        this.Hook().Call(game, gameView, this, eventDef, def);
    }

    public void OnUpdateFourFPS()
    {
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    public override void Unload()
    {
        uiReward?.Unload();
        base.Unload();
    }
}
