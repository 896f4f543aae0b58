using System.Globalization;
using Tolvane;

namespace Merrowdale.ContentBuild.Data;

/// <summary>A row of a balance table that knows where it stands, for messages.</summary>
public sealed class Row(string file, int line, Dictionary<string, string> cells)
{
    public string this[string column] => cells.GetValueOrDefault(column) ?? throw Fault($"there is no column \"{column}\"");

    public int Int(string column) => this[column] == "" ? 0 : int.TryParse(this[column], CultureInfo.InvariantCulture, out int number) ? number : throw Fault($"{column}: \"{this[column]}\" is not a whole number");

    public double Number(string column) => this[column] == "" ? 0 : double.TryParse(this[column], CultureInfo.InvariantCulture, out double number) ? number : throw Fault($"{column}: \"{this[column]}\" is not a number");

    public ContentException Fault(string what) => new($"content/{file}:{line}: {what}");
}

/// <summary>The balance tables.</summary>
public sealed class Tables(string source)
{
    public List<Row> Read(string name)
    {
        string file = $"balance/{name}.csv";
        return [.. Csv.ReadRecords(File.ReadAllText(Path.Combine(source, file))).Select((cells, i) => new Row(file, i + 2, cells))];
    }
}
