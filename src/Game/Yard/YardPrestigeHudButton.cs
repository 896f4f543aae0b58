using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Says how far the yard is, and leads on to the next when nothing is left to do.</summary>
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
