/*
 * Adds decor previews to a loot choice: while initialized, it listens to the yard view's preview
 * event and hands the data to a hook. OnUnload ends the subscription and drops the callback.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one of the decorations that the player can choose for a place in the yard.</summary>
public class DecorLootChoiceView : LootChoiceView
{
    public UIButton? previewButton;
    public Image? picture;
    public GameObject? previewMark;
    public Action<string>? onPreviewRequested;

    public bool IsPreviewing { get; set; }

    private YardGame? YardGame => Game as YardGame;

    private YardGameView? YardGameView => GameView as YardGameView;

    public override void OnInitialize()
    {
        base.OnInitialize();
        // In a game view of another type there is no preview event to listen to.
        if (YardGameView is not { } view)
            return;
        // Removing first keeps a single subscription when OnInitialize runs repeatedly; removing
        // an absent handler does nothing.
        view.ViewEventDecorPreviewRequested -= OnViewEventDecorPreviewRequested;
        view.ViewEventDecorPreviewRequested += OnViewEventDecorPreviewRequested;
    }

    public override void OnUnload()
    {
        // The yard view may already be gone when this choice unloads.
        if (YardGameView is { } view && view.IsAlive())
            view.ViewEventDecorPreviewRequested -= OnViewEventDecorPreviewRequested;
        (onPreviewRequested, IsPreviewing) = (null, false);
    }

    private void OnViewEventDecorPreviewRequested(ViewEventDecorPreviewRequestedData data) =>
        this.Hook().Call(YardGame, YardGameView, this, data);
}
