namespace Tolvane.Merrowdale.View;

/// <summary>Displays the garden: plays an animation for each change of its model, and raises events for the player's requests.</summary>
public partial class GardenGameView : BaseGameView
{
    /// <summary>Pool of the floating texts that show what was earned.</summary>
    public UI.GameObjectPool? gainPool;

    public new GardenGame? Game => base.Game as GardenGame;

    /// <summary>Shows a change of the garden's model. The animation may continue after this method has returned.</summary>
    public void OnModelEventGeneric(EventData eventData) =>
        GameViewPlayback.Play("Tolvane.Merrowdale.View.GardenModelEventViewHandler", Game, this, eventData);

    public void OnModelEventViewHandlerGeneric(EventData eventData) => OnModelEventGeneric(eventData);
}
