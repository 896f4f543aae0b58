using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The room is handed in.</summary>
public class UIChallengeSubmitCeremony : UIOverlay
{
    public UIHouseRender? houseRender;
    public UIChallengeInfo? challengeInfo;
    public Animator? dialogAnim;
    public Label? msgText;
    public GameObject? waitingPanel, successPanel, rewardPanel;
    public UIObjectPool? rewardPool;
    public UIButton? claimButton;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseChallengeEventDef eventDef, HouseChallengeDef challengeDef, House house, string msg, LootChest? reward)
    {
        (Game, GameView) = (game, gameView);
        this.Hook().Call(game, gameView, this, eventDef, challengeDef, house, msg, reward);
    }

    public override void OnUnload()
    {
        houseRender?.Unload();
        challengeInfo?.Unload();
        rewardPool?.ReleaseAll();
        (Game, GameView) = (null, null);
        base.OnUnload();
    }

    protected override void ListenToButtons(bool isListening) => claimButton?.onClick.Set(OnClaimButtonClick, isListening);

    private void OnClaimButtonClick() => this.Hook().Call(Game, GameView, this);
}
