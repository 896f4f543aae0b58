/*
 * Keeps the panel documentation and the compiled sample in step, then runs the sample. The test
 * reads the template and the two classes out of the indented blocks of docs/panels.md and compares
 * the classes with the source of JarsPanel.cs. Only then does it build the panel from the
 * documented template, so the second half exercises the text of the page together with the
 * compiled classes.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Core;

namespace Merrowdale.Tests.UI;

/// <summary>The example in docs/panels.md must compile and work.</summary>
public sealed class ExamplePanelTests : IDisposable
{
    public void Dispose() => Scenes.Clear();

    [Fact]
    public void The_panel_that_the_documentation_shows_works_as_it_is_written()
    {
        string root = AppContext.BaseDirectory;
        // Climbs from the build output to the first folder that holds the page. Without such a
        // folder, GetDirectoryName ends in null and Path.Combine throws.
        while (!File.Exists(Path.Combine(root, "docs", "panels.md")))
            root = Path.GetDirectoryName(root)!;
        string[] page = File.ReadAllLines(Path.Combine(root, "docs", "panels.md")),
            code = File.ReadAllLines(Path.Combine(root, "tests/Logic.Tests/UI/JarsPanel.cs"));
        // A first line that the page doesn't contain gives an empty array, so a class renamed only
        // in the code shows up as a difference below.
        string[] template = Example(page, "Jars rect"),
            shown =
            [
                .. Example(page, "public class JarsPanel : GamePanel<GardenGame, GardenGameView>"),
                .. Example(page, "public class JarList : EnhancedGridScroller")
            ];
        // Everything in the source from JarsPanel to the end of the file counts, and only blank
        // lines are ignored.
        Assert.Equal(code.SkipWhile(l => !l.StartsWith("public class JarsPanel", StringComparison.Ordinal)).Where(l => l != ""),
            shown.Where(l => l != ""));
        Assert.True(shown.Length < 30, $"{shown.Length} lines");

        GameContent.Open(GameContent.FindFolder());
        PlayedGame.OpenRules();
        ComponentTypes.Add(typeof(JarsPanel).Assembly);
        JarsPanel panel = GameObject.Instantiate(Templates.Parse(string.Join('\n', template))).GetComponent<JarsPanel>()!;
        var modes = new GameModes();
        modes.Load(new Tolvane.Merrowdale.Model.PlayerData());
        panel.Initialize(modes.gardenGame, null);
        // JarList writes dataIndex + 1, so the cell of index 0 shows 1.
        Assert.Equal("1", panel.jars!.enhancedGrid!.ActiveCells[0].GetComponentInChildren<Label>()!.Text);
        Assert.Equal("15", panel.buy!.costText!.Text);
        bool isClosing = false;
        panel.onCloseRequested = _ => isClosing = true;
        panel.buy.onClick!();
        Assert.True(isClosing);
    }

    /// <summary>
    /// Returns the indented code block that begins with the given line, up to the next blank line. A class may contain blank lines: it ends
    /// at the next class or at unindented text.
    /// </summary>
    private static string[] Example(string[] page, string first) =>
        [.. page.SkipWhile(l => l != "    " + first)
            .TakeWhile((l, i) => l.StartsWith("    ", StringComparison.Ordinal)
                && (i == 0 || !l.StartsWith("    public class", StringComparison.Ordinal))
                || l == "" && first.Contains("class")).Select(static l => l.Length > 4 ? l[4..] : "")];
}
