using System.Text;

namespace Lantern;

/// <summary>A named object in a scene: it has a place in the tree, and components that give it its look and behaviour.</summary>
public sealed class GameObject : EngineObject
{
    private readonly List<Component> components = [];
    private bool activeSelf = true;

    public GameObject(string name = "", bool isRect = false) : this(name, isRect, isTemplate: false) { }

    internal GameObject(string name, bool isRect, bool isTemplate)
    {
        Name = name;
        IsTemplate = isTemplate;
        Transform = isRect ? new RectTransform() : new Transform();
        Transform.GameObject = this;
        components.Add(Transform);
        if (!isTemplate)
            Scenes.Adopt(this);
        IsActive = !isTemplate;
    }

    /// <summary>
    /// Whether this object belongs to a template: a tree of objects that is only read and copied. It is in no scene and gets no callbacks.
    /// </summary>
    public bool IsTemplate { get; internal set; }

    public Transform Transform { get; internal set; }

    public RectTransform? RectTransform => Transform as RectTransform;

    public string Tag { get; set; } = "";

    /// <summary>The object's layer, 0 to 31. Cameras and pointer hits can be limited to some layers.</summary>
    public int Layer { get; set; }

    public Scene? Scene { get; internal set; }

    /// <summary>Whether the object itself is set to active. It really is active only if all its parents are, too.</summary>
    public bool ActiveSelf => activeSelf;

    /// <summary>The value of <see cref="TreeVersion.Current"/> after the last change to this object or one below it.</summary>
    internal int ChangedAt { get; set; }

    /// <summary>Whether the object and all its parents are set to active.</summary>
    public bool IsActive { get; private set; }

    public IReadOnlyList<Component> Components => components;

    /// <summary>The names of all parents and of the object itself, from the root down, for log messages.</summary>
    public string Path
    {
        get
        {
            var path = new StringBuilder(Name);
            for (Transform? t = Transform.Parent; t != null; t = t.Parent)
                path.Insert(0, '/').Insert(0, t.Name);
            return path.ToString();
        }
    }

    public void SetActive(bool active)
    {
        if (activeSelf == active)
            return;
        activeSelf = active;
        RefreshActive();
        // When the object appears or disappears, the layout groups around it have to make room or close the gap.
        if (Transform is RectTransform && !IsTemplate)
            Layouts.Mark(Transform);
    }

    public T AddComponent<T>() where T : Component, new() => (T)Attach(new T());

    public Component AddComponent(Type type)
    {
        if (type.IsAbstract || !typeof(Component).IsAssignableFrom(type))
            throw new ArgumentException($"{type.Name} can't be added to an object.");
        return Attach((Component)Activator.CreateInstance(type)!);
    }

    internal Component Attach(Component component)
    {
        component.GameObject = this;
        components.Add(component);
        RefreshLife(component);
        return component;
    }

    /// <summary>Returns the object's first component of a class, its subclasses or an interface.</summary>
    public T? GetComponent<T>() where T : class
    {
        foreach (Component component in components)
            if (component is T found && !component.IsDestroyed)
                return found;
        return null;
    }

    public Component? GetComponent(Type type)
    {
        foreach (Component component in components)
            if (type.IsInstanceOfType(component) && !component.IsDestroyed)
                return component;
        return null;
    }

    public void GetComponents<T>(List<T> into) where T : class
    {
        foreach (Component component in components)
            if (component is T found && !component.IsDestroyed)
                into.Add(found);
    }

    /// <summary>Returns the first matching component on the object itself or, if it has none, on its descendants in tree order.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !IsActive && !IsTemplate)
            return null;
        if (GetComponent<T>() is { } own)
            return own;
        foreach (Transform child in Transform.Children)
            if (child.GameObject.GetComponentInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    public void GetComponentsInChildren<T>(List<T> into, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !IsActive && !IsTemplate)
            return;
        GetComponents(into);
        foreach (Transform child in Transform.Children)
            child.GameObject.GetComponentsInChildren(into, includeInactive);
    }

