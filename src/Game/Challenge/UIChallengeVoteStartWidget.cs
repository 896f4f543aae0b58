using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The way to others' rooms.</summary>
public class UIChallengeVoteStartWidget : Component, IUnloadable
{
    public GameObject? votePanel, rewardPanel, timerPanel;
    public UIButton? voteButton;
    public UIChestInfo? uiReward;
    public Label? timerText;

    public Action<string>? onButtonClick;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public HouseChallengeEventDef? EventDef { get; private set; }

    public HouseChallengeDef? ChallengeDef { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseChallengeEventDef eventDef, HouseChallengeDef def)
    {
        (Game, GameView, EventDef, ChallengeDef) = (game, gameView, eventDef, def);
        this.Hook().Call(game, gameView, this, eventDef, def);
    }

    public void OnUpdateFourFPS()
    {
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    public void Unload()
    {
        uiReward?.Unload();
        (Game, GameView, EventDef, ChallengeDef) = (null, null, null, null);
    }
}
