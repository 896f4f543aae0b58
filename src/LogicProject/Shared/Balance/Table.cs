using Tolvane.Tables;

namespace Tolvane.Merrowdale.Balance;

/// <summary>Reads a balance table that is embedded in this module.</summary>
internal static class Table
{
    internal static IEnumerable<Row> Read(string name)
    {
        using Stream file = typeof(Table).Assembly.GetManifestResourceStream(name)
            ?? throw new FileNotFoundException($"There is no table {name}.");
        using var reader = new StreamReader(file);
        return Csv.ReadTable($"content/balance/{name}.csv", reader.ReadToEnd());
    }
}
