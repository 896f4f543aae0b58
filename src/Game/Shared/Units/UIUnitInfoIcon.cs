using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows an animated picture of the character.</summary>
public class UIUnitInfoIcon : UIUnitInfo
{
    public RigImage? figure;
    public string clip = "idle";

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>Lets the rules remove what they have shown. They receive null for Game and GameView, which are already cleared.</summary>
    public override void OnUnload() => this.Hook().Call(Game, GameView, this);
}
