namespace Tolvane.Merrowdale.AI;

/// <summary>Tea breaks never start by themselves. After each one, the player sees how many are left.</summary>
public static class ForcedInterstitialGardenAISubControllerExt
{
    public static void OnAdView(ForcedInterstitialGardenAISubController feature, GardenLogicContext context,
        ModelEventAdViewSuccess adViewEvent) =>
        TeaBreak.SayWhatIsLeft(context.Game, adViewEvent.adViewContext);
}
