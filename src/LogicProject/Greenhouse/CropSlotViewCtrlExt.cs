/*
 * Keeps a bed's sprite in step with its crop, four times a second. The level selects a tier and
 * the tier a sprite; an unplanted bed is left as it is. For harvesting controllers, the slot's
 * state is compared with the one remembered from the previous update, so the animation starts
 * once, when harvesting ends.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Shows the crop in a bed. Its look depends on its level, and it shrinks when it is harvested.</summary>
public static class CropSlotViewCtrlExt
{
    private const float GrowSec = 2.5f;

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, CropSlotView view, CropSlotViewCtrl ctrl, float deltaTime)
    {
        if (game is not CoreGame room || view.CropSprite is not { } plant
            || CropBeds.Of(room).GetCropSetById(ctrl.CropTemplateId!) is not { } crop)
            return;
        int tier = CropBeds.Find(room, crop.templateId)!.GetCropTierByFloorLvl(crop.lvl);
        plant.spriteRenderer?.Sprite = CropTemplate.GetCropById(crop.templateId)!.tierSprites[tier].GetSprite();
        if (ctrl is not CropSlotViewCtrlHarvesting harvesting)
            return;
        bool isHarvested = crop.GetCropSlot(ctrl.CropSlotIndex)?.cropSlotState is CropSlotStateHarvesting;
        if (harvesting.IsHarvested && !isHarvested)
            CropSetViewExt.Harvest(plant.Transform, GrowSec);
        harvesting.IsHarvested = isHarvested;
    }

    public static void OnUnload(BaseGame game, BaseGameView gameView, CropSlotView view, CropSlotViewCtrl ctrl)
    {
        // Forgets the remembered state, so that a controller used again doesn't start with an
        // animation.
        if (ctrl is CropSlotViewCtrlHarvesting harvesting)
            harvesting.IsHarvested = false;
    }
}
