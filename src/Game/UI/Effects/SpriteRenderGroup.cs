using Lantern;

namespace Tolvane.UI;

/// <summary>Lets all pictures on and below its object be seen equally well.</summary>
public class SpriteRenderGroup : Component
{
    public float alpha = 1;

    /// <summary>Also for pictures that come later.</summary>
    public bool alwaysUpdateHierarchy;

    private readonly List<SpriteRenderer> pictures = [];

    protected override void Activated() => Collect();

    protected override void LateFrame()
    {
        if (alwaysUpdateHierarchy)
            Collect();
        foreach (SpriteRenderer picture in pictures)
            if (picture.IsAlive())
                picture.Color = picture.Color.WithAlpha(alpha);
    }

    private void Collect()
    {
        pictures.Clear();
        GameObject.GetComponentsInChildren(pictures);
    }
}
