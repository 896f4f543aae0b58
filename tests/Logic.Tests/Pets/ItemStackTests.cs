/*
 * Follows one ItemStackView with three heaps through a series of counts, then unloads it and fills
 * it again. The steps build on each other, as the layout of the first filling is compared with
 * that of the last.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Merrowdale.Tests.Events;

public class ItemStackTests
{
    [Fact]
    public void An_item_pile_shows_its_count_up_to_its_capacity_and_keeps_its_layout()
    {
        LogicModule.Use(typeof(ItemStackViewExt).Assembly);
        ItemStackView view = new GameObject("Pile").AddComponent<ItemStackView>();
        view.itemPool = view.GameObject.AddComponent<Pieces>();
        // Together the heaps hold 4 + 9 + 4 = 17 items, so 9 items leave room to follow the
        // weights, and 1000 must be cut to 17.
        view.stacks = [Heap(weight: 1, maxCount: 4), Heap(weight: 6, maxCount: 9), Heap(weight: 1, maxCount: 4)];

        ItemStackViewExt.SetCount(view, 9);
        int[] laid = Counts(view);
        Assert.Equal((9, 9), (laid.Sum(), view.ItemCount));
        Assert.True(laid[1] > laid[0] && laid[1] > laid[2], "the heaviest heap is not the highest");

        ItemStackViewExt.SetCount(view, 1000);
        Assert.Equal([4, 9, 4], Counts(view));
        ItemStackViewExt.SetCount(view, 3);
        Assert.Equal((3, 3), (Counts(view).Sum(), view.ItemCount));
        // A negative count empties the heaps like zero.
        ItemStackViewExt.SetCount(view, -1);
        Assert.Equal([0, 0, 0], Counts(view));

        view.Unload();
        // Unloading must give every piece back to the pool.
        Assert.Equal(0, view.itemPool.inUseCount);
        ItemStackViewExt.SetCount(view, 9);
        Assert.Equal(laid, Counts(view));
        GameObject.Destroy(view.GameObject);
    }

    private static int[] Counts(ItemStackView view) => [.. view.stacks.Select(heap => heap.Count)];

    private static ItemStack Heap(float weight, int maxCount)
    {
        ItemStack heap = new GameObject("Heap").AddComponent<ItemStack>();
        (heap.container, heap.weight, heap.maxCount) = (heap.Transform, weight, maxCount);
        return heap;
    }

    /// <summary>
    /// Supplies pieces without any prefab from the game: each is a new object with the
    /// ItemStackObject component.
    /// </summary>
    private sealed class Pieces : GameObjectPool
    {
        private readonly GameObject template = new("Piece");

        public override GameObject? prefabInstance => template;

        protected override GameObject? CreateObject() => new GameObject("Piece").AddComponent<ItemStackObject>().GameObject;
    }
}
