using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a tag with a special property of the character, such as a gardener's rarity.</summary>
public class UIUnitInfoTag : UIUnitInfo
{
    public Image? bgGraphic;
    public Label? tagText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
