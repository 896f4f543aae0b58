/*
 * Checks how house templates name the point where furniture stands, which house or catalogue group
 * owns a piece, and how rooms are numbered. Define fills the static tables from JSON and the
 * lookups under test read them, so rows must be defined before a lookup.
 */
using Merrowdale.Tests.Model;
using Tolvane;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.StaticDataTests;

public class HouseTemplateTests : GameFixture
{
    private const string Tiles = "TileBlueFloorHDecorTemplate", Curtain = "CurtainUpWItemHDecorTemplate",
        Chair = "ChairFItemHDecorTemplate", Odd = "OddHDecorTemplate";

    /// <summary>
    /// xUnit builds a new instance for each test case, so this runs before each one. Odd has a row
    /// here but no count in the house below, and "Nothing" has neither: both must give null.
    /// </summary>
    public HouseTemplateTests() => Define<HouseDecorTemplateModel>($$"""
        [{"templateId":"{{Tiles}}","decorType":"Flooring"},{"templateId":"{{Curtain}}","decorType":"WallItem"},{"templateId":"{{Chair}}","decorType":"FloorItem"},{"templateId":"{{Odd}}","decorType":"FloorItem"}]
        """);

    [Theory]
    [InlineData(Tiles, 0, "Placement_Floor")]
    [InlineData(Curtain, 0, "Placement_WItem_CurtainUp")]
    [InlineData(Chair, 0, "Placement_FItem_Chair_01")]
    [InlineData(Chair, 9, "Placement_FItem_Chair_10")]
    [InlineData(Odd, 0, null)]
    [InlineData("Nothing", 0, null)]
    public void Decor_stands_on_a_point_that_its_id_names(string decorId, int index, string? place)
    {
        // The chair is listed twice: the last count decides.
        var house = new HouseTemplate
        {
            decorCount =
        [
            new() { key = Tiles, value = 3 }, new() { key = Curtain, value = 1 }, new() { key = Chair, value = 1 },
            new() { key = Chair, value = 12 }
        ]
        };
        // With a count of 12 the chair's points are numbered index + 1 in two digits: 0 gives 01,
        // 9 gives 10. The curtain's count of 1 gives no number, nor does flooring with 3.
        Assert.Equal(place, house.GetDecorPlacementId(decorId, index));
    }

    [Fact]
    public void Challenge_houses_use_numbered_placement_points_for_furniture()
    {
        var house = new ChallengeHTemplate();
        // The number here is the plain index, from 0, and the floor keeps its one point even for
        // index 4.
        Assert.Equal(("Placement_Decor_0", "Placement_Floor"), (house.GetDecorPlacementId(Chair, 0), house.GetDecorPlacementId(Tiles, 4)));
    }

    [Fact]
    public void The_first_house_that_takes_a_decor_owns_it()
    {
        Define<HouseTemplateModel>(
            $$"""[{"templateId":"Bare"},{"templateId":"A","decorCount":[{"key":"{{Chair}}","value":1}]},{"templateId":"B","decorCount":[{"key":"{{Chair}}","value":1}]}]""");
        Assert.Equal("A", HouseTemplate.GetByHouseDecorId(Chair)!.templateId);
        Assert.Null(HouseTemplate.GetByHouseDecorId(Tiles));
    }

    [Fact]
    public void A_catalogue_house_finds_the_group_of_each_furniture_piece()
    {
        var house = new CatalogBaseHouseTemplate
        {
            groups =
        [
            CatalogGroup.Create("g", CatalogGroupType.General, -1, [Chair]),
            CatalogGroup.Create("f", CatalogGroupType.Festival, -1, [Tiles])
        ]
        };
        Assert.Equal(("g", true, false),
            (house.GetGroupByDecorId(Chair)!.id, house.IsOldFestivalItem(Tiles), house.IsOldFestivalItem(Chair)));
        Assert.Contains("None is not a set kind", Assert.Throws<ArgumentException>(() => house.GetSets(CatalogGroupType.None)).Message);
    }

    [Fact]
    public void Rooms_are_numbered_by_house_and_open_in_order()
    {
        Define<OurHouseDefModel>("""[{"roomDefs":[{"mainChap":0},{"mainChap":1}]},{"roomDefs":[{"mainChap":1}]}]""");
        LoadedData.Get<OurHouseDefModel>().ExporterVerify();
        // A room's number is ten times the house's position plus its own: 10 is the first room of
        // the second house. 5 would be a sixth room in a house of two.
        Assert.Equal([1, null, 10, null], new[] { 1, 5, 10, -10 }.Select(r => OurRoomDef.GetRoomDefByIndex(r)?.index));
        Assert.Equal(10, OurRoomDef.GetMaxOurRoomIndex());

        // Chapters may repeat from room to room but not fall: 1 then 1 passed above, 2 then 1
        // fails.
        Define<OurHouseDefModel>("""[{"roomDefs":[{"mainChap":2}]},{"houseName":"Late","roomDefs":[{"mainChap":1}]}]""");
        Assert.Contains("Late", Assert.Throws<InvalidDataException>(LoadedData.Get<OurHouseDefModel>().ExporterVerify).Message);
    }
}
