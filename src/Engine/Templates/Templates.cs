using System.Text.RegularExpressions;

namespace Lantern;

/// <summary>Templates by path, read from ".tpl" files below the content folder when first asked for.</summary>
public static partial class Templates
{
    private static readonly Dictionary<string, IReadOnlyList<GameObject>> loaded = [];
    private static GameObject? placeholder;

    public static string Folder => Path.Combine(Assets.Folder, "templates");

    /// <summary>Returns the template's root; null, with one log line, if there is no such file.</summary>
    public static GameObject? Load(string path)
    {
        IReadOnlyList<GameObject> roots = LoadRoots(path);
        return roots.Count > 0 ? roots[0] : null;
    }

    /// <summary>
    /// Loads a template and the reflection data of its classes in advance, so that the first copy takes no longer than later ones.
    /// </summary>
    public static void ReadAhead(string path)
    {
        foreach (GameObject root in LoadRoots(path))
            Learn(root.Transform);

        static void Learn(Transform part)
        {
            foreach (Component component in part.GameObject.Components)
            {
                ComponentCallbacks.Of(component.GetType());
                NamedListeners.LinksFor(component.GetType());
            }
            foreach (Transform child in part.Children)
                Learn(child);
        }
    }

    /// <summary>Returns the template, or a chequered square if there is no such file.</summary>
    public static GameObject LoadOrPlaceholder(string path) =>
        Load(path) ?? (placeholder ??= Parse($"Missing size=(96,96)\n  + Image sprite={SpriteAtlas.Missing}"));

    /// <summary>Returns the component on the template's root.</summary>
    public static T? Load<T>(string path) where T : Component => Load(path)?.GetComponent<T>();

    public static bool Exists(string path) => File.Exists(FileOf(path));

    /// <summary>Returns all root objects of "scenes/NAME"; null if there is no such scene. The empty scene "Empty" needs no file.</summary>
    internal static IReadOnlyList<GameObject>? LoadScene(string name) =>
        name == "Empty" ? [] : Exists("scenes/" + name) ? LoadRoots("scenes/" + name) : null;

    /// <summary>Builds a template from text, for tests and tools.</summary>
    public static GameObject Parse(string text, string name = "text") => Build(name, text, e => throw e)[0];

    /// <summary>Reads every template and returns all errors in them.</summary>
    public static List<TemplateException> CheckAll()
    {
        var faults = new List<TemplateException>();
        foreach (string file in Directory.EnumerateFiles(Folder, "*.tpl", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            string path = Path.ChangeExtension(Path.GetRelativePath(Folder, file), null).Replace('\\', '/');
            Build(path, File.ReadAllText(file), faults.Add);
        }
        return faults;
    }

    /// <summary>Returns the paths of all templates, without the hidden files "._NAME" that macOS adds on a USB stick.</summary>
    public static IEnumerable<string> Paths() => Directory.EnumerateFiles(Folder, "*.tpl", SearchOption.AllDirectories)
        .Where(static file => !Path.GetFileName(file).StartsWith('.'))
        .Select(file => Path.ChangeExtension(Path.GetRelativePath(Folder, file), null).Replace('\\', '/')).Order(StringComparer.Ordinal);

    /// <summary>Returns the root objects of all templates.</summary>
    public static IEnumerable<GameObject> All() => Paths().SelectMany(LoadRoots);

    /// <summary>Returns all component names that are used in templates, including those for which there is no class.</summary>
    public static HashSet<string> ComponentNames() =>
        [.. Paths().SelectMany(static path => ComponentLine().Matches(File.ReadAllText(FileOf(path))))
            .Select(static line => line.Groups["name"].Value)];

    [GeneratedRegex(@"^ *\+ (?<name>\w+)", RegexOptions.Multiline)]
    private static partial Regex ComponentLine();

    public static void ForgetAll()
    {
        loaded.Clear();
        placeholder = null;
    }

    private static IReadOnlyList<GameObject> LoadRoots(string path)
    {
        if (loaded.TryGetValue(path, out IReadOnlyList<GameObject>? roots))
            return roots;
        // Register the path before the template is built: a template that refers to itself then finds nothing, instead of being loaded for
        // ever.
        loaded[path] = [];
        if (!Exists(path))
        {
            Log.Error($"[Templates] There is no template \"{path}\".");
            return [];
        }
        return loaded[path] = Build(path, File.ReadAllText(FileOf(path)), e => Log.Error($"[Templates] {e.Message}"));
    }

    private static List<GameObject> Build(string path, string text, Action<TemplateException> report)
    {
        try
        {
            return [.. new TemplateParser(path).Parse(text).Select(node => new TemplateBuilder(path, report).Build(node))];
        }
        catch (TemplateException e)
        {
            report(e);
            return [];
        }
    }

    private static string FileOf(string path) => Path.Combine(Folder, path + ".tpl");
}
