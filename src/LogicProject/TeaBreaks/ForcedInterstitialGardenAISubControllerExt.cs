namespace Tolvane.Merrowdale.AI;

/// <summary>Shows how many tea breaks are left after each one. Despite the class's name, tea breaks never start by themselves.</summary>
public static class ForcedInterstitialGardenAISubControllerExt
{
    public static void OnAdView(ForcedInterstitialGardenAISubController feature, GardenLogicContext context,
        ModelEventAdViewSuccess adViewEvent) =>
        TeaBreak.SayWhatIsLeft(context.Game, adViewEvent.adViewContext);
}
