namespace Tolvane.Merrowdale.Houses;

/// <summary>The decor and pets that the player owns: counts how many are not in use, and takes them back from rooms.</summary>
internal static class Stock
{
    /// <summary>All decor, except for what only festivals and the cooking school sell.</summary>
    internal static IEnumerable<HouseDecorTemplate> SoldAllYear =>
        LoadedData.Get<HouseDecorTemplateModel>().All.Where(static d => d.cost?.specType is not SpecType.MergeCoinMagicSchool
            && !SpecTypeExt.IsFestivalResource(d.cost?.specType ?? SpecType.None));

    internal static int Free(HouseGame game, string decorId, HouseType houseType) =>
        game.houseManager.GetHouseDecorOwnedCount(decorId)
            - game.houseManager.GetHouseDecorUsedCount(decorId, houseType.category == HouseCategory.Event);

    internal static void PutBack(HouseGame game, HouseType houseType, HouseDecor decor)
    {
        if (!decor.isCanRemove)
            return;
        if (HouseDecorTemplate.GetById(decor.templateId) != null)
        {
            // Change the number of placed pieces before this one is removed: the first time, that number is computed from what stands in
            // the rooms, so the piece must still be there.
            if (decor.isPlayerOwned)
                game.ModifyHouseDecorUsedCount(decor.templateId, -1, houseType);
            else if (houseType.category == HouseCategory.Ours)
                Keep(game, decor.templateId);
        }
        game.RemoveHouseDecorInstanceOnly(decor.instanceId);
    }

    /// <summary>
    /// Adds a piece that came with a room, and was never bought, to what the player owns. Called when the piece is taken out of the room.
    /// </summary>
    private static void Keep(HouseGame game, string decorId)
    {
        game.ModifyHouseDecorOwnedCount(decorId, 1);
        game.SetHouseDecorSeen(decorId, isSeen: true);
    }

    internal static void PutBack(HouseGame game, HouseType houseType, HouseUnit pet)
    {
        if (game.houseManager.GetHouse(houseType) is not { } house || !pet.isCanRemove)
            return;
        game.ModifyHousePetUsedCount(pet.templateId, -1, houseType);
        house.RemoveHouseUnit(pet.instanceId);
        if (game.GetUnit(house.unitsManager.GetByTemplateId(pet.templateId)) is { } unit)
            game.UnitExitRoom(unit, houseType, pet.instanceId);
        game.ModelEventHousePetInstanceRemoved.Invoke(
            EventDataPool.instance.GetModelEventHousePetInstanceRemovedData(houseType, pet.instanceId, pet.templateId, pet.isPlayerOwned,
                pet.isCanRemove));
    }

    /// <summary>
    /// Takes everything out of a room and back into the stock, except for floor and wallpaper, which a room always needs.
    /// </summary>
    internal static void PutAllBack(HouseGame game, HouseType houseType)
    {
        if (game.houseManager.GetHouse(houseType) is not { } house)
            return;
        foreach (HouseDecor decor in house.decorsInUse.Where(static kind =>
            kind.Key is not (HouseDecorType.Flooring or HouseDecorType.Wallpaper)).SelectMany(static kind => kind.Value ?? []).ToArray())
            PutBack(game, houseType, decor);
        foreach (HouseUnit pet in house.houseUnits.ToArray())
            PutBack(game, houseType, pet);
    }
}
