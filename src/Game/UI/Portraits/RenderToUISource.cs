using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Renders one object to a texture, away from the game world: a camera with the object in front of it.</summary>
public class RenderToUISource : Component, IUnloadable
{
    public Camera? renderCam;
    public Anchor? toRenderAnchor;
    public SortingGroup? renderSorting;

    public Action<uint>? onUnload;

    private int[] ignoreLayers_ = [];

    public uint RenderId { get; private set; }

    public RenderToUITarget? Target { get; private set; }

    /// <param name="overrideSize">Size of the texture in pixels. If it is zero, the texture size in the settings is used.</param>
    public void Initialize(uint renderId, GameObject renderObj, RenderToUISettings settings, bool isEnableSortGroup,
        Vector2Int overrideSize = default, int[]? ignoreLayers = null)
    {
        (RenderId, ignoreLayers_) = (renderId, ignoreLayers ?? []);
        renderCam!.Size = settings.renderCameraSize;
        toRenderAnchor!.Transform.LocalPosition = new Vector3(settings.anchorPos, 0);
        SetRenderObj(renderObj);
        renderSorting?.Enabled = isEnableSortGroup;
        if (renderCam.Target == null)
        {
            int side = settings.textureSize == TextureSize.Square_512 ? 512 : 256;
            Vector2Int size = overrideSize == default ? new Vector2Int(side, side) : overrideSize;
            renderCam.Target = new RenderTarget($"render {renderId}", size.X, size.Y);
        }
        renderCam.Scope = GameObject;
        (renderCam.Enabled, renderCam.DrawsOnce) = (true, false);
    }

    public void SetTarget(RenderToUITarget? target)
    {
        if (Target != target)
            Target?.LetGo();
        // Detach the target's previous source, so that unloading that one doesn't clear the target.
        target?.Source?.Target = null;
        Target = target;
        target?.Initialize(this);
    }

    /// <summary>Replaces the rendered object.</summary>
    public void SetRenderObj(GameObject? renderObj)
    {
        if (renderObj == null)
            return;
        RemoveRenderedObj();
        toRenderAnchor!.AddChild(renderObj.Transform);
        SetLayer(renderObj, toRenderAnchor.GameObject.Layer);
    }

    public GameObject? GetRenderedObj() => toRenderAnchor?.Child?.GameObject;

    public T? GetRenderedObj<T>() where T : class => GetRenderedObj()?.GetComponent<T>();

    public RenderTarget? GetRenderTextureInUse() => renderCam?.Target;

    /// <summary>
    /// Renders the object only once, when the texture is first shown, instead of in each frame: for objects that don't move.
    /// </summary>
    public void TakePicture() => renderCam!.DrawsOnce = true;

    public void RequestUnload() => onUnload?.Invoke(RenderId);

    public void Unload()
    {
        if (renderCam != null)
        {
            renderCam.Enabled = false;
            renderCam.Target?.Dispose();
            renderCam.Target = null;
        }
        RemoveRenderedObj();
        RenderToUITarget? target = Target;
        Target = null;
        target?.Unload();
        ignoreLayers_ = [];
    }

    protected override void Destroyed() => Unload();

    /// <summary>
    /// Removes the rendered object and hides it: it is destroyed at the end of the frame, and the next object may be rendered before.
    /// </summary>
    private void RemoveRenderedObj()
    {
        GameObject? removed = GetRenderedObj();
        toRenderAnchor?.RemoveChild();
        removed?.SetActive(false);
    }

    private void SetLayer(GameObject target, int layer)
    {
        if (!ignoreLayers_.Contains(target.Layer))
            target.Layer = layer;
        foreach (Transform child in target.Transform.Children)
            SetLayer(child.GameObject, layer);
    }
}
