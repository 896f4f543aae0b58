using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a tag that says what is special about the character.</summary>
public class UIUnitInfoTag : UIUnitInfo
{
    public Image? bgGraphic;
    public Label? tagText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
