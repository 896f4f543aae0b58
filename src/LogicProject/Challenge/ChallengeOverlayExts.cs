/*
 * Runs three challenge overlays: the wait after a room is handed in, the voting on pairs of rooms,
 * and the verdict. Arrive, Fail and Answer get no panel passed in; they look the open overlay up
 * through OverlaySubView and leave it alone when it is gone. Voting is a loop: RequestNext fetches
 * a pair, SetVoteOptions shows it, Choose sends the vote, and the submitted event starts Reveal,
 * which asks for the next pair. CurVoteIndex carries the choice through that loop, and -1 stands
 * for no choice yet.
 */
using System.Collections;
using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Challenge;
using Tolvane.Audio;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The room is on its way, then it has arrived, then there is a present. Without an answer there is none.</summary>
public static class UIChallengeSubmitCeremonyExt
{
    private const float RewardAfterSec = 0.9f;

    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeSubmitCeremony ceremony, HouseChallengeEventDef eventDef, HouseChallengeDef challengeDef, House house, string msg, LootChest? reward)
    {
        ceremony.houseRender?.Render(game, gameView, house.houseTemplateId, isShowUnit: true, house);
        ceremony.msgText?.Text = msg;
        // The chest is filled in now although it stays hidden: Show switches the reward panel off,
        // and Arrive switches it on later without initializing anything.
        if (reward != null)
            ceremony.rewardPool?.Get<UIChestInfo>()?.Initialize(game, gameView, reward);
        Show(ceremony, ceremony.waitingPanel);
    }

    public static void OnClaimButtonClick(HouseGame game, HouseGameView gameView, UIChallengeSubmitCeremony ceremony) => ceremony.RequestClose();

    /// <summary>
    /// Moves the open ceremony from waiting to success. If the player has closed it in the meantime
    /// there is nothing to show, so neither the sound nor the reward follows.
    /// </summary>
    internal static void Arrive()
    {
        if (OverlaySubView.instance?.GetOpenedOverlay<UIChallengeSubmitCeremony>() is not { } ceremony)
            return;
        Show(ceremony, ceremony.successPanel);
        AudioTrigger.PlaySound("level_up");
        Tween.Punch(ceremony.successPanel!.Transform, 0.1f, 0.5f);
        // The tween serves as a plain timer: its step does nothing, and its end shows the reward
        // panel 0.9 seconds after the success panel.
        Tween.Run(ceremony, RewardAfterSec, Ease.Linear, static _ => { }, () => ceremony.rewardPanel?.SetActive(true));
    }

    /// <summary>
    /// The message is shown even when the ceremony is no longer open, so the player still learns
    /// the reason.
    /// </summary>
    internal static void Fail(string reason)
    {
        OverlaySubView.instance?.GetOpenedOverlay<UIChallengeSubmitCeremony>()?.RequestClose();
        Panel.Say(reason);
    }

    /// <summary>
    /// Turns on whichever of the two panels is passed in and turns the other off. The reward panel
    /// goes off in both cases, so showing it has to come after this call.
    /// </summary>
    private static void Show(UIChallengeSubmitCeremony ceremony, GameObject? now)
    {
        ceremony.waitingPanel?.SetActive(now == ceremony.waitingPanel);
        ceremony.successPanel?.SetActive(now == ceremony.successPanel);
        ceremony.rewardPanel?.SetActive(false);
    }
}

/// <summary>Two rooms at a time. After the choice both show how the valley likes them, and the next two come.</summary>
public static class UIChallengeVoteViewExt
{
    private const float NextAfterSec = 1.4f;

    /// <summary>
    /// Ends quietly when the context has no view or the panel can't be opened. The panel starts in
    /// its waiting state, and the first pair is asked for only once it is open.
    /// </summary>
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

