/*
 * Translates a unit's state into animation clips, a carried item and a bubble. Show applies all
 * three together, so whatever the previous state left behind is replaced or hidden; ShowClips can
 * also be called alone when only the movement changed.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>What a unit's state looks like: what it does with its hands, and the bubble above its head.</summary>
internal static class UnitStateShow
{
    private const string Bubble = "garden/bubble";

    internal static void Show(BaseGame game, BaseGameView gameView, UnitView view, UnitState? state)
    {
        ShowClips(view, state);
        ShowCarried(view, state);
        // Only the first order of a waiting unit is shown, so its list must not be empty.
        SetBubble(view, PictureOf(state), (state as UnitStateWaitForCrop)?.orders[0]);
    }

    internal static void ShowClips(UnitView view, UnitState? state)
    {
        view.UnitSprite!.Clips = state switch
        {
            UnitStateHarvesting => ("harvest", "harvest"),
            UnitStateHibernate => ("sleep", "walk"),
            UnitStateWait => ("wait", "walk"),
            _ => ("idle", "walk"),
        };
        // The empty overlay takes away the carrying pose once the unit's hands are free.
        view.UnitSprite.SetOverlay(state is UnitStateCarryCrop or UnitStateCarryHoney ? "carry" : "");
    }

    /// <summary>
    /// States without cargo give null, which clears the sprite of the last carried item.
    /// </summary>
    private static void ShowCarried(UnitView view, UnitState? state) => view.carried!.Sprite = state switch
    {
        UnitStateCarryCrop crop => CropTemplate.GetCropById(crop.cropTemplateId)!.iconSprite!.GetSprite(),
        UnitStateCarryHoney => Assets.Load<Sprite>("hud/honey"),
        _ => null,
    };

    private static string? PictureOf(UnitState? state) => state switch
    {
        UnitStateInvestorReward => "hud/gift",
        UnitStateBoostHarvestSpd => "wear/can",
        UnitStateBoostMvSpd => "items/skates",
        UnitStateStoryWaitForClick => "hud/heart",
        UnitStatePetTrainer => "hud/tower",
        _ => null,
    };

    private static void SetBubble(UnitView view, string? picture, CropOrder? wish)
    {
        Transform place = view.locIcon!;
        // With nothing to show, the bubble is hidden rather than destroyed, so the next state can
        // reuse it.
        if (picture == null && wish == null)
        {
            if (place.ChildCount > 0)
                place.GetChild(0).GameObject.SetActive(false);
            return;
        }
        // Takes the first child of locIcon to be the bubble, and creates one only when there is no
        // child. Another child placed first would be mistaken for it.
        GameObject bubble = place.ChildCount > 0 ? place.GetChild(0).GameObject : GameObject.Instantiate(Templates.Load(Bubble)!, place);
        CropOrderView order = bubble.GetComponent<CropOrderView>()!;
        if (wish != null)
            order.Initialize(wish);
        else
            order.iconRenderer!.Sprite = Assets.Load<Sprite>(picture!);
        bubble.SetActive(true);
        // Starts from zero scale so that the bubble pops up to 0.8, also when it is reused.
        bubble.Transform.LocalScale = default;
        Tween.Scale(bubble.Transform, 0.8f, 0.35f);
    }
}
