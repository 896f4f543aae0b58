using System.Numerics;

namespace Lantern;

/// <summary>
/// The position, rotation and scale of an object relative to its parent, and its place in the tree. The world is flat: a rotation about the
/// x or y axis only makes the object narrower, and an object's z in the world is the sum of its own and its parents' z.
/// </summary>
public class Transform : Component
{
    private readonly List<Transform> children = [];
    private Vector3 localPosition;
    private Quaternion localRotation = Quaternion.Identity;
    private Vector3 localScale = Vector3.One;
    private Matrix3x2 worldMatrix = Matrix3x2.Identity;
    private float worldZ, swelling = 1;
    private bool isWorldStale = true;

    public Transform? Parent { get; private set; }

    public IReadOnlyList<Transform> Children => children;

    public int ChildCount => children.Count;

    /// <summary>
    /// Whether the object or one of its parents has moved, turned or changed its size. Stays true until the code that uses the flag resets
    /// it.
    /// </summary>
    public bool HasChanged { get; set; } = true;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value)
                return;
            localPosition = value;
            LocalPositionSet();
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value)
                return;
            localRotation = value;
            MarkMoved();
        }
    }

    /// <summary>The rotation about x, y and z in degrees, read as values from 0 to 360.</summary>
    public Vector3 LocalEulerAngles
    {
        get => Angles.FromQuaternion(localRotation);
        set => LocalRotation = Angles.ToQuaternion(value);
    }

    /// <summary>The rotation in the plane, in degrees counter-clockwise.</summary>
    public float LocalAngle
    {
        get => LocalEulerAngles.Z;
        set => LocalEulerAngles = new Vector3(0, 0, value);
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            localScale = value;
            MarkMoved();
        }
    }

    /// <summary>
    /// An extra scale around the object's centre; 1 for none. Pressed buttons use it, so that other code can set their normal scale
    /// meanwhile.
    /// </summary>
    public float ExtraScale
    {
        get => swelling;
        set
        {
            if (swelling == value)
                return;
            swelling = value;
            MarkMoved();
        }
    }

    public Vector3 Position
    {
        get
        {
            if (swelling != 1)
                return Parent?.TransformPoint(localPosition) ?? localPosition;
            Matrix3x2 m = WorldMatrix;
            return new Vector3(m.M31, m.M32, worldZ);
        }
        set => LocalPosition = Parent?.InverseTransformPoint(value) ?? value;
    }

    public Quaternion Rotation
    {
        get => Parent == null ? localRotation : Parent.Rotation * localRotation;
        set => LocalRotation = Parent == null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    public Vector3 EulerAngles
    {
        get => Angles.FromQuaternion(Rotation);
        set => Rotation = Angles.ToQuaternion(value);
    }

    /// <summary>The product of all scales from here to the root.</summary>
    public Vector3 LossyScale => Parent == null ? localScale : Parent.LossyScale * localScale;

    /// <summary>The transformation from the object's local coordinates to world coordinates.</summary>
    public Matrix3x2 WorldMatrix
    {
        get
        {
            if (isWorldStale)
                RefreshWorld();
            return worldMatrix;
        }
    }

    public Transform Root => Parent == null ? this : Parent.Root;

    public int SiblingIndex
    {
        get => Parent != null ? Parent.children.IndexOf(this) : GameObject.Scene?.IndexOf(GameObject) ?? 0;
        set
        {
            if (Parent == null)
            {
                GameObject.Scene?.MoveRoot(GameObject, value);
                return;
            }
            int to = Math.Clamp(value, 0, Parent.children.Count - 1);
            if (Parent.children[to] == this)
                return;
            Parent.children.Remove(this);
            Parent.children.Insert(to, this);
            TreeVersion.Bump(GameObject);
            Parent.ChildrenChanged();
        }
    }

    public Transform GetChild(int index) => children[index];

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    public bool IsChildOf(Transform other)
    {
        for (Transform? t = this; t != null; t = t.Parent)
            if (t == other)
                return true;
        return false;
    }

    /// <summary>Moves the object under another one, or to the root of its scene if the parent is null.</summary>
    public void SetParent(Transform? parent, bool keepWorldPosition = true)
    {
        if (parent == Parent)
            return;
        if (parent != null && parent.IsChildOf(this))
            throw new InvalidOperationException($"{GameObject.Path} can't be put under its own child.");

        Vector3 position = Position;
        Quaternion rotation = Rotation;
        Vector3 scale = LossyScale;

        Scene? scene = GameObject.Scene;
        if (Parent == null)
            scene?.Remove(GameObject);
        DetachFromParent();
        Parent = parent;
        if (parent != null)
        {
            parent.children.Add(this);
            parent.ChildrenChanged();
            SetScene(parent.GameObject.Scene);
        }
        else if (!GameObject.IsTemplate)
        {
            (scene ?? Scenes.Active).Add(GameObject);
        }
        MarkMoved();
        ParentReplaced();
        if (keepWorldPosition)
        {
            Position = position;
            Rotation = rotation;
            Vector3 outer = parent?.LossyScale ?? Vector3.One;
            LocalScale = new Vector3(Ratio(scale.X, outer.X), Ratio(scale.Y, outer.Y), Ratio(scale.Z, outer.Z));
        }
        TreeVersion.Bump(GameObject);
        if (GameObject.IsTemplate)
            return;
        GameObject.RefreshActive();
        NotifyParentChanged(GameObject);

        static float Ratio(float inner, float outer) => outer == 0 ? inner : inner / outer;
    }

    internal void DetachFromParent()
    {
        if (Parent == null)
            return;
        Transform old = Parent;
        TreeVersion.Bump(old.GameObject);
        Parent = null;
        old.children.Remove(this);
        old.ChildrenChanged();
    }

    public Vector3 TransformPoint(Vector3 local)
    {
        Vector2 p = Vector2.Transform(new Vector2(local.X, local.Y), WorldMatrix);
        return new Vector3(p, worldZ + local.Z);
    }

    public Vector3 InverseTransformPoint(Vector3 world)
    {
        Matrix3x2 m = WorldMatrix;
        Vector2 p = Matrix3x2.Invert(m, out Matrix3x2 inverse) ? Vector2.Transform(new Vector2(world.X, world.Y), inverse) : Vector2.Zero;
        return new Vector3(p, world.Z - worldZ);
    }

    /// <summary>
    /// Converts a point from local coordinates to those that it would have without the <see cref="ExtraScale"/>. Hit tests use this, so
    /// that a button that shrinks when pressed can still be hit at its edge.
    /// </summary>
    public Vector2 WithoutExtraScale(Vector3 local) => Middle + (new Vector2(local.X, local.Y) - Middle) * swelling;

    /// <summary>Whether the object has no area in the world, for example at scale 0, so that it can neither be seen nor hit.</summary>
    public bool IsFlat => WorldMatrix.GetDeterminant() == 0;

    public void Translate(Vector3 by) => LocalPosition += by;

    /// <summary>The centre of <see cref="ExtraScale"/>, in the object's own units.</summary>
    protected virtual Vector2 Middle => Vector2.Zero;

    /// <summary>Called when this object's list of children changed.</summary>
    protected virtual void ChildrenChanged() { }

    /// <summary>
    /// Called after <see cref="LocalPosition"/> was set directly and not by the layout, which then has to adopt the new position.
    /// </summary>
    protected virtual void LocalPositionSet() { }

    /// <summary>Called right after the parent was replaced, before the components' <see cref="Component.ParentChanged"/>.</summary>
    protected virtual void ParentReplaced() { }

    /// <summary>Sets the position that the layout has computed, without calling <see cref="LocalPositionSet"/>.</summary>
    protected void PlaceByLayout(Vector2 position)
    {
        if (localPosition.X == position.X && localPosition.Y == position.Y)
            return;
        localPosition = new Vector3(position, localPosition.Z);
        MarkMoved();
    }

    protected void MarkMoved()
    {
        HasChanged = true;
        if (isWorldStale)
            return;
        isWorldStale = true;
        for (int i = 0; i < children.Count; i++)
            children[i].MarkMoved();
    }

    private void RefreshWorld()
    {
        Matrix3x2 local;
        if (localRotation.X == 0 && localRotation.Y == 0)
        {
            float sin = 2 * localRotation.W * localRotation.Z, cos = 1 - 2 * localRotation.Z * localRotation.Z;
            local = new Matrix3x2(cos * localScale.X, sin * localScale.X, -sin * localScale.Y, cos * localScale.Y, localPosition.X,
                localPosition.Y);
        }
        else
        {
            Vector3 x = Vector3.Transform(Vector3.UnitX, localRotation) * localScale.X;
            Vector3 y = Vector3.Transform(Vector3.UnitY, localRotation) * localScale.Y;
            local = new Matrix3x2(x.X, x.Y, y.X, y.Y, localPosition.X, localPosition.Y);
        }
        if (swelling != 1)
            local = Matrix3x2.CreateScale(swelling, Middle) * local;
        worldMatrix = Parent == null ? local : local * Parent.WorldMatrix;
        worldZ = localPosition.Z + (Parent?.worldZ ?? 0);
        isWorldStale = false;
    }

    private void SetScene(Scene? scene)
    {
        if (GameObject.Scene == scene)
            return;
        GameObject.Scene = scene;
        foreach (Transform child in children)
            child.SetScene(scene);
    }

    private static void NotifyParentChanged(GameObject target)
    {
        for (int i = 0; i < target.Components.Count; i++)
            if (target.Components[i].LifeStage != Stage.New)
                GameObject.Call(target.Components[i], static c => c.ParentChanged(), nameof(ParentChanged));
        for (int i = 0; i < target.Transform.ChildCount; i++)
            NotifyParentChanged(target.Transform.GetChild(i).GameObject);
    }
}
