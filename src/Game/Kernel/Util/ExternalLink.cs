using System.ComponentModel;
using System.Diagnostics;

namespace Tolvane;

public static class ExternalLink
{
    /// <summary>Opens a page in the player's browser. Addresses come from outside, so anything but a secure web page is refused.</summary>
    public static void Open(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out Uri? address) || address.Scheme != Uri.UriSchemeHttps)
        {
            TolDebug.LogWarning("[ExternalLink].Open refuses " + url);
            return;
        }
        Start(address.AbsoluteUri);
    }

    /// <summary>Shows one of the game's own folders among the player's files.</summary>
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
