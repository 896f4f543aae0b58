using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Handles the visits of neighbours: the player invites a pair, which stays for a while; after that there is a pause until the next
/// invitation.
/// </summary>
public static class AvatarGardenAISubControllerExt
{
    internal const int FromQuest = 37, FromGarden = 4, LongestStaySec = 5400, RestSec = 7200;

    private const int StaySec = 1800, WaitSec = 600, NextWaitSec = 1200;

    public static void OnUpdateFourFPS(AvatarGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        AvatarManager avatars = game.avatarManager;
        EndWrongWaits(avatars);
        // Update the income if the gear or clothes of the player's bears have changed. Checked here, since many methods change them.
        GardenIncome.Of(game).FollowWearables();
        StandInLounge(context, NeighborMaker.First, avatars.invNeighbor != null || avatars.waitingNeighbor != null);
        StandInLounge(context, NeighborMaker.Second, avatars.invNeighbor != null);
        if (avatars.invNeighbor == null)
        {
            ComeBy(feature, context, deltaTime);
            return;
        }
        avatars.invNeighborUntil.TickDown(deltaTime);
        if (avatars.invNeighborUntil.GetSecLeft() <= 0)
            SayGoodbye(game);
    }

    /// <summary>
    /// Ends waits that were stored while the date was wrong. A visit still lasts for the seconds that were left of it.
    /// </summary>
    private static void EndWrongWaits(AvatarManager avatars)
    {
        if (StoredTime.IsWrong(avatars.neighborInvCD, RestSec))
            avatars.neighborInvCD = -1;
        foreach (IdleTimer visit in (ReadOnlySpan<IdleTimer>)[avatars.invNeighborUntil, avatars.invNeighborWaitUntil])
            if (StoredTime.IsWrong(visit.maxDurationUntil, visit.maxSec))
                visit.maxDurationUntil = 0;
    }

    /// <summary>Now and then, lets one neighbour of a pair wait in the lounge, where the player can invite the pair.</summary>
    private static void ComeBy(AvatarGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        AvatarManager avatars = game.avatarManager;
        if (!View.NeighborPanels.IsOpen(game) || ServerTime.Unix < avatars.neighborInvCD)
            return;
        if (avatars.waitingNeighbor != null
            && game.GetUnit(game.GetUnitIdByTemplateId(NeighborMaker.First)) is { unitState: not UnitStateNeighborWait } unit)
            unit.SetUnitState(new UnitStateNeighborWait());
        avatars.invNeighborWaitUntil.TickDown(deltaTime);
        if (avatars.invNeighborWaitUntil.GetSecLeft() > 0)
            return;
        bool isLeaving = avatars.waitingNeighbor != null;
        int sec = isLeaving ? NextWaitSec : WaitSec;
        avatars.invNeighborWaitUntil = IdleTimer.Create(ServerTime.Unix + sec, sec);
        feature.GeneratePossibleNeighbors();
        game.SetNeighbor(null, isLeaving ? null : avatars.neighborChoices?.choices?.ElementAtOrDefault(NeighborMaker.NextTier(game)));
    }

    public static void GeneratePossibleNeighbors(this AvatarGardenAISubController feature)
    {
        GardenLogicContext context = feature.Garden;
        if (context.Game.avatarManager.neighborChoices?.IsValid(1 + Wearables.GoldShare(context.Game)) != true)
            context.Game.SetNeighborsChoice(NeighborMaker.Draw(context.Game));
    }

    /// <summary>Shows a tea break; after it, replaces the pairs on offer by new ones, and ends the pause between invitations.</summary>
    public static void WatchAdToGenerateNeighborChoices(this AvatarGardenAISubController feature, Action<bool> doneCallback) =>
        feature.Garden.Ai.ShowAd("Neighbor", state =>
        {
            if (state == AdViewState.Success)
            {
                feature.Garden.Game.avatarManager.neighborInvCD = -1;
                feature.Garden.Game.SetNeighborsChoice(NeighborMaker.Draw(feature.Garden.Game));
            }
            doneCallback(state == AdViewState.Success);
        });

