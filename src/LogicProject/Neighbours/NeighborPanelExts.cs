/*
 * Connects the neighbour panels to the game: a HUD button, a list of pairs with its cells, and a
 * panel for a single pair. NeighborPanels.Open is the way in and shows the visiting pair if there
 * is one, otherwise the list. The extension classes keep no state: Initialize fills a view, and
 * OnUpdateFourFPS refreshes timers from the avatar manager. Clicks that invite, extend or request
 * new pairs raise view events rather than change the model here, and model events then refill or
 * close the panels.
 */
using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Opens what belongs to the neighbours.</summary>
internal static class NeighborPanels
{
    /// <summary>One break for all that concerns them: to ask a pair over, to let it stay, and to see others.</summary>
    internal const string TeaOffer = "Neighbor";

    /// <summary>
    /// The threshold is inclusive: having finished exactly FromGarden gardens is enough.
    /// </summary>
    internal static bool IsOpen(GardenGame game) => GardenProgress.GardensFinished(game) >= AvatarGardenAISubControllerExt.FromGarden;

    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        // Has to run before neighborChoices is read below. Without a game manager or controller
        // the step is skipped, and the list shows the choices that exist already, or none.
        CoreGameManager.instance?.gardenGameAI.GetAISubController<AvatarGardenAISubController>()?.GeneratePossibleNeighbors();
        if (game.avatarManager.invNeighbor is { } here)
            OpenPair(game, gameView, here);
        else
            Panel.Open<NeighborSelectView>("neighbours/select", panel => panel.Initialize(game, gameView, game.avatarManager.neighborChoices?.choices ?? [], isDelayLoad: false));
    }

    /// <summary>
    /// The result can be null, so callers have to allow for a panel that did not open.
    /// </summary>
    internal static NeighborInfoView? OpenPair(GardenGame game, GardenGameView gameView, Neighbor neighbor) =>
        Panel.Open<NeighborInfoView>("neighbours/info", panel => panel.Initialize(game, gameView, neighbor));

    /// <summary>
    /// Only the ID of the pair travels with the event. No price is checked or paid here.
    /// </summary>
    internal static void Invite(GardenGameView gameView, Neighbor neighbor) =>
        gameView.ViewEventNeighborInviteRequested?.Invoke(EventDataPool.instance.GetViewEventNeighborInviteRequestedData(neighbor.neighborId));

    /// <summary>
    /// A null error means that there is nothing to report.
    /// </summary>
    internal static void TellFailure(string? error)
    {
        if (error != null)
            Panel.Say(error);
    }

    /// <summary>
    /// Adds the bonuses of both neighbours, counting a missing one as zero, and turns the sum into
    /// a whole percentage: 0.12 and 0.08 give 0.2, shown as 20.
    /// </summary>
    internal static string Gold(Neighbor neighbor) =>
        new StringParamLoc("Outfit/AllGold", (int)Math.Round(((neighbor.neighbor01?.neighborProfitBonusAdditive ?? IdleNum.zero) + (neighbor.neighbor02?.neighborProfitBonusAdditive ?? IdleNum.zero)).Standard() * 100));

    /// <summary>
    /// Negative times are raised to 0, because callers may pass a timer that has run out: -5 is
    /// shown like 0.
    /// </summary>
    internal static string Time(double sec) => TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(Math.Max(0, sec)));
}

/// <summary>
/// Derives the whole button from the avatar manager on each update, so initialization and the model
/// event can simply call OnUpdateFourFPS.
/// </summary>
public static class NeighborHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, NeighborHudButton button) => OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, NeighborHudButton button)
    {
        // Other modes have no neighbours.
        if (game == null)
            return;
        AvatarManager avatars = game.avatarManager;
        bool isHere = avatars.invNeighbor != null;
        // Stays 0 during a visit, so the cooldown never competes with the time left of the visit:
        // the panel shows one text or the other, and is hidden if neither applies.
        long rest = isHere ? 0 : avatars.neighborInvCD - ServerTime.Unix;
        button.timerTextPanel?.SetActive(isHere || rest > 0);
        button.activeTimerText?.Text = isHere ? NeighborPanels.Time(avatars.invNeighborUntil.GetSecLeft()) : "";
        button.inactiveTimerText?.Text = rest > 0 ? NeighborPanels.Time(rest) : "";
        // A tea break is offered only while a cooldown is running and the shared limit for
        // neighbours still allows one.
        button.adsPanel?.SetActive(rest > 0 && TeaBreak.CanHave(game, NeighborPanels.TeaOffer));
        button.anchorAlert?.AddOrRemoveChild(BearsAlerts.Neighbors(game));
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, NeighborHudButton button) => NeighborPanels.Open(game, gameView);

    public static void OnModelEventNeighborUpdated(GardenGame game, GardenGameView gameView, NeighborHudButton button, ModelEventNeighborUpdatedData data) => OnUpdateFourFPS(game, gameView, button);
}

