using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The counter of hearts: also shows the level that they have bought, and how near the next one is.</summary>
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

    /// <summary>Over a panel. In a display the counter is a button of it, which answers the same click.</summary>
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
