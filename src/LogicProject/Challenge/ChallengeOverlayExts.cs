using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

public static class UIChallengeSubmitCeremonyExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeSubmitCeremony ceremony, HouseChallengeEventDef eventDef, HouseChallengeDef challengeDef, House house, string msg, LootChest? reward)
    {
        ceremony.challengeInfo?.Initialize(game, gameView, eventDef, challengeDef);
        ceremony.houseRender?.Render(game, gameView, house.houseTemplateId, isShowUnit: false, house);
        ceremony.msgText?.Text = msg;
        if (reward != null)
            ceremony.rewardPool?.Get<UIChestInfo>()?.Initialize(game, gameView, reward);
    }

    public static void OnClaimButtonClick(HouseGame game, HouseGameView gameView, UIChallengeSubmitCeremony ceremony) => ceremony.RequestClose();
}

/// <summary>Two rooms for the same task. After the choice both show how the valley liked them, and the next two come.</summary>
public static class UIChallengeVoteViewExt
{
    private const float NextAfterSec = 2.2f;

    internal static void Open(HouseLogicContext context)
    {
        if (context.View is not { } view || Panel.Open<UIChallengeVoteView>("challenge/vote", panel => panel.Initialize(context.Game, view)) is not { } panel)
            return;
        RequestNext(context, panel);
    }

    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel)
    {
        panel.challengeInfo?.Initialize(game, gameView, HouseChallengeEventDef.GetCurActive(), Challenges.Today);
        panel.voteReward?.Initialize(game, gameView, ChallengeHouseAISubControllerExt.VoteReward);
        Wait(panel, isWaiting: true);
    }

    public static void SetVoteOptions(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel, ChallengeHouseVoteOption[]? voteOptions)
    {
        if (voteOptions is not { Length: 2 })
        {
            Panel.Say("Challenge/NoVotes");
            panel.RequestClose();
            return;
        }
        panel.CurVoteIndex = -1;
        panel.houseWidget1!.Initialize(game, gameView, voteOptions[0], 0);
        panel.houseWidget2!.Initialize(game, gameView, voteOptions[1], 1);
        panel.voteCountText?.Text = new StringParamLoc("Challenge/VotesLeft", game.GetChallengeHouseNumVotesLeft());
        Wait(panel, isWaiting: false);
    }

    public static void OnScreenButtonPress(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel) => panel.IsSkipAnim = true;

    public static void OnHouseButton1Click(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel) => Choose(game, gameView, panel, 0);

    public static void OnHouseButton2Click(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel) => Choose(game, gameView, panel, 1);

    public static void OnModelEventAuxChallengeVoteSubmitted(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel, ModelEventAuxChallengeVoteSubmittedData data) =>
        Tween.Run(panel, NextAfterSec, Ease.Linear, static _ => { }, () => RequestNext(Core.CoreGameManager.instance!.houseGameAI.context, panel));

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel)
    {
        panel.houseWidget1?.Unload();
        panel.houseWidget2?.Unload();
        panel.challengeInfo?.Unload();
        panel.voteReward?.Unload();
    }

    private static void RequestNext(HouseLogicContext context, UIChallengeVoteView panel)
    {
        if (!panel.IsOpen && panel.VoteOptions != null)
            return;
        context.Ai.GetAISubController<ChallengeHouseAISubController>()!.RequestVoteStartWithServer(options =>
        {
            if (panel.IsAlive() && panel.Game != null)
                panel.SetVoteOptions(options);
        });
    }

    private static void Choose(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel, int index)
    {
        if (panel.CurVoteIndex >= 0 || panel.VoteOptions is not { } options)
            return;
        panel.CurVoteIndex = index;
        panel.VotedPids.Add(options[index].pid!);
        panel.houseWidget1!.PlayRevealAnimation(game, gameView, index == 0);
        panel.houseWidget2!.PlayRevealAnimation(game, gameView, index == 1);
        gameView.ViewEventChallengeVoteToServer?.Invoke(EventDataPool.instance.GetViewEventChallengeVoteToServerData(options[index].eventId!, options[index].challengeHouseId!, [options[index].pid!]));
    }

    private static void Wait(UIChallengeVoteView panel, bool isWaiting)
    {
        panel.loadingPanel?.SetActive(isWaiting);
        panel.votingPanel?.SetActive(!isWaiting);
    }
}

public static class UIChallengeVoteHouseWidgetExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeVoteHouseWidget widget, ChallengeHouseVoteOption voteOption, int optionIndex)
    {
        widget.houseRndr?.Render(game, gameView, voteOption.house!.houseTemplateId, isShowUnit: false, voteOption.house);
        widget.rating?.GameObject.SetActive(false);
        widget.button!.Interactable = true;
    }

    public static void PlayRevealAnimation(HouseGame game, HouseGameView gameView, UIChallengeVoteHouseWidget widget, bool isVoted)
    {
        widget.IsPlayingAnim = true;
        widget.button!.Interactable = false;
        if (isVoted)
            Tween.Punch(widget.Transform, 0.08f, 0.5f);
        if (widget.rating is not { } rating)
            return;
        rating.GameObject.SetActive(true);
        rating.Initialize(game, gameView, null, null);
        rating.onAnimStarCompleted = _ => widget.OnRevealAnimationDone();
        rating.NormalizedRating = widget.VoteOption!.normalizedRating;
        rating.PlayAnimation();
    }

    public static void OnRevealAnimationDone(UIChallengeVoteHouseWidget widget) => widget.IsPlayingAnim = false;

    public static bool IsRevealAnimationDone(UIChallengeVoteHouseWidget widget) => !widget.IsPlayingAnim;
}

/// <summary>What the valley said, and what comes of it. The reward is the player's before the first heart fills.</summary>
public static class UIChallengeResultViewExt
{
    internal static void Open(HouseGame game, HouseGameView gameView, ChallengeHouseResult result) =>
        Core.CoreGameManager.instance!.houseGameAI.GetAISubController<ChallengeHouseAISubController>()!.ClaimChallengeHouseWithServer(result.eventId!, result.challengeHouseId!, isThere =>
        {
            ChallengeHouseResult? verdict = isThere ? Challenges.Verdict(game) : null;
            if (verdict == null)
                return;
            ChallengeHouseAISubControllerExt.Reward(game, verdict);
            Panel.Open<UIChallengeResultView>("challenge/result", panel => panel.Initialize(game, gameView, verdict));
        });

    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeResultView panel, ChallengeHouseResult result)
    {
        HouseChallengeDef? def = Challenges.Find(result.eventId, result.challengeHouseId);
        panel.challengeInfo?.Initialize(game, gameView, HouseChallengeEventDef.GetEventDef(result.eventId), def);
        panel.houseRender?.Render(game, gameView, result.house!.houseTemplateId, isShowUnit: false, result.house);
        panel.rewards?.Initialize(game, gameView, HouseChallengeEventDef.GetEventDef(result.eventId), def);
        panel.rewards?.SetRating(result.normalizedRating);
        panel.rewardPanel?.SetActive(false);
        if (panel.challengeInfo?.Find<UIChallengeInfoRating>() is not { } rating)
            return;
        rating.NormalizedRating = result.normalizedRating;
        rating.onAnimStarCompleted = _ => panel.rewardPanel?.SetActive(Ratings.Reward(def, result.normalizedRating).Any());
        rating.PlayAnimation();
    }

    public static void Anim_SetReadyToShowRating(UIChallengeResultView panel, ChallengeHouseResult? result) { }

    public static void OnScreenButtonClick(UIChallengeResultView panel) => panel.challengeInfo?.Find<UIChallengeInfoRating>()?.SkipAnimation();
}
