using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The items that lie in the rooms, and the boxes that collect them.</summary>
public class ItemsSubView : BaseGameSubView
{
    /// <summary>
    /// The speed of a dropped item, in units per second, is the length of its path times <c>dropSpeedMult</c>, but at least
    /// <c>dropSpeedMin</c> and at most <c>dropSpeedMax</c>.
    /// </summary>
    public float dropSpeedMult = 1, dropSpeedMin = 1, dropSpeedMax = 5;

    /// <summary>How high an item rises before it falls.</summary>
    public float dropMidPtHeight = 0.25f;

    public GameObjectPool? dropCurvePool;

    public Action<ViewEventItemPressedData>? ViewEventItemPressed;

    public Dictionary<string, ItemBoxView> ItemBoxViews { get; } = [];

    public Dictionary<long, ItemView> ItemViews { get; } = [];

    public ItemBoxView? GetItemBoxView(string itemBoxId) => ItemBoxViews.GetValueOrDefault(itemBoxId);

    public ItemView? GetItemView(long instanceId) => ItemViews.GetValueOrDefault(instanceId);

    public override void OnInitialize() => ViewEventItemPressed = data => GameView?.ViewEventItemPressed?.Invoke(data);

    public override void OnUnload() => dropCurvePool?.ReleaseAll();
}
