/*
 * Runs the build steps for game data and sound on a temporary copy of the content folder and
 * checks what they write or which error they report. The constructor makes the copy and Dispose
 * deletes it; xUnit creates a new instance for each test case, so a test may damage its sources
 * freely. Tests of good data run DataStep first, then load the written files into the static
 * LoadedData and look the templates up. Tests of bad data put a fault into one source and expect
 * an exception whose message names its place.
 */
using System.Reflection;
using Merrowdale.ContentBuild;
using Merrowdale.ContentBuild.Data;
using Merrowdale.ContentBuild.Sound;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

/// <summary>Builds the game's data from a copy of its sources, with and without errors in them.</summary>
public sealed class DataTests : IDisposable
{
    private readonly string source = Directory.CreateTempSubdirectory("content").FullName;

    /// <summary>
    /// Lies inside the temporary folder, so deleting that folder also removes what the build wrote.
    /// </summary>
    private string Target => Path.Combine(source, "made");

    public DataTests()
    {
        // The sound folder isn't copied; the sound tests write small sources of their own instead.
        foreach (string room in new[] { "balance", "gamedata", "texts", "fonts", "BuildInfo" })
        {
            Directory.CreateDirectory(Path.Combine(source, room));
            // EnumerateFiles doesn't descend into subfolders. Folders of translations below texts
            // stay behind, and the test of translations adds just those it needs.
            foreach (string file in Directory.EnumerateFiles(Path.Combine(RepoContent(), room)))
                File.Copy(file, Path.Combine(source, room, Path.GetFileName(file)));
        }
    }

    public void Dispose()
    {
        // LoadedData is static and would otherwise carry the templates of one test into the next.
        LoadedData.Clear();
        Directory.Delete(source, recursive: true);
    }

    [Fact]
    public void The_built_data_of_the_first_garden_matches_the_design()
    {
        new DataStep(source, Target).Run();
        LoadedData.LoadFolder(Path.Combine(Target, "gamedata"));

        // Chapters count from 0. Their 3, 3 and 4 gardens add up to the ten of the whole game.
        Assert.Equal([3, 3, 4], Enumerable.Range(0, 3).Select(c => ChapterTemplate.GetChapterByIndex(c)!.gardenTemplateIds.Length));
        GardenTemplate garden = GardenTemplate.GetGardenTemplateById("HollowPatchGardenTemplate")!;
        CropTemplate crop = CropTemplate.GetCropById(garden.cropFloorDefs[0].defId)!;
        Assert.Equal(("The Little Patch", "Carrots", "Carrot Corner"),
            (garden.name.ToString(), crop.name.ToString(), crop.floorName.ToString()));
        Assert.Equal([33, 300, 9352], garden.cropFloorDefs[..3].Select(f => Math.Round((double)f.GetUnlockCost(1))));
        // The last argument is the number of decimals compared: 24.5996 would pass, 24.61 would
        // not.
        Assert.Equal(24.6, (double)garden.cropFloorDefs[0].GetBaseCostAtLvl(1), 3);
        // Checks both sides of a tier's edge: floor level 8 is still in tier 0, level 9 in tier 1,
        // and level 24 has reached tier 2.
        Assert.Equal([0, 1, 2], new[] { 8, 9, 24 }.Select(garden.cropFloorDefs[0].GetCropTierByFloorLvl));

        // This garden's level cap allows only two of the five value perks of a crop floor. The lounge's five speed perks cost 25
        // times the `costCoeff` of crop floors 1 to 5.
        Assert.Equal([300, 5000], garden.cropFloorDefs[0].perkDefsValue.Select(p => (double)p.cost.dropCount));
        // The first crop floor has a `costCoeff` of 20, and 25 * 20 = 500; the second cost, 6000,
        // stands for 240. Whoever changes `costCoeff` in balance/floors.csv must therefore change
        // these numbers too.
        Assert.Equal([500, 6000, 140000, 2200000, 52500000], garden.loungeFloorDef.perkDefsMvSpd.Select(p => (double)p.cost.dropCount));
        Assert.Equal(5, GardenTemplate.GetGardenTemplateById("HillCastleGardenTemplate")!.cropFloorDefs[0].perkDefsValue.Length);

        var lumen = (StaffUnitTemplate)UnitTemplate.GetUnitById("LumenStaffUnitTemplate")!;
        Assert.True(lumen.IsCanUnitFly());
        Assert.Contains("For 4 min the whole garden earns x2", lumen.des);
        Assert.Equal(1, (double)lumen.GetBonus(SpecType.StaffPerkGlobalProfitAdditive)!.dropCount);
    }

