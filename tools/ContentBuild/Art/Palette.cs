namespace Merrowdale.ContentBuild.Art;

/// <summary>A material of drawings: its four colours, and whether its rim light is strong, as on glass and metal.</summary>
public sealed record Material(string Base, string Light, string Shade, string Line, bool IsGlossy)
{
    public string Tone(string name) => name switch
    {
        "" or "base" => Base,
        "light" => Light,
        "shade" => Shade,
        "line" => Line,
        _ => throw new FormatException($"a material has no \"{name}\""),
    };
}

/// <summary>Reads the materials of "palette.txt". A line is: name, base, light, shade, line, and "gloss" if it is glossy.</summary>
public sealed class Palette
{
    private readonly Dictionary<string, Material> materials = [];

    public Palette(string text)
    {
        foreach (string line in text.Split('\n'))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length >= 5 && !line.StartsWith("//", StringComparison.Ordinal))
                materials[words[0]] = new Material("#" + words[1], "#" + words[2], "#" + words[3], "#" + words[4], words[^1] == "gloss");
        }
    }

    public Material Find(string name) => materials.GetValueOrDefault(name) ?? throw new FormatException($"there is no material \"{name}\"");
}
