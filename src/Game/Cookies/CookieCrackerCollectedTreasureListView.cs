using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A sweet on the tray, visible once the cookies that cover it are gone.</summary>
public class CookieCrackerTreasureView : Component, IUnloadable
{
    public Transform? treasureTrans;
    public TolAssetSpriteRenderer? candyRndr;
    public CanvasGroup? glowCanvasGroup, raysCanvasGroup;

    public int TreasureUUID { get; set; }

    public Vector2Int Pos { get; set; }

    public void Unload() => candyRndr?.Unload();
}

/// <summary>The sweets to find, in a row; those already found are bright.</summary>
public class CookieCrackerCollectedTreasureListView : Component, IUnloadable
{
    public UIObjectPool? collectedTreasureViewPool, revealVfxPool;

    [RuntimeOnly] public List<CookieCrackerCollectedTreasureView> CollectedTreasureViews = [];

    /// <summary>Index, in the order of finding, of the last sweet shown as found; -1 for none. Sweets found later are animated.</summary>
    public int LastRevealedIndex { get; set; } = -1;

    public void Unload()
    {
        collectedTreasureViewPool?.ReleaseAll();
        revealVfxPool?.ReleaseAll();
    }
}

public class CookieCrackerCollectedTreasureView : Component, IUnloadable
{
    public TolAssetSpriteRenderer? candyRndr;
    public Label? valueText;

    public void Unload() => candyRndr?.Unload();
}
