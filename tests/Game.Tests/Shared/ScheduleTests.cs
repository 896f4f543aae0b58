/*
 * Checks the calendars of timed events: which event is active at a given second, how rows repeat,
 * how IDs lead back to dates, and which calendars the verifier rejects. A test writes a table as
 * JSON with Define, moves the game clock with At or SetTime, and then asks the static lookup
 * methods of the event classes. Times are Unix seconds counted from Start. The clock and the
 * loaded tables are shared state, so the order of these calls matters. Tiers of rewards are
 * checked here, too.
 */
using Merrowdale.Tests.Model;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Template;
using Tolvane.Util.Config;

namespace Merrowdale.Tests.StaticDataTests;

public class ScheduleTests : GameFixture
{
    private const long Day = 86400;

    /// <summary>
    /// Makes this test assembly the logic module, so that rules such as ConfigUtilExt, which
    /// supplies the player's groups, come from here.
    /// </summary>
    public ScheduleTests() => LogicModule.Use(typeof(ScheduleTests).Assembly);

    public override void Dispose()
    {
        // Groups is static and would carry over into the next test, so it returns to its initial
        // value.
        ConfigUtilExt.Groups = 1;
        base.Dispose();
    }

    [Fact]
    public void An_event_runs_from_its_first_second_to_its_last()
    {
        Define<FestivalDefModel>($$"""[{"id":"f","startAt":{{Start}},"endAt":{{Start + 10}}}]""");
        // Both ends belong to the event: second 10 is still active, second 11 isn't.
        Assert.Equal([null, "f", "f", null], new[] { -1, 0, 10, 11 }.Select(after => At(Start + after, FestivalDef.GetActive)?.id));
    }

    [Fact]
    public void Of_two_overlapping_events_the_one_that_started_first_stays_active()
    {
        // The later event comes first in the table, so the order of rows can't give the right
        // answer by chance. At second 6 both are running, and at 11 only the late one is.
        Define<BattlePassDefModel>(
            $$"""[{"id":"late","startAt":{{Start + 5}},"endAt":{{Start + 30}}},{"id":"early","startAt":{{Start}},"endAt":{{Start + 10}}}]""");
        Assert.Equal(["early", "early", "late"], new[] { 1, 6, 11 }.Select(after => At(Start + after, BattlePassDef.GetActive)!.id));
    }

    /// <summary>
    /// The groups are bit flags. Event 1 and player 3 share a bit, while 2 and 1 share none. In the
    /// last case only the sign bit is shared, which makes the combined value negative, and that
    /// must not count as a match.
    /// </summary>
    [Theory]
    [InlineData(0, 1, true, false)]
    [InlineData(1, 3, true, true)]
    [InlineData(2, 1, false, false)]
    [InlineData(int.MinValue, int.MinValue, false, false)]
    public void Events_without_groups_are_open_to_all_players_but_races_are_not(int eventGroups, int playerGroups, bool isPet, bool isRace)
    {
        ConfigUtilExt.Groups = playerGroups;
        string def = $$"""[{"id":"e","startAt":{{Start}},"endAt":{{Start + 10}},"grpFlags":{{eventGroups}}}]""";
        Define<PetEventDefModel>(def);
        Define<LiveEventDefModel>(def);
        Assert.Equal((isPet, isRace), (PetEventDef.GetActive() != null, LiveEventDef.GetActive() != null));
    }

    [Fact]
    public void The_next_event_is_the_earliest_whatever_the_order()
    {
        Define<PetEventDefModel>(
            $$"""[{"id":"b","startAt":{{Start + 20}},"endAt":{{Start + 30}}},{"id":"a","startAt":{{Start + 5}},"endAt":{{Start + 9}}}]""");
        Assert.Equal("a", PetEventDef.GetNextUpcomingEvent()!.id);
    }

