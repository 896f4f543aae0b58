/*
 * Builds the view of one crop floor and keeps it in step with the game. Initialize sets the parts
 * that stay the same and ends with Show, which picks the open or the closed look and runs again
 * when the floor is opened. Clicks open a panel or raise an unlock request; changes come back as
 * model events for gold and levels. The view itself stores when its last hop and star effect
 * began, so the limits on animations apply to each floor separately.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a crop floor: open, or closed with its price on a plate.</summary>
public static class CropFloorSubViewExt
{
    private const float BetweenStarsSec = 0.4f;

    private static readonly Color lockedTint = new(0.62f, 0.56f, 0.72f, 1);

    public static void Initialize(GardenGame game, GardenGameView gameView, CropFloorSubView view)
    {
        // The view's floor ID must be set by now and belong to a crop floor, as the cast throws
        // for another kind of floor.
        var def = (CropFloorDef)game.Template.GetFloorDefById(view.FloorId!)!;
        view.wall!.Sprite = Assets.Load<Sprite>("scenes/floor_back@" + def.wall);
        view.valance!.Sprite = Assets.Load<Sprite>("floor/valance@" + def.valance);
        // Crop floors start at index 1, so the index can be shown as the floor's number without an
        // offset.
        view.nameText!.Text = new StringParamLoc("Floor/Numbered", game.Template.GetFloorIndex(def.defId), FloorNames.Of(def.defId));
        view.CropSetView!.Initialize(game, gameView, view.FloorView!, view.FloorView!.GetPlacementPointByType<PlacementCropSet>()!,
            def.defId);
        def.ladderPrefab!.Instantiate(view.FloorView.GetPlacementPoint("Ladder")!.Transform);
        view.LevelButton!.Initialize(game, gameView, view.FloorView!);
        CropSetViewExt.ShowProps(game, gameView, view.FloorView!, game.floorManager.GetOrAddFloor(def.defId).lvl, isInstant: true);
        CropSetViewExt.ShowPerkProps(game, gameView, view.FloorView!);
        // Lantern and hanging plant swap sides on every second floor, so that floors look less alike.
        if (game.Template.GetFloorIndex(def.defId) % 2 == 1)
            SwapHanging(view.FloorView!);
        Show(game, view);
    }

    /// <summary>
    /// The gold check only chooses between buying at once and opening the price panel; gold equal
    /// to the price is enough. ConsumeCostUnlockFloor checks price and order again.
    /// </summary>
    public static void OnFloorClick(GardenGame game, GardenGameView gameView, CropFloorSubView view)
    {
        string floorId = view.FloorId!;
        if (game.IsFloorUnlocked(floorId))
        {
            if (NextPurchase.IsVacant(game, floorId))
                GardenerLootChoiceSelectViewExt.Open(game, gameView, floorId);
            else
                UIFloorLevelUpWidgetExt.Open(game, gameView, floorId);
        }
        else if (game.GetFloorUnlockCost(floorId) <= game.GetResourceCount(SpecType.Gold))
            gameView.ViewEventFloorUnlockRequested?.Invoke(EventDataPool.instance.GetViewEventFloorUnlockRequestedData(floorId));
        else
            UIFloorUnlockWidgetExt.Open(game, gameView, floorId);
    }

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, CropFloorSubView view,
        ModelEventResourceUpdatedData data)
    {
        if (data.specType != SpecType.Gold)
            return;
        // The plate is a child only while the floor is closed (see Show), so an open floor
        // refreshes its level button instead.
        if (game.IsFloorUnlocked(view.FloorId!))
            UIFloorLevelButtonExt.Refresh(game, view.FloorId!, view.LevelButton!);
        else
            view.anchorFloorLocked!.GetChild<FloorLockedPlate>()?.Refresh(game);
    }

    public static void OnModelEventFloorLvlUp(GardenGame game, GardenGameView gameView, CropFloorSubView view,
        ModelEventFloorLvlUpData data)
    {
        // Closed floors have a negative level and open ones start at 0, so a new level of 0 means
        // that the floor has just been opened.
        if (data.newLvl == 0)
        {
            Show(game, view);
            GardenEffects.Play(gameView, GardenEffects.LevelUp, new(view.FloorView!.GetBounds().Center, 0));
            GardenViewExt.AddFloors(game, gameView, gameView.GetSubView<GardenSubView>()!.GardenView!, isInstant: false);
            // Show the new floor for a moment before the choice of gardeners covers it.
            string floorId = view.FloorId!;
            // The callback keeps its own copy of the ID and doesn't depend on what the view holds
            // 0.8 seconds later.
            view.CallLater(() => GardenerLootChoiceSelectViewExt.Open(game, gameView, floorId), 0.8f);
        }
        if (data.rewards is { Length: > 0 } rewards)
        {
            HeldButton.RestAtStar();
            System.Numerics.Vector3 middle = new(view.FloorView!.GetBounds().Center, 0);
            Celebrate(game, gameView, view, middle);
            // Celebrate may skip its effect when stars come quickly, but the rewards of each event
            // still fly.
            foreach (LootChest reward in rewards)
                LootGain.FlyFromWorld(middle, game, gameView, reward);
        }
        UIFloorLevelButtonExt.Refresh(game, view.FloorId!, view.LevelButton!);
        // Opening a floor has its own effect above, so the plants hop only from level 1 on.
        if (data.newLvl > 0)
            Grow(gameView, view);
        CropSetViewExt.ShowTier(game, view.CropSetView!, data.newLvl, isInstant: false);
        CropSetViewExt.ShowProps(game, gameView, view.FloorView!, data.newLvl, isInstant: false);
    }

    /// <summary>
    /// Animates the floor's plants and its sign after an upgrade. A held button buys ten levels a second, so a new animation starts only
    /// when the last one has ended.
    /// </summary>
    private static void Grow(GardenGameView gameView, CropFloorSubView view)
    {
        // With a purchase every 0.1 seconds, the one at 0 starts a hop, those at 0.1 to 0.4 are
        // skipped, and the one at 0.5 starts the next, because 0.42 seconds have passed.
        if (Clock.Time - view.LastHopTime < CropSetViewExt.HopSec)
            return;
        view.LastHopTime = Clock.Time;
        CropSetViewExt.Hop(gameView, view.CropSetView!);
        Tween.Punch(view.LevelButton!.levelText!.Transform, 0.2f, 0.3f);
        Tween.Punch(view.LevelButton.progress!.Transform.Parent!, 0.12f, 0.3f);
    }

    /// <summary>
    /// Plays the effect for a new star, but only once if several stars come in quick succession. The top floor also gets falling leaves.
    /// </summary>
    private static void Celebrate(GardenGame game, GardenGameView gameView, CropFloorSubView view, System.Numerics.Vector3 middle)
    {
        // A negative time lets the effect play whatever the clock says, so it can stand for "none
        // yet".
        if (view.LastLevelUpVfxTime >= 0 && Clock.Time - view.LastLevelUpVfxTime < BetweenStarsSec)
            return;
        // Set only when an effect plays: skipped stars don't extend the pause, so a long run of
        // stars still shows an effect now and then.
        view.LastLevelUpVfxTime = (float)Clock.Time;
        GardenEffects.Play(gameView, GardenEffects.LevelUp, middle);
        if (view.FloorId == game.Template.cropFloorDefs[^1].defId)
            foreach (float side in (ReadOnlySpan<float>)[-1.2f, 1.2f])
                GardenEffects.Play(gameView, GardenEffects.Leaves, middle + new System.Numerics.Vector3(side, 0.6f, 0));
    }

    /// <summary>
    /// Sets each part for both cases, so it can be called again after the state has changed. The
    /// plate and the vacancy sign exist only while they are needed, hence the null checks after
    /// adding or removing them.
    /// </summary>
    private static void Show(GardenGame game, CropFloorSubView view)
    {
        bool isOpen = game.IsFloorUnlocked(view.FloorId!);
        view.openParts!.SetActive(isOpen);
        view.wall!.Color = isOpen ? Color.White : lockedTint;
        view.anchorFloorLocked!.AddOrRemoveChild(!isOpen);
        view.anchorFloorLocked.GetChild<FloorLockedPlate>()?.Initialize(game, view, FloorNames.Of(view.FloorId!));
        view.anchorVacant!.AddOrRemoveChild(NextPurchase.IsVacant(game, view.FloorId!));
        view.anchorVacant.GetChild<VacantSign>()?.Initialize(game, view);
    }

    /// <summary>
    /// Needs objects named "Lantern" and "Hanging" in the floor. A second call would swap them
    /// back, so it belongs in Initialize and not in Show.
    /// </summary>
    private static void SwapHanging(FloorView floor)
    {
        Transform lantern = floor.GameObject.Find("Lantern")!.Transform, hanging = floor.GameObject.Find("Hanging")!.Transform;
        (lantern.LocalPosition, hanging.LocalPosition) = (hanging.LocalPosition, lantern.LocalPosition);
    }
}
