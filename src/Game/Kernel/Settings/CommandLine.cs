namespace Tolvane;

/// <summary>The arguments that the program was started with.</summary>
public static class CommandLine
{
    /// <summary>Returns the argument after the named one; null if there is none.</summary>
    public static string? GetArg(string argName)
    {
        string[] all = Environment.GetCommandLineArgs();
        int at = Array.IndexOf(all, argName);
        return at >= 0 && at + 1 < all.Length ? all[at + 1] : null;
    }
}
