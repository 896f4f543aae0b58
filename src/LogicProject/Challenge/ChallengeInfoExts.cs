/*
 * Fills the panels that describe a room task: its bears, lent furniture, requirements, rewards,
 * deadlines, rating and daily box. Each class serves one panel and takes the task from the info
 * object it is given, mostly with a fallback for a missing one. Lists come from pools that are
 * emptied before they are filled, so a panel can be initialized again without doubled entries. The
 * rating also runs a routine, which shares its state with the other methods through the info
 * object.
 */
using System.Collections;
using System.Globalization;
using Lantern;
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows the bears named by the task's house template; without a template the list stays empty.
/// </summary>
public static class UIChallengeInfoUnitsExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoUnits info)
    {
        info.unitPool!.ReleaseAll();
        foreach (string id in info.GetHouseTemplate()?.tagUnitIds ?? [])
            info.unitPool.Get<UIUnitInfo>()?.Initialize(game, gameView, id);
    }
}

public static class UIChallengeInfoFeaturedDecorsExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoFeaturedDecors info)
    {
        string[] lent = [.. info.GetHouseTemplate()?.defaultChallengeDecors.Select(static piece => piece.key) ?? []];
        // Exactly one lent piece gets a panel of its own; two or more go to the pool. With none,
        // the single panel is hidden and the pool stays empty.
        info.singleDecorPanel?.SetActive(lent.Length == 1);
        info.multiDecorPool?.ReleaseAll();
        if (lent.Length == 1)
            info.singleDecorInfo?.Initialize(game, gameView, lent[0]);
        else
            foreach (string id in lent)
                info.multiDecorPool?.Get<UIHouseDecorInfo>()?.Initialize(game, gameView, id);
    }
}

/// <summary>The style that is asked for, and how far the room is.</summary>
public static class UIChallengeInfoRequirementsExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoRequirements info)
    {
        info.requireDecorPool?.ReleaseAll();
        if (info.ChallengeDef is { } def)
            info.requireDecorPool?.Get<UIHouseDecorTag>()?.Initialize(def.GetRequiredTagType());
        OnRefresh(game, gameView, info);
    }

    /// <summary>
    /// Can be called again as the room changes, since it rewrites only the text.
    /// </summary>
    public static void OnRefresh(HouseGame game, HouseGameView gameView, UIChallengeInfoRequirements info)
    {
        if (info.ChallengeDef is not { } def || info.requireText == null)
            return;
        // The event room counts only if it was begun for this very task. A room from another one
        // is treated as missing, so the counts start at 0.
        House? room = game.houseManager.challengeHouseDefId == def.GetChallengeHouseId() ? game.houseManager.GetHouse(HouseType.Event) : null;
        int needed = RoomJudge.StyleNeeded(def), inStyle = room == null ? 0 : RoomJudge.InStyle(room, def), pieces = room == null ? 0 : RoomJudge.Pieces(room).Count();
        // Style comes first, and the number of pieces is shown only once enough are in style. If 5
        // were needed, 3 would show as 3 of 5, and at 5 the text would change. The pieces are
        // capped, so a fuller room does not show more than is asked for.
        info.requireText.Text = inStyle < needed ? new StringParamLoc("Challenge/Needs", inStyle, needed) : new StringParamLoc("Challenge/NeedsPieces", Math.Min(pieces, RoomJudge.PiecesNeeded), RoomJudge.PiecesNeeded);
    }
}

public static class UIChallengeInfoRewardsExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoRewards info)
    {
        info.completeReward?.Initialize(game, gameView, info.ChallengeDef?.rewardSubmit);
        info.starRewardPool?.ReleaseAll();
        // Both calls add to the same pool, which is therefore emptied once before them and not in
        // Fill.
        Fill(game, gameView, info, info.FourStarRewards, 4, info.ChallengeDef?.rewardFourStar);
        Fill(game, gameView, info, info.FiveStarRewards, 5, info.ChallengeDef?.rewardFiveStar);
    }

    /// <summary>
    /// Notes the views in the given list as well, so that the four-heart and five-heart presents
    /// can be told apart although they share a pool. Without rewards the list ends up empty.
    /// </summary>
    private static void Fill(HouseGame game, HouseGameView gameView, UIChallengeInfoRewards info, List<UIChestInfo> shown, int hearts, LootChest[]? rewards)
    {
        shown.Clear();
        foreach (LootChest reward in rewards ?? [])
            if (info.starRewardPool?.Get<UIChestInfo>() is { } present)
            {
                present.Initialize(game, gameView, reward);
                present.GameObject.Find("Hearts/Text")?.GetComponent<Label>()?.Text = hearts.ToString(CultureInfo.InvariantCulture);
                shown.Add(present);
            }
    }


    /// <summary>
    /// Replaces the preview of possible rewards with those that this rating brings.
    /// </summary>
    public static void SetRating(HouseGame game, HouseGameView gameView, UIChallengeInfoRewards info, float normalizedRating)
    {
        info.RatingNormalized = normalizedRating;
        info.starRewardPool?.ReleaseAll();
        foreach (LootChest reward in Ratings.Reward(info.ChallengeDef, normalizedRating))
            info.starRewardPool?.Get<UIChestInfo>()?.Initialize(game, gameView, reward);
    }
}

public static class UIChallengeInfoTimerExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoTimer info) => OnUpdateFourFPS(game, gameView, info);

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIChallengeInfoTimer info)
    {
        if (info.ChallengeDef is not { } def)
            return;
        // True as soon as the room is submitted, even if its verdict is still to come. It decides
        // which of the two timers is visible.
        bool isJudged = Challenges.Submitted(game, info.EventDef?.id, def) != null;
        info.submitTimerPanel?.SetActive(!isJudged);
        info.voteTimerPanel?.SetActive(isJudged);
        info.submitTimerText?.Text = new StringParamLoc("Challenge/EndsIn", Challenges.TimeUntil(def.submitEnd));
        info.voteTimerText?.Text = new StringParamLoc("Challenge/VerdictIn", Challenges.TimeUntil(def.voteEnd));
    }
}

/// <summary>Hearts that fill one after the other, the last one as far as it goes.</summary>
public static class UIChallengeInfoRatingExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoRating info)
    {
        info.starRatingPool!.ReleaseAll();
        // One view for each possible heart. Show fills only views in use, so they must be taken
        // from the pool before a rating is displayed.
        for (int i = 0; i < Ratings.MostHearts; i++)
            info.starRatingPool.Get<UIChallengeRatingSingleView>();
        if (info.playAnimOnInitialize)
            info.PlayAnimation();
    }

    /// <summary>
    /// Shows the final rating at once and stores it for PlayAnimation, which reads it from there.
    /// Set the rating before starting the animation.
    /// </summary>
    public static void SetNormalizedRating(UIChallengeInfoRating info, float normalizedRating)
    {
        info.NormalizedRating = normalizedRating;
        Show(info, Ratings.Hearts(normalizedRating));
    }

    public static void PlayAnimation(UIChallengeInfoRating info)
    {
        // An earlier run is stopped first, or two routines would write to the same hearts.
        info.StopRoutine(info.AnimCoroutine);
        info.AnimCoroutine = info.StartRoutine(Fill(info));
    }

    /// <summary>
    /// Only asks for the end; the routine notices it at its next step. Without a running animation
    /// the flag stays false.
    /// </summary>
    public static void SkipAnimation(UIChallengeInfoRating info) => info.IsSkipAnim = info.IsPlayingAnim;

    /// <summary>Ends with its panel, or at once when the player can't wait.</summary>
    private static IEnumerator Fill(UIChallengeInfoRating info)
    {
        float hearts = Ratings.Hearts(info.NormalizedRating);
        (info.IsPlayingAnim, info.IsSkipAnim) = (true, false);
        // Goes from 0 to 1 in animDuration seconds: with 2 seconds and frames of 0.1, each step
        // adds 0.05, which makes about 20 steps.
        for (float part = 0; part < 1 && !info.IsSkipAnim; part += Clock.Delta / info.animDuration)
        {
            Show(info, hearts * Ease.InOutQuad.At(part));
            yield return null;
        }
        // The loop ends without showing the full value, so it is set here, after a skip too. The
        // flags are cleared before the callback, which then finds the animation over.
        Show(info, hearts);
        (info.IsPlayingAnim, info.IsSkipAnim) = (false, false);
        info.onAnimStarCompleted?.Invoke(hearts);
    }

    private static void Show(UIChallengeInfoRating info, float hearts)
    {
        info.DisplayRating = hearts;
        info.ratingText?.Text = new StringParamLoc("Challenge/Rating", MathF.Round(hearts, 1));
        // Each heart takes its own part of the rating: 3.4 fills three hearts, the fourth to 0.4,
        // and leaves the fifth empty.
        for (int i = 0; i < info.starRatingPool!.inUseCount; i++)
            info.starRatingPool.GetActiveObject<UIChallengeRatingSingleView>(i)!.fill!.FillAmount = Math.Clamp(hearts - i, 0, 1);
    }
}

/// <summary>The box of the day, closed or already emptied.</summary>
public static class UIChallengeInfoGachaExt
{
    /// <summary>
    /// Also runs when the box's items change, so whether it is kept is read anew each time. Without
    /// a template for the box, its picture is left as it is.
    /// </summary>
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoGacha info)
    {
        bool isKept = DayBox.IsKept(game);
        info.availablePanel?.SetActive(!isKept);
        info.timerPanel?.SetActive(isKept);
        if (DayBox.Template is { } box)
            info.lootboxInfo?.Initialize(game, gameView, new LootChest(SpecType.Lootbox, IdleNum.one, box.templateId));
        info.tagInfo?.Initialize(game, gameView, null);
        info.tagInfo?.SetTags(info.ChallengeDef?.GetRequiredTagType() ?? HouseDecorTags.None);
        info.itemCountText?.Text = new StringParamLoc(isKept ? "Challenge/BoxTomorrow" : "Challenge/BoxText");
    }

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIChallengeInfoGacha info) => info.timerText?.Text = Challenges.TimeUntil(info.ChallengeDef?.submitEnd ?? 0);

    public static void OnInfoButtonClick(HouseGame game, HouseGameView gameView, UIChallengeInfoGacha info) => UIChallengeGachaInfoViewExt.Open(game, gameView);

    /// <summary>
    /// Only requests the roll. The panel is rebuilt when the event for the updated items arrives.
    /// </summary>
    public static void OnOpenButtonClick(HouseGame game, HouseGameView gameView, UIChallengeInfoGacha info) =>
        gameView.ViewEventChallengeGachaRoll?.Invoke(EventDataPool.instance.GetViewEventChallengeGachaRollData());

    public static void OnModelEventChallengeGachaItemsUpdated(HouseGame game, HouseGameView gameView, UIChallengeInfoGacha info, ModelEventChallengeGachaItemsUpdatedData data) => OnInitialize(game, gameView, info);
}
