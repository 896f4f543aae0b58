using Microsoft.Data.Sqlite;

namespace Merrowdale.LocalBackend;

/// <summary>All that the backend keeps, in one file. One call at a time works with it.</summary>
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
        CREATE INDEX IF NOT EXISTS oldSaveByPid ON oldSave (pid, id);
        """;

    private readonly SqliteConnection connection;

    internal Database(string file)
    {
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        connection.Open();
        Run(Schema);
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

    private void Run(string statements)
    {
        using SqliteCommand command = Command(statements, []);
        command.ExecuteNonQuery();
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
