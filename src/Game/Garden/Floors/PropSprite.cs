/*
 * Sets the draw order and the visibility of a prop's sprites.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The sprites of a prop, which are shown and hidden together.</summary>
public class PropSprite : GardenObjectSprite
{
    public Animator? anim;
    public SortingGroup? sortingGroup;

    private List<SpriteRenderer>? spriteRenderers_;

    public void SetSortOrder(int sortingOrder) => sortingGroup?.SortingOrder = sortingOrder;

    public void SetDisplay(bool isDisplay)
    {
        // Fills the list on the first call only, including inactive children; renderers added to
        // the prop later aren't switched.
        if (spriteRenderers_ == null)
            GameObject.GetComponentsInChildren(spriteRenderers_ = [], includeInactive: true);
        foreach (SpriteRenderer picture in spriteRenderers_.Live())
            picture.Enabled = isDisplay;
    }
}
