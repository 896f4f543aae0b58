namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the season pass: tasks give points, and points unlock tiers of rewards.</summary>
public class BattlePassGardenAISubController : AISubController
{
    /// <summary>
    /// Not used by the shipped logic module. Other modules need a field of this name, so it hides the property of the base class, which the
    /// game itself uses.
    /// </summary>
    public new bool isFirstUpdate = true;

    public override void Initialize(LogicContext context)
    {
        base.Initialize(context);
        context.game.ModelEventPlayerStatUpdated.Unsubscribe(OnModelEventPlayerStatUpdated);
        context.game.ModelEventPlayerStatUpdated.Subscribe(OnModelEventPlayerStatUpdated);
    }

    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public override bool HandleIAPPurchase(string productId) => this.Hook().Ask(false, this, context, productId);

    private void OnModelEventPlayerStatUpdated(ModelEventPlayerStatUpdatedData data) => this.Hook().Call(this, context, data);
}
