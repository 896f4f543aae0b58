/*
 * Holds the state of a voting session, while hooks load and show the pairs of rooms. Initialize
 * binds the game; SetVoteOptions then supplies the rooms to show, and may be given null.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel in which the player chooses the better of two rooms by other players.</summary>
public class UIChallengeVoteView : GamePanel<HouseGame, HouseGameView>
{
    public GameObject? loadingPanel, votingPanel;
    public UIButton? screenButton;
    public UIChallengeInfo? challengeInfo;
    [Calls("OnHouseButton1Click")] public UIChallengeVoteHouseWidget? houseWidget1;
    [Calls("OnHouseButton2Click")] public UIChallengeVoteHouseWidget? houseWidget2;
    public UIObjectPool? voteCountPool;
    public Label? voteCountText;
    public UIChestInfo? voteReward;

    public ChallengeHouseVoteOption[]? VoteOptions { get; private set; }

    public bool IsSkipAnim { get; set; }

    public int CurVoteIndex { get; set; }

    public List<string> VotedPids { get; set; } = [];

    public void Initialize(HouseGame game, HouseGameView gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public void SetVoteOptions(ChallengeHouseVoteOption[]? voteOptions)
    {
        // Stored before the hook runs, so the property and the argument agree there.
        VoteOptions = voteOptions;
        this.Hook().Call(Game, GameView, this, voteOptions);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        try
        {
            // Runs first, while the options and the voted IDs are still there to be read. If it
            // throws, the finally block still cleans up and the exception travels on.
            this.Hook().Call(Game, GameView, this);
        }
        finally
        {
            VoteOptions = null;
            // A new list rather than Clear, so code that still holds the old one keeps its
            // contents.
            VotedPids = [];
            base.OnUnload();
        }
    }
}