/// <summary>
/// Shows either the pairs to choose from or the cooldown until the next invitation, and closes once
/// a pair has arrived.
/// </summary>
public static class NeighborSelectViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, NeighborSelectView panel, Neighbor[] neighbors, bool isDelayLoad)
    {
        panel.scroller!.Initialize(game, gameView, neighbors, isDelayLoad);
        panel.rerollButton!.Initialize(game, gameView, TeaBreak.Price(NeighborPanels.TeaOffer));
        // Assigned rather than added, so running Initialize again for new choices doesn't make one
        // tap send several requests.
        panel.rerollButton.onClick = () => gameView.ViewEventNeighborRerollRequested?.Invoke(EventDataPool.instance.GetViewEventNeighborRerollRequestedData());
        OnUpdateFourFPS(game, gameView, panel);
    }

    public static void OnUpdateFourFPS(GardenGame? game, GardenGameView? gameView, NeighborSelectView panel)
    {
        if (game == null)
            return;
        long rest = game.avatarManager.neighborInvCD - ServerTime.Unix;
        // The two panels exclude each other. At a rest of exactly 0 the cooldown counts as over
        // and the pairs are shown.
        panel.cooldownPanel?.SetActive(rest > 0);
        panel.selectionPanel?.SetActive(rest <= 0);
        panel.cdTimerText?.Text = new StringParamLoc("Neighbor/BackIn", NeighborPanels.Time(rest));
    }

    /// <summary>
    /// New choices go through the same Initialize as the first ones, with null treated as an empty
    /// list.
    /// </summary>
    public static void OnModelEventNeighborsChoiceUpdated(GardenGame game, GardenGameView gameView, NeighborSelectView panel, ModelEventNeighborsChoiceUpdatedData data) =>
        Initialize(game, gameView, panel, data.newNeighborChoices.choices ?? [], isDelayLoad: false);

    public static void OnModelEventNeighborUpdated(GardenGame game, GardenGameView gameView, NeighborSelectView panel, ModelEventNeighborUpdatedData data)
    {
        // Null means that no pair has arrived, so the player can go on choosing.
        if (data.newNeighbor == null)
            return;
        panel.RequestClose();
        Panel.Say("Neighbor/Here");
    }
}

/// <summary>
/// Feeds the grid from list.Neighbors. GetCellCount and UpdateCell must use the same array, since
/// dataIndex is an index into it.
/// </summary>
public static class NeighborScrollerExt
{
    public static EnhancedGridCell? GetCellPrefab(GardenGame game, GardenGameView gameView, NeighborScroller list, int dataIndex) => list.cellPrefab;

    public static int GetCellCount(GardenGame game, GardenGameView gameView, NeighborScroller list, VirtualGrid grid) => list.Neighbors.Length;

    public static void UpdateCell(GardenGame game, GardenGameView gameView, NeighborScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout layout, GridGroupLayout group) =>
        (cell as NeighborCell)?.Initialize(game, gameView, list.Neighbors[dataIndex]);
}

/// <summary>
/// Fills a cell with both neighbours, their gear, total level, gold bonus and invite button. The
/// panel for a single pair reuses it for its dressing room.
/// </summary>
public static class NeighborCellExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, NeighborCell cell, Neighbor neighbor)
    {
        cell.avatar0?.Initialize(game, gameView, neighbor.neighbor01);
        cell.avatar1?.Initialize(game, gameView, neighbor.neighbor02);
        foreach (NeighborGearSlotView? slot in cell.gearSlots0)
            slot?.Initialize(game, gameView, neighbor.neighbor01);
        foreach (NeighborGearSlotView? slot in cell.gearSlots1)
            slot?.Initialize(game, gameView, neighbor.neighbor02);
        cell.totalLvlText?.Text = new StringParamLoc("Common/LevelNum", neighbor.GetTotalGearLevelDisplay());
        cell.goldText?.Text = NeighborPanels.Gold(neighbor);
        InviteButtons.Show(game, gameView, neighbor, cell.buttonFree, cell.buttonCost, cell.buttonAds);
    }

    /// <summary>
    /// Keeps the opened panel in the cell. The cell must already have its pair, as for the invite
    /// buttons below.
    /// </summary>
    public static void OnInfoButtonClick(GardenGame game, GardenGameView gameView, NeighborCell cell) => cell.InfoView = NeighborPanels.OpenPair(game, gameView, cell.Neighbor!);

    /// <summary>
    /// The free, cost and tea break buttons all send the same request, because the event identifies
    /// the pair and not the way to pay.
    /// </summary>
    public static void OnFreeButtonClick(GardenGame game, GardenGameView gameView, NeighborCell cell) => NeighborPanels.Invite(gameView, cell.Neighbor!);

    public static void OnCostButtonClick(GardenGame game, GardenGameView gameView, NeighborCell cell) => NeighborPanels.Invite(gameView, cell.Neighbor!);

    public static void OnAdsButtonClick(GardenGame game, GardenGameView gameView, NeighborCell cell) => NeighborPanels.Invite(gameView, cell.Neighbor!);
}

