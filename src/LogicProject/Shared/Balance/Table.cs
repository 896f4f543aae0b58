using System.Globalization;

namespace Tolvane.Merrowdale.Balance;

/// <summary>A table of the design as it was built into the rules.</summary>
internal static class Table
{
    internal static IEnumerable<Row> Read(string name)
    {
        using Stream file = typeof(Table).Assembly.GetManifestResourceStream(name) ?? throw new FileNotFoundException($"There is no table {name}.");
        using var reader = new StreamReader(file);
        return Csv.ReadRecords(reader.ReadToEnd()).Select(static cells => new Row(cells));
    }

    internal readonly struct Row(IReadOnlyDictionary<string, string> cells)
    {
        public string this[string column] => cells[column];

        public double Number(string column) => cells[column] is { Length: > 0 } text ? double.Parse(text, CultureInfo.InvariantCulture) : 0;

        public int Whole(string column) => (int)Number(column);
    }
}
