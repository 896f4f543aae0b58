/*
 * Creates a floor's plants and sets how plants and props look at a given level. Initialize must
 * run first, because it fills the list of plants that ShowTier and Hop go through. With isInstant,
 * ShowTier and ShowProps set the look without animation, for a new view; otherwise they animate
 * only what changes at a level-up. Hop and Harvest move or scale plants for a moment and bring
 * them back to rest.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The plants of a floor. They change their look at set levels, and shrink when they are harvested.</summary>
public static class CropSetViewExt
{
    internal const float HopSec = 0.42f;

    private const float HopStepSec = 0.04f, HopHeight = 0.07f;

    /// <summary>
    /// The crop's template ID is also the ID of its floor, which is why it can be used to look up
    /// the level.
    /// </summary>
    public static void Initialize(GardenGame game, GardenGameView gameView, CropSetView view, PlacementCropSet places,
        string cropTemplateId)
    {
        for (int i = 0; i < places.crops.Length; i++)
        {
            CropView crop = view.cropViewPrefab.Instantiate<CropView>(view.Transform)!;
            crop.Initialize(game, gameView, (FloorView)view.RoomView!, places.crops[i].ToPlacementSettings(), cropTemplateId, i);
            view.CropViews.Add(crop);
        }
        ShowTier(game, view, game.floorManager.GetOrAddFloor(cropTemplateId).lvl, isInstant: true);
    }

    internal static void ShowTier(GardenGame game, CropSetView view, int lvl, bool isInstant)
    {
        var def = (CropFloorDef)game.Template.GetFloorDefById(view.TemplateId!)!;
        // A closed floor has a negative level; its plants get the look of level 0.
        int tier = def.GetCropTierByFloorLvl(Math.Max(0, lvl));
        foreach (CropView crop in view.CropViews)
        {
            // Most level-ups stay within a tier. Skipping these plants keeps them from flashing at
            // each purchase.
            if (crop.Tier == tier)
                continue;
            crop.Tier = tier;
            crop.plant!.Sprite = CropTemplate.GetCropById(def.defId)!.tierSprites[tier].GetSprite();
            if (isInstant)
                continue;
            Tween.Punch(crop.plant.Transform, 0.35f, 0.5f);
            Flash(crop.plant);
        }
    }

    /// <summary>Lets the planters hop one after the other; each drops a leaf.</summary>
    internal static void Hop(GardenGameView gameView, CropSetView view)
    {
        for (int i = 0; i < view.CropViews.Count; i++)
        {
            Transform crop = view.CropViews[i].Transform;
            // The resting place is read before the tween moves the plant. A hop that began during
            // another would take a raised position for it, so Grow waits for HopSec.
            System.Numerics.Vector3 place = crop.LocalPosition;
            // The whole wave fits into HopSec: with five plants each hop lasts 0.42 - 5 * 0.04 =
            // 0.22 seconds, and the last starts at 0.16 and ends at 0.38. The duration stays
            // positive for up to ten plants.
            Tween.Run(crop, HopSec - HopStepSec * view.CropViews.Count, Ease.Linear,
                part => crop.LocalPosition = place with { Y = place.Y + HopHeight * MathF.Sin(part * MathF.PI) }, delay: i * HopStepSec);
            GardenEffects.Play(gameView, GardenEffects.Leaf, crop.Position + new System.Numerics.Vector3(0, 0.6f, 0));
        }
    }

    /// <summary>Lights up a plant for a moment when its look has changed.</summary>
    private static void Flash(SpriteRenderer plant)
    {
        // The component is added at the first flash and used again later; the tween turns it off
        // when the blend reaches 0.
        SpriteAdditive flash = plant.GetComponent<SpriteAdditive>() ?? plant.GameObject.AddComponent<SpriteAdditive>();
        flash.Enabled = flash.enableAdditive = true;
        Tween.Run(flash, 0.6f, Ease.OutQuad, part =>
        {
            flash.blend = 1 - part;
            flash.Enabled = part < 1;
        });
    }

    /// <summary>Shows the ribbons, lanterns and gold trim that come with the floor's level.</summary>
    internal static void ShowProps(GardenGame game, GardenGameView gameView, FloorView floor, int lvl, bool isInstant)
    {
        if (game.Template.GetFloorDefById(floor.FloorId!) is not CropFloorDef def)
            return;
        foreach (LvlPropIdRule rule in def.lvlPropIdRules)
        {
            // Rule indexes count from 1. An index without a prop, 0 included, gives null and is
            // skipped.
            if (rule.GetPropType() != PropType.Initial || floor.initialProps.ElementAtOrDefault(rule.index - 1) is not { } prop)
                continue;
            // Stored levels count from 0 and rules from 1: a rule for level 10 is met at lvl 9.
            // Without isInstant, props are only revealed, never hidden.
            if (isInstant)
                prop.Initialize(game, gameView, floor, rule.lvlNum <= lvl + 1);
            else if (!prop.IsDisplayed && rule.lvlNum <= lvl + 1)
                prop.UpgradeProp();
        }
    }

    /// <summary>Shows the props that come with the floor's perks.</summary>
    internal static void ShowPerkProps(GardenGame game, GardenGameView gameView, FloorView floor)
    {
        Floor state = game.floorManager.GetOrAddFloor(floor.FloorId!);
        foreach (PerkDef perk in game.Template.GetFloorDefById(floor.FloorId!)!.GetAllPerkDefs())
            if (PropOf(floor, perk) is { } prop)
                prop.Initialize(game, gameView, floor, Income.FloorPerks.Bought(state, perk.perk.specType) > 0);
    }

    /// <summary>
    /// Null if the perk's prop is of another type or the floor has no prop at that index, which
    /// counts from 1.
    /// </summary>
    internal static PropView? PropOf(FloorView floor, PerkDef perk) =>
        perk.propId.GetPropType() == PropType.New ? floor.newProps.ElementAtOrDefault(perk.propId.GetPropIndex() - 1) : null;

    /// <summary>Shrinks a harvested plant and lets it grow back in the given time.</summary>
    internal static void Harvest(Transform plant, float growSec)
    {
        // Growth ends at scale 1, not at the scale before the harvest, so harvesting a half-grown
        // plant doesn't leave it small.
        plant.LocalScale = new System.Numerics.Vector3(0.55f);
        Tween.Scale(plant, 1, growSec, Ease.OutCubic);
    }
}
