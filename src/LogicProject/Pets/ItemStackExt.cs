/*
 * Destroys the pieces of a pile, then empties its list.
 */
namespace Tolvane.Merrowdale.View;

public static class ItemStackExt
{
    public static void Unload(ItemStack heap)
    {
        foreach (ItemStackObject piece in heap.Children!)
            piece.Destroy();
        heap.Children.Clear();
    }
}
