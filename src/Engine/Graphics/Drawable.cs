using System.Numerics;

namespace Lantern;

/// <summary>The base of all components that draw something. Their order is computed when the tree changes, not in each frame.</summary>
public abstract class Drawable : Component
{
    [Configured] private Color color = Color.White;
    [Configured] private Material? material;

    private Material? drawnMaterial;
    private bool isMaterialStale = true;

    /// <summary>The nearest canvas group above the drawable, whose alpha applies to it; set when the drawing list is built.</summary>
    internal CanvasGroup? Group;

    /// <summary>The outermost canvas above the drawable; set when the drawing list is built, and null for drawables of the world.</summary>
    internal Canvas? RootCanvas;

    /// <summary>The nearest clipping rectangle above the drawable in the tree.</summary>
    internal RectClip? ClipRect;

    /// <summary>The mask that clips the drawable. Only drawables of the world with a <see cref="MaskInteraction"/> have one.</summary>
    internal SpriteMask? Mask;

    public virtual Color Color
    {
        get => color;
        set => color = value;
    }

    /// <summary>Effects on top of the plain drawing; null for most drawables.</summary>
    public Material? Material
    {
        get => material;
        set
        {
            material = value;
            SetMaterialDirty();
            MaterialChanged?.Invoke();
        }
    }

    public event Action? MaterialChanged;

    /// <summary>The material with the changes that each <see cref="IMaterialModifier"/> on the object has made.</summary>
    internal Material? DrawnMaterial
    {
        get
        {
            if (isMaterialStale)
                AskModifiers();
            return drawnMaterial;
        }
    }

    /// <summary>Marks the material as changed: the modifiers compute it again before the next drawing.</summary>
    public void SetMaterialDirty() => isMaterialStale = true;

    private void AskModifiers()
    {
        isMaterialStale = false;
        drawnMaterial = material;
        for (int i = 0; i < GameObject.Components.Count; i++)
            if (GameObject.Components[i] is IMaterialModifier modifier)
                drawnMaterial = modifier.GetModifiedMaterial(drawnMaterial ?? (material = new Material()));
    }

    /// <summary>
    /// The bounds of the drawable in the world: it isn't drawn if they are outside the camera's view. Null if it is always drawn.
    /// </summary>
    public virtual Rect? WorldBounds => null;

    /// <summary>
    /// Writes the drawable's quads into the batch. <paramref name="alpha"/> is the combined alpha of the canvas groups above; the method
    /// isn't called if it is 0.
    /// </summary>
    public abstract void Draw(SpriteBatch batch, float alpha);

    protected internal override void Activated()
    {
        isMaterialStale = true;
        TreeVersion.Bump(GameObject);
    }

    protected internal override void Deactivated() => TreeVersion.Bump(GameObject);

    protected uint Tint(float alpha) => alpha >= 1f ? color.Packed : color.WithAlpha(color.A * alpha).Packed;
}

/// <summary>A component that changes the material of the drawable on the same object.</summary>
public interface IMaterialModifier
{
    Material GetModifiedMaterial(Material baseMaterial);
}

/// <summary>A drawable of the world, sorted by its own layer and order.</summary>
public abstract class WorldDrawable : Drawable
{
    [Configured] private string sortingLayer = "Default";
    [Configured] private int sortingOrder;
    [Configured] private MaskInteraction maskInteraction;

    public MaskInteraction MaskInteraction { get => maskInteraction; set => TreeVersion.Set(ref maskInteraction, value, GameObject); }

    public string SortingLayer { get => sortingLayer; set => TreeVersion.Set(ref sortingLayer, value, GameObject); }

    public int SortingOrder { get => sortingOrder; set => TreeVersion.Set(ref sortingOrder, value, GameObject); }

    /// <summary>
    /// The matrix that maps local positions in art units (pixels of a 1080 x 1920 screen) to the world. On a canvas, this is the world
    /// matrix itself, since local coordinates are in art units there.
    /// </summary>
    protected Matrix3x2 ArtMatrix
    {
        get
        {
            Matrix3x2 m = Transform.WorldMatrix;
            if (Transform is RectTransform)
                return m;
            const float k = 1 / Sprite.UnitsPerWorld;
            return new Matrix3x2(m.M11 * k, m.M12 * k, m.M21 * k, m.M22 * k, m.M31, m.M32);
        }
    }
}

/// <summary>Draws its object and all descendants as a unit, with no other drawables in between.</summary>
public sealed class SortingGroup : Component
{
    internal readonly DrawPart Part = new();

    [Configured] private string sortingLayer = "Default";
    [Configured] private int sortingOrder;

    public string SortingLayer { get => sortingLayer; set => TreeVersion.Set(ref sortingLayer, value, GameObject); }

    public int SortingOrder { get => sortingOrder; set => TreeVersion.Set(ref sortingOrder, value, GameObject); }

    protected internal override void Activated() => TreeVersion.Bump(GameObject);

    protected internal override void Deactivated() => TreeVersion.Bump(GameObject);
}
