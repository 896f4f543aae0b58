/*
 * Holds the controls for choosing a house and a room, and the current selection. Initialize stores
 * the game and view and lets a hook set up the controls. While the component is active, a press
 * outside the hover area goes to OnOutsidePressDown, which passes it to another hook.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the name of the current room, and opens the lists of houses and rooms.</summary>
public class UIHouseRoomSelectView : Component, IUnloadable
{
    public UIAnchor? anchorUnlockedPanel, anchorSelectScroller, anchorRoomDropdown;
    public UIHover? uiHover;
    public UIButton? dropdownButton;
    public Label? houseNameText, roomNameText;
    public Action<int>? onRoomSelected;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public UIWidget? HouseSelectWidget { get; set; }

    public UIWidget? RoomSelectWidget { get; set; }

    public HouseType SelectedHouse { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public void OnOutsidePressDown()
    {
        // The listener depends on activation, not on Initialize, so a press can arrive while no
        // game is set; it is then ignored.
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    public virtual void Unload()
    {
        anchorUnlockedPanel?.Unload();
        anchorSelectScroller?.Unload();
        anchorRoomDropdown?.Unload();
        // Detection stops before the game is cleared.
        uiHover?.StopDetection();
        (Game, GameView, onRoomSelected) = (null, null, null);
    }

    /// <summary>
    /// Deactivated removes the same listener, so repeated activation doesn't add it twice.
    /// </summary>
    protected override void Activated() => uiHover?.onOutsidePressDown.AddListener(OnOutsidePressDown);

    protected override void Deactivated() => uiHover?.onOutsidePressDown.RemoveListener(OnOutsidePressDown);
}
