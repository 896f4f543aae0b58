namespace Tolvane.Merrowdale.AI;

/// <summary>Watches which live event is running.</summary>
public class LiveEventHouseAISubController : HouseAISubController
{
    /// <summary>The event that was running at the last check.</summary>
    public string? LastEventId { get; set; }

    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
