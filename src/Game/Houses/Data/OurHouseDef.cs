namespace Tolvane.Merrowdale.Template;

/// <summary>One of the player's own houses. Its rooms are listed in the order in which they open.</summary>
public class OurHouseDef
{
    /// <summary>
    /// A room's index is ten times the house's index plus its place in the house: 23 is the fourth room of the third house.
    /// </summary>
    internal const int RoomsPerHouse = 10;

    public string houseName = "";
    public OurRoomDef[] roomDefs = [];

    public static IReadOnlyList<OurHouseDef> GetAll() => LoadedData.Get<OurHouseDefModel>().All;

    public static OurHouseDef? GetHouseDefByIndex(int index) =>
        ArrayUtil.IsValidIndex(index / RoomsPerHouse, GetAll().Count) ? GetAll()[index / RoomsPerHouse] : null;
}

public class OurRoomDef
{
    public string roomName = "";

    /// <summary>Index of the story chapter in which the room opens, counted from 0.</summary>
    public int mainChap;

    public int index;

    public static OurRoomDef? GetRoomDefByIndex(int index) =>
        Array.Find(OurHouseDef.GetHouseDefByIndex(index)?.roomDefs ?? [], r => r.index == index);

    public static int GetMaxOurRoomIndex() => OurHouseDef.GetAll()[^1].roomDefs[^1].index;
}

public class OurHouseDefModel : ListDataModel<OurHouseDef>
{
    public override void Load_Setup()
    {
        base.Load_Setup();
        for (int house = 0; house < All.Count; house++)
            for (int i = 0; i < All[house].roomDefs.Length; i++)
                All[house].roomDefs[i].index = OurHouseDef.RoomsPerHouse * house + i;
    }

    /// <summary>Checks that the rooms are in the order in which they open, across all houses.</summary>
    public override void ExporterVerify()
    {
        int chapter = -1;
        for (int house = 0; house < All.Count; house++)
        {
            OurRoomDef[] rooms = All[house].roomDefs;
            if (rooms.Length > OurHouseDef.RoomsPerHouse)
                throw new InvalidDataException(
                    $"[OurHouseDefModel].ExportVerify For OurHouse: {All[house].houseName} more than {OurHouseDef.RoomsPerHouse} rooms");
            for (int i = 0; i < rooms.Length; i++)
            {
                if (rooms[i].mainChap < chapter)
                    throw new InvalidDataException(
                        $"[OurHouseDefModel].ExportVerify For OurHouse: {All[house].houseName} roomIndex: {i} unlock at is smaller than previous: {rooms[i].mainChap}");
                chapter = rooms[i].mainChap;
            }
        }
    }
}
