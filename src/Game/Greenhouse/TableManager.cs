/*
 * Keeps tables in a list where AddTable makes each position equal the tableIndex, so lookup needs
 * no search.
 */
namespace Tolvane.Merrowdale.Model;

public class Table
{
    public int tableIndex;
    public List<long> unitInSeat = [];
    public DecorStatus status;
}

public class TableManager
{
    public List<Table> tables = [];

    /// <summary>Adds tables until the one with this index exists.</summary>
    public void AddTable(int index)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        // With 2 tables, index 4 adds tables 2, 3 and 4; an existing index adds none.
        while (tables.Count <= index)
            tables.Add(new Table { tableIndex = tables.Count });
    }

    public Table? GetTableByIndex(int tableIndex) => ArrayUtil.IsValidIndex(tableIndex, tables.Count) ? tables[tableIndex] : null;
}
