namespace Tolvane.Merrowdale.AI;

/// <summary>Days in a row.</summary>
public class DailyStreakGardenAISubController : AISubController
{
    public bool isInit, isBreakPopupShownThisSession, isAdvancePopupPending;
    public long nextDayBoundaryUtcSec;

    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public override void OnApplicationResume() => this.Hook().Call(this, context);
}
