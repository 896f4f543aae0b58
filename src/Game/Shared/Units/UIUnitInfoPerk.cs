using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a gardener's special abilities as text or, if there are none, the gardener's description.</summary>
public class UIUnitInfoPerk : UIUnitInfo
{
    public Label? text;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
