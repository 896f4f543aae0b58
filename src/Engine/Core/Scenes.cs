namespace Lantern;

/// <summary>A set of objects that are loaded and unloaded together.</summary>
public sealed class Scene(string name)
{
    private readonly List<GameObject> roots = [];

    public string Name { get; } = name;

    public IReadOnlyList<GameObject> Roots => roots;

    internal void Add(GameObject root)
    {
        roots.Add(root);
        SetSceneOf(root);
        TreeVersion.Bump();
    }

    internal void Remove(GameObject root) => roots.Remove(root);

    internal int IndexOf(GameObject root) => roots.IndexOf(root);

    internal void MoveRoot(GameObject root, int to)
    {
        if (!roots.Remove(root))
            return;
        roots.Insert(Math.Clamp(to, 0, roots.Count), root);
        TreeVersion.Bump();
    }

    private void SetSceneOf(GameObject target)
    {
        target.Scene = this;
        foreach (Transform child in target.Transform.Children)
            SetSceneOf(child.GameObject);
    }
}

/// <summary>A scene that is being loaded. It becomes active at the end of a frame, once <see cref="AllowActivation"/> is set.</summary>
public sealed class SceneLoad : IWaitable
{
    internal SceneLoad(string name, bool isAdditive) => (SceneName, IsAdditive) = (name, isAdditive);

    public string SceneName { get; }

    public bool IsAdditive { get; }

    public bool AllowActivation { get; set; } = true;

    public bool IsDone { get; internal set; }

    /// <summary>
    /// Whether loading has failed because there is no scene of that name. The scenes that were loaded before are then still there.
    /// </summary>
    public bool HasFailed { get; internal set; }

    public float Progress => IsDone ? 1f : 0.9f;
}

/// <summary>
/// The loaded scenes. New objects are added to the active scene; objects that outlive scene changes are in a scene of their own.
/// </summary>
public static class Scenes
{
    private static readonly List<Scene> loaded = [];
    private static readonly List<SceneLoad> loads = [];
    private static readonly Scene kept = new("Kept");
    private static Scene active = new("Empty");

    static Scenes() => loaded.Add(active);

    public static event Action<Scene>? Loaded;

    public static event Action<Scene>? Unloaded;

    public static IReadOnlyList<Scene> All => loaded;

    public static Scene Kept => kept;

    public static Scene Active
    {
        get => active;
        set
        {
            if (!loaded.Contains(value))
                throw new ArgumentException($"Scene {value.Name} is not loaded.");
            active = value;
        }
    }

    public static Scene? Find(string name) => loaded.Find(s => s.Name == name);

    /// <summary>Adds an empty scene, to be filled by code.</summary>
    public static Scene Create(string name)
    {
        var scene = new Scene(name);
        loaded.Add(scene);
        return scene;
    }

    /// <summary>
    /// Loads "scenes/NAME". Unless <paramref name="isAdditive"/> is set, it replaces all other scenes; only objects passed to
    /// <see cref="Keep"/> stay.
    /// </summary>
    public static SceneLoad Load(string name, bool isAdditive = false)
    {
        var load = new SceneLoad(name, isAdditive);
        loads.Add(load);
        return load;
    }

    /// <summary>Removes the scene and destroys its objects immediately.</summary>
    public static void Unload(Scene scene)
    {
        if (!loaded.Remove(scene))
            return;
        while (scene.Roots.Count > 0)
            scene.Roots[^1].DestroyNow();
        if (scene == active)
            active = loaded.Count > 0 ? loaded[^1] : Create("Empty");
        Unloaded?.Invoke(scene);
    }

    /// <summary>Takes a root object out of its scene, so that it outlives every scene change.</summary>
    public static void Keep(GameObject target)
    {
        target.Transform.SetParent(null);
        target.Scene?.Remove(target);
        kept.Add(target);
    }

    /// <summary>Returns all objects with this tag, including those passed to <see cref="Keep"/>.</summary>
    public static List<GameObject> FindByTag(string tag)
    {
        var found = new List<GameObject>();
        foreach (Scene scene in loaded.Append(kept))
            foreach (GameObject root in scene.Roots)
                Collect(root);
        return found;

        void Collect(GameObject target)
        {
            if (target.Tag == tag)
                found.Add(target);
            foreach (Transform child in target.Transform.Children)
                Collect(child.GameObject);
        }
    }

    /// <summary>Destroys all scenes and the kept objects, at the end of the program or of a test.</summary>
    public static void Clear()
    {
        loads.Clear();
        foreach (Scene scene in loaded.ToArray())
            Unload(scene);
        while (kept.Roots.Count > 0)
            kept.Roots[^1].DestroyNow();
    }

    internal static void Adopt(GameObject target) => active.Add(target);

    internal static void FinishLoads()
    {
        for (int i = 0; i < loads.Count; i++)
        {
            SceneLoad load = loads[i];
            if (!load.AllowActivation)
                continue;
            loads.RemoveAt(i--);
            Enter(load);
        }
    }

    private static void Enter(SceneLoad load)
    {
        IReadOnlyList<GameObject>? templates = Templates.LoadScene(load.SceneName);
        if (templates == null)
        {
            load.HasFailed = load.IsDone = true;
            Log.Error($"[Scenes] There is no scene \"{load.SceneName}\".");
            return;
        }
        Scene[] old = load.IsAdditive ? [] : [.. loaded];
        Scene scene = Create(load.SceneName);
        Scene before = active;
        active = scene;
        foreach (Scene gone in old)
            Unload(gone);
        foreach (GameObject template in templates)
            GameObject.Instantiate(template);
        if (load.IsAdditive)
            active = before;
        load.IsDone = true;
        Loaded?.Invoke(scene);
    }
}
