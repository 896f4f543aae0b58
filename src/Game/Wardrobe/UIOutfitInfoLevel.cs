using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the outfit's level, and the shards collected for the next one.</summary>
public class UIOutfitInfoLevel : UIOutfitInfo
{
    /// <summary>The lock over an outfit that the player doesn't have yet.</summary>
    public GameObject? lockPanel;
    public bool showNumberOnly;
    public Label? levelText, shardsCountText;
    public UIFillBarMulti? shardsBar;
    public Color canLevelColor = new(0, 1, 0), noShardsColor = new(1, 0, 1), hasShardsColor = new(1, 0.92f, 0.016f);

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
