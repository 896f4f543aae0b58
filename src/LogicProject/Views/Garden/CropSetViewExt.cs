using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The plants of a floor. They change their look at set levels, and lose their fruit to whoever harvests.</summary>
public static class CropSetViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, CropSetView view, string cropTemplateId)
    {
        var def = (CropFloorDef)game.Template.GetFloorDefById(cropTemplateId)!;
        Sprite? planter = Assets.Load<Sprite>("props/planter@" + def.valance);
        for (int i = 0; i < view.CropViews.Length; i++)
        {
            view.CropViews[i].CropIndex = i;
            view.CropViews[i].planter!.Sprite = planter;
        }
        ShowTier(game, view, game.floorManager.GetOrAddFloor(cropTemplateId).lvl, isInstant: true);
    }

    internal static void ShowTier(GardenGame game, CropSetView view, int lvl, bool isInstant)
    {
        var def = (CropFloorDef)game.Template.GetFloorDefById(view.TemplateId!)!;
        int tier = def.GetCropTierByFloorLvl(Math.Max(0, lvl));
        foreach (CropView crop in view.CropViews)
        {
            if (crop.Tier == tier)
                continue;
            crop.Tier = tier;
            crop.plant!.Sprite = CropTemplate.GetCropById(def.defId)!.tierSprites[tier].GetSprite();
            if (!isInstant)
                Tween.Punch(crop.plant.Transform, 0.35f, 0.5f);
        }
    }

    /// <summary>The plant gives up what is ripe, and grows back while the next bear is on the way.</summary>
    internal static void Harvest(Transform plant, float growSec)
    {
        plant.LocalScale = new System.Numerics.Vector3(0.55f);
        Tween.Scale(plant, 1, growSec, Ease.OutCubic);
    }
}
