using Microsoft.Data.Sqlite;

namespace Merrowdale.Tests;

/// <summary>What lies in the database of a backend that is closed.</summary>
internal static class StoredGardens
{
    /// <summary>Sets all of them to an SQL expression, in which $text stands for a text. Answers how many there are.</summary>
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
