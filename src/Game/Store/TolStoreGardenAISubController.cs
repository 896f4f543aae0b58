namespace Tolvane.Merrowdale.AI;

/// <summary>The store's offers.</summary>
public class TolStoreGardenAISubController : AISubController
{
    public bool isInit;

    /// <summary>How the next purchase is paid, where that is not the offer's own price. Who sells it takes this with it.</summary>
    public SpecType payWith;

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

    public void Purchase(string offerId) => this.Hook().Call(this, context, offerId);
}
