using System.Numerics;
using Lantern;
using Tolvane.Audio;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Points at targets, shows a sentence in a bubble, and can block all other input for a while.</summary>
internal sealed class Pointing(GuideAI guide)
{
    private const string Lock = "Guide", Host = "MamaBearStoryUnitTemplate";

    /// <summary>
    /// How far the speech bubble is raised, in canvas units: to just above the garden's buttons, high above them, or higher still if it
    /// would otherwise cover the price of the next floor.
    /// </summary>
    private const float OverButtons = 190, Above = 912, AbovePrice = 1240;

    /// <summary>Heights, in canvas units, between which the price of the next floor would be hidden by a speech bubble at Above.</summary>
    private const float HiddenFrom = 900, HiddenTo = 1340;

    /// <summary>
    /// Targets in a panel below PanelLine, in canvas units, would be hidden by the speaker. The bubble then moves down, by PanelRoom at
    /// most.
    /// </summary>
    private const float PanelLine = 683, PanelRoom = 126;

    /// <summary>
    /// LowLine: targets below this height, in canvas units, would be hidden by a speech bubble at OverButtons. ButtonShare: in this lowest
    /// share of the screen's height, the hand points at targets from above, because there is no room for it below them.
    /// </summary>
    private const float LowLine = 883, ButtonShare = 0.2f;

    /// <summary>
    /// Targets in the garden are marked only within this part of the screen's height, between the buttons at the bottom and the counters at
    /// the top.
    /// </summary>
    private const float Lowest = 0.15f, Highest = 0.93f;

    private readonly List<Component> shown = [];
    private readonly List<GuideSpot> spots = [];
    private bool isLocked;

    /// <summary>Whether the player has tapped one of the targets.</summary>
    internal bool IsTouched { get; private set; }

    private static TutorialView? Stage => TutorialSubView.instance?.TutorialView;

    internal void Say(string sentence)
    {
        if (Stage is not { } stage || stage.anchorSpeechDialog!.AddOrGetChild<UIStorySpeechDialog>() is not { } dialog)
            return;
        stage.SpeechDialog = dialog;
        // Start with the bubble high up, so that the till and the first floor stay visible. In steps without a target, it stays there.
        Raise(stage, HighUp(stage));
        UnitTemplate host = UnitTemplate.GetUnitById(Host)!;
        dialog.SetName(host.name, new VoiceConfig(-3, 1, 0, 0));
        dialog.SetIconPosition(UISpeechDialog.Position.Right);
        dialog.SetIcon(place => StoryScene.ShowFigure(place, host));
        dialog.Show([sentence]);
    }

    internal void HideBubble() => Stage?.SpeechDialog?.Hide();

    /// <summary>Points at the targets. Called several times a second, because targets can appear and disappear.</summary>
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
        // Set the bubble's height in each call: it depends on whether a panel is open, and the target's panel may still be opening.
        if (targets.Count > 0)
        {
            float height = HeightOf(targets[0]) * HeightOf(stage);
            Raise(stage, OverlaySubView.instance?.GetFrontOverlay() != null ? Math.Clamp(height - PanelLine, -PanelRoom, 0)
                : height < LowLine ? HighUp(stage)
                : OverButtons);
        }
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
        HideBubble();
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

    /// <summary>Returns how far to raise the speech bubble above the buttons without covering the price of the next floor.</summary>
    private float HighUp(TutorialView stage) =>
        guide.gardenContext.View?.GetSubView<GardenSubView>()?.GardenView?.CropFloorViews is [.., { subView: CropFloorSubView next }]
        && next.anchorFloorLocked?.GetChild<FloorLockedPlate>()?.button is { IsActiveAndEnabled: true } price
        && HeightOf(price) * HeightOf(stage) is > HiddenFrom and < HiddenTo
            ? AbovePrice
            : Above;

    /// <summary>Height of the canvas, in canvas units. It is larger in narrow windows, because the width stays the same.</summary>
    private static float HeightOf(TutorialView stage) => ((RectTransform)stage.Transform).Size.Y;

    private static float HeightOf(Component target) =>
        (target.GetCamera() ?? Camera.Main)?.WorldToViewport(target.Transform.Position).Y ?? 0;

    /// <summary>Whether the target scrolls with the garden and can get behind the buttons.</summary>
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
