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

/// <summary>One heap: its pieces lie on each other. A heavier one grows sooner and shrinks later.</summary>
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

/// <summary>A piece of a pile.</summary>
public class ItemStackObject : Component
{
    public GameObjectPoolChild? poolChild;
    public Animator? animator;

    /// <summary>On its way out: it no longer belongs to a heap.</summary>
    public bool IsAnimating { get; set; }

    public void PlayTrigger(string trigger) => this.Hook().Call(this, trigger);

    /// <summary>For the end of an animation.</summary>
    public void OnDestroyEvent() => this.Hook().Call(this);

    public void Destroy() => this.Hook().Call(this);

    protected override void Activated() => this.Hook("OnEnable").Call(this);
}

/// <summary>A piece that flies from the pile to where it is wanted.</summary>
public class ItemStackFlyUp : Component, IUnloadable
{
    public BezierCurve? curve;

    [RuntimeOnly] public Action? onDone;

    /// <summary>For the end of the flight.</summary>
    public void Anim_OnFlyUpDone() => onDone?.Invoke();

    public void Unload() => onDone = null;
}