    /// <summary>The descriptions in the catalogue are whole sentences, without missing values or untranslated terms.</summary>
    [Fact]
    public void Perks_and_gardeners_and_gift_boxes_have_complete_names_and_descriptions()
    {
        new DataStep(source, Target).Run();
        LoadedData.LoadFolder(Path.Combine(Target, "gamedata"));
        // The rules are static state like the loaded data, so the finally block unloads them even
        // when an assertion fails.
        LogicModule.Use(Assembly.Load("LogicProject"));
        try
        {
            // The type argument makes the crop floors count as plain FloorDefs, so that the lounge
            // can join them in one sequence.
            IEnumerable<PerkDef> perks =
                LoadedData.Get<GardenTemplateModel>().All.SelectMany(g => g.cropFloorDefs.Prepend<FloorDef>(g.loungeFloorDef))
                .SelectMany(f => f.GetAllPerkDefs());
            // Gathers the texts of all perks, units and gift boxes and of four sample quests.
            // Units may have an empty name or description, which is left out here.
            string[] texts =
            [
                .. perks.SelectMany(p => new string[] { p.GetName(), p.GetDescription() }),
                .. LoadedData.Get<UnitTemplateModel>().All.SelectMany(u => new string[] { u.name, u.des }).Where(t => t != ""),
                .. LoadedData.Get<LootboxTemplateModel>().All.Select(b => b.name.ToString()),
                .. new Quest[]
                {
                    new QuestCropLvl("SunflowerCropTemplate", 1, new()), new QuestCropLvl("SunflowerCropTemplate", 9, new()),
                    new QuestCollectCoins(9, new()), new QuestStory()
                }.Select(q => q.GetDescription().ToString()),
            ];
            // A brace is a place that was never filled in, and a slash points to a bare key such
            // as Quest/Title. The search heeds case and looks at parts of words too, so a proper
            // text with a slash or with "Des" in it would also fail.
            Assert.DoesNotContain(texts, t => t.Contains('{') || t.Contains("Des") || t.Contains('/'));
            Assert.Contains("Carrots x2", texts);
            Assert.Contains("Open the Sunflower Attic", texts);
        }
        finally
        {
            LogicModule.Unload();
        }
    }

