namespace Tolvane.Merrowdale.AI;

/// <summary>Starts and ends festivals, and brings their guests and their currency into the garden.</summary>
public class FestivalHouseAISubController : HouseAISubController
{
    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        this.Hook().Call(this, context, deltaTime);
    }

    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
