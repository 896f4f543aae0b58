using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Shows world objects inside panels. Each is rendered by a camera of its own, far from the game world.</summary>
public class RenderToUISubView : MetaSubView
{
    public float renderDepth = 2;
    public Vector3 renderStartPos;
    public GameObjectPool? renderSrcPool;
    public TolAssetPrefab renderTargetPrefab = new();

    private readonly Dictionary<uint, RenderToUISource> srcs_ = [];
    private uint renderId_;

    public static RenderToUISubView? instance => MetaManager.MetaView?.GetSubView<RenderToUISubView>();

    /// <summary>
    /// Renders the object that the function creates, and shows it in a panel. Returns the id for Unload; 0 if there is nothing to show.
    /// </summary>
    public uint Render(RenderToUITargetAnchor? targetAnchor, Func<GameObject?>? create, bool isEnableSortGroup = true,
        Vector2Int overrideRenderTex = default, int[]? ignoreLayers = null)
    {
        if (targetAnchor == null || create == null || targetAnchor.AddOrGetTarget() is not { } target)
            return 0;
        // End the previous render: an anchor shows only one.
        targetAnchor.Unload();
        uint id = Render(targetAnchor.settings, create, isEnableSortGroup,
            overrideRenderTex == default ? targetAnchor.overrideRenderTex : overrideRenderTex, ignoreLayers);
        if (id == 0)
            return 0;
        targetAnchor.AddOrGetTarget(id);
        srcs_[id].SetTarget(target);
        return id;
    }

    /// <summary>Renders an object without showing it yet; <see cref="RenderExisting"/> shows it in a panel.</summary>
    public uint Render(RenderToUISettings settings, Func<GameObject?>? create, bool isEnableSortGroup = true,
        Vector2Int overrideRenderTex = default, int[]? ignoreLayers = null)
    {
        if (renderSrcPool == null || create?.Invoke() is not { } made)
            return 0;
        if (renderSrcPool.Get<RenderToUISource>() is not { } source)
        {
            GameObject.Destroy(made);
            return 0;
        }
        uint id = ++renderId_;
        source.Transform.Position = renderStartPos + new Vector3(0, 0, renderDepth * id);
        source.Initialize(id, made, settings, isEnableSortGroup, overrideRenderTex, ignoreLayers);
        source.onUnload = OnSourceUnload;
        srcs_.Add(id, source);
        return id;
    }

    public bool RenderExisting(RenderToUITargetAnchor? targetAnchor, uint renderId)
    {
        if (!srcs_.TryGetValue(renderId, out RenderToUISource? source))
        {
            Log.Warning("[RenderToUISubView].RenderExisting Existing render source not found: " + renderId);
            return false;
        }
        source.SetTarget(targetAnchor?.AddOrGetTarget(renderId));
        return true;
    }

    public RenderToUISource? GetRenderSource(uint srcId) =>
        srcs_.TryGetValue(srcId, out RenderToUISource? source) && source.IsAlive() ? source : null;

    public bool Unload(uint id)
    {
        if (!srcs_.Remove(id, out RenderToUISource? source))
            return false;
        if (source.IsAlive())
        {
            source.onUnload = null;
            renderSrcPool?.Release(source.GameObject);
        }
        return true;
    }

    public override void OnViewDestroy()
    {
        base.OnViewDestroy();
        renderSrcPool?.ReleaseAll();
        srcs_.Clear();
    }

    private void OnSourceUnload(uint renderId) => Unload(renderId);
}
