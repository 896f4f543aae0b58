using System.Numerics;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Season;

/// <summary>
/// Rowan, the season's guest, who comes eight hours after the last visit. For a cup of tea, Rowan leaves a parcel of season points. Rowan
/// stays until the parcel is taken, and drinks the tea also while the game is closed.
/// </summary>
internal static class SeasonGuest
{
    private const string Rowan = "RowanGuestUnitTemplate";
    internal const int Points = 25;
    internal const long AwaySec = 8 * 3600;
    private const long TeaSec = 120;
    private const int NoTea = -1, HasParcel = 0;

    /// <summary>Whether Rowan is visiting. While neighbours are in the garden, Rowan stays away.</summary>
    internal static bool IsHere(BaseGame game) => game.avatarManager is { bpGuestId: not null, invNeighbor: null };

    internal static void Follow(GardenLogicContext context)
    {
        GardenGame game = context.Game;
        AvatarManager visits = game.avatarManager;
        if (SeasonPass.Running(game) == null)
            visits.bpGuestId = null;
        else if ((ServerTime.Unix >= visits.bpGuestInvCD || StoredTime.IsWrong(visits.bpGuestInvCD, AwaySec))
            && HudGate.IsOpen(game, "Rowan"))
            visits.bpGuestId ??= Rowan;
        Unit? unit = game.GetUnit(game.GetUnitIdByTemplateId(Rowan));
        if (!IsHere(game))
        {
            if (unit != null)
                Arrivals.SendAway(context, unit);
            return;
        }
        if (unit == null)
        {
            if (!AIDispatchCoreGarden.Of(context).Visitors.IsTurnOf(game, Rowan))
                return;
            string door = game.Template.loungeFloorDef.GetExitPlacementId();
            unit = game.GetUnit(context.Ai.CreateNewBattlePassSpecialGuest(Rowan, door, null))!;
            Arrivals.WalkIn(context, unit, canBeSentAway: true);
        }
        ShowWish(unit, visits.invBPGuestUntil.maxDurationUntil);
    }

    /// <summary>Handles a tap on Rowan: the first one brings tea; the next one, after Rowan has drunk it, takes the parcel.</summary>
    internal static void Invite(GardenLogicContext context)
    {
        AvatarManager visits = context.Game.avatarManager;
        if (context.Game.GetUnit(context.Game.GetUnitIdByTemplateId(Rowan)) is not { unitState: UnitStateBattlePassWaitForClick wish } unit)
            return;
        if (wish.status == NoTea)
        {
            visits.invBPGuestUntil = IdleTimer.Create(ServerTime.Unix + TeaSec, TeaSec);
        }
        else
        {
            (visits.bpGuestId, visits.invBPGuestUntil, visits.bpGuestInvCD) = (null, IdleTimer.CreateEmpty(), ServerTime.Unix + AwaySec);
            LootChest points = LootChest.ChestBattlePassPts(Points);
            context.Game.GrantLoot(points, AnalyticsSource.BattlePass_TierUp, Rowan);
            if (context.View is { } view)
                LootGain.FlyFromWorld(new Vector3(unit.pos, 0) + Vector3.UnitY, context.Game, view, points);
        }
        Follow(context);
    }

    private static void ShowWish(Unit unit, long teaUntil)
    {
        int status = teaUntil == 0 ? NoTea : HasParcel;
        if (ServerTime.Unix < teaUntil && !StoredTime.IsWrong(teaUntil, TeaSec))
        {
            if (unit.unitState is not UnitStateBattlePassCDWait)
                unit.SetUnitState(new UnitStateBattlePassCDWait(teaUntil));
        }
        else if (unit.unitState is not UnitStateBattlePassWaitForClick wish || wish.status != status)
        {
            unit.SetUnitState(new UnitStateBattlePassWaitForClick { status = status });
        }
    }
}
