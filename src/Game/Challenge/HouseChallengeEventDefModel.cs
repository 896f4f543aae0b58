/*
 * Looks up challenge seasons, including those whose challenge has moved in the calendar, and
 * checks the calendar's rules. ExporterVerify first checks the chain of seasons, then runs
 * CheckSpacing with the key from Prompt, and again with the key from DecorSet. CheckSpacing walks
 * through the seasons day by day and remembers the last use of each key. It collects the conflicts
 * of one rule and throws them together, so a failed rule keeps the later ones from running.
 */
using System.Globalization;

namespace Tolvane.StaticData;

public class HouseChallengeEventDefModel : ScheduleModel<HouseChallengeEventDef>
{
    private const int MinimumPromptSpacingDays = 30, MinimumDecorSetSpacingDays = 30;
    private const string SpacingValidationStartDateUtc = "2026-11-28T00:00:00Z";

    private static readonly DateTimeOffset SpacingValidationStartAt = DateTimeOffset.Parse(SpacingValidationStartDateUtc,
        CultureInfo.InvariantCulture);

    /// <summary>Groups of houses with nearly the same task. <see cref="CheckSpacing"/> treats each group as one task.</summary>
    private static readonly string[][] PromptAliasGroups =
    [
        [
            "ToiletDocChallengeHTemplate", "ToiletArchChallengeHTemplate", "ToiletAthleteChallengeHTemplate",
            "ToiletLeisureChallengeHTemplate"
        ],
        ["MumBdayAstroChallengeHTemplate", "MumBdayCelebChallengeHTemplate", "MumBdayCactusChallengeHTemplate"],
        ["WoodPlantBeautyChallengeHTemplate", "WoodPlantInterestingChallengeHTemplate"],
        ["FarmStayChallengeHTemplate", "FarmStayBreakfastChallengeHTemplate", "FarmStayBadChallengeHTemplate"],
        ["AdultMovieChallengeHTemplate", "KidsMovieChallengeHTemplate"],
        ["BoatDinnerDateChallengeHTemplate", "SunsetDinnerChallengeHTemplate"],
        ["TeaPartySoftToysChallengeHTemplate", "DaughtersTeaPartyAgainChallengeHTemplate"],
    ];

    private readonly record struct Use(string HouseId, DateTimeOffset Day);

    public override void ExporterVerify()
    {
        ScheduleRules.CheckFourDayChain(All);
        CheckSpacing("Prompt spacing", MinimumPromptSpacingDays, Prompt, (now, last, _) =>
            $"{now.HouseId} on {now.Day:yyyy-MM-dd HH:mm:ss} UTC repeats {last.HouseId} from {last.Day:yyyy-MM-dd HH:mm:ss} UTC; "
            + $"prompts (including aliases and tag variants) must be at least {MinimumPromptSpacingDays} days apart.");
        CheckSpacing("Decor-set spacing", MinimumDecorSetSpacingDays, DecorSet, (now, last, set) =>
            $"{now.HouseId} on {now.Day:yyyy-MM-dd HH:mm:ss} UTC reuses the decor set of {last.HouseId} from {last.Day:yyyy-MM-dd HH:mm:ss} UTC; "
            + $"identical decor sets must be at least {MinimumDecorSetSpacingDays} days apart. Set: {set}");
    }

    /// <summary>
    /// Returns the season with this ID. If a changed calendar has moved the challenge to another season, returns a copy of that season with
    /// the start time that the ID contains.
    /// </summary>
    internal HouseChallengeEventDef? GetById(string? id, string? challengeHouseId) =>
        GetById(id) is { } season && season.GetHouseChallengeDef(challengeHouseId) == null
            ? (HouseChallengeEventDef?)Written.FirstOrDefault(s => s.GetHouseChallengeDef(challengeHouseId) != null)?.On(id!) : GetById(id);

    /// <summary>
    /// Checks that challenges with the same task, or the same set of decor, are at least this many days apart. Throws if they aren't.
    /// <paramref name="keyOf"/> returns what is compared.
    /// </summary>
    private void CheckSpacing(string rule, int days, Func<string, string> keyOf, Func<Use, Use, string, string> describe)
    {
        var lastUses = new Dictionary<string, Use>();
        var faults = new List<string>();
        // The order by start matters: a day visited after a later one would give a negative gap,
        // which is below the limit and would be reported as a conflict.
        foreach (HouseChallengeEventDef season in All.OrderBy(static d => d.startAt))
            for (int day = 0; day < season.challenges.Length; day++)
            {
                // The day follows from the position in the array, not from the challenge's own
                // submitStart: index 2 is two days after the season's start. The array must
                // therefore hold one challenge a day, in order.
                var use = new Use(season.challenges[day].houseTemplateId, DateTimeOffset.FromUnixTimeSeconds(season.startAt).AddDays(day));
                string key = keyOf(use.HouseId);
                // DecorSet gives an empty key for a house without default decor. Skipping it keeps
                // such houses from counting as reuses of one set.
                if (key == "")
                    continue;
                // Days before the start date can't fail themselves, but a later day can still
                // conflict with them. With a limit of 30, a gap of 29 days fails and one of
                // exactly 30 passes.
                if (use.Day >= SpacingValidationStartAt && lastUses.TryGetValue(key, out Use last) && (use.Day - last.Day).TotalDays < days)
                    faults.Add(describe(use, last, key));
                // Recorded for exempt and conflicting days too, so the gap is measured from the
                // latest use. Uses on days 0, 20 and 45 give gaps of 20 and 25, and both are
                // reported.
                lastUses[key] = use;
            }
        if (faults.Count > 0)
            throw new InvalidDataException($"[HouseChallengeEventDefModel] {rule} failed:\n" + string.Join('\n', faults));
    }

    /// <summary>
    /// The first ID of a group is the key for the whole group, so its position matters only for
    /// being the same for all members. An ID in no group is its own key. The tag index isn't part
    /// of the key, so the same house with another tag counts as a repeat.
    /// </summary>
    private static string Prompt(string houseId) => Array.Find(PromptAliasGroups, g => g.Contains(houseId))?[0] ?? houseId;

    private static string DecorSet(string houseId)
    {
        // Without a challenge template there is no decor to compare, so this stops the check at
        // once instead of adding to the list of conflicts.
        if (HouseTemplate.GetById(houseId) is not ChallengeHTemplate house)
            throw new InvalidDataException("[HouseChallengeEventDefModel] Missing challenge template: " + houseId);
        // Adds up the counts for each ID and sorts the IDs, so that the order and the splitting of
        // entries don't matter: b 1, a 2, b 1 gives "a:2|b:2".
        return string.Join('|',
            house.defaultChallengeDecors.GroupBy(static p => p.key).OrderBy(static g => g.Key, StringComparer.Ordinal)
            .Select(static g => $"{g.Key}:{g.Sum(static p => p.value)}"));
    }
}
