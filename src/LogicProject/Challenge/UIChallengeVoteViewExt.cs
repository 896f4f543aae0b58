/*
 * Runs the vote panel as a loop: RequestNext asks for two rooms, SetVoteOptions shows them, Choose
 * sends the vote, and the submitted event starts Reveal, which ends by calling RequestNext again.
 * CurVoteIndex ties the steps together: -1 means that no choice has been made for this pair, 0 or
 * 1 that a vote is on its way or its ratings are showing. A reply without exactly two rooms closes
 * the panel. A vote that fails goes through Answer, which offers the same pair again.
 */
using System.Collections;
using Lantern;
using Tolvane.Merrowdale.Challenge;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Voting on rooms, two at a time. After a choice both show their ratings, and the next two follow.</summary>
public static class UIChallengeVoteViewExt
{
    private const float NextAfterSec = 1.4f;

    internal static void Open(HouseLogicContext context)
    {
        if (context.View is not { } view
            || Panel.Open<UIChallengeVoteView>("challenge/vote", panel => panel.Initialize(context.Game, view)) is not { } panel)
            return;
        RequestNext(context, panel);
    }

    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel)
    {
        panel.challengeInfo?.Initialize(game, gameView, HouseChallengeEventDef.GetCurActive(), Challenges.Today);
        panel.voteReward?.Initialize(game, gameView, ChallengeHouseAISubControllerExt.VoteReward);
        // Only opening and a new day come through here. Between pairs the voting panel isn't
        // hidden, so the rated rooms stay visible while the next request runs.
        Wait(panel, isWaiting: true);
    }

    /// <summary>
    /// Shows the new task and its rooms when a new day begins. If the player has just voted, the ratings are shown first.
    /// </summary>
    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel)
    {
        // A pending vote holds the change of day back. SetVoteOptions later resets CurVoteIndex to
        // -1, and the next update then notices the new id. No task before and none now compare as
        // equal, so nothing happens.
        if (panel.CurVoteIndex >= 0 || panel.challengeInfo is not { } task
            || task.ChallengeDef?.GetChallengeHouseId() == Challenges.Today?.GetChallengeHouseId())
            return;
        panel.Initialize(game, gameView);
        RequestNext(Core.GameModes.instance!.houseGameAI.context, panel);
    }

    public static void SetVoteOptions(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel,
        ChallengeHouseVoteOption[]? voteOptions)
    {
        int left = game.GetChallengeHouseNumVotesLeft();
        if (voteOptions is not { Length: 2 })
        {
            // With votes left, a missing pair is reported as a connection problem; with none left,
            // the message says that instead.
            Panel.Say(left > 0 ? "Error/PleaseCheckConnection" : "Challenge/NoVotes");
            panel.RequestClose();
            return;
        }
        (panel.CurVoteIndex, panel.IsSkipAnim) = (-1, false);
        panel.screenButton?.GameObject.SetActive(false);
        panel.houseWidget1!.Initialize(game, gameView, voteOptions[0], 0);
        panel.houseWidget2!.Initialize(game, gameView, voteOptions[1], 1);
        panel.voteCountText?.Text = new StringParamLoc("Challenge/VotesLeft", left);
        // The icons of the previous pair go back first, or they would pile up. With 3 votes left,
        // the icons for i = 0, 1 and 2 stay in colour and the rest turn grey.
        panel.voteCountPool?.ReleaseAll();
        for (int i = 0; i < HouseGameExt.VotesADay; i++)
            panel.voteCountPool?.Get<Image>()?.Effect = i < left ? Effect.None : Effect.Grayscale;
        Wait(panel, isWaiting: false);
    }

    public static void OnScreenButtonPress(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel)
    {
        panel.IsSkipAnim = true;
        panel.houseWidget1?.rating?.SkipAnimation();
        panel.houseWidget2?.rating?.SkipAnimation();
    }

    public static void OnHouseButton1Click(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel) =>
        Choose(game, gameView, panel, 0);

    public static void OnHouseButton2Click(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel) =>
        Choose(game, gameView, panel, 1);

    /// <summary>
    /// Shows the ratings once the vote has arrived. Does nothing if the player hasn't chosen a room in this panel: then the vote comes from
    /// an earlier panel that is closed.
    /// </summary>
    public static void OnModelEventAuxChallengeVoteSubmitted(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel,
        ModelEventAuxChallengeVoteSubmittedData data)
    {
        if (panel is { VoteOptions: not null, CurVoteIndex: >= 0 })
            panel.StartRoutine(Reveal(game, gameView, panel));
    }

    /// <summary>
    /// Called with the result of sending a vote. If it didn't reach the backend, shows an error and lets the player choose again.
    /// </summary>
    internal static void Answer(HouseGame game, bool isIn)
    {
        if (isIn)
            return;
        Panel.Say("Error/PleaseCheckConnection");
        if (OverlaySubView.instance?.GetOpenedOverlay<UIChallengeVoteView>() is { VoteOptions: { } options, CurVoteIndex: >= 0 } panel)
        {
            // CurVoteIndex still points to the failed choice here. SetVoteOptions resets it to -1
            // and enables both buttons again, so the pid has to be removed before that call.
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

    private static void RequestNext(HouseLogicContext context, UIChallengeVoteView panel) =>
        context.Ai.GetAISubController<ChallengeHouseAISubController>()!.RequestVoteStartWithServer(options =>
        {
            // The reply can arrive after the panel was closed, and is then dropped.
            if (panel.IsAlive() && panel.Game != null)
                panel.SetVoteOptions(options);
        });

    private static void Choose(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel, int index)
    {
        // CurVoteIndex is set before the vote is sent, so a second click does nothing while the
        // first vote is pending or being revealed.
        if (panel.CurVoteIndex >= 0 || panel.VoteOptions is not { } options)
            return;
        panel.CurVoteIndex = index;
        panel.VotedPids.Add(options[index].pid!);
        foreach (UIChallengeVoteHouseWidget widget in new[] { panel.houseWidget1!, panel.houseWidget2! })
            widget.button!.Interactable = false;
        gameView.ViewEventChallengeVoteToServer?.Invoke(
            EventDataPool.instance.GetViewEventChallengeVoteToServerData(options[index].eventId!, options[index].challengeHouseId!,
                [options[index].pid!]));
    }

    private static IEnumerator Reveal(HouseGame game, HouseGameView gameView, UIChallengeVoteView panel)
    {
        panel.screenButton?.GameObject.SetActive(true);
        panel.houseWidget1!.PlayRevealAnimation(game, gameView, panel.CurVoteIndex == 0);
        panel.houseWidget2!.PlayRevealAnimation(game, gameView, panel.CurVoteIndex == 1);
        // Checks once a frame until both cards are done, since their animations needn't end
        // together.
        while (!panel.houseWidget1!.IsRevealAnimationDone() || !panel.houseWidget2!.IsRevealAnimationDone())
            yield return null;
        // Forgets a press made while the ratings were running, which has already skipped those.
        // Otherwise the same press would also cancel the pause for reading them; it takes another
        // press to cut that short.
        panel.IsSkipAnim = false;
        for (float left = NextAfterSec; left > 0 && !panel.IsSkipAnim; left -= Clock.Delta)
            yield return null;
        // CurVoteIndex keeps the old choice until the reply comes, which blocks clicks and the
        // change of day during the request.
        RequestNext(Core.GameModes.instance!.houseGameAI.context, panel);
    }

    private static void Wait(UIChallengeVoteView panel, bool isWaiting)
    {
        panel.loadingPanel?.SetActive(isWaiting);
        panel.votingPanel?.SetActive(!isWaiting);
    }
}
