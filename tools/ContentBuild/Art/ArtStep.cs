using System.Collections.Concurrent;
using System.Text.Json;
using System.Xml;
using Lantern;

namespace Merrowdale.ContentBuild.Art;

/// <summary>Renders all drawings of "content/art" into packs: each in all its colourings, and the bears in all their looks.</summary>
public sealed class ArtStep(string source, string target, string cache)
{
    /// <summary>Pixels per unit of a drawing: sharp on screens up to 1600 pixels wide.</summary>
    private const float UsualScale = 1.5f;

    /// <summary>
    /// Pixels per unit for bears and pets. Fewer than usual, because the garden shows them at 0.7 of their size and their hundreds of parts
    /// take memory.
    /// </summary>
    private const float RigScale = 1.1f;

    /// <summary>
    /// Scale at which backdrops are rendered. Lower than usual, because backdrops are soft anyway and this more than halves their memory.
    /// </summary>
    private const float BackdropScale = 1f;

    /// <summary>The drawing that is also written as icon.png, for the operating system to show.</summary>
    private const string WindowIcon = "title/icon";

    /// <summary>The materials of a pet's coats. Saves know a coat by its index in this list.</summary>
    private static readonly string[] petCoats = ["lilac", "teal", "sun", "berry", "denim", "mint"];

    private readonly Palette palette = new(File.ReadAllText(Path.Combine(source, "art/palette.txt")));
    private readonly Dictionary<string, string> texts = [];

    /// <summary>The picture of each sprite, by name.</summary>
    public SortedDictionary<string, Picture> Pictures { get; } = new(StringComparer.Ordinal);

    public void Run()
    {
        Gather();
        Directory.CreateDirectory(cache);
        var rasters = new ConcurrentDictionary<string, Raster>();
        Parallel.ForEach(Pictures.DistinctBy(static p => p.Value.Key),
            p => rasters[p.Value.Key] = Guard("art/" + p.Key, () => Raster.Of(p.Value, cache)));
        // Rasters of former drawings, materials and libraries are never read again.
        foreach (string file in Directory.GetFiles(cache))
            if (!rasters.ContainsKey(Path.GetFileNameWithoutExtension(file)))
                File.Delete(file);
        PackPlan plan = Guard("art/packs.txt", () => new PackPlan(File.ReadLines(Path.Combine(source, "art/packs.txt"))));
        new PackStep(Path.Combine(target, "AB"), plan).Write(Pictures, p => rasters[p.Key]);
        if (Pictures.TryGetValue(WindowIcon, out Picture? icon))
            SavePng(icon, Path.Combine(target, "icon.png"));
    }

    /// <summary>Fills <see cref="Pictures"/>; nothing is rendered yet.</summary>
    public void Gather()
    {
        Dictionary<string, (string Slot, string[] Materials)[]> colourings = Guard("art/colours.txt", ReadColourings);
        foreach (string file in Files("*.svg"))
        {
            string name = NameOf(file);
            texts[name] = File.ReadAllText(file);
        }
        string[] rigFolders = [.. Directory.EnumerateFiles(Path.Combine(source, "rigs"), "*.rig.json")
            .Select(f => Path.GetFileName(f).Split('.')[0] + "/")];
        foreach (string name in texts.Keys)
            if (!rigFolders.Any(f => name.StartsWith(f, StringComparison.Ordinal)))
                AddAll(name, colourings, overrides => Guard("art/" + name, () => PictureOf(name, overrides)));
        foreach (string file in Files("*.scene"))
        {
            string text = File.ReadAllText(file), name = NameOf(file);
            AddAll(name, colourings, overrides => Guard("art/" + name, () => Picture.Compose(text, BackdropScale, overrides, Read)));
        }
        Guard("rigs/looks.json", AddLooks);
        AddClothes();
        Guard("gamedata/PetOutfitTemplateModel.json", AddPetClothes);
        Guard("gamedata/AvatarSettingsTemplateModel.json", AddAvatarColours);
    }

    private static void SavePng(Picture picture, string file)
    {
        using SkiaSharp.SKBitmap bitmap = picture.Draw();
        using SkiaSharp.SKData png = bitmap.Encode(SkiaSharp.SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, png.ToArray());
    }

    private Picture PictureOf(string name, IReadOnlyDictionary<string, string> overrides)
    {
        Drawing drawing = Read(name, overrides);
        return Picture.Of(drawing, drawing.Canvas.Width >= 1000 ? BackdropScale : UsualScale);
    }

    private void AddAll(string name, Dictionary<string, (string Slot, string[] Materials)[]> colourings,
        Func<IReadOnlyDictionary<string, string>, Picture> make)
    {
        Pictures[name] = make(new Dictionary<string, string>());
        foreach ((string slot, string[] materials) in colourings.GetValueOrDefault(name, []))
            foreach (string material in materials)
                Pictures[$"{name}@{material}"] = make(new Dictionary<string, string> { [slot] = material });
    }

