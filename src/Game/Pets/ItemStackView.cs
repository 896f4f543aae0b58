using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A pile of items, made of several stacks.</summary>
public class ItemStackView : Component, IUnloadable
{
    /// <summary>Seconds between two items that fall onto the pile.</summary>
    public float dropGapSec = 0.02f;

    public GameObjectPool? itemPool;
    public ItemStack[] stacks = [];

    /// <summary>The random generator for the pile. It has a fixed seed, so that the pile always looks the same.</summary>
    public RandomUtil.Generator? RandomGen { get; set; }

    public float TotalWeight { get; set; }

    public float TotalReverseWeight { get; set; }

    public int ItemCount { get; set; }

    public void Unload() => this.Hook().Call(this);
}
