using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>The place in a panel where the image of a world object is shown, with the settings for rendering it.</summary>
public class RenderToUITargetAnchor : Component, IUnloadable
{
    public UIAnchor? anchor;

    /// <summary>Size of the texture in pixels. If it is zero, the texture size in <see cref="settings"/> is used.</summary>
    public Vector2Int overrideRenderTex;

    public RenderToUISettings settings;

    // These three values are used if the template file doesn't set the field "settings".
    public float renderCameraSize = 1;
    public Vector2 srcAnchorPos = new(0, -0.374f);
    public TextureSize textureSize = TextureSize.Square_256;

    private uint renderId_;

    public RenderToUITarget? Target { get; private set; }

    public RenderToUITarget? AddOrGetTarget()
    {
        if (Target.IsAlive())
            return Target;
        if (anchor == null)
            return null;
        Target = anchor.prefab.IsSet() ? anchor.AddOrGetChild<RenderToUITarget>() : null;
        if (Target == null && RenderToUISubView.instance is { } stages)
        {
            anchor.SetPrefab(stages.renderTargetPrefab);
            Target = anchor.AddOrGetChild<RenderToUITarget>();
        }
        return Target;
    }

    public RenderToUITarget? AddOrGetTarget(uint id)
    {
        renderId_ = id;
        return AddOrGetTarget();
    }

    public void Unload()
    {
        if (renderId_ == 0)
            return;
        RenderToUISubView.instance?.Unload(renderId_);
        (Target, renderId_) = (null, 0);
    }

    protected override void Created()
    {
        if (settings.renderCameraSize == 0)
            settings = new RenderToUISettings(renderCameraSize, srcAnchorPos, textureSize);
    }
}
