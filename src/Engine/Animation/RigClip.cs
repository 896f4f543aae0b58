using System.Text.Json;

namespace Lantern;

/// <summary>
/// An animation of a rig, made of channels with keys (time, value). The channels "bone.x", ".y", ".r", ".sx" and ".sy" move, turn and scale
/// a bone; a channel named after a slot switches its sprite. Bones and slots without a channel stay as they are. A clip can also raise
/// events at given times.
/// </summary>
public sealed class RigClip
{
    internal const int ValuesPerBone = 5;

    private readonly record struct Channel(int Target, float[] Times, float[] Values);

    private readonly record struct Switch(int Slot, float[] Times, int[] Parts);

    private readonly Channel[] channels;
    private readonly Switch[] switches;
    private readonly (float Time, string Name)[] events;

    internal RigClip(Rig rig, string name, JsonElement file)
    {
        Name = name;
        Length = file.GetProperty("len").GetSingle();
        IsLooping = file.TryGetProperty("loop", out JsonElement loop) && loop.GetBoolean();
        Stride = file.TryGetProperty("stride", out JsonElement stride) ? stride.GetSingle() : 0;
        Faster = file.TryGetProperty("faster", out JsonElement faster) ? faster.GetString() : null;
        Away = file.TryGetProperty("away", out JsonElement away) ? away.GetString() : null;
        var moves = new List<Channel>();
        var changes = new List<Switch>();
        foreach (JsonProperty channel in file.GetProperty("keys").EnumerateObject())
        {
            float[] times = [.. channel.Value.EnumerateArray().Select(k => k[0].GetSingle())];
            string[] target = channel.Name.Split('.');
            if (target.Length == 1)
            {
                changes.Add(new Switch(rig.FindSlot(target[0]), times,
                    [.. channel.Value.EnumerateArray().Select(k => rig.PartNumber(k[1].GetString()!))]));
                continue;
            }
            int value = Array.IndexOf(["x", "y", "r", "sx", "sy"], target[1]);
            if (value < 0)
                throw new FormatException($"\"{channel.Name}\" should end with .x, .y, .r, .sx or .sy");
            // In the file, y points down and angles run clockwise; in the world it is the other way round.
            float sign = value is 1 or 2 ? -1 : 1;
            moves.Add(new Channel(rig.FindBone(target[0]) * ValuesPerBone + value, times,
                [.. channel.Value.EnumerateArray().Select(k => k[1].GetSingle() * sign)]));
        }
        channels = [.. moves];
        switches = [.. changes];
        events = file.TryGetProperty("events", out JsonElement list)
            ? [.. list.EnumerateArray().Select(e => (e[0].GetSingle(), e[1].GetString()!))]
            : [];
    }

    public string Name { get; }

    public float Length { get; }

    public bool IsLooping { get; }

    /// <summary>How far the figure walks in one cycle of the clip, in art units; 0 for clips that stay in place.</summary>
    public float Stride { get; }

    /// <summary>Name of the clip that replaces this one when the figure moves too fast for it.</summary>
    public string? Faster { get; }

    /// <summary>The name of the clip that shows the same movement from behind.</summary>
    public string? Away { get; }

    internal void Apply(float time, Span<float> bones, Span<int> parts)
    {
        foreach (ref readonly Channel channel in channels.AsSpan())
            bones[channel.Target] = Evaluate(channel, time);
        foreach (ref readonly Switch change in switches.AsSpan())
        {
            int key = change.Times.Length - 1;
            while (key > 0 && change.Times[key] > time)
                key--;
            parts[change.Slot] = change.Parts[key];
        }
    }

    /// <summary>
    /// Raises the events after <paramref name="from"/> and up to <paramref name="to"/>, in seconds from the clip's start. If
    /// <paramref name="to"/> is smaller, the clip has started again in between.
    /// </summary>
    internal void RaiseEvents(float from, float to, Action<string> raise)
    {
        foreach ((float time, string name) in events)
            if (from <= to ? time > from && time <= to : time > from || time <= to)
                raise(name);
    }

    private static float Evaluate(in Channel channel, float time)
    {
        float[] times = channel.Times, values = channel.Values;
        int next = 0;
        while (next < times.Length && times[next] <= time)
            next++;
        if (next == 0)
            return values[0];
        if (next == times.Length)
            return values[^1];
        float u = (time - times[next - 1]) / (times[next] - times[next - 1]);
        return values[next - 1] + (values[next] - values[next - 1]) * (u * u * (3 - 2 * u));
    }
}
