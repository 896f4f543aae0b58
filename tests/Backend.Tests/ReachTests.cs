using System.Diagnostics;

namespace Merrowdale.Tests;

public class ReachTests
{
    /// <summary>The real program, with every panel opened once. `dotnet Merrowdale.dll --reach` does it by hand.</summary>
    [Fact, Trait("Speed", "Slow")]
    public void Every_button_that_is_seen_answers_its_own_tap()
    {
        string bin = AppContext.BaseDirectory.Replace(Path.Combine("tests", "Backend.Tests"), Path.Combine("src", "Merrowdale"));
        using Process game = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(bin, "Merrowdale.dll"), "--reach"]) { RedirectStandardOutput = true })!;
        string[] said = game.StandardOutput.ReadToEnd().Split('\n');
        game.WaitForExit();
        Assert.True(game.ExitCode == 0, string.Join('\n', said.Where(static line => line.StartsWith("OUT OF REACH", StringComparison.Ordinal)).DefaultIfEmpty(string.Join('\n', said.TakeLast(20)))));
    }
}
