using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one house at a time, with the panel of its category.</summary>
public class HouseSubView : RoomSubView
{
    /// <summary>The scene objects for one category of houses: the parent object of the house views, and the anchor of the panel.</summary>
    public struct HouseData
    {
        public HouseCategory houseCategory;
        public Transform? houseViewParent;
        public UIAnchor? anchorUi;
        public Canvas? uiCanvas;
    }

    public Rect houseBounds;
    public HouseData[] houseDataList = [];

    /// <summary>House views by category, then by the index of the house.</summary>
    [RuntimeOnly] public List<List<HouseView?>> HouseViews = [];

    [RuntimeOnly] public Routine? RoomChangeCoroutine;

    public new HouseGame? Game => base.Game as HouseGame;

    public new HouseGameView? GameView => base.GameView as HouseGameView;

    /// <summary>Throws, because there are many rooms: call the overload with the room's ID.</summary>
    public override BaseRoomView GetRoomView() =>
        throw new NotImplementedException("[HouseSubView].GetRoomView Please use the one with room ID instead");

    public override BaseRoomView? GetRoomView(string roomId) => this.Hook().Ask((HouseView?)null, Game, GameView, this, roomId);

    public override void OnInitialize()
    {
        base.OnInitialize();
        Listen(isListening: true);
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        this.Hook().Call(Game, GameView, this);
        Listen(isListening: false);
        base.OnUnload();
    }

    public override void OnViewDisplayChanged(bool isDisplay)
    {
        base.OnViewDisplayChanged(isDisplay);
        // When the scene is destroyed, this view may be unloaded before a full-screen panel closes and shows the houses again.
        if (Game != null)
            this.Hook().Call(Game, GameView, this, isDisplay);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        this.Hook().Call(Game, GameView, this);
    }

    private void Listen(bool isListening)
    {
        GameView!.ViewEventHouseDisplayCategoryChanged -= OnViewEventHouseDisplayCategoryChanged;
        if (isListening)
            GameView.ViewEventHouseDisplayCategoryChanged += OnViewEventHouseDisplayCategoryChanged;
    }

    private void OnViewEventHouseDisplayCategoryChanged(ViewEventHouseDisplayCategoryChangedData data) =>
        this.Hook().Call(Game, GameView, this, data);
}
