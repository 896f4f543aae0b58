using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIPetInfoIcon : UIPetInfo
{
    public enum Pose { DefaultAnim = 0, Preview = 1, Static = 2 }

    public Pose pose;
    public RigImage? figure;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>Lets the rules stop their animations. The game is null here, because the base class has cleared it already.</summary>
    public override void OnUnload() => this.Hook().Call(Game, GameView, this);
}
