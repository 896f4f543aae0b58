using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lists the decor that the room needs, each with the number placed so far.</summary>
public class UIChallengeInfoRequirements : UIChallengeInfo
{
    public UIObjectPool? requireDecorPool;
    public Label? requireText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnRefresh() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => requireDecorPool?.ReleaseAll();
}
