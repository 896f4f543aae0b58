/*
 * Connects the one room's model to what the player sees. GetAndPlay turns game events into unit
 * and item views, and the bed code polls its crop four times a second instead of waiting for
 * events. The remaining classes fill in an order's icon and run the panel with Mama Bear's
 * presents. They are static and keep no state of their own; what must be remembered between
 * updates lies in the views and controllers.
 */
using System.Collections;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows who comes, goes and works in the one room.</summary>
public static class ModelEventViewHandler
{
    /// <summary>
    /// Handles one event and returns null each time, so the caller has nothing to play or wait for.
    /// Events that match no case, or whose guard fails, have no effect.
    /// </summary>
    public static IEnumerator? GetAndPlay(CoreGame game, CoreGameView view, EventData eventData)
    {
        UnitsSubView? units = view.GetSubView<UnitsSubView>();
        switch (eventData)
        {
            case ModelEventUnitEnteredData data:
                units?.CreateUnitView(game, view, data.unit, data.placementSettings);
                // The unit raises this event itself, so the subscription is made per unit, as soon
                // as its view exists.
                data.unit.ModelEventUnitMoveStateChanged.Subscribe(view.OnModelEventGeneric);
                break;
            case ModelEventUnitMoveStateChangedData data: units?.GetUnitView(data.unit.instanceId)?.OnMoveStateChanged(game, view, data.moveStateOld, data.moveStateNew); break;
            case ModelEventUnitExitedData data: units?.RemoveUnitView(game, view, data.unit); break;
            // An item that was removed before its event is handled gets no view.
            case ModelEventItemDroppedData data when game.itemsManager.Get(data.itemInstanceId) is { } item: view.GetSubView<ItemsSubView>()?.CreateItemView(game, view, item); break;
            case ModelEventItemRemovedData data: view.GetSubView<ItemsSubView>()?.RemoveItemView(game, view, data.item.instanceId); break;
            case ModelEventItemsPickedUpData data:
                foreach (Item item in data.items)
                    if (item.chest is { } found && view.GetSubView<CameraSubView>()?.targetCamera is { } camera)
                        LootGainSubView.instance?.FlyUpLoot(game, view, found, camera.WorldToScreen(view.GetSubView<RoomSubView>()!.GetRoomView()!.RoomToWorldPosition(new(item.pos, 0))));
                break;
            case ModelEventUnitStateChangedData data when units?.GetUnitView(data.unit.instanceId) is { } unit: UnitStateShow.Show(game, view, unit, data.unitStateNew); break;
        }
        return null;
    }
}

/// <summary>A bed shows its crop as ripe as its level, and loses its fruit to whoever harvests.</summary>
public static class CropSlotViewCtrlExt
{
    /// <summary>
    /// Duration in seconds that is handed to the harvest animation.
    /// </summary>
    private const float GrowSec = 2.5f;

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, CropSlotView view, CropSlotViewCtrl ctrl, float deltaTime)
    {
        // Leaves the bed untouched in other kinds of game, without a sprite, or while the crop
        // isn't planted.
        if (game is not CoreGame room || view.CropSprite is not { } plant || CropBeds.Of(room).GetCropSetById(ctrl.CropTemplateId!) is not { } crop)
            return;
        // The level is mapped to a tier, which is the index into the template's sprites, so
        // tierSprites needs an entry for each tier.
        int tier = CropBeds.Find(room, crop.templateId)!.GetCropTierByFloorLvl(crop.lvl);
        plant.spriteRenderer?.Sprite = CropTemplate.GetCropById(crop.templateId)!.tierSprites[tier].GetSprite();
        if (ctrl is not CropSlotViewCtrlHarvesting harvesting)
            return;
        bool isHarvested = crop.GetCropSlot(ctrl.CropSlotIndex)?.cropSlotState is CropSlotStateHarvesting;
        // True only in the update in which harvesting has ended. If the slot reads harvesting,
        // harvesting, idle in three updates, the animation starts once, in the third.
        if (harvesting.IsHarvested && !isHarvested)
            CropSetViewExt.Harvest(plant.Transform, GrowSec);
        // Has to follow the comparison above, which needs the value of the previous update.
        harvesting.IsHarvested = isHarvested;
    }

    public static void OnUnload(BaseGame game, BaseGameView gameView, CropSlotView view, CropSlotViewCtrl ctrl)
    {
        // Clears the remembered state; otherwise the next update after a reload could take the old
        // harvest for one that has just ended.
        if (ctrl is CropSlotViewCtrlHarvesting harvesting)
            harvesting.IsHarvested = false;
    }
}

public static class CropOrderViewExt
{
    /// <summary>
    /// Needs an order whose crop has a template and an icon; none of them may be null.
    /// </summary>
    public static void Initialize(CropOrderView view, CropOrder order)
    {
        view.iconRenderer!.Sprite = CropTemplate.GetCropById(order.cropTemplateId)!.iconSprite!.GetSprite();
    }
}

public static class MamaBearRewardSelectViewExt
{
    internal static void Open(AI.GameLogicContext context, long unitInstanceId)
    {
        // This call may create the presents and put Mama Bear into her reward state, so it does
        // more than read. An empty result means she sleeps or waits for lunch, and no panel opens.
        LootChoice[] choices = context.Ai.GetAISubController<AI.MamaBearAISubController>()!.GetOrGenMamaBearReward();
        if (choices.Length > 0 && context.View is { } view)
            Panel.Open<MamaBearRewardSelectView>("greenhouse/mama", panel => panel.Initialize(context.Game, view, unitInstanceId, view.GetSubView<UnitsSubView>()?.GetUnitView(unitInstanceId)?.locIcon, choices));
    }

    public static void Initialize(CoreGame game, CoreGameView gameView, MamaBearRewardSelectView panel, long unitInstanceId, Transform? followTarget, LootChoice[] choices)
    {
        // The target is null if the unit has no view, and the camera is null without a camera
        // subview.
        panel.panelFollow!.SetTarget(followTarget, gameView.GetSubView<CameraSubView>()?.targetCamera);
        for (int i = 0; i < panel.lootChoiceViews.Length; i++)
        {
            // Runs for all slots of the panel, so those beyond the number of choices are switched
            // off; with three choices, slots from index 3 on are hidden.
            panel.lootChoiceViews[i].GameObject.SetActive(i < choices.Length);
            if (i >= choices.Length)
                continue;
            panel.lootChoiceViews[i].Initialize(game, gameView, choices[i], i);
            panel.lootChoiceViews[i].onSelected = (choice, _) =>
            {
                // The panel only reports which present was chosen, by its index in choices, and
                // then closes; granting it is left to whoever handles the event.
                gameView.ViewEventMamaBearRewardSelected?.Invoke(EventDataPool.instance.GetViewEventMamaBearRewardSelectedData(unitInstanceId, choice));
                panel.RequestClose();
            };
        }
    }
}
