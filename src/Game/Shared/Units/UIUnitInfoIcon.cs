using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The figure itself.</summary>
public class UIUnitInfoIcon : UIUnitInfo
{
    public RigImage? figure;
    public string clip = "idle";

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
