using System.Runtime.InteropServices;
using System.Runtime.Versioning;

namespace Merrowdale.Tests;

/// <summary>Takes some of root's rights from the current thread, so that the system treats it as it would a player.</summary>
[SupportedOSPlatform("linux")]
internal sealed class LostRights : IDisposable
{
    /// <summary>Rights of Linux: to read every file (CAP_DAC_OVERRIDE, CAP_DAC_READ_SEARCH), and to change its mode (CAP_FOWNER).</summary>
    internal const uint ReadAll = 1 << 1 | 1 << 2, ChangeModes = 1 << 3;

    private const uint Version3 = 0x20080522;

    private readonly uint[] rights = new uint[6];

    internal LostRights(uint lost)
    {
        Assert.Equal(0, GetRights([Version3, 0], rights));
        Assert.Equal(0, SetRights([Version3, 0], [rights[0] & ~lost, .. rights[1..]]));
    }

    public void Dispose() => Assert.Equal(0, SetRights([Version3, 0], rights));

    [DllImport("libc", EntryPoint = "capget")]
    private static extern int GetRights(uint[] header, [Out] uint[] rights);

    [DllImport("libc", EntryPoint = "capset")]
    private static extern int SetRights(uint[] header, uint[] rights);
}
