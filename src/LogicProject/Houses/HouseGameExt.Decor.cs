/*
 * Changes the decor and pets stored in houses and tells listeners what changed. Most methods look
 * up the house or piece, change the model and then invoke an event with the old and new values.
 * Surfaces works out where things end up and which others move along, and TellMoved reports each
 * of those moves. Counts and instances are changed by separate methods, so callers must pair them.
 * Methods that can't find their house or piece return without an event.
 */
using System.Numerics;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.Model;

/// <summary>Adds, moves and removes decor. Pieces that stand in the player's own rooms are no longer in stock.</summary>
public static partial class HouseGameExt
{
    public static void ModifyHouseDecorOwnedCount(HouseGame game, string decorId, int delta)
    {
        int old = game.houseManager.GetHouseDecorOwnedCount(decorId);
        game.houseManager.ModifyDecorOwnedCount(decorId, delta);
        // Only the step from none to some marks the piece as new: 0 plus 2 does, 3 plus 1 doesn't.
        if (old == 0 && delta > 0)
        {
            game.houseManager.SetHouseDecorSeen(decorId, isSeen: false);
            // Makes the shop choose its offers again: its furniture box may hold nothing new any more.
            game.storeManager.tolStoreData?.createdAt = 0;
        }
        game.ModelEventHouseDecorOwnedCountChanged.Invoke(
            EventDataPool.instance.GetModelEventHouseDecorOwnedCountChangedData(decorId, old,
                game.houseManager.GetHouseDecorOwnedCount(decorId)));
    }

    public static void ModifyHouseDecorUsedCount(this HouseGame game, string decorId, int delta, HouseType houseType)
    {
        // Event houses have a used count of their own, so a piece placed there doesn't change the
        // count for the other categories.
        bool isEvent = houseType.category == HouseCategory.Event;
        int old = game.houseManager.GetHouseDecorUsedCount(decorId, isEvent);
        game.houseManager.ModifyDecorUsedCount(decorId, delta, isEvent);
        game.ModelEventHouseDecorUsedCountChanged.Invoke(
            EventDataPool.instance.GetModelEventHouseDecorUsedCountChanged(houseType, decorId, old,
                game.houseManager.GetHouseDecorUsedCount(decorId, isEvent)));
    }

    /// <summary>
    /// Returns the new instance id, or -1 if the house or the template is unknown. Doesn't change
    /// the owned or used counts.
    /// </summary>
    public static long CreateHouseDecorInstanceOnly(this HouseGame game, HouseType houseType, string decorId, bool isPlayerOwned,
        bool isCanRemove, Vector2 pos, Vector2 scale, bool isPlayVfx)
    {
        if (game.houseManager.GetHouse(houseType) is not { } house || HouseDecorTemplate.GetById(decorId) == null)
            return -1;
        var decor = new HouseDecor
        {
            instanceId = game.houseManager.instanceId++,
            templateId = decorId,
            isPlayerOwned = isPlayerOwned,
            isCanRemove = isCanRemove,
            scale = scale,
        };
        // The new decor has no position until this call sets it, so it must run before the event
        // reads decor.pos.
        Surfaces.Bring(house, decor, pos);
        house.AddHouseDecor(decor);
        game.ModelEventHouseDecorInstanceCreated.Invoke(
            EventDataPool.instance.GetModelEventHouseDecorInstanceCreatedData(houseType, decor.instanceId, decorId, decor.pos, scale,
                isPlayerOwned, isCanRemove, isPlayVfx));
        // Adding a piece can shift others. They are reported after the creation event, so
        // listeners already know the new piece.
        foreach ((HouseObject thing, Vector2 old) in Surfaces.BringForward(house, decor))
            TellMoved(game, house, thing, old);
        return decor.instanceId;
    }

    public static void RemoveHouseDecorInstanceOnly(this HouseGame game, long instanceId)
    {
        if (game.houseManager.FindHouseDecor(instanceId, out House? house) is not { } decor)
            return;
        // Collected as a copy while the piece is still in the house, because the link to what
        // stands on it is needed after it has gone.
        HouseObject[] left = [.. Surfaces.On(house!, decor)];
        house!.RemoveHouseDecor(instanceId);
        game.ModelEventHouseDecorInstanceRemoved.Invoke(
            EventDataPool.instance.GetModelEventHouseDecorInstanceRemovedData(house.houseType, instanceId, decor.templateId,
                decor.isPlayerOwned, decor.isCanRemove));
        foreach (HouseObject thing in left)
        {
            // Kept before PutDown changes the position, since the event needs both. Things that
            // stood on the removed piece are set down again from where they were.
            Vector2 old = thing.pos;
            Surfaces.PutDown(house, thing, old);
            TellMoved(game, house, thing, old);
        }
    }

