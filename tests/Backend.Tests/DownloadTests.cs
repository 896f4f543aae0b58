/*
 * Checks which data files the game uses when the backend offers its own. The value of saveLocalSec
 * tells them apart: 5 is from the shipped file, 7 from the one the constructor offers. Each test
 * starts the game, reads that value and stops it again before the next start, since files are
 * compared at the start.
 */
using Lantern;
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>The backend offers newer files than the game was shipped with.</summary>
public sealed class DownloadTests : IDisposable
{
    private const string Settings = "MetaSettingsModel.json";

    private readonly GameRun game = new();
    private readonly ContentCopy content = new();

    public DownloadTests()
    {
        File.WriteAllText(content["gamedata", Settings], """{"saveLocalSec":7}""");
        game.StartBackend(content: content.Folder);
    }

    /// <summary>
    /// Worked out at each use, because the data folder depends on the game that was started.
    /// </summary>
    private static string Downloaded => Path.Combine(DataPath.persistentDataPath, "gamedata", Settings);

    public void Dispose()
    {
        // The game goes first, because its backend uses the content folder that is deleted next.
        game.Dispose();
        content.Dispose();
    }

    [Fact]
    public void A_data_file_is_downloaded_once_and_again_if_its_local_copy_is_missing_or_changed()
    {
        game.Faults.CutsEvery = 4;
        game.Start();
        Assert.Equal(7, MetaSettings.GetSettings().saveLocalSec);
        GameRun.Stop();

        DateTime fetched = File.GetLastWriteTimeUtc(Downloaded);
        game.Start();
        // An unchanged write time shows that the second start kept the file instead of fetching it
        // again.
        Assert.Equal(fetched, File.GetLastWriteTimeUtc(Downloaded));
        GameRun.Stop();

        // The text with 3 is valid JSON, so the change can't be noticed by a parsing error, only
        // by comparing the file with the offered one.
        foreach (Action damage in new Action[]
        {
            () => File.Delete(Downloaded), () => File.WriteAllText(Downloaded, """{"saveLocalSec":3}""")
        })
        {
            damage();
            game.Start();
            Assert.Equal(7, MetaSettings.GetSettings().saveLocalSec);
            GameRun.Stop();
        }

        // The backend offers the shipped file again.
        game.StartBackend();
        game.Start();
        Assert.Equal(5, MetaSettings.GetSettings().saveLocalSec);
        // A copy that is no longer offered must go, or its 7 would still replace the shipped 5.
        Assert.False(File.Exists(Downloaded));
        Assert.Empty(game.Dialogs);
    }

    [Fact]
    public void Files_replaced_while_the_backend_runs_are_downloaded_at_the_next_start_if_they_fit_the_games_version()
    {
        game.Start();
        GameRun.Stop();
        File.WriteAllText(content["gamedata", Settings], """{"saveLocalSec":9}""");
        game.Start();
        Assert.Equal(9, MetaSettings.GetSettings().saveLocalSec);
        GameRun.Stop();

        // The file with 9 is already on disk from the last start, yet it must be dropped when the
        // content is for another version.
        content.MakeFor("0.9.9");
        game.Start();
        Assert.Equal(5, MetaSettings.GetSettings().saveLocalSec);
        Assert.False(File.Exists(Downloaded));
        Assert.Empty(game.Dialogs);
    }

    [Theory]
    [InlineData("{\"saveLocalSec\":")]
    [InlineData("")]
    public void If_a_downloaded_file_is_damaged_the_shipped_one_is_used(string damaged)
    {
        File.WriteAllText(content["gamedata", Settings], damaged);
        // The added "x" keeps this file invalid JSON even when damaged is empty. "OK" then shows
        // that the shipped texts are in use.
        File.WriteAllText(content["gamedata", "LocalizationDataModel.json"], damaged + "x");
        // The second start covers damaged files left over from the first.
        for (int start = 0; start < 2; start++)
        {
            game.Start();
            Assert.Equal((5, "OK"), (MetaSettings.GetSettings().saveLocalSec, CommonUtil.LString("Word/Ok")));
            Assert.Empty(game.Dialogs);
            GameRun.Stop();
        }
    }

    [Fact]
    public void The_list_of_downloaded_files_cannot_delete_files_outside_the_data_folder()
    {
        // Lies one level above the game's folder, where "../mine.txt" leads. The backend doesn't
        // offer it, so the list presents it as an outdated download, which the game would normally
        // delete.
        string outside = content["mine.txt"];
        File.WriteAllText(outside, "mine");
        string folder = content["game"];
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, "tol_files_states_v002.json"),
            """{"../mine.txt":{"relativeUrl":"../mine.txt","status":"DonePersist","path":"FILE","checksum":"1"}}""".Replace("FILE",
                outside));
        game.Start(folder);
        Assert.True(File.Exists(outside));
    }
}
