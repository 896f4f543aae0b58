/*
 * Builds the greenhouse's row of beds and turns taps on them into requests. OnInitialize creates a
 * bed for each crop definition and gives its sign functions that look up the current offer through
 * Next and act through Ask. A tap on the bed itself goes through Tap, which opens the crop's panel
 * once the crop is planted. Nothing is bought here: Ask only raises view events.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The view of the greenhouse: five beds in a row, each with a sign.</summary>
public static class OneRoomSubViewExt
{
    /// <summary>
    /// Height of the beds above the floor: 108 pixels, converted to the room's units.
    /// </summary>
    private const float BedLine = (560 - 452) / GardenPlaces.PixelsPerUnit;

    private static readonly TolAssetPrefab plant = new("greenhouse/plant");

    public static void OnInitialize(CoreGame game, CoreGameView gameView, OneRoomSubView subView)
    {
        subView.room!.Initialize(game, gameView, game.room.templateId);
        CropFloorDef[] crops = CropBeds.Defs(game);
        // Stops at the first bed that can't be instantiated. GardenPlaces.Planters needs an entry
        // for every crop definition.
        for (int i = 0; i < crops.Length && subView.bedPrefab.Instantiate<CropSlotView>(subView.room.Transform) is { } bed; i++)
        {
            // Declared inside the loop so that each bed's handlers capture their own crop.
            string cropId = crops[i].defId;
            var place = new System.Numerics.Vector3(GardenPlaces.X(GardenPlaces.Planters[i]), GardenPlaces.FloorHeight + BedLine, 0);
            bed.Initialize(game, gameView, subView.room, cropId, 0,
                new PlacementSettings(isFaceRight: true, place, System.Numerics.Vector3.One, sortingOrder: 10));
            bed.SetSprite(plant);
            bed.ViewEventCropClicked = _ => Tap(game, gameView, cropId);
            // The harvest animation works only with this kind of controller.
            bed.CreateOrGetCropSlotViewCtrl<CropSlotViewCtrlHarvesting>(game, gameView);
            bed.GetComponentInChildren<RoomSign>()!.Initialize(game, () => Next(game, cropId), () => Ask(game, gameView, cropId),
                () => game.IsCropUnlocked(cropId));
            subView.Beds.Add(bed);
        }
    }

    /// <summary>
    /// Text and price for a bed's sign, or null if there is nothing to buy: the crop can't be
    /// unlocked yet, or its next level costs max_value. The text shows the present level counted
    /// from 1, so a stored 4 reads as 5.
    /// </summary>
    private static (string, LootChest)? Next(CoreGame game, string cropId)
    {
        if (CropBeds.Of(game).GetCropSetById(cropId) is not { } crop)
            return game.IsCanUnlockCropNoCostCheck(cropId) ? (ScriptLocalization.Greenhouse.Plant, game.GetCropUnlockCost(cropId)) : null;
        LootChest price = game.GetCropLvlUpCost(cropId);
        return price.dropCount < IdleNum.max_value ? (new StringParamLoc("Common/LevelNum", crop.lvl + 1), price) : null;
    }

    /// <summary>Opens the panel of a crop. If the bed is still empty, plants the crop instead.</summary>
    private static void Tap(CoreGame game, CoreGameView gameView, string cropId)
    {
        if (game.IsCropUnlocked(cropId))
            CropLevelUpViewExt.Open(game, gameView, cropId);
        else
            Ask(game, gameView, cropId);
    }

    /// <summary>
    /// Requests a level-up for a planted crop and planting for any other. The cost isn't checked
    /// here.
    /// </summary>
    private static void Ask(CoreGame game, CoreGameView gameView, string cropId)
    {
        if (game.IsCropUnlocked(cropId))
            gameView.ViewEventCropLevelUpRequested?.Invoke(EventDataPool.instance.GetViewEventCropLevelUpRequestedData(cropId));
        else
            gameView.ViewEventCropUnlockRequested?.Invoke(EventDataPool.instance.GetViewEventCropUnlockRequestedData(cropId));
    }
}