    public static void MoveHouseDecorInstance(this HouseGame game, long instanceId, Vector2 newPos)
    {
        if (game.houseManager.FindHouseDecor(instanceId, out House? house) is not { } decor)
            return;
        // Moving a piece may take others with it, so each pair holds a thing and the place it came
        // from.
        foreach ((HouseObject thing, Vector2 old) in Surfaces.Move(house!, decor, newPos))
            TellMoved(game, house!, thing, old);
    }

    /// <summary>Moves a bear or a pet within its room; the save keeps the new place.</summary>
    public static void MoveHouseUnit(this HouseGame game, Unit unit, HouseType houseType, Vector2 newPos, bool isFaceRight)
    {
        // Finds the saved entry by template, not by instance. A unit without such an entry isn't
        // moved.
        if (game.houseManager.GetHouse(houseType) is not { } house || house.GetHouseUnitByTemplateId(unit.templateId) is not { } placed)
            return;
        Vector2 old = placed.pos;
        Surfaces.PutDown(house, placed, newPos);
        placed.isFaceRight = isFaceRight;
        TellMoved(game, house, placed, old);
    }

    private static void TellMoved(HouseGame game, House house, HouseObject thing, Vector2 old)
    {
        // Decor is reported by an event. A bear or pet is moved through its live unit, and if that
        // isn't in the house, only the saved position changes.
        if (thing is not HouseUnit placed)
            game.ModelEventHouseDecorInstanceMoved.Invoke(
                EventDataPool.instance.GetModelEventHouseDecorInstanceMovedData(house.houseType, thing.instanceId, old, thing.pos));
        else if (house.unitsManager.Get(house.unitsManager.GetByTemplateId(placed.templateId)) is { } unit)
        {
            // Stops the current walk first, or the unit would go on along a path planned from its
            // old place.
            AIDispatchCoreHouse.StandStill(unit);
            game.UnitMove(unit, house.houseType, placed.pos, placed.isFaceRight);
        }
    }

    /// <summary>
    /// Moves a piece within the drawing order of its kind. <paramref name="sortOrder"/> is its new index; pieces with a higher index cover
    /// it.
    /// </summary>
    public static void ModifyHouseDecorSorting(this HouseGame game, HouseType houseType, long instanceId, TolSortLayerType sortLayer,
        int sortOrder)
    {
        if (game.houseManager.GetHouse(houseType) is not { } house || house.GetHouseDecor(instanceId) is not { } decor)
            return;
        // Searches the lists by content, some of which may be null, so the caller needn't know the
        // kind.
        List<HouseDecor> kind = house.decorsInUse.Values.First(list => list?.Contains(decor) == true);
        kind.Remove(decor);
        // The limit is the count after removal. In a list of 4, 3 are left, so an order of 9
        // becomes 3, the top, and -1 becomes 0, the bottom.
        kind.Insert(Math.Clamp(sortOrder, 0, kind.Count), decor);
        game.ModelEventHouseDecorSortingChanged.Invoke(
            EventDataPool.instance.GetModelEventHouseDecorSortingChangedData(houseType, instanceId, sortLayer, sortOrder));
    }

    public static void CreateHouseDecorPreview(this HouseGame game, HouseType houseType, string decorId, Vector2 pos, Vector2 scale)
    {
        if (game.houseManager.GetHouse(houseType) is not { } house)
            return;
        // A house holds one preview, so the old one is removed, with its own event, before the new
        // one is set.
        game.RemoveHouseDecorPreview(houseType);
        // A preview takes no id from the counter and keeps the given position, without a call to
        // Surfaces.
        house.SetHouseDecorPreview(new HouseDecor { templateId = decorId, pos = pos, scale = scale });
        game.ModelEventHouseDecorPreviewCreated.Invoke(
            EventDataPool.instance.GetModelEventHouseDecorPreviewCreatedData(houseType, decorId, pos, scale));
    }

    public static void RemoveHouseDecorPreview(this HouseGame game, HouseType houseType)
    {
        // Matches only if there is a house with a preview. The preview is kept in a variable
        // because the event needs its template after it has been cleared.
        if (game.houseManager.GetHouse(houseType) is not { decorPreview: { } preview } house)
            return;
        house.SetHouseDecorPreview(null);
        game.ModelEventHouseDecorPreviewRemoved.Invoke(
            EventDataPool.instance.GetModelEventHouseDecorPreviewRemovedData(houseType, preview.templateId));
    }

    public static void ModifyHousePetUsedCount(this HouseGame game, string petId, int delta, HouseType houseType)
    {
        // Pets are counted per house category, not per room. PlacePetFromInventory relies on this
        // to refuse a pet that is already in use.
        int old = game.houseManager.GetPetUsedCount(petId, houseType.category);
        game.houseManager.ModifyPetUsedCount(petId, delta, houseType.category);
        game.ModelEventHousePetUsedCountChanged.Invoke(
            EventDataPool.instance.ModelEventHousePetUsedCountChanged(houseType, petId, old,
                game.houseManager.GetPetUsedCount(petId, houseType.category)));
    }
}
