namespace Merrowdale.ContentBuild.Sound;

/// <summary>Renders all scores of "content/sound" and copies the list that says when they are played.</summary>
public sealed class SoundStep(string source, string target)
{
    private readonly string from = Path.Combine(source, "sound"), to = Path.Combine(target, "sound");

    public void Run()
    {
        string[] effects = Directory.GetFiles(Path.Combine(from, "effects"), "*.txt"),
            songs = Directory.GetFiles(Path.Combine(from, "songs"), "*.txt");
        CheckList([.. effects.Concat(songs).Select(f => Path.GetFileNameWithoutExtension(f)!)]);
        if (Directory.Exists(to))
            Directory.Delete(to, recursive: true);
        Directory.CreateDirectory(to);
        Parallel.ForEach(songs, file => Record(file, SongReader.Read));
        Parallel.ForEach(effects, file => Record(file, Score.ReadEffect));
        File.Copy(Path.Combine(from, "sounds.txt"), Path.Combine(to, "sounds.txt"));
    }

    private void Record(string file, Func<IEnumerable<string>, Score> read)
    {
        string place = "content/sound/" + Path.GetRelativePath(from, file);
        // The line that is being read; 0 once all are, since later errors are about the whole score.
        int line = 0;
        try { Recording.Of(read(Lines())).Save(Path.Combine(to, Path.GetFileNameWithoutExtension(file) + ".wav")); }
        catch (Exception e) when (e is FormatException || e is IndexOutOfRangeException && line > 0)
        {
            throw new ContentException($"{place}{(line > 0 ? $":{line}" : "")}: {(e is FormatException ? e.Message : "a word is missing")}");
        }

        IEnumerable<string> Lines()
        {
            foreach (string text in File.ReadLines(file))
            {
                line++;
                yield return text;
            }
            line = 0;
        }
    }

    /// <summary>Checks that each recording in the list has a score.</summary>
    private void CheckList(HashSet<string> scores)
    {
        foreach (string[] words in Score.Words(File.ReadLines(Path.Combine(from, "sounds.txt"))))
        {
            if (words[0] == "event")
                continue;
            string? named = words.FirstOrDefault(w => w.StartsWith("clips=", StringComparison.Ordinal)
                || w.StartsWith("songs=", StringComparison.Ordinal))?[6..];
            foreach (string clip in (named ?? words[0]).Split(','))
                if (!scores.Contains(clip))
                    throw new ContentException($"content/sound/sounds.txt: \"{words[0]}\" needs \"{clip}\", which has no score");
        }
    }
}
