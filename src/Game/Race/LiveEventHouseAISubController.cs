namespace Tolvane.Merrowdale.AI;

/// <summary>Checks which race is running, and reports when another one starts or the race ends.</summary>
public class LiveEventHouseAISubController : HouseAISubController
{
    /// <summary>The event that was running at the last check.</summary>
    public string? LastEventId { get; set; }

    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
