using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;
using Tolvane.Tables;
using Tolvane.TolStore;

namespace Merrowdale.Checks;

/// <summary>
/// Checks all names in the tables, including tables that only the rules read. The form of a name tells what it refers to:
/// "CarrotCropTemplate" is a record, "items/key_small" a sprite or template, "Quest/Story" a text. The columns listed below contain shorter
/// names.
/// </summary>
internal static partial class TableCheck
{
    private const string AnyGarden = "*";

    /// <summary>Columns with notes for the people who edit the table.</summary>
    private static readonly string[] remarks = ["measure", "meaning"];

    private static readonly Dictionary<string, Func<string, bool>> columns = new()
    {
        ["specType"] = IsOne<SpecType>,
        ["altKind"] = IsOne<SpecType>,
        ["also"] = IsOne<SpecType>,
        ["loot"] = IsOne<SpecType>,
        ["currency"] = IsOne<SpecType>,
        ["shipBonus"] = IsOne<SpecType>,
        ["look"] = static look => Assets.Exists(typeof(RigLook), look),
        ["stat"] = IsOne<PlayerStat>,
        ["task"] = IsOne<BPTaskType>,
        ["race"] = IsOne<LiveEventType>,
        ["emotions"] = IsOne<DialogEmotions>,
        ["class"] = static name => typeof(UnitTemplate).Assembly.GetType($"{typeof(UnitTemplate).Namespace}.{name}") != null,
        ["outfitSet"] = static set => new[] { "Hd", "Bd", "Hn" }.All(slot => OutfitTemplate.GetById(slot + set + "OutfitTemplate") != null),
        ["dropType"] = static word => word is "Race" or "Furniture" || IsOne<GearRarity>(word) || IsOne<HouseDecorTags>(word),
        ["garden"] = static word => word is "Tower" or "Greenhouse",
        ["kind"] = static name => typeof(Quest).Assembly.GetType($"{typeof(Quest).Namespace}.{name}")?.IsSubclassOf(typeof(Quest)) == true,
        ["shelf"] = static name => typeof(TolStoreData).GetField(name) != null,
        ["balloon"] = IsOne<PetBalloonView.Sizes>,
        ["wall"] = static colour => Assets.Exists(typeof(Sprite), "scenes/floor_back@" + colour),
        ["valance"] = static colour => Assets.Exists(typeof(Sprite), "floor/valance@" + colour),
        ["speakers"] = static word => word is "Host" or "Visitor",
        ["product"] = static key => TolStoreTemplate.GetTemplate()?.GetIAPProductByKey(key) != null,
    };

    /// <summary>Matches each string in a line of JSON. Group 2, the colon, matches only after a member name.</summary>
    [GeneratedRegex("\"([^\"]*)\"( *:)?")]
    private static partial Regex JsonText();

    [GeneratedRegex("""[^\s|;:*',]+""")]
    private static partial Regex Word();

    [GeneratedRegex(@"^[A-Z]\w*Template$")]
    private static partial Regex Record();

    [GeneratedRegex(@"^[A-Z]\w*(/\w+)+$")]
    private static partial Regex Text();

    [GeneratedRegex(@"^[a-z]\w*(/\w+)+(@\w+)?$")]
    private static partial Regex Picture();

    /// <summary>Matches the names of columns that contain sprites only, no templates.</summary>
    [GeneratedRegex("(?i)(sprite|icon)$")]
    private static partial Regex Drawn();

