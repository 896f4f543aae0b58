namespace Tolvane.Merrowdale.AI;

/// <summary>The two bears that are the player, and their neighbours.</summary>
public class AvatarGardenAISubController : AISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public void WatchAdToGenerateNeighborChoices(Action<bool> doneCallback) => this.Hook().Call(this, context, doneCallback);

    public void GeneratePossibleNeighbors() => this.Hook().Call(this, context);

    public void InviteNeighbor(long neighborId, Action<string?> doneCallback) => this.Hook().Call(this, context, neighborId, doneCallback);

    public void WatchAdToExtendInvite(Action<string?> doneCallback) => this.Hook().Call(this, context, doneCallback);
}
