using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The tray of the cookie minigame, on which the player breaks cookies to find the sweets under them.</summary>
public class CookieCrackerMapView : Component, IUnloadable
{
    /// <summary>The distance between the centres of neighbouring cells, in canvas units.</summary>
    public float gridSize = 1;

    public Transform? origin, gridParent, treasureParent, frontParent;
    public Label? digCountText;
    public AnimSimple? digCountAnim;
    public GameObject? normalDigIcon;
    public CookieCrackerCollectedTreasureListView? treasureListView;
    public UIObjectPool? vfxCookieTapPool, vfxSuperForkPool, vfxCookieBreakPool, vfxCookieBreakSidePool;
    public TolAssetPrefab gridViewPrefab = new();

    [RuntimeOnly] public CookieCrackerGridView?[,]? GridViews;
    [RuntimeOnly] public Dictionary<int, CookieCrackerTreasureView> TreasureViews = [];
    [RuntimeOnly] public Action<Vector2Int>? viewDigRequested;

    /// <summary>Whether taps are ignored, because an animation has to end first.</summary>
    public bool IsInputLocked { get; set; }

    public void Unload()
    {
        foreach (UIObjectPool? pool in new[] { vfxCookieTapPool, vfxSuperForkPool, vfxCookieBreakPool, vfxCookieBreakSidePool })
            pool?.ReleaseAll();
        treasureListView?.Unload();
        GridViews = null;
        TreasureViews.Clear();
        viewDigRequested = null;
    }
}
