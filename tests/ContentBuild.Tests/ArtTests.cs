using Merrowdale.ContentBuild;
using Merrowdale.ContentBuild.Art;
using SkiaSharp;

namespace Merrowdale.Tests;

/// <summary>Builds small sets of drawings, and once all that the game has.</summary>
public sealed class ArtTests : IDisposable
{
    private const string Pot = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 80" pivot="30 70" lw="4" slots="pot=clay">
         <rect m="pot" x="10" y="20" width="40" height="50" tex="0"><path d="M0 44H60" stroke="@pot.line" stroke-width="4"/></rect>
        </svg>
        """;

    private readonly string folder = Directory.CreateTempSubdirectory("art").FullName;

    private string Source => Path.Combine(folder, "content");

    private string Target => Path.Combine(folder, "made");

    public ArtTests()
    {
        Write("art/palette.txt", File.ReadAllText(Path.Combine(RepoContent(), "art/palette.txt")));
        Write("art/colours.txt", "props/pot pot: teal");
        Write("art/props/pot.svg", Pot);
        Write("rigs/looks.json", "{}");
        Write("rigs/bear.rig.json", """{ "defaults": {}, "clips": {} }""");
        Write("gamedata/AvatarSettingsTemplateModel.json", """{ "skinColorDefs": [], "hairColorDefs": [] }""");
        // Clothes and gear come from tables, here empty ones.
        foreach (string table in Directory.EnumerateFiles(Path.Combine(RepoContent(), "balance"), "*.csv"))
            Write("balance/" + Path.GetFileName(table), File.ReadLines(table).First(line => line != "" && line[0] != '#') + "\n");
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_form_gets_its_outline_light_and_shade_and_cuts_its_marks()
    {
        using SKBitmap pot = Gather().Pictures["props/pot"].Draw();
        SKColor At(float x, float y) => pot.GetPixel((int)(x * 1.5f), (int)(y * 1.5f));
        static int Sum(SKColor color) => color.Red + color.Green + color.Blue;

        Assert.Equal(SKColor.Parse("#642D36"), At(8, 44));
        Assert.Equal(0, At(3, 44).Alpha);
        Assert.Equal(SKColor.Parse("#642D36"), At(30, 44));
        Assert.True(Sum(At(14, 24)) > Sum(At(30, 38)) && Sum(At(30, 38)) > Sum(At(47, 67)));
    }

    [Fact]
    public void The_index_tells_where_each_colouring_lies_and_what_it_measures()
    {
        Gather().Run();
        string[][] lines = [.. File.ReadAllLines(Path.Combine(Target, "art/sprites.txt")).Select(l => l.Split(' '))];

        Assert.Equal(["props/pot", "props/pot@teal"], lines.Select(l => l[0]));
        foreach (string[] line in lines)
        {
            float[] v = [.. line[1..].Select(n => float.Parse(n, System.Globalization.CultureInfo.InvariantCulture))];
            using SKBitmap page = SKBitmap.Decode(Path.Combine(Target, $"art/atlas{v[0]}.png"));
            Assert.Equal(255, page.GetPixel((int)(v[1] + v[3] / 2), (int)(v[2] + v[4] / 2)).Alpha);
            // The outline reaches 4 units beyond the form, whose foot is the pivot.
            Assert.Equal([-24, -4, 48, 58], v[5..9].Select(n => (int)MathF.Round(n)));
            Assert.Equal([60, 80], v[9..11]);
        }
    }

    [Fact]
    public void Only_a_changed_drawing_is_drawn_again()
    {
        Write("art/props/box.svg", Pot.Replace("width=\"40\"", "width=\"30\""));
        Gather().Run();
        string[] before = Cached();
        Gather().Run();
        Assert.Equal(before, Cached());

        Write("art/props/box.svg", Pot.Replace("width=\"40\"", "width=\"20\""));
        Gather().Run();
        Assert.Single(Cached().Except(before));
    }

    [Theory]
    [InlineData("m=\"pot\"", "m=\"porcelain\"")]
    [InlineData("viewBox=\"0 0 60 80\"", "")]
    [InlineData("</svg>", "")]
    public void A_faulty_drawing_is_named(string right, string wrong)
    {
        Write("art/props/pot.svg", Pot.Replace(right, wrong));
        Assert.Contains("props/pot", Assert.Throws<ContentException>(() => Gather()).Message);
    }

    [Fact]
    public void All_drawings_of_the_game_have_their_materials_and_parts()
    {
        var art = new ArtStep(RepoContent(), Target, Path.Combine(folder, "cache"));
        art.Gather();
        Assert.All(["bear/maple/head_back", "bear/zephyr/balloon", "scenes/floor_back@wallnight", "crops/honeybell3"], name => Assert.Contains(name, art.Pictures.Keys));
    }

    private ArtStep Gather()
    {
        var art = new ArtStep(Source, Target, Path.Combine(folder, "cache"));
        art.Gather();
        return art;
    }

    private string[] Cached() => [.. Directory.EnumerateFiles(Path.Combine(folder, "cache")).Select(f => $"{f} {File.GetLastWriteTimeUtc(f).Ticks}").Order()];

    private void Write(string name, string text)
    {
        string file = Path.Combine(Source, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    private static string RepoContent()
    {
        DirectoryInfo? at = new(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(at!.FullName, "Merrowdale.slnx")))
            at = at.Parent;
        return Path.Combine(at.FullName, "content");
    }
}
