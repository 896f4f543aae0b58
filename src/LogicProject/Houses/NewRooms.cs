using System.Collections;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Houses;

/// <summary>
/// Rooms of one's own open with the chapters of the garden. The player hears of it once, and finds them marked until they were visited.
/// </summary>
internal static class NewRooms
{
    /// <summary>
    /// A room is built when the player hears of it, and seen when it was looked at. The first rooms have always been there.
    /// </summary>
    internal static IEnumerable<HouseType> Unvisited(HouseGame game) =>
        Opened(game).Where(room => game.houseManager.GetHouse(room) is not { isSeen: true });

    /// <summary>Whether something at home has never been seen: the houses themselves, or a room. Buttons ask all the time.</summary>
    internal static bool IsAny(BaseGame game)
    {
        if (game.houseManager.completedHouseCount.Count == 0 && game.houseManager.GetHouse(HouseType.Request) == null)
            return true;
        int chapter = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0);
        IReadOnlyList<OurHouseDef> houses = OurHouseDef.GetAll();
        for (int i = 0; i < houses.Count; i++)
            foreach (OurRoomDef room in houses[i].roomDefs)
                if (room.mainChap > 0 && room.mainChap <= chapter
                    && game.houseManager.GetHouse(HouseType.Ours(room.index)) is not { isSeen: true })
                    return true;
        return false;
    }

    internal static void Tell(HouseGame game, HouseGameView view)
    {
        // Whoever is being shown around hears of it afterwards.
        if (game.IsHaveGuideLock?.Invoke() == true)
            return;
        HouseType[] fresh = [.. Opened(game).Where(room => game.houseManager.GetHouse(room) == null)];
        if (fresh.Length == 0 || Panel.Open<UIHouseUnlockedCeremony>("houses/unlocked",
            ceremony => ceremony.Initialize(game, view, fresh)) is not { } ceremony)
            return;
        foreach (HouseType room in fresh)
            game.houseManager.SetHouse(room, Wishes.Build(game, room, Own));
        ceremony.StartRoutine(Finish(ceremony));
    }

    internal const string Own = "OursHouseTemplate";

    private static IEnumerable<HouseType> Opened(HouseGame game) =>
        OurHouseDef.GetAll().SelectMany(static house => house.roomDefs).Where(static room => room.mainChap > 0)
            .Select(static room => HouseType.Ours(room.index)).Where(room => HouseGate.IsOpen(game, room));

    /// <summary>Nobody closes it by mistake before there was something to read.</summary>
    private static IEnumerator Finish(UIHouseUnlockedCeremony ceremony)
    {
        yield return ceremony.WaitForAnimDone();
        ceremony.GameObject.Find("Panel/Close")?.SetActive(true);
    }
}
