/*
 * Plays a piece's animation triggers and gives the piece back to its pool.
 */
namespace Tolvane.Merrowdale.View;

public static class ItemStackObjectExt
{
    /// <summary>
    /// Clears the flag that "Leave" may have set before the piece was reused.
    /// </summary>
    public static void OnEnable(ItemStackObject piece) => piece.IsAnimating = false;

    public static void PlayTrigger(this ItemStackObject piece, string trigger)
    {
        piece.IsAnimating = trigger == "Leave";
        piece.animator?.SetTrigger(trigger);
    }

    public static void OnDestroyEvent(ItemStackObject piece) => Destroy(piece);

    /// <summary>
    /// The pool component is looked up once and kept.
    /// </summary>
    public static void Destroy(this ItemStackObject piece) => (piece.poolChild ??= piece.GetComponent<UI.GameObjectPoolChild>())?.Release();
}
