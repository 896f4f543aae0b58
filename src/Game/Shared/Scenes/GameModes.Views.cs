/*
 * Links the views to the rest of the modes in both directions. On the way out, the WireView
 * overloads subscribe each view to the events of its own model; the constructor calls them before
 * all other wiring, so that a view plays an event before the rules react to it. On the way in,
 * Answer hands the requests of each view to the controller of the same mode. BindViews then passes
 * on the requests that another mode has to handle. Views are optional throughout, and a missing
 * one is skipped.
 */
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Core;

/// <summary>Connects the events of the models to the views, and the requests of the views to the rules.</summary>
public sealed partial class GameModes
{
    private void WireView(GardenGameView view)
    {
        // A handler that takes the base type EventData fits events of all the types below, because
        // Action is contravariant in its parameter.
        Action<EventData> play = view.OnModelEventGeneric;
        gardenGame.ModelEventUnitEntered.Subscribe(play);
        gardenGame.ModelEventUnitExited.Subscribe(play);
        gardenGame.ModelEventUnitStateChanged.Subscribe(play);
        gardenGame.ModelEventUnitMoveStateChanged.Subscribe(play);
        gardenGame.ModelEventUnitFaceDirection.Subscribe(play);
        gardenGame.ModelEventFloorLvlUp.Subscribe(play);
        gardenGame.ModelEventItemDropped.Subscribe(play);
        gardenGame.ModelEventItemRemoved.Subscribe(play);
        gardenGame.ModelEventItemsPickedUp.Subscribe(play);
        gardenGame.ModelEventQuestCompleted.Subscribe(play);
        gardenGame.ModelEventBlueprintCrafted.Subscribe(play);
        gardenGame.ModelEventLootBoxOpened.Subscribe(play);
        // ShareEvents also forwards purchases made in the yard and the houses to the garden, so
        // this view plays those too.
        gardenGame.ModelEventTolStorePurchased.Subscribe(play);
        // Moves go to a handler of their own, not to the generic one.
        gardenGame.ModelEventUnitMoved.Subscribe(view.OnModelEventUnitMoved);
    }

    private void WireView(YardGameView view)
    {
        Action<EventData> play = view.OnModelEventViewEventHandlerGeneric;
        yardGame.ModelEventUnitEntered.Subscribe(play);
        yardGame.ModelEventUnitMoved.Subscribe(view.OnModelEventUnitMoved);
        yardGame.ModelEventUnitStateChanged.Subscribe(play);
        yardGame.ModelEventUnitFaceDirection.Subscribe(play);
        yardGame.ModelEventUnitExited.Subscribe(play);
    }

    private void WireView(HouseGameView view)
    {
        Action<EventData> play = view.OnModelEventViewEventHandlerGeneric;
        // The house model has two sets of unit events. The move event with the House prefix goes
        // to the generic handler, the one without it to OnModelEventUnitMoved, so the two can't be
        // swapped.
        houseGame.HouseModelEventUnitEntered.Subscribe(play);
        houseGame.HouseModelEventUnitMoved.Subscribe(play);
        houseGame.HouseModelEventUnitExited.Subscribe(play);
        houseGame.ModelEventUnitStateChanged.Subscribe(play);
        houseGame.ModelEventUnitFaceDirection.Subscribe(play);
        houseGame.ModelEventUnitMoved.Subscribe(view.OnModelEventUnitMoved);
        houseGame.ModelEventGuideCompleted.Subscribe(play);
        // The view listens to its own event because BindViews raises this event for requests from
        // the garden. Without this line, such a request wouldn't reach the handler through it.
        view.ViewEventSetDisplayHouseType += view.OnViewEventSetDisplayHouseType;
    }

    /// <summary>Connects the requests of these views to the rules. A simulation calls this with views that are never displayed.</summary>
    public void Answer(GardenGameView? garden, YardGameView? yard, HouseGameView? house)
    {
        // The constructor has already passed its own views here. Passing the same three again
        // would add the forwards of BindViews a second time, and each forwarded request would then
        // arrive twice.
        if (garden != null)
            Requests.Answer(garden, gardenGameAI.OnViewEventAIHandler);
        if (yard != null)
            Requests.Answer(yard, yardGameAI.OnViewEventAIHandler);
        if (house != null)
            Requests.Answer(house, houseGameAI.OnViewEventAIHandler);
        // A forward needs both its source and its target, so requests between modes are connected
        // only when all three views exist.
        if (garden != null && yard != null && house != null)
            BindViews(garden, yard, house);
    }

    /// <summary>
    /// Some requests are made in one mode, but handled in another. Forwards them to the view of the other mode, where the handlers are
    /// subscribed.
    /// </summary>
    private void BindViews(GardenGameView garden, YardGameView yard, HouseGameView house)
    {
        // A single delegate that returns a result, so it is assigned, while the requests below are
        // added to the existing subscribers.
        garden.GetHouseView = house.HandleGetHouseView;
        // The lambda looks up the subscribers of the house view at each request, so handlers added
        // later are called as well. If there are none, the request is dropped.
        garden.ViewEventSetDisplayHouseType += data => house.ViewEventSetDisplayHouseType?.Invoke(data);
        // The level-up is requested in three modes but handled through the yard view. The yard's
        // ConsumeCostAndLvlUp, set in BindModes, leads back to the garden's controller.
        garden.ViewEventHeartLvlUpRequested += data => yard.ViewEventHeartLvlUpRequested?.Invoke(data);
        house.ViewEventHeartLvlUpRequested += data => yard.ViewEventHeartLvlUpRequested?.Invoke(data);
        garden.ViewEventFestivalEventViewOpen += data => house.ViewEventFestivalEventViewOpen?.Invoke(data);
        garden.ViewEventFestivalAFKRewardClaimRequested += data => house.ViewEventFestivalAFKRewardClaimRequested?.Invoke(data);
        garden.ViewEventFestivalBearDropRequested += data => house.ViewEventFestivalBearDropRequested?.Invoke(data);
        garden.ViewEventMergeEventViewOpen += data => house.ViewEventMergeEventViewOpen?.Invoke(data);
        garden.ViewEventDecorShopOverlayOpen += data => house.ViewEventDecorShopOverlayOpen?.Invoke(data);
        // The only request that goes from the houses to the garden. A request must not be
        // forwarded in both directions, or the two views would call each other endlessly.
        house.ViewEventGuaranteedKeysClaimClicked += data => garden.ViewEventGuaranteedKeysClaimClicked?.Invoke(data);
    }
}