    /// <summary>
    /// Shows a new pair, or the same pair again when Answer reports a failed vote. It must
    /// therefore undo all that Choose and Reveal changed: the choice, the skip flag, the screen
    /// button and the two disabled vote buttons.
    /// </summary>
    public static void SetVoteOptions(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel, ChallengeHouseVoteOption[]? voteOptions)
    {
        int left = game.GetChallengeHouseNumVotesLeft();
        // Anything but exactly two options ends the voting. Votes still left point to a failed
        // request, none left to a used-up day, and the message is picked accordingly.
        if (voteOptions is not { Length: 2 })
        {
            Panel.Say(left > 0 ? "Error/PleaseCheckConnection" : "Challenge/NoVotes");
            panel.RequestClose();
            return;
        }
        (panel.CurVoteIndex, panel.IsSkipAnim) = (-1, false);
        panel.screenButton?.GameObject.SetActive(false);
        panel.houseWidget1!.Initialize(game, gameView, voteOptions[0], 0);
        panel.houseWidget2!.Initialize(game, gameView, voteOptions[1], 1);
        panel.voteCountText?.Text = new StringParamLoc("Challenge/VotesLeft", left);
        panel.voteCountPool?.ReleaseAll();
        // One icon for each vote of the day, with the used ones in grey. With 2 votes left, icons
        // 0 and 1 keep their colour and those from 2 on turn grey.
        for (int i = 0; i < HouseGameExt.VotesADay; i++)
            panel.voteCountPool?.Get<Image>()?.Effect = i < left ? Effect.None : Effect.Grayscale;
        Wait(panel, isWaiting: false);
    }

    /// <summary>
    /// Does two things at once: the rating animations are skipped now, and the flag cuts short the
    /// pause in Reveal if that is already running.
    /// </summary>
    public static void OnScreenButtonPress(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel)
    {
        panel.IsSkipAnim = true;
        panel.houseWidget1?.rating?.SkipAnimation();
        panel.houseWidget2?.rating?.SkipAnimation();
    }

    public static void OnHouseButton1Click(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel) => Choose(game, gameView, panel, 0);

    public static void OnHouseButton2Click(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel) => Choose(game, gameView, panel, 1);

    public static void OnModelEventAuxChallengeVoteSubmitted(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel, ModelEventAuxChallengeVoteSubmittedData data) =>
        panel.StartRoutine(Reveal(game, gameView, panel));

