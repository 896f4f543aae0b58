using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Card of the day's challenge. Its button opens the room to furnish or, after the vote, the rating. From submitting the room until the end
/// of the vote, the card shows the time left instead of the button.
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
