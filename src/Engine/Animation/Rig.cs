using System.Numerics;
using System.Text.Json;

namespace Lantern;

/// <summary>
/// A figure with a skeleton: bones that turn about their pivots, layers of sprites attached to them, and clips that move the bones and
/// switch the sprites. Coordinates are in art units, relative to the figure's root; y points up.
/// </summary>
public sealed class Rig
{
    internal readonly record struct Bone(int Parent, Vector2 Pivot);

    internal readonly record struct Layer(int Slot, int Bone);

    private readonly Dictionary<string, int> boneIndex = [], slotIndex = [], partIndex = new() { [""] = 0 };
    private readonly Dictionary<string, RigClip> clips = [];

    internal readonly Bone[] Bones;
    internal readonly Layer[] Layers;

    /// <summary>
    /// For each slot of the figure, such as "mouth", the number of the part shown there by default; 0 for none. A <see cref="RigLook"/> or
    /// a clip can replace the part.
    /// </summary>
    internal readonly int[] DefaultParts;

    private Rig(string name, JsonElement file)
    {
        Name = name;
        Vector2 root = Point(file.GetProperty("root"), 0);
        JsonElement bones = file.GetProperty("bones"), layers = file.GetProperty("layers");
        Bones = new Bone[bones.GetArrayLength()];
        for (int i = 0; i < Bones.Length; i++)
        {
            boneIndex[bones[i][0].GetString()!] = i;
            Vector2 pivot = Point(bones[i], 2);
            string parent = bones[i][1].GetString()!;
            Bones[i] = new Bone(parent == "" ? -1 : FindBone(parent), new Vector2(pivot.X - root.X, root.Y - pivot.Y));
        }
        Layers = new Layer[layers.GetArrayLength()];
        for (int i = 0; i < Layers.Length; i++)
        {
            string slot = layers[i][0].GetString()!;
            slotIndex.TryAdd(slot, slotIndex.Count);
            Layers[i] = new Layer(slotIndex[slot], FindBone(layers[i][1].GetString()!));
        }
        DefaultParts = new int[slotIndex.Count];
        foreach (JsonProperty part in file.GetProperty("defaults").EnumerateObject())
            DefaultParts[FindSlot(part.Name)] = PartNumber(part.Value.GetString()!);
        foreach (JsonProperty clip in file.GetProperty("clips").EnumerateObject())
            clips[clip.Name] = new RigClip(this, clip.Name, clip.Value);
    }

    public string Name { get; }

    public IEnumerable<string> ClipNames => clips.Keys;

    internal int PartCount => partIndex.Count;

    internal IEnumerable<KeyValuePair<string, int>> Parts => partIndex;

    public static Rig Read(string name, string json)
    {
        using JsonDocument file = JsonDocument.Parse(json);
        return new Rig(name, file.RootElement);
    }

    public RigClip? FindClip(string name) => clips.GetValueOrDefault(name);

    internal int BoneNumber(string name) => boneIndex.GetValueOrDefault(name, -1);

    internal int SlotNumber(string name) => slotIndex.GetValueOrDefault(name, -1);

    /// <summary>Returns the number of a bone that the rig's file names. If there is no such bone, the file has an error.</summary>
    internal int FindBone(string name) =>
        boneIndex.TryGetValue(name, out int number) ? number : throw new FormatException($"there is no bone \"{name}\"");

    /// <summary>Returns the number of a slot that the rig's file names. If there is no such slot, the file has an error.</summary>
    internal int FindSlot(string name) =>
        slotIndex.TryGetValue(name, out int number) ? number : throw new FormatException($"there is no slot \"{name}\"");

    internal int PartNumber(string name)
    {
        partIndex.TryAdd(name, partIndex.Count);
        return partIndex[name];
    }

    private static Vector2 Point(JsonElement list, int at) => new(list[at].GetSingle(), list[at + 1].GetSingle());
}
