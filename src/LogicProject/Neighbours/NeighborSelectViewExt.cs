/*
 * Shows the pairs to choose from, or the cooldown until the next invitation. Initialize runs on
 * opening and again for new choices, and OnUpdateFourFPS switches between the two panels. The view
 * closes once a pair has arrived.
 */
namespace Tolvane.Merrowdale.View;

public static class NeighborSelectViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, NeighborSelectView panel, Neighbor[] neighbors,
        bool isDelayLoad)
    {
        panel.scroller!.Initialize(game, gameView, neighbors, isDelayLoad);
        panel.rerollButton!.Initialize(game, gameView, TeaBreak.Price(NeighborPanels.TeaOffer));
        // Replaces the previous handler, so another Initialize doesn't make one tap send two
        // requests.
        panel.rerollButton.onClick = () =>
            gameView.ViewEventNeighborRerollRequested?.Invoke(EventDataPool.instance.GetViewEventNeighborRerollRequestedData());
        OnUpdateFourFPS(game, gameView, panel);
    }

    public static void OnUpdateFourFPS(GardenGame? game, GardenGameView? gameView, NeighborSelectView panel)
    {
        if (game == null)
            return;
        long rest = game.avatarManager.neighborInvCD - ServerTime.Unix;
        // Just one of the two panels is active: a rest of 1 still shows the cooldown, while 0
        // shows the pairs.
        panel.cooldownPanel?.SetActive(rest > 0);
        panel.selectionPanel?.SetActive(rest <= 0);
        panel.cdTimerText?.Text = new StringParamLoc("Neighbor/BackIn", WaitTime.Of(rest));
    }

    public static void OnModelEventNeighborsChoiceUpdated(GardenGame game, GardenGameView gameView, NeighborSelectView panel,
        ModelEventNeighborsChoiceUpdatedData data) =>
        Initialize(game, gameView, panel, data.newNeighborChoices.choices ?? [], isDelayLoad: false);

    public static void OnModelEventNeighborUpdated(GardenGame game, GardenGameView gameView, NeighborSelectView panel,
        ModelEventNeighborUpdatedData data)
    {
        if (data.newNeighbor == null)
            return;
        panel.RequestClose();
        Panel.Say("Neighbor/Here");
    }
}
