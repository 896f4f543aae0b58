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

    /// <summary>Opens one of the game's folders in the system's file manager.</summary>
    public static void OpenFolder(string path) => Start(path);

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
