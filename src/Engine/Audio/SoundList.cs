using System.Globalization;

namespace Lantern;

/// <summary>
/// Reads the list of all sounds. A line names a group and its settings, "coin clips=coin1,coin2 volume=0.6 spread=0.05 voices=4
/// pause=0.05"; without clips, the group plays the clip of its own name. "playlist Music songs=day,night" and "event Evening" define
/// playlists and events.
/// </summary>
internal sealed class SoundList
{
    private readonly Dictionary<string, SoundClip> clips = [];
    private readonly string folder;

    internal SoundList(string folder, Mixer mixer)
    {
        this.folder = folder;
        foreach (string line in File.ReadLines(Path.Combine(folder, "sounds.txt")))
        {
            string[] words = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0)
                continue;
            if (words[0] == "event")
                SoundEvents.Define(words[1]);
            else if (words[0] == "playlist")
                Playlists[words[1]] = new Playlist(words[1], ClipsOf(Setting(words, "songs") ?? ""), Number(words, "volume", 1), mixer);
            else
                Groups[words[0]] = ReadGroup(words);
        }
    }

    internal Dictionary<string, SoundGroup> Groups { get; } = [];

    internal Dictionary<string, Playlist> Playlists { get; } = [];

    private SoundGroup ReadGroup(string[] words) => new(words[0], ClipsOf(Setting(words, "clips") ?? words[0]))
    {
        Volume = Number(words, "volume", 1),
        PitchSpread = Number(words, "spread", 0),
        VoiceLimit = (int)Number(words, "voices", 4),
        ShortestPause = Number(words, "pause", 0.03f),
        TouchPriority = (int)Number(words, "rank", 0),
    };

    private SoundClip[] ClipsOf(string names)
    {
        string[] list = names.Split(',', StringSplitOptions.RemoveEmptyEntries);
        foreach (string name in list)
            clips.TryAdd(name, new SoundClip(Path.Combine(folder, name + ".wav")));
        return [.. list.Select(n => clips[n])];
    }

    private static string? Setting(string[] words, string key) =>
        words.FirstOrDefault(w => w.StartsWith(key + "=", StringComparison.Ordinal))?[(key.Length + 1)..];

    private static float Number(string[] words, string key, float otherwise) =>
        Setting(words, key) is { } text ? float.Parse(text, CultureInfo.InvariantCulture) : otherwise;
}
