using System.Numerics;

namespace Lantern;

/// <summary>A two-dimensional view of the world: it shows the objects within its rectangle and on its layers.</summary>
public sealed class Camera : Component
{
    private static readonly List<Camera> all = [];

    [Configured] private float size = 1920 / Sprite.UnitsPerWorld / 2;
    [Configured] private int depth;
    [Configured] private uint layerMask = uint.MaxValue;
    [Configured] private bool drawsWorld = true;
    [Configured] private bool clears;
    [Configured] private Color clearColor = Color.Black;
    [Configured] private bool blur;
    [Configured] private bool grayscale;
    [Configured] private GameObject? scope;

    /// <summary>The size of the screen in pixels: the area that cameras without a target draw into.</summary>
    public static Vector2Int ScreenSize { get; set; } = new(1080, 1920);

    /// <summary>Active cameras in drawing order.</summary>
    public static IReadOnlyList<Camera> All => all;

    /// <summary>The camera of a loading screen while that covers the whole screen. What lies behind it is not drawn.</summary>
    public static Camera? Curtain { get; set; }

    /// <summary>
    /// The rearmost active camera that draws the world on the screen. If there is none, the rearmost that draws on the screen at all; if
    /// there is none of these either, the rearmost active camera.
    /// </summary>
    public static Camera? Main
    {
        get
        {
            Camera? onScreen = null;
            foreach (Camera camera in all)
            {
                if (camera.Target != null)
                    continue;
                if (camera.drawsWorld)
                    return camera;
                onScreen ??= camera;
            }
            return onScreen ?? (all.Count > 0 ? all[0] : null);
        }
    }

    /// <summary>Half the height of the view, in world units.</summary>
    public float Size { get => size; set => size = value; }

    public int Depth
    {
        get => depth;
        set
        {
            depth = value;
            Sort();
        }
    }

    public uint LayerMask
    {
        get => layerMask;
        set
        {
            layerMask = value;
            TreeVersion.Bump();
        }
    }

    /// <summary>Whether the camera draws the world. False for screen cameras, which show only their own canvases.</summary>
    public bool DrawsWorld { get => drawsWorld; set => drawsWorld = value; }

    /// <summary>
    /// Whether the view is filled with <see cref="ClearColor"/> before the camera draws. On the screen, this applies only to the rearmost
    /// camera.
    /// </summary>
    public bool Clears { get => clears; set => clears = value; }

    public Color ClearColor { get => clearColor; set => clearColor = value; }

    /// <summary>Whether the view, together with everything behind it, is blurred.</summary>
    public bool Blur
    {
        get => blur;
        set
        {
            if (blur == value)
                return;
            blur = value;
            FocusChangedAt = Clock.UnscaledTime;
        }
    }

    /// <summary>When the <see cref="Blur"/> of any camera last changed: the <see cref="Clock.UnscaledTime"/> in seconds.</summary>
    internal static double FocusChangedAt { get; private set; } = double.MinValue;

    /// <summary>Whether the view, together with everything behind it, is drawn in gray.</summary>
    public bool Grayscale { get => grayscale; set => grayscale = value; }

    /// <summary>The only object that is shown, with its descendants, for portraits and previews; null shows the whole world.</summary>
    public GameObject? Scope
    {
        get => scope;
        set
        {
            scope = value;
            TreeVersion.Bump();
        }
    }

    /// <summary>A texture to draw into in place of the screen.</summary>
    [RuntimeOnly] public RenderTarget? Target;

    /// <summary>
    /// Whether to draw into <see cref="Target"/> only once, when its texture is first shown: for content that doesn't move.
    /// </summary>
    [RuntimeOnly] public bool DrawsOnce;

    /// <summary>Whether to draw into <see cref="Target"/> in this frame.</summary>
    internal bool IsDue => !DrawsOnce || Target is { IsComplete: false, Texture.LastDrawn: > 0 };

    /// <summary>Draws into <see cref="Target"/> now, without waiting for the next frame.</summary>
    public void Render()
    {
        if (Target != null)
            GameHost.Current?.Painter.DrawNow(this);
    }

    public Vector2Int PixelSize => Target == null ? ScreenSize : new Vector2Int(Target.Texture.Width, Target.Texture.Height);

    public Vector2 WorldSize => new(size * 2 * PixelSize.X / Math.Max(1, PixelSize.Y), size * 2);

    public Rect WorldRect
    {
        get
        {
            Vector3 at = Transform.Position;
            Vector2 seen = WorldSize;
            return new Rect(at.X - seen.X / 2, at.Y - seen.Y / 2, seen.X, seen.Y);
        }
    }

    /// <summary>The matrix that maps the world to -1 .. 1 across the view.</summary>
    public Matrix3x2 Projection
    {
        get
        {
            Rect r = WorldRect;
            return new Matrix3x2(2 / r.Width, 0, 0, 2 / r.Height, -r.Center.X * 2 / r.Width, -r.Center.Y * 2 / r.Height);
        }
    }

    public Vector2 WorldToViewport(Vector3 world) => (new Vector2(world.X, world.Y) - WorldRect.Min) / WorldSize;

    public Vector3 ViewportToWorld(Vector2 point) => new(WorldRect.Min + point * WorldSize, 0);

    public Vector2 WorldToScreen(Vector3 world) => WorldToViewport(world) * new Vector2(PixelSize.X, PixelSize.Y);

    public Vector3 ScreenToWorld(Vector2 pixel) => ViewportToWorld(pixel / new Vector2(PixelSize.X, PixelSize.Y));

    protected internal override void Activated()
    {
        all.Add(this);
        Sort();
    }

    protected internal override void Deactivated()
    {
        all.Remove(this);
        TreeVersion.Bump();
    }

    private static void Sort()
    {
        // A stable sort: cameras of equal depth keep the order in which they were added.
        for (int i = 1; i < all.Count; i++)
            for (int j = i; j > 0 && all[j - 1].depth > all[j].depth; j--)
                (all[j - 1], all[j]) = (all[j], all[j - 1]);
        TreeVersion.Bump();
    }
}
