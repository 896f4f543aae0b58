using System.Globalization;
using System.Text;
using Microsoft.Data.Sqlite;

namespace Merrowdale.LocalBackend;

/// <summary>
/// SQLite database with all data of the backend. Calls use it one at a time. A damaged file is set aside and replaced by an empty one, into
/// which clients send their saves again. If the file is sound but can't be used for now, a copy in memory replaces it until it can be
/// written again.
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

    /// <summary>
    /// Schema version. Increase it only if older backends can't read the new saves. 1: texts are compressed. Each increase needs a new file
    /// name inside the game: an older game opens a newer file anyway, and may replace saves that it can't read.
    /// </summary>
    private const long Format = 1;

    private const string Memory = ":memory:";

    private readonly string file;
    private readonly bool isShared;
    private SqliteConnection connection;
    private bool isCopy;

    /// <exception cref="InvalidDataException">
    /// The backend is shared, and its file can't be read or is from a newer version. Or the file can't be used, and is too large to be
    /// copied into memory instead.
    /// </exception>
    internal Database(string file, bool isShared = false)
    {
        (this.file, this.isShared) = (Path.GetFullPath(file), isShared);
        connection = Open();
        if (isShared && IsInMemory && !isCopy && FileSize > 0)
        {
            connection.Dispose();
            throw new InvalidDataException($"{this.file} can't be read, so the backend doesn't start.");
        }
        EraseRemains();
    }

    public void Dispose()
    {
        if (!TryFlushToFile())
            Console.Error.WriteLine("What the backend kept in memory is gone.");
        connection.Dispose();
    }

    /// <summary>
    /// Writes a database held in memory back to the file, and uses the file from then on. If the file has saves that memory lacks, it stays
    /// as it is. Returns false if the file still can't be used.
    /// </summary>
    internal bool TryFlushToFile()
    {
        if (!IsInMemory)
            return true;
        try
        {
            SqliteConnection target = Connect(file);
            int usualTimeout = target.DefaultTimeout;
            try
            {
                // All calls wait meanwhile, so don't wait for another program that has locked the file.
                target.DefaultTimeout = 1;
                Prepare(target);
                Dictionary<string, long> stored = Versions(target), kept = Versions(connection);
                if (stored.Count == 0 || isCopy && stored.All(save => kept.GetValueOrDefault(save.Key) >= save.Value))
                    connection.BackupDatabase(target);
                else
                    Console.Error.WriteLine("The backend's file has saves that memory lacks: games send again what they saved meanwhile.");
            }
            catch
            {
                target.Dispose();
                throw;
            }
            target.DefaultTimeout = usualTimeout;
            SqliteConnection copy = connection;
            (connection, isCopy) = (target, false);
            copy.Dispose();
            Console.Error.WriteLine("The backend's file takes everything again.");
            return true;
        }
        catch (SqliteException e)
        {
            return isCopy && IsDamage(e) && IsReadable()
                && SetAside($"The backend's damaged file is replaced by the database in memory: {e.Message}") && TryFlushToFile();
        }
        catch (InvalidDataException e)
        {
            Console.Error.WriteLine(e.Message);
            return false;
        }
    }

    /// <summary>Whether the error comes from the file, and not from the statement.</summary>
    internal static bool IsFileError(SqliteException error) =>
        error.SqliteErrorCode is not (SQLitePCL.raw.SQLITE_ERROR or SQLitePCL.raw.SQLITE_CONSTRAINT or SQLitePCL.raw.SQLITE_MISMATCH);

    /// <summary>
    /// After a file error, switches to a new, empty file if the old one is damaged, else to a copy in memory. Returns false if the file
    /// didn't cause the error, or is too large to be copied.
    /// </summary>
    internal bool Recover(SqliteException error)
    {
        // A database in memory has no file that could be at fault.
        if (!IsFileError(error) || IsInMemory)
            return false;
        bool isDamaged = IsDamage(error) && IsReadable();
        if (!isDamaged && (FileSize > 0 ? FileSize : OpenSize) > MemoryLimit)
        {
            Console.Error.WriteLine($"The backend's file can't be used: {error.Message}");
            return false;
        }
        SqliteConnection old = connection;
        if (isDamaged)
        {
            // The file that is there now may be a sound one that has replaced the damaged one.
            old.Dispose();
            try
            {
                connection = Open();
            }
            catch (InvalidDataException)
            {
                // It is from a newer backend.
                connection = OpenInMemory(error);
            }
        }
        else
        {
            connection = OpenInMemory(error, old);
        }
        return true;
    }

    internal int Run(FormattableString statement)
    {
        using SqliteCommand command = Command(statement.Format, statement.GetArguments());
        return command.ExecuteNonQuery();
    }

    /// <summary>Returns the first row, or null. Values in braces become SQL parameters, never part of the query's text.</summary>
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

    internal void InTransaction(Action work)
    {
        using SqliteTransaction transaction = connection.BeginTransaction();
        work();
        transaction.Commit();
    }

    /// <summary>
    /// Rewrites the file of a game's own backend after an account was deleted. Up to version 1.1.8, deleted data stayed readable in unused
    /// parts of the file. If this fails, for example because the disk is full, the next start tries again. The file of a shared backend may
    /// have gigabytes, so its operator does this once.
    /// </summary>
    internal void EraseRemains()
    {
        try
        {
            if (isShared || Rows($"SELECT pid FROM deleted WHERE isErased IS NULL") is not [_, ..] deleted)
                return;
            Run($"VACUUM");
            // Damaged files that were set aside with these accounts contain their data, too. The others stay, since they may hold the last
            // copy of another account.
            foreach (string damaged in Directory.GetFiles(Path.GetDirectoryName(file)!, Path.GetFileName(file) + "*.bad-*"))
            {
                byte[] content = File.ReadAllBytes(damaged);
                if (deleted.Exists(row => content.AsSpan().IndexOf(Encoding.UTF8.GetBytes((string)row[0]!)) >= 0))
                    File.Delete(damaged);
            }
            Run($"UPDATE deleted SET isErased = 1");
        }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"Remains of deleted accounts can't be erased yet: {e.Message}");
        }
    }

    private SqliteConnection Open()
    {
        try
        {
            return Prepare(Connect(file));
        }
        catch (SqliteException e)
        {
            return OpenReplacement(e);
        }
    }

    private SqliteConnection OpenReplacement(SqliteException error) =>
        IsDamage(error) && SetAside($"The backend begins an empty database: {error.Message}") ? Open() : OpenInMemory(error);

    private static bool IsDamage(SqliteException error) =>
        error.SqliteErrorCode is SQLitePCL.raw.SQLITE_CORRUPT or SQLitePCL.raw.SQLITE_NOTADB;

    /// <summary>Whether the drive returns the whole file. SQLite reports read errors as damage, too, but they may be over soon.</summary>
    private bool IsReadable()
    {
        try
        {
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            stream.CopyTo(Stream.Null);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Whether the open database is in memory: its DataSource is empty then.</summary>
    private bool IsInMemory => connection.DataSource.Length == 0;

    /// <summary>Maximum size of a database in memory, in bytes: half of the computer's memory.</summary>
    private static long MemoryLimit => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / 2;

    private long FileSize => File.Exists(file) ? new FileInfo(file).Length : 0;

    /// <summary>Size of the open database in bytes, also if its file has been moved away. 0 if it can't be read.</summary>
    private long OpenSize
    {
        get
        {
            try
            {
                return (long)RunScalar(connection, "SELECT page_count * page_size FROM pragma_page_count, pragma_page_size")!;
            }
            catch (SqliteException)
            {
                return 0;
            }
        }
    }

    /// <summary>
    /// Copies the file into memory. A file that can't be written, because the disk is full or it belongs to another user, can often still
    /// be read. If not, the database in memory starts empty.
    /// </summary>
    /// <exception cref="InvalidDataException">The file is too large for memory.</exception>
    private SqliteConnection OpenInMemory(SqliteException why, SqliteConnection? open = null)
    {
        if (FileSize > MemoryLimit)
            throw new InvalidDataException($"{file} can't be used, and is too large to be copied into memory: {why.Message}");
        Console.Error.WriteLine(isShared
            ? $"{file} can't be written: unless that changes, all that is played from now on is lost when the backend stops. {why.Message}"
            : $"The backend goes on in memory: {why.Message}");
        // Try three ways to read the database. First the file that is there now, as a backup may have replaced the open one. Then the open
        // connection, which can still read a file that was moved away. Then an immutable file: that works where no files can be created
        // beside the database, but ignores the journal of a killed process.
        SqliteConnection? copy = Copy(() => Connect(file, SqliteOpenMode.ReadOnly))
            ?? (open == null ? null : Copy(() => open))
            ?? Copy(() => Connect($"{new Uri(file).AbsoluteUri}?immutable=1", SqliteOpenMode.ReadOnly));
        open?.Dispose();
        isCopy = copy != null;
        copy ??= Prepare(Connect(Memory));
        RunScalar(copy, $"PRAGMA max_page_count = {MemoryLimit / (long)RunScalar(copy, "PRAGMA page_size")!}");
        return copy;
    }

    /// <summary>Copies a database into memory. Returns null if it is an empty file, or can't be read completely.</summary>
    private SqliteConnection? Copy(Func<SqliteConnection> open)
    {
        SqliteConnection copy = Connect(Memory);
        try
        {
            using SqliteConnection source = open();
            // All calls wait meanwhile. If another program has locked the file, only an immutable one can be read.
            source.DefaultTimeout = 1;
            if (RunScalar(source, "PRAGMA page_count") is 0L)
                throw new InvalidDataException($"{file} is empty");
            source.BackupDatabase(copy);
            return Prepare(copy);
        }
        catch (Exception e) when (e is SqliteException or InvalidDataException)
        {
            copy.Dispose();
            return null;
        }
    }

    /// <summary>Returns the version number of each account's save. A deleted account has the highest one.</summary>
    private static Dictionary<string, long> Versions(SqliteConnection connection)
    {
        using SqliteCommand command = connection.CreateCommand();
        command.CommandText = $"SELECT pid, tollock FROM save UNION ALL SELECT pid, {long.MaxValue} FROM deleted";
        using SqliteDataReader reader = command.ExecuteReader();
        var versions = new Dictionary<string, long>();
        while (reader.Read())
            versions[reader.GetString(0)] = reader.GetInt64(1);
        return versions;
    }

    private static SqliteConnection Connect(string source, SqliteOpenMode mode = SqliteOpenMode.ReadWriteCreate)
    {
        var connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = source, Mode = mode, Pooling = false }.ToString());
        try
        {
            connection.Open();
            // Older versions used WAL mode. Without an exclusive lock, SQLite creates a shared-memory file to read such a database, which
            // may fail if the disk is full.
            if (mode == SqliteOpenMode.ReadOnly)
                RunScalar(connection, "PRAGMA locking_mode = EXCLUSIVE");
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>
    /// Checks the file for damage and adds what an older schema lacks. A shared backend refuses a file from a newer version. The backend
    /// inside a game opens it anyway, because the game sends any unreadable saves again.
    /// </summary>
    private SqliteConnection Prepare(SqliteConnection connection)
    {
        try
        {
            if (RunScalar(connection, "PRAGMA integrity_check(1)") is not "ok")
                throw new SqliteException("the check found damage", SQLitePCL.raw.SQLITE_CORRUPT);
            long format = (long)RunScalar(connection, "PRAGMA user_version")!;
            if (isShared && format > Format)
                throw new InvalidDataException($"{file} is from a newer backend: this one would not find all of its gardens");
            // WAL mode would keep the latest changes in a second file if the game is killed. Players copy their data to other computers, so
            // all committed changes have to be in the database file itself.
            RunScalar(connection, "PRAGMA journal_mode = DELETE");
            // Not in the schema: it returns a value, and errors of the statements after it would be ignored.
            RunScalar(connection, "PRAGMA secure_delete = ON");
            using SqliteCommand command = connection.CreateCommand();
            command.CommandText = Schema;
            command.ExecuteNonQuery();
            if (RunScalar(connection, "SELECT name FROM pragma_table_info('save') WHERE name = 'lastWrite'") == null)
                RunScalar(connection, "ALTER TABLE save ADD COLUMN lastWrite TEXT");
            if (RunScalar(connection, "SELECT name FROM pragma_table_info('deleted') WHERE name = 'isErased'") == null)
                RunScalar(connection, "ALTER TABLE deleted ADD COLUMN isErased INTEGER");
            // A shared backend always writes the version, to find out at its start if the file can't be written.
            if (format < Format || isShared)
                RunScalar(connection, $"PRAGMA user_version = {Format}");
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>
    /// Runs a single statement and returns its first value. In a command of several statements, errors of the later ones would be ignored.
    /// </summary>
    private static object? RunScalar(SqliteConnection connection, string statement)
    {
        using SqliteCommand command = connection.CreateCommand();
        command.CommandText = statement;
        return command.ExecuteScalar();
    }

    /// <summary>Logs the message, and renames the damaged file and its journals. Returns false if the file is still there.</summary>
    private bool SetAside(string message)
    {
        Console.Error.WriteLine(message);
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
