/*
 * Moves the clock back a year under a running game and checks that the tea pass and the season's
 * guest don't wait for the old date to return.
 */
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Season;
using Tolvane.Merrowdale.Store;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Store;

public sealed class TeaPassTests : IDisposable
{
    private readonly GameClock clock = new(new DateTimeOffset(2028, 3, 1, 9, 0, 0, TimeSpan.Zero));

    public void Dispose() => clock.Dispose();

    /// <summary>The clock of another computer can be right where that of the first one was a year ahead.</summary>
    [Fact]
    public void The_tea_pass_and_the_seasons_guest_go_on_when_a_save_from_a_future_date_is_opened()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        game.storeManager.IncPurchaseCount(TeaPass.OfferId, 1);
        TeaPass.OnUpdate(game);
        // Ends the guest's absence only after the 2028 date, so from 2027 it lies more than a year
        // ahead.
        game.avatarManager.bpGuestInvCD = ServerTime.Unix + SeasonGuest.AwaySec;

        clock.Now = clock.Now.AddYears(-1);
        int mornings = TeaPass.MorningsLeft(game);
        TeaPass.OnUpdate(game);
        Assert.Equal(mornings - 1, TeaPass.MorningsLeft(game));
        // A second update on the same day must not use up another morning.
        TeaPass.OnUpdate(game);
        Assert.Equal(mornings - 1, TeaPass.MorningsLeft(game));
        game.battlePassManager.battlePassId = BattlePassDef.GetActive()!.id;
        SeasonGuest.Follow(modes.gardenGameAI.context);
        Assert.True(SeasonGuest.IsHere(game));
    }
}
