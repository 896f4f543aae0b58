namespace Tolvane.Merrowdale.View;

/// <summary>The view of the garden mode.</summary>
public partial class GardenGameView : BaseGameView
{
    /// <summary>Pool of the floating texts that show what was earned.</summary>
    public UI.GameObjectPool? gainPool;

    public new GardenGame? Game => base.Game as GardenGame;

    /// <summary>Shows a change of the garden's model. Longer animations run over several frames.</summary>
    public void OnModelEventGeneric(EventData eventData) =>
        GameViewPlayback.Play("Tolvane.Merrowdale.View.GardenModelEventViewHandler", Game, this, eventData);

    public void OnModelEventViewHandlerGeneric(EventData eventData) => OnModelEventGeneric(eventData);
}