    [Fact]
    public void Events_that_repeat_come_again_for_ever()
    {
        // Three rows start on days 0, 8 and 16, last four days each and repeat after 24 days. The
        // first and third are both MagicSchool, with houses 0 and 1, so one round uses up two of
        // its houses.
        var events = Enumerable.Range(0, 3)
            .Select(i => new MergeEventDef(i == 1 ? MergeEventType.Mermaid : MergeEventType.MagicSchool, Time(i * 8 * Day),
                Time((i * 8 + 4) * Day), i == 2 ? 1 : 0)
            { repeatSec = 24 * Day });
        Define<MergeEventDefModel>(SerializerUtil.Serialize(events.ToList()));
        LoadedData.Get<MergeEventDefModel>().ExporterVerify();

        // Years later the same events repeat with new houses, and the calendar is still valid.
        MergeEventDef later = At(Start + (24 * 100 + 16) * Day, MergeEventDef.GetActive)!;
        // Day 16 of round 100 belongs to the third row. Its house is 1 + 100 * 2 = 201, because
        // MagicSchool appears twice in a round.
        Assert.Equal((MergeEventType.MagicSchool, 201, Start + (24 * 100 + 16) * Day), (later.eventType, later.houseIndex, later.startAt));
        // Looking up the ID gives the very same object, not an equal copy.
        Assert.Same(later, MergeEventDef.GetById(later.id));
        // The third event ends on day 20 and the next round starts on day 24, so day 21 is empty.
        Assert.Null(At(Start + (24 * 100 + 21) * Day, MergeEventDef.GetActive));

        // After a year away, the player's unfinished event can still be found by its ID. An ID with a date on which no event began finds
        // nothing.
        MergeEventDef left = At(Start + (24 * 120 + 1) * Day, () => MergeEventDef.GetById(later.id))!;
        Assert.Equal((later.startAt, later.houseIndex), (left.startAt, left.houseIndex));
        Assert.Null(MergeEventDef.GetById("NightSchool_H7_Y2026_M1_D1"));
        // Moving the clock and looking up old IDs must not leave the calendar in a state that the
        // verifier rejects.
        LoadedData.Get<MergeEventDefModel>().ExporterVerify();
    }

    /// <summary>A new row in a table shifts its whole calendar. Events that have already begun must keep their dates.</summary>
    [Fact]
    public void A_new_row_in_the_calendar_keeps_the_dates_of_running_events()
    {
        // This is one day into the first row of the two-row tables, after 1000 rounds of eight
        // days. The table with one row has a round of four days, so it is also one day into an
        // event.
        const long Now = Start + (1000 * 8 + 1) * Day;
        Define<LiveEventDefModel>(Races(LiveEventType.RacePirate, LiveEventType.RaceMermaid));
        Define<MergeEventDefModel>(Schools(MergeEventType.MagicSchool));
        Define<HouseChallengeEventDefModel>(Tasks("Nook", "Nap"));
        LiveEventDef race = At(Now, LiveEventDef.GetActive)!;
        // At has left the clock at Now, so this and the next lookup use the same time.
        MergeEventDef school = MergeEventDef.GetActive()!;
        HouseChallengeEventDef season = HouseChallengeEventDef.GetCurActive()!;

        // With three rows a round takes 12 days. Day 8001 is then day 9 of a round, which falls in
        // the third row, RaceMermaid, instead of RacePirate.
        Define<LiveEventDefModel>(Races(LiveEventType.RaceTrain, LiveEventType.RacePirate, LiveEventType.RaceMermaid));
        Define<MergeEventDefModel>(Schools(MergeEventType.Mermaid, MergeEventType.MagicSchool));
        Define<HouseChallengeEventDefModel>(Tasks("Club", "Nook", "Nap"));
        Assert.NotEqual(race.eventType, LiveEventDef.GetActive()!.eventType);
        LiveEventDef same = LiveEventDef.GetById(race.id)!;
        Assert.Equal((race.eventType, race.startAt, race.endAt), (same.eventType, same.startAt, same.endAt));
        Assert.Equal((school.startAt, school.houseIndex),
            (MergeEventDef.GetById(school.id)!.startAt, MergeEventDef.GetById(school.id)!.houseIndex));
        // The new calendar has Nap on this day, so the Nook challenge must be found through the ID
        // of the season that was already running.
        Assert.Equal(season.challenges[0].voteEnd,
            HouseChallengeEventDef.GetEventDef(season.id, "Nook_0")!.GetHouseChallengeDef("Nook_0")!.voteEnd);

        // Once told to continue, the old race stays active up to and including its last second.
        // The new calendar takes over one second later.
        LoadedData.Get<LiveEventDefModel>().Continue(same);
        Assert.Equal([race.id, race.id], new[] { Now, race.endAt }.Select(time => At(time, LiveEventDef.GetActive)!.id));
        Assert.NotEqual(race.eventType, At(race.endAt + 1, LiveEventDef.GetActive)!.eventType);

        // A race includes its last second, so it ends one second before the next one starts.
        static string Races(params LiveEventType[] types) =>
            Rows(types, static (type, from) => new LiveEventDef(type, RaceRewardType.Gems, null, from, from.AddDays(4).AddSeconds(-1), 1));
        static string Schools(params MergeEventType[] types) =>
            Rows(types, static (type, from) => new MergeEventDef(type, from, from.AddDays(4), 0));
        static string Tasks(params string[] rooms) =>
            Rows(rooms, static (room, from) =>
                new HouseChallengeEventDef(from, from.AddDays(4).AddSeconds(-1),
                    [new HouseChallengeDef { houseTemplateId = room, voteEnd = from.AddDays(1).ToUnixTimeSeconds() }]));
        // Gives row i the start day i * 4 and makes the whole table repeat after its last row, so
        // two rows repeat after 8 days and three after 12.
        static string Rows<TKind, T>(TKind[] kinds, Func<TKind, DateTimeOffset, T> make)
            where T : ScheduledDef => SerializerUtil.Serialize(kinds.Select((kind, i) =>
        {
            T def = make(kind, Time(i * 4 * Day));
            def.repeatSec = kinds.Length * 4 * Day;
            return def;
        }).ToList());
    }

