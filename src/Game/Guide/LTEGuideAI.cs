namespace Tolvane.Merrowdale.AI;

/// <summary>Replaces the tutorial in an event's garden: shows the prizes won there, and leaves the garden when the event is over.</summary>
public class LTEGuideAI(GardenLogicContext context) : GuideAI(context, null, null)
{
    public override void OnUpdate(float deltaTime) => this.Hook().Call(this, gardenContext, yardContext, houseContext, deltaTime);
}
