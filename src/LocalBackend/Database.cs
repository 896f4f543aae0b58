using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Merrowdale.LocalBackend;

/// <summary>
/// All that the backend keeps, in one file. One call at a time works with it. A damaged file is set aside and an empty one begun: the
/// clients bring their gardens back into it. One that only can't be used just now stays as it is; a copy in memory has to do until
/// the file takes it again.
/// </summary>
internal sealed class Database : IDisposable
{
    private const string Schema = """
        PRAGMA synchronous = FULL;
        CREATE TABLE IF NOT EXISTS account (pid TEXT PRIMARY KEY, password TEXT NOT NULL, device TEXT NOT NULL,
            age INTEGER, ageAt TEXT, createdAt TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS deleted (pid TEXT PRIMARY KEY);
        CREATE TABLE IF NOT EXISTS identity (id TEXT PRIMARY KEY, pid TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS sparePassword (pid TEXT NOT NULL, password TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS save (pid TEXT PRIMARY KEY, tollock INTEGER NOT NULL, document TEXT NOT NULL,
            device TEXT NOT NULL, updatedAt TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS oldSave (id INTEGER PRIMARY KEY, pid TEXT NOT NULL, tollock INTEGER NOT NULL,
            document TEXT NOT NULL, updatedAt TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS aux (pid TEXT PRIMARY KEY, document TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS race (pid TEXT NOT NULL, eventId TEXT NOT NULL, startAt INTEGER NOT NULL, endAt INTEGER NOT NULL,
            score REAL NOT NULL, lastUid INTEGER NOT NULL, pace REAL NOT NULL, PRIMARY KEY (pid, eventId));
        CREATE TABLE IF NOT EXISTS raceNote (pid TEXT NOT NULL, eventId TEXT NOT NULL, uid INTEGER NOT NULL,
            PRIMARY KEY (pid, eventId, uid)) WITHOUT ROWID;
        DROP TABLE IF EXISTS roomPicture;
        CREATE INDEX IF NOT EXISTS oldSaveByPid ON oldSave (pid, id);
        CREATE INDEX IF NOT EXISTS sparePasswordByPid ON sparePassword (pid);
        """;

    /// <summary>Goes up whenever older backends would no longer find the gardens: 1 since texts are packed.</summary>
    private const long Format = 1;

    private const string Memory = ":memory:";

    private readonly string file;
    private readonly bool isShared;
    private SqliteConnection connection;
    private bool isCopy;

    /// <exception cref="InvalidDataException">It is shared, and a newer backend has written it.</exception>
    internal Database(string file, bool isShared = false)
    {
        (this.file, this.isShared) = (Path.GetFullPath(file), isShared);
        connection = Open();
    }

    public void Dispose()
    {
        if (!TryPutBack())
            Console.Error.WriteLine("What the backend kept in memory is gone.");
        isCopy = false;
        connection.Dispose();
    }

