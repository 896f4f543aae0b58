/*
 * Checks file handling on a real disk: the choice and locking of the data folder, saves with
 * backups, checksums, path limits and preferences. The data folder is shared static state, so the
 * constructor points it at a new temporary folder for each test and Dispose deletes that folder.
 * SafeFile.Read takes a parser, and an exception from the parser is what marks a version as
 * damaged. Tests set file times back by hand, because the age of the newest backup decides whether
 * a write adds another.
 */
using System.Text;
using Tolvane;

namespace Merrowdale.Tests.Kernel;

public class FileTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("merrowdale").FullName;

    public FileTests() => DataPath.Use(folder);

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// Content counts as good when it ends with a full stop. A text cut short lacks it, so the
    /// parser throws and SafeFile.Read turns to the backups.
    /// </summary>
    private static string? Read(string path, out bool isDamaged) =>
        SafeFile.Read(path, static b => Encoding.UTF8.GetString(b) is var text && text.EndsWith('.')
            ? text
            : throw new FormatException("cut short"), out isDamaged);

    [Fact]
    public void Only_one_game_runs_in_a_folder()
    {
        using (FileStream? first = DataPath.Lock(folder))
        {
            Assert.NotNull(first);
            Assert.False(DataPath.TryLock());
        }
        // Disposing the first stream freed the folder. This lock is held until Unlock, so a second
        // one gives null even within the same process. Unlock must come before Dispose, since
        // Windows does not delete a file that is open.
        Assert.True(DataPath.TryLock());
        Assert.Null(DataPath.Lock(folder));
        DataPath.Unlock();
    }

    /// <summary>A sync program may still be bringing the saves, or the folder belongs to another program.</summary>
    [Theory]
    [InlineData("", "saves/")]
    [InlineData("", "saves/.hidden", "backend/")]
    [InlineData("", "saves/01a2b0b9a020734497f61641e6cee8b7 (conflicted copy).json", "notes.txt")]
    [InlineData("Merrowdale", "saves/", "Merrowdale/running.lock")]
    [InlineData("Merrowdale", "saves/01a2b0b9a020734497f61641e6cee8b7.json", "Merrowdale/running.lock")]
    [InlineData("", "saves/01a2b0b9a020734497f61641e6cee8b7.json", "running.lock", "Merrowdale/running.lock")]
    [InlineData("Merrowdale", "saves/9f86d081884c7d659a2feaa0c55ad015a3bf4f1b2b0b822cd15d6c15b0f00a08.json")]
    [InlineData("Merrowdale", "saves/5d41402abc4b2a76b9719d911017c592.sav", "saves/5d41402abc4b2a76b9719d911017c592-small.json")]
    [InlineData("Merrowdale", "saves")]
    public void The_game_stays_in_its_data_folder_and_leaves_other_programs_theirs(string used, params string[] present)
    {
        // An empty "used" means the chosen folder itself, as Path.Combine leaves the path
        // unchanged for it; otherwise the game uses a subfolder. An empty or hidden-only saves
        // folder does not make the folder foreign, but saves with other names do. A running.lock
        // in the chosen folder wins over one in the subfolder.
        string chosen = Path.Combine(folder, "chosen");
        foreach (string path in present.Select(name => Path.Combine(chosen, name)))
        {
            // For a name without a final slash this makes only the parent folder, so that the file
            // can be written next. The last case needs "saves" to be a file, not a folder.
            FileUtil.CreateDirectory(path);
            if (!path.EndsWith('/'))
                File.WriteAllText(path, "");
        }
        DataPath.UseChosen(chosen);
        Assert.Equal(Path.Combine(chosen, used), DataPath.persistentDataPath);
    }

    [Fact]
    public void The_newest_good_version_is_read_and_a_damaged_one_is_set_aside()
    {
        string save = Path.Combine(folder, "deep", "save.json");
        // A file that was never written gives null but is not damaged. Its folder "deep" does not
        // exist yet either; the first write creates it.
        Assert.Null(Read(save, out bool isDamaged));
        Assert.False(isDamaged);

        SafeFile.Write(save, "first.", numBackups: 2);
        // The file is made to look older so that its backup is past the ten-minute limit when the
        // next write comes. After "fourth." the backups are "third." in .1 and "second." in .2,
        // and "first." has dropped out because only two are kept.
        File.SetLastWriteTimeUtc(save, DateTime.UtcNow.AddMinutes(-25));
        SafeFile.Write(save, "second.", numBackups: 2);
        File.SetLastWriteTimeUtc(save, DateTime.UtcNow.AddMinutes(-12));
        SafeFile.Write(save, "third.", numBackups: 2);
        SafeFile.Write(save, "fourth.", numBackups: 2);
        // The newest backup is less than ten minutes old, so this write adds none.
        SafeFile.Write(save, "fourth.", numBackups: 2);
        Assert.Equal(("fourth.", false), (Read(save, out isDamaged), isDamaged));

        // After a full disk or a power cut the file may exist with only part of its content.
        File.WriteAllText(save, "fif");
        Assert.Equal(("third.", true), (Read(save, out isDamaged), isDamaged));
        // The damaged content is kept under a .bad- name, so a player's broken save can still be
        // examined or rescued.
        Assert.Equal("fif", File.ReadAllText(Assert.Single(Directory.GetFiles(Path.GetDirectoryName(save)!, "*.bad-*"))));

        // Others of the same time, such as from a disk that stores only seconds, are kept, too, but the same one only once.
        DateTime time = DateTime.UtcNow;
        // Four damaged files with the same time and only two different contents must leave two
        // more files beside "fif".
        foreach (string damaged in new[] { "six", "seven", "six", "seven" })
        {
            File.WriteAllText(save, damaged);
            File.SetLastWriteTimeUtc(save, time);
            Read(save, out _);
        }
        Assert.Equal(["fif", "seven", "six"], Directory.GetFiles(Path.GetDirectoryName(save)!, "*.bad-*").Select(File.ReadAllText).Order());

        // With .1 emptied, the parser rejects it as well and the search goes on to .2.
        File.WriteAllText(save + ".1", "");
        Assert.Equal(("second.", true), (Read(save, out isDamaged), isDamaged));
        // Reading again returns the same backup, until the file is written again.
        Assert.Equal(("second.", true), (Read(save, out isDamaged), isDamaged));
        SafeFile.Write(save, "sixth.", numBackups: 2);
        Assert.Equal(("sixth.", false), (Read(save, out isDamaged), isDamaged));
    }

    [Fact]
    public async Task A_save_locked_by_another_program_is_not_treated_as_damaged()
    {
        string save = Path.Combine(folder, "save.json");
        SafeFile.Write(save, "first.", numBackups: 2);
        File.SetLastWriteTimeUtc(save, DateTime.UtcNow.AddMinutes(-25));
        SafeFile.Write(save, "second.", numBackups: 2);
        // The file cannot be opened at all here, which says nothing about its content. Falling
        // back to "first." would let an old version replace a good save, so the read must throw
        // instead.
        using (new FileStream(save, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.Throws<ClosedFileException>(() => Read(save, out _));
        var holder = new FileStream(save, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        // The lock goes away after 300 ms, within the time that Read keeps trying, so the current
        // version is returned without a damage flag.
        Task release = Task.Delay(300).ContinueWith(_ => holder.Dispose(), TaskScheduler.Default);
        Assert.Equal(("second.", false), (Read(save, out bool isDamaged), isDamaged));
        await release;
    }

    /// <summary>The disk has room for the save, but not for a backup as well.</summary>
    [Fact]
    public void No_room_for_another_backup_costs_neither_the_save_nor_the_older_ones()
    {
        string save = Path.Combine(folder, "save.json");
        SafeFile.Write(save, "first.", numBackups: 2);
        File.SetLastWriteTimeUtc(save, DateTime.UtcNow.AddMinutes(-25));
        SafeFile.Write(save, "second.", numBackups: 2);
        File.SetLastWriteTimeUtc(save, DateTime.UtcNow.AddMinutes(-12));

        // A folder now takes the name that the copy for a backup needs, so each backup fails.
        // "first." is 25 minutes old, so one is due at each write. Three tries would push "first."
        // out of the two places if older backups were moved before the copy succeeded.
        Directory.CreateDirectory(save + ".copy");
        for (int i = 0; i < 3; i++)
            SafeFile.Write(save, "third.", numBackups: 2);
        Assert.Equal(("third.", "first."), (Read(save, out _), File.ReadAllText(save + ".1")));
    }

    [Fact]
    public void A_missing_file_matches_no_checksum()
    {
        string file = Path.Combine(folder, "a.txt");
        File.WriteAllText(file, "hello");
        // The expected sum may be in capitals; the computed one is returned in lower case.
        Assert.True(FileUtil.IsMatchCheckSum(file, "5D41402ABC4B2A76B9719D911017C592", out string sum));
        Assert.Equal("5d41402abc4b2a76b9719d911017c592", sum);
        // The sum of a missing file is reported as "", yet it must not match an expected "".
        Assert.False(FileUtil.IsMatchCheckSum(file + "x", "", out sum));
        Assert.Equal("", sum);
    }

    [Theory]
    [InlineData("gamedata/a.json", true)]
    [InlineData("a/../b", true)]
    [InlineData("../save.json", false)]
    [InlineData("/etc/passwd", false)]
    [InlineData("a/../../b", false)]
    public void Untrusted_file_names_cannot_leave_their_folder(string name, bool isFine)
    {
        // What counts is where the path ends up, not whether it contains "..": "a/../b" stays
        // inside, "a/../../b" climbs one level too far. An absolute name would replace the folder
        // altogether in a plain Path.Combine.
        if (isFine)
            Assert.StartsWith(folder, FileUtil.PathInside(folder, name));
        else
            Assert.Throws<IOException>(() => FileUtil.PathInside(folder, name));
    }

    [Fact]
    public void Each_data_folder_has_its_own_preferences()
    {
        Preferences.SetInt("age", 12);
        Preferences.SetFloat("volume", 0.3f);
        string other = Path.Combine(folder, "other");
        DataPath.Use(other);
        // The new folder has no value for "age", so the given default comes back. Returning to the
        // first folder must bring its values back, too.
        Assert.Equal(-1, Preferences.GetInt("age", -1));
        DataPath.Use(folder);
        Assert.Equal((12, 0.3f), (Preferences.GetInt("age"), Preferences.GetFloat("volume")));
        Preferences.DeleteKey("age");
        Assert.False(Preferences.HasKey("age"));
    }
}
