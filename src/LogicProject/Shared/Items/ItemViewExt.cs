/*
 * Animates an item's arrival on a floor and turns touches into requests to take it. OnInitialize
 * starts the arrival; a coin that lands also gets a label with its worth, which destroys itself
 * after its animation unless OnUnload does so earlier. Taking an item only raises an event with
 * its instance id and leaves the view as it is.
 */
using System.Collections;
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of an item on a floor. Crates fall from above; coins jump out of the nearest planter.</summary>
public static class ItemViewExt
{
    private const float FallSec = 0.45f, CrateHeight = 1.5f, PlanterHeight = 0.45f;

    public static void OnInitialize(BaseGame game, BaseGameView gameView, ItemView view)
    {
        // Read the resting place before the view is moved: the crate's fall ends there, and its X
        // picks the planter.
        Vector3 place = view.Transform.LocalPosition;
        if (view.Item!.groupId == Festival.FestivalTokens.Group)
            view.spriteRenderer!.Sprite = view.Item.chest!.specType.GetSpriteAsset()?.GetSprite();
        if (view.Item!.templateId == ItemTemplate.Crate)
        {
            view.Transform.LocalPosition = place with { Y = place.Y + CrateHeight };
            Tween.Move(view.Transform, place, FallSec, Ease.InQuad, () =>
            {
                GardenEffects.Play(gameView, GardenEffects.Dust, view.Transform.Position);
                Tween.Punch(view.Transform, 0.12f, 0.4f);
            });
            return;
        }
        // This position is in the parent's space, like LocalPosition. Drop needs world positions,
        // so it is converted in the call.
        Vector3 planter = new(GardenPlaces.X(GardenPlaces.Planters[GardenPlaces.NearestPlanter(place.X)]), place.Y + PlanterHeight, 0);
        // Drop skips this callback if the coin no longer exists, so a coin taken in flight gets no
        // label.
        ItemsSubViewExt.Drop(gameView, view.GameObject, view.Transform.Parent!.TransformPoint(planter), view.Transform.Position, () =>
        {
            Tween.Punch(view.Transform, 0.2f, 0.3f);
            SayWorth(game, gameView, view);
        });
    }

    private static void SayWorth(BaseGame game, BaseGameView gameView, ItemView view)
    {
        if (ItemTemplate.GetItemById(view.TemplateId)?.uiPrefab?.GetPrefab<UIItemView>() is not { } template)
            return;
        // The label hangs on the item's parent and so outlives the item's own object; UiView keeps
        // it for OnUnload.
        UIItemView worth = view.UiView = GameObject.Instantiate(template, view.Transform.Parent!);
        worth.Initialize(game, gameView, view.Item, view);
        worth.PlayAnim();
        worth.StartRoutine(LeaveWhenSaid(worth));
    }

    private static IEnumerator LeaveWhenSaid(UIItemView worth)
    {
        // Wait a frame: only then does the animation start.
        yield return null;
        yield return worth.WaitForAnimationDone();
        GameObject.Destroy(worth.GameObject);
    }

    /// <summary>
    /// Picks up a coin as soon as it is pressed. Crates need a complete click, since a press may also be the start of scrolling.
    /// </summary>
    public static void OnPressed(BaseGame game, BaseGameView gameView, ItemView view)
    {
        if (!IsCrate(view))
            Take(view);
    }

    public static void OnClicked(BaseGame game, BaseGameView gameView, ItemView view)
    {
        if (IsCrate(view))
            Take(view);
    }

    /// <summary>
    /// OnPressed and OnClicked split on this, so one tap takes an item once.
    /// </summary>
    private static bool IsCrate(ItemView view) => view.Item!.templateId is ItemTemplate.Crate or Pets.PetCrates.Template;

    private static void Take(ItemView view) =>
        view.ViewEventItemPressed?.Invoke(EventDataPool.instance.GetViewEventItemPressedData(view.Item!.instanceId));

    public static void OnUnload(BaseGame game, BaseGameView gameView, ItemView view)
    {
        if (view.UiView.IsAlive())
            GameObject.Destroy(view.UiView.GameObject);
    }
}
