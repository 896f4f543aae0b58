/*
 * Keeps the views of items and of their boxes in two dictionaries for lookup, and leaves making
 * and removing them to hooks, which receive this sub-view.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>What lies about, and the boxes in which it gathers.</summary>
public class ItemsSubView : BaseGameSubView
{
    public Action<ViewEventItemPressedData>? ViewEventItemPressed;

    public Dictionary<string, ItemBoxView> ItemBoxViews { get; } = [];

    public Dictionary<long, ItemView> ItemViews { get; } = [];

    /// <summary>
    /// Gives null for an unknown id instead of throwing, as GetItemView does.
    /// </summary>
    public ItemBoxView? GetItemBoxView(string itemBoxId) => ItemBoxViews.GetValueOrDefault(itemBoxId);

    public ItemView? GetItemView(long instanceId) => ItemViews.GetValueOrDefault(instanceId);

    /// <summary>
    /// The result may be null. This method doesn't enter the view in ItemBoxViews itself.
    /// </summary>
    public ItemBoxView? CreateItemBoxView(BaseGame game, BaseGameView gameView, BaseRoomView roomView, ItemBoxDef itemBoxDef) =>
        this.Hook().Ask((ItemBoxView?)null, game, gameView, roomView, this, itemBoxDef);

    public ItemView? CreateItemView(BaseGame game, BaseGameView gameView, Item item, PlacementSettings placementSettings) =>
        this.Hook().Ask((ItemView?)null, game, gameView, this, item, placementSettings);

    /// <summary>
    /// Passes on the id alone; the entry in ItemViews isn't removed here.
    /// </summary>
    public void RemoveItemView(BaseGame game, BaseGameView gameView, long itemInstanceId) => this.Hook().Call(game, gameView, this, itemInstanceId);
}
