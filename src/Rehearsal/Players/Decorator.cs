using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.View;
using Tolvane.Merrowdale.Yards;

namespace Merrowdale.Simulation;

/// <summary>
/// Buys decorations for the yard, and furnishes the houses that bears have wished for. Both cost honey, so yard and houses take turns.
/// </summary>
internal static class Decorator
{
    private const double TurnSec = 900;

    internal static void BuildYard(GameModes modes, Action<string> news)
    {
        YardGame yard = modes.yardGame;
        if (!YardDoorExt.IsReached(modes.gardenGame))
            return;
        var places = modes.yardGameAI.GetAISubController<DecorSlotAISubController>()!;
        if (Places.Unchosen(yard) == null && IsYardNext(modes) && places.GetOrGenNextDecorUnlocks() is [{ } step, ..]
            && places.PurchaseDecorUnlock(step) == null)
            news($"yard {yard.playerStatsManager.GetPlayerStat(PlayerStat.YardMainChapter, 0) + 1}: {HomePlayerExt.Short(step.GetReward(0)!.dropType!)}{(step.GetReward(0)!.dropLvl > 0 ? " again" : "")}");
        if (Places.Unchosen(yard) is { } slot && places.GetSecondaryChoices(slot.decorSlotId) is [{ } look, ..])
            places.ChooseDecor(slot.decorSlotId, look, 0, static (_, _) => { });
        if (!yard.IsYardFullyUpgarded() || yard.GetPrestigeRewardCache() != null)
            return;
        news($"yard {yard.playerStatsManager.GetPlayerStat(PlayerStat.YardMainChapter, 0) + 1} finished");
        modes.yardGameAI.Prestige();
    }

    internal static void FulfilWishes(GameModes modes, Action<string> news)
    {
        (HouseGame homes, HouseGameAI ai) = (modes.houseGame, modes.houseGameAI);
        if (!HouseGate.IsOpen(homes))
            return;
        news("houses");
        if (homes.houseManager.GetHouse(HouseType.Request) == null && ai.GetOrGenHouseRequests() is [{ } wish, ..])
            ai.ChooseHouseRequest(wish);
        if (homes.houseManager.GetHouse(HouseType.Request) is not { } house || IsYardNext(modes))
            return;
        string[] wanted = [.. Wishes.Missing(house)];
        foreach (string piece in wanted)
            if (!homes.IsHaveEnough(HouseDecorTemplate.GetById(piece)!.GetCost(homes.houseManager)!)
                || !Hand.Use<UIHouseRequestDecorSelectView>(modes, "houses/decor_select",
                    (panel, _, view) => panel.Initialize(homes, view, HouseCategory.Request),
                    panel => Hand.Pay(panel.OpenBuyWidget(piece)!.costButton!)))
                ai.ConsumeCostToUnlockAndPlaceHouseDecor(HouseType.Request, piece, static (_, _) => { });
        // Report the pieces that are no longer missing. A piece that is needed several times is listed that many times.
        List<string> missing = [.. Wishes.Missing(house)];
        foreach (string piece in wanted)
            if (!missing.Remove(piece))
                news($"furniture: {HomePlayerExt.Short(piece)}");
        if (!homes.IsCanHouseComplete())
            return;
        ai.CompleteHouseRequest();
        news("wish: " + HomePlayerExt.Short(house.houseTemplateId));
    }

    /// <summary>Whether honey is saved for the yard now. Yard and wishes take turns: a quarter of an hour of play each.</summary>
    private static bool IsYardNext(GameModes modes) =>
        modes.houseGame.houseManager.GetHouse(HouseType.Request) == null || (int)(PlayClock.Now(modes.gardenGame) / TurnSec) % 2 == 0;
}
