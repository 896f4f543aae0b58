using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a gardener's special abilities as text. For a gardener without any, it shows the line that describes them.</summary>
public class UIUnitInfoPerk : UIUnitInfo
{
    public Label? text;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
