namespace Tolvane.Merrowdale.AI;

/// <summary>Decides which offers are in the store, and sells them to the player.</summary>
public class TolStoreGardenAISubController : AISubController
{
    public bool isInit;

    /// <summary>An alternative currency for the next purchase. It is reset to None afterwards.</summary>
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
