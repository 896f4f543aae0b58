namespace Tolvane.Merrowdale.Houses;

/// <summary>When the houses join the game.</summary>
internal static class HouseGate
{
    internal const int FromQuest = 24;

    internal static bool IsOpen(BaseGame game) =>
        Util.Config.ConfigUtilExt.GetIsHouse()
            && (game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0) >= FromQuest
                || game.houseManager.GetHouse(HouseType.Request) != null);

    /// <summary>Whether a house, or a room of one's own, can be entered.</summary>
    internal static bool IsOpen(HouseGame game, HouseType houseType) =>
        game.GetHouseUnlockAtMainChapter(houseType) <= game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0);
}
