using System.Runtime.InteropServices;
using System.Runtime.Versioning;

namespace Merrowdale.Tests;

/// <summary>
/// Makes a file unreadable for the current thread. As root may read every file, this also takes that right (CAP_DAC_OVERRIDE and
/// CAP_DAC_READ_SEARCH) from the thread.
/// </summary>
[SupportedOSPlatform("linux")]
internal sealed class DeniedFile : IDisposable
{
    private const uint Version3 = 0x20080522, ReadRights = 1 << 1 | 1 << 2;

    private readonly string path;
    private readonly uint[] rights = new uint[6];

    internal DeniedFile(string path)
    {
        this.path = path;
        File.SetUnixFileMode(path, UnixFileMode.None);
        Assert.Equal(0, GetRights([Version3, 0], rights));
        Assert.Equal(0, SetRights([Version3, 0], [rights[0] & ~ReadRights, .. rights[1..]]));
    }

    public void Dispose()
    {
        Assert.Equal(0, SetRights([Version3, 0], rights));
        File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite);
    }

    [DllImport("libc", EntryPoint = "capget")]
    private static extern int GetRights(uint[] header, [Out] uint[] rights);

    [DllImport("libc", EntryPoint = "capset")]
    private static extern int SetRights(uint[] header, uint[] rights);
}
