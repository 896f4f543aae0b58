using Tolvane.Merrowdale.Away;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;

namespace Tolvane;

/// <summary>
/// Schedules a desktop notification for a player who has the game open behind other windows: it tells when there is enough gold for the
/// next floor.
/// </summary>
public static class TolNotificationsSubManagerExt
{
    private const float SecBetweenLooks = 60;
    private const double LongestWait = 86400;

    private static readonly PerGame<string> remindedOf = new("");

    public static void OnUpdateFourFPS_ScheduleNotifications(TolNotificationsSubManager service, MetaManager root, float deltaTime)
    {
        service.secTillNextNotificationsUpdate -= deltaTime;
        if (service.secTillNextNotificationsUpdate > 0 || GameModes.instance is not { isLoadComplete: true, gardenGame: { } game })
            return;
        service.secTillNextNotificationsUpdate = SecBetweenLooks;
        RemindOfFloor(service, game);
    }

    private static void RemindOfFloor(TolNotificationsSubManager service, GardenGame game)
    {
        if (game.Template.cropFloorDefs.FirstOrDefault(f => !game.IsFloorUnlocked(f.defId)) is not { } floor)
        {
            service.RegisterNotifications(NotificationType.AllPlantersDone, []);
            return;
        }
        if (floor.defId == remindedOf[game])
            return;
        if (GardenIncome.Of(game).Rate.isZero)
            return;
        double seconds = TimeAway.SecFor(game, game.GetFloorUnlockCost(floor.defId) - game.GetResourceCount(SpecType.Gold))
            - TimeAway.SecSinceStamp(game);
        if (seconds < SecBetweenLooks)
            remindedOf[game] = floor.defId;
        string text = new StringParamLoc("Notify/FloorReady", CropTemplate.GetCropById(floor.defId)!.name).ToString();
        service.RegisterNotifications(NotificationType.AllPlantersDone,
            seconds > LongestWait ? [] : [new(WholeMinute(seconds), NotificationType.AllPlantersDone, text)]);
    }

    // When the game is resumed, or the player takes the reward for the time away, the time of the notification may have changed. Calculate
    // it again in the next update.

    public static void OnApplicationResume(TolNotificationsSubManager service) => service.secTillNextNotificationsUpdate = 0;

    public static void OnPlayerClaimAFKRewards(TolNotificationsSubManager service) => service.secTillNextNotificationsUpdate = 0;

    /// <summary>
    /// Rounds the time up to a full minute. It is estimated again and again, and the notification shouldn't be rescheduled for a difference
    /// of seconds.
    /// </summary>
    private static DateTimeOffset WholeMinute(double inSec) =>
        DateTimeOffset.FromUnixTimeSeconds((ServerTime.Unix + (long)inSec) / 60 * 60 + 60);
}
