using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The counter of hearts: also shows the level that they have bought, and how near the next one is.</summary>
public class ResourceHeartLvlView : ResourceView
{
    public Label? heartLvlText;
    public Image? progressBar;

    protected override void OnInitialized()
    {
        Game!.ModelEventHeartLvlUp.Set(OnModelEventHeartLvlUp, isListening: true);
        this.Hook("OnInitialize").Call(Game, GameView, this);
    }

    public override void Unload()
    {
        Game?.ModelEventHeartLvlUp.Set(OnModelEventHeartLvlUp, isListening: false);
        base.Unload();
    }

    protected override void OnButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnModelEventHeartLvlUp(ModelEventHeartLvlUpData data) => this.Hook().Call(Game, GameView, this, data);
}
