namespace Tolvane.Merrowdale.AI;

/// <summary>Who stands in a house has come to rest: there is no work to give.</summary>
public class AIDispatchCoreHouse() : AIDispatchBase("House", null)
{
    public override bool IsMaxCapacity(LogicContext context) => true;

    public override bool IsCanAccept(LogicContext context, Unit unit) => false;

    public override void AcceptUnit(LogicContext context, Unit unit) { }

    public override void OnUpdate10FPS(LogicContext context, float deltaTime10FPS) { }
}
