namespace Lantern;

/// <summary>
/// What each camera draws, in order. Rebuilt from the tree when <see cref="TreeVersion"/> has changed; in all other frames drawing only
/// walks an array. Canvases and sorting groups keep their part of the list until something in them changes.
/// </summary>
internal sealed class DrawList
{
    private record struct Entry(int Layer, int Order, int Index, Component Root);

    private static readonly Comparison<Entry> backToFront = static (a, b) =>
        a.Layer != b.Layer ? a.Layer - b.Layer : a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Index - b.Index;

    /// <summary>The drawing and the pointer share this list, so that the frontmost visible object is hit first.</summary>
    internal static readonly DrawList Shared = new();

    private static readonly List<Drawable> nothing = [];

    private readonly Dictionary<Camera, List<Drawable>> byCamera = [];
    private readonly Stack<List<Entry>> spareLists = new();
    private int version = -1;
    private int nextIndex;

    internal List<Drawable> For(Camera camera)
    {
        if (version != TreeVersion.Current)
            Rebuild();
        return byCamera.GetValueOrDefault(camera, nothing);
    }

    private void Rebuild()
    {
        version = TreeVersion.Current;
        nextIndex = 0;
        List<Entry> entries = TakeList();
        for (int i = 0; i < Scenes.All.Count; i++)
            CollectRoots(Scenes.All[i], entries);
        CollectRoots(Scenes.Kept, entries);
        entries.Sort(backToFront);

        if (byCamera.Count > Camera.All.Count)
            RemoveGoneCameras();
        for (int i = 0; i < Camera.All.Count; i++)
        {
            Camera camera = Camera.All[i];
            if (!byCamera.TryGetValue(camera, out List<Drawable>? list))
                byCamera[camera] = list = [];
            list.Clear();
            List<Entry> seen = camera.Scope.IsAlive() ? CollectScope(camera.Scope) : entries;
            foreach (Entry entry in seen)
                if (Shows(camera, entry.Root))
                    Flatten(entry.Root, list);
            if (seen != entries)
                spareLists.Push(seen);
        }
        spareLists.Push(entries);
    }

    private void RemoveGoneCameras()
    {
        foreach (Camera gone in byCamera.Keys.Where(static c => !c.IsActiveAndEnabled).ToArray())
            byCamera.Remove(gone);
    }

    private List<Entry> CollectScope(GameObject scope)
    {
        List<Entry> entries = TakeList();
        Collect(scope, entries);
        entries.Sort(backToFront);
        return entries;
    }

    private static bool Shows(Camera camera, Component root)
    {
        if (root is Canvas { Mode: CanvasMode.Screen } canvas)
            return canvas.DrawingCamera == camera;
        return camera.DrawsWorld && (camera.LayerMask >> root.GameObject.Layer & 1) != 0;
    }

    private void CollectRoots(Scene scene, List<Entry> entries)
    {
        for (int i = 0; i < scene.Roots.Count; i++)
            Collect(scene.Roots[i], entries);
    }

    /// <summary>
    /// Collects the objects that are sorted: canvases, sorting groups and drawables of the world. Skips the descendants of a canvas or
    /// group, since they are drawn with it.
    /// </summary>
    private void Collect(GameObject target, List<Entry> entries)
    {
        if (!target.IsActive)
            return;
        IReadOnlyList<Component> components = target.Components;
        for (int i = 0; i < components.Count; i++)
        {
            switch (components[i])
            {
                case Canvas { IsActiveAndEnabled: true } canvas:
                    entries.Add(new Entry(SortingLayers.IndexOf(canvas.SortingLayer), canvas.SortingOrder, nextIndex++, canvas));
                    return;
                case SortingGroup { IsActiveAndEnabled: true } group:
                    entries.Add(new Entry(SortingLayers.IndexOf(group.SortingLayer), group.SortingOrder, nextIndex++, group));
                    return;
                case WorldDrawable { IsActiveAndEnabled: true } drawable:
                    entries.Add(new Entry(SortingLayers.IndexOf(drawable.SortingLayer), drawable.SortingOrder, nextIndex++, drawable));
                    break;
            }
        }
        CollectChildren(target, entries);
    }

