using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One plant in its planter.</summary>
public class CropView : GardenObjectView
{
    public SpriteRenderer? plant;
    public Anchor? anchorPlanter;

    [RuntimeOnly] public int Tier = -1;

    public int CropIndex { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView, PlacementSettings placementSettings,
        string cropTemplateId, int cropIndex)
    {
        CropIndex = cropIndex;
        OnInitialize(floorView, cropTemplateId, placementSettings);
        this.Hook().Call(game, gameView, this, cropTemplateId);
    }

    public override void OnUnload() => anchorPlanter?.Unload();
}

/// <summary>The planter of a crop. Each chapter has its own kind, and each floor its colour.</summary>
public class PlanterView : Component
{
    public SpriteRenderer? spriteRenderer;

    /// <summary>
    /// The planter's uncoloured sprite. <see cref="SetColour"/> shows the variant that matches the floor's valance, the cloth above the
    /// floor.
    /// </summary>
    public TolAssetSprite picture = new();

    public void SetColour(string valance) => spriteRenderer?.Sprite = new TolAssetSprite($"{picture.path}@{valance}").GetSprite();
}
