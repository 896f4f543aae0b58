namespace Tolvane;

/// <summary>Arguments that the program was started with.</summary>
public static class CommandLine
{
    /// <summary>What follows an argument; null when it is absent or the last one.</summary>
    public static string? GetArg(string argName)
    {
        string[] all = Environment.GetCommandLineArgs();
        int at = Array.IndexOf(all, argName);
        return at >= 0 && at + 1 < all.Length ? all[at + 1] : null;
    }
}
