namespace Tolvane.Merrowdale.AI;

/// <summary>Which live event runs.</summary>
public class LiveEventHouseAISubController : HouseAISubController
{
    /// <summary>The one that ran when it was last looked at.</summary>
    public string? LastEventId { get; set; }

    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);
}