public static class NeighborInfoViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, NeighborInfoView panel, Neighbor neighbor)
    {
        if (panel.anchorDressingRoom?.AddOrGetChild<NeighborCell>() is { } pair)
            NeighborCellExt.Initialize(game, gameView, pair, neighbor);
        bool isHere = game.avatarManager.invNeighbor == neighbor;
        // This active state also serves as a record for OnModelEventNeighborUpdated: it tells
        // whether the panel showed the visiting pair.
        panel.timerPanel?.SetActive(isHere);
        InviteButtons.Show(game, gameView, neighbor, panel.buttonFree, panel.buttonCost, panel.buttonAds);
        // Undoes the choice that InviteButtons.Show has just made, so the order matters: a pair
        // that is here can only be extended.
        if (isHere)
            foreach (GameObject? button in new[] { panel.buttonFree?.GameObject, panel.buttonCost?.GameObject, panel.buttonAds?.GameObject })
                button?.SetActive(false);
        panel.buttonExtend?.GameObject.SetActive(isHere);
        panel.buttonExtend?.Initialize(game, gameView, TeaBreak.Price(NeighborPanels.TeaOffer));
        OnUpdateFourFPS(game, gameView, panel);
    }

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, NeighborInfoView panel) =>
        panel.activeTimerText?.Text = new StringParamLoc("Neighbor/Stays", NeighborPanels.Time(game.avatarManager.invNeighborUntil.GetSecLeft()));

    /// <summary>
    /// Index 0 gives the first neighbour and any other index the second; without a pair the result
    /// is null.
    /// </summary>
    public static Avatar? GetAvatarByIndex(GardenGame game, GardenGameView gameView, NeighborInfoView panel, int avatarIndex) => avatarIndex == 0 ? panel.Neighbor?.neighbor01 : panel.Neighbor?.neighbor02;

    public static void OnInviteButtonClick(GardenGame game, GardenGameView gameView, NeighborInfoView panel)
    {
        // The callback runs before the request is sent, so its work is done by the time handlers
        // of the event react.
        panel.onInviteRequested?.Invoke();
        NeighborPanels.Invite(gameView, panel.Neighbor!);
    }

    /// <summary>
    /// Sends no pair with the event, unlike an invitation.
    /// </summary>
    public static void OnExtendButtonClick(GardenGame game, GardenGameView gameView, NeighborInfoView panel) =>
        gameView.ViewEventNeighborExtendInvite?.Invoke(EventDataPool.instance.GetViewEventNeighborExtendInviteData());

    public static void OnModelEventNeighborUpdated(GardenGame game, GardenGameView gameView, NeighborInfoView panel, ModelEventNeighborUpdatedData data)
    {
        if (data.newNeighbor != null)
            Initialize(game, gameView, panel, data.newNeighbor);
        // Somebody who only waits may come and go while another pair is looked at.
        else if (panel.timerPanel is { ActiveSelf: true })
            panel.RequestClose();
    }
}

/// <summary>The one of three buttons that fits the price.</summary>
internal static class InviteButtons
{
    internal static void Show(GardenGame game, GardenGameView gameView, Neighbor neighbor, UIButton? free, UICostButton? cost, UICostButton? tea)
    {
        // Also false if the cost is null. So a null cost shows the free button, a WatchAd cost the
        // tea break button, and any other cost the cost button.
        bool isTea = neighbor.cost?.specType == SpecType.WatchAd;
        free?.GameObject.SetActive(neighbor.cost is null);
        cost?.GameObject.SetActive(neighbor.cost is not null && !isTea);
        tea?.GameObject.SetActive(isTea);
        (isTea ? tea : cost)?.Initialize(game, gameView, neighbor.cost);
    }
}
