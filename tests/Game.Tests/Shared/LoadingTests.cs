/*
 * Checks how the game's static data is read from a folder of files. The constructor fills a new
 * temporary folder with the smallest valid content for the model types, and a test then overwrites
 * or deletes one file before it calls LoadFolder. Dispose removes the folder again.
 */
using Merrowdale.Tests.Model;
using Tolvane;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.StaticDataTests;

public class LoadingTests : GameFixture
{
    private readonly string folder = Directory.CreateTempSubdirectory("gamedata").FullName;

    public LoadingTests()
    {
        // These four models are read from a single object, the others from a list, so an empty
        // file must have the matching brackets.
        foreach (Type model in LoadedData.ModelTypes)
            Write(model.Name, model.Name is "AvatarSettingsTemplateModel" or "HeartLvlTemplateModel" or "TolStoreTemplateModel"
                or "MetaSettingsModel" ? "{}" : "[]");
        Write("LocalizationDataModel", "Key,Type,Desc,English\nCrop/Pea,Text,,Peas\n");
    }

    public override void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void All_files_are_read_and_found_by_their_exact_type()
    {
        Write("CropTemplateModel", """[{"templateId":"Pea","name":"Crop/Pea"}]""");
        LoadedData.LoadFolder(folder);
        Assert.Equal((34, "Peas"), (LoadedData.All.Count, CropTemplate.GetCropById("Pea")!.name.ToString()));
        // The file holds only {}, so the 5 is a default of the model.
        Assert.Equal(5, MetaSettings.GetSettings()!.saveLocalSec);
        // Asking for the generic list type finds nothing, although a crop table is loaded.
        Assert.Null(LoadedData.Find<TemplateListModel<CropTemplate>>());
    }

    [Theory]
    [InlineData("CropTemplateModel", "[{\"templateId\":")]
    [InlineData("UnitTemplateModel", """[{"$type":"System.IO.FileInfo","templateId":"a"}]""")]
    [InlineData("GardenTemplateModel", """[{"gardenMaxLvlType":"LVL_9000"}]""")]
    [InlineData("YardTemplateModel", null)]
    public void A_damaged_or_missing_file_stops_the_start_and_is_named(string model, string? content)
    {
        File.Delete(PathOf(model));
        // A null content leaves the file deleted, which is the missing case.
        if (content != null)
            Write(model, content);
        Assert.StartsWith(model + ".json can't be read: ",
            Assert.Throws<InvalidDataException>(() => LoadedData.LoadFolder(folder)).Message);
    }

    [Fact]
    public void A_table_with_a_strange_header_leaves_the_texts_as_they_are()
    {
        LoadedData.LoadFolder(folder);
        // The good table is loaded first, so a failed second load has texts that it could spoil.
        Write("LocalizationDataModel", "Term,English\nCrop/Pea,Beans\n");
        Assert.Throws<InvalidDataException>(() => LoadedData.LoadFolder(folder));
        Assert.Equal("Peas", CommonUtil.LString("Crop/Pea"));
    }

    private string PathOf(string model) => Path.Combine(folder, model + ".json");

    private void Write(string model, string content) => File.WriteAllText(PathOf(model), content);
}
