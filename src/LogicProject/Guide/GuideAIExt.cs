using Lantern;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.AI;

/// <summary>Guides a new player through the first steps, one at a time. Steps that are done already are skipped.</summary>
public static class GuideAIExt
{
    private static Guidance? guidance;

    public static void OnUpdate(GuideAI guide, GardenLogicContext garden, YardLogicContext? yard, HouseLogicContext? house, float deltaTime)
    {
        if (garden.View == null)
            return;
        if (guidance?.Guide != guide)
        {
            guidance = new Guidance(guide, garden);
            TolSceneManager.instance?.onGameStateBeginChange += FallSilent;
        }
        guidance.OnUpdate(deltaTime);
    }

    /// <summary>
    /// A change of scene removes hand and bubble, as their targets stay in the old one. The next scene starts the step again.
    /// </summary>
    private static void FallSilent(TolScene from, TolScene to)
    {
        TolSceneManager.instance?.onGameStateBeginChange -= FallSilent;
        guidance?.End();
        guidance = null;
    }
}

/// <summary>Runs the step that the player is at.</summary>
internal sealed class Guidance(GuideAI guide, GardenLogicContext garden)
{
    /// <summary>Seconds until the bubble disappears and other input is allowed again.</summary>
    private const float LedSec = 12;

    private const float RemarkSec = 7;

    /// <summary>A bubble that was hidden before this many seconds is shown again.</summary>
    private const float ReadSec = 4;

    /// <summary>Seconds before each step, so that the player sees what the last one did.</summary>
    private const float PauseSec = 2;

    private readonly Pointing pointing = new(guide);
    private readonly List<Component> targets = [];
    private Ticker tick = Ticker.FourFPS;
    private GuideStep? step;
    private float sinceBegun, sinceSaid = -1;

    internal GuideAI Guide => guide;

    private GuideManager Done => garden.Game.guideManager;

    internal void OnUpdate(float deltaTime)
    {
        if (!tick.Advance(deltaTime, out float elapsed))
            return;
        if (step == null)
            Begin(Array.Find(GuideStep.All, s => !Done.completedGuideIds.Contains(s.Id)));
        if (step == null)
            return;
        // A remark waits until the player has seen what it is about.
        sinceBegun = step.IsRemark && !step.IsReached(garden) ? 0 : sinceBegun + elapsed;
        bool isSaid = sinceSaid >= 0;
        if (isSaid)
            sinceSaid += elapsed;
        if (IsOver())
            Complete();
        else if (IsDisturbed())
        {
            pointing.HideBubble();
            pointing.At([], isLed: false);
            if (sinceSaid < ReadSec)
                sinceSaid = -1;
        }
        else if (sinceBegun > PauseSec)
            Lead(isSaid);
    }

    internal void End() => pointing.End();

    private void Begin(GuideStep? next)
    {
        (step, sinceBegun, sinceSaid) = (next, 0, -1);
        if (next == null)
            return;
        Done.SetCurGuideId(next.Id);
        if (next.IsReached(garden))
            Complete();
    }

    private bool IsOver() => step!.IsRemark ? sinceSaid > RemarkSec : step.IsReached(garden) || step.EndsWithTap && pointing.IsTouched;

    private void Lead(bool isSaid)
    {
        targets.Clear();
        step!.Find?.Invoke(garden, targets);
        if (!isSaid && (step.Find == null || targets.Count > 0))
        {
            sinceSaid = 0;
            foreach (Component target in targets)
                BringIntoView(target);
            pointing.Say("Guide/" + step.Id);
        }
        if (sinceSaid > LedSec)
            pointing.HideBubble();
        pointing.At(targets, step.IsLed && sinceSaid < LedSec);
    }

    private void Complete()
    {
        pointing.End();
        Done.SetGuideCompleted(step!.Id);
        int index = Array.IndexOf(GuideStep.All, step);
        TolAnalyticsSubManager.LogTutorialStep("Garden", index, step.Id);
        if (index == GuideStep.All.Length - 1)
            TolAnalyticsSubManager.LogTutorialCompleted("Garden");
        Done.SetCurGuideId(null);
        step = null;
    }

    /// <summary>
    /// Whether a panel, a story or another scene has the player's attention. Only the choice of a gardener is pointed at in its panel.
    /// </summary>
    private bool IsDisturbed()
    {
        if (TolSceneManager.instance is { isLoading: true } || !garden.View!.IsViewDisplayed
            || StorySubView.instance?.StoryView?.SpeechDialog is { IsDisplayed: true })
            return true;
        // Critical dialogs, such as one for a lost connection, can open at any time: their buttons must not be locked.
        if (HudDrawer.IsAnyOpen || OverlaySubView.instance?.GetOpenedCriticalOverlayCount() > 0)
            return true;
        UIOverlay? front = OverlaySubView.instance?.GetFrontOverlay();
        return front != null && step!.Id != "GardenChooseBear";
    }

    private void BringIntoView(Component target)
    {
        Rect? place = target is SelectableObject thing ? thing.GetBounds()
            : target.GetCanvas() is { Mode: CanvasMode.World } && target.Transform is RectTransform rect ? rect.GetWorldRect() : null;
        if (place is not { } box)
            return;
        BoughtFloor.GiveWay(LedSec);
        garden.View!.GetSubView<View.CameraSubView>()?.GetComponentInChildren<GardenCameraControl>()?.MakeVisible(box);
    }
}
