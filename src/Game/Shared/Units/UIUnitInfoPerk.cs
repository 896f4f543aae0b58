using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>What the character is good at.</summary>
public class UIUnitInfoPerk : UIUnitInfo
{
    public Label? text;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
