using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a gardener's special abilities as text, or a line about gardeners that have none.</summary>
public class UIUnitInfoPerk : UIUnitInfo
{
    public Label? text;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
