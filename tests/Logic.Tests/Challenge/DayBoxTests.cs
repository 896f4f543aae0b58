/*
 * Follows the daily box over many days with a clock that the tests move by hand. One test opens
 * the panel and asks for the ad swap on each day, comparing the box before and after; the other
 * keeps a box and moves on until its task returns. Both need a played game first.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests;

public sealed class DayBoxTests : IDisposable
{
    private const int Days = 28;

    private readonly GameClock clock = new(new DateTimeOffset(2027, 3, 1, 9, 0, 0, TimeSpan.Zero));

    public void Dispose()
    {
        clock.Dispose();
        Scenes.Clear();
    }

    [Fact]
    public void Swapping_the_daily_box_brings_only_other_pieces_and_is_not_offered_where_there_are_none()
    {
        HouseGameAI ai = PlayedGame.Begin().houseGameAI;
        HouseGame houses = ai.context.Game;
        ai.WatchAd = static (_, done) => done(AdViewState.Success);
        int swapped = 0;
        for (int day = 0; day < Days; day++, clock.Now = clock.Now.AddDays(1))
        {
            string[] before = Content();
            UIChallengeGachaOpeningView panel = GameObject.Instantiate(Templates.Load<UIChallengeGachaOpeningView>("challenge/box_open")!);
            panel.Initialize(houses, null!, [], null, showItemListOnly: true);
            ai.GetAISubController<ChallengeHouseAISubController>()!.WatchAdToRerollGacha();

            bool isOffered = panel.rerollButton!.GameObject.ActiveSelf;
            // With no swap on offer, the call must leave the box as it was. Intersect drops
            // duplicates, so this case also needs a box without repeated pieces.
            Assert.Equal(isOffered ? [] : before, Content().Intersect(before));
            swapped += isOffered ? 1 : 0;
        }
        // Both cases must occur within the 28 days, or one half of the check above would prove
        // nothing.
        Assert.InRange(swapped, 1, Days - 1);

        string[] Content() => [.. DayBox.Items(houses).Select(static item => item.dropType!)];
    }

    [Fact]
    public void The_daily_box_can_be_taken_again_when_the_same_task_comes_in_a_later_season()
    {
        HouseGame houses = PlayedGame.Begin().houseGame;
        string task = Challenges.Today!.GetChallengeHouseId();
        DayBox.Keep(houses);
        Assert.True(DayBox.IsKept(houses));
        // The step comes before the comparison, because today's task would match at once.
        do
            clock.Now = clock.Now.AddDays(1);
        while (Challenges.Today!.GetChallengeHouseId() != task);
        Assert.False(DayBox.IsKept(houses));
    }
}
