/*
 * Splits CSV text into rows of cells in one pass, with a flag for being inside quotes. ReadRecords
 * builds on ReadRows and keys the cells by the header row.
 */
using System.Text;

namespace Tolvane;

/// <summary>Comma-separated text: quoted cells may hold commas, line breaks and doubled quotes.</summary>
public static class Csv
{
    public static List<string[]> ReadRows(string csv)
    {
        var rows = new List<string[]>();
        var row = new List<string>();
        var cell = new StringBuilder();
        bool isQuoted = false;
        for (int i = 0; i < csv.Length; i++)
        {
            char c = csv[i];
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
                // Makes Windows line ends work; inside quotes the character is kept.
                case '\r': break;
                default: cell.Append(c); break;
            }
        }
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
            // A blank line gives one empty cell and is skipped.
            if (row.Count > 1 || row[0] != "")
                rows.Add([.. row]);
            row.Clear();
        }
    }

    /// <summary>The rows below the first, each cell under the name that the first gives its column.</summary>
    public static List<Dictionary<string, string>> ReadRecords(string csv)
    {
        List<string[]> rows = ReadRows(csv);
        // A row shorter than the header lacks the last keys, a longer one throws on rows[0][i],
        // and a repeated column name throws in ToDictionary.
        return [.. rows.Skip(1).Select(row => row.Select((cell, i) => (rows[0][i], cell)).ToDictionary(c => c.Item1, c => c.cell))];
    }
}
