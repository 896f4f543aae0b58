using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Says how far the yard is, and leads on to the next when nothing is left to do.</summary>
public class YardPrestigeHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorCanPrestige, anchorCannotPrestige;

    public YardGame? YardGame => Game as YardGame;

    public YardGameView? YardGameView => GameView as YardGameView;

    public override void OnInitialize() => this.Hook().Call(YardGame, YardGameView, this);

    public override void OnButtonClick() => this.Hook().Call(YardGame, YardGameView, this);

    public override void OnUnload()
    {
        anchorCanPrestige?.Unload();
        anchorCannotPrestige?.Unload();
    }
}

/// <summary>Offers the move to the next yard.</summary>
public class YardPrestigeView : GamePanel<YardGame, YardGameView>
{
    public Label? titleText, hintText;
    public UIObjectPool? rewardsPool;
    public UIButton? prestigeButton;

    public void Initialize(YardGame game, YardGameView gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnUnload()
    {
        rewardsPool?.ReleaseAll();
        base.OnUnload();
    }
}

/// <summary>The new yard, and what the old one earned.</summary>
public class YardPrestigeCeremonyView : UIOverlay
{
    public Label? yardNameText;
    public UIObjectPool? rewardsPool;
    public UIButton? confirmButton;

    private YardGame? game_;
    private YardGameView? gameView_;

    public List<UIChestInfo>? RewardViews { get; set; }

    public void Initialize(YardGame game, YardGameView gameView, LootChest[] rewards)
    {
        (game_, gameView_) = (game, gameView);
        this.Hook().Call(game, gameView, this, rewards);
    }

    public UIChestInfo? GetRewardView(int rewardIndex) => this.Hook().Ask((UIChestInfo?)null, game_, gameView_, this, rewardIndex);

    public void OnConfirmButtonClick() => this.Hook().Call(game_, gameView_, this);

    public override void OnUnload()
    {
        rewardsPool?.ReleaseAll();
        (game_, gameView_) = (null, null);
        RewardViews?.Clear();
        base.OnUnload();
    }

    protected override void ListenToButtons(bool isListening) => confirmButton?.onClick.Set(OnConfirmButtonClick, isListening);
}
