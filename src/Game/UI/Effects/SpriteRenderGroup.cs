using Lantern;

namespace Tolvane.UI;

/// <summary>Lets all pictures on and below its object be seen equally well.</summary>
public class SpriteRenderGroup : Component
{
    public float alpha = 1;

    /// <summary>Also for pictures that come later.</summary>
    public bool alwaysUpdateHierarchy;

    private readonly List<SpriteRenderer> pictures = [];
    private bool isCollected;

    // What is below becomes active only after this.
    protected override void Activated() => isCollected = false;

    protected override void LateFrame()
    {
        if (!isCollected || alwaysUpdateHierarchy)
            Collect();
        foreach (SpriteRenderer picture in pictures)
            if (picture.IsAlive())
                picture.Color = picture.Color.WithAlpha(alpha);
    }

    private void Collect()
    {
        isCollected = true;
        pictures.Clear();
        GameObject.GetComponentsInChildren(pictures);
    }
}
