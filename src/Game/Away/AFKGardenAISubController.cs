namespace Tolvane.Merrowdale.AI;

/// <summary>Works out what the garden earned while the player was away.</summary>
public class AFKGardenAISubController : AISubController
{
    public long cachedAfkSec = -1;
    public IdleNum cachedAfkGold;

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public override void OnApplicationResume() => this.Hook().Call(this, context);
}
