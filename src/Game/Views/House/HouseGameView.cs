/*
 * Passes model events to GameViewPlayback under the name of the house handler, and a change of the
 * displayed house type to a hook.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The houses on the screen.</summary>
public partial class HouseGameView : BaseGameView
{
    public HouseCategory CurHouseCategory;
    public List<int> CurHouseIndex = [];

    /// <summary>
    /// Null when the base game is not a HouseGame.
    /// </summary>
    public new HouseGame? Game => base.Game as HouseGame;

    /// <summary>Shows a change of the houses.</summary>
    public void OnModelEventViewEventHandlerGeneric(EventData eventData) => GameViewPlayback.Play("Tolvane.Merrowdale.View.HouseModelEventViewHandler", Game, this, eventData);

    public void OnViewEventSetDisplayHouseType(ViewEventSetDisplayHouseTypeData eventData) => this.Hook().Call(Game, this, eventData);
}
