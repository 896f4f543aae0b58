using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// One of the stacks in an <see cref="ItemStackView"/>. Items are added to and removed from random stacks; a stack with a higher weight
/// gets more items and loses fewer.
/// </summary>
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
