using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The decor that the room needs, and how much of it is there.</summary>
public class UIChallengeInfoRequirements : UIChallengeInfo
{
    public UIObjectPool? requireDecorPool;
    public Label? requireText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnRefresh() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => requireDecorPool?.ReleaseAll();
}
