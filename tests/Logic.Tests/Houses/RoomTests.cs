/*
 * Checks that a room's pieces, the owned count and the used count stay in step when furniture is
 * put away. xUnit makes a new instance per test, so each test starts from its own begun game.
 * Furnish builds a room as a loaded save would leave it, Stock takes pieces out of it, and the
 * house manager is then asked for the counts.
 */
using System.Numerics;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Houses;

/// <summary>Taking furniture out of the box and putting it back.</summary>
public class RoomTests
{
    private const string Lamp = "FloorLampSunFItemHDecorTemplate";
    private static readonly HouseType room = HouseType.Ours(0);
    private readonly GameModes modes = PlayedGame.Begin();

    private HouseManager Houses => modes.houseGame.houseManager;

    /// <summary>
    /// Two lamps are owned and both stand in the room. Putting one back leaves one used and 2 - 1 =
    /// 1 free.
    /// </summary>
    [Fact]
    public void Furniture_put_away_right_after_loading_no_longer_counts_as_used()
    {
        House house = Furnish(Lamp, Lamp);
        Stock.PutBack(modes.houseGame, room, house.GetFirstHouseDecorsByType(HouseDecorType.FloorItem)!);
        Assert.Equal((1, 1), (Houses.GetHouseDecorUsedCount(Lamp, isEvent: false), Stock.Free(modes.houseGame, Lamp, room)));
    }

    [Fact]
    public void Furniture_missing_from_the_catalogue_does_not_affect_counts_and_can_be_put_away()
    {
        House house = Furnish(Lamp);
        // Added straight to decorsInUse and without an owned count, so this piece exists in the
        // room alone.
        house.decorsInUse[HouseDecorType.FloorItem].Add(
            new HouseDecor { instanceId = 99, templateId = "GoneFItemHDecorTemplate", isPlayerOwned = true, isCanRemove = true });
        Assert.Equal(1, Houses.GetHouseDecorUsedCount(Lamp, isEvent: false));
        Stock.PutAllBack(modes.houseGame, room);
        Assert.Equal(0, house.decorsInUse.Values.Sum(static kind => kind.Count));
    }

    [Fact]
    public void Furniture_that_comes_with_a_room_can_be_put_away_and_used_again()
    {
        // No owned count is raised here, yet the wallpaper must be free once it is put back.
        House house = Wishes.Build(modes.houseGame, room, "OursHouseTemplate");
        Houses.SetHouse(room, house);
        HouseDecor wall = house.GetFirstHouseDecorsByType(HouseDecorType.Wallpaper)!;
        Stock.PutBack(modes.houseGame, room, wall);
        Assert.Equal(1, Stock.Free(modes.houseGame, wall.templateId, room));
    }

    /// <summary>Creates a house as it is right after a save was loaded: the pieces in use haven't been counted yet.</summary>
    private House Furnish(params string[] decor)
    {
        var house = new House(room, "OursHouseTemplate");
        foreach (string id in decor)
        {
            house.AddHouseDecor(new HouseDecor
            {
                instanceId = Houses.instanceId++,
                templateId = id,
                isPlayerOwned = true,
                isCanRemove = true
            });
            Houses.ModifyDecorOwnedCount(id, 1);
        }
        Houses.SetHouse(room, house);
        return house;
    }
}
