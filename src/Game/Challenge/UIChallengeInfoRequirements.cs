using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>What the room needs, and what it has of that.</summary>
public class UIChallengeInfoRequirements : UIChallengeInfo
{
    public UIObjectPool? requireDecorPool;
    public Label? requireText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnRefresh() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => requireDecorPool?.ReleaseAll();
}
