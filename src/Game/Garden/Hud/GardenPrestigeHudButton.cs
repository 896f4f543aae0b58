using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the chapter map, where the player leaves a finished garden.</summary>
public class GardenPrestigeHudButton : HeadsUpDisplayButton
{
    public TolAssetPrefab viewPrefab = new();
    public UIAnchor? anchorAlert;

    public override bool HasAlert => anchorAlert is { IsHaveChild: true };

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload() => anchorAlert?.Unload();
}
