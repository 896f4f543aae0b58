using Lantern;
using Tolvane.Audio;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Responses to what the player does for houses: a panel with thanks for a finished one, and a sound or an error message after a purchase.
/// </summary>
internal static class HouseCeremonies
{
    private const int Thanks = 4;

    internal static void Thank(HouseLogicContext context, House house, List<LootChest> rewards)
    {
        if (context.View is { } view)
            Panel.Open<HouseCompleteCeremony>("houses/complete",
                ceremony => ceremony.Initialize(context.Game, view, house,
                    CommonUtil.LString("House/ThanksText" + GlobalRandom.Range(1, Thanks + 1)), rewards));
    }

    internal static void ShowBought(string? error, LootChest? hearts)
    {
        if (error != null)
            Panel.Say(error);
        else
            AudioTrigger.PlaySound("sparkle");
    }
}
