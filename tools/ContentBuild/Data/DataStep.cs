using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Merrowdale.ContentBuild.Data;

/// <summary>
/// The static data files: the garden's made from the balance tables, the others taken as written in "content/gamedata", empty
/// lists where there is nothing yet.
/// </summary>
public sealed class DataStep(string source, string target)
{
    private static readonly string[] models =
    [
        "BattlePassDef", "CropTemplate", "ChapterTemplate", "GardenTemplate", "GearTemplate", "OutfitTemplate", "PetOutfitTemplate", "HouseDecorTemplate",
        "HouseTemplate", "OurHouseDef", "ItemTemplate", "FestivalDef", "HouseChallengeEventDef", "LiveEventDef", "MergeEventDef", "PetEventDef", "RaceRewardDef",
        "LootboxTemplate", "PerkTemplate", "MBItemSeriesTemplate", "MBItemTemplate", "DecorTemplate", "DecorSlotTemplate", "HeartLvlTemplate", "YardTemplate",
        "PromoCodeDef", "SkinTemplate", "TableTemplate", "AvatarSettingsTemplate", "UnitTemplate", "CrossPromoAppDef", "TolStoreTemplate", "MetaSettings",
    ];

    /// <summary>Files that hold one record in place of a list.</summary>
    private static readonly string[] singles = ["AvatarSettingsTemplate", "TolStoreTemplate", "MetaSettings"];

    private static readonly JsonSerializerOptions readable = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public void Run()
    {
        string folder = Path.Combine(target, "gamedata");
        Directory.CreateDirectory(folder);
        var tables = new Tables(source);
        var made = new Dictionary<string, JsonNode>
        {
            ["CropTemplate"] = GardenData.Crops(tables),
            ["ChapterTemplate"] = GardenData.Chapters(tables),
            ["GardenTemplate"] = GardenData.Gardens(tables),
            ["UnitTemplate"] = UnitData.Units(tables, Written("UnitTemplate") as JsonArray),
            ["HeartLvlTemplate"] = GardenData.Hearts(tables),
        };
        foreach (string model in models)
            File.WriteAllText(Path.Combine(folder, model + "Model.json"), (made.GetValueOrDefault(model) ?? Written(model) ?? (singles.Contains(model) ? new JsonObject() : new JsonArray())).ToJsonString(readable));
        File.WriteAllText(Path.Combine(folder, "LocalizationDataModel.json"), TextData.Table(source));
    }

    private JsonNode? Written(string model)
    {
        string file = Path.Combine(source, "gamedata", model + "Model.json");
        if (!File.Exists(file))
            return null;
        try
        {
            return JsonNode.Parse(File.ReadAllText(file), documentOptions: new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        }
        catch (JsonException e)
        {
            throw new ContentException($"content/gamedata/{model}Model.json:{e.LineNumber + 1}: {e.Message}");
        }
    }
}