    /// <summary>
    /// Adds all parts that the bears and pets of "rigs/looks.json" can show, each in its owner's colours, as in "bear/maple/head".
    /// </summary>
    private void AddLooks()
    {
        using JsonDocument looks = JsonDocument.Parse(File.ReadAllText(Path.Combine(source, "rigs/looks.json")));
        foreach (JsonProperty look in looks.RootElement.EnumerateObject())
        {
            string rig = look.Value.TryGetProperty("rig", out JsonElement r) ? r.GetString()! : "bear";
            var materials = look.Value.GetProperty("mat").EnumerateObject().ToDictionary(m => m.Name, m => m.Value.GetString()!);
            foreach (string part in PartsOf(rig, look.Value))
            {
                Picture plain = Pictures[$"{rig}/{look.Name}/{part}"] = Guard($"art/{rig}/{part} ({look.Name})",
                    () => Picture.Of(Read($"{rig}/{part}", materials), RigScale));
                AddCoats($"{rig}/{look.Name}", part, materials, plain);
            }
        }
    }

    /// <summary>Adds the coats that a pet can grow, for the parts that show them, as in "pet/bristle@0/body".</summary>
    private void AddCoats(string look, string part, Dictionary<string, string> materials, Picture plain)
    {
        if (!materials.ContainsKey("coat"))
            return;
        for (int i = 0; i < petCoats.Length; i++)
        {
            Picture coat = Picture.Of(
                Read($"{look.Split('/')[0]}/{part}", new Dictionary<string, string>(materials) { ["coat"] = petCoats[i] }), RigScale);
            if (coat.Key != plain.Key)
                Pictures[$"{look}@{i}/{part}"] = coat;
        }
    }

    /// <summary>Adds what a pet wears, sits in or has around it, as in "pet/ScarfPetOutfitTemplate/scarf".</summary>
    private void AddPetClothes()
    {
        using JsonDocument outfits = ReadData("PetOutfitTemplateModel");
        foreach (JsonElement outfit in outfits.RootElement.EnumerateArray())
        {
            string id = outfit.GetProperty("templateId").GetString()!, part = outfit.GetProperty("part").GetString()!;
            var materials = new Dictionary<string, string> { ["trim"] = outfit.GetProperty("colour").GetString()! };
            Pictures[$"pet/{id}/{part}"] = Guard($"art/pet/{part} ({id})",
                () => Picture.Of(Read("pet/" + part, materials), RigScale));
        }
    }

