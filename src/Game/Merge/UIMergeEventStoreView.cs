using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The merge event's store. It sells furniture, and offers that contain one or several items.</summary>
public class UIMergeEventStoreView : EventRoomPanel
{
    public UIObjectPool? offerSingleItemPool, offerMultiItemPool;

    /// <summary>ID of the room that the player furnishes now.</summary>
    public string? RoomId { get; set; }

    /// <summary>The view of the room that the player furnishes. Not used by the shipped logic module.</summary>
    public HouseView? HouseView { get; set; }

    protected override HookRef Rule(string method) => this.Hook(method);
}
