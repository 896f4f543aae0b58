using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Two rooms by others: which one is better?</summary>
public class UIChallengeVoteView : GamePanel<HouseGame, HouseGameView>
{
    public GameObject? loadingPanel, votingPanel;
    public UIButton? screenButton;
    public UIChallengeInfo? challengeInfo;
    public UIChallengeVoteHouseWidget? houseWidget1, houseWidget2;
    public UIObjectPool? voteCountPool;
    public Label? voteCountText;
    public UIChestInfo? voteReward;

    public ChallengeHouseVoteOption[]? VoteOptions { get; private set; }

    public bool IsSkipAnim { get; set; }

    public int CurVoteIndex { get; set; }

    public List<string> VotedPids { get; } = [];

    public void Initialize(HouseGame game, HouseGameView gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public void SetVoteOptions(ChallengeHouseVoteOption[]? voteOptions)
    {
        VoteOptions = voteOptions;
        this.Hook().Call(Game, GameView, this, voteOptions);
    }

    public override void OnUnload()
    {
        try
        {
            this.Hook().Call(Game, GameView, this);
        }
        finally
        {
            VoteOptions = null;
            VotedPids.Clear();
            base.OnUnload();
        }
    }

    protected override void ListenToButtons(bool isListening)
    {
        screenButton?.onPress.Set(OnScreenButtonPress, isListening);
        houseWidget1?.button?.onClick.Set(OnHouseButton1Click, isListening);
        houseWidget2?.button?.onClick.Set(OnHouseButton2Click, isListening);
    }

    private void OnScreenButtonPress() => this.Hook().Call(Game, GameView, this);

    private void OnHouseButton1Click() => this.Hook().Call(Game, GameView, this);

    private void OnHouseButton2Click() => this.Hook().Call(Game, GameView, this);
}