    /// <summary>
    /// The calendars are read while the game still uses the computer's wrong date. The right time comes from the backend later.
    /// </summary>
    [Theory]
    [InlineData(-400)]
    [InlineData(-60)]
    [InlineData(60)]
    public void A_date_that_was_wrong_at_the_start_hides_no_event(int days)
    {
        // The table is defined and first asked under this wrong date, so anything the calendar
        // prepares then is in place before the clock moves.
        SetTime(Start + 4000 * Day);
        Define<FestivalDefModel>(
            $$"""[{"id":"SeasonalNewYear_Y2026_M1_D1","startAt":{{Start}},"endAt":{{Start + 10 * Day}},"repeatSec":{{20 * Day}}}]""");
        Assert.NotNull(FestivalDef.GetActive());
        // A round takes 20 days and the offsets are multiples of 20, so the corrected time is
        // exactly the first second of a round. For -60, day 3940 starts round 197.
        FestivalDef now = At(Start + (4000 + days) * Day, FestivalDef.GetActive)!;
        Assert.Equal(Start + (4000 + days) * Day, now.startAt);
        Assert.Same(now, FestivalDef.GetById(now.id));
    }

    [Fact]
    public void Ids_name_type_and_day_in_every_country()
    {
        DateTimeOffset day = new(2027, 3, 9, 7, 0, 0, TimeSpan.Zero);
        // Month and day have no leading zeros, and the date is that of the start.
        Assert.Equal("SeasonalSpring_Y2027_M3_D9", new FestivalDef(FestivalType.SeasonalSpring, day, day.AddDays(1)).id);
        Assert.Equal("Mermaid_H4_Y2027_M3_D9", new MergeEventDef(MergeEventType.Mermaid, day, day.AddDays(4), 4).id);
        Assert.Equal("Otter_Y2027_M3_D9_7d", PetEventDef.Create_EarlyPets7Day("Otter", day).id);
        // A season's ID holds its start in Unix seconds instead of a date.
        Assert.Equal("HChallenge_86400", new HouseChallengeEventDef(DateTimeOffset.FromUnixTimeSeconds(86400), day, []).id);
        Assert.Equal([2002, 2006, 2013],
            new[]
            {
                FestivalType.SeasonalValentine, FestivalType.SeasonalPride, FestivalType.SeasonalNewYear
            }.Select(t => (int)t.ToFestivalCurrency()));
    }

