/*
 * Splits CSV text into rows in one pass, character by character, and notes the line on which each
 * row begins. ReadRows drops these line numbers, while ReadTable hands them to Row, whose errors
 * then point into the file.
 */
using System.Text;

namespace Tolvane.Tables;

/// <summary>Reads CSV text. Quoted cells may contain commas, line breaks and doubled quotes.</summary>
public static class Csv
{
    public static List<string[]> ReadRows(string csv) => [.. ReadLines(csv).Select(static row => row.Cells)];

    /// <summary>Parses a CSV table; the header row names the columns. The file name is for error messages.</summary>
    public static List<Row> ReadTable(string file, string csv)
    {
        List<(int Line, string[] Cells)> rows = ReadLines(csv);
        // For empty text Skip(1) yields nothing, so rows[0] is not evaluated.
        return [.. rows.Skip(1).Select(row => new Row(file, row.Line, rows[0].Cells, row.Cells))];
    }

    private static List<(int Line, string[] Cells)> ReadLines(string csv)
    {
        var rows = new List<(int Line, string[] Cells)>();
        int line = 1, begun = 1;
        var row = new List<string>();
        var cell = new StringBuilder();
        bool isQuoted = false;
        for (int i = 0; i < csv.Length; i++)
        {
            char c = csv[i];
            // Counted before the quote check, so that line breaks inside quoted cells count too.
            if (c == '\n')
                line++;
            if (isQuoted)
            {
                if (c != '"')
                    cell.Append(c);
                else if (i + 1 < csv.Length && csv[i + 1] == '"')
                    cell.Append(csv[++i]);
                else
                    isQuoted = false;
                continue;
            }
            switch (c)
            {
                case '"': isQuoted = true; break;
                case ',': EndCell(); break;
                case '\n': EndRow(); break;
                case '\r': break;
                default: cell.Append(c); break;
            }
        }
        // Adds a last row that has no line break after it.
        if (cell.Length > 0 || row.Count > 0)
            EndRow();
        return rows;

        void EndCell()
        {
            row.Add(cell.ToString());
            cell.Clear();
        }

        void EndRow()
        {
            EndCell();
            // Drops blank lines; a line with just a comma has two empty cells and stays.
            if (row.Count > 1 || row[0] != "")
                rows.Add((begun, [.. row]));
            row.Clear();
            begun = line;
        }
    }
}
