namespace Tolvane.Merrowdale.AI;

/// <summary>The season's pet, which grows with what it is fed.</summary>
public class PetEventGardenAISubController : AISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        this.Hook().Call(this, context, deltaTime);
    }

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
