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

/// <summary>One of the two rooms, and afterwards how others liked it.</summary>
public class UIChallengeVoteHouseWidget : Component, IUnloadable
{
    public UIButton? button;
    public UIHouseRender? houseRndr;
    public UIChallengeInfoRating? rating;

    public ChallengeHouseVoteOption? VoteOption { get; private set; }

    public int OptionIndex { get; private set; }

    public bool IsPlayingAnim { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, ChallengeHouseVoteOption voteOption, int optionIndex)
    {
        (VoteOption, OptionIndex) = (voteOption, optionIndex);
        this.Hook().Call(game, gameView, this, voteOption, optionIndex);
    }

    public void PlayRevealAnimation(HouseGame game, HouseGameView gameView, bool isVoted) => this.Hook().Call(game, gameView, this, isVoted);

    public void OnRevealAnimationDone() => this.Hook().Call(this);

    public bool IsRevealAnimationDone() => this.Hook().Ask(true, this);

    public void Unload()
    {
        houseRndr?.Unload();
        rating?.Unload();
        VoteOption = null;
    }
}

/// <summary>How the player's room was liked.</summary>
public class UIChallengeResultView : UIOverlay
{
    public UIHouseRender? houseRender;
    public UIChallengeInfo? challengeInfo;
    public UIObjectPool? vfxPool;
    public GameObject? rewardPanel;
    public UIChallengeInfoRewards? rewards;
    public UIButton? screenButton;

    public ChallengeHouseResult? Result { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, ChallengeHouseResult result)
    {
        Result = result;
        this.Hook().Call(game, gameView, this, result);
    }

    public override void OnUnload()
    {
        houseRender?.Unload();
        challengeInfo?.Unload();
        rewards?.Unload();
        vfxPool?.ReleaseAll();
        Result = null;
        base.OnUnload();
    }

    protected override void ListenToButtons(bool isListening) => screenButton?.onClick.Set(OnScreenButtonClick, isListening);

    private void OnScreenButtonClick() => this.Hook().Call(this);
}
