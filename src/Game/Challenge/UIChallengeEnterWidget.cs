using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The way into the room of the day, or what became of it.</summary>
public class UIChallengeEnterWidget : Component, IUnloadable
{
    public UIChallengeInfo? challengeInfo;
    public GameObject? enterPanel, votePanel;
    public UIButton? enterButton;
    public Label? voteTimerText, ratingText;

    public Action<string>? onButtonClick;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public HouseChallengeEventDef? EventDef { get; private set; }

    public HouseChallengeDef? ChallengeDef { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseChallengeEventDef eventDef, HouseChallengeDef def)
    {
        (Game, GameView, EventDef, ChallengeDef) = (game, gameView, eventDef, def);
        Hearing.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this, eventDef, def);
    }

    public void OnModelEventHouseDecorUsedCountChanged(ModelEventHouseDecorUsedCountChangedData data) => this.Hook().Call(Game, GameView, this, data);

    public void Unload()
    {
        challengeInfo?.Unload();
        Hearing.Stop(this);
        (Game, GameView, EventDef, ChallengeDef) = (null, null, null, null);
    }
}
