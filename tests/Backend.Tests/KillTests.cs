using System.Diagnostics;

namespace Merrowdale.Tests;

public class KillTests
{
    /// <summary>Kills the real program five times at random moments. For a longer test, run `dotnet Merrowdale.dll --kills 200`.</summary>
    [Fact]
    public void A_game_killed_at_random_moments_starts_again_with_its_last_save()
    {
        string bin = AppContext.BaseDirectory.Replace(Path.Combine("tests", "Backend.Tests"), Path.Combine("src", "Merrowdale"));
        using Process game = Process.Start(
            new ProcessStartInfo("dotnet", [Path.Combine(bin, "Merrowdale.dll"), "--kills", "5"]) { RedirectStandardOutput = true })!;
        string said = game.StandardOutput.ReadToEnd();
        game.WaitForExit();
        Assert.True(game.ExitCode == 0, said);
    }
}