    [Fact]
    public void Tiers_are_found_by_points_and_by_rank()
    {
        var pass = new BattlePassDef
        {
            _cachedRewardTiers = [
            .. new[] { 0, 10, 30 }.Select(points => BattlePassRewardTier.Create(points, null, null))]
        };
        // The tier is the last one whose points have been reached: 29 is still in the tier from
        // 10, and 30 is in the next.
        Assert.Equal([0, 1, 1, 2, 2], new[] { 5, 10, 29, 30, 99 }.Select(pass.GetRewardIndexByPoints));

        LootChest gem = new(SpecType.Gems, 1);
        var race = new RaceRewardDef { rewardTiers = [new(1, 1, [gem, gem, gem, gem]), new(2, 3, [gem]), new(4, 10, [])] };
        // Rank 1 has four gems in its tier but gets three, so the rewards are capped. Ranks 50 and
        // 0 lie outside the tiers and must give an empty list without failing.
        Assert.Equal([3, 1, 0, 0], new[] { 1, 2, 50, 0 }.Select(rank => race.GetRewardTierByRank(rank).GetRewards().Count()));
    }

    /// <summary>
    /// Each row pairs a part of the expected message with a calendar that causes it. The first race
    /// lasts one second too long, the second race of the next calendar starts one second late, and
    /// the last calendar is well formed but has too few races.
    /// </summary>
    public static TheoryData<string, string> BrokenCalendars => new()
    {
        { "invalid duration", $$"""[{"startAt":{{Start}},"endAt":{{Start + 4 * Day}}}]""" },
        { "must start at", $$"""[{"startAt":{{Start}},"endAt":{{Start + 4 * Day - 1}}},{"startAt":{{Start + 4 * Day + 1}},"endAt":{{Start + 8 * Day}}}]""" },
        { "insufficient data", $$"""[{"startAt":{{Start}},"endAt":{{Start + 4 * Day - 1}}}]""" },
    };

    [Theory]
    [MemberData(nameof(BrokenCalendars))]
    public void A_race_calendar_with_a_fault_is_not_shipped(string fault, string calendar)
    {
        Define<LiveEventDefModel>(calendar);
        Assert.Contains(fault, Assert.Throws<InvalidDataException>(LoadedData.Get<LiveEventDefModel>().ExporterVerify).Message);
    }

    [Fact]
    public void No_challenge_comes_twice_in_a_month()
    {
        // The templates must be defined before the challenges that name them are created.
        Define<HouseTemplateModel>("""
            [{"$type":"Tolvane.Merrowdale.Template.ChallengeHTemplate","templateId":"FarmStayChallengeHTemplate"},{"$type":"Tolvane.Merrowdale.Template.ChallengeHTemplate","templateId":"FarmStayBadChallengeHTemplate"}]
            """);
        HouseChallengeDef[] days =
        [
            HouseChallengeDef.Create("FarmStayChallengeHTemplate", 0), HouseChallengeDef.Create("FarmStayBadChallengeHTemplate", 1)
        ];
        Define<HouseChallengeEventDefModel>(
            SerializerUtil.Serialize(new List<HouseChallengeEventDef> { new(Time(0), Time(4 * Day - 1), days) }));
        // The two names differ only by Bad, yet they count as the same challenge, so the verifier
        // reports the second one.
        Assert.Contains("FarmStayBadChallengeHTemplate on",
            Assert.Throws<InvalidDataException>(LoadedData.Get<HouseChallengeEventDefModel>().ExporterVerify).Message);
    }

    private static DateTimeOffset Time(long secondsAfterStart) => DateTimeOffset.FromUnixTimeSeconds(Start + secondsAfterStart);

    /// <summary>
    /// The clock stays at the given time afterwards, so later lookups in the same test see it, too.
    /// </summary>
    private T At<T>(long time, Func<T> ask)
    {
        SetTime(time);
        return ask();
    }
}