    /// <summary>Runs the check. Returns no errors if the source code isn't available.</summary>
    internal static List<TemplateException> Run()
    {
        var faults = new List<TemplateException>();
        if (TextCheck.FindSources() is not { } root)
            return faults;
        ILookup<string, object> records = LoadedData.All.Select(static m => m.GetData()).OfType<IEnumerable<object>>()
            .SelectMany(static all => all).ToLookup(static r => r.GetType().GetField("templateId")?.GetValue(r) as string ?? "");
        foreach (string file in Directory.EnumerateFiles(Path.Combine(root, "content", "balance"), "*.csv").Order(StringComparer.Ordinal))
            faults.AddRange(LookAtTable(file, Path.GetRelativePath(root, file), records));
        faults.AddRange(RowsThatRulesRefuse(LogicModule.Current!.Assembly));
        foreach (string file in Directory.EnumerateFiles(Path.Combine(root, "content", "gamedata"), "*.json").Order(StringComparer.Ordinal))
            foreach ((int index, string line) in File.ReadAllLines(file).Index())
                if (!line.TrimStart().StartsWith("//", StringComparison.Ordinal))
                    foreach (string fault in JsonTexts(line).SelectMany(text => Look(text.Name, text.Value, records)))
                        faults.Add(new TemplateException(Path.GetRelativePath(root, file), index + 1, fault));
        return [.. faults.DistinctBy(static fault => fault.Message)];
    }

    private static List<TemplateException> LookAtTable(string file, string name, ILookup<string, object> records)
    {
        try
        {
            List<Row> rows = Csv.ReadTable(name, File.ReadAllText(file));
            return
            [
                .. rows.GroupBy(KeyOf).Where(static same => same.Key != null).SelectMany(static same => same.Skip(1)
                    .Select(row => Report(row.Fault($"{same.Key} is there twice")))),
                .. from row in rows
                   from fault in row.Cells.Where(static cell => !remarks.Contains(cell.Key))
                   .SelectMany(cell => Look(cell.Key, cell.Value, records))
                       .Concat(LookAtRow(Path.GetFileNameWithoutExtension(file), row))
                   select Report(row.Fault(fault)),
            ];
        }
        catch (TableException e)
        {
            return [Report(e)];
        }
    }

    /// <summary>
    /// The key by which the rules find a row, which must be unique; null if there is none. Template IDs are left out, because the content
    /// build checks that they are unique.
    /// </summary>
    private static string? KeyOf(Row row) =>
        row.Cells.GetValueOrDefault("id") ?? (row.Cells.TryGetValue("order", out string? order) ? $"{row["gardenTemplateId"]} {order}" : null);

    private static TemplateException Report(TableException e) => new(e.File, e.Line, e.What);

    /// <summary>
    /// Loads every table that the rules read, and returns the errors. The game loads a table on first use, so an error could remain hidden
    /// for a long time.
    /// </summary>
    private static IEnumerable<TemplateException> RowsThatRulesRefuse(Assembly rules)
    {
        foreach (Type type in rules.GetTypes())
            if (type.TypeInitializer is { } beginning && TableReadIn(beginning) is { } table && FaultOf(type) is { } fault)
                yield return fault is TableException row
                    ? Report(row)
                    : new TemplateException($"content/balance/{table}.csv", 0, fault.Message);
    }

    /// <summary>Returns the name of the table that a method reads: the last string before the call of Table.Read.</summary>
    private static object? TableReadIn(MethodBase method)
    {
        object? before = null;
        foreach (CodeStep step in CodeReader.StepsOf(method))
        {
            if (step.Named is MethodInfo { Name: "Read", DeclaringType.Name: "Table" })
                return before;
            before = step.Named;
        }
        return null;
    }

    /// <summary>Returns the error in a class's static constructor; null if it only fails because another class does.</summary>
    private static Exception? FaultOf(Type type)
    {
        try
        {
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
            return null;
        }
        catch (TypeInitializationException e)
        {
            return e.GetBaseException() is TableException row ? row
                : e.InnerException is TypeInitializationException ? null
                : e.InnerException;
        }
    }

    private static IEnumerable<(string Name, string Value)> JsonTexts(string line)
    {
        string name = "";
        foreach (Match text in JsonText().Matches(line))
            if (text.Groups[2].Success)
                name = text.Groups[1].Value;
            else
                yield return (name, text.Groups[1].Value);
    }

