using System.IO.Compression;
using Microsoft.Data.Sqlite;
using Tolvane;
using Tolvane.Audio;
using Tolvane.Merrowdale.Loot;

namespace Merrowdale.Tests;

/// <summary>
/// Opens a player's folder written by version 1.1.2, with accounts, settings, save and the game's own database. Never update this folder:
/// it shows when a renamed field or file breaks existing saves.
/// </summary>
public sealed class PlayedFolderTests : IDisposable
{
    private static readonly DateTimeOffset closedAt = new(2026, 12, 26, 13, 4, 0, TimeSpan.Zero);

    private readonly GameRun game = new();

    public void Dispose()
    {
        game.Dispose();
        TermTable.CurrentLanguage = TermTable.Languages[0];
    }

    [Fact]
    public void A_data_folder_of_an_older_version_opens_with_its_save_and_settings()
    {
        string played = Path.Combine(game.Folder, "played"), backend = Path.Combine(played, "backend");
        using (Stream file = typeof(PlayedFolderTests).Assembly.GetManifestResourceStream("played_folder.zip")!)
            ZipFile.ExtractToDirectory(file, played);
        game.Clock.DateShift = closedAt - DateTimeOffset.UtcNow;
        game.StartInnerBackend("played/backend");
        // Clear the static texts and with them the language, so that it is read from the settings, as in a new process.
        TermTable.Import("Key,Type,Desc,\n");
        game.Start("played");
        Assert.Equal(("01a2b0b9a020734497f61641e6cee8b7", 73, 4.4m), (game.Save.pid,
            game.Save.playerData.metaSave.resourceManager.Get(SpecType.Gems).Standard(),
            game.Save.playerData.metaSave.storeManager.pennyJar.balance));
        Assert.Equal(("German", 30, 0, 0, true, "7fd098aae1de4aa2b3bd8179360c9f11"), (TermTable.CurrentLanguage, TolConsentManager.GetPlayerAge(),
            Preferences.GetInt(MusicController.Setting, 1), Preferences.GetInt(SfxController.Setting, 1),
            NewsStrip.IsWanted, Installation.Id));
        game.Sync();
        Assert.Empty(game.Dialogs);
        GameRun.Stop();

        game.StartInnerBackend("new");
        game.StopBackend();
        Assert.Empty(ColumnsOf(Path.Combine(game.Folder, "new")).Except(ColumnsOf(backend)));
    }

    private static List<string> ColumnsOf(string backendFolder)
    {
        using var database = new SqliteConnection($"Data Source={Path.Combine(backendFolder, "backend.db")};Pooling=False");
        database.Open();
        using SqliteCommand command = database.CreateCommand();
        command.CommandText = "SELECT t.name || '.' || c.name FROM sqlite_master t, pragma_table_info(t.name) c WHERE t.type = 'table'";
        using SqliteDataReader reader = command.ExecuteReader();
        var columns = new List<string>();
        while (reader.Read())
            columns.Add(reader.GetString(0));
        return columns;
    }
}
