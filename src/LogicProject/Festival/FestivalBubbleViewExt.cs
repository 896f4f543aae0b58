/*
 * Shows the bubble minigame and turns taps into calls to BubbleGame, which holds the rules and
 * pays the rewards. Initialize lays out the ruler from the state's sections and shows the first
 * turn. A tap runs Stop, which shows the hit and schedules GoOn; that begins the next turn, or
 * shows the total and closes the panel. These steps share the state in panel.State, which must be
 * set before Initialize runs.
 */
using System.Numerics;
using Lantern;
using Tolvane.Audio;
using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of the bubble minigame. A tap anywhere on the sky, or on the big button, stops the bubble.</summary>
public static class FestivalBubbleViewExt
{
    private const float LookSec = 1.1f, ReadSec = 1.8f;

    private static readonly Color[] grounds =
    [
        new(0.86f, 0.8f, 0.7f, 1), new(0.6f, 0.82f, 0.78f, 1), new(1, 0.82f, 0.42f, 1), new(0.96f, 0.52f, 0.44f, 1)
    ];

    public static void Initialize(GardenGame game, GardenGameView gameView, FestivalBubbleView panel)
    {
        UnitStateFestBubbleGame state = panel.State!;
        // Each section gets its share of the ruler's width, and begin sums the widths so far. With
        // weights 1, 2 and 1 on a ruler 400 wide, the sections are 100, 200 and 100 wide and begin
        // at 0, 100 and 300.
        float all = state.bubbleStates.Sum(static patch => patch.weight), width = panel.ruler!.Size.X, begin = 0;
        foreach (UnitStateFestBubbleGame.BubbleState patch in state.bubbleStates)
        {
            FestivalBubblePatch shown = panel.patchPool!.Get<FestivalBubblePatch>()!;
            var place = (RectTransform)shown.Transform;
            place.SizeDelta = place.SizeDelta with { X = width * patch.weight / all };
            place.AnchoredPosition = new Vector2(begin, 0);
            begin += place.SizeDelta.X;
            // Tier 0 is the lowest reward. Tiers above 3 share the last colour.
            shown.ground!.Color = grounds[Math.Min(patch.rewardTier, grounds.Length - 1)];
            shown.worth!.Text = patch.reward.dropCount.ToString();
        }
        panel.tokenIcon!.Sprite = state.curRewards!.specType.GetSpriteAsset()?.GetSprite();
        ShowTurn(panel, state);
    }

    /// <summary>Ends the minigame, even if there are bubbles left. The player keeps the rewards that were paid so far.</summary>
    public static void OnClose(GardenGame game, GardenGameView gameView, FestivalBubbleView panel) => panel.State!.status = 1;

    public static void OnStopButtonClick(GardenGame game, GardenGameView gameView, FestivalBubbleView panel) => Stop(game, gameView, panel);

    public static void OnSkyButtonClick(GardenGame game, GardenGameView gameView, FestivalBubbleView panel) => Stop(game, gameView, panel);

    private static void Stop(GardenGame game, GardenGameView gameView, FestivalBubbleView panel)
    {
        // After a hit this is null until BubbleGame.Next clears isTapped, so a second tap during
        // the pause neither pays again nor schedules another GoOn.
        if (BubbleGame.Stop(game, panel.State!) is not { } hit)
            return;
        panel.pop!.Transform.Position = panel.bubble!.Position;
        panel.pop.Play();
        panel.bubble.GameObject.SetActive(false);
        AudioTrigger.PlaySound("coin");
        panel.gainText!.Text = new StringParamLoc("+{0}", hit.reward.dropCount);
        panel.gainText.Transform.Position = panel.bubble.Position;
        Tween.Punch(panel.gainText.Transform, 0.3f, 0.5f);
        panel.totalText!.Text = panel.State!.curRewards!.dropCount.ToString();
        panel.CallLater(() => GoOn(game, gameView, panel), LookSec);
    }

    private static void GoOn(GardenGame game, GardenGameView gameView, FestivalBubbleView panel)
    {
        // The panel may have been closed during the pause.
        if (panel.State is not { } state || panel.Game == null)
            return;
        if (BubbleGame.Next(state))
        {
            ShowTurn(panel, state);
            return;
        }
        panel.hintText!.Text = new StringParamLoc("Festival/BubblesDone", state.curRewards!.dropCount);
        panel.gainText!.Text = "";
        panel.stopButton!.buttonState = UI.ButtonState.Disabled;
        // BubbleGame has already paid this sum: the lowest reward for each bubble at the start,
        // and the excess at each stop.
        LootGain.FlyFrom(panel.totalText!, game, gameView, state.curRewards);
        panel.CallLater(panel.RequestClose, ReadSec);
    }

    private static void ShowTurn(FestivalBubbleView panel, UnitStateFestBubbleGame state)
    {
        panel.gainText!.Text = "";
        panel.bubble!.GameObject.SetActive(true);
        // Stop raises curAttempt, so it is 0 in the first turn and 1 in the second; adding 1 gives
        // the bubble's number.
        panel.hintText!.Text = new StringParamLoc("Festival/BubblesHint", state.curAttempt + 1, state.maxAttempts,
            state.bubbleStates.Min(static patch => patch.reward.dropCount.Standard()));
    }
}