    private static IEnumerable<string> Look(string column, string cell, ILookup<string, object> records)
    {
        if (column == "templateId")
            foreach (string missing in records[cell].SelectMany(DerivedAssetCheck.Missing))
                yield return $"there is no {missing}";
        columns.TryGetValue(column, out Func<string, bool>? isKnown);
        foreach (string word in Word().Matches(cell).Select(static m => m.Value).Where(static word => char.IsLetter(word[0])))
            if (isKnown?.Invoke(word) != true && !Exists(column, word, records, otherwise: isKnown == null))
                yield return $"there is no {word}";
    }

    private static bool Exists(string column, string word, ILookup<string, object> records, bool otherwise) =>
        Record().IsMatch(word) ? records.Contains(word)
        : Text().IsMatch(word) ? TermTable.Find(word) != null
        : Picture().IsMatch(word) ? Assets.Exists(typeof(Sprite), word) || !Drawn().IsMatch(column) && Templates.Exists(word)
        : otherwise;

    /// <summary>Checks what depends on several cells of a row.</summary>
    private static IEnumerable<string> LookAtRow(string table, Row row) => table switch
    {
        "quests" => LookAtQuest(row),
        "stories" => row["choices"].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static choice => "Choose" + choice)
            .Append("Title")
            .Select(text => $"Story/{row["story"]}/{text}").Where(static text => TermTable.Find(text) == null)
            .Select(static text => $"there is no {text}"),
        "offers" when row["product"] + row["altKind"] + row["teaCount"] + row["limit"] + row["pauseSec"] == "" && row.Int("gems") <= 0 =>
            ["it costs nothing, as often as one likes"],
        "products" or "decor" when row.Number("price") <= 0 => ["it has no price"],
        "season" when "SeasonTask/" + row["task"] is var text && TermTable.Find(text) == null => [$"there is no {text}"],
        // Skip the first variant, which is the sprite itself.
        "yard" => row["variants"].Split(' ').Skip(1).Select(colour => $"{row["sprite"]}@{colour}")
            .Where(static look => !Assets.Exists(typeof(Sprite), look)).Concat(MissingPlaces(row["templateId"]))
            .Select(static missing => $"there is no {missing}"),
        _ => [],
    };

    /// <summary>Finds yards that lack the point for a decoration. Such a yard could never be completed.</summary>
    private static IEnumerable<string> MissingPlaces(string slotId) =>
        from yard in LoadedData.Get<YardTemplateModel>().All
        where yard.IsHasDecorSlot(slotId)
        let place = DecorSlotTemplate.GetById(slotId)!.placementId
        where yard.yardPrefab?.GetPrefab<YardView>()?.GetPlacementPoint(place) == null
        select $"{place} in {yard.yardPrefab?.path}";

    /// <summary>Finds quests that can't be completed in their garden. They would block all later quests.</summary>
    private static IEnumerable<string> LookAtQuest(Row row)
    {
        // The localisation key of a quest's text is derived from its kind: QuestCropLvl has the key Quest/CropLvl.
        if ("Quest/" + row["kind"][nameof(Quest).Length..] is var text && TermTable.Find(text) == null)
            yield return $"there is no {text}";
        if (row["gardenTemplateId"] is "" or AnyGarden || GardenTemplate.GetGardenTemplateById(row["gardenTemplateId"]) is not { } garden)
            yield break;
        if (row["cropTemplateId"] != "" && !Array.Exists(garden.cropFloorDefs, def => def.defId == row["cropTemplateId"]))
            yield return $"{garden.templateId} grows no {row["cropTemplateId"]}";
        if (row["kind"] == nameof(QuestCropLvl) && row.Int("target") > (int)garden.gardenMaxLvlType)
            yield return $"floors of {garden.templateId} end at level {(int)garden.gardenMaxLvlType}";
    }

    private static bool IsOne<T>(string name) where T : struct, Enum => Enum.TryParse<T>(name, out _);
}