    /// <summary>Returns the nearest matching component on the object itself or its parents.</summary>
    public T? GetComponentInParent<T>() where T : class
    {
        for (Transform? t = Transform; t != null; t = t.Parent)
            if (t.GameObject.GetComponent<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>Returns a descendant by its path of names, such as "Body/Icon".</summary>
    public GameObject? Find(string path)
    {
        Transform? at = Transform;
        foreach (Range part in path.AsSpan().Split('/'))
        {
            ReadOnlySpan<char> name = path.AsSpan(part);
            Transform? next = null;
            foreach (Transform child in at.Children)
            {
                if (name.SequenceEqual(child.GameObject.Name))
                {
                    next = child;
                    break;
                }
            }
            if (next == null)
                return null;
            at = next;
        }
        return at.GameObject;
    }

    /// <summary>Destroys an object and all its descendants at the end of the frame, or after some seconds.</summary>
    public static void Destroy(GameObject? target, float afterSeconds = 0) => DestroyQueue.Add(target, afterSeconds);

    /// <summary>Destroys a single component at the end of the frame, or after some seconds.</summary>
    public static void Destroy(Component? target, float afterSeconds = 0) => DestroyQueue.Add(target, afterSeconds);

    /// <summary>
    /// Copies a template or an object of a scene, with its children. The copy is created and activated before the method returns.
    /// </summary>
    public static GameObject Instantiate(GameObject original, Transform? parent = null)
    {
        GameObject copy = TemplateCopier.Copy(original);
        copy.RefreshActive();
        if (parent != null)
            copy.Transform.SetParent(parent, keepWorldPosition: false);
        return copy;
    }

    /// <summary>Copies the component's whole object and returns the copy of the component.</summary>
    public static T Instantiate<T>(T original, Transform? parent = null) where T : Component
    {
        int index = original.GameObject.components.IndexOf(original);
        return (T)Instantiate(original.GameObject, parent).components[index];
    }

    internal void SetActiveQuietly(bool active) => activeSelf = active;

    /// <summary>
    /// Recomputes whether this object and all below it are active, parents first, and calls the callbacks of components that change.
    /// </summary>
    internal void RefreshActive()
    {
        bool active = activeSelf && !IsTemplate && !IsDestroyed && (Transform.Parent?.GameObject.IsActive ?? true);
        if (active != IsActive)
            TreeVersion.Bump(this);
        IsActive = active;
        for (int i = 0; i < components.Count; i++)
            RefreshLife(components[i]);
        IReadOnlyList<Transform> children = Transform.Children;
        for (int i = 0; i < children.Count; i++)
        {
            GameObject child = children[i].GameObject;
            if (active || child.IsActive)
                child.RefreshActive();
        }
        if (!active)
            Routines.StopAllOn(this);
    }

    internal void RefreshLife(Component component)
    {
        bool shouldLive = IsActive && component.Enabled && !component.IsDestroyed;
        if (component.LifeStage == Component.Stage.New && IsActive)
        {
            component.LifeStage = Component.Stage.Created;
            Call(component, static c => c.Created(), nameof(Component.Created));
            NamedListeners.Connect(component);
            // Check again: Created may have disabled or destroyed the component, which must then not be activated.
            shouldLive = IsActive && component.Enabled && !component.IsDestroyed;
        }
        if (shouldLive && component.LifeStage != Component.Stage.Active)
        {
            component.LifeStage = Component.Stage.Active;
            FrameLoop.Register(component);
            Call(component, static c => c.Activated(), nameof(Component.Activated));
        }
        else if (!shouldLive && component.LifeStage == Component.Stage.Active)
        {
            component.LifeStage = Component.Stage.Inactive;
            FrameLoop.Unregister(component);
            Call(component, static c => c.Deactivated(), nameof(Component.Deactivated));
        }
    }

    internal void DestroyNow()
    {
        if (IsDestroyed)
            return;
        activeSelf = false;
        RefreshActive();
        DestroyTree();
        Transform.DetachFromParent();
        Scene?.Remove(this);
        TreeVersion.Bump(this);
    }

    private void DestroyTree()
    {
        // No foreach: a Destroyed callback may add components, for example by a method that returns a component and adds it if it is
        // missing.
        for (int i = 0; i < components.Count; i++)
            Finish(components[i]);
        for (int i = 0; i < Transform.Children.Count; i++)
            Transform.Children[i].GameObject.DestroyTree();
        IsDestroyed = true;
    }

    internal void DestroyNow(Component component)
    {
        if (component.IsDestroyed || component == Transform)
            return;
        component.Enabled = false;
        Finish(component);
        components.Remove(component);
        TreeVersion.Bump(this);
    }

    private static void Finish(Component component)
    {
        if (component.IsDestroyed)
            return;
        if (component.LifeStage != Component.Stage.New)
            Call(component, static c => c.Destroyed(), nameof(Component.Destroyed));
        Routines.StopAll(component);
        component.IsDestroyed = true;
    }

    internal static void Call(Component component, Action<Component> moment, string name)
    {
        try { moment(component); }
        catch (Exception e) { Log.Fault(e, component, name); }
    }
}
