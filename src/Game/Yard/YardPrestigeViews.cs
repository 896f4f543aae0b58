/*
 * Covers the move between yards: a button for progress, a panel that offers the move, and one that
 * presents the new yard with the rewards. The types hand themselves, with the yard's model and
 * view, to hooks that supply the behaviour. The panels need Initialize before use, and give their
 * pooled rewards back on unloading.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Says how far the yard is, and leads on to the next when nothing is left to do.</summary>
public class YardPrestigeHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorCanPrestige, anchorCannotPrestige;

    /// <summary>
    /// Null if the button's game is of another type; the hooks then receive null.
    /// </summary>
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
    public TolAssetSpriteRenderer? thumbnailRndr;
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
public class YardPrestigeCeremonyView : GamePanel<YardGame, YardGameView>
{
    public Label? yardNameText;
    public TolAssetSpriteRenderer? thumbnailRndr;
    public UIObjectPool? rewardsPool;
    public UIButton? confirmButton;

    /// <summary>
    /// Stays null until it is assigned from outside this class, so readers must allow for that.
    /// </summary>
    public List<UIChestInfo>? RewardViews { get; set; }

    public void Initialize(YardGame game, YardGameView gameView, LootChest[] rewards)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, rewards);
    }

    /// <summary>
    /// Passes null as the fallback answer, so callers must be ready to get no view.
    /// </summary>
    public UIChestInfo? GetRewardView(int rewardIndex) => this.Hook().Ask((UIChestInfo?)null, Game, GameView, this, rewardIndex);

    public override void OnUnload()
    {
        // The list is cleared along with the pool, so that it keeps no references to released
        // views.
        rewardsPool?.ReleaseAll();
        RewardViews?.Clear();
        base.OnUnload();
    }
}
