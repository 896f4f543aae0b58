using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIPetInfoIcon : UIPetInfo
{
    public enum Pose { DefaultAnim = 0, Preview = 1, Static = 2 }

    public Pose pose;
    public RigImage? figure;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>There is no game any more: the rules end what they began to show.</summary>
    public override void OnUnload() => this.Hook().Call(Game, GameView, this);
}
