using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>Opens the panels for neighbours.</summary>
internal static class NeighborPanels
{
    /// <summary>ID of the tea break for inviting a pair, extending its visit or requesting new pairs. All three share one limit.</summary>
    internal const string TeaOffer = "Neighbor";

    internal static bool IsOpen(GardenGame game) =>
        GardenProgress.HasCome(game, AvatarGardenAISubControllerExt.FromQuest, AvatarGardenAISubControllerExt.FromGarden);

    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        GameModes.instance?.gardenGameAI.GetAISubController<AvatarGardenAISubController>()?.GeneratePossibleNeighbors();
        if (game.avatarManager.invNeighbor is { } here)
            OpenPair(game, gameView, here);
        else
            Panel.Open<NeighborSelectView>("neighbours/select",
                panel => panel.Initialize(game, gameView, game.avatarManager.neighborChoices?.choices ?? [], isDelayLoad: false));
    }

    internal static NeighborInfoView? OpenPair(GardenGame game, GardenGameView gameView, Neighbor neighbor) =>
        Panel.Open<NeighborInfoView>("neighbours/info", panel => panel.Initialize(game, gameView, neighbor));

    internal static void Invite(GardenGameView gameView, Neighbor neighbor) =>
        gameView.ViewEventNeighborInviteRequested?.Invoke(
            EventDataPool.instance.GetViewEventNeighborInviteRequestedData(neighbor.neighborId));

    internal static void TellFailure(string? error)
    {
        if (error != null)
            Panel.Say(error);
    }

    /// <summary>
    /// Text that tells by how many percent the pair would raise the player's current gold income. The number is on a line of its own, since
    /// most languages have no room for it beside the words.
    /// </summary>
    internal static string Gold(GardenGame game, Neighbor neighbor) => string.Join('\n', ScriptLocalization.Streak.AllGold,
        new StringParamLoc("Streak/Percent",
            (int)Math.Round((Wearables.ShareOf(neighbor) / (1 + Wearables.GoldShare(game))).Standard() * 100)));

    internal static string StayLeft(BaseGame game) => TimeLeft.Of(TimeSpan.FromSeconds(game.avatarManager.invNeighborUntil.GetSecLeft()));
}
