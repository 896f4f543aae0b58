using System.Collections;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Opens deep links. A link can open one of the places in a fixed list, or redeem a promo code; all others are ignored.</summary>
public static class DeepLinkGardenGameAISubControllerExt
{
    private const string Word = LinkedPlaces.Scheme + "word/";

    /// <summary>
    /// Opens the link with which the game was started, or the link of a tapped poster, as soon as no panel or story is in the way.
    /// </summary>
    internal static void FollowLink(GardenLogicContext context)
    {
        if (MetaManager.instance is not { deepLink: { } link } root || context.View is not { } view || !Panel.IsFreeToOpen
            || context.Ai.GetAISubController<DeepLinkGardenGameAISubController>() is not { } links)
            return;
        root.deepLink = null;
        TolAnalyticsSubManager.OnDeepLinkReceived(link);
        view.StartRoutine(links.ProcessDeepLink(link));
    }

    public static IEnumerator? ProcessDeepLink(DeepLinkGardenGameAISubController feature, GardenLogicContext context, string deepLink)
    {
        if (deepLink.StartsWith(Word, StringComparison.Ordinal))
            return PromoCodeGardenAISubControllerExt.ClaimPromoCode(context,
                PromoCodeGardenAISubControllerExt.Written(deepLink[Word.Length..]));
        if (context.View == null || !LinkedPlaces.Enter(context.Game, context.View, deepLink))
            Log.Warning("[DeepLink] A link that leads nowhere was left alone.");
        return null;
    }
}
