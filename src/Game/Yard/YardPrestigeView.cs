/*
 * Offers the move to the next yard: Initialize binds the panel to model and view, then passes it
 * to a hook.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel in which the player can move to the next yard.</summary>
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
        // Pooled rewards go back before the base class unloads the panel.
        rewardsPool?.ReleaseAll();
        base.OnUnload();
    }
}
