namespace Tolvane.Merrowdale.AI;

/// <summary>Manages the season pass: tasks give points, and points unlock tiers of rewards.</summary>
public class BattlePassGardenAISubController : AISubController
{
    /// <summary>
    /// Hides the base class's property of the same name, which the game itself uses. Only needed by logic modules that expect a field with
    /// this name; the shipped module doesn't use it.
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
