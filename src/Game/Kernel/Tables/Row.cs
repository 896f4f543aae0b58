using System.Globalization;

namespace Tolvane.Tables;

/// <summary>A row of a table, with its file and line for error messages. Int and Number return 0 for an empty cell.</summary>
public sealed class Row
{
    private readonly string file;
    private readonly int line;
    private readonly Dictionary<string, string> cells = [];

    internal Row(string file, int line, string[] columns, string[] cells)
    {
        (this.file, this.line) = (file, line);
        if (cells.Length > columns.Length)
            throw Fault($"there are {cells.Length} cells for {columns.Length} columns; decimals take a point, and text with commas takes quotes");
        foreach ((int i, string cell) in cells.Index())
            this.cells[columns[i]] = cell;
    }

    public IReadOnlyDictionary<string, string> Cells => cells;

    public string this[string column] => cells.GetValueOrDefault(column) ?? throw Fault($"there is no \"{column}\"");

    public int Int(string column) =>
        this[column] == "" ? 0
        : int.TryParse(this[column], CultureInfo.InvariantCulture, out int number) ? number
        : throw Fault($"{column}: \"{this[column]}\" is not a whole number");

    public double Number(string column) =>
        this[column] == "" ? 0
        // By default, TryParse ignores commas and would read "0,25" as 25, so set the allowed styles.
        : double.TryParse(this[column], NumberStyles.Float, CultureInfo.InvariantCulture, out double number) ? number
        : throw Fault($"{column}: \"{this[column]}\" is not a number");

    /// <summary>Returns an amount such as 20, 5.6K or 750aa as it is written.</summary>
    public string Amount(string column) =>
        IdleNum.GetIdleNumFromString(this[column], out _) ? this[column]
        : throw Fault($"{column}: \"{this[column]}\" is not an amount such as 20 or 5.6K");

    public TableException Fault(string what) => new(file, line, what);
}

public sealed class TableException(string file, int line, string what) : Exception($"{file}:{line}: {what}")
{
    public string File => file;

    public int Line => line;

    public string What => what;
}
