namespace Tolvane.Merrowdale.Challenge;

/// <summary>Converts a room's rating to hearts and rewards.</summary>
internal static class Ratings
{
    internal const int MostHearts = 5;
    private const float FourHearts = 0.7f, FiveHearts = 0.9f;

    internal static float Hearts(float normalizedRating) =>
        normalizedRating >= FiveHearts ? MostHearts : Math.Clamp(normalizedRating, 0, 1) * MostHearts;

    /// <summary>The hearts of a verdict: at least four if it brings the reward for four.</summary>
    internal static float VerdictHearts(float normalizedRating) =>
        Math.Max(normalizedRating >= FourHearts ? 4 : 0, Hearts(normalizedRating));

    internal static IEnumerable<LootChest> Reward(HouseChallengeDef? def, float normalizedRating) =>
        (normalizedRating >= FiveHearts ? def?.rewardFiveStar : normalizedRating >= FourHearts ? def?.rewardFourStar : null) ?? [];
}
