/*
 * Keeps the timer, visitor ids and counters for the investor and the two boost visitors, while
 * hooks do the work at setup and at each regular update.
 */
namespace Tolvane.Merrowdale.AI;

/// <summary>Manages visitors who bring gold, or a boost for harvesting or walking.</summary>
public class InvestorGardenAISubController : AISubController
{
    public float secTillInvestor;
    /// <summary>
    /// Each id starts at -1, before a visitor has been recorded.
    /// </summary>
    public long investorInstanceId = -1, harvestSpdUnitInstanceId = -1, mvSpdUnitInstanceId = -1;
    public int harvestSpdNoUseCount, mvSpdNoUseCount;

    public static bool GetAdminIsFastInvestor() => false;

    public override void Initialize(LogicContext context)
    {
        base.Initialize(context);
        this.Hook().Call(this, context);
    }

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
