using System.Text.Json;

namespace Lantern;

/// <summary>How one figure is dressed: a rig with pictures in that figure's colours.</summary>
public sealed class RigLook : EngineObject
{
    internal readonly int[] Parts;
    internal Sprite?[] Sprites;

    private RigLook(string name, Rig rig, JsonElement file)
    {
        Name = name;
        Rig = rig;
        Parts = [.. rig.DefaultParts];
        foreach (JsonProperty part in file.GetProperty("parts").EnumerateObject())
            if (rig.SlotNumber(part.Name) is >= 0 and var slot)
                Parts[slot] = rig.PartNumber(part.Value.GetString()!);
        Sprites = new Sprite?[rig.PartCount];
        foreach ((string part, int number) in rig.Parts)
            if (part != "" && Assets.Exists(typeof(Sprite), $"{rig.Name}/{name}/{part}"))
                Sprites[number] = Assets.Load<Sprite>($"{rig.Name}/{name}/{part}");
    }

    private RigLook(RigLook original) =>
        (Name, Rig, Parts, Sprites) = (original.Name, original.Rig, [.. original.Parts], [.. original.Sprites]);

    public Rig Rig { get; }

    /// <summary>
    /// The same figure with something else in some slots: the part, and the set of pictures that it is taken from. An empty part
    /// takes off what is there.
    /// </summary>
    public RigLook With(params (string Slot, string Part, string Pictures)[] worn)
    {
        var look = new RigLook(this);
        foreach ((string slot, string part, string pictures) in worn)
        {
            int number = Rig.PartNumber(part);
            if (number >= look.Sprites.Length)
                Array.Resize(ref look.Sprites, Rig.PartCount);
            look.Parts[Rig.SlotNumber(slot)] = number;
            if (part != "")
                look.Sprites[number] = Assets.Load<Sprite>($"{Rig.Name}/{pictures}/{part}");
        }
        return look;
    }

    /// <summary>The same figure, where the given set has a picture of a part with that one.</summary>
    public RigLook Recoloured(string pictures)
    {
        var look = new RigLook(this);
        foreach ((string part, int number) in Rig.Parts)
            if (part != "" && number < look.Sprites.Length && Assets.Exists(typeof(Sprite), $"{Rig.Name}/{pictures}/{part}"))
                look.Sprites[number] = Assets.Load<Sprite>($"{Rig.Name}/{pictures}/{part}");
        return look;
    }

    /// <summary>Makes the looks of "rigs/looks.json" loadable by name.</summary>
    public static void Open(string folder)
    {
        var rigs = new Dictionary<string, Rig>();
        JsonDocument looks = JsonDocument.Parse(File.ReadAllText(Path.Combine(folder, "looks.json")));
        Assets.Register(name => looks.RootElement.TryGetProperty(name, out JsonElement look) ? new RigLook(name, RigOf(look), look) : null,
            exists: name => looks.RootElement.TryGetProperty(name, out _));

        Rig RigOf(JsonElement look)
        {
            string name = look.TryGetProperty("rig", out JsonElement r) ? r.GetString()! : "bear";
            if (!rigs.TryGetValue(name, out Rig? rig))
                rigs[name] = rig = Rig.Read(name, File.ReadAllText(Path.Combine(folder, name + ".rig.json")));
            return rig;
        }
    }
}
