/*
 * Builds the yard's contents and keeps the look of its decor places current. OnInitialize creates
 * the views of the places and the honey pots; those of the places go into DecorSlotViews, under
 * their slot id. When a decor changes, OnModelEventDecorUpdated finds the view there, refreshes it
 * from the game and plays the effects.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.View;

public static class YardViewExt
{
    public static void OnInitialize(YardGame game, YardGameView gameView, YardView yard)
    {
        // Must come before the loop, since CreateDecorSlotView writes into this dictionary.
        yard.DecorSlotViews = [];
        foreach (DecorSlotTemplate place in Places.Of(game))
            yard.CreateDecorSlotView(place.templateId);
        foreach (ItemBoxDef pot in HoneyPots.Of(game))
            if (pot.viewPrefab?.GetPrefab<ItemBoxSingleView>() is { } template && yard.GetPlacementPoint(pot.placementId) is { } place)
                GameObject.Instantiate(template, yard.Transform).Initialize(game, gameView, yard, pot, Settle(place));
    }

    public static DecorSlotView? CreateDecorSlotView(this YardView yard, string slotId)
    {
        YardGame game = yard.Game!;
        YardGameView gameView = yard.GameView!;
        DecorSlotTemplate slot = DecorSlotTemplate.GetById(slotId)!;
        // A place without a prefab or a placement point gets no view and no entry, so later
        // lookups return null.
        if (slot.viewPrefab?.GetPrefab<DecorSlotView>() is not { } template || yard.GetPlacementPoint(slot.placementId) is not { } place)
            return null;
        DecorSlotView view = GameObject.Instantiate(template, yard.Transform);
        yard.DecorSlotViews![slotId] = view;
        view.Initialize(game, gameView, yard, slotId, Settle(place));
        return view;
    }

    public static DecorSlotView? UpdateDecorSlotView(this YardView yard, string slotId)
    {
        YardGame game = yard.Game!;
        DecorSlotView? view = yard.GetDecorSlotView(slotId);
        // Without a decor in the slot null is passed, and Show decides between the initial and the
        // locked look.
        if (view != null)
            DecorSlotViewExt.Show(view, game.decorSlotsManager.GetDecorSlotById(slotId)?.curDecorId);
        return view;
    }

    public static DecorSlotView? GetDecorSlotView(this YardView yard, string slotId) => yard.DecorSlotViews?.GetValueOrDefault(slotId);

    public static void OnModelEventDecorUpdated(YardGame game, YardGameView gameView, YardView yard, ModelEventDecorUpdatedData data)
    {
        if (yard.UpdateDecorSlotView(data.decorSlotId) is not { } place)
            return;
        Tween.Punch(place.Transform, 0.2f, 0.5f);
        if (yard.vfxDecorLevelUpPool?.Get() is { } sparkle)
            sparkle.Transform.Position = place.Transform.Position + new Vector3(0, 0.5f, 0);
        Audio.AudioTrigger.PlaySound("level_up");
    }

    /// <summary>
    /// The drawing order comes from the point's Y position in the room, the same rule as for
    /// visitors, so that they overlap consistently.
    /// </summary>
    private static PlacementSettings Settle(PlacementPt place) =>
        place.ToPlacementSettings() with { sortingOrder = YardView.OrderAt(place.GetPositionInRoomSpace().Y) };
}
