/*
 * Plays neighbour visits through on a new game from PlayedGame.Begin: a neighbour waits and is
 * invited, choices are drawn, and a visit is extended. The state is in game.avatarManager; the
 * tests change it through AvatarGardenAISubController and read it back. An invitation needs a
 * neighbour to name, which comes either from ticks of OnUpdateFourFPS (waitingNeighbor) or from
 * GeneratePossibleNeighbors (neighborChoices).
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Neighbours;

public class NeighbourTests
{
    [Fact]
    public void A_neighbour_waits_in_the_lounge_and_can_be_invited()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        game.metaPerksManager.GetOrAddPerk("Renown").lvl = AvatarGardenAISubControllerExt.FromGarden;
        // The rules of another logic module may have stored these values in another format.
        (game.avatarManager.neighborTiers, game.avatarManager.neighborTierIndex) = ("low,high", 4);
        AvatarGardenAISubController feature = modes.gardenGameAI.GetAISubController<AvatarGardenAISubController>()!;
        // The test steps the controller by hand: after three ticks of 0.25 s a neighbour must be
        // waiting, and its unit must be in the waiting state.
        for (int i = 0; i < 3; i++)
            feature.OnUpdateFourFPS(0.25f);

        Neighbor waiting = Assert.IsType<Neighbor>(game.avatarManager.waitingNeighbor);
        Unit inLounge = game.GetUnit(game.GetUnitIdByTemplateId(waiting.neighbor01!.templateId))!;
        Assert.IsType<UnitStateNeighborWait>(inLounge.unitState);

        feature.InviteNeighbor(waiting.neighborId, static error => Assert.Null(error));
        // The result is read one tick after the invitation. By then the same object must have
        // moved from waitingNeighbor to invNeighbor.
        feature.OnUpdateFourFPS(0.25f);
        Assert.Same(waiting, game.avatarManager.invNeighbor);
        Assert.Null(game.avatarManager.waitingNeighbor);
        Assert.IsNotType<UnitStateNeighborWait>(game.GetUnit(game.GetUnitIdByTemplateId(waiting.neighbor01.templateId))!.unitState);
    }

    [Fact]
    public void Neighbours_who_cost_more_bring_more_gold()
    {
        GardenGame game = PlayedGame.Begin().gardenGame;
        // The levels of the neighbours' gear depend on the player's.
        game.avatarManager.CreateDefaultLooks();
        long hat = game.CreateNewGear("FlowerCrownGearTemplate").gid;
        game.LevelUpGear(hat, 15, IdleNum.zero);
        GearInfoViewExt.PutOn(game, 0, hat, GearSlot.Head);
        // An order that just some draws break would slip through a single check, so the draw is
        // repeated.
        for (int round = 0; round < 200; round++)
        {
            Neighbor[] pairs = NeighborMaker.Draw(game).choices!;
            Assert.Equal([null, SpecType.WatchAd, SpecType.Gems], pairs.Select(static pair => pair.cost?.specType));
            // OrderBy is stable, so pairs with equal shares pass: shares of 2, 2, 3 are in order,
            // while 2, 3, 2 would fail.
            Assert.Equal(pairs.OrderBy(Wearables.ShareOf), pairs);
        }
    }

    [Fact]
    public void Neighbours_stay_if_their_visit_ends_during_the_tea_break_that_extends_it()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        AvatarManager avatars = game.avatarManager;
        AvatarGardenAISubController feature = modes.gardenGameAI.GetAISubController<AvatarGardenAISubController>()!;
        feature.GeneratePossibleNeighbors();
        Neighbor guests = avatars.neighborChoices!.choices![0];
        feature.InviteNeighbor(guests.neighborId, static error => Assert.Null(error));
        // This handler runs inside WatchAdToExtendInvite, when the view is counted. It ends the
        // visit at that moment, so the call must bring the guests back afterwards. It has to be
        // subscribed before the call.
        game.ModelEventPlayerStatUpdated.Subscribe(data =>
        {
            if (data.playerStat != PlayerStat.AdViews)
                return;
            avatars.invNeighborUntil = IdleTimer.CreateEmpty();
            feature.OnUpdateFourFPS(0.25f);
            Assert.Null(avatars.invNeighbor);
        });
        feature.WatchAdToExtendInvite(static error => Assert.Null(error));
        Assert.Same(guests, avatars.invNeighbor);
        // The handler emptied the timer, so this time can't be left over from the first
        // invitation.
        Assert.True(avatars.invNeighborUntil.GetSecLeft() > 1700);
    }

    [Fact]
    public void No_tea_break_is_used_up_if_the_visit_cannot_be_extended()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        AvatarGardenAISubController feature = modes.gardenGameAI.GetAISubController<AvatarGardenAISubController>()!;
        feature.GeneratePossibleNeighbors();
        feature.InviteNeighbor(game.avatarManager.neighborChoices!.choices![0].neighborId, static error => Assert.Null(error));
        game.GrantLoot(new LootChest(SpecType.Voucher, new IdleNum(5)), AnalyticsSource.Cheat);
        PlayedGame.EmptyKettle(game, "Neighbor");

        // Each answer overwrites the one before, so the check below sees that of the last call.
        string? answer = null;
        for (int cup = 0; cup < 4; cup++)
            feature.WatchAdToExtendInvite(error => answer = error);

        Assert.Equal("Neighbor/Longest", answer);
        // Of 5 vouchers, 2 are gone after four calls, so a refused call must not take one.
        Assert.Equal(new IdleNum(3), game.GetResourceCount(SpecType.Voucher));
        // The timer runs on while the test does, hence the margin of 5 seconds below the limit.
        Assert.InRange(game.avatarManager.invNeighborUntil.GetSecLeft(), AvatarGardenAISubControllerExt.LongestStaySec - 5,
            AvatarGardenAISubControllerExt.LongestStaySec);
    }
}
