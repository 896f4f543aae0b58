/*
 * Runs the buttons for editing one object of a house, which the widget names by HouseType and
 * InstanceId. Handlers that need the object look it up through Subject at each call, so one that
 * has gone in the meantime comes back as null. Initialize picks the info panel and shows the
 * stored lock; Refresh updates what depends on the lock and runs again when the toggle changes.
 * Removing, flipping and reordering are only requested through view events, and moving on the
 * floor goes to a callback of the widget. Only the lock is written to the object directly.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>The buttons below the room that change the selected piece, pet or bear.</summary>
public static class UIHouseDecorEditWidgetExt
{
    /// <summary>
    /// Distance in world units by which an object on the floor moves when the player brings it one step to the front or the back.
    /// </summary>
    private const float StepInRoom = 0.12f;

    /// <summary>
    /// The object comes from the widget's own Game, HouseType and InstanceId, so these must be set
    /// before this runs. Without an object, the three info panels, the remove button and the move
    /// buttons are hidden.
    /// </summary>
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget, HouseType houseType,
        long instanceId)
    {
        HouseObject? subject = Subject(widget);
        Pet? pet = (subject as HouseUnit)?.pet;
        widget.decorInfo?.GameObject.SetActive(subject is HouseDecor);
        widget.petInfo?.GameObject.SetActive(pet != null);
        widget.unitInfo?.GameObject.SetActive(subject is HouseUnit && pet == null);
        // The pet manager's entry for the pet's template is preferred, and the unit's own pet is
        // used if there is none. The last branch also runs without an object and then passes a
        // null template ID to the hidden unit panel.
        if (subject is HouseDecor)
            widget.decorInfo?.Initialize(game, gameView, instanceId);
        else if (pet != null)
            widget.petInfo?.Initialize(game, gameView, game.petManager.GetPet(pet.templateId) ?? pet);
        else
            widget.unitInfo?.Initialize(game, gameView, subject?.templateId);
        // No callback here: the toggle only has to show the stored lock, and nothing needs to be
        // written back.
        widget.lockToggle?.Set(subject is { isHeldStill: true }, sendCallback: false);
        widget.removeButton?.GameObject.SetActive(subject is { isCanRemove: true });
        widget.Refresh();
        widget.widget?.Display();
    }

    /// <summary>
    /// Must run after each change of the lock. A locked object loses its move buttons, but its
    /// layer buttons only turn grey, because Shift answers a click on them by pointing to the lock.
    /// </summary>
    public static void Refresh(this UIHouseDecorEditWidget widget)
    {
        HouseObject? subject = Subject(widget);
        bool isHeldStill = subject is { isHeldStill: true };
        widget.moveButtons?.SetActive(subject != null && !isHeldStill);
        widget.buttonLayerFront?.IsGray = isHeldStill;
        widget.buttonLayerBack?.IsGray = isHeldStill;
        // Units and decor that isn't marked as the player's own get an empty text. Game can't be
        // null in the first case, since Subject finds nothing without it.
        widget.ownedCountText?.Text = subject is HouseDecor { isPlayerOwned: true } decor
            ? new StringParamLoc("Common/OwnedCount", widget.Game!.houseManager.GetHouseDecorOwnedCount(decor.templateId))
            : "";
    }

    public static void OnLayerFrontButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget) =>
        Shift(game, gameView, widget, 1);

    public static void OnLayerBackButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget) =>
        Shift(game, gameView, widget, -1);

    public static void OnRemoveButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget)
    {
        // Units and decor have separate events. Whatever isn't a unit, including an object that is
        // no longer found, is requested as decor.
        if (Subject(widget) is HouseUnit)
            gameView.ViewEventHouseUnitInstanceRemoveRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseUnitInstanceRemoveRequestedData(widget.HouseType, widget.InstanceId));
        else
            gameView.ViewEventHouseDecorInstanceRemoveRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseDecorInstanceRemoveRequestedData(widget.HouseType, widget.InstanceId));
    }

    public static void OnFlipButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget)
    {
        if (Subject(widget) is HouseUnit)
            gameView.ViewEventHouseUnitFlipRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseUnitFlipRequestedData(widget.HouseType, widget.InstanceId));
        else
            gameView.ViewEventHouseDecorFlipRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseDecorFlipRequestedData(widget.HouseType, widget.InstanceId));
    }

    /// <summary>Removes everything that the player has placed in the room. The player must confirm first.</summary>
    public static void OnRemoveAllButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget)
    {
        // Read before the question is asked, so that the confirmed request is for this room even
        // if the widget has changed to another one by then.
        HouseType room = widget.HouseType;
        Panel.Ask("House/PutAllAway", "House/PutAllAwayText",
            () => gameView.ViewEventHouseDecorInstanceRemoveAllRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseDecorInstanceRemoveAllRequestedData(room)), isDestructive: true);
    }

    public static void OnDoneButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget) =>
        widget.onDone?.Invoke(widget.InstanceId);

    public static void OnLockToggleChanged(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget, bool isOn)
    {
        // The lock must be stored before Refresh, which reads it from the object again.
        Subject(widget)?.isHeldStill = isOn;
        widget.Refresh();
    }

    /// <summary>
    /// Moves an object one step to the front or the back. On the floor, it moves down or up; for rugs, wall decor and objects on a table,
    /// their order in the house's list changes.
    /// </summary>
    private static void Shift(HouseGame game, HouseGameView gameView, UIHouseDecorEditWidget widget, int step)
    {
        HouseObject? subject = Subject(widget);
        if (subject is { isHeldStill: true })
        {
            // A locked object stays where it is; the moving toggle shows the player what holds it.
            Tween.Punch(widget.lockToggle!.Transform);
            return;
        }
        // Units and decor without layers have no place in a sorted list, so they move on the floor
        // instead. A step of 1 to the front gives y = -0.12, a step of -1 to the back gives y =
        // 0.12.
        if (subject is not HouseDecor decor || !Surfaces.IsLayered(decor))
        {
            widget.onMoveRequested?.Invoke(new Vector2(0, -step * StepInRoom));
            return;
        }
        List<HouseDecor> kind =
            game.houseManager.GetHouse(widget.HouseType)!.GetUsedHouseDecorsByType(
                HouseDecorTemplate.GetById(decor.templateId)!.decorType)!;
        // Skips neighbours that aren't layered or stand on something else, since changing places
        // with them would not be visible. Example: the piece is at 1, the one at 2 stands on
        // another table and the one at 3 on the same; a step of 1 ends at 3.
        int place = kind.IndexOf(decor) + step;
        while (place >= 0 && place < kind.Count && !(Surfaces.IsLayered(kind[place]) && kind[place].standsOn == decor.standsOn))
            place += step;
        // If there is no such neighbour, place has left the list (-1 or Count), and nothing is
        // requested.
        if (place >= 0 && place < kind.Count)
            gameView.ViewEventHouseDecorSortingChangeRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseDecorSortingChangeRequestedData(
                widget.HouseType, widget.InstanceId, TolSortLayerType.Background, place));
    }

    /// <summary>
    /// Looks among the decor first and then among the units. Gives null if the widget has no game,
    /// the house doesn't exist or neither list has the ID.
    /// </summary>
    private static HouseObject? Subject(UIHouseDecorEditWidget widget) =>
        widget.Game?.houseManager.GetHouse(widget.HouseType) is { } house
            ? (HouseObject?)house.GetHouseDecor(widget.InstanceId) ?? house.GetHouseUnit(widget.InstanceId)
            : null;
}
