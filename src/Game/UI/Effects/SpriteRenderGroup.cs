using Lantern;

namespace Tolvane.UI;

/// <summary>Gives the sprites of its object and of all child objects the same opacity.</summary>
public class SpriteRenderGroup : Component
{
    public float alpha = 1;

    /// <summary>Whether sprites that are added later are included.</summary>
    public bool alwaysUpdateHierarchy;

    private readonly List<SpriteRenderer> pictures = [];
    private bool isCollected;

    // Don't collect the sprites here: child objects are activated only after this call, and inactive ones wouldn't be found.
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
