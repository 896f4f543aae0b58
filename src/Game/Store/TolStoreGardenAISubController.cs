namespace Tolvane.Merrowdale.AI;

/// <summary>The store's offers.</summary>
public class TolStoreGardenAISubController : AISubController
{
    public bool isInit;

    public override void Initialize(LogicContext context)
    {
        base.Initialize(context);
        this.Hook().Call(this, context);
    }

    public override void OnFirstUpdate() => this.Hook().Call(this, context);

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        this.Hook().Call(this, context, deltaTime);
    }

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public override bool HandleIAPPurchase(string productId) => this.Hook().Ask(false, this, context, productId);

    public void ForceGenerateStore() => this.Hook().Call(this, context);

    /// <summary>Buys it for its price, or in the other way that is named.</summary>
    public void Purchase(string offerId, SpecType payWith = SpecType.None) => this.Hook().Call(this, context, offerId, payWith);
}
