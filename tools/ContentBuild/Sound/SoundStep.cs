/*
 * Builds the sound folder of the target from text scores. Run checks the list of sounds against
 * the names of the scores, empties the target, renders songs and then effects in parallel, and
 * copies the list. Errors are turned into a ContentException that names the file and, where known,
 * the line.
 */
namespace Merrowdale.ContentBuild.Sound;

/// <summary>Renders all scores of "content/sound" and copies the list that says when they are played.</summary>
public sealed class SoundStep(string source, string target)
{
    private readonly string from = Path.Combine(source, "sound"), to = Path.Combine(target, "sound");

    public void Run()
    {
        string[] effects = Directory.GetFiles(Path.Combine(from, "effects"), "*.txt"),
            songs = Directory.GetFiles(Path.Combine(from, "songs"), "*.txt");
        // Checked before anything is deleted, so a mistake in the list leaves the earlier output
        // in place.
        CheckList([.. effects.Concat(songs).Select(f => Path.GetFileNameWithoutExtension(f)!)]);
        // Removes recordings whose scores no longer exist.
        if (Directory.Exists(to))
            Directory.Delete(to, recursive: true);
        Directory.CreateDirectory(to);
        Parallel.ForEach(songs, file => Record(file, SongReader.Read));
        Parallel.ForEach(effects, file => Record(file, Score.ReadEffect));
        File.Copy(Path.Combine(from, "sounds.txt"), Path.Combine(to, "sounds.txt"));
    }

    /// <summary>
    /// Runs on several threads at once, but line belongs to one call. It is right only because the
    /// readers pull lines lazily: when one throws, the line it was working on is the last one
    /// counted. Parallel.ForEach wraps what is thrown here in an AggregateException.
    /// </summary>
    private void Record(string file, Func<IEnumerable<string>, Score> read)
    {
        string place = "content/sound/" + Path.GetRelativePath(from, file);
        // The line that is being read; 0 once all are, since later errors are about the whole score.
        int line = 0;
        try { Recording.Of(read(Lines())).Save(Path.Combine(to, Path.GetFileNameWithoutExtension(file) + ".wav")); }
        catch (Exception e)
        {
            throw new ContentException($"{place}{(line > 0 ? $":{line}" : "")}: " + e switch
            {
                FormatException => e.Message,
                IndexOutOfRangeException when line > 0 => "a word is missing",
                // It may also be an error in this tool, which only the stack trace explains.
                _ => e.ToString(),
            });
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

    /// <summary>Checks the settings in the list, and that each recording in it has a score.</summary>
    private void CheckList(HashSet<string> scores)
    {
        foreach ((int index, string line) in File.ReadLines(Path.Combine(from, "sounds.txt")).Index())
        {
            try
            {
                foreach (string[] words in Score.Words([line]))
                    CheckSound(words, scores);
            }
            catch (FormatException e)
            {
                throw new ContentException($"content/sound/sounds.txt:{index + 1}: {e.Message}");
            }
        }
    }

    private static void CheckSound(string[] words, HashSet<string> scores)
    {
        if (words is ["event" or "playlist"])
            throw new FormatException($"the {words[0]} has no name");
        string clips = words[0];
        // An event or playlist has its name as second word, so its settings start one word later.
        foreach (string setting in words.Skip(words[0] is "event" or "playlist" ? 2 : 1))
        {
            // A setting with no "=" or with two of them matches neither pattern and is rejected.
            string[] pair = setting.Split('=');
            if (pair is ["clips" or "songs", var named])
                clips = named;
            else if (pair is ["volume" or "spread" or "voices" or "pause" or "rank", var number])
                Note.Number(number);
            else
                throw new FormatException($"there is no setting \"{setting}\"");
        }
        // Without a clips setting, a sound needs a score of its own name; "step clips=a,b" needs a
        // and b instead. Events are exempt from this check.
        if (words[0] != "event" && Array.Find(clips.Split(','), clip => !scores.Contains(clip)) is { } missing)
            throw new FormatException($"\"{words[0]}\" needs \"{missing}\", which has no score");
    }
}
