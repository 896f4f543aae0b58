using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A label such as "+320" with an icon, which rises from the place where the reward was earned.</summary>
public class FlyingLootLabelView : GameObjectPoolChild
{
    public Label? Label;
    public UIChestInfoIcon? IconInfo;

    /// <summary>How far the label rises, in units of its parent, and how many seconds it takes.</summary>
    public float rise = 190, sec = 1.4f;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, Vector3 worldPosition, LootChest loot)
    {
        (Game, GameView) = (game, gameView);
        this.Hook().Call(game, gameView, this, worldPosition, loot);
    }

    public override void Unload()
    {
        if (Game != null)
        {
            this.Hook().Call(Game, GameView, this);
            (Game, GameView) = (null, null);
            Label?.Text = "";
            IconInfo?.Unload();
        }
        base.Unload();
    }
}
