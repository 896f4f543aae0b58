using System.Reflection;
using System.Runtime;
using Lantern;

namespace Tolvane;

/// <summary>
/// Compiles methods in the background at start-up, so that panels open without a delay. The list of methods is recorded in each run and
/// replaces the previous list if it is longer. The first list is shipped with the game.
/// </summary>
public static class JitWarmUp
{
    /// <summary>
    /// Name of the folder for the recorded lists, in the player's data folder. The shipped list is a file with the same name, next to the
    /// program.
    /// </summary>
    public const string Folder = "methods";

    private const string Longest = "longest", Present = "present";

    private static string? folder;
    private static Task playing = Task.CompletedTask;

    public static void Recall()
    {
        string all = Path.Combine(DataPath.persistentDataPath, Folder);
        // Each build has its own folder, since a list is only valid for the build that recorded it.
        string own = Path.Combine(all,
            $"{typeof(JitWarmUp).Module.ModuleVersionId:N}{LogicModule.Current?.Assembly.ManifestModule.ModuleVersionId:N}");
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
            Log.Info("[JitWarmUp] Nothing is remembered: " + e.Message);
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
            Log.Info("[JitWarmUp] Nothing new is remembered: " + e.Message);
        }
    }

    private static void Play()
    {
        try
        {
            // Compiling stops at the first method whose library isn't loaded, so load all libraries first. Without a list, libraries are
            // loaded when needed.
            if (File.Exists(Path.Combine(folder!, Longest)))
                foreach (Assembly user in (Assembly[])[typeof(Log).Assembly, typeof(JitWarmUp).Assembly, LogicModule.Current!.Assembly])
                    foreach (AssemblyName library in user.GetReferencedAssemblies())
                        Assembly.Load(library);
        }
        catch (IOException e)
        {
            Log.Info("[JitWarmUp] A library is missing: " + e.Message);
        }
        ProfileOptimization.SetProfileRoot(folder!);
        ProfileOptimization.StartProfile(Present);
    }
}