    private void CollectChildren(GameObject target, List<Entry> entries)
    {
        IReadOnlyList<Transform> children = target.Transform.Children;
        for (int i = 0; i < children.Count; i++)
            Collect(children[i].GameObject, entries);
    }

    private void Flatten(Component root, List<Drawable> into)
    {
        switch (root)
        {
            case Canvas canvas:
                into.AddRange(PartOf(canvas, canvas.Part).Drawables);
                break;
            case SortingGroup group:
                into.AddRange(PartOf(group, group.Part).Drawables);
                break;
            case Drawable drawable:
                drawable.Group = drawable.GetComponentInParent<CanvasGroup>();
                FindMask(drawable);
                into.Add(drawable);
                break;
        }
    }

    private DrawPart PartOf(Component root, DrawPart part)
    {
        CanvasGroup? around = root.GetComponentInParent<CanvasGroup>();
        if (part.BuiltAt >= root.GameObject.ChangedAt && part.Around == around && !part.IsMasked)
            return part;
        part.Drawables.Clear();
        if (root is Canvas canvas)
            FlattenTree(root.GameObject, canvas, around, null, part.Drawables);
        else
            FlattenGroup(root.GameObject, part.Drawables);
        // Remember whether any drawable is masked. If so, this list is never reused: the mask may be elsewhere in the tree, and a change
        // there doesn't mark the list as outdated.
        (part.BuiltAt, part.Around, part.IsMasked) = (version, around,
            part.Drawables.Exists(static d => d is WorldDrawable { MaskInteraction: not MaskInteraction.None }));
        return part;
    }

    private void FlattenGroup(GameObject root, List<Drawable> into)
    {
        List<Entry> entries = TakeList();
        for (int i = 0; i < root.Components.Count; i++)
            if (root.Components[i] is WorldDrawable { IsActiveAndEnabled: true } own)
                entries.Add(new Entry(SortingLayers.IndexOf(own.SortingLayer), own.SortingOrder, nextIndex++, own));
        CollectChildren(root, entries);
        entries.Sort(backToFront);
        foreach (Entry entry in entries)
            Flatten(entry.Root, into);
        spareLists.Push(entries);
    }

    /// <summary>Collects the drawables of a canvas in tree order, which is also the drawing order: later siblings lie in front.</summary>
    private static void FlattenTree(GameObject target, Canvas root, CanvasGroup? group, RectClip? clip, List<Drawable> into)
    {
        if (!target.IsActive)
            return;
        RectClip? inner = clip;
        IReadOnlyList<Component> components = target.Components;
        for (int i = 0; i < components.Count; i++)
        {
            switch (components[i])
            {
                case CanvasGroup { IsActiveAndEnabled: true } own:
                    group = own;
                    break;
                case RectClip { IsActiveAndEnabled: true } own:
                    inner = own;
                    break;
            }
        }
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is Drawable { IsActiveAndEnabled: true } drawable)
            {
                (drawable.RootCanvas, drawable.Group, drawable.ClipRect) = (root, group, inner);
                FindMask(drawable);
                into.Add(drawable);
            }
        }
        IReadOnlyList<Transform> children = target.Transform.Children;
        for (int i = 0; i < children.Count; i++)
            FlattenTree(children[i].GameObject, root, group, inner, into);
    }

    private static void FindMask(Drawable drawable) =>
        drawable.Mask = drawable is WorldDrawable { MaskInteraction: not MaskInteraction.None }
            ? SpriteMask.NearestTo(drawable.GameObject)
            : null;

    private List<Entry> TakeList()
    {
        if (!spareLists.TryPop(out List<Entry>? list))
            return [];
        list.Clear();
        return list;
    }
}

/// <summary>
/// The cached list of the drawables of a canvas or sorting group, with the data that shows whether the list is still up to date.
/// </summary>
internal sealed class DrawPart
{
    internal readonly List<Drawable> Drawables = [];
    internal int BuiltAt = -1;
    internal CanvasGroup? Around;
    internal bool IsMasked;
}
