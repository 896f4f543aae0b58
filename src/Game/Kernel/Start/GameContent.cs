using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>Opens the built content: sprites, materials, fonts, sounds, templates.</summary>
public static class GameContent
{
    /// <summary>Returns the folder with the shipped content: next to the program, or .build/content in a working copy.</summary>
    public static string FindFolder()
    {
        string beside = Path.Combine(AppContext.BaseDirectory, "content");
        if (Directory.Exists(beside))
            return beside;
        for (DirectoryInfo? at = new(AppContext.BaseDirectory); at != null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, ".build", "content")))
                return Path.Combine(at.FullName, ".build", "content");
        throw new DirectoryNotFoundException(
            $"The game's content is missing: there is no {beside}. A build makes it, and publishing for a named system takes it along.");
    }

    /// <summary>The packs that the first scene needs.</summary>
    internal static readonly string[] FirstPacks = ["ui.hd", "bears.hd", "garden.hd"];

    private static Task opening = Task.CompletedTask;

    public static string AnimationFolder => Path.Combine(Assets.Folder, "animations");

    public static void Open(string folder)
    {
        OpenAhead(folder);
        FinishOpening();
    }

    /// <summary>
    /// Opens the content on another thread while this one creates the window. Call <see cref="FinishOpening"/> before using any of it. A
    /// folder that is already open is not opened again: its textures take hundreds of megabytes.
    /// </summary>
    public static void OpenAhead(string folder)
    {
        if (folder == Assets.Folder)
            return;
        Assets.Folder = folder;
        opening = Task.Run(() => OpenAll(folder));
    }

    public static void FinishOpening() => opening.GetAwaiter().GetResult();

    private static void OpenAll(string folder)
    {
        var components = Task.Run(static () => ComponentTypes.Add(typeof(GameContent).Assembly));
        TolAssetBundle.OpenShipped(FirstPacks);
        FontAsset.Open(Path.Combine(folder, "fonts"));
        RigLook.Open(Path.Combine(folder, "rigs"));
        Sounds.Open(Path.Combine(folder, "sound"));
        components.GetAwaiter().GetResult();
        AnimatorController.Open(AnimationFolder);
        Material.Open(Path.Combine(folder, "materials", "materials.txt"));
        TextStyles.Define();
        IdleNum.ToStringFunction = IdleNumUtil.ToString;
        LocalizationSubManager.Open();
        TemplateValues.Register(static path => Templates.Exists(path)
            ? new TolAssetPrefab(path)
            : throw new FormatException($"there is no template \"{path}\""));
        TemplateValues.Register(static path => new TolAssetSprite(path));
        TemplateValues.Register(static path => Assets.Exists(typeof(Material), path)
            ? new TolAssetMaterial(path)
            : throw new FormatException($"there is no material \"{path}\""));
    }

    /// <summary>Loads the logic module and the static game data, which the game needs with or without a window.</summary>
    public static void OpenRules(string folder)
    {
        LogicModule.LoadShipped(HotfixSubManager.ShippedPath);
        LoadedData.LoadFolder(Path.Combine(folder, "gamedata"));
    }
}
