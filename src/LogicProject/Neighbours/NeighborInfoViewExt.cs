/*
 * Fills the panel for one pair, either one that can still be invited or the one that is visiting.
 * Initialize compares the pair with invNeighbor to choose between the invite buttons and the timer
 * with the extend button; OnUpdateFourFPS then only rewrites the time left. Clicks raise view
 * events, and OnModelEventNeighborUpdated refills or closes the panel when the visiting pair
 * changes.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class NeighborInfoViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, NeighborInfoView panel, Neighbor neighbor)
    {
        if (panel.anchorDressingRoom?.AddOrGetChild<NeighborCell>() is { } pair)
            NeighborCellExt.Initialize(game, gameView, pair, neighbor);
        bool isHere = game.avatarManager.invNeighbor == neighbor;
        // OnModelEventNeighborUpdated later reads this active state to learn whether the panel was
        // showing the visiting pair.
        panel.timerPanel?.SetActive(isHere);
        InviteButtons.Show(game, gameView, neighbor, panel.buttonFree, panel.buttonCost, panel.buttonAds);
        // Must come after InviteButtons.Show, which has just activated a button according to the
        // price; a pair that is already here needs none of them.
        if (isHere)
            foreach (Component? button in (Component?[])[panel.buttonFree, panel.buttonCost, panel.buttonAds])
                button?.GameObject.SetActive(false);
        panel.buttonExtend?.GameObject.SetActive(isHere);
        panel.buttonExtend?.Initialize(game, gameView, TeaBreak.Price(NeighborPanels.TeaOffer));
        OnUpdateFourFPS(game, gameView, panel);
    }

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, NeighborInfoView panel) =>
        panel.activeTimerText?.Text = new StringParamLoc("Neighbor/Stays", NeighborPanels.StayLeft(game));

    /// <summary>
    /// Gives null for an index other than 0 and 1, and also while the panel has no pair.
    /// </summary>
    internal static Avatar? GetAvatarByIndex(this NeighborInfoView panel, int avatarIndex) =>
        avatarIndex switch { 0 => panel.Neighbor?.neighbor01, 1 => panel.Neighbor?.neighbor02, _ => null };

    public static void OnInviteButtonClick(GardenGame game, GardenGameView gameView, NeighborInfoView panel) =>
        NeighborPanels.Invite(gameView, panel.Neighbor!);

    public static void OnExtendButtonClick(GardenGame game, GardenGameView gameView, NeighborInfoView panel) =>
        gameView.ViewEventNeighborExtendInvite?.Invoke(EventDataPool.instance.GetViewEventNeighborExtendInviteData());

    public static void OnModelEventNeighborUpdated(GardenGame game, GardenGameView gameView, NeighborInfoView panel,
        ModelEventNeighborUpdatedData data)
    {
        if (data.newNeighbor != null)
            Initialize(game, gameView, panel, data.newNeighbor);
        // Close the panel if it shows the invited pair, which has just left. If it shows a pair that isn't invited yet, it stays open.
        else if (panel.timerPanel is { ActiveSelf: true })
            panel.RequestClose();
    }
}

/// <summary>Shows one of three buttons for inviting neighbours, depending on the price: nothing, a tea break or gems.</summary>
internal static class InviteButtons
{
    internal static void Show(GardenGame game, GardenGameView gameView, Neighbor neighbor, UIButton? free, UICostButton? cost,
        UICostButton? tea)
    {
        // A pair without a cost makes this false, so exactly one of the three conditions below
        // holds.
        bool isTea = neighbor.cost?.specType == SpecType.WatchAd;
        free?.GameObject.SetActive(neighbor.cost is null);
        cost?.GameObject.SetActive(neighbor.cost is not null && !isTea);
        tea?.GameObject.SetActive(isTea);
        (isTea ? tea : cost)?.Initialize(game, gameView, neighbor.cost);
    }
}
