using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of the houses. It shows one category at a time, and one house of it.</summary>
public partial class HouseGameView : BaseGameView
{
    public HouseCategory CurHouseCategory;

    /// <summary>The index of the shown house, by category.</summary>
    [RuntimeOnly] public List<int> CurHouseIndex = [];

    public new HouseGame? Game => base.Game as HouseGame;

    public HouseView? HandleGetHouseView(HouseType houseType) => this.Hook().Ask((HouseView?)null, Game, this, houseType);

    public void OnViewEventSetDisplayHouseType(ViewEventSetDisplayHouseTypeData eventData) => this.Hook().Call(Game, this, eventData);

    /// <summary>Shows a change of the houses' model.</summary>
    public void OnModelEventViewEventHandlerGeneric(EventData eventData) =>
        GameViewPlayback.Play("Tolvane.Merrowdale.View.HouseModelEventViewHandler", Game, this, eventData);

    public override void OnInitialize()
    {
        base.OnInitialize();
        GetHouseView = HandleGetHouseView;
        this.Hook().Call(Game, this);
    }

    public override void OnUnload()
    {
        this.Hook().Call(Game, this);
        GetHouseView = null;
        base.OnUnload();
    }

    public override void OnViewDisplayChanged(bool isDisplay)
    {
        base.OnViewDisplayChanged(isDisplay);
        this.Hook().Call(Game, this, isDisplay);
    }
}
