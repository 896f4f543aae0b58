using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Merrowdale.LocalBackend;

/// <summary>
/// All that the backend keeps, in one file. One call at a time works with it. A damaged file is set aside and an empty one begun: the
/// clients bring their gardens back into it. Where no file can be written, memory has to do until the next start.
/// </summary>
internal sealed class Database : IDisposable
{
    private const string Schema = """
        PRAGMA journal_mode = WAL;
        PRAGMA synchronous = FULL;
        CREATE TABLE IF NOT EXISTS account (pid TEXT PRIMARY KEY, password TEXT NOT NULL, device TEXT NOT NULL, age INTEGER, ageAt TEXT, createdAt TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS deleted (pid TEXT PRIMARY KEY);
        CREATE TABLE IF NOT EXISTS identity (id TEXT PRIMARY KEY, pid TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS sparePassword (pid TEXT NOT NULL, password TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS save (pid TEXT PRIMARY KEY, tollock INTEGER NOT NULL, document TEXT NOT NULL, device TEXT NOT NULL, updatedAt TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS oldSave (id INTEGER PRIMARY KEY, pid TEXT NOT NULL, tollock INTEGER NOT NULL, document TEXT NOT NULL, updatedAt TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS aux (pid TEXT PRIMARY KEY, document TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS race (pid TEXT NOT NULL, eventId TEXT NOT NULL, startAt INTEGER NOT NULL, endAt INTEGER NOT NULL, score REAL NOT NULL, lastUid INTEGER NOT NULL, pace REAL NOT NULL, PRIMARY KEY (pid, eventId));
        CREATE TABLE IF NOT EXISTS roomPicture (pid TEXT PRIMARY KEY, challengeHouseId TEXT NOT NULL, jpg TEXT NOT NULL);
        CREATE INDEX IF NOT EXISTS oldSaveByPid ON oldSave (pid, id);
        """;

    private const string Memory = ":memory:";

    private static readonly int[] signsOfDamage = [SQLitePCL.raw.SQLITE_CORRUPT, SQLitePCL.raw.SQLITE_NOTADB];

    private readonly string file;
    private SqliteConnection connection;

    internal Database(string file)
    {
        this.file = file;
        connection = OpenSound();
    }

    /// <summary>Goes on after an error of the file itself; false when the statement was at fault.</summary>
    internal bool Recover(SqliteException error)
    {
        if (error.SqliteErrorCode is SQLitePCL.raw.SQLITE_ERROR or SQLitePCL.raw.SQLITE_CONSTRAINT or SQLitePCL.raw.SQLITE_MISMATCH || connection.DataSource == Memory)
            return false;
        SqliteConnection old = connection;
        if (signsOfDamage.Contains(error.SqliteErrorCode))
        {
            old.Dispose();
            SetAside(error.Message);
            connection = OpenSound();
            return true;
        }
        // A full disk, or one that takes nothing any more: what can be read is still good.
        Console.Error.WriteLine($"The backend goes on in memory: {error.Message}");
        connection = Open(Memory);
        try
        {
            old.BackupDatabase(connection);
        }
        catch (SqliteException)
        {
            connection.Dispose();
            connection = Open(Memory);
        }
        old.Dispose();
        return true;
    }

    internal int Run(FormattableString statement)
    {
        using SqliteCommand command = Command(statement.Format, statement.GetArguments());
        return command.ExecuteNonQuery();
    }

    /// <summary>The first row, or none. Values in the statement's braces are parameters, never part of its text.</summary>
    internal object?[]? Row(FormattableString query) => Rows(query).FirstOrDefault();

    internal List<object?[]> Rows(FormattableString query)
    {
        using SqliteCommand command = Command(query.Format, query.GetArguments());
        using SqliteDataReader reader = command.ExecuteReader();
        var rows = new List<object?[]>();
        while (reader.Read())
            rows.Add([.. Enumerable.Range(0, reader.FieldCount).Select(i => reader.IsDBNull(i) ? null : reader.GetValue(i))]);
        return rows;
    }

    /// <summary>Everything or nothing.</summary>
    internal void Together(Action work)
    {
        using SqliteTransaction transaction = connection.BeginTransaction();
        work();
        transaction.Commit();
    }

    public void Dispose() => connection.Dispose();

    private SqliteConnection OpenSound()
    {
        for (int i = 0; i < 2; i++)
        {
            try
            {
                return Open(file);
            }
            catch (SqliteException e)
            {
                SetAside(e.Message);
            }
        }
        return Open(Memory);
    }

    private static SqliteConnection Open(string source)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = source, Pooling = false }.ToString());
        try
        {
            connection.Open();
            using SqliteCommand command = connection.CreateCommand();
            command.CommandText = "PRAGMA integrity_check(1)";
            if (command.ExecuteScalar() is not "ok")
                throw new SqliteException("the check found damage", SQLitePCL.raw.SQLITE_CORRUPT);
            command.CommandText = Schema;
            command.ExecuteNonQuery();
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    private void SetAside(string why)
    {
        Console.Error.WriteLine($"The backend begins an empty database: {why}");
        string time = DateTime.UtcNow.ToString("yyyyMMdd-HHmmss-fff", CultureInfo.InvariantCulture);
        foreach (string part in (string[])[file, file + "-wal", file + "-shm"])
        {
            try
            {
                if (Path.Exists(part))
                    Directory.Move(part, $"{part}.bad-{time}");
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Console.Error.WriteLine(e.Message);
            }
        }
    }

    private SqliteCommand Command(string text, object?[] arguments)
    {
        SqliteCommand command = connection.CreateCommand();
        for (int i = 0; i < arguments.Length; i++)
        {
            text = text.Replace($"{{{i}}}", $"$p{i}");
            command.Parameters.AddWithValue($"$p{i}", arguments[i] ?? DBNull.Value);
        }
        command.CommandText = text;
        return command;
    }
}
