namespace Tolvane.Merrowdale.AI;

/// <summary>
/// After each tea break, shows how many more the same offer has. Despite the class's name, tea breaks never start by themselves.
/// </summary>
public static class ForcedInterstitialGardenAISubControllerExt
{
    public static void OnAdView(ForcedInterstitialGardenAISubController feature, GardenLogicContext context,
        ModelEventAdViewSuccess adViewEvent) =>
        TeaBreak.SayWhatIsLeft(context.Game, adViewEvent.adViewContext);
}
