namespace Tolvane.Merrowdale.AI;

/// <summary>The yard is closed for visitors as yet: there is no work to give.</summary>
public class AIDispatchCoreYard() : AIDispatchBase("Yard", null)
{
    public override bool IsMaxCapacity(LogicContext context) => true;

    public override bool IsCanAccept(LogicContext context, Unit unit) => false;

    public override void AcceptUnit(LogicContext context, Unit unit) { }

    public override void OnUpdate10FPS(LogicContext context, float deltaTime10FPS) { }
}
