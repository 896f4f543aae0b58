using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>One stack of items. The greater its weight, the more likely it gets the next item, and the less likely it loses one.</summary>
public class ItemStack : Component, IUnloadable
{
    public Transform? container;
    public float weight, maxItemOffset;
    public int maxCount = 15;
    public float dropSec = 0.5f, itemHeight = 1;

    public float ReverseWeight { get; set; }

    public LinkedList<ItemStackObject>? Children { get; set; } = new();

    public int Count => Children?.Count ?? 0;

    public void Unload() => this.Hook().Call(this);
}
