using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A pile of things in several heaps.</summary>
public class ItemStackView : Component, IUnloadable
{
    /// <summary>From one falling piece to the next.</summary>
    public float dropGapSec = 0.02f;

    public GameObjectPool? itemPool;
    public ItemStack[] stacks = [];

    /// <summary>Lays the same pile again from the same seed.</summary>
    public RandomUtil.Generator? RandomGen { get; set; }

    public float TotalWeight { get; set; }

    public float TotalReverseWeight { get; set; }

    public int ItemCount { get; set; }

    public void Unload() => this.Hook().Call(this);
}
