namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the daily streak: the number of days in a row on which the player has played.</summary>
public class DailyStreakGardenAISubController : AISubController
{
    public bool isInit, isBreakPopupShownThisSession, isAdvancePopupPending;
    public long nextDayBoundaryUtcSec;

    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public override void OnApplicationResume() => this.Hook().Call(this, context);
}