    private JsonDocument ReadData(string model) => JsonDocument.Parse(
        File.ReadAllText(Path.Combine(source, $"gamedata/{model}.json")),
        new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });

    /// <summary>Adds the items that a player's bear can wear or hold, as in "bear/HdBakerOutfitTemplate/hat_bow".</summary>
    private void AddClothes()
    {
        var tables = new Data.Tables(source);
        foreach (Row outfit in tables.Read("outfits").Concat(tables.Read("gear")))
        {
            if (outfit["part"] == "held")
            {
                Pictures[$"bear/{outfit["templateId"]}/held"] = Guard($"art/{outfit["icon"]} ({outfit["templateId"]})",
                    () => Held(outfit["icon"], outfit["grip"]));
                continue;
            }
            var materials = new[] { "cloth", "cloth2", "trim" }.ToDictionary(slot => slot, slot => outfit[slot]);
            // Clothes of several parts: the sleeves of a jumper move with the arms, and each foot has a skate.
            string[] parts = outfit["part"] switch
            {
                "" => [],
                "sweater" => ["sweater", "sleeve_near", "sleeve_far"],
                "skates" =>
                ["skate_near", "skate_far"],
                var part => [part]
            };
            foreach (string part in parts)
                Pictures[$"bear/{outfit["templateId"]}/{part}"] = Guard($"art/bear/{part} ({outfit["templateId"]})",
                    () => Picture.Of(Read("bear/" + part, materials), RigScale));
        }
    }

    /// <summary>
    /// Returns a drawing as a bear holds it. The grip is written X Y SCALE: the point of the drawing that lies in the paw, and the factor
    /// by which the drawing is scaled.
    /// </summary>
    private Picture Held(string name, string grip)
    {
        string text = texts.GetValueOrDefault(name) ?? throw new FormatException($"there is no drawing \"{name}\"");
        string[] at = grip.Split(' ');
        string inside = text[(text.IndexOf('>') + 1)..text.LastIndexOf("</svg>", StringComparison.Ordinal)];
        return Picture.Of(Drawing.Read(palette, $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 480" pivot="200 450" slots="trim=sun">
            <g transform="translate(256 362) scale({at[2]}) translate(-{at[0]} -{at[1]})">{inside}</g></svg>
            """, new Dictionary<string, string>()), RigScale);
    }

    /// <summary>
    /// Adds the parts of the player's bear in each fur and clothes colour that the mirror offers, as in "bear/FurMilk/head" and
    /// "bear/ClothTeal/hat_bow".
    /// </summary>
    private void AddAvatarColours()
    {
        using JsonDocument offer = ReadData("AvatarSettingsTemplateModel");
        using JsonDocument marks = JsonDocument.Parse("{\"parts\":{\"patch\":\"mark_patch\",\"rings\":\"mark_rings\"}}");
        string[] clothes =
        [
            "overalls", "sweater", "sleeve_near", "sleeve_far", "hat_straw", "hat_beanie", "hat_bow", "hat_scarf", "hat_crown", "glasses"
        ];
        string[] body = [.. PartsOf("bear", marks.RootElement).Where(p => p != "").Except(clothes)];
        AddAll("skinColorDefs", "fur", "fur2", body);
        AddAll("hairColorDefs", "cloth", "trim", clothes);

        void AddAll(string colours, string first, string second, string[] parts)
        {
            foreach (JsonElement colour in offer.RootElement.GetProperty(colours).EnumerateArray())
            {
                string id = colour.GetProperty("defId").GetString()!;
                var materials = new Dictionary<string, string>
                {
                    [first] = colour.GetProperty("primaryColor").GetString()!,
                    [second] = colour.GetProperty("secondaryColor").GetString()!,
                    ["cloth2"] = "linen",
                };
                foreach (string part in parts)
                    Pictures[$"bear/{id}/{part}"] = Guard($"art/bear/{part} ({id})",
                        () => Picture.Of(Read("bear/" + part, materials), RigScale));
            }
        }
    }

    private IEnumerable<string> PartsOf(string rig, JsonElement look)
    {
        string place = $"rigs/{rig}.rig.json", text = File.ReadAllText(Path.Combine(source, place));
        // The game reads all of the rig, this build only the names of its parts.
        Guard(place, () => Rig.Read(rig, text));
        using JsonDocument file = JsonDocument.Parse(text);
        var parts = new SortedSet<string>(StringComparer.Ordinal);
        foreach (JsonProperty part in file.RootElement.GetProperty("defaults").EnumerateObject()
            .Concat(look.GetProperty("parts").EnumerateObject()))
            parts.Add(part.Value.GetString()!);
        foreach (JsonProperty clip in file.RootElement.GetProperty("clips").EnumerateObject())
            foreach (JsonProperty channel in clip.Value.GetProperty("keys").EnumerateObject())
                foreach (JsonElement key in channel.Value.EnumerateArray())
                    if (key[1].ValueKind == JsonValueKind.String && key[1].GetString() is { Length: > 0 } part)
                        parts.Add(part);
        return parts;
    }

    private Drawing Read(string name, IReadOnlyDictionary<string, string> overrides) =>
        Drawing.Read(palette, texts.GetValueOrDefault(name) ?? throw new FormatException($"there is no drawing \"{name}\""), overrides);

    private Dictionary<string, (string, string[])[]> ReadColourings() =>
        File.ReadLines(Path.Combine(source, "art/colours.txt")).Where(l => l.Contains(':') && !l.StartsWith('#'))
            .Select(l => l.Split(':'))
            .Select(l => (Words: l[0].Split(' '), Materials: l[1].Split(' ', StringSplitOptions.RemoveEmptyEntries)))
            .GroupBy(l => l.Words[0]).ToDictionary(g => g.Key, g => g.Select(l => (l.Words[1], l.Materials)).ToArray());

    private IEnumerable<string> Files(string pattern) =>
        Directory.EnumerateFiles(Path.Combine(source, "art"), pattern, SearchOption.AllDirectories).Order(StringComparer.Ordinal);

    private string NameOf(string file) =>
        Path.ChangeExtension(Path.GetRelativePath(Path.Combine(source, "art"), file), null).Replace('\\', '/');

    private static void Guard(string file, Action read) => Guard(file, () =>
    {
        read();
        return true;
    });

    /// <summary>Adds the file's name to errors in it, unless they have one. A missing system library is reported as it is.</summary>
    private static T Guard<T>(string file, Func<T> read)
    {
        try { return read(); }
        catch (Exception e) when (e is not (ContentException or TableException) && e.GetBaseException() is not DllNotFoundException)
        {
            throw new ContentException($"content/{file}: " + e switch
            {
                IndexOutOfRangeException or KeyNotFoundException => "something is missing",
                FormatException or XmlException or JsonException or ArgumentException or InvalidOperationException => e.Message,
                // It may also be an error in this tool, which only the stack trace explains.
                _ => e.ToString(),
            });
        }
    }
}
