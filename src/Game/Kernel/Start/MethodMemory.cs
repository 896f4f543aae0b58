using System.Reflection;
using System.Runtime;
using Lantern;

namespace Tolvane;

/// <summary>
/// Remembers which methods the game had to compile while it was played. The next time another thread compiles them as soon as the
/// garden stands, so that no panel has to wait for them. The longest list wins: not everybody opens everything each day. The first
/// one comes with the game, from a run that opened every panel.
/// </summary>
public static class MethodMemory
{
    /// <summary>Below the player's own; a file beside the program.</summary>
    public const string Folder = "methods";

    private const string Longest = "longest", Present = "present";

    private static string? folder;
    private static Task playing = Task.CompletedTask;

    public static void Recall()
    {
        string all = Path.Combine(DataPath.persistentDataPath, Folder);
        // Of no use to any other build.
        string own = Path.Combine(all,
            $"{typeof(MethodMemory).Module.ModuleVersionId:N}{LogicModule.Current?.Assembly.ManifestModule.ModuleVersionId:N}");
        try
        {
            if (!Directory.Exists(own) && Directory.Exists(all))
                Directory.Delete(all, recursive: true);
            Directory.CreateDirectory(own);
            string shipped = Path.Combine(AppContext.BaseDirectory, Folder);
            if (File.Exists(shipped) && !File.Exists(Path.Combine(own, Longest)))
                File.Copy(shipped, Path.Combine(own, Longest));
            if (File.Exists(Path.Combine(own, Longest)))
                File.Copy(Path.Combine(own, Longest), Path.Combine(own, Present), overwrite: true);
            folder = own;
            playing = Task.Run(Play);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info("[MethodMemory] Nothing is remembered: " + e.Message);
        }
    }

    public static void Keep()
    {
        if (folder == null)
            return;
        playing.Wait();
        ProfileOptimization.StartProfile(null);
        var (present, longest) = (new FileInfo(Path.Combine(folder, Present)), new FileInfo(Path.Combine(folder, Longest)));
        try
        {
            if (present.Exists && (!longest.Exists || present.Length > longest.Length))
                present.MoveTo(longest.FullName, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info("[MethodMemory] Nothing new is remembered: " + e.Message);
        }
    }

    private static void Play()
    {
        try
        {
            // The list stops at the first library that is not loaded yet. Without a list they may come when they are needed.
            if (File.Exists(Path.Combine(folder!, Longest)))
                foreach (Assembly user in (Assembly[])[typeof(Log).Assembly, typeof(MethodMemory).Assembly, LogicModule.Current!.Assembly])
                    foreach (AssemblyName library in user.GetReferencedAssemblies())
                        Assembly.Load(library);
        }
        catch (IOException e)
        {
            Log.Info("[MethodMemory] A library is missing: " + e.Message);
        }
        ProfileOptimization.SetProfileRoot(folder!);
        ProfileOptimization.StartProfile(Present);
    }
}
