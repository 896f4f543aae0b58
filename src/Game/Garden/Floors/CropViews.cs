/*
 * Ties a floor's plants to their floor and crop, then hands over to a hook.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>All plants of a floor.</summary>
public class CropSetView : GardenObjectView
{
    public CropView[] CropViews = [];

    public void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView, string cropTemplateId)
    {
        OnInitialize(floorView, cropTemplateId);
        this.Hook().Call(game, gameView, this, cropTemplateId);
    }
}

/// <summary>One plant in its planter.</summary>
public class CropView : GardenObjectView
{
    public SpriteRenderer? plant, planter;

    public int CropIndex { get; set; }

    /// <summary>
    /// Starts at -1 to differ from 0, the tier that GetCropTierByFloorLvl returns when no rule
    /// applies.
    /// </summary>
    [RuntimeOnly] public int Tier = -1;
}
