using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the time left to furnish the room, or to vote.</summary>
public class UIChallengeInfoTimer : UIChallengeInfoLive
{
    public GameObject? submitTimerPanel, voteTimerPanel;
    public Label? submitTimerText, voteTimerText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    protected override void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);
}
