namespace Tolvane.Merrowdale.AI;

/// <summary>No break comes by itself. After one that was asked for, the player hears how many cups are left.</summary>
public static class ForcedInterstitialGardenAISubControllerExt
{
    public static void OnAdView(ForcedInterstitialGardenAISubController feature, GardenLogicContext context,
        ModelEventAdViewSuccess adViewEvent) =>
        TeaBreak.SayWhatIsLeft(context.Game, adViewEvent.adViewContext);
}
