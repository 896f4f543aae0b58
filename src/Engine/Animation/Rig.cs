using System.Numerics;
using System.Text.Json;

namespace Lantern;

/// <summary>
/// A jointed figure: bones that turn about their pivots, layers of pictures that hang on them, and clips that move the bones
/// and switch the pictures. Coordinates are art units around the figure's root, y up.
/// </summary>
public sealed class Rig
{
    internal readonly record struct Bone(int Parent, Vector2 Pivot);

    internal readonly record struct Layer(int Slot, int Bone);

    private readonly Dictionary<string, int> boneIndex = [], slotIndex = [], partIndex = new() { [""] = 0 };
    private readonly Dictionary<string, RigClip> clips = [];

    internal readonly Bone[] Bones;
    internal readonly Layer[] Layers;

    /// <summary>The part that each slot shows by itself; 0 is none.</summary>
    internal readonly int[] DefaultParts;

    private Rig(string name, JsonElement file)
    {
        Name = name;
        Vector2 root = Point(file.GetProperty("root"), 0);
        Bones = [.. file.GetProperty("bones").EnumerateArray().Select((bone, i) =>
        {
            boneIndex[bone[0].GetString()!] = i;
            Vector2 pivot = Point(bone, 2);
            return new Bone(boneIndex.GetValueOrDefault(bone[1].GetString()!, -1), new Vector2(pivot.X - root.X, root.Y - pivot.Y));
        })];
        Layers = [.. file.GetProperty("layers").EnumerateArray().Select(layer =>
        {
            slotIndex.TryAdd(layer[0].GetString()!, slotIndex.Count);
            return new Layer(slotIndex[layer[0].GetString()!], boneIndex[layer[1].GetString()!]);
        })];
        DefaultParts = new int[slotIndex.Count];
        foreach (JsonProperty part in file.GetProperty("defaults").EnumerateObject())
            DefaultParts[slotIndex[part.Name]] = PartNumber(part.Value.GetString()!);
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

    internal int PartNumber(string name)
    {
        partIndex.TryAdd(name, partIndex.Count);
        return partIndex[name];
    }

    private static Vector2 Point(JsonElement list, int at) => new(list[at].GetSingle(), list[at + 1].GetSingle());
}
