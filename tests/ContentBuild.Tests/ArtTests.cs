/*
 * Checks the art build end to end on a small content folder: drawings and settings go in, and
 * packs, a manifest, cache files or an error message come out. The constructor writes a valid set
 * of inputs, a test adds or overwrites some with Write, and Gather then reads them into a new
 * ArtStep. Tests that need the finished packs or the cache also call Run. Content, result and
 * cache lie in one temporary folder for each test instance, so tests share no files and Dispose
 * removes everything.
 */
using Lantern;
using Merrowdale.ContentBuild;
using Merrowdale.ContentBuild.Art;
using SkiaSharp;
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>Builds small sets of drawings, and in one test all drawings of the game.</summary>
public sealed class ArtTests : IDisposable
{
    /// <summary>
    /// The misspelt-bone test replaces pieces of this text, such as "bones": [], so its spelling
    /// and spacing must match the test data.
    /// </summary>
    private const string EmptyRig = """{ "root": [0, 0], "bones": [], "layers": [], "defaults": {}, "clips": {} }""";

    /// <summary>
    /// The rectangle covers x 10 to 50 and y 20 to 70, and the pivot is the middle of its lower
    /// edge. The line at y 44 runs from 0 to 60, beyond both sides, so that a test can see it being
    /// clipped. Other tests replace parts of this text and measure the result, so a change here
    /// affects their data and expected numbers.
    /// </summary>
    private const string Pot = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 80" pivot="30 70" lw="4" slots="pot=clay">
         <rect m="pot" x="10" y="20" width="40" height="50"><path d="M0 44H60" stroke="@pot.line" stroke-width="4"/></rect>
        </svg>
        """;

    private readonly string folder = Directory.CreateTempSubdirectory("art").FullName;

    private string Source => Path.Combine(folder, "content");

    private string Target => Path.Combine(folder, "made");

    public ArtTests()
    {
        Write("art/palette.txt", File.ReadAllText(Path.Combine(RepoContent(), "art/palette.txt")));
        // Recolours the slot "pot" of this drawing, which yields a second sprite,
        // "props/pot@teal".
        Write("art/colours.txt", "props/pot pot: teal");
        // Drawings are assigned by the start of their path. A pack marked "now" belongs to the
        // first download, and "after 1" puts one under key 1 of the later downloads.
        Write("art/packs.txt", "ui now ui/\ngarden after 1 props/");
        Write("art/props/pot.svg", Pot);
        Write("rigs/looks.json", "{}");
        Write("rigs/bear.rig.json", EmptyRig);
        Write("gamedata/AvatarSettingsTemplateModel.json", """{ "skinColorDefs": [], "hairColorDefs": [] }""");
        Write("gamedata/PetOutfitTemplateModel.json", "[]");
        // The build reads clothes and gear from the balance tables. Here the tables have only their headers, and so no clothes or gear.
        foreach (string table in Directory.EnumerateFiles(Path.Combine(RepoContent(), "balance"), "*.csv"))
            Write("balance/" + Path.GetFileName(table), File.ReadLines(table).First(line => line != "" && line[0] != '#') + "\n");
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_shape_gets_outline_light_and_shade_and_clips_the_marks_on_it()
    {
        using SKBitmap pot = Gather().Pictures["props/pot"].Draw();
        // Takes drawing units and reads a picture with 1.5 pixels to a unit, so At(8, 44) is pixel
        // (12, 66).
        SKColor At(float x, float y) => pot.GetPixel((int)(x * 1.5f), (int)(y * 1.5f));
        static int Sum(SKColor color) => color.Red + color.Green + color.Blue;

        // At height 44, x 8 lies in the outline, left of the rectangle's edge at 10. At x 3 the
        // mark would show if it weren't clipped, and at x 30 it has the outline's colour. The last
        // check goes from the upper left to the lower right, which must get darker.
        Assert.Equal(SKColor.Parse("#642D36"), At(8, 44));
        Assert.Equal(0, At(3, 44).Alpha);
        Assert.Equal(SKColor.Parse("#642D36"), At(30, 44));
        Assert.True(Sum(At(14, 24)) > Sum(At(30, 38)) && Sum(At(30, 38)) > Sum(At(47, 67)));
    }

    [Fact]
    public void Packs_of_every_resolution_list_each_sprite_and_colour_variant()
    {
        Write("art/ui/dot.svg", Pot.Replace("lw=\"4\"", "lw=\"2\""));
        Gather().Run();
        string packs = Path.Combine(Target, "AB");
        foreach ((string file, string start, string end) in new[]
        {
            ("garden.hd", "", ""), ("garden.sd", "", "_sd"), ("lowres/textures.ld", "garden_", "_ld")
        })
        {
            PicturePack pack = PicturePack.LoadFromFile(Path.Combine(packs, file), file)!;
            foreach (string name in new[] { "props/pot", "props/pot@teal" })
            {
                // With its outline the pot covers x 6 to 54 and y 16 to 74. Measured from the
                // pivot (30, 70), with y pointing up, that gives a left edge of 6 - 30 = -24, a
                // lower edge of 70 - 74 = -4, and a size of 48 by 58.
                Sprite sprite = pack.Sprites[start + name + end];
                // The outline adds 4 units on each side of the shape, whose lower end is the pivot.
                Assert.Equal([-24, -4, 48, 58],
                    new[] { sprite.Area.X, sprite.Area.Y, sprite.Area.Width, sprite.Area.Height }.Select(n => (int)MathF.Round(n)));
                Assert.Equal(new System.Numerics.Vector2(60, 80), sprite.Size);
                Assert.Equal(255, PixelOf(pack, sprite, file).Alpha);
            }
        }
        Assert.DoesNotContain("ui/dot", PicturePack.LoadFromFile(Path.Combine(packs, "garden.hd"), "")!.Sprites.Keys);

        TolFileManifest manifest =
            SerializerUtil.Deserialize<TolFileManifest>(File.ReadAllText(Path.Combine(packs, TolFileManifest.ShippedPacks)))!;
        manifest.GetTolAssetBundleManifest().GetDownloadList(out List<string> first, out Dictionary<int, List<string>> later, out _);
        Assert.Equal(["lowres/textures.ld", "ui.hd", "ui.sd"], first);
        Assert.Equal(["garden.hd", "garden.sd"], later[1]);
        // A checksum that is off by one must make loading return null, while the manifest's own
        // value loads the same file.
        Assert.Null(PicturePack.LoadFromFile(Path.Combine(packs, "ui.hd"), "", manifest.assetBundleCrcs["ui.hd"] + 1));
        Assert.NotNull(PicturePack.LoadFromFile(Path.Combine(packs, "ui.hd"), "", manifest.assetBundleCrcs["ui.hd"]));

        SKColor PixelOf(PicturePack pack, Sprite sprite, string file)
        {
            byte[] content = File.ReadAllBytes(Path.Combine(packs, file));
            // A pack starts with the length of its index in four bytes, then the index as text
            // with one line for each page, then the images. Fields 6 and 7 of a line are an
            // image's offset, counted from the end of the index, and its length.
            int index = BitConverter.ToInt32(content);
            string[] page = System.Text.Encoding.UTF8.GetString(content, 4, index).Split('\n')
                .First(l => l.Split(' ')[1] == sprite.Texture.Name).Split(' ');
            using SKBitmap bitmap = SKBitmap.Decode(content.AsSpan(4 + index + int.Parse(page[6]), int.Parse(page[7])));
            System.Numerics.Vector2 middle = (sprite.UvMin + sprite.UvMax) / 2;
            return bitmap.GetPixel((int)(middle.X * bitmap.Width), (int)(middle.Y * bitmap.Height));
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
        // One entry is new and one is gone, so the box was drawn again, its old entry didn't stay
        // behind, and the pot's entry wasn't touched.
        Assert.Single(Cached().Except(before));
        Assert.Single(before.Except(Cached()));
    }

    [Theory]
    [InlineData("m=\"pot\"", "m=\"porcelain\"")]
    [InlineData("viewBox=\"0 0 60 80\"", "")]
    [InlineData("</svg>", "")]
    [InlineData("0 0 60 80", "0 0 60")]
    [InlineData("0 0 60 80", "0 0 60 0")]
    [InlineData("pivot=\"30 70\"", "pivot=\"30\"")]
    [InlineData("pot=clay", "pot")]
    [InlineData("lw=\"4\"", "lw=\"4,5\"")]
    [InlineData("<path d=\"M0 44H60\"", "<path m=\"pot\"")]
    [InlineData("2000/svg", "2001/svg")]
    public void The_error_for_an_invalid_drawing_names_its_file(string right, string wrong)
    {
        // If the text to replace weren't found in Pot, the drawing would stay valid and the test
        // would fail for want of an error.
        Write("art/props/pot.svg", Pot.Replace(right, wrong));
        Assert.StartsWith("content/art/props/pot", MessageOfRun());
    }

    [Theory]
    [InlineData("art/colours.txt", "props/pot: teal")]
    [InlineData("art/packs.txt", "garden after")]
    [InlineData("art/scenes/shelf.scene", "s props/pot 10 20")]
    [InlineData("art/scenes/shelf.scene", "size 90 60\ns props/pot 10")]
    [InlineData("gamedata/PetOutfitTemplateModel.json", "[{}]")]
    [InlineData("rigs/bear.rig.json", "{ \"defaults\": {}, \"clips\": {} }")]
    [InlineData("rigs/looks.json", "{ \"maple\": { \"mat\": {} }")]
    public void An_error_in_what_is_made_of_the_drawings_names_the_file(string file, string text)
    {
        Write(file, text);
        // Only the last extension is cut off, so "rigs/bear.rig.json" becomes
        // "content/rigs/bear.rig" and the message may go on in any way after that.
        Assert.StartsWith("content/" + Path.ChangeExtension(file, null), MessageOfRun());
    }

    [Theory]
    [InlineData("\"bones\": []", "\"bones\": [[\"nose\", \"haed\", 0, 0]]")]
    [InlineData("\"layers\": []", "\"layers\": [[\"hat\", \"haed\"]]")]
    [InlineData("\"clips\": {}", "\"clips\": { \"nod\": { \"len\": 1, \"keys\": { \"haed.r\": [[0, 1]] } } }")]
    public void A_misspelt_bone_is_reported_with_its_name_and_file(string right, string wrong)
    {
        Write("rigs/bear.rig.json", EmptyRig.Replace(right, wrong));
        Assert.Equal("content/rigs/bear.rig.json: there is no bone \"haed\"", MessageOfRun());
    }

    [Fact]
    public void All_drawings_of_the_game_have_their_materials_and_parts()
    {
        // Gather alone fills Pictures, so the names can be checked against the game's real content
        // without a full run.
        var art = new ArtStep(RepoContent(), Target, Path.Combine(folder, "cache"));
        art.Gather();
        Assert.All(["bear/maple/head_back", "bear/zephyr/balloon", "scenes/floor_back@wallnight", "crops/honeybell3"],
            name => Assert.Contains(name, art.Pictures.Keys));
    }

    private ArtStep Gather()
    {
        var art = new ArtStep(Source, Target, Path.Combine(folder, "cache"));
        art.Gather();
        return art;
    }

    private string MessageOfRun()
    {
        Exception error = Assert.ThrowsAny<Exception>(() => Gather().Run());
        // Errors may arrive wrapped in an AggregateException, whose first inner one is then taken.
        // The type must be exactly ContentException, so a raw parser or file error fails the test.
        return Assert.IsType<ContentException>(error is AggregateException several ? several.InnerException : error).Message;
    }

    /// <summary>
    /// The write time is part of each entry, so a file written again under the same name counts as
    /// changed. Sorting makes two lists comparable whatever order the file system returns.
    /// </summary>
    private string[] Cached() =>
        [.. Directory.EnumerateFiles(Path.Combine(folder, "cache")).Select(f => $"{f} {File.GetLastWriteTimeUtc(f).Ticks}").Order()];

    private void Write(string name, string text)
    {
        string file = Path.Combine(Source, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    /// <summary>
    /// Climbs from the folder of the test program to the nearest one that holds the solution file,
    /// so the tests must run from somewhere inside the repository.
    /// </summary>
    private static string RepoContent()
    {
        DirectoryInfo? at = new(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(at!.FullName, "Merrowdale.slnx")))
            at = at.Parent;
        return Path.Combine(at.FullName, "content");
    }
}
