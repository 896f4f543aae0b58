using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The event's furniture, to be had for its coins, and its offers: single things and parcels.</summary>
public class UIMergeEventStoreView : EventRoomPanel
{
    public UIObjectPool? offerSingleItemPool, offerMultiItemPool;

    /// <summary>The room that is furnished now.</summary>
    public string? RoomId { get; set; }

    /// <summary>The room itself, for rules that put it up in the world.</summary>
    public HouseView? HouseView { get; set; }

    protected override HookRef Rule(string method) => this.Hook(method);
}
