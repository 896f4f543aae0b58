namespace Tolvane.Merrowdale.AI;

/// <summary>The tutorial of an event's garden.</summary>
public class LTEGuideAI(GardenLogicContext context) : GuideAI(context, null, null)
{
    public override void OnUpdate(float deltaTime) => this.Hook().Call(this, gardenContext, yardContext, houseContext, deltaTime);
}
