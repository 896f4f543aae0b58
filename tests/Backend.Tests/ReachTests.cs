using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Merrowdale.Tests;

public class ReachTests
{
    /// <summary>
    /// Runs the real program, which opens every panel. With `--reach` it looks for covered buttons, with `--touch` it taps everything twice
    /// and drags from it.
    /// </summary>
    [Theory, Trait("Speed", "Slow")]
    [InlineData("--reach")]
    [InlineData("--touch")]
    public void Every_visible_button_can_be_tapped_and_takes_its_price_only_once(string look)
    {
        string bin = AppContext.BaseDirectory.Replace(Path.Combine("tests", "Backend.Tests"), Path.Combine("src", "Merrowdale"));
        using Process game = Process.Start(
            new ProcessStartInfo("dotnet", [Path.Combine(bin, "Merrowdale.dll"), look]) { RedirectStandardOutput = true })!;
        string[] said = game.StandardOutput.ReadToEnd().Split('\n');
        game.WaitForExit();
        // Each line about a fault begins with capitals, such as "PAYS AGAIN".
        Assert.True(game.ExitCode == 0, string.Join('\n', said.Where(static line => Regex.IsMatch(line, "^[A-Z]{4}"))
            .DefaultIfEmpty(string.Join('\n', said.TakeLast(20)))));
    }
}
