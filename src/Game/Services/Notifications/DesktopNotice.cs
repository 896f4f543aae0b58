using System.ComponentModel;
using System.Diagnostics;

namespace Tolvane;

/// <summary>A notice beside the player's other work, where the system has a place for it.</summary>
public static class DesktopNotice
{
    private const string Program = "notify-send";

    public static void Show(string message)
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            Process.Start(new ProcessStartInfo(Program, ["--app-name=Merrowdale", "Merrowdale", message]) { RedirectStandardError = true })?.Dispose();
        }
        catch (Win32Exception)
        {
            TolDebug.Log("[DesktopNotice] This system has no " + Program);
        }
    }
}
