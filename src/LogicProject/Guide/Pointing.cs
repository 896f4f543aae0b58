using System.Numerics;
using Lantern;
using Tolvane.Audio;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the player what is meant, says a sentence about it, and for a while lets nothing else be touched.</summary>
internal sealed class Pointing(GuideAI guide)
{
    private const string Lock = "Guide", Host = "MamaBearStoryUnitTemplate";

    /// <summary>
    /// How far the bubble moves up: over the garden's buttons, or so far that it leaves alone what is pointed at, and the next floor's
    /// price above it.
    /// </summary>
    private const float OverButtons = 190, Above = 912;

    /// <summary>What is lower on the screen would be hidden by the bubble; below the second line there are only buttons.</summary>
    private const float LowLine = 883, ButtonShare = 0.2f;

    /// <summary>Between the counters and the bar.</summary>
    private const float Lowest = 0.15f, Highest = 0.93f;

    private readonly List<Component> shown = [];
    private readonly List<GuideSpot> spots = [];
    private bool isLocked;

    /// <summary>One of the things that were pointed at has been tapped.</summary>
    internal bool IsTouched { get; private set; }

    private static TutorialView? Stage => TutorialSubView.instance?.TutorialView;

    internal void Say(string sentence)
    {
        if (Stage is not { } stage || stage.anchorSpeechDialog!.AddOrGetChild<UIStorySpeechDialog>() is not { } dialog)
            return;
        stage.SpeechDialog = dialog;
        // A remark is about what goes on between the till and the first floor.
        Raise(stage, Above);
        UnitTemplate host = UnitTemplate.GetUnitById(Host)!;
        dialog.SetName(host.name, new VoiceConfig(-3, 1, 0, 0));
        dialog.SetIconPosition(UISpeechDialog.Position.Right);
        dialog.SetIcon(place => StoryScene.ShowFigure(place, host.look));
        dialog.Show([sentence]);
    }

    internal void BeQuiet() => Stage?.SpeechDialog?.Hide();

    /// <summary>Points at these things; called again and again, as they come and go.</summary>
    internal void At(List<Component> targets, bool isLed)
    {
        if (Stage is not { } stage)
            return;
        if (!shown.SequenceEqual(targets))
            Show(stage, targets);
        for (int i = 0; i < spots.Count; i++)
        {
            spots[i].shade!.SetActive(isLed && spots.Count == 1);
            spots[i].GameObject.SetActive(!IsInWorld(shown[i]) || HeightOf(shown[i]) is > Lowest and < Highest);
        }
        // Panels are still on their way when their buttons are first pointed at.
        if (targets.Count > 0)
            Raise(stage, OverlaySubView.instance?.GetFrontOverlay() != null ? 0 : HeightOf(targets[0]) * HeightOf(stage) < LowLine
                ? Above
                : OverButtons);
        SetLock(isLed && targets.Count > 0);
    }

    internal void End()
    {
        SetLock(false);
        shown.Clear();
        spots.Clear();
        IsTouched = false;
        if (Stage is not { } stage)
            return;
        BeQuiet();
        stage.Unload();
    }

    private static void Raise(TutorialView stage, float height)
    {
        if (stage.anchorSpeechDialog!.Transform is RectTransform speech)
            speech.AnchoredPosition = new Vector2(0, height);
    }

    private void Show(TutorialView stage, List<Component> targets)
    {
        shown.Clear();
        spots.Clear();
        shown.AddRange(targets);
        foreach (SelectiveInputTarget old in stage.InputTargets)
            GameObject.Destroy(old);
        stage.InputTargets.Clear();
        stage.Highlight ??= stage.anchorHighlight!.AddOrGetChild<TutorialHighlightWidget>();
        stage.Highlight!.highlightPool!.ReleaseAll();
        foreach (Component target in targets)
        {
            SelectiveInputTarget mark = target.GameObject.AddComponent<SelectiveInputTarget>();
            mark.onClick.AddListener(OnTouched);
            stage.InputTargets.Add(mark);
            GuideSpot spot = stage.Highlight.highlightPool.Get<GuideSpot>()!;
            spot.PointAt(target, hasHand: target == targets[targets.Count / 2], isFromAbove: HeightOf(target) < ButtonShare);
            spots.Add(spot);
        }
    }

    /// <summary>Slim windows are higher.</summary>
    private static float HeightOf(TutorialView stage) => ((RectTransform)stage.Transform).Size.Y;

    private static float HeightOf(Component target) =>
        (target.GetCamera() ?? Camera.Main)?.WorldToViewport(target.Transform.Position).Y ?? 0;

    /// <summary>It scrolls out of sight, behind the buttons.</summary>
    private static bool IsInWorld(Component target) => target.GetCanvas() is not { Mode: not CanvasMode.World };

    private void OnTouched() => IsTouched = true;

    private void SetLock(bool isWanted)
    {
        if (isLocked == isWanted)
            return;
        isLocked = isWanted;
        SelectiveInputModule.current?.isSelectiveMode = isWanted;
        if (isWanted)
            guide.IncGuideLock(Lock);
        else
            guide.DecGuideLock(Lock);
    }
}
