namespace Tolvane.Merrowdale.Houses;

/// <summary>Whether the player has unlocked the houses and their rooms.</summary>
internal static class HouseGate
{
    internal const int FromQuest = 24;

    internal static bool IsOpen(BaseGame game) =>
        Util.Config.ConfigUtilExt.GetIsHouse()
            && (game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0) >= FromQuest
                || game.houseManager.GetHouse(HouseType.Request) != null);

    /// <summary>Whether the player's chapter has unlocked this house or room.</summary>
    internal static bool IsOpen(HouseGame game, HouseType houseType) =>
        game.GetHouseUnlockAtMainChapter(houseType) <= game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0);
}
