using System.Numerics;

namespace Tolvane.Merrowdale.View;

public static class ItemStackViewExt
{
    /// <summary>
    /// Adds or removes pieces until the view's piles contain this many in total. New pieces fall down one after the other.
    /// </summary>
    internal static void SetCount(ItemStackView view, int count)
    {
        if (view.RandomGen == null)
            Begin(view);
        for (int turn = 0; view.ItemCount < count && Pick(view, isAdding: true) is { } heap; turn++)
            Add(view, heap, turn);
        while (view.ItemCount > Math.Max(0, count) && Pick(view, isAdding: false) is { } heap)
        {
            heap.Children!.Last!.Value.PlayTrigger("Leave");
            heap.Children.RemoveLast();
            view.ItemCount--;
        }
    }

    public static void Unload(ItemStackView view)
    {
        foreach (ItemStack heap in view.stacks)
            heap.Unload();
        // Release all pieces of the pool, including those whose exit animation is still running.
        view.itemPool?.ReleaseAll();
        (view.ItemCount, view.RandomGen) = (0, null);
    }

    private static void Begin(ItemStackView view)
    {
        view.RandomGen = new RandomUtil.Generator(view.stacks.Length);
        view.TotalWeight = view.stacks.Sum(static heap => heap.weight);
        foreach (ItemStack heap in view.stacks)
            heap.ReverseWeight = view.TotalWeight - heap.weight;
        view.TotalReverseWeight = view.stacks.Sum(static heap => heap.ReverseWeight);
    }

    /// <summary>
    /// Picks one of the piles at random, according to their weights. If no piece can be added to it or removed from it, picks the next one.
    /// </summary>
    private static ItemStack? Pick(ItemStackView view, bool isAdding)
    {
        float drawn = view.RandomGen!.Range(0f, isAdding ? view.TotalWeight : view.TotalReverseWeight);
        int at = 0;
        while (at < view.stacks.Length - 1 && (drawn -= isAdding ? view.stacks[at].weight : view.stacks[at].ReverseWeight) > 0)
            at++;
        for (int i = 0; i < view.stacks.Length; i++)
            if (view.stacks[(at + i) % view.stacks.Length] is var heap && (isAdding ? heap.Count < heap.maxCount : heap.Count > 0))
                return heap;
        return null;
    }

    private static void Add(ItemStackView view, ItemStack heap, int turn)
    {
        if (view.itemPool?.Get<ItemStackObject>() is not { } piece)
            return;
        piece.Transform.SetParent(heap.container, keepWorldPosition: false);
        piece.Transform.LocalPosition = new Vector3(view.RandomGen!.Range(-heap.maxItemOffset, heap.maxItemOffset),
            heap.Count * heap.itemHeight, 0);
        piece.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, view.RandomGen.Range(-0.5f, 0.5f));
        heap.Children!.AddLast(piece);
        view.ItemCount++;
        if (piece.animator == null)
            return;
        piece.animator.SetFloat("Turn", 1 / Math.Max(0.001f, turn * view.dropGapSec));
        piece.animator.SetFloat("Haste", 1 / heap.dropSec);
        piece.PlayTrigger("Drop");
    }
}
