/*
 * Produces one JSON file for each model type that the game loads, then checks them and records
 * their checksums. MakeAll builds the records from the tables, and for each model Join puts them
 * together with what Written reads from the hand-written file. Run saves each result as it is
 * made, so an error part of the way leaves the earlier files on disk. DataCheck and WriteChecksums
 * work on the saved files, so both come after the last one is written.
 */
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using Tolvane;
using Tolvane.Merrowdale.Template;
using Tolvane.TolStore;

namespace Merrowdale.ContentBuild.Data;

/// <summary>
/// Writes the game's static data from the balance tables and from "content/gamedata"; a model with neither gets an empty file. Then checks
/// all of it and writes the checksums.
/// </summary>
public sealed class DataStep(string source, string target)
{
    /// <summary>
    /// Leaves letters beyond ASCII readable instead of writing them as escapes.
    /// </summary>
    private static readonly JsonSerializerOptions compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    /// <summary>
    /// Hand-written files may have comments and trailing commas, which the parser would otherwise
    /// reject.
    /// </summary>
    private static readonly JsonDocumentOptions lenient = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    public void Run()
    {
        string folder = Path.Combine(target, "gamedata");
        Directory.CreateDirectory(folder);
        foreach ((Type model, byte[] content) in MakeAll())
            File.WriteAllBytes(Path.Combine(folder, model.Name + ".json"), content);
        // Throws on the first error, so checksums are written only for data that passed.
        new DataCheck(source).All(folder);
        WriteChecksums(folder);
    }

    private IEnumerable<(Type Model, byte[] Content)> MakeAll()
    {
        var tables = new Tables(source);
        // Keyed by model type. The loop below goes through LoadedData.ModelTypes, so an entry is
        // written only if its type is listed there. The houses are cloned because a JSON node can
        // have only one parent, and they go into a new array here.
        var made = new Dictionary<Type, JsonNode>
        {
            [typeof(CropTemplateModel)] = GardenData.Crops(tables),
            [typeof(ChapterTemplateModel)] = GardenData.Chapters(tables),
            [typeof(GardenTemplateModel)] = GardenData.Gardens(tables),
            [typeof(HeartLvlTemplateModel)] = GardenData.Hearts(tables),
            [typeof(UnitTemplateModel)] = UnitData.Gardeners(tables),
            [typeof(GearTemplateModel)] = WearData.Gear(tables),
            [typeof(OutfitTemplateModel)] = WearData.Outfits(tables),
            [typeof(TolStoreTemplateModel)] = StoreData.Products(tables, source),
            [typeof(HouseDecorTemplateModel)] = HouseData.Decor(tables),
            [typeof(HouseTemplateModel)] =
                new JsonArray([
                    .. HouseData.Houses(tables).Select(static h => h!.DeepClone()), HouseData.Catalogue(tables),
                    .. ChallengeData.Houses(tables)
                ]),
            [typeof(HouseChallengeEventDefModel)] = ChallengeData.Seasons(tables),
            [typeof(DecorTemplateModel)] = YardData.Decor(tables),
            [typeof(MBItemTemplateModel)] = MergeData.Items(tables),
            [typeof(MBItemSeriesTemplateModel)] = MergeData.Series(tables),
            [typeof(DecorSlotTemplateModel)] = YardData.Slots(tables),
        };
        // The texts come ready as a string from TextData, so they skip Written and Join, and the
        // loop leaves their model out.
        yield return (typeof(LocalizationDataModel), Encoding.UTF8.GetBytes(TextData.Table(source)));
        foreach (Type model in LoadedData.ModelTypes.Where(static m => m != typeof(LocalizationDataModel)))
            yield return (model, Encoding.UTF8.GetBytes(Join(Written(model), made.GetValueOrDefault(model), model).ToJsonString(compact)));
    }

    /// <summary>
    /// Returns null if the model has no hand-written file. The check runs on the raw bytes before
    /// anything is joined, so that an error names the line in the file that someone has to edit.
    /// </summary>
    private JsonNode? Written(Type model)
    {
        string place = $"gamedata/{model.Name}.json", file = Path.Combine(source, place);
        if (!File.Exists(file))
            return null;
        byte[] json = File.ReadAllBytes(file);
        DataCheck.Written(model, "content/" + place, json);
        return JsonNode.Parse(json, documentOptions: lenient);
    }

    /// <summary>Appends the records made from tables to those written by hand.</summary>
    private static JsonNode Join(JsonNode? written, JsonNode? made, Type model)
    {
        // Only two lists can be joined, with the hand-written records first: 2 written and 5 made
        // give 7.
        if (written is JsonArray list && made is JsonArray more)
        {
            foreach (JsonNode? record in more)
                list.Add(record!.DeepClone());
            return list;
        }
        // With neither source, the file is still needed, because DataCheck reads one for every
        // model. It must be "[]" or "{}" to suit the model's content.
        return written ?? made ?? (IsList(model) ? new JsonArray() : new JsonObject());
    }

    /// <summary>
    /// A model derives from a closed type such as ListDataModel of some record, perhaps through
    /// further classes, so each base type is compared by its open generic definition.
    /// </summary>
    private static bool IsList(Type model)
    {
        for (Type? type = model; type != null; type = type.BaseType)
            if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(ListDataModel<>))
                return true;
        return false;
    }

    /// <summary>Writes the MD5 checksums of all data files to "checksums.json".</summary>
    private static void WriteChecksums(string folder)
    {
        var checksums = new JsonObject();
        // Reads the files back from disk, so the checksums belong to the bytes that were saved.
        foreach (Type model in LoadedData.ModelTypes)
            checksums[model.Name + ".json"] = FileUtil.GetFileCheckSum(Path.Combine(folder, model.Name + ".json"));
        File.WriteAllText(Path.Combine(folder, "checksums.json"), checksums.ToJsonString(compact));
    }
}