    public static void InviteNeighbor(this AvatarGardenAISubController feature, long neighborId, Action<string?> doneCallback)
    {
        GardenLogicContext context = feature.Garden;
        GardenGame game = context.Game;
        AvatarManager avatars = game.avatarManager;
        Neighbor? asked = avatars.waitingNeighbor?.neighborId == neighborId
            ? avatars.waitingNeighbor
            : Array.Find(avatars.neighborChoices?.choices ?? [], n => n.neighborId == neighborId);
        if (asked is not { } neighbor || avatars.invNeighbor != null || ServerTime.Unix < avatars.neighborInvCD)
        {
            doneCallback("Neighbor/NotNow");
            return;
        }
        Payment.Pay(context, neighbor.cost, AnalyticsSource.Avatar_InviteNeighbor, "", error =>
        {
            // Check again that no other pair was invited during the tea break.
            if (error == null && avatars.invNeighbor == null)
            {
                avatars.invNeighborUntil = IdleTimer.Create(ServerTime.Unix + StaySec, StaySec);
                avatars.neighborInvCD = ServerTime.Unix + RestSec;
                game.ModifyPlayerStatInt(PlayerStat.NeighborsInvited, 1);
                // If a neighbour from another pair waits in the lounge, send it away before the invited pair comes.
                StandInLounge(context, NeighborMaker.First, isHere: false);
                game.SetNeighbor(neighbor, null);
                GardenIncome.Of(game).Invalidate();
            }
            doneCallback(error);
        });
    }

    /// <summary>Extends the neighbours' visit after a tea break, even if the visit has ended during the break.</summary>
    public static void WatchAdToExtendInvite(this AvatarGardenAISubController feature, Action<string?> doneCallback)
    {
        GardenGame game = feature.Garden.Game;
        if (game.avatarManager.invNeighbor is not { } guests)
        {
            doneCallback("Neighbor/NotNow");
            return;
        }
        if (!CanStayOn(game))
        {
            doneCallback("Neighbor/Longest");
            return;
        }
        Payment.Pay(feature.Garden, TeaBreak.Price("Neighbor"), AnalyticsSource.Avatar_InviteNeighbor, "extend", error =>
        {
            if (error == null)
                Extend(game, guests);
            doneCallback(error);
        });
    }

    /// <summary>Brings a neighbour to the lounge if it should be there, and sends it away if not.</summary>
    private static void StandInLounge(GardenLogicContext context, string unitTemplateId, bool isHere)
    {
        Unit? unit = context.Game.GetUnit(context.Game.GetUnitIdByTemplateId(unitTemplateId));
        if (isHere && unit == null)
            Arrivals.VisitInTurn(context, unitTemplateId);
        else if (!isHere && unit != null)
            Arrivals.SendAway(context, unit);
    }

    /// <summary>Extends the neighbours' visit without a tea break. Currently unused.</summary>
    internal static void SkipWatchAdToExtendInvite(this AvatarGardenAISubController feature)
    {
        GardenGame game = feature.Garden.Game;
        if (game.avatarManager.invNeighbor is { } guests && CanStayOn(game))
            Extend(game, guests);
    }

    private static bool CanStayOn(GardenGame game) => game.avatarManager.invNeighborUntil.GetSecLeft() + StaySec <= LongestStaySec;

    private static void Extend(GardenGame game, Neighbor guests)
    {
        AvatarManager avatars = game.avatarManager;
        long sec = (long)avatars.invNeighborUntil.GetSecLeft() + StaySec;
        avatars.invNeighborUntil = IdleTimer.Create(ServerTime.Unix + sec, sec);
        game.SetNeighbor(guests, null);
        GardenIncome.Of(game).Invalidate();
    }

    private static void SayGoodbye(GardenGame game)
    {
        game.SetNeighbor(null, null);
        game.SetNeighborsChoice(NeighborMaker.Draw(game));
        GardenIncome.Of(game).Invalidate();
    }
}
