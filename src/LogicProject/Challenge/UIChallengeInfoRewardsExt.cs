/*
 * Shows the reward for submitting and, in one shared pool, the rewards for the rating.
 * OnInitialize lists what four and five hearts would bring; SetRating replaces that list with what
 * the given rating earns. It therefore has to come after OnInitialize, which would bring the full
 * list back.
 */
using System.Globalization;
using Lantern;
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

public static class UIChallengeInfoRewardsExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoRewards info)
    {
        info.completeReward?.Initialize(game, gameView, info.ChallengeDef?.rewardSubmit);
        // Emptied once before both calls of Fill, since emptying it inside Fill would remove the
        // four-heart rewards again.
        info.starRewardPool?.ReleaseAll();
        Fill(game, gameView, info, info.FourStarRewards, 4, info.ChallengeDef?.rewardFourStar);
        Fill(game, gameView, info, info.FiveStarRewards, 5, info.ChallengeDef?.rewardFiveStar);
    }

    private static void Fill(HouseGame game, HouseGameView gameView, UIChallengeInfoRewards info, List<UIChestInfo> shown, int hearts,
        LootChest[]? rewards)
    {
        // The widgets listed here went back to the pool, so the list starts anew and then holds
        // the ones just taken, in order.
        shown.Clear();
        foreach (LootChest reward in rewards ?? [])
            if (info.starRewardPool?.Get<UIChestInfo>() is { } present)
            {
                present.Initialize(game, gameView, reward);
                // The label is found by its path in the prefab; renaming those objects would leave
                // the number unset without an error.
                present.GameObject.Find("Hearts/Text")?.GetComponent<Label>()?.Text = hearts.ToString(CultureInfo.InvariantCulture);
                shown.Add(present);
            }
    }


    public static void SetRating(this UIChallengeInfoRewards info, float normalizedRating)
    {
        HouseGame game = info.Game!;
        HouseGameView gameView = info.GameView!;
        info.RatingNormalized = normalizedRating;
        info.starRewardPool?.ReleaseAll();
        foreach (LootChest reward in Ratings.Reward(info.ChallengeDef, normalizedRating))
            info.starRewardPool?.Get<UIChestInfo>()?.Initialize(game, gameView, reward);
    }
}
