using System.Numerics;

namespace Lantern;

public enum CanvasMode
{
    /// <summary>The canvas fills the view of its camera.</summary>
    Screen,
    /// <summary>The canvas is a rectangle anywhere in the world.</summary>
    World,
}

/// <summary>The root of a part of the user interface. Decides which camera draws it, and in which order.</summary>
public sealed class Canvas : Component
{
    internal readonly DrawPart Part = new();

    [Configured] private CanvasMode mode = CanvasMode.Screen;
    [Configured] private Camera? camera;
    [Configured] private string sortingLayer = "UI_Back";
    [Configured] private int sortingOrder;

    /// <summary>The screen size for which the interface is designed, in canvas units.</summary>
    public static Vector2 ReferenceSize { get; set; } = new(1080, 1920);

    /// <summary>Pixels per canvas unit.</summary>
    public static float PixelsPerUnit => UnitIn(new Vector2(Lantern.Camera.ScreenSize.X, Lantern.Camera.ScreenSize.Y));

    private static readonly List<Canvas> all = [];

    private bool isRoot;
    private int rootVersion = -1;

    public static IReadOnlyList<Canvas> All => all;

    public CanvasMode Mode { get => mode; set => mode = value; }

    public Camera? Camera
    {
        get => camera;
        set
        {
            if (camera == value)
                return;
            camera = value;
            Fit();
            TreeVersion.Bump(GameObject);
        }
    }

    public string SortingLayer { get => sortingLayer; set => TreeVersion.Set(ref sortingLayer, value, GameObject); }

    public int SortingOrder { get => sortingOrder; set => TreeVersion.Set(ref sortingOrder, value, GameObject); }

    /// <summary>World units per canvas unit.</summary>
    public float ScaleFactor { get; private set; } = 1f;

    /// <summary>The camera that draws the canvas: its own one, or else the main camera.</summary>
    public Camera? DrawingCamera => camera.IsAlive() ? camera : Lantern.Camera.Main;

    /// <summary>
    /// Whether none of the object's ancestors has a canvas. A nested canvas is drawn as part of the outer one, in tree order.
    /// </summary>
    public bool IsRoot
    {
        get
        {
            if (rootVersion != TreeVersion.Current)
                (isRoot, rootVersion) = (Transform.Parent?.GameObject.GetComponentInParent<Canvas>() == null, TreeVersion.Current);
            return isRoot;
        }
    }

    protected internal override void Created() => Fit();

    protected internal override void Activated()
    {
        all.Add(this);
        Fit();
        TreeVersion.Bump(GameObject);
    }

    protected internal override void Deactivated()
    {
        all.Remove(this);
        TreeVersion.Bump(GameObject);
    }

    protected internal override void ParentChanged() => Fit();

    /// <summary>
    /// Returns the length of one canvas unit, in the units of the given view. It is chosen so that the <see cref="ReferenceSize"/> just
    /// fits into the view: a narrow view has extra room above and below, a wide one at the sides.
    /// </summary>
    public static float UnitIn(Vector2 view) => Math.Min(view.X / ReferenceSize.X, view.Y / ReferenceSize.Y);

    /// <summary>Makes the canvas fill the view of its camera.</summary>
    public void Fit()
    {
        if (mode != CanvasMode.Screen || Transform is not RectTransform rect || DrawingCamera is not { } view || !IsRoot)
            return;
        Vector2 seen = view.WorldSize;
        if (seen.X <= 0 || seen.Y <= 0)
            return;
        ScaleFactor = UnitIn(seen);
        Vector3 at = view.Transform.Position;
        rect.Set(new Vector2(0.5f), new Vector2(0.5f), new Vector2(0.5f), rect.AnchoredPosition, seen / ScaleFactor);
        rect.LocalScale = new Vector3(ScaleFactor);
        // Sets the world position, so that a parent's position doesn't shift the canvas.
        rect.Position = new Vector3(at.X, at.Y, rect.Position.Z);
    }

    internal static void FitAll()
    {
        for (int i = 0; i < all.Count; i++)
            all[i].Fit();
    }
}
