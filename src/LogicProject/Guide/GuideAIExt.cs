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
    /// Ends the guide when the scene changes, because its hand and bubble belong to the old scene. The new scene starts the current step
    /// again.
    /// </summary>
    private static void FallSilent(TolScene from, TolScene to)
    {
        TolSceneManager.instance?.onGameStateBeginChange -= FallSilent;
        guidance?.End();
        guidance = null;
    }
}

/// <summary>Runs the guide's current step.</summary>
internal sealed class Guidance(GuideAI guide, GardenLogicContext garden)
{
    /// <summary>Seconds after which a step's bubble disappears and all input is allowed again.</summary>
    private const float LedSec = 12;

    private const float RemarkSec = 7;

    /// <summary>If the bubble is hidden by a panel after less than this many seconds, it is shown again later.</summary>
    private const float ReadSec = 4;

    /// <summary>Pause in seconds before each step, so that the player sees what the last one did.</summary>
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
        // The text of a remark appears PauseSec after its goal is reached, so that the player first sees what it is about.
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
    /// Whether the guide must wait, because a panel, a story or another scene covers the garden. The step for choosing a gardener is the
    /// exception: it points into a panel.
    /// </summary>
    private bool IsDisturbed()
    {
        if (TolSceneManager.instance is { isLoading: true } || !garden.View!.IsViewDisplayed
            || StorySubView.instance?.StoryView?.SpeechDialog is { IsDisplayed: true })
            return true;
        // The guide must not block the buttons of critical dialogs, such as the one for a lost connection. They can open at any time.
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
