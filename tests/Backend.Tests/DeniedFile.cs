using System.Runtime.Versioning;

namespace Merrowdale.Tests;

/// <summary>Makes a file unreadable for the current thread, even if that belongs to root, who may read every file.</summary>
[SupportedOSPlatform("linux")]
internal sealed class DeniedFile : IDisposable
{
    private readonly string path;
    private readonly LostRights lost;

    internal DeniedFile(string path)
    {
        this.path = path;
        File.SetUnixFileMode(path, UnixFileMode.None);
        lost = new LostRights(LostRights.ReadAll);
    }

    public void Dispose()
    {
        lost.Dispose();
        File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite);
    }
}
