using System.Text.Json;

namespace Lantern;

/// <summary>The look of one figure: a rig with the sprites that its parts show.</summary>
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
    /// Returns a copy with other parts in the given slots. <c>Pictures</c> names the folder that the part's sprite is taken from; an empty
    /// part clears the slot.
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

    /// <summary>
    /// Returns a copy that takes its sprites from another folder of pictures. Sprites that the folder lacks stay as they are.
    /// </summary>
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
