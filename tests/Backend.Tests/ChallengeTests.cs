/*
 * Plays the house challenge through the game's own rules: handing in a room, getting it rated and
 * rewarded, and voting between rooms of others. The rules are called by name through `Hook`, and
 * those that ask the server answer in a callback. Claim and Options wait for that callback, while
 * Submit returns at once and leaves the waiting to its caller. A test begins with Start, which
 * also loads the game modes that the helpers work on. After a restart, Load must run again before
 * a helper is used.
 */
using System.Numerics;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

public sealed class ChallengeTests : IDisposable
{
    private readonly GameRun game = new();
    /// <summary>
    /// Replaced by each Load. Houses and Feature look it up on every use, so they follow a restart,
    /// but a house kept in a local variable would belong to the old run.
    /// </summary>
    private GameModes modes = null!;

    private HouseGame Houses => modes.houseGame;

    private ChallengeHouseAISubController Feature => modes.houseGameAI.GetAISubController<ChallengeHouseAISubController>()!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_submitted_challenge_room_is_rated_the_next_day_and_rewarded_once()
    {
        Start();
        HouseChallengeEventDef season = HouseChallengeEventDef.GetCurActive()!;
        HouseChallengeDef def = season.GetHouseChallengeDefReadyForEntry()!;
        // The event house must exist, built from the challenge's template, before pieces can be
        // placed in it.
        Houses.houseManager.SetHouse(HouseType.Event, new House(HouseType.Event, def.houseTemplateId));
        string id = def.GetChallengeHouseId();

        // An empty room is refused.
        Submit(id, () => throw new InvalidOperationException("it was taken"));
        game.Sync();
        HouseDecorTags style = Hook.For<HouseChallengeDef>("GetRequiredTagType").Ask(HouseDecorTags.None, def);
        // Takes up to three floor pieces that share at least one style flag with the challenge,
        // three copies of each, so at most nine.
        foreach (HouseDecorTemplate piece in LoadedData.Get<HouseDecorTemplateModel>().All.Where(d => (d.decorTag & style) != 0
            && d.decorType == HouseDecorType.FloorItem).Take(3).SelectMany(static d => new[] { d, d, d }))
            Place(piece.templateId);
        // Also place the pieces that the challenge requires.
        foreach (LootChest needed in def.hDecorReq ?? [])
            for (int i = 0; i < needed.dropCount.Standard(); i++)
                Place(needed.dropType!);
        // Read from the house instead of being calculated, since the required pieces come on top
        // and Place ignores the result of the rule.
        int placed = Houses.houseManager.GetHouse(HouseType.Event)!.decorsInUse[HouseDecorType.FloorItem].Count;
        double honey = Count(SpecType.Honey);
        bool isIn = false;
        Submit(id, () => isIn = true);
        game.Until(() => isIn);
        Assert.Equal(60, Count(SpecType.Honey) - honey);
        ChallengeHouse handedIn = Houses.auxChallengeHouseManager!.GetChallengeHouse(id)!;
        // A rating of -1 means that the room isn't rated yet. The number of floor pieces shows
        // that the whole room was handed in.
        Assert.Equal((ChallengeHouseStatus.Submitted, -1f, placed),
            (handedIn.status, handedIn.normalizedRating, handedIn.decorsInUse[HouseDecorType.FloorItem].Count));

        // The reward is given exactly once, whether the game crashes before or after the reward is saved.
        for (int i = 0; i < 2; i++)
        {
            // The first round kills the game with no sync since the submission, the second one
            // after the sync below. The honey must be 60 above the earlier count both times.
            game.KillAndStart();
            Load();
            // Runs one tick of the feature by hand, a quarter of a second long, to give it the
            // chance to pay the reward again.
            Feature.OnUpdateFourFPS(0.25f);
            Assert.Equal(60, Count(SpecType.Honey) - honey);
            game.Sync();
        }

        // The rating stays hidden until the next morning.
        Assert.False(Claim(season.id, id));
        game.Pass(TimeSpan.FromDays(1));
        Assert.True(Claim(season.id, id));
        Assert.InRange(Houses.auxChallengeHouseManager!.GetChallengeHouse(id)!.normalizedRating, 0.2f, 1f);
    }

    [Fact]
    public void A_player_can_vote_five_times_a_day_between_two_challenge_rooms()
    {
        Start();
        HouseChallengeDef def = HouseChallengeEventDef.GetCurActive()!.GetHouseChallengeDefReadyForEntry()!;
        var seen = new HashSet<string>();
        for (int i = 0; i < 5; i++)
        {
            ChallengeHouseVoteOption[] options = Options()!;
            // Asking again shows the same two rooms.
            Assert.Equal(options.Select(static o => o.pid), Options()!.Select(static o => o.pid));
            Assert.All(options, static o => Assert.NotEmpty(o.house!.decorsInUse));
            // Add returns false for a known id, so the first room of each pair must be new in all
            // five rounds. The second room isn't checked.
            Assert.True(seen.Add(options[0].pid!));
            bool? isCounted = null;
            Rule("VoteToServer").Call<ChallengeHouseAISubController, string, string, string[], Action<bool>>(Feature, options[0].eventId!,
                def.GetChallengeHouseId(), [options[1].pid!], done => isCounted = done);
            game.Until(() => isCounted != null);
            Assert.True(isCounted);
        }
        // With the five votes used up, the callback still comes, but with null instead of a pair.
        Assert.Null(Options());
        Assert.Equal(0, Hook.For<HouseGame>("GetChallengeHouseNumVotesLeft").Ask(-1, Houses));
        // Compares the whole balance, not a difference as in the test above, so honey owned at the
        // start would count too.
        Assert.Equal(100, Count(SpecType.Honey));
        game.Pass(TimeSpan.FromDays(1));
        Assert.NotNull(Options());
    }

    private void Start()
    {
        game.Start();
        Load();
    }

    private void Load()
    {
        modes = new GameModes();
        modes.Load(game.Save.playerData);
        // The helpers need this manager's data, which isn't there yet when the modes have loaded.
        game.Until(() => MetaManager.instance!.GetSubManager<PlayerAuxSubManager>()!.IsInit());
    }

    private static HookRef Rule(string name) => Hook.For<ChallengeHouseAISubController>(name);

    private void Submit(string id, Action taken) => Rule("SubmitChallengeHouseToServer").Call(Feature, id, "", taken);

    private void Place(string piece) =>
        Hook.For<HouseGame>("CreateHouseDecorInstanceOnly")
            .Ask(-1L, Houses, HouseType.Event, piece, false, true, Vector2.Zero, Vector2.One, false);

    private double Count(SpecType kind) => Houses.GetResourceCount(kind).Standard();

    private bool Claim(string eventId, string id)
    {
        // Null means that no answer has come yet, which keeps a refusal (false) apart from
        // waiting.
        bool? answer = null;
        Rule("ClaimChallengeHouseWithServer")
            .Call<ChallengeHouseAISubController, string, string, Action<bool>>(Feature, eventId, id, done => answer = done);
        game.Until(() => answer != null);
        return answer!.Value;
    }

    private ChallengeHouseVoteOption[]? Options()
    {
        (bool IsThere, ChallengeHouseVoteOption[]? Value) answer = default;
        // Null is a valid answer here, so a separate flag records that the callback has run.
        // Waiting for a non-null value would hang after the fifth vote.
        Rule("RequestVoteStartWithServer")
            .Call<ChallengeHouseAISubController, Action<ChallengeHouseVoteOption[]?>>(Feature, options => answer = (true, options));
        game.Until(() => answer.IsThere);
        return answer.Value;
    }
}