    [Theory]
    [InlineData("gamedata/ItemTemplateModel.json", "\"viewPrefab\"", "\"viewPrefb\"", "content/gamedata/ItemTemplateModel.json:2: ")]
    [InlineData("gamedata/ItemTemplateModel.json", "\"CrateItem", "\"GoldItem",
        "content/gamedata/ItemTemplateModel.json:3: ItemTemplateModel holds \"GoldItemTemplate\" twice")]
    [InlineData("gamedata/UnitTemplateModel.json", "Template.InvestorUnit", "Template.BankerUnit",
        "content/gamedata/UnitTemplateModel.json:10: ")]
    [InlineData("gamedata/UnitTemplateModel.json", "Unit/Wendel", "Unit/Wendl",
        "content/gamedata/UnitTemplateModel.json:11: there is no text for Unit/Wendl")]
    [InlineData("gamedata/FestivalDefModel.json", "\"endAt\": 1769929199", "\"endAt\": 1769929299",
        "content/gamedata/FestivalDefModel.json: Last Event Ends AFTER the current one begins: ")]
    [InlineData("balance/floors.csv", "1,CarrotCropTemplate", "1,CarotCropTemplate",
        "content/balance/floors.csv:2: HollowPatchGardenTemplate: there is no CarotCropTemplate")]
    [InlineData("balance/gardens.csv", "Little Patch,25", "Little Patch,26",
        "content/balance/gardens.csv:2: HollowPatchGardenTemplate: no garden ends at level 26")]
    [InlineData("balance/gardens.csv", "25,25,8", "25,many,8",
        "content/balance/gardens.csv:2: prestigeAllFloorLvl: \"many\" is not a whole number")]
    [InlineData("balance/floors.csv", "CarrotCropTemplate,20", "CarrotCropTemplate,x20",
        "content/balance/floors.csv:2: costCoeff: \"x20\" is not an amount")]
    [InlineData("balance/floors.csv", "1.67,20", "1.67,2o", "content/balance/floors.csv:2: valueCoeff: \"2o\" is not an amount")]
    [InlineData("balance/merge.csv", "Flour Berry*4", "Flour Berry*many", "content/balance/merge.csv:2: ")]
    [InlineData("balance/decor.csv", "Honey", "oney", "content/balance/decor.csv:2: ")]
    [InlineData("balance/merge.csv", "Dough*2 Bowl*1", "Dough*2 Bowll*1",
        "content/balance/merge.csv:4: there is no BowllMBItemTemplate")]
    [InlineData("texts/quests.txt", "Quest/Story =", "Quest/Story", "content/texts/quests.txt:")]
    public void An_error_in_the_data_sources_names_the_file_and_line(string file, string right, string wrong, string message)
    {
        string path = Path.Combine(source, file), text = File.ReadAllText(path);
        // Just the first match is replaced, so `right` must be long enough to hit the intended
        // line first.
        int at = text.IndexOf(right, StringComparison.Ordinal);
        // Fails with a clear message when the real content has been edited and no longer holds the
        // text this case relies on.
        Assert.True(at >= 0, $"{file} has no {right} any more");
        File.WriteAllText(path, text[..at] + wrong + text[(at + right.Length)..]);
        // ThrowsAny also accepts derived exception types, so these cases fix the message but not
        // the type.
        Assert.Contains(message, Assert.ThrowsAny<Exception>(new DataStep(source, Target).Run).Message);
    }

    [Theory]
    [InlineData("voice lead kalimbo", "there is no instrument \"kalimbo\"")]
    [InlineData("lead: 1 h5", "\"h5\" begins with no note")]
    [InlineData("tempo", "a word is missing")]
    [InlineData("tempo 0", "\"0\" is no tempo")]
    public void An_error_in_a_song_names_the_file_and_line(string wrong, string message)
    {
        foreach (string room in new[] { "effects", "songs" })
            Directory.CreateDirectory(Path.Combine(source, "sound", room));
        File.WriteAllText(Path.Combine(source, "sound/sounds.txt"), "");
        File.WriteAllText(Path.Combine(source, "sound/songs/dawn.txt"), $"bar 2\nvoice lead harp\nsection A\nchords C\n{wrong}\nplay A");
        // Errors in songs arrive wrapped in an AggregateException; the message with file and line
        // is in its first inner exception.
        AggregateException fault = Assert.Throws<AggregateException>(new SoundStep(source, Target).Run);
        Assert.Contains($"dawn.txt:5: {message}", fault.InnerException!.Message);
    }

    [Theory]
    [InlineData("coin volum=0.24", "there is no setting \"volum=0.24\"")]
    [InlineData("coin volume", "there is no setting \"volume\"")]
    [InlineData("coin volume=", "\"\" is no number")]
    [InlineData("coin volume=0,24", "\"0,24\" is no number")]
    [InlineData("coin clips=coin,till", "\"coin\" needs \"till\", which has no score")]
    [InlineData("event", "the event has no name")]
    public void An_error_in_the_list_of_sounds_names_the_line(string wrong, string message)
    {
        foreach (string room in new[] { "effects", "songs" })
            Directory.CreateDirectory(Path.Combine(source, "sound", room));
        File.WriteAllText(Path.Combine(source, "sound/effects/coin.txt"), "0 bell e6 0.1");
        string list = Path.Combine(source, "sound/sounds.txt");
        File.WriteAllText(list, $"# Sounds\nevent Evening\n{wrong}\nplaylist Music songs=coin volume=0.5");
        Assert.Equal("content/sound/sounds.txt:3: " + message,
            Assert.Throws<ContentException>(new SoundStep(source, Target).Run).Message);

        // With a valid entry in place of the faulty one the same list must build, which shows that
        // nothing else in it was wrong. The line break belongs to the search text: "coin volume="
        // alone would also match within "songs=coin volume=0.5" of the playlist.
        File.WriteAllText(list, File.ReadAllText(list).Replace(wrong + "\n", "coin rank=6 volume=0.24\n"));
        new SoundStep(source, Target).Run();
    }

