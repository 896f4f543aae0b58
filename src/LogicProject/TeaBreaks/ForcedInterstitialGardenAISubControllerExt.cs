namespace Tolvane.Merrowdale.AI;

/// <summary>Nobody is interrupted in this garden: breaks are the player's own idea.</summary>
public static class ForcedInterstitialGardenAISubControllerExt
{
    public static void OnFirstUpdate(ForcedInterstitialGardenAISubController feature, GardenLogicContext context) { }

    public static void OnUpdate(ForcedInterstitialGardenAISubController feature, GardenLogicContext context, float deltaTime) { }

    public static void OnUpdateFourFPS(ForcedInterstitialGardenAISubController feature, GardenLogicContext context, float deltaTime) { }

    public static void OnAdView(ForcedInterstitialGardenAISubController feature, GardenLogicContext context, ModelEventAdViewSuccess data) { }

    public static void OnModelEventPurchased(ForcedInterstitialGardenAISubController feature, GardenLogicContext context, ModelEventTolStorePurchasedData data) { }
}

/// <summary>And no offer opens by itself.</summary>
public static class GuideAIPopupOfferSubController
{
    public static void TriggerOfferAmmo(GardenGame game, string trigger) { }
}
