using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The counter of hearts. It also shows the heart level and the progress to the next one.</summary>
public class ResourceHeartLvlView : ResourceView
{
    public Label? heartLvlText;
    public Image? progressBar;
    public UIAnchor? anchorAlert;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        Game!.ModelEventResourceUpdated.Set(OnHeartsUpdated, isListening: true);
        this.Hook().Call(Game, GameView, this);
    }

    protected override void OnUnload()
    {
        Game?.ModelEventResourceUpdated.Set(OnHeartsUpdated, isListening: false);
        anchorAlert?.Unload();
    }

    /// <summary>
    /// Handles clicks on the copy of the counter that is shown over an open panel. In the heads-up display, HeartLvlHudButton on the same
    /// object handles them.
    /// </summary>
    private void OnButtonClick()
    {
        if (GetComponent<HeartLvlHudButton>() is not { Game: not null })
            this.Hook().Call(Game, GameView, this);
    }

    private void OnHeartsUpdated(ModelEventResourceUpdatedData data)
    {
        if (data.specType == specType)
            this.Hook("OnInitialize").Call(Game, GameView, this);
    }
}