    [Fact]
    public void Translations_may_have_gaps_and_their_faults_are_named_with_file_and_line()
    {
        // Creates or overwrites quests.txt of one language, whose name is the name of the folder,
        // and returns the path for later changes.
        string Write(string language, string text)
        {
            string folder = Path.Combine(source, "texts", language), file = Path.Combine(folder, "quests.txt");
            Directory.CreateDirectory(folder);
            File.WriteAllText(file, text);
            return file;
        }
        // The German text uses place {1} before {0}, which is allowed as long as the same places
        // occur. Quest/Plain is missing on purpose.
        string file = Write("German", "Quest/Title = Zu tun\nQuest/Progress = {1}, davon {0}");
        Write("Spanish (Spain)", "Quest/Title = Tareas\nQuest/Plain = Coger");
        Write("Spanish (Mexico)", "Quest/Plain = Tomar");
        new DataStep(source, Target).Run();
        // Despite its ending, the file holds rows of CSV. The row "Key" is the header with the
        // languages, and a key that occurred twice would make ToDictionary throw.
        Dictionary<string, string[]> rows = Csv.ReadRows(File.ReadAllText(Path.Combine(Target, "gamedata/LocalizationDataModel.json")))
            .ToDictionary(r => r[0]);
        int german = Array.IndexOf(rows["Key"], "German");
        // A term without a German translation becomes an empty cell and doesn't stop the build.
        Assert.Equal(("Zu tun", "{1}, davon {0}", ""),
            (rows["Quest/Title"][german], rows["Quest/Progress"][german], rows["Quest/Plain"][german]));
        // Mexican Spanish takes a missing term from the Spanish of Spain, here "Tareas", but its
        // own "Tomar" wins over "Coger".
        int mexican = Array.IndexOf(rows["Key"], "Spanish (Mexico)");
        Assert.Equal(("Tareas", "Tomar"), (rows["Quest/Title"][mexican], rows["Quest/Plain"][mexican]));

        // One fault on each of the five lines: an unknown term, a character the font lacks, a
        // missing place {1}, an unclosed brace and a misspelt format word.
        File.WriteAllText(file, "Quest/Titel = Zu tun\nQuest/Plain = 済\nQuest/Progress = {0}\n"
            + "Quest/Done = {0} {0:Ding|Dinge\nQuest/Next = {0:lowr}");
        // The build collects the faults and throws once, so a single message must hold all five.
        string message = Assert.Throws<ContentException>(new DataStep(source, Target).Run).Message;
        Assert.Contains("German/quests.txt:1: there is no term \"Quest/Titel\"", message);
        Assert.Contains("German/quests.txt:2: Nunito-ExtraBold can't write \"済\"", message);
        Assert.Contains("German/quests.txt:3: \"Quest/Progress\" has other places", message);
        Assert.Matches("German/quests.txt:4: .* ends prematurely", message);
        Assert.Contains("German/quests.txt:5: {0:lowr} should read", message);
    }

    /// <summary>
    /// Climbs from the folder of the test program to the one that holds the solution file. The
    /// tests must therefore run from somewhere below the repository's root.
    /// </summary>
    private static string RepoContent()
    {
        DirectoryInfo at = new(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(at.FullName, "Merrowdale.slnx")))
            at = at.Parent!;
        return Path.Combine(at.FullName, "content");
    }
}
