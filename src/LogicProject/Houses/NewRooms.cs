using System.Collections;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Houses;

/// <summary>
/// The player's own rooms, which are unlocked by chapters of the garden. Each new room is announced once, and marked as new until the
/// player has visited it.
/// </summary>
internal static class NewRooms
{
    /// <summary>
    /// The unlocked rooms that the player has not visited yet. This includes rooms that don't exist yet, since a room is only created when
    /// it is announced.
    /// </summary>
    internal static IEnumerable<HouseType> Unvisited(HouseGame game) =>
        Opened(game).Where(room => game.houseManager.GetHouse(room) is not { isSeen: true });

    /// <summary>
    /// Whether the player has never chosen a wish, or has not visited all unlocked rooms yet. Allocates nothing, since a button calls it
    /// four times a second.
    /// </summary>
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
        // Announce new rooms later if the tutorial must not be interrupted now.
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

    /// <summary>Shows the close button only after the animation, so that the player doesn't close the panel by mistake.</summary>
    private static IEnumerator Finish(UIHouseUnlockedCeremony ceremony)
    {
        yield return ceremony.WaitForAnimDone();
        ceremony.GameObject.Find("Panel/Close")?.SetActive(true);
    }
}
