using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the bears for whom the room is furnished.</summary>
public class UIChallengeInfoUnits : UIChallengeInfo
{
    public UIObjectPool? unitPool;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => unitPool?.ReleaseAll();
}
