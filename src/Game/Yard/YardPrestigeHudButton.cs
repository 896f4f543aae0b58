using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that shows how far the yard is completed, and opens the panel for moving to the next yard.</summary>
public class YardPrestigeHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorCanPrestige, anchorCannotPrestige;
    public TolAssetPrefab prestigeViewPrefab = new();

    public YardGame? YardGame => Game as YardGame;

    public YardGameView? YardGameView => GameView as YardGameView;

    public override void OnInitialize() => this.Hook().Call(YardGame, YardGameView, this);

    public override void OnUnload()
    {
        anchorCanPrestige?.Unload();
        anchorCannotPrestige?.Unload();
    }
}
