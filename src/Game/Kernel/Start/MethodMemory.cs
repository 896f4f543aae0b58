using System.Runtime;
using Lantern;

namespace Tolvane;

/// <summary>
/// Remembers which methods the game had to compile while it was played. The next time another thread compiles them as soon as the
/// garden stands, so that no panel has to wait for them. The longest list wins: not everybody opens everything each day.
/// </summary>
public static class MethodMemory
{
    private const string Longest = "longest", Present = "present";

    private static string? folder;

    public static void Recall()
    {
        string all = Path.Combine(DataPath.persistentDataPath, "methods");
        // Of no use to any other build.
        folder = Path.Combine(all, $"{typeof(MethodMemory).Module.ModuleVersionId:N}{LogicModule.Current?.Assembly.ManifestModule.ModuleVersionId:N}");
        try
        {
            if (!Directory.Exists(folder) && Directory.Exists(all))
                Directory.Delete(all, recursive: true);
            Directory.CreateDirectory(folder);
            if (File.Exists(Path.Combine(folder, Longest)))
                File.Copy(Path.Combine(folder, Longest), Path.Combine(folder, Present), overwrite: true);
            ProfileOptimization.SetProfileRoot(folder);
            ProfileOptimization.StartProfile(Present);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info("[MethodMemory] Nothing is remembered: " + e.Message);
            folder = null;
        }
    }

    public static void Keep()
    {
        if (folder == null)
            return;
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
}
