namespace Tolvane.Merrowdale.View;

/// <summary>Base class of widgets that each show one aspect of a crop.</summary>
public abstract class CropInfo : InfoWidget
{
    public new GardenGame? Game => base.Game as GardenGame;

    public new GardenGameView? GameView => base.GameView as GardenGameView;

    // The game and its view, typed as their base classes: the greenhouse also shows crops, and its game is not a GardenGame.
    protected BaseGame? AnyGame => base.Game;

    protected BaseGameView? AnyGameView => base.GameView;

    public string? TemplateId { get; private set; }

    protected override bool IsSubjectClearedFirst => true;

    public void Initialize(BaseGame game, BaseGameView gameView, string cropTemplateId)
    {
        Bind(game, gameView);
        TemplateId = cropTemplateId;
        OnInitialize();
    }

    public CropTemplate? GetCropTemplate() => CropTemplate.GetCropById(TemplateId);

    protected override void ClearSubject() => TemplateId = null;
}
