using System.ComponentModel;
using System.Diagnostics;

namespace Tolvane;

public static class ExternalLink
{
    /// <summary>Opens a web page in the player's browser. URLs are untrusted, so only https is allowed.</summary>
    public static void Open(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out Uri? address) || address.Scheme != Uri.UriSchemeHttps)
        {
            TolDebug.LogWarning("[ExternalLink].Open refuses " + url);
            return;
        }
        Start(address.AbsoluteUri);
    }

    /// <summary>
    /// Opens one of the game's folders in the system's file manager. Without the separator at the end, Windows would rather start a program
    /// of the same name, such as Merrowdale.exe beside the folder Merrowdale.
    /// </summary>
    public static void OpenFolder(string path) =>
        Start(Path.EndsInDirectorySeparator(path) ? path : path + Path.DirectorySeparatorChar);

    private static void Start(string target)
    {
        try
        {
            Process.Start(new ProcessStartInfo(target) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException)
        {
            TolDebug.LogWarning("[ExternalLink].Open " + e.Message);
        }
    }
}