    /// <summary>The vote didn't arrive: the player may choose again.</summary>
    internal static void Answer(HouseGame game, bool isIn)
    {
        // Success needs nothing here, since the reveal is started by the submitted event and not
        // by this answer.
        if (isIn)
            return;
        Panel.Say("Error/PleaseCheckConnection");
        if (OverlaySubView.instance?.GetOpenedOverlay<UIChallengeVoteView>() is { VoteOptions: { } options } panel)
        {
            // Has to come before SetVoteOptions, which sets CurVoteIndex back to -1 and so loses
            // which room was chosen.
            panel.VotedPids.Remove(options[panel.CurVoteIndex].pid!);
            panel.SetVoteOptions(options);
        }
    }

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel)
    {
        panel.houseWidget1?.Unload();
        panel.houseWidget2?.Unload();
        panel.challengeInfo?.Unload();
        panel.voteReward?.Unload();
        panel.voteCountPool?.ReleaseAll();
    }

    /// <summary>
    /// The answer comes through a callback, by which time the panel may be closed. Hence the check
    /// that it is alive and still has its game before the options are handed over.
    /// </summary>
    private static void RequestNext(HouseLogicContext context, UIChallengeVoteView panel) =>
        context.Ai.GetAISubController<ChallengeHouseAISubController>()!.RequestVoteStartWithServer(options =>
        {
            if (panel.IsAlive() && panel.Game != null)
                panel.SetVoteOptions(options);
        });

    private static void Choose(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel, int index)
    {
        // One vote for each pair: a second click finds CurVoteIndex at 0 or 1 and is dropped, as
        // is a click before options are there.
        if (panel.CurVoteIndex >= 0 || panel.VoteOptions is not { } options)
            return;
        panel.CurVoteIndex = index;
        panel.VotedPids.Add(options[index].pid!);
        // Both buttons stay disabled until the widgets are initialized again with the next pair,
        // or with this one after a failure.
        foreach (UIChallengeVoteHouseWidget widget in new[] { panel.houseWidget1!, panel.houseWidget2! })
            widget.button!.Interactable = false;
        gameView.ViewEventChallengeVoteToServer?.Invoke(EventDataPool.instance.GetViewEventChallengeVoteToServerData(options[index].eventId!, options[index].challengeHouseId!, [options[index].pid!]));
    }

    /// <summary>
    /// Runs over many frames as a routine of the panel: play both ratings, wait for both, pause,
    /// then request the next pair. It reads CurVoteIndex at the start, so Choose must have set it.
    /// </summary>
    private static IEnumerator Reveal(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel)
    {
        panel.screenButton?.GameObject.SetActive(true);
        panel.houseWidget1!.PlayRevealAnimation(game, gameView, panel.CurVoteIndex == 0);
        panel.houseWidget2!.PlayRevealAnimation(game, gameView, panel.CurVoteIndex == 1);
        while (!panel.houseWidget1.IsRevealAnimationDone() || !panel.houseWidget2.IsRevealAnimationDone())
            yield return null;
        // A press that skipped the hearts must not skip the pause as well, so the flag is cleared
        // here and the pause needs a press of its own.
        panel.IsSkipAnim = false;
        // Counts down by frame time. At 0.5 seconds a frame, left goes 1.4, 0.9, 0.4 and then
        // -0.1, which makes three waits.
        for (float left = NextAfterSec; left > 0 && !panel.IsSkipAnim; left -= Clock.Delta)
            yield return null;
        RequestNext(Core.CoreGameManager.instance!.houseGameAI.context, panel);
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
        widget.houseRndr?.Render(game, gameView, voteOption.house!.houseTemplateId, isShowUnit: true, voteOption.house);
        widget.rating?.GameObject.SetActive(false);
        widget.button!.Interactable = true;
        widget.button.buttonText?.Transform.Parent?.GameObject.SetActive(true);
    }

    /// <summary>
    /// Without a rating child it returns before IsPlayingAnim is set, so the widget counts as done
    /// and Reveal doesn't wait for it.
    /// </summary>
    public static void PlayRevealAnimation(HouseGame game, HouseGameView gameView, UIChallengeVoteHouseWidget widget, bool isVoted)
    {
        widget.button!.buttonText?.Transform.Parent?.GameObject.SetActive(false);
        if (isVoted)
            Tween.Punch(widget.Transform, 0.08f, 0.5f);
        if (widget.rating is not { } rating)
            return;
        // Set before PlayAnimation, so that the completion callback clears it even if it should
        // come at once. Reveal polls this flag through IsRevealAnimationDone.
        widget.IsPlayingAnim = true;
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
    /// <summary>
    /// Claims the result from the server first and goes on in the callback. A failed claim gives no
    /// reward and opens no panel.
    /// </summary>
    internal static void Open(HouseGame game, HouseGameView gameView, ChallengeHouseResult result) =>
        Core.CoreGameManager.instance!.houseGameAI.GetAISubController<ChallengeHouseAISubController>()!.ClaimChallengeHouseWithServer(result.eventId!, result.challengeHouseId!, isThere =>
        {
            // The verdict is read afresh after the claim, and from here on it replaces the result
            // that was passed in.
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
        panel.houseRender?.Render(game, gameView, result.house!.houseTemplateId, isShowUnit: true, result.house);
        panel.rewards?.Initialize(game, gameView, HouseChallengeEventDef.GetEventDef(result.eventId), def);
        panel.rewards?.SetRating(result.normalizedRating);
        panel.rewardPanel?.SetActive(false);
        // The reward panel was hidden just above and is shown again only by the callback below, so
        // without a rating child it stays hidden.
        if (panel.challengeInfo?.Find<UIChallengeInfoRating>() is not { } rating)
            return;
        rating.NormalizedRating = result.normalizedRating;
        rating.onAnimStarCompleted = _ =>
        {
            // The panel and the effect appear only if this rating earns at least one reward under
            // the challenge's definition.
            bool isPraised = Ratings.Reward(def, result.normalizedRating).Any();
            panel.rewardPanel?.SetActive(isPraised);
            if (isPraised)
                panel.vfxPool?.Get();
        };
        rating.PlayAnimation();
    }

    public static void OnScreenButtonClick(UIChallengeResultView panel) => panel.challengeInfo?.Find<UIChallengeInfoRating>()?.SkipAnimation();
}
