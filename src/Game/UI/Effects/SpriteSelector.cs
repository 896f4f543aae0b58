using Lantern;

namespace Tolvane.UI;

/// <summary>Shows one of several sprites by index. Each is loaded when it is first shown.</summary>
public class SpriteSelector : Component
{
    public TolAssetSpriteRenderer? spriteRenderer;
    public TolAssetSprite[] sprites = [];
    [Configured] private int m_selectedIndex;

    private int m_displayedIndex = -1;

    public int selectedIndex { get => m_selectedIndex; set => SetSpriteIndex(value); }

    public void SetSpriteIndex(int index)
    {
        if (index == m_displayedIndex || index < 0 || index >= sprites.Length)
            return;
        m_displayedIndex = m_selectedIndex = index;
        spriteRenderer?.SetAndUpdateSprite(sprites[index]);
    }

    // Animations change only the field, so apply its value in each frame.
    protected override void EachFrame() => SetSpriteIndex(m_selectedIndex);
}
