/*
 * Checks how the house manager keeps houses by category and slot, and how it counts the furniture
 * and pets placed in them. The constructor defines the few templates that the tests refer to, and
 * Furnish builds a house and puts it in a slot. Counts are checked after a save and reload, where
 * they must agree with what stands in the houses.
 */
using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Model;

public class HouseTests : GameFixture
{
    public HouseTests()
    {
        Define<HouseDecorTemplateModel>(
            """[{"templateId":"Chair","decorType":"FloorItem"},{"templateId":"Clock","decorType":"WallItem"}]""");
        // "$type" picks the concrete class of a row, so that Cat is a pet and Maple is not,
        // although both are in one table.
        Define<UnitTemplateModel>(
            """[{"$type":"Tolvane.Merrowdale.Template.PetUnitTemplate","templateId":"Cat"},{"$type":"Tolvane.Merrowdale.Template.CommonStaffUnitTemplate","templateId":"Maple"}]""");
    }

    [Fact]
    public void Houses_of_an_old_save_move_to_their_category_in_their_old_order()
    {
        // The house type comes in three stored forms: an object with a named category, a bare
        // name, and an object with a number and no index. The old index 2 of B is not kept as its
        // slot: B comes first because it is listed first. F is second in the file but follows A in
        // the list of all houses, which goes by category.
        var manager = SerializerUtil.Deserialize<HouseManager>("""
            {"houses":[{"houseType":{"category":"Ours","index":2},"houseTemplateId":"B"},{"houseType":"Festival","houseTemplateId":"F"},
             {"houseType":{"category":1},"houseTemplateId":"A"}]}
            """)!;
        Assert.Equal(["B", "A"], manager.GetHousesByCategory(HouseCategory.Ours).Select(h => h!.houseTemplateId));
        Assert.Equal("F", manager.GetHouse(HouseType.Festival)!.houseTemplateId);
        Assert.Null(manager.GetHouse(HouseType.Ours(3)));
        Assert.Equal(["B", "A", "F"], manager.GetAllHouses().Select(h => h.houseTemplateId));
    }

    [Fact]
    public void After_a_reload_the_used_count_matches_the_furniture_placed_in_houses()
    {
        var manager = new HouseManager();
        // Of the three chairs here only the two owned ones count as used. The chair in the event
        // house goes to a separate count, so neither total includes the other.
        House ours = Furnish(manager, HouseType.Ours(1), ("Chair", true), ("Chair", true), ("Chair", false), ("Clock", true));
        Furnish(manager, HouseType.Event, ("Chair", true));
        ours.AddHouseUnit(new HouseUnit { instanceId = 9, templateId = "Cat", isPlayerOwned = true });
        manager.ModifyDecorOwnedCount("Chair", 4);

        manager = Reload(manager);
        Assert.Equal((2, 1, 1),
            (manager.GetHouseDecorUsedCount("Chair", isEvent: false), manager.GetHouseDecorUsedCount("Chair", isEvent: true),
                manager.GetHouseDecorUsedCount("Clock", false)));
        Assert.Equal(4, manager.GetHouseDecorOwnedCount("Chair"));
        // Taking 5 from a count of 2 stops at 0 instead of going negative.
        manager.ModifyDecorUsedCount("Chair", -5, isEvent: false);
        Assert.Equal(0, manager.GetHouseDecorUsedCount("Chair", isEvent: false));
    }

    [Theory]
    [InlineData(HouseCategory.Request)]
    [InlineData(HouseCategory.Festival)]
    public void A_pet_in_one_of_the_players_houses_counts_as_used_in_all(HouseCategory asking)
    {
        var manager = new HouseManager();
        Furnish(manager, HouseType.Ours(0)).AddHouseUnit(new HouseUnit { instanceId = 1, templateId = "Cat", isPlayerOwned = true });
        // The Cat stands in an Ours house, yet is also in use for the asking category. Event
        // houses count on their own and get 0.
        Assert.Equal(1, manager.GetPetUsedCount("Cat", asking));
        Assert.Equal(0, manager.GetPetUsedCount("Cat", HouseCategory.Event));
        Assert.Equal(0, manager.GetPetUsedCount("Maple", asking));
    }

    [Fact]
    public void Decor_is_found_by_its_id_and_placed_once()
    {
        var manager = new HouseManager();
        House house = Furnish(manager, HouseType.DecorShop, ("Clock", true));
        long id = house.GetFirstHouseDecorsByType(HouseDecorType.WallItem)!.instanceId;
        // A save may hold null for a kind of furniture that the house has none of.
        (house.decorsInUse[HouseDecorType.Accessories], manager.houseV2![HouseCategory.Festival]) = (null!, null!);
        // The same instance id is added a second time, so the count must stay 1. The null entries
        // set above must not break this or the search through all categories below.
        house.AddHouseDecor(new HouseDecor { instanceId = id, templateId = "Clock" });
        Assert.Equal(1, house.CountHouseDecor("Clock"));
        Assert.Equal($"HouseDecor-{id}", manager.FindHouseDecor(id, out House? found)!.GetInstanceId());
        Assert.Same(house, found);
        house.RemoveHouseDecor(id);
        Assert.Null(manager.FindHouseDecor(id, out found));
        Assert.Null(found);
    }

    private static House Furnish(HouseManager manager, HouseType slot, params (string Id, bool IsOwned)[] decors)
    {
        var house = new House(slot, "House-" + slot);
        // Ids come from the manager's own counter, so furniture in different houses of one manager
        // never shares an id. The house gets its slot only once it is furnished.
        foreach ((string id, bool isOwned) in decors)
            house.AddHouseDecor(new HouseDecor { instanceId = manager.instanceId++, templateId = id, isPlayerOwned = isOwned });
        manager.SetHouse(slot, house);
        return house;
    }
}
