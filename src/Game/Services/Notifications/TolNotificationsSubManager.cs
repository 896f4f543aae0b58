namespace Tolvane;

/// <summary>Schedules reminders for the time when the game is closed.</summary>
public class TolNotificationsSubManager : MetaSubManager
{
    /// <summary>The player has just been there: reminders start to count anew.</summary>
    public void OnPlayerClaimAFKRewards(ModelEventAfkRewardsClaimedData data) => this.Hook().Call(this);
}
