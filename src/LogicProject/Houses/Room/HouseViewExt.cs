/*
 * Keeps the view of one house in line with the house model and tracks the object that the player
 * is editing. HouseObjects holds decor and units in one dictionary: units are stored under a key
 * from Furniture.KeyOf, while decor is looked up by its plain instance id. Handlers of model
 * events ignore other houses; those for moving, sorting and flipping decor only call Follow, which
 * hands the current house to Furniture instead of applying the event's data. An edit runs from
 * OnHouseDecorEditStart to OnHouseDecorEditEnd, with EditingObj and IsEditingObjMoved as its
 * state.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of a house: its decor and units, and the object that is being moved.</summary>
public static class HouseViewExt
{
    /// <summary>Scale of bears in houses. In the garden they are smaller.</summary>
    internal const float BearScale = 1.2f;

    private static readonly Color seeThrough = new(1, 1, 1, 0.66f);

    public static void OnInitialize(HouseGame game, HouseGameView gameView, HouseView view)
    {
        if (game.houseManager.GetHouse(view.HouseType) is { } house)
            Furniture.Fill(game, gameView, view, house);
    }

    /// <summary>
    /// Multiplies the scale that the unit already has, so call it once for a view that is still at
    /// its base scale: 1 becomes 1.2, and a second call would make it 1.44. The view's Game must be
    /// set.
    /// </summary>
    public static void AddUnitView(this HouseView view, UnitView unit)
    {
        unit.Transform.LocalScale *= BearScale;
        view.HouseObjects[Furniture.KeyOf(unit.InstanceId)] = unit;
        ObjectDrag.Join(view, unit);
        Follow(view.Game!, view);
    }

    internal static void RemoveUnitView(this HouseView view, long unitInstanceId)
    {
        // Taking out the entry and detaching the transform go together; an id without a view
        // changes nothing.
        if (view.HouseObjects.Remove(Furniture.KeyOf(unitInstanceId), out IHouseObjectView? unit))
            Furniture.TakeOff(view, ((Component)unit).Transform);
    }

    internal static void Follow(HouseGame game, HouseView view)
    {
        if (game.houseManager.GetHouse(view.HouseType) is { } house)
            Furniture.Follow(view, house);
    }

    /// <summary>Lets a unit say a line when it is tapped.</summary>
    public static void OnViewEventUnitClicked(this HouseView view, ViewEventUnitClickedData data)
    {
        HouseGameView gameView = view.GameView!;
        if (gameView.GetSubView<UnitsSubView>()?.GetUnitView(data.unitInstanceId) is { } unit)
            BearTalk.Answer(gameView, unit);
    }

    /// <summary>
    /// Null means either that nothing has this id or that the object is a unit.
    /// </summary>
    public static HouseDecorContainer? GetDecorSprite(this HouseView view, long instanceId) =>
        view.HouseObjects.GetValueOrDefault(instanceId) as HouseDecorContainer;

    internal static HouseDecorContainer? GetFirstDecorSpriteByType(this HouseView view, HouseDecorType decorType) =>
        view.HouseObjects.Values.OfType<HouseDecorContainer>()
            .FirstOrDefault(piece => HouseDecorTemplate.GetById(piece.DecorId)?.decorType == decorType);

    /// <summary>Resets the object's scale, and lets it face right.</summary>
    internal static void ResetFlipAndScale(this IHouseObjectView thing)
    {
        ((Component)thing).Transform.LocalScale = System.Numerics.Vector3.One;
        // SetFlip works on the sign of the scale, so it comes after the reset; it also clears the
        // piece's flipped state.
        if (thing is HouseDecorContainer piece)
            piece.SetFlip(false);
        else
            (thing as UnitView)?.SetOrientation(true);
    }

    public static void OnHouseDecorEditStart(this HouseView view, UIHouseView uiView, long instanceId)
    {
        // The id is either a key of HouseObjects, as for decor, or the id of a HouseUnit, which is
        // what ObjectDrag passes for units and which needs a search. If neither matches,
        // EditingObj becomes null and nothing is animated.
        view.EditingObj = view.HouseObjects.GetValueOrDefault(instanceId)
            ?? view.HouseObjects.Values.FirstOrDefault(o => o is UnitView { HouseUnit: { } placed } && placed.instanceId == instanceId);
        // Animate the figure, not the unit view around it: the object pool may reuse the view for another unit before the animation ends.
        if ((view.EditingObj is UnitView unit ? unit.UnitSprite : view.EditingObj as Component) is { } taken)
            Tween.Punch(taken.Transform, 0.06f, 0.25f);
    }

    public static void OnHouseDecorEditEnd(this HouseView view)
    {
        // PutDown needs EditingObj and IsEditingObjMoved to send the move request of an
        // interrupted drag, so the two are cleared only afterwards.
        ObjectDrag.PutDown(view);
        (view.EditingObj, view.IsEditingObjMoved) = (null, false);
    }

    public static void OnModelEventHouseDecorInstanceMoved(HouseGame game, HouseGameView gameView, HouseView view,
        ModelEventHouseDecorInstanceMovedData data)
    {
        if (data.houseType == view.HouseType)
            Follow(game, view);
    }

    public static void OnModelEventHouseDecorInstanceRemoved(HouseGame game, HouseGameView gameView, HouseView view,
        ModelEventHouseDecorInstanceRemovedData data)
    {
        if (data.houseType == view.HouseType)
            Furniture.Remove(view, game.houseManager.GetHouse(view.HouseType), data.instanceId);
    }

    public static void OnModelEventHouseDecorSortingChanged(HouseGame game, HouseGameView gameView, HouseView view,
        ModelEventHouseDecorSortingChangedData data)
    {
        if (data.houseType == view.HouseType)
            Follow(game, view);
    }

    /// <summary>Shows a piece half transparent at its place in the room, before the player buys it.</summary>
    public static void OnModelEventHouseDecorPreviewCreated(HouseGame game, HouseGameView gameView, HouseView view,
        ModelEventHouseDecorPreviewCreatedData data)
    {
        if (data.houseType != view.HouseType || game.houseManager.GetHouse(view.HouseType) is not { decorPreview: { } preview } house)
            return;
        // In the decor shop the preview keeps its colour and ShowSample gets its template; in
        // other houses the sprite, if there is one, is tinted to 66 percent opacity.
        HouseDecorContainer? shown = Furniture.AddPreview(game, gameView, view, house, preview);
        if (view.HouseType == HouseType.DecorShop)
            Furniture.ShowSample(view, HouseDecorTemplate.GetById(preview.templateId));
        else
            shown?.spriteRndr?.Color = seeThrough;
    }

    public static void OnModelEventHouseDecorPreviewRemoved(HouseGame game, HouseGameView gameView, HouseView view,
        ModelEventHouseDecorPreviewRemovedData data)
    {
        if (data.houseType != view.HouseType)
            return;
        Furniture.RemovePreview(view, game.houseManager.GetHouse(view.HouseType));
        Furniture.ShowSample(view, null);
    }

    public static void OnModelEventHouseDecorFlipped(HouseGame game, HouseGameView gameView, HouseView view,
        ModelEventHouseDecorFlippedData data)
    {
        if (data.houseType == view.HouseType)
            Follow(game, view);
    }

    /// <summary>
    /// The event carries the id of the HouseUnit, so the view is found through the template id that
    /// both share; the first view with that template is turned.
    /// </summary>
    public static void OnModelEventHouseUnitFlipped(HouseGame game, HouseGameView gameView, HouseView view,
        ModelEventHouseUnitFlippedData data)
    {
        if (data.houseType == view.HouseType && game.houseManager.GetHouse(data.houseType)?.GetHouseUnit(data.instanceId) is { } placed)
            view.HouseObjects.Values.OfType<UnitView>()
                .FirstOrDefault(u => u.TemplateId == placed.templateId)?.SetOrientation(placed.isFaceRight);
    }
}