    /// <summary>What went on in memory goes into the file, and so does everything after it. False while the file takes nothing.</summary>
    internal bool TryPutBack()
    {
        if (!isCopy)
            return true;
        try
        {
            SqliteConnection target = Connect(file);
            try
            {
                connection.BackupDatabase(target);
            }
            catch
            {
                target.Dispose();
                throw;
            }
            SqliteConnection copy = connection;
            (connection, isCopy) = (Prepare(target), false);
            copy.Dispose();
            Console.Error.WriteLine("The backend's file takes everything again.");
            return true;
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    /// <summary>Whether the file is at fault, and not the statement.</summary>
    internal static bool IsOfFile(SqliteException error) =>
        error.SqliteErrorCode is not (SQLitePCL.raw.SQLITE_ERROR or SQLitePCL.raw.SQLITE_CONSTRAINT or SQLitePCL.raw.SQLITE_MISMATCH);

    /// <summary>Goes on after an error of the file; false where the statement is at fault or nothing can replace the file.</summary>
    internal bool Recover(SqliteException error)
    {
        if (!IsOfFile(error) || connection.DataSource == Memory)
            return false;
        if (!IsDamage(error) && IsTooLargeForMemory)
        {
            Console.Error.WriteLine($"The backend's file can't be used: {error.Message}");
            return false;
        }
        SqliteConnection old = connection;
        if (IsDamage(error))
        {
            old.Dispose();
            connection = GoOnAfter(error);
        }
        else
        {
            connection = CopyOfFile(error, old);
        }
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

    private SqliteConnection Open()
    {
        try
        {
            return Prepare(Connect(file));
        }
        catch (SqliteException e)
        {
            return GoOnAfter(e);
        }
    }

    private SqliteConnection GoOnAfter(SqliteException error) => IsDamage(error) && SetAside(error.Message) ? Open() : CopyOfFile(error);

    private static bool IsDamage(SqliteException error) =>
        error.SqliteErrorCode is SQLitePCL.raw.SQLITE_CORRUPT or SQLitePCL.raw.SQLITE_NOTADB;

    private bool IsTooLargeForMemory =>
        File.Exists(file) && new FileInfo(file).Length > GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / 2;

    /// <summary>A file on a full disk, or one that belongs to somebody else, is still good to read.</summary>
    /// <exception cref="InvalidDataException">It is too large for that.</exception>
    private SqliteConnection CopyOfFile(SqliteException why, SqliteConnection? open = null)
    {
        if (IsTooLargeForMemory)
            throw new InvalidDataException($"{file} can't be used, and is too large to be copied into memory: {why.Message}");
        Console.Error.WriteLine($"The backend goes on in memory: {why.Message}");
        // The last way needs no room beside the file, and misses what a killed program has left there.
        SqliteConnection? copy = (open == null ? null : Copy(() => open))
            ?? Copy(() => Connect(file, SqliteOpenMode.ReadOnly))
            ?? Copy(() => Connect($"{new Uri(file).AbsoluteUri}?immutable=1", SqliteOpenMode.ReadOnly));
        // Where there is no file yet, nothing can be lost by writing it later.
        isCopy = copy != null || !File.Exists(file);
        return copy ?? Prepare(Connect(Memory));
    }

    /// <summary>A copy in memory; none of what can't be read whole.</summary>
    private SqliteConnection? Copy(Func<SqliteConnection> open)
    {
        SqliteConnection copy = Connect(Memory);
        try
        {
            using SqliteConnection source = open();
            source.BackupDatabase(copy);
            return Prepare(copy);
        }
        catch (SqliteException)
        {
            copy.Dispose();
            return null;
        }
    }

    private static SqliteConnection Connect(string source, SqliteOpenMode mode = SqliteOpenMode.ReadWriteCreate)
    {
        var connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = source, Mode = mode, Pooling = false }.ToString());
        try
        {
            connection.Open();
            // Otherwise an older file, written by way of a log, wants a second one beside it.
            if (mode == SqliteOpenMode.ReadOnly)
                Ask(connection, "PRAGMA locking_mode = EXCLUSIVE");
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>
    /// Looks for damage, and adds what an older file lacks. A game may be older than the file of its own backend: it brings its gardens
    /// back into it.
    /// </summary>
    private SqliteConnection Prepare(SqliteConnection connection)
    {
        try
        {
            if (Ask(connection, "PRAGMA integrity_check(1)") is not "ok")
                throw new SqliteException("the check found damage", SQLitePCL.raw.SQLITE_CORRUPT);
            long format = (long)Ask(connection, "PRAGMA user_version")!;
            if (isShared && format > Format)
                throw new InvalidDataException($"{file} is from a newer backend: this one would not find all of its gardens");
            // All that counts is in the one file, also after a kill: players take their folder to other computers.
            Ask(connection, "PRAGMA journal_mode = DELETE");
            using SqliteCommand command = connection.CreateCommand();
            command.CommandText = Schema;
            command.ExecuteNonQuery();
            if (Ask(connection, "SELECT name FROM pragma_table_info('save') WHERE name = 'lastWrite'") == null)
                Ask(connection, "ALTER TABLE save ADD COLUMN lastWrite TEXT");
            if (format < Format)
                Ask(connection, $"PRAGMA user_version = {Format}");
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>
    /// One statement that answers something. In a command of several, the errors of those behind it would be passed over.
    /// </summary>
    private static object? Ask(SqliteConnection connection, string statement)
    {
        using SqliteCommand command = connection.CreateCommand();
        command.CommandText = statement;
        return command.ExecuteScalar();
    }

    /// <summary>Answers whether the file is out of the way.</summary>
    private bool SetAside(string why)
    {
        Console.Error.WriteLine($"The backend begins an empty database: {why}");
        string time = DateTime.UtcNow.ToString("yyyyMMdd-HHmmss-fff", CultureInfo.InvariantCulture);
        foreach (string part in (string[])[file, file + "-journal", file + "-wal", file + "-shm"])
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
        return !Path.Exists(file);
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
