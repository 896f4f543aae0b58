using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIPetInfoIcon : UIPetInfo
{
    public enum Pose { DefaultAnim = 0, Preview = 1, Static = 2 }

    public Pose pose;
    public RigImage? figure;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// Lets the rules stop animations. Not used by the shipped logic module. <c>Game</c> is null: the base class clears it before this
    /// call.
    /// </summary>
    public override void OnUnload() => this.Hook().Call(Game, GameView, this);
}
