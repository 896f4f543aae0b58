using Microsoft.Data.Sqlite;

namespace Merrowdale.Tests;

/// <summary>Reads and changes the database of a backend that is not running.</summary>
internal static class StoredGardens
{
    /// <summary>Sets all saves to an SQL expression, in which $text stands for the given text. Returns the number of saves.</summary>
    internal static int Replace(string backendFolder, string expression, string text = "") =>
        Run(backendFolder, $"UPDATE save SET document = {expression}", text);

    internal static int Run(string backendFolder, string statement, string text = "")
    {
        using var database = new SqliteConnection($"Data Source={Path.Combine(backendFolder, "backend.db")};Pooling=False");
        database.Open();
        using SqliteCommand command = database.CreateCommand();
        command.CommandText = statement;
        command.Parameters.AddWithValue("$text", text);
        return command.ExecuteNonQuery();
    }
}
