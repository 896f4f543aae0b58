using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The figure itself.</summary>
public class UIUnitInfoIcon : UIUnitInfo
{
    public RigImage? figure;
    public string clip = "idle";

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>There is no game any more: the rules end what they began to show.</summary>
    public override void OnUnload() => this.Hook().Call(Game, GameView, this);
}
